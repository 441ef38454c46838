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

const session = createStorage('session', 'zov-app.launch');

/** Once for each launch: the shell goes on naming the address when the web view has loaded anew. */
export async function getLaunchUrl(): Promise<string | undefined> {
  if (!isNativePlatform() || session.get('isRead')) return undefined;
  session.set('isRead', true);
  return (await (await loadApp()).App.getLaunchUrl())?.url;
}

export async function getNativeAppInfo(): Promise<NativeAppInfo> {
  const { version, build } = await (await loadApp()).App.getInfo();
  return { version, build };
}

export async function onUrlOpen(listener: (url: string) => void): Promise<void> {
  if (isNativePlatform()) await (await loadApp()).App.addListener('appUrlOpen', ({ url }) => listener(url));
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
