import { modalController } from '@ionic/vue';
import { onUnmounted, ref } from 'vue';

import { reportFailure } from '@/api/reportFailure';

/** Closes the dialog once its contents are stored; until then it stays open, with what was typed. */
export function useStoringDialog<T>(store: (contents: T) => Promise<unknown>) {
  const isStoring = ref(false);
  let isOpen = true;
  onUnmounted(() => (isOpen = false));

  async function confirm(contents: T): Promise<void> {
    isStoring.value = true;
    try {
      await store(contents);
      // The user may have closed it meanwhile: the top dialog is another one then.
      if (isOpen) await modalController.dismiss(contents, 'confirm');
    } catch (error) {
      reportFailure(error);
    } finally {
      isStoring.value = false;
    }
  }

  return { isStoring, confirm, cancel: () => modalController.dismiss(undefined, 'cancel') };
}
