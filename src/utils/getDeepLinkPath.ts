import { DEEP_LINK_PREFIX } from '@/constants';

/** The in-app path of a deep link; nothing for other addresses, also when their host only begins like the app's. */
export function getDeepLinkPath(address: string): string | undefined {
  if (!address.startsWith(DEEP_LINK_PREFIX)) return undefined;
  const path = address.slice(DEEP_LINK_PREFIX.length);
  return /^([/?#]|$)/.test(path) ? path : undefined;
}
