import { flushPromises, mount } from '@vue/test-utils';
import { createPinia, setActivePinia } from 'pinia';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { watch } from 'vue';

import { isConnectionLost } from '@/api/connection';
import { userApi } from '@/api/userApi';
import { followConnection } from '@/app/followConnection';
import DetailPullRefresh from '@/pages/DetailPullRefresh.vue';
import TabRefreshPage from '@/pages/TabRefreshPage.vue';
import { useUserStore } from '@/user/useUserStore';

import { Refusal, serveRequests } from '../../support/serveRequests';
import { trackListeners } from '../../support/trackListeners';

vi.mock('@/api/toasts');

let removeListeners: () => void;

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'error').mockReturnValue();
  removeListeners = trackListeners();
  setActivePinia(createPinia());
  useUserStore().isKnown = true;
  isConnectionLost.value = false;
});
afterEach(() => {
  removeListeners();
  vi.useRealTimers();
});

it.each([
  ['a page of a security', DetailPullRefresh],
  ['a dashboard', TabRefreshPage],
])('%s loads anew when the user comes back on another day in China and the server answers', async (_, page) => {
  const refresh = vi.fn();
  vi.setSystemTime('2027-03-01T10:00:00+08:00');
  followConnection();
  const wrapper = mount(page as typeof TabRefreshPage, { props: { refresh }, attachTo: document.body });
  const comeBackAt = async (time: string): Promise<number> => {
    refresh.mockClear();
    vi.setSystemTime(time);
    document.dispatchEvent(new Event('visibilitychange'));
    await flushPromises();
    return refresh.mock.calls.length;
  };
  serveRequests();
  expect(await comeBackAt('2027-03-01T23:59:00+08:00')).toBe(0);
  serveRequests({ 'GET user/users/current': new Refusal(502) });
  expect(await comeBackAt('2027-03-02T00:01:00+08:00')).toBe(0);
  serveRequests();
  expect(await comeBackAt('2027-03-02T00:02:00+08:00')).toBe(1);
  serveRequests({ 'GET user/users/current': new Refusal(401) });
  expect(await comeBackAt('2027-03-03T08:00:00+08:00')).toBe(1);
  wrapper.unmount();
});

const fail = () => Promise.reject(new Error('no connection'));

it.each([
  ['the browser says so', () => window.dispatchEvent(new Event('online'))],
  ['the user comes back to the app', () => document.dispatchEvent(new Event('visibilitychange'))],
  ['some time has passed', () => vi.advanceTimersByTime(60_000)],
])('a lost connection is back when the server answers after %s', async (_, act) => {
  serveRequests({ 'GET user/users/current': fail });
  followConnection();
  await userApi.getCurrent().catch(() => undefined);
  await vi.advanceTimersByTimeAsync(30_000);
  expect(isConnectionLost.value).toBe(true);
  serveRequests();
  act();
  await flushPromises();
  expect(isConnectionLost.value).toBe(false);
});

it('is looked for ever more rarely while it is lost again at once, and soon again after a quiet time', async () => {
  const requests = serveRequests();
  followConnection();
  const stop = watch(isConnectionLost, (isLost) => !isLost && setTimeout(() => (isConnectionLost.value = true), 100));
  isConnectionLost.value = true;
  await vi.advanceTimersByTimeAsync(600_000);
  expect(requests.length).toBeLessThan(16);
  stop();
  await vi.advanceTimersByTimeAsync(180_000);
  requests.length = 0;
  isConnectionLost.value = true;
  await vi.advanceTimersByTimeAsync(2000);
  expect([requests.length, isConnectionLost.value]).toEqual([1, false]);
});
