import { CapacitorHttp } from '@capacitor/core';
import type { HttpOptions, HttpResponse } from '@capacitor/core';

import { API_BASE_URL, LANG_KEY } from '@/constants';
import { langSetting } from '@/platform/langSetting';

import { TIME_LIMIT_MS } from './clients';
import { handleResponseError } from './errorPolicy';
import type { ApiResponse, HttpClient, RequestOptions, RequestParams } from './httpClient';
import { CancelError, describeFailure, joinUrl, RequestError } from './httpClient';

type Verb = 'get' | 'post' | 'delete' | 'put';

interface FormPart {
  key: string;
  value: string;
  type: 'base64File' | 'string';
  contentType?: string;
  fileName?: string;
}

export function readFileAsBase64(file: Blob): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).split(',')[1] ?? '');
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });
}

async function toFormParts(form: FormData): Promise<FormPart[]> {
  const parts: FormPart[] = [];
  for (const [key, value] of form.entries()) {
    parts.push(
      typeof value === 'string'
        ? { key, value, type: 'string' }
        : {
            key,
            value: await readFileAsBase64(value),
            type: 'base64File',
            contentType: value.type,
            fileName: value.name,
          },
    );
  }
  return parts;
}

function cleanParams(params: RequestParams | undefined): Record<string, string | string[]> | undefined {
  if (!params) return undefined;
  return Object.fromEntries(
    Object.entries(params)
      .filter(([, value]) => value != null)
      .map(([name, value]) => [name, Array.isArray(value) ? value.map(String) : String(value)]),
  );
}

async function createRequest(verb: Verb, path: string, body: unknown, params?: RequestParams): Promise<HttpOptions> {
  const locale = langSetting.get();
  const headers: Record<string, string> = { cookie: locale && `${LANG_KEY}=${locale}; ` };
  const request: HttpOptions = {
    url: joinUrl(new URL(API_BASE_URL, location.href).href, path),
    method: verb.toUpperCase(),
    responseType: 'json',
    headers,
    params: cleanParams(params),
  };
  if (body instanceof FormData) {
    const suffix = Math.random().toString(36).slice(2, 15);
    headers['Content-Type'] = `multipart/form-data; boundary=----WebKitFormBoundary${suffix}`;
    return { ...request, dataType: 'formData', data: await toFormParts(body) };
  }
  if (verb === 'get') return request;
  headers['Content-Type'] = 'application/json';
  return { ...request, data: body };
}

/** The answer, or a failure when the request is cancelled or takes too long: the shell goes on without us. */
function watch(answer: Promise<HttpResponse>, cancelToken: AbortSignal | undefined, timeout: number) {
  return new Promise<HttpResponse>((resolve, reject) => {
    const cancel = () => reject(new CancelError());
    if (cancelToken?.aborted) cancel();
    cancelToken?.addEventListener('abort', cancel, { once: true });
    const timer = setTimeout(() => reject(new Error(`timeout of ${timeout}ms exceeded`)), timeout);
    answer.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}

/** A request of the native shell, which carries the cookies of its own store. */
async function send(verb: Verb, path: string, body: unknown, options: RequestOptions = {}): Promise<ApiResponse> {
  const { cancelToken, timeout = TIME_LIMIT_MS, params } = options;
  try {
    const request = await createRequest(verb, path, body, params);
    const { data, headers, status } = await watch(CapacitorHttp.request(request), cancelToken, timeout);
    if (/^2\d\d$/.test(String(status))) return { data: data as unknown, headers, status };
    const message = `Request failed with status code ${status}`;
    const method = verb.toUpperCase();
    return await handleResponseError(new RequestError(message, method, request.url, { data, headers, status }));
  } catch (error) {
    if (error instanceof CancelError) return handleResponseError(error);
    if (!(error instanceof RequestError)) console.error(describeFailure(error));
    throw error;
  }
}

/** A cancellation handle in the body belongs to the options and never travels. */
function takeCancelToken(body: unknown, options: RequestOptions = {}): RequestOptions {
  if (typeof body !== 'object' || body === null || !('cancelToken' in body)) return options;
  const { cancelToken } = body as { cancelToken?: AbortSignal };
  delete (body as { cancelToken?: AbortSignal }).cancelToken;
  return { cancelToken, ...options };
}

export const nativeTransport: HttpClient = {
  get: <T>(path: string, options?: RequestOptions) => send('get', path, undefined, options) as Promise<ApiResponse<T>>,
  delete: <T>(path: string, options?: RequestOptions) =>
    send('delete', path, options?.data, options) as Promise<ApiResponse<T>>,
  post: <T>(path: string, body?: unknown, options?: RequestOptions) =>
    send('post', path, body, takeCancelToken(body, options)) as Promise<ApiResponse<T>>,
  put: <T>(path: string, body?: unknown, options?: RequestOptions) =>
    send('put', path, body, takeCancelToken(body, options)) as Promise<ApiResponse<T>>,
};
