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

/** The user doesn't let the app use the camera, or see his photos. */
export class RefusedAccess extends Error {
  constructor(readonly source: 'camera' | 'photos') {
    super(`No access to ${source}`);
  }
}

/** Asks the user again after a refusal. */
async function requestPhotos(): Promise<void> {
  if ((await Camera.checkPermissions()).photos !== 'denied') return;
  const { photos } = await Camera.requestPermissions({ permissions: ['photos'] });
  if (photos === 'denied') throw new RefusedAccess('photos');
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

/**
 * A picture that the user takes or chooses; nothing when he changes his mind. A large one takes a while to read, so
 * `onChoice` comes first: on a phone before the choice, which the camera doesn't tell apart from the reading; in a
 * browser after it, since older ones never say that nothing was chosen.
 */
export async function pickPhoto(onChoice?: () => void): Promise<Photo | undefined> {
  if (!isNativePlatform()) {
    const file = await chooseFile();
    if (file) onChoice?.();
    return file && { dataUrl: await fileToBase64(file), format: file.type.replace('image/', '') };
  }
  await requestPhotos();
  onChoice?.();
  try {
    const { dataUrl, format } = await Camera.getPhoto({ quality: QUALITY, resultType: 'dataUrl' });
    return dataUrl && format ? { dataUrl, format } : undefined;
  } catch (error) {
    const { message } = error as Error;
    if (/cancel/i.test(message)) return undefined;
    // The user is asked for the camera once he chooses it.
    if (/denied/i.test(message)) throw new RefusedAccess(/camera/i.test(message) ? 'camera' : 'photos');
    throw error;
  }
}
