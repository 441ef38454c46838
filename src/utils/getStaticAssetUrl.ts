import { RESOURCE_HOST } from '@/constants';

const LOCAL_HOST = /^(localhost|127\.0\.0\.1)(:|$)/;

/** A static picture: shipped with the app where that runs from a local address, else from the resource server. */
export function getStaticAssetUrl(path: string): string {
  if (LOCAL_HOST.test(location.host)) return path.replace(/^\/static\//, '/app-static/');
  return `//${RESOURCE_HOST}${path.startsWith('/') ? '' : '/'}${path}`;
}
