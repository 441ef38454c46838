import { isConnectionLost } from './connection';
import type { ApiResponse, HttpClient, RequestOptions } from './httpClient';
import { CancelError, isHtmlPage, isJsonType, joinUrl, RequestError, toQueryFields } from './httpClient';

type Answer = Promise<ApiResponse>;
type AnswerHandler = (response: ApiResponse) => ApiResponse | Answer;
type FailureHandler = (failure: unknown, options: RequestOptions) => Answer;

export interface WebClient extends HttpClient {
  addResponseHook: (onAnswer: AnswerHandler | undefined, onFailure?: FailureHandler) => void;
  /** From now on the requests go to this function and not to the network. */
  sendThrough: (sender: typeof fetch) => void;
}

function toQuery(params: RequestOptions['params']): string {
  const fields = Object.entries(toQueryFields(params)).flatMap(([name, value]) =>
    [value].flat().map((text) => [name, text]),
  );
  return fields.length ? `?${new URLSearchParams(fields)}` : '';
}

async function readAnswer(response: Response): Promise<ApiResponse> {
  const { ok, status } = response;
  const headers = Object.fromEntries(response.headers);
  const text = await response.text();
  let data: unknown = text || undefined;
  try {
    data = text ? JSON.parse(text) : undefined;
  } catch {
    // A plain text is an answer, too, but not everything that comes with a good status.
    if (ok && (isJsonType(headers) || isHtmlPage(text))) throw new Error('Not an answer of the server');
  }
  return { data, status, headers };
}

/** Forms, files and bytes travel as they are, everything else as JSON. */
const isRaw = (body: unknown): body is FormData | Blob | ArrayBuffer | ArrayBufferView<ArrayBuffer> =>
  body instanceof FormData || body instanceof Blob || body instanceof ArrayBuffer || ArrayBuffer.isView(body);

/** Sends requests by the browser's own means; cookies travel to other origins too. */
export function createWebClient(baseUrl: string, timeLimit: number): WebClient {
  const hooks: [AnswerHandler | undefined, FailureHandler | undefined][] = [];
  let sender: typeof fetch = (...request) => fetch(...request);

  async function send(method: string, path: string, body: unknown, options: RequestOptions): Answer {
    const { params, cancelToken, timeout = timeLimit, headers } = options;
    const url = joinUrl(baseUrl, path);
    const controller = new AbortController();
    const abort = () => controller.abort();
    if (cancelToken?.aborted) abort();
    cancelToken?.addEventListener('abort', abort);
    const timer = setTimeout(abort, timeout);
    const isJson = body !== undefined && !isRaw(body);
    try {
      const response = await sender(url + toQuery(params), {
        method,
        credentials: 'include',
        // After a step back the browser would show what it kept, also to the next user.
        cache: 'no-store',
        headers: { ...(isJson && { 'Content-Type': 'application/json' }), ...headers },
        body: isRaw(body) ? body : JSON.stringify(body),
        signal: controller.signal,
      });
      const answer = await readAnswer(response);
      if (response.ok) return answer;
      throw new RequestError(`Request failed with status code ${answer.status}`, method, url, answer);
    } catch (error) {
      if (cancelToken?.aborted) throw new CancelError();
      if (error instanceof RequestError) throw error;
      isConnectionLost.value = true;
      const reason = controller.signal.aborted ? `timeout of ${timeout}ms exceeded` : 'Network Error';
      throw new RequestError(reason, method, url);
    } finally {
      clearTimeout(timer);
      cancelToken?.removeEventListener('abort', abort);
    }
  }

  function request<T>(method: string, path: string, body: unknown, options: RequestOptions = {}) {
    const answer = hooks.reduce<Answer>(
      (result, [onAnswer, onFailure]) =>
        result.then(onAnswer, onFailure && ((failure: unknown) => onFailure(failure, options))),
      send(method, path, body, options),
    );
    return answer as Promise<ApiResponse<T>>;
  }

  return {
    get: (path, options) => request('GET', path, undefined, options),
    delete: (path, options) => request('DELETE', path, options?.data, options),
    post: (path, body, options) => request('POST', path, body, options),
    put: (path, body, options) => request('PUT', path, body, options),
    addResponseHook: (onAnswer, onFailure) => void hooks.push([onAnswer, onFailure]),
    sendThrough: (newSender) => void (sender = newSender),
  };
}
