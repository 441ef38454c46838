import { omit, pick } from 'es-toolkit';

import { getServiceClient, sharedUploadClient } from './clients';
import type { HttpClient } from './httpClient';
import type { CancelTokenInvoker, Fields } from './requestFields';
import type { Paging } from './types';

const PAGING_NAMES = ['sortName', 'sortOrder', 'pageIndex', 'pageSize'] as const;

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

  /** A method that asks for one page of a list: the filter says what to list, the paging which part of it. */
  protected lists<const Name extends string>(path: string, names: readonly Name[]) {
    return <T = unknown>(filter: Fields<Exclude<Name, keyof Paging>>, paging: Paging = {}) => {
      const own = omit(filter as Record<string, unknown>, PAGING_NAMES);
      const fields: Record<string, unknown> = { ...own, ...pick(paging, PAGING_NAMES) };
      return this.client.post<T>(path, pick(fields, names));
    };
  }
}
