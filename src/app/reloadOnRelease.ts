import { createStorage } from '@/platform/storage';

const storage = createStorage('session', 'zov-app.release');

/** On a dead or weak line scripts fail, too; to start again would leave nothing but the browser's error page. */
async function hasNewRelease(): Promise<boolean> {
  const start = document.querySelector('script[type="module"]')?.getAttribute('src') ?? '';
  const response = await fetch('/', { cache: 'no-store' });
  return response.ok && !(await response.text()).includes(start);
}

/** A new release replaces the scripts of pages that are still to be opened: the app starts again, once for each. */
export function reloadOnRelease(): void {
  window.addEventListener('vite:preloadError', () => {
    const build = import.meta.url;
    if (storage.get('left') === build) return;
    hasNewRelease().then(
      (isNew) => {
        if (!isNew) return;
        storage.set('left', build);
        location.reload();
      },
      () => undefined,
    );
  });
}
