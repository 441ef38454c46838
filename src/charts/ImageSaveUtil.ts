import { showUnknownError } from '@/api/toasts';
import { savePicture } from '@/platform/savePicture';

import type { CanvasHolder } from './core/chartInstances';
import { getCanvas } from './core/chartInstances';

const getRandomSuffix = (): string => Math.random().toString(36).slice(2);

async function save(getPicture: () => { src: string; fileName: string }): Promise<void> {
  try {
    const { src, fileName } = getPicture();
    await savePicture(src, fileName);
  } catch (error) {
    showUnknownError();
    console.error(error);
  }
}

/** Saves pictures to the phone's photo library; a failure is shown to the user, never thrown. */
export class ImageSaveUtil {
  static saveImageByCanvas(holder: CanvasHolder, fileName: string): Promise<void> {
    return save(() => {
      const canvas = getCanvas(holder);
      if (!canvas) throw new Error('There is no canvas to save.');
      return { src: canvas.toDataURL('image/png'), fileName: `${fileName}_${getRandomSuffix()}` };
    });
  }

  static saveImageBySrc(src: string, fileName: string, hasRandomSuffix = false): Promise<void> {
    const getFileName = () => {
      if (!hasRandomSuffix) return fileName;
      const [, name = '', extension = ''] = /^([^.]*)(.*)$/s.exec(fileName) ?? [];
      return `${name}_${getRandomSuffix()}${extension}`;
    };
    return save(() => ({ src, fileName: getFileName() }));
  }
}
