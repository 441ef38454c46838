import { useBackButton as onBackPress } from '@ionic/vue';

import { showToast } from '@/api/toasts';
import { $t } from '@/i18n/translate';
import { minimizeApp, onBackButton } from '@/platform/nativeApp';

import { canCloseTopSheet, closeTopSheet, hasSheet } from './sheets';

const BACK_WINDOW_MS = 1500;
/** One more than the UI kit's own, which steps back below a sheet that stays open or has a message above it. */
const SHEET_PRIORITY = 101;

/** A press of the hardware button closes the top sheet. With nothing to go back to, a second one minimises the app. */
export function useBackButton(): void {
  onBackPress(SHEET_PRIORITY, (processNextHandler) => {
    if (hasSheet()) closeTopSheet();
    else processNextHandler();
  });

  let lastBackHint = Date.now() - 2 * BACK_WINDOW_MS;
  void onBackButton((canGoBack) => {
    if (canGoBack || canCloseTopSheet()) return;
    const now = Date.now();
    if (now - lastBackHint < BACK_WINDOW_MS) {
      void minimizeApp();
      return;
    }
    lastBackHint = now;
    void showToast($t('One more hit to close app'));
  });
}
