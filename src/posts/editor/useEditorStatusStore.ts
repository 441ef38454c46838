import { defineStore } from 'pinia';
import { computed, ref } from 'vue';

import { whileLoading } from '@/api/loading';

/** What is on its way into a text: until then no post goes out. */
export const useEditorStatusStore = defineStore('editor_status_store', () => {
  const imageUploads = ref(0);
  let uploads: Promise<unknown> = Promise.resolve();

  /** Several can run side by side. */
  async function whileUploadingImage(upload: () => Promise<unknown>): Promise<void> {
    imageUploads.value++;
    const own = upload().finally(() => imageUploads.value--);
    uploads = Promise.allSettled([uploads, own]);
    await own;
  }

  /** A picture that isn't stored yet would be lost with its editor. */
  async function untilImagesUploaded(): Promise<void> {
    if (imageUploads.value) await whileLoading(() => uploads);
  }

  return {
    isUploadingImage: computed(() => imageUploads.value > 0),
    isUploadingAttachment: ref(false),
    whileUploadingImage,
    untilImagesUploaded,
  };
});
