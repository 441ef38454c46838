import { modalController } from '@ionic/vue';
import { onUnmounted } from 'vue';

import { reportFailure } from '@/api/reportFailure';

/** Closes the dialog once its contents are stored; until then it stays open, with what was typed. */
export function useStoringDialog<T>(store: (contents: T) => Promise<unknown>) {
  let isOpen = true;
  onUnmounted(() => (isOpen = false));

  async function confirm(contents: T): Promise<void> {
    try {
      await store(contents);
      // The user may have closed it meanwhile: the top dialog is another one then.
      if (isOpen) await modalController.dismiss(contents, 'confirm');
    } catch (error) {
      reportFailure(error);
    }
  }

  return { confirm, cancel: () => modalController.dismiss(undefined, 'cancel') };
}
