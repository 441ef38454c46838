/*
 * Feeds built failures to handleResponseError and checks two things: how its promise settles and
 * which effects reach the user. The toast and host page modules are mocked and the registered
 * handlers are spies, so each effect shows up as a recorded call, which readEffects turns into a
 * list of names. The spies are shared by all tests, so the hook before each test clears them and
 * registers the handlers again.
 */
import { beforeEach, expect, test, vi } from 'vitest';

import { handleResponseError, registerErrorPolicyHandlers } from '@/api/errorPolicy';
import { CancelError, RequestError } from '@/api/httpClient';
import { showErrorMessage, showUnknownError } from '@/api/toasts';
import { isSharePage } from '@/platform/hostPage';

vi.mock('@/api/toasts');
vi.mock('@/platform/hostPage');

const handlers = { signOut: vi.fn(), openSignIn: vi.fn(), openPhoneBinding: vi.fn(), showNotice: vi.fn() };
/**
 * The key order here is the order of the names that readEffects returns. Expected lists follow it,
 * whatever the order of the calls was.
 */
const effects = { ...handlers, showErrorMessage: vi.mocked(showErrorMessage), showUnknownError };

const fail = (status: number, data?: unknown, headers = {}, url = '/api/stock') =>
  new RequestError('failed', 'GET', url, { status, data, headers });

const readEffects = () =>
  Object.entries(effects).flatMap(([name, effect]) => (vi.mocked(effect).mock.calls.length ? [name] : []));

beforeEach(() => {
  vi.clearAllMocks();
  // Clearing the mocks removes recorded calls but not a return value, so the true set by the
  // shared page test would otherwise leak into later tests.
  vi.mocked(isSharePage).mockReturnValue(false);
  registerErrorPolicyHandlers(handlers);
});

const MESSAGE = 'Group not found.';

test.each([
  [401, { error: { message: MESSAGE } }, ['signOut', 'openSignIn']],
  [423, undefined, ['openPhoneBinding']],
  [429, undefined, ['showNotice']],
  [500, { error: { name: 'Error', message: MESSAGE } }, ['showErrorMessage']],
  [400, { error: { name: 'ValidationError', message: MESSAGE } }, ['showUnknownError']],
  [400, { error: { name: 'Error' } }, ['showUnknownError']],
  [500, { error: null }, ['showUnknownError']],
  [502, '<html></html>', ['showUnknownError']],
  [500, null, ['showUnknownError']],
])('status %i with %j is reported once', async (status, data, expected) => {
  const failure = fail(status, data);
  // The caller must get the very same error object back, because the mark checked next is set on
  // it.
  await expect(handleResponseError(failure)).rejects.toBe(failure);
  expect(failure.__handled).toBe(true);
  expect(readEffects()).toEqual(expected);
});

test.each([
  [502, []],
  [429, []],
  [401, ['signOut', 'openSignIn']],
])('of a silent request the user hears nothing but that his session has ended: %i', async (status, expected) => {
  await expect(handleResponseError(fail(status), { isSilent: true })).rejects.toBeDefined();
  expect(readEffects()).toEqual(expected);
});

test("the server's message is translated with its arguments", async () => {
  // This error has no name, yet its message is shown. The text is the key in the catalogue, and
  // {max} is filled with 3 after the translation.
  const body = { error: { message: 'At most {max} groups', params: { max: 3 } } };
  const { registerMessages } = await import('@/i18n/catalogue');
  registerMessages({ 'At most {max} groups': '最多{max}个分组' });
  await expect(handleResponseError(fail(400, body))).rejects.toBeDefined();
  expect(showErrorMessage).toHaveBeenCalledWith('最多3个分组');
});

test('a shared page signs out without asking for a sign-in', async () => {
  vi.mocked(isSharePage).mockReturnValue(true);
  await expect(handleResponseError(fail(401))).rejects.toBeDefined();
  expect(readEffects()).toEqual(['signOut']);
});

test('cancelled requests and unread counts end without data, a lost connection is left to the caller', async () => {
  const log = vi.spyOn(console, 'error').mockReturnValue();
  await expect(handleResponseError(new CancelError())).resolves.toMatchObject({ data: undefined });
  expect(log).not.toHaveBeenCalled();

  // For this address even a 401 resolves without data, signs nobody out and leaves one log line.
  const url = '/api/user/notifications/unread/count';
  await expect(handleResponseError(fail(401, undefined, {}, url))).resolves.toMatchObject({ data: undefined });
  expect(log).toHaveBeenCalledExactlyOnceWith(`Request error ignore: ${url}`);

  // Without a response the error is passed on unmarked, even for the address that was ignored
  // above.
  const offline = new RequestError('Network Error', 'GET', url);
  await expect(handleResponseError(offline)).rejects.toBe(offline);
  expect(offline.__handled).toBeUndefined();
  expect(readEffects()).toEqual([]);
  log.mockRestore();
});

// The header holds a kind and a time, split by a bar. An unknown kind, an unreadable time or an
// absent header still brings the notice, but with an empty message.
test.each([
  ['manual|2026-03-04T05:06:07', /人工.*2026-03-04 05:06:07/],
  ['auto_afa|2026-03-04T05:06:07', /自动.*2026-03-04 05:06:07/],
  ['other|2026-03-04T05:06:07', /^$/],
  ['manual|soon', /^$/],
  [undefined, /^$/],
])('a block announced as "%s" has its notice', async (expire, message) => {
  await expect(handleResponseError(fail(429, undefined, { 'x-acl-expire': expire }))).rejects.toBeDefined();
  expect(handlers.showNotice).toHaveBeenCalledExactlyOnceWith({
    title: 'You have been blocked',
    message: expect.stringMatching(message) as string,
  });
});
