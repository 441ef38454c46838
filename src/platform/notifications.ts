import { isNativePlatform } from './isNativePlatform';
import { NotificationPlugin } from './nativePlugins';

/** Asks for the permission to notify, where the system still lets the app ask. */
export async function askForNotificationPermission(): Promise<void> {
  if (!isNativePlatform()) return;
  const { havePermission, couldShowDialog } = await NotificationPlugin.hasNotificationPermission();
  if (!havePermission && couldShowDialog) await NotificationPlugin.showNotificationPermissionDialog();
}

/** A notification of the device that opens a deep link; a browser shows none. */
export async function showNotification(notification: {
  title: string;
  content: string;
  deeplink: string;
}): Promise<void> {
  if (isNativePlatform()) await NotificationPlugin.showNotification(notification);
}
