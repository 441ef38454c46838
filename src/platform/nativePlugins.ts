import { registerPlugin } from '@capacitor/core';
import type { PluginListenerHandle } from '@capacitor/core';

/** The app's own plug-ins; their native side lies outside this project. */

export const WebReadyNotifierPlugin = registerPlugin<{ notifyReady: () => Promise<void> }>('WebReadyNotifierPlugin');

export const NotificationPlugin = registerPlugin<{
  hasNotificationPermission: () => Promise<{ havePermission: boolean; couldShowDialog: boolean }>;
  showNotificationPermissionDialog: () => Promise<void>;
  showNotification: (options: { title: string; content: string; deeplink: string }) => Promise<void>;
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

/** Stores an image, given by its address or as a data URL, in the photo library. */
export const SaveImagePlugin = registerPlugin<{
  saveImageFromSrc: (options: { src: string; fileName: string }) => Promise<void>;
}>('SaveImagePlugin');

export interface WechatShareOptions {
  /** A chat (0) or the timeline (1). */
  scene?: 0 | 1;
  link?: string;
  webpageUrl?: string;
  title?: string;
  description?: string;
  text?: string;
  thumbUrl?: string;
}

export const WechatPlugin = registerPlugin<{
  isInstalled: () => Promise<{ installed: boolean }>;
  share: (options: WechatShareOptions) => Promise<void>;
}>('WechatPlugin');

export const PermissionCheckerPlugin = registerPlugin<{
  checkNotificationPermission: () => Promise<{ granted: boolean }>;
  checkCameraPermission: () => Promise<{ granted: boolean }>;
}>('PermissionCheckerPlugin');

/** Opens the system's settings pages of the app. */
export const AppSettingsPlugin = registerPlugin<{
  openNotificationSettings: () => Promise<void>;
  openAppSettings: () => Promise<void>;
}>('AppSettingsPlugin');
