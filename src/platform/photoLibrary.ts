import { registerPlugin } from '@capacitor/core';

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

function readFile(file: File): Promise<Photo> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve({ dataUrl: String(reader.result), format: file.type.replace('image/', '') });
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });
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
    return file && readFile(file);
  }
  try {
    const { dataUrl, format } = await Camera.getPhoto({ quality: QUALITY, resultType: 'dataUrl' });
    return dataUrl && format ? { dataUrl, format } : undefined;
  } catch (error) {
    if (error instanceof Error && /cancel/i.test(error.message)) return undefined;
    throw error;
  }
}
