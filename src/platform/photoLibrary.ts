import { registerPlugin } from '@capacitor/core';

import { fileToBase64 } from './fileToBase64';
import { isNativePlatform } from './isNativePlatform';

export interface Photo {
  dataUrl: string;
  /** The picture's format, such as "png". */
  format: string;
}

type PermissionState = 'prompt' | 'prompt-with-rationale' | 'granted' | 'limited' | 'denied';

const Camera = registerPlugin<{
  checkPermissions: () => Promise<{ photos: PermissionState }>;
  requestPermissions: (options: { permissions: ['photos'] }) => Promise<{ photos: PermissionState }>;
  getPhoto: (options: { quality: number; resultType: 'dataUrl' }) => Promise<Partial<Photo>>;
}>('Camera');

const QUALITY = 80;

/** Whether the app may read photos; asks the user again after a refusal. A browser asks by itself. */
export async function requestPhotoAccess(): Promise<boolean> {
  if (!isNativePlatform()) return true;
  if ((await Camera.checkPermissions()).photos !== 'denied') return true;
  return (await Camera.requestPermissions({ permissions: ['photos'] })).photos !== 'denied';
}

const chooseFile = (): Promise<File | undefined> =>
  new Promise((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = 'image/*';
    input.onchange = () => resolve(input.files?.[0]);
    input.oncancel = () => resolve(undefined);
    input.click();
  });

/** A picture that the user takes or chooses; nothing when he changes his mind. */
export async function pickPhoto(): Promise<Photo | undefined> {
  if (!isNativePlatform()) {
    const file = await chooseFile();
    return file && { dataUrl: await fileToBase64(file), format: file.type.replace('image/', '') };
  }
  try {
    const { dataUrl, format } = await Camera.getPhoto({ quality: QUALITY, resultType: 'dataUrl' });
    return dataUrl && format ? { dataUrl, format } : undefined;
  } catch (error) {
    if (error instanceof Error && /cancel/i.test(error.message)) return undefined;
    throw error;
  }
}
