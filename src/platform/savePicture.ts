import { isNativePlatform } from './isNativePlatform';
import { SaveImagePlugin } from './nativePlugins';

const hasEnding = (fileName: string): boolean => /\.\w+$/.test(fileName);

/** Stores a picture, given by its address or as a data URL, in the photo library; a browser downloads it. */
export async function savePicture(src: string, fileName: string): Promise<void> {
  if (isNativePlatform()) {
    await SaveImagePlugin.saveImageFromSrc({ src, fileName });
    return;
  }
  // A link to another site would open the picture instead.
  const picture = await (await fetch(src)).blob();
  const link = document.createElement('a');
  link.href = URL.createObjectURL(picture);
  link.download = hasEnding(fileName) ? fileName : `${fileName}.${picture.type.replace('image/', '') || 'png'}`;
  link.click();
  URL.revokeObjectURL(link.href);
}
