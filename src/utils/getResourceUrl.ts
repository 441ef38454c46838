import { RESOURCE_HOST } from '@/constants';

/** The address of a picture of a record: the server stores its own ones as paths. */
export const getResourceUrl = (address: string | null | undefined): string =>
  address?.startsWith('/static/') ? `https://${RESOURCE_HOST}${address}` : (address ?? '');
