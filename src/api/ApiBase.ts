import { pick } from 'es-toolkit';

import { getServiceClient, sharedUploadClient } from './clients';
import type { HttpClient } from './httpClient';
import type { CancelTokenInvoker, Fields } from './requestFields';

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

  /** A method that posts those of the given fields that the endpoint knows. */
  protected posts<const Name extends string>(path: string, names: readonly Name[]) {
    return <T = unknown>(fields: Fields<Name>) => this.client.post<T>(path, pick(fields, names));
  }

  protected puts<const Name extends string>(path: string, names: readonly Name[]) {
    return <T = unknown>(fields: Fields<Name>) => this.client.put<T>(path, pick(fields, names));
  }

  protected gets<const Name extends string>(path: string, names: readonly Name[]) {
    return <T = unknown>(fields: Fields<Name>) => this.client.get<T>(path, { params: pick(fields, names) });
  }
}
