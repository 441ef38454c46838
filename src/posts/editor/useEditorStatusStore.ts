import { defineStore } from 'pinia';
import { computed, ref, shallowReactive, watch } from 'vue';

import { $t } from '@/i18n/translate';
import { createDialog } from '@/ui/dialogs';

import '../postTexts';

/** What is on its way into a text: until then no post goes out. */
export const useEditorStatusStore = defineStore('editor_status_store', () => {
  /** The editors with a picture that isn't stored yet. */
  const waitingEditors = shallowReactive(new Set<object>());
  const isUploadingImage = computed(() => waitingEditors.size > 0);

  function setUploadingImage(editor: object, isUploading: boolean): void {
    if (isUploading) waitingEditors.add(editor);
    else waitingEditors.delete(editor);
  }

  /** A picture that isn't stored yet is lost with its editor: asks whether to go without it, unless it arrives first. */
  async function mayLeaveImages(): Promise<boolean> {
    if (!isUploadingImage.value) return true;
    const question = await createDialog({
      message: $t('The picture is still being uploaded. Leave without it?'),
      okTitle: $t('leave'),
      cancelTitle: $t('keep writing'),
      backdropDismiss: false,
    });
    const answer = question.onWillDismiss();
    await question.present();
    const stop = watch(
      isUploadingImage,
      (isUploading) => {
        if (!isUploading) void question.dismiss(undefined, 'confirm');
      },
      { immediate: true },
    );
    const { role } = await answer;
    stop();
    return role === 'confirm';
  }

  return { isUploadingImage, isUploadingAttachment: ref(false), setUploadingImage, mayLeaveImages };
});
