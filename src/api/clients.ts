import { API_BASE_URL, API_HOST } from '@/constants';
import { isNativePlatform } from '@/platform/isNativePlatform';

import type { HttpClient } from './httpClient';
import { createWebClient } from './webClient';

export const TIME_LIMIT_MS = 60_000;
const UPLOAD_TIME_LIMIT_MS = 600_000;

export const sharedClient = createWebClient('/api/', TIME_LIMIT_MS);
export const sharedUploadClient = createWebClient('/api/', UPLOAD_TIME_LIMIT_MS);

/** The API's full address; its origin is that of the sign-in cookie. A phone's pages have no server of their own. */
export const API_URL = new URL(API_BASE_URL, isNativePlatform() ? `https://${API_HOST}` : location.origin).href;

const webClient = createWebClient(API_URL, TIME_LIMIT_MS);

/** The client of every service object after set-up: in a browser the web client, on a phone the native transport. */
export let appClient: HttpClient = webClient;

let isSetUp = false;

export const getServiceClient = (): HttpClient => (isSetUp ? appClient : sharedClient);

type FailureHandler = Parameters<typeof webClient.addResponseHook>[1];

/** Called once at start-up; a phone brings its own client, which handles failures itself. */
export function chooseAppClient(nativeClient: HttpClient | undefined, onFailure: FailureHandler): void {
  isSetUp = true;
  if (nativeClient) appClient = nativeClient;
  else webClient.addResponseHook(undefined, onFailure);
}
