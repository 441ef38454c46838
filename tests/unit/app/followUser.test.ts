import { flushPromises, mount } from '@vue/test-utils';
import { createPinia, setActivePinia } from 'pinia';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';

import { showUnknownError } from '@/api/toasts';
import { followConnection } from '@/app/followConnection';
import { followUser } from '@/app/followUser';
import TabRefreshPage from '@/pages/TabRefreshPage.vue';
import { useUserNotyStore } from '@/user/useUserNotyStore';
import { useUserStore } from '@/user/useUserStore';

import { Refusal, serveRequests } from '../../support/serveRequests';
import { trackListeners } from '../../support/trackListeners';

vi.mock('@/api/loading');
vi.mock('@/api/toasts');

const USER = { _id: 'u-1', phoneNumber: '13800000000' };

let removeListeners: () => void;

beforeEach(() => {
  removeListeners = trackListeners();
  vi.clearAllMocks();
  // Far from midnight: another day loads the pages anew, too.
  vi.useFakeTimers({ now: new Date('2026-06-30T12:00+08:00') });
  vi.spyOn(console, 'error').mockReturnValue();
  setActivePinia(createPinia());
});
afterEach(() => {
  removeListeners();
  vi.useRealTimers();
});

async function start(user: unknown) {
  const serve = (answer: unknown) =>
    serveRequests({ 'GET user/users/current': answer, 'GET user/notifications/unread/count': { all: 3 } });
  serve(user);
  const refresh = vi.fn();
  const page = mount(TabRefreshPage, { props: { refresh } });
  followConnection();
  void followUser(Promise.resolve());
  await flushPromises();
  return { refresh, serve, close: () => page.unmount() };
}

it.each([
  ['the connection is back', () => window.dispatchEvent(new Event('online'))],
  ['he comes back to the app', () => document.dispatchEvent(new Event('visibilitychange'))],
  ['a minute has passed', () => vi.advanceTimersByTime(60_000)],
])('started without the server, the app finds its user and fills its pages once %s', async (_, act) => {
  const { refresh, serve, close } = await start(new Refusal(502));
  await vi.advanceTimersByTimeAsync(180_000);
  expect([useUserStore().isKnown, vi.mocked(showUnknownError).mock.calls.length]).toEqual([false, 1]);

  serve(USER);
  act();
  await flushPromises();
  expect([useUserStore().user?._id, useUserNotyStore().unreadCount.all]).toEqual(['u-1', 3]);
  expect(refresh).toHaveBeenCalledOnce();
  close();
});

it('a start that went well loads nothing twice', async () => {
  const { refresh, serve, close } = await start(USER);
  const requests = serve(USER);
  window.dispatchEvent(new Event('online'));
  await vi.advanceTimersByTimeAsync(60_000);
  expect([refresh.mock.calls.length, requests]).toEqual([0, ['GET user/notifications/unread/count']]);
  close();
});
