import { isNativePlatform } from './isNativePlatform';
import { createStorage } from './storage';

const storage = createStorage('local', 'zov-app.screen');
const loadPlugin = async () => import('@capacitor/screen-orientation');

/** Turns the screen of a device; a browser window stays as it is. */
export async function lockOrientation(orientation: 'landscape' | 'portrait'): Promise<void> {
  if (!isNativePlatform()) return;
  storage.set('orientation', orientation);
  await (await loadPlugin()).ScreenOrientation.lock({ orientation });
}

/** The shell keeps the screen turned when the web view loads anew, without the chart that was open. */
export async function turnUpright(): Promise<void> {
  if (storage.get('orientation') === 'landscape') await lockOrientation('portrait');
}

export async function onOrientationChange(listener: () => void): Promise<void> {
  if (isNativePlatform()) await (await loadPlugin()).ScreenOrientation.addListener('screenOrientationChange', listener);
}

export async function removeOrientationListeners(): Promise<void> {
  if (isNativePlatform()) await (await loadPlugin()).ScreenOrientation.removeAllListeners();
}
