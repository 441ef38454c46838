/*
 * Implements HttpClient on top of CapacitorHttp. Each call ends in send: createRequest turns the
 * body and parameters into the plugin's options, watch sets the answer against cancellation and
 * the time limit, and toAnswer evens out what came back. A 2xx answer is returned, while any other
 * status becomes a RequestError and goes, like a cancellation, to handleResponseError. Remaining
 * failures set isConnectionLost, are logged and thrown on.
 */
import { CapacitorHttp } from '@capacitor/core';
import type { HttpOptions, HttpResponse } from '@capacitor/core';

import { LANG_KEY } from '@/constants';
import { fileToBase64 } from '@/platform/fileToBase64';
import { langSetting } from '@/platform/langSetting';

import { API_URL, TIME_LIMIT_MS } from './clients';
import { isConnectionLost } from './connection';
import { handleResponseError } from './errorPolicy';
import type { ApiResponse, HttpClient, RequestOptions, RequestParams } from './httpClient';
import {
  CancelError,
  describeFailure,
  isHtmlPage,
  isJsonType,
  joinUrl,
  RequestError,
  toQueryFields,
} from './httpClient';

interface FormPart {
  key: string;
  value: string;
  type: 'base64File' | 'string';
  contentType?: string;
  fileName?: string;
}

/** The file's bytes, without the head of a data URL. */
export const readFileAsBase64 = async (file: Blob): Promise<string> => (await fileToBase64(file)).split(',')[1] ?? '';

/**
 * Files are read one after another, so the parts keep the order of the form; a repeated key gives
 * several parts.
 */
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

/** The shells' bridges write dates and absent members in ways of their own. */
const toPlainJson = (body: unknown): unknown => (body === undefined ? undefined : JSON.parse(JSON.stringify(body)));

/**
 * A Blob keeps its own type, while raw bytes are wrapped in one without a type. Anything else
 * gives undefined and is sent as JSON.
 */
function toFile(body: unknown): Blob | undefined {
  if (body instanceof Blob) return body;
  const isBytes = body instanceof ArrayBuffer || ArrayBuffer.isView(body);
  return isBytes ? new Blob([body as ArrayBuffer]) : undefined;
}

async function createRequest(
  method: string,
  url: string,
  body: unknown,
  params: RequestParams | undefined,
): Promise<HttpOptions> {
  const locale = langSetting.get();
  const headers: Record<string, string> = { cookie: locale && `${LANG_KEY}=${locale}; ` };
  // The request holds a reference to headers, and the spreads below copy that reference, so a
  // Content-Type set later still arrives.
  const request: HttpOptions = {
    url,
    method,
    responseType: 'json',
    headers,
    params: params && toQueryFields(params),
  };
  if (body instanceof FormData) {
    // The slice drops the leading "0." and keeps at most 13 characters: 0.5 is "0.i" in base 36
    // and gives "i".
    const suffix = Math.random().toString(36).slice(2, 15);
    headers['Content-Type'] = `multipart/form-data; boundary=----WebKitFormBoundary${suffix}`;
    return { ...request, dataType: 'formData', data: await toFormParts(body) };
  }
  // A GET leaves here without body or Content-Type; a DELETE goes on, even when it has no data.
  if (method === 'GET') return request;
  const file = toFile(body);
  if (file) {
    headers['Content-Type'] = file.type || 'application/octet-stream';
    return { ...request, dataType: 'file', data: await readFileAsBase64(file) };
  }
  headers['Content-Type'] = 'application/json';
  return { ...request, data: toPlainJson(body) };
}

/** The answer, or a failure when the request is cancelled or takes too long: the shell goes on without us. */
function watch(answer: Promise<HttpResponse>, cancelToken: AbortSignal | undefined, timeout: number) {
  return new Promise<HttpResponse>((resolve, reject) => {
    const cancel = () => reject(new CancelError());
    // A signal that is already aborted won't fire the event again, so it has to be checked by
    // hand.
    if (cancelToken?.aborted) cancel();
    cancelToken?.addEventListener('abort', cancel, { once: true });
    const timer = setTimeout(() => reject(new Error(`timeout of ${timeout}ms exceeded`)), timeout);
    // The first of answer, cancellation and timer settles the promise, and later calls have no
    // effect. The timer is cleared once the shell answers or fails.
    answer.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}

/**
 * Header names are put in lower case because isJsonType looks up content-type in that form. An
 * empty text counts as no data.
 */
const toAnswer = ({ data, headers, status }: HttpResponse): ApiResponse => ({
  data: data === '' ? undefined : (data as unknown),
  status,
  headers: Object.fromEntries(Object.entries(headers).map(([name, value]) => [name.toLowerCase(), value])),
});

const isOk = ({ status }: ApiResponse): boolean => /^2\d\d$/.test(String(status));

/** The shell hands over as text what it couldn't read as JSON. */
const isForeign = ({ data, headers }: ApiResponse): boolean =>
  typeof data === 'string' && (isHtmlPage(data) || (isJsonType(headers) && /^\s*[[{]/.test(data)));

/** A request of the native shell, which carries the cookies of its own store. */
async function send(method: string, path: string, body: unknown, options: RequestOptions = {}): Promise<ApiResponse> {
  // The default replaces only undefined: a timeout of 0 doesn't mean no limit but fails almost at
  // once.
  const { cancelToken, timeout = TIME_LIMIT_MS, params } = options;
  const url = joinUrl(API_URL, path);
  let answer: ApiResponse;
  try {
    const request = await createRequest(method, url, body, params);
    answer = toAnswer(await watch(CapacitorHttp.request(request), cancelToken, timeout));
    // Thrown inside the try so that a sign-in page sent with status 200 is treated as a lost
    // connection. An error status with an HTML body is not tested and becomes a RequestError
    // below.
    if (isOk(answer) && isForeign(answer)) throw new Error('Not an answer of the server');
  } catch (error) {
    if (error instanceof CancelError) return handleResponseError(error);
    isConnectionLost.value = true;
    console.error(`${describeFailure(error)} (${method} ${url})`);
    throw error;
  }
  if (isOk(answer)) return answer;
  const failure = new RequestError(`Request failed with status code ${answer.status}`, method, url, answer);
  return handleResponseError(failure, options);
}

/** A cancellation handle in a body never travels. */
function dropCancelToken(body: unknown): unknown {
  // Removes the member from the caller's own object, not from a copy.
  if (typeof body === 'object' && body !== null) delete (body as { cancelToken?: unknown }).cancelToken;
  return body;
}

/**
 * Fixing the method first lets post and put share one body; T is only asserted, never checked
 * against the data.
 */
const withBody =
  (method: 'POST' | 'PUT') =>
  <T>(path: string, body?: unknown, options?: RequestOptions) =>
    send(method, path, dropCancelToken(body), options) as Promise<ApiResponse<T>>;

export const nativeTransport: HttpClient = {
  get: <T>(path: string, options?: RequestOptions) => send('GET', path, undefined, options) as Promise<ApiResponse<T>>,
  delete: <T>(path: string, options?: RequestOptions) =>
    send('DELETE', path, options?.data, options) as Promise<ApiResponse<T>>,
  post: withBody('POST'),
  put: withBody('PUT'),
};
