import { flushPromises, mount } from '@vue/test-utils';
import { createPinia, setActivePinia } from 'pinia';
import { expect, it } from 'vitest';

import type { UserRecord } from '@/api/types';
import type { FeedKind } from '@/community/feed/feedChoices';
import { getCategoryOptions, getStockTypeOptions } from '@/community/feed/feedChoices';
import FollowedPostList from '@/community/feed/FollowedPostList.vue';
import { useFeedFilter } from '@/community/feed/useFeedFilter';
import { outdatePages } from '@/pages/pageEdition';
import { useUserStore } from '@/user/useUserStore';

import { serveRequests } from '../../support/serveRequests';

const getTexts = (options: { text: string }[]) => options.map(({ text }) => text).join(' ');

it.each<[string, FeedKind, string, string]>([
  ['everything', { indexesTypes: ['cn_s_ann', 'user_s_n'], isAllIndexesTypes: true }, '全部 公司 指数 基金', ''],
  ['notifications', { indexesTypes: ['user_s_n'] }, '全部 公司 指数', '全部 公告 事件 基本指标'],
  ['announcements', { indexesTypes: ['cn_s_ann', 'cn_f_ann'] }, '全部 公司 基金', ''],
  ['questions to companies', { indexesTypes: ['cn_s_interaction'] }, '', ''],
  ['uploads', { indexesTypes: ['user_data'] }, '', ''],
])('a feed of %s offers the kinds of securities that can be in it', (_, kind, stockTypes, categories) => {
  expect(getTexts(getStockTypeOptions(kind))).toBe(stockTypes);
  expect(getTexts(getCategoryOptions(kind, null))).toBe(categories);
});

it('indices have neither announcements nor events', () => {
  expect(getTexts(getCategoryOptions({ indexesTypes: ['user_s_n'] }, 'index'))).toBe('全部 基本指标');
});

it('another kind of securities clears the other choices, and a late list of groups doesn’t count', async () => {
  setActivePinia(createPinia());
  let answerCompanies: (groups: object[]) => void = () => undefined;
  const answers = [new Promise((resolve) => (answerCompanies = resolve)), [{ _id: 'i', name: '宽基' }]];
  serveRequests({ 'GET user/users/current': { _id: 'u' }, 'GET ugd/settings-groups': () => answers.shift() });
  const { filter, chooseStockType, groupChoices } = useFeedFilter({ indexesTypes: [], isAllIndexesTypes: true });

  chooseStockType('company');
  await flushPromises();
  filter.value.groupId = 'c';
  chooseStockType('index');
  await flushPromises();
  answerCompanies([{ _id: 'c', name: '自选' }]);
  await flushPromises();
  expect(filter.value).toEqual({ stockType: 'index', groupId: null, notificationCategoryTypes: null });
  expect(getTexts(groupChoices.value)).toBe('全部 宽基');
});

it.each([
  ['a user', { _id: 'u' } as UserRecord, 1],
  ['no visitor, who would be asked to sign in', undefined, 0],
])('loads anew on another day for %s', async (_, user, loads) => {
  setActivePinia(createPinia());
  useUserStore().user = user;
  const requests = serveRequests({ 'POST ugd/posts/list/my-followed-stocks': { list: [], hasMore: false } });
  const feed = mount(FollowedPostList, { shallow: true, props: { indexesTypes: ['cn_s_ann'] } });
  outdatePages();
  await flushPromises();
  feed.unmount();
  expect(requests).toHaveLength(loads);
});
