import { Capacitor } from '@capacitor/core';

import { isNativePlatform } from './isNativePlatform';
import { createStorage } from './storage';

// Loaded on a device only: a browser never needs the plug-in.
const loadApp = async () => import('@capacitor/app');

export interface NativeAppInfo {
  /** The version's name, such as "1.0.36". */
  version: string;
  build: string;
}

export const getPlatformName = (): string => Capacitor.getPlatform();

/** Lasts as long as the launch does: the web view may load anew, and the shell still names the link opened last. */
const openedLinks = createStorage('session', 'zov-app.opened-links');
const openedBefore = openedLinks.keys();

/** Nothing for a link that was opened before the web view has loaded anew. */
export async function getLaunchUrl(): Promise<string | undefined> {
  if (!isNativePlatform()) return undefined;
  const url = (await (await loadApp()).App.getLaunchUrl())?.url;
  if (!url || openedBefore.includes(url)) return undefined;
  openedLinks.set(url, true);
  return url;
}

export async function getNativeAppInfo(): Promise<NativeAppInfo> {
  const { version, build } = await (await loadApp()).App.getInfo();
  return { version, build };
}

export async function onUrlOpen(listener: (url: string) => void): Promise<void> {
  if (!isNativePlatform()) return;
  await (
    await loadApp()
  ).App.addListener('appUrlOpen', ({ url }) => {
    openedLinks.set(url, true);
    listener(url);
  });
}

export async function onBackButton(listener: (canGoBack: boolean) => void): Promise<void> {
  if (isNativePlatform()) {
    await (await loadApp()).App.addListener('backButton', ({ canGoBack }) => listener(canGoBack));
  }
}

export async function onAppStateChange(listener: (isActive: boolean) => void): Promise<void> {
  if (isNativePlatform()) {
    await (await loadApp()).App.addListener('appStateChange', ({ isActive }) => listener(isActive));
  }
}

export const minimizeApp = async (): Promise<void> => (await loadApp()).App.minimizeApp();
