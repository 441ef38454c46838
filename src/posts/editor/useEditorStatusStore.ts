import { defineStore } from 'pinia';
import { computed, ref } from 'vue';

/** What is on its way into a text: until then no post goes out. */
export const useEditorStatusStore = defineStore('editor_status_store', () => {
  const imageUploads = ref(0);

  /** Several can run side by side. */
  async function whileUploadingImage(upload: () => Promise<unknown>): Promise<void> {
    imageUploads.value++;
    await upload().finally(() => imageUploads.value--);
  }

  return {
    isUploadingImage: computed(() => imageUploads.value > 0),
    isUploadingAttachment: ref(false),
    whileUploadingImage,
  };
});
