import { computed, ref } from 'vue';

import { RequestError } from '@/api/httpClient';
import { showErrorMessage } from '@/api/toasts';
import { uploadApi } from '@/api/uploadApi';
import { UPLOAD_FILE_TYPE, UPLOAD_USAGE } from '@/constants';
import { $t } from '@/i18n/translate';

import '../userCentreTexts';

export interface UploadedImage {
  imageId: string;
  key: string;
}

/** Without a key while it is being uploaded. */
export type AttachedImage = { id: number } & Partial<UploadedImage>;

export const MAX_IMAGES = 3;
const MAX_BYTES = 4_194_304;

function describe(error: unknown): string {
  if (!(error instanceof RequestError) || !error.response) return error instanceof Error ? `: ${error.message}` : '';
  const { status, data, statusText } = error.response as { status: number; data?: unknown; statusText?: string };
  const { message } = (data as { error?: { message?: string }; message?: string } | undefined)?.error ?? {};
  return `: ${status} - ${message ? $t(message) : (statusText ?? '')}`;
}

/** The pictures of a form. Each is uploaded when it is chosen; until all are there the form can't be sent. */
export function useAttachedImages() {
  const images = ref<AttachedImage[]>([]);
  const isUploading = computed(() => images.value.some(({ key }) => !key));
  let lastId = 0;

  const remove = ({ id }: AttachedImage): void => {
    images.value = images.value.filter((image) => image.id !== id);
  };

  async function upload(image: AttachedImage, file: File): Promise<void> {
    try {
      const { data } = await uploadApi.qiniuUpload<{ id: string; key: string }>(
        file,
        UPLOAD_FILE_TYPE.IMAGE,
        UPLOAD_USAGE.FEEDBACK,
      );
      const stored = { ...image, imageId: data.id, key: data.key };
      images.value = images.value.map((other) => (other.id === image.id ? stored : other));
    } catch (error) {
      if (!images.value.some(({ id }) => id === image.id)) return;
      remove(image);
      showErrorMessage($t('Failed to upload image') + describe(error));
    }
  }

  async function add(file: File): Promise<void> {
    if (file.size > MAX_BYTES) {
      showErrorMessage($t('Image is too large, upper bound is 4MB'));
      return;
    }
    if (images.value.length >= MAX_IMAGES) {
      showErrorMessage($t('Maximum {max} images allowed', { max: MAX_IMAGES }));
      return;
    }
    const image = { id: ++lastId };
    images.value = [...images.value, image];
    await upload(image, file);
  }

  const getUploaded = (): UploadedImage[] =>
    images.value.flatMap(({ imageId, key }) => (imageId && key ? { imageId, key } : []));

  function setUploaded(uploaded: readonly UploadedImage[]): void {
    images.value = uploaded.map((image) => ({ ...image, id: ++lastId }));
  }

  return { images, isUploading, add, remove, getUploaded, setUploaded };
}
