import { RESOURCE_HOST } from '@/constants';

/** A static picture: shipped with the app inside the phone's shell, else from the resource server. */
export function getStaticAssetUrl(path: string): string {
  if (location.host.startsWith('localhost')) return path.replace(/^\/static\//, '/app-static/');
  return `//${RESOURCE_HOST}${path.startsWith('/') ? '' : '/'}${path}`;
}
