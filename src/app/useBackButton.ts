import { showToast } from '@/api/toasts';
import { $t } from '@/i18n/translate';
import { minimizeApp, onBackButton } from '@/platform/nativeApp';

const BACK_WINDOW_MS = 1500;

/** With nothing to go back to, a second press of the hardware button minimises the app. */
export function useBackButton(): void {
  let lastBackHint = Date.now() - 2 * BACK_WINDOW_MS;
  void onBackButton((canGoBack) => {
    if (canGoBack) return;
    const now = Date.now();
    if (now - lastBackHint < BACK_WINDOW_MS) {
      void minimizeApp();
      return;
    }
    lastBackHint = now;
    void showToast($t('One more hit to close app'));
  });
}
