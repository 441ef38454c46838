export type RequestParams = Record<string, unknown>;

export interface RequestOptions {
  params?: RequestParams;
  /** The body of a DELETE. */
  data?: unknown;
  cancelToken?: AbortSignal;
  timeout?: number;
  headers?: Record<string, string>;
}

export interface ApiResponse<T = unknown> {
  data: T;
  status: number;
  headers: Record<string, string>;
}

export interface HttpClient {
  get: <T>(path: string, options?: RequestOptions) => Promise<ApiResponse<T>>;
  delete: <T>(path: string, options?: RequestOptions) => Promise<ApiResponse<T>>;
  post: <T>(path: string, body?: unknown, options?: RequestOptions) => Promise<ApiResponse<T>>;
  put: <T>(path: string, body?: unknown, options?: RequestOptions) => Promise<ApiResponse<T>>;
}

/** A request that ended without a 2xx answer. */
export class RequestError extends Error {
  override name = 'RequestError';
  /** Set by the error policy once the user has been told. */
  __handled?: boolean;

  constructor(
    message: string,
    readonly method: string,
    readonly url: string,
    readonly response?: ApiResponse,
  ) {
    super(message);
  }
}

/** What a cancelled request fails with. */
export class CancelError extends Error {
  override toString(): string {
    return 'Cancel';
  }
}

export const joinUrl = (baseUrl: string, path: string): string => baseUrl + path.replace(/^\//, '');

/** Query fields without a value are left out; lists repeat their field. */
export function toQuery(params: RequestParams = {}): string {
  const search = new URLSearchParams();
  for (const [name, value] of Object.entries(params)) {
    if (value == null) continue;
    if (Array.isArray(value)) for (const item of value) search.append(`${name}[]`, String(item));
    else search.append(name, value instanceof Date ? value.toISOString() : String(value));
  }
  const text = search.toString();
  return text && `?${text}`;
}

/** What is safe to write to the console about a failure: its request may hold passwords. */
export function describeFailure(error: unknown): string {
  if (error instanceof RequestError) return `${error.message} (${error.method} ${error.url})`;
  return error instanceof Error ? error.message : String(error);
}
