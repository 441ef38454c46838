import { afterEach, beforeEach, expect, it, vi } from 'vitest';

import { showToast, showUnknownError } from '@/api/toasts';
import { loadForSheet } from '@/ui/loadForSheet';

vi.mock('@/api/toasts');

beforeEach(() => {
  vi.clearAllMocks();
  vi.useFakeTimers();
});
afterEach(() => vi.useRealTimers());

const LOADING_MS = 2000;
const load = (name: string) =>
  loadForSheet(() => new Promise<string>((resolve) => setTimeout(() => resolve(name), LOADING_MS)));

it.each([
  ['waits', () => undefined, ['first', undefined]],
  ['taps again', () => load('second'), [undefined, 'second']],
  ['has opened another sheet', () => void document.dispatchEvent(new Event('ionMount')), [undefined, undefined]],
  ['is on another page', () => window.history.pushState({}, '', '/another'), [undefined, undefined]],
])('a sheet that loads opens only where it is still awaited: the user %s', async (_, act, expected) => {
  const toast = { dismiss: vi.fn() };
  vi.mocked(showToast).mockResolvedValue(toast as unknown as HTMLIonToastElement);
  const answers = [load('first'), act()];
  await vi.advanceTimersByTimeAsync(LOADING_MS / 2);
  expect(showToast).toHaveBeenCalledExactlyOnceWith('加载中…', expect.anything());
  expect(toast.dismiss).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(LOADING_MS);
  expect(toast.dismiss).toHaveBeenCalledOnce();
  expect(await Promise.all(answers)).toEqual(expected);
});

it('says nothing when it goes fast; a failure is told, and leaves the way free', async () => {
  vi.spyOn(console, 'error').mockReturnValueOnce();
  expect(await loadForSheet(() => Promise.reject(new Error('offline')))).toBeUndefined();
  expect(showUnknownError).toHaveBeenCalledOnce();
  expect(await loadForSheet(() => Promise.resolve('sheet'))).toBe('sheet');
  await vi.advanceTimersByTimeAsync(LOADING_MS);
  expect(showToast).not.toHaveBeenCalled();
});
