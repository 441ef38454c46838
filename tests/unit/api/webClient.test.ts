/*
 * Tests the fetch-based client by replacing the global fetch and looking at both ends: the
 * arguments fetch receives and the value or error the caller gets. mockAnswer gives a fixed
 * response to every call, and mockSilence never answers, so only an abort can end the request.
 * Both replace a global, which the hook after each test restores together with the real timers.
 */
import { afterEach, expect, test, vi } from 'vitest';

import { createCancelToken } from '@/api/ApiBase';
import type { ApiResponse } from '@/api/httpClient';
import { createWebClient } from '@/api/webClient';

const BASE = 'https://api.example/api/';

function mockAnswer(status = 200, body: string | null = '{"ok":true}') {
  // A new Response is built for each call because a body can be read only once.
  const sender = vi.fn<typeof fetch>(() =>
    Promise.resolve(new Response(body, { status, headers: { 'X-Acl-Expire': 'manual|2026-01-01' } })),
  );
  vi.stubGlobal('fetch', sender);
  return sender;
}

/** A server that never answers; it only notices that nobody waits any longer. */
function mockSilence() {
  vi.stubGlobal(
    'fetch',
    (_: string, { signal }: { signal: AbortSignal }) =>
      new Promise((_resolve, reject) => {
        // An abort event that has already fired does not reach a listener added later, so the
        // state of the signal is checked first.
        if (signal.aborted) reject(new Error('aborted'));
        signal.addEventListener('abort', () => reject(new Error('aborted')));
      }),
  );
}

afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

test('sends path, query and body as the server expects them, with cookies', async () => {
  const sender = mockAnswer();
  const client = createWebClient(BASE, 1000);
  const day = new Date(Date.UTC(2024, 4, 31));
  // The query drops null and undefined, repeats a list as ids[] with encoded brackets and writes a
  // date as an ISO instant. The leading slash of the path does not double the one at the end of
  // BASE.
  await client.get('/stock', { params: { id: 5, none: null, absent: undefined, ids: [1, 2], day } });
  await client.delete('stock/5', { params: { force: true }, data: { _id: 5 } });
  // A body differs from a query here: null is kept, and only the undefined field disappears.
  await client.post('stock', { name: 'a&b', note: null, absent: undefined });
  await client.put('stock/read');
  const file = new Blob(['bytes']);
  await client.post('file', file);
  const bytes = new Uint8Array([1, 2]);
  await client.post('bytes', bytes, { headers: { 'Content-Type': 'application/octet-stream' } });
  // Blob and bytes must reach fetch as they are, not as JSON text.
  const requests = sender.mock.calls.map(([url, init]) => [init?.method, url, init?.body]);
  expect(requests).toEqual([
    ['GET', `${BASE}stock?id=5&ids%5B%5D=1&ids%5B%5D=2&day=2024-05-31T00%3A00%3A00.000Z`, undefined],
    ['DELETE', `${BASE}stock/5?force=true`, '{"_id":5}'],
    ['POST', `${BASE}stock`, '{"name":"a&b","note":null}'],
    ['PUT', `${BASE}stock/read`, undefined],
    ['POST', `${BASE}file`, file],
    ['POST', `${BASE}bytes`, bytes],
  ]);
  // Index 2 is the POST with the JSON body.
  expect(sender.mock.calls[2]?.[1]).toMatchObject({
    credentials: 'include',
    headers: { 'Content-Type': 'application/json' },
  });
});

test('answers outside 2xx fail with the answer, lost connections without one', async () => {
  const client = createWebClient(BASE, 1000);
  mockAnswer(500, '{"error":{"message":"Broken"}}');
  await expect(client.get('a')).rejects.toMatchObject({
    url: `${BASE}a`,
    response: {
      status: 500,
      data: { error: { message: 'Broken' } },
      headers: { 'x-acl-expire': 'manual|2026-01-01' },
    },
  });
  // fetch rejects with a TypeError when the connection fails; the client replaces its message and
  // leaves response undefined, which tells this case from a refusal by the server.
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('Failed to fetch')));
  await expect(client.get('a')).rejects.toMatchObject({ message: 'Network Error', response: undefined });
  // A 204 response may not have a body, so null is passed, and the caller gets undefined as data.
  mockAnswer(204, null);
  await expect(client.get('a')).resolves.toMatchObject({ status: 204, data: undefined });
});

test.each([
  ['the page of a hotel', '<!DOCTYPE html><html><body>Sign in</body></html>', 'text/html', undefined],
  ['an answer cut off on its way', '{"list":[1,', 'application/json; charset=utf-8', undefined],
  ['a plain text', 'ok', 'text/html', 'ok'],
])('takes %s for what it is', async (_, body, type, data) => {
  // The status is 200 each time. The type alone does not decide: 'ok' labelled text/html is
  // accepted, while a real page with the same label is refused.
  vi.stubGlobal('fetch', () => Promise.resolve(new Response(body, { headers: { 'Content-Type': type } })));
  const answer = createWebClient(BASE, 1000).get('a');
  // Rows without expected data are those that must fail.
  if (data) await expect(answer).resolves.toMatchObject({ data });
  else await expect(answer).rejects.toMatchObject({ url: `${BASE}a`, response: undefined });
});

test('a request ends when it is cancelled or takes too long', async () => {
  vi.useFakeTimers();
  mockSilence();
  const client = createWebClient(BASE, 1000);
  let cancel = (): void => undefined;
  const cancelled = client.get('a', { cancelToken: createCancelToken((newCancel) => (cancel = newCancel)) });
  cancel();
  // The error is turned into text, so this checks its name and message at once.
  await expect(cancelled.catch(String)).resolves.toBe('Cancel');

  // The catch is attached before the clock moves, so neither rejection is left unhandled. The
  // second request has its own limit, which replaces the 1000 ms of the client.
  const late = [client.get('a'), client.get('a', { timeout: 5000 })].map((request) =>
    request.catch(({ message }: Error) => message),
  );
  await vi.advanceTimersByTimeAsync(1000);
  // The race yields whichever ends first. After 1000 ms that is the first request; the second
  // needs the further 4000.
  await expect(Promise.race(late)).resolves.toBe('timeout of 1000ms exceeded');
  await vi.advanceTimersByTimeAsync(4000);
  await expect(late[1]).resolves.toBe('timeout of 5000ms exceeded');
});

test('a failure handler may turn a failure into an answer', async () => {
  mockAnswer(404);
  const client = createWebClient(BASE, 1000);
  const empty: ApiResponse = { data: undefined, status: 0, headers: {} };
  // The first argument, for successful answers, is left out. What the failure handler resolves
  // with becomes the result, as the same object.
  client.addResponseHook(undefined, () => Promise.resolve(empty));
  await expect(client.get('a')).resolves.toBe(empty);
});
