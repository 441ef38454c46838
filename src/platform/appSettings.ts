import { isNativePlatform } from './isNativePlatform';
import { AppSettingsPlugin, PermissionCheckerPlugin } from './nativePlugins';

export interface AppPermissions {
  notification: boolean;
  camera: boolean;
}

/** What the system lets the app do. A browser asks by itself when it comes to that. */
export async function getAppPermissions(): Promise<AppPermissions> {
  if (!isNativePlatform()) return { notification: false, camera: false };
  const [notification, camera] = await Promise.all([
    PermissionCheckerPlugin.checkNotificationPermission(),
    PermissionCheckerPlugin.checkCameraPermission(),
  ]);
  return { notification: notification.granted, camera: camera.granted };
}

/** The system's page for the app's notifications; a browser has none. */
export async function openNotificationSettings(): Promise<void> {
  if (isNativePlatform()) await AppSettingsPlugin.openNotificationSettings();
}

/** The system's page for the app; a browser has none. */
export async function openAppSettings(): Promise<void> {
  if (isNativePlatform()) await AppSettingsPlugin.openAppSettings();
}
