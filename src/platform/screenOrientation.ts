import { isNativePlatform } from './isNativePlatform';

const loadPlugin = async () => (await import('@capacitor/screen-orientation')).ScreenOrientation;

/** Turns the screen of a device; a browser window stays as it is. */
export async function lockOrientation(orientation: 'landscape' | 'portrait'): Promise<void> {
  if (isNativePlatform()) await (await loadPlugin()).lock({ orientation });
}

export async function onOrientationChange(listener: () => void): Promise<void> {
  if (isNativePlatform()) await (await loadPlugin()).addListener('screenOrientationChange', listener);
}

export async function removeOrientationListeners(): Promise<void> {
  if (isNativePlatform()) await (await loadPlugin()).removeAllListeners();
}
