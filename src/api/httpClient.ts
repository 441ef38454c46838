export type RequestParams = Record<string, unknown>;

export interface RequestOptions {
  params?: RequestParams;
  /** The body of a DELETE. */
  data?: unknown;
  cancelToken?: AbortSignal;
  timeout?: number;
  headers?: Record<string, string>;
  /** Nobody waits for the answer: the user hears only that he has to sign in. */
  isSilent?: boolean;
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

/** Whether the server has refused a request because nobody is signed in, or no longer. */
export const isSignInMissing = (error: unknown): error is RequestError & { response: ApiResponse } =>
  error instanceof RequestError && error.response?.status === 401;

/** What comes of a cancelled request once the error policy has seen it: unlike an empty answer it has no status. */
export const NO_RESPONSE: ApiResponse = { data: undefined, status: 0, headers: {} };

export const isCancelled = ({ status }: ApiResponse): boolean => status === NO_RESPONSE.status;

/** The page of a network that wants a sign-in first comes in place of any answer. */
export const isHtmlPage = (text: string): boolean => /^\s*<(!doctype\s+html|html)[\s>]/i.test(text);

export const isJsonType = (headers: ApiResponse['headers']): boolean =>
  Boolean(headers['content-type']?.toLowerCase().includes('json'));

export const joinUrl = (baseUrl: string, path: string): string => baseUrl + path.replace(/^\//, '');

/** Query fields as texts: those without a value are left out, a list's name says that it is one. */
export function toQueryFields(params: RequestParams = {}): Record<string, string | string[]> {
  const toText = (value: unknown) => (value instanceof Date ? value.toISOString() : String(value));
  return Object.fromEntries(
    Object.entries(params)
      .filter(([, value]) => value != null)
      .map(([name, value]) => (Array.isArray(value) ? [`${name}[]`, value.map(toText)] : [name, toText(value)])),
  );
}

/** What is safe to write to the console about a failure: its request may hold passwords. */
export function describeFailure(error: unknown): string {
  if (error instanceof RequestError) return `${error.message} (${error.method} ${error.url})`;
  return error instanceof Error ? error.message : String(error);
}
