import { flushPromises, mount } from '@vue/test-utils';
import { createPinia, setActivePinia } from 'pinia';
import { expect, it, vi } from 'vitest';

import { createStorage } from '@/platform/storage';
import { loadCurrentUser } from '@/user/currentUser';
import StockFollowedFilter from '@/user/StockFollowedFilter.vue';
import { useStockFollowedFilter } from '@/user/useStockFollowedFilter';

import { ModalStub } from '../../support/ModalStub';
import { Refusal, serveRequests } from '../../support/serveRequests';

async function open(groupType: 'fo_co' | 'fo_fnd' = 'fo_co') {
  serveRequests({
    'GET user/users/current': { _id: 'u-1', phoneNumber: '13800000001' },
    'GET ugd/settings-groups': ['自选', '高股息', '长期'].map((name, index) => ({ _id: `g${index}`, name })),
  });
  setActivePinia(createPinia());
  await loadCurrentUser();
  const wrapper = mount(StockFollowedFilter, {
    props: { groupType },
    global: { stubs: { IonModal: ModalStub, IonSpinner: true } },
  });
  await wrapper.get('.zov-followed-filter').trigger('click');
  const modal = await vi.waitFor(() => wrapper.getComponent(ModalStub), { timeout: 10_000 });
  modal.vm.$emit('will-present');
  await flushPromises();
  const findButton = (text: string) => wrapper.findAll('section button').find((button) => button.text() === text);
  return {
    tap: async (...texts: string[]) => {
      for (const text of texts) await findButton(text)?.trigger('click');
    },
    close: () => modal.vm.$emit('did-dismiss'),
    isMarked: (text: string) => findButton(text)?.attributes('aria-pressed') === 'true',
    hasButton: (text: string) => Boolean(findButton(text)),
    getText: () => wrapper.get('.zov-followed-filter').text(),
    getEvents: () => wrapper.emitted('option-changed')?.flat(),
  };
}

it('tells the stored choice first, then each confirmed one, and keeps it for its kind of group', async () => {
  const filter = await open();
  expect([filter.getText(), filter.getEvents()]).toEqual(['分组: 全部', [{ isMounted: true, groupIds: 'all' }]]);
  await filter.tap('长期', '自选', '确定');
  filter.close();
  expect(filter.getEvents()?.[1]).toEqual({ groupIds: ['g2', 'g0'] });
  expect(localStorage.getItem('zov-app.StockFollowedFilter.fo_co.groupNames')).toBe('"自选,长期"');

  const next = await open();
  expect([next.getText(), next.getEvents()]).toEqual(['自选、长期', [{ isMounted: true, groupIds: ['g2', 'g0'] }]]);
  await next.tap('长期', '长期');
  expect(next.getText()).toBe('自选、长期');
  await next.tap('我的关注');
  expect([next.getText(), next.getEvents()?.[1], next.isMarked('自选')]).toEqual([
    '我的关注',
    { groupIds: 'my_followed' },
    false,
  ]);
  expect((await open('fo_fnd')).getText()).toBe('分组: 全部');
});

it('names a deleted group as long as the list is narrowed to it', async () => {
  const storage = createStorage('local', 'zov-app.StockFollowedFilter.fo_co');
  storage.set('groupIds', ['gone']);
  storage.set('groupNames', '旧组');
  const filter = await open();
  filter.close();
  await flushPromises();
  expect([filter.getText(), filter.getEvents()]).toEqual(['旧组', [{ isMounted: true, groupIds: ['gone'] }]]);
});

it('takes a choice that a full storage could not keep', async () => {
  const filter = await open('fo_fnd');
  const full = vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new DOMException('full', 'QuotaExceededError');
  });
  await filter.tap('我的关注');
  filter.close();
  await flushPromises();
  full.mockRestore();
  expect([filter.getText(), filter.getEvents()?.slice(1)]).toEqual(['我的关注', [{ groupIds: 'my_followed' }]]);
});

it('forgets what was not confirmed', async () => {
  const filter = await open();
  await filter.tap('自选');
  expect([filter.isMarked('全部'), filter.hasButton('确定')]).toEqual([false, true]);
  await filter.tap('清空');
  expect(filter.hasButton('确定')).toBe(false);
  filter.close();
  await flushPromises();
  expect([filter.getText(), filter.isMarked('全部'), filter.getEvents()?.length]).toEqual(['分组: 全部', true, 1]);
});

it.each([
  ['another one', { _id: 'u-2', phoneNumber: '13800000002' }, null],
  ['nobody, his session having expired,', new Refusal(401), '["g0"]'],
])('shows nothing of the last user when the app starts with %s', async (_, user, kept) => {
  setActivePinia(createPinia());
  localStorage.setItem('zov-app.owner.userId', '"u-1"');
  localStorage.setItem('zov-app.StockFollowedFilter.fo_co.groupIds', '["g0"]');
  serveRequests({ 'GET user/users/current': user });
  void loadCurrentUser();
  const wrapper = mount(StockFollowedFilter, { props: { groupType: 'fo_co' } });
  await flushPromises();
  expect(wrapper.emitted('option-changed')?.flat()).toEqual([
    { isMounted: true, groupIds: ['g0'] },
    { groupIds: 'all' },
  ]);
  expect(localStorage.getItem('zov-app.StockFollowedFilter.fo_co.groupIds')).toBe(kept);
});

it('says that the groups are missing while nobody knows whose they are, and asks again', async () => {
  setActivePinia(createPinia());
  vi.spyOn(console, 'error').mockReturnValue();
  serveRequests({ 'GET user/users/current': new Refusal(502) });
  const { fetchData, fetchDataStatus, groups } = useStockFollowedFilter('fo_co');
  await expect(fetchData()).rejects.toThrow();
  expect(fetchDataStatus.value).toBe('fail');
  const requests = serveRequests({
    'GET user/users/current': { _id: 'u-1', phoneNumber: '13800000001' },
    'GET ugd/settings-groups': [{ _id: 'g0', name: '自选' }],
  });
  await fetchData();
  expect([groups.value.length, requests[1]]).toEqual([1, 'GET ugd/settings-groups userId=u-1&type=fo_co']);
});
