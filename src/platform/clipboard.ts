import { isNativePlatform } from './isNativePlatform';

export async function writeClipboard(text: string): Promise<void> {
  if (!isNativePlatform()) return navigator.clipboard.writeText(text);
  const { Clipboard } = await import('@capacitor/clipboard');
  return Clipboard.write({ string: text });
}
