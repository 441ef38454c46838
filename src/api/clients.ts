import { API_BASE_URL } from '@/constants';

import type { HttpClient } from './httpClient';
import { createWebClient } from './webClient';

export const TIME_LIMIT_MS = 60_000;
const UPLOAD_TIME_LIMIT_MS = 600_000;

export const sharedClient = createWebClient('/api/', TIME_LIMIT_MS);
export const sharedUploadClient = createWebClient('/api/', UPLOAD_TIME_LIMIT_MS);

const webClient = createWebClient(API_BASE_URL, TIME_LIMIT_MS);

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
