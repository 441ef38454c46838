import { mount } from '@vue/test-utils';
import { createPinia, setActivePinia } from 'pinia';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { defineComponent, h, nextTick, reactive } from 'vue';

import { showUnknownError } from '@/api/toasts';
import type { UserRecord } from '@/api/types';
import { useGroupListRefresh } from '@/community/groups/useGroupListRefresh';
import { outdatePages } from '@/pages/pageEdition';
import { useUserStore } from '@/user/useUserStore';

const route = reactive({ name: '' });
vi.mock('@/api/toasts');
vi.mock('vue-router', () => ({ useRoute: () => route }));

beforeEach(() => {
  setActivePinia(createPinia());
  vi.useFakeTimers();
});
afterEach(() => vi.useRealTimers());

it.each([
  ['load for a user', { _id: 'u' } as UserRecord, 2],
  ['ask no visitor to sign in', undefined, 0],
])('on the way back to them, each minute and on another day, circles %s', async (_, user, loads) => {
  route.name = 'profile.center.myUserGroups';
  useUserStore().user = user;
  const [fetch, fetchSilently] = [vi.fn(() => Promise.resolve()), vi.fn(() => Promise.reject(new Error('offline')))];
  const wrapper = mount(
    defineComponent(() => {
      useGroupListRefresh({ fetch, fetchSilently });
      return () => h('div');
    }),
  );
  for (const name of ['profile.center.groupMessages', 'profile.center.myUserGroups']) {
    route.name = name;
    await nextTick();
  }
  await vi.advanceTimersByTimeAsync(60_000);
  outdatePages();
  await nextTick();
  wrapper.unmount();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(fetchSilently).toHaveBeenCalledTimes(loads);
  expect(showUnknownError).not.toHaveBeenCalled();
  expect(fetch).toHaveBeenCalledTimes(user ? 2 : 1);
});
