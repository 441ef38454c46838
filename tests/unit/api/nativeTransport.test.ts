/*
 * Runs the native transport against a mocked CapacitorHttp.request and checks the options it hands
 * over and how it turns the shell's answers into results or errors. Failures pass through the
 * error policy before the caller sees them, so some tests look at handlers and at the handled mark
 * as well. The request mock and the console spy are shared and get their defaults back before each
 * test.
 */
import { CapacitorHttp } from '@capacitor/core';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { createCancelToken } from '@/api/ApiBase';
import { registerErrorPolicyHandlers } from '@/api/errorPolicy';
import { nativeTransport, readFileAsBase64 } from '@/api/nativeTransport';
import { langSetting } from '@/platform/langSetting';

// The real module is spread first, so that its other exports keep working and only the HTTP call
// is replaced.
vi.mock('@capacitor/core', async (importOriginal) => ({
  ...(await importOriginal<object>()),
  CapacitorHttp: { request: vi.fn() },
}));

const request = vi.mocked(CapacitorHttp).request;
const log = vi.spyOn(console, 'error');
const URL = 'http://localhost/api/';

beforeEach(() => {
  // The reset is needed because several tests set a different answer, which would otherwise stay.
  // The url field of the shell's answer is not passed on to the caller.
  request.mockReset().mockResolvedValue({ status: 200, data: [1], headers: {}, url: '' });
  log.mockReset().mockReturnValue();
});
// Real timers return even when the test that faked them fails halfway.
afterEach(() => void vi.useRealTimers());

test('hands the shell complete requests and leaves the records of the caller alone', async () => {
  // In the query the null entry is dropped and 5 becomes the text '5', while the caller's params
  // keep both as they were.
  const params = { id: 5, none: null };
  const body = { date: new Date(0), cancelToken: 1, absent: undefined };
  await expect(nativeTransport.get('/stock', { params })).resolves.toEqual({ status: 200, data: [1], headers: {} });
  await nativeTransport.post('stock', body);
  await nativeTransport.delete('stock', { params, data: { a: 1 } });
  // The language changes between two calls, which shows that the cookie is made anew for each
  // request.
  langSetting.set('');
  // One leading slash is taken off, not two: '/stock' and 'stock' give the same address, while
  // '//stock' keeps a slash.
  await nativeTransport.put('//stock');
  expect(params).toEqual({ id: 5, none: null });
  expect(body).not.toHaveProperty('cancelToken');

  const json = { 'Content-Type': 'application/json' };
  const cookie = 'lang=cmn_hans_cn; ';
  const common = { responseType: 'json', url: `${URL}stock` };
  expect(request.mock.calls.map(([options]) => options)).toEqual([
    { ...common, method: 'GET', params: { id: '5' }, headers: { cookie } },
    { ...common, method: 'POST', data: { date: '1970-01-01T00:00:00.000Z' }, headers: { cookie, ...json } },
    { ...common, method: 'DELETE', params: { id: '5' }, data: { a: 1 }, headers: { cookie, ...json } },
    { ...common, method: 'PUT', url: `${URL}/stock`, headers: { cookie: '', ...json } },
  ]);
});

test('files travel in base64, a form as a list of its parts', async () => {
  // Parts keep the order in which they were appended. The three bytes of 'abc' become 'YWJj' in
  // base64, and the plain field travels as a string.
  const form = new FormData();
  form.append('file', new File(['abc'], 'a.txt', { type: 'text/plain' }));
  form.append('usage', 'post');
  await nativeTransport.post('upload', form);
  expect(request.mock.calls[0]?.[0]).toMatchObject({
    dataType: 'formData',
    headers: {
      'Content-Type': expect.stringMatching(
        /^multipart\/form-data; boundary=----WebKitFormBoundary[a-z\d]{1,13}$/,
      ) as string,
    },
    data: [
      { key: 'file', value: 'YWJj', type: 'base64File', contentType: 'text/plain', fileName: 'a.txt' },
      { key: 'usage', value: 'post', type: 'string' },
    ],
  });

  // A Blob made without a type is sent as application/octet-stream.
  await nativeTransport.post('import', new Blob(['abc']));
  expect(request.mock.calls[1]?.[0]).toMatchObject({
    dataType: 'file',
    headers: { 'Content-Type': 'application/octet-stream' },
    data: 'YWJj',
  });

  await nativeTransport.post('import', new TextEncoder().encode('abc'));
  expect(request.mock.calls[2]?.[0]).toMatchObject({ dataType: 'file', data: 'YWJj' });
  expect(await readFileAsBase64(new File([], 'empty.txt'))).toBe('');
});

test.each([
  ['<html><body>Sign in</body></html>', 'text/html'],
  ['{"list":[1,', 'application/json'],
])('fails without an answer when %s comes in place of one', async (data, type) => {
  // The status is 200 both times, so the failure has to come from the body: a page instead of
  // data, or JSON that breaks off after a comma.
  request.mockResolvedValue({ status: 200, data, headers: { 'Content-Type': type }, url: '' });
  await expect(nativeTransport.get('stock')).rejects.not.toHaveProperty('response');
});

test('refusals reach the error policy with headers in lower case', async () => {
  const showNotice = vi.fn();
  registerErrorPolicyHandlers({ signOut: vi.fn(), openSignIn: vi.fn(), openPhoneBinding: vi.fn(), showNotice });
  // The shell gives the header in mixed case, but the policy looks it up as x-acl-expire. Without
  // the change to lower case the notice would lack its date.
  request.mockResolvedValue({ status: 429, data: '', headers: { 'X-Acl-Expire': 'manual|2026-01-01' }, url: '' });
  await expect(nativeTransport.get('stock')).rejects.toMatchObject({ __handled: true });
  expect(showNotice).toHaveBeenCalledWith(
    expect.objectContaining({ message: expect.stringContaining('2026-01-01') as string }),
  );
});

test('a cancelled request ends without data, one without an answer fails unmarked', async () => {
  vi.useFakeTimers();
  request.mockReturnValue(new Promise(() => undefined));
  let cancel = (): void => undefined;
  const cancelled = nativeTransport.post(
    'search',
    {},
    { cancelToken: createCancelToken((newCancel) => (cancel = newCancel)) },
  );
  cancel();
  await expect(cancelled).resolves.toMatchObject({ data: undefined });
  expect(log).not.toHaveBeenCalled();

  // The catch is attached at once, because the rejection comes while the clock is being advanced
  // and would otherwise count as unhandled.
  const late = nativeTransport.post('sign-in', { password: 'secret' }).catch((error: unknown) => error);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(await late).not.toHaveProperty('__handled');
  // The whole log line is compared: it names the method and address but nothing from the body, so
  // the password stays out.
  expect(log).toHaveBeenCalledExactlyOnceWith(`timeout of 60000ms exceeded (POST ${URL}sign-in)`);
});
