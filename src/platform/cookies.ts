import { CapacitorCookies } from '@capacitor/core';

import { LANG_KEY } from '@/constants';

import { isNativePlatform } from './isNativePlatform';

/**
 * Forgets every cookie: the shell's store on a device, those that the page can reach in a browser.
 * There only the start sets the language, so that stays.
 */
export async function clearCookies(): Promise<void> {
  if (isNativePlatform()) {
    await CapacitorCookies.clearAllCookies();
    return;
  }
  for (const pair of document.cookie.split(/;\s*/).filter(Boolean)) {
    const [key] = pair.split('=');
    if (key !== LANG_KEY) document.cookie = `${key}=; Path=/; Max-Age=0`;
  }
}

export async function setCookie(origin: string, key: string, value: string): Promise<void> {
  if (isNativePlatform()) await CapacitorCookies.setCookie({ url: origin, key, value });
  else document.cookie = `${key}=${encodeURIComponent(value)}; Path=/; SameSite=Lax`;
}

/** What the page's cookies hold under this name; what it means is the server's business. */
export const readCookie = (key: string): string | undefined =>
  document.cookie
    .split(/;\s*/)
    .find((pair) => pair.startsWith(`${key}=`))
    ?.slice(key.length + 1);
