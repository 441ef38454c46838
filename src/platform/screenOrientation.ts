import { isNativePlatform } from './isNativePlatform';

const loadPlugin = async () => import('@capacitor/screen-orientation');

/** Turns the screen of a device; a browser window stays as it is. */
export async function lockOrientation(orientation: 'landscape' | 'portrait'): Promise<void> {
  if (isNativePlatform()) await (await loadPlugin()).ScreenOrientation.lock({ orientation });
}

export async function onOrientationChange(listener: () => void): Promise<void> {
  if (isNativePlatform()) await (await loadPlugin()).ScreenOrientation.addListener('screenOrientationChange', listener);
}

export async function removeOrientationListeners(): Promise<void> {
  if (isNativePlatform()) await (await loadPlugin()).ScreenOrientation.removeAllListeners();
}
