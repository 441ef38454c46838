import { isNativePlatform } from './isNativePlatform';
import { AppSettingsPlugin, PermissionCheckerPlugin } from './nativePlugins';

/** What the system lets the app do. A browser asks by itself when it comes to that. */
export const hasNotificationPermission = async (): Promise<boolean> =>
  isNativePlatform() && (await PermissionCheckerPlugin.checkNotificationPermission()).granted;

export const hasCameraPermission = async (): Promise<boolean> =>
  isNativePlatform() && (await PermissionCheckerPlugin.checkCameraPermission()).granted;

/** The system's page for the app's notifications; a browser has none. */
export async function openNotificationSettings(): Promise<void> {
  if (isNativePlatform()) await AppSettingsPlugin.openNotificationSettings();
}

/** The system's page for the app; a browser has none. */
export async function openAppSettings(): Promise<void> {
  if (isNativePlatform()) await AppSettingsPlugin.openAppSettings();
}
