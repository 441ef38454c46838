import { getServiceClient, sharedUploadClient } from './clients';
import type { HttpClient } from './httpClient';

export type CancelTokenInvoker = (cancel: () => void) => void;

/** A value inserted into a path: one segment, whatever it holds. */
export const segment = (value: unknown): string => encodeURIComponent(String(value));

/** Hands the caller the function that cancels the request about to be sent. */
export function createCancelToken(invoker: CancelTokenInvoker): AbortSignal {
  const controller = new AbortController();
  invoker(() => controller.abort());
  return controller.signal;
}

/** Base of all service objects: each method sends exactly one request and returns its pending result. */
export class ApiBase {
  private ownClient: HttpClient | undefined;

  readonly clientForUpload: HttpClient = sharedUploadClient;

  get client(): HttpClient {
    return this.ownClient ?? getServiceClient();
  }

  set client(client: HttpClient) {
    this.ownClient = client;
  }
}
