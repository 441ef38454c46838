import { isNativePlatform } from '@/platform/isNativePlatform';

import { chooseAppClient } from './clients';
import { handleResponseError } from './errorPolicy';
import { nativeTransport } from './nativeTransport';

/** From here on every service object sends through the app's client. */
export function setupHttpClient(): void {
  chooseAppClient(isNativePlatform() ? nativeTransport : undefined, handleResponseError);
}
