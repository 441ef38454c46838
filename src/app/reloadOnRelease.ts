import { createStorage } from '@/platform/storage';

const storage = createStorage('session', 'zov-app.release');

/** A new release replaces the scripts of pages that are still to be opened: the app starts again, once for each. */
export function reloadOnRelease(): void {
  window.addEventListener('vite:preloadError', () => {
    const build = import.meta.url;
    if (!navigator.onLine || storage.get('left') === build) return;
    storage.set('left', build);
    location.reload();
  });
}
