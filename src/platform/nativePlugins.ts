import { registerPlugin } from '@capacitor/core';
import type { PluginListenerHandle } from '@capacitor/core';

/** The app's own plug-ins; their native side lies outside this project. */

export const WebReadyNotifierPlugin = registerPlugin<{ notifyReady: () => Promise<void> }>('WebReadyNotifierPlugin');

export const NotificationPlugin = registerPlugin<{
  hasNotificationPermission: () => Promise<{ havePermission: boolean; couldShowDialog: boolean }>;
  showNotificationPermissionDialog: () => Promise<void>;
  showNotification: (options: Record<string, unknown>) => Promise<void>;
}>('NotificationPlugin');

export const InstallUpdatePlugin = registerPlugin<{
  haveInstallPermission: () => Promise<{ havePermission: boolean }>;
  showInstallPermissionDialog: () => Promise<void>;
  downloadAndInstall: (options: { versionCode: string; downloadUrl: string }) => Promise<void>;
  addListener: (
    name: 'download-status',
    listener: (event: { status: string }) => void,
  ) => Promise<PluginListenerHandle>;
}>('InstallUpdatePlugin');

export const InstallTimePlugin = registerPlugin<{ getInstallTime: () => Promise<{ time: number }> }>(
  'InstallTimePlugin',
);

export const PdfViewPlugin = registerPlugin<{ showPdf: (options: { pdfUrl: string; title: string }) => Promise<void> }>(
  'PdfViewPlugin',
);

export const SaveImagePlugin = registerPlugin<{ saveImageFromSrc: (options: { src: string }) => Promise<void> }>(
  'SaveImagePlugin',
);
