import { flushPromises, mount } from '@vue/test-utils';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';

import DetailPullRefresh from '@/pages/DetailPullRefresh.vue';
import TabRefreshPage from '@/pages/TabRefreshPage.vue';

import { Refusal, serveRequests } from '../../support/serveRequests';

vi.mock('@/api/toasts');

beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'] }));
afterEach(() => void vi.useRealTimers());

it.each([
  ['a page of a security', DetailPullRefresh],
  ['a dashboard', TabRefreshPage],
])('%s loads anew when the user comes back on another day in China and the server answers', async (_, page) => {
  const refresh = vi.fn();
  const wrapper = mount(page as typeof TabRefreshPage, { props: { refresh }, attachTo: document.body });
  const comeBackAt = async (time: string): Promise<number> => {
    refresh.mockClear();
    vi.setSystemTime(time);
    document.dispatchEvent(new Event('visibilitychange'));
    await flushPromises();
    return refresh.mock.calls.length;
  };
  serveRequests();
  await comeBackAt('2027-03-01T10:00:00+08:00');
  expect(await comeBackAt('2027-03-01T23:59:00+08:00')).toBe(0);
  vi.spyOn(console, 'error').mockImplementation(() => undefined);
  serveRequests({ 'GET user/users/current': new Refusal(502) });
  expect(await comeBackAt('2027-03-02T00:01:00+08:00')).toBe(0);
  serveRequests();
  expect(await comeBackAt('2027-03-02T00:02:00+08:00')).toBe(1);
  serveRequests({ 'GET user/users/current': new Refusal(401) });
  expect(await comeBackAt('2027-03-03T08:00:00+08:00')).toBe(1);
  wrapper.unmount();
});
