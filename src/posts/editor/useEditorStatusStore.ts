import { defineStore } from 'pinia';
import { computed, ref, shallowReactive } from 'vue';

import { $t } from '@/i18n/translate';
import { createDialog } from '@/ui/dialogs';

import '../postTexts';

/** What is on its way into a text: until then no post goes out. */
export const useEditorStatusStore = defineStore('editor_status_store', () => {
  const imageUploads = shallowReactive(new Set<Promise<unknown>>());

  /** Several can run side by side. */
  async function whileUploadingImage(upload: () => Promise<unknown>): Promise<void> {
    const own = upload();
    imageUploads.add(own);
    await own.finally(() => imageUploads.delete(own));
  }

  /** A picture that isn't stored yet is lost with its editor: asks whether to go without it, unless it arrives first. */
  async function mayLeaveImages(): Promise<boolean> {
    if (!imageUploads.size) return true;
    const question = await createDialog({
      message: $t('The picture is still being uploaded. Leave without it?'),
      okTitle: $t('leave'),
      cancelTitle: $t('keep writing'),
      backdropDismiss: false,
    });
    const answer = question.onWillDismiss();
    await question.present();
    void Promise.allSettled(imageUploads).then(() => question.dismiss(undefined, 'confirm'));
    const { role } = await answer;
    // Those given up keep no later post waiting.
    if (role === 'confirm') imageUploads.clear();
    return role === 'confirm';
  }

  return {
    isUploadingImage: computed(() => imageUploads.size > 0),
    isUploadingAttachment: ref(false),
    whileUploadingImage,
    mayLeaveImages,
  };
});
