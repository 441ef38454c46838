import { flushPromises, shallowMount } from '@vue/test-utils';
import { createPinia, setActivePinia } from 'pinia';
import { beforeAll, beforeEach, expect, it } from 'vitest';
import type { Component } from 'vue';

import { companyRouteTree } from '@/analytics/company/companyRouteTree';
import DocumentFeed from '@/analytics/shared/DocumentFeed.vue';
import StockPostList from '@/community/lists/StockPostList.vue';
import { loadPageComponent } from '@/pages/pageComponent';
import { mobileRouteMap } from '@/router/mobileRouteMap';
import FilterOptionsModal from '@/ui/FilterOptionsModal.vue';
import StockFollowedFilter from '@/user/StockFollowedFilter.vue';

import { Refusal, serveRequests } from '../../support/serveRequests';

beforeAll(() => {
  mobileRouteMap.initViewRoutes([{ name: 'analytics', children: [companyRouteTree] }]);
});
beforeEach(() => {
  localStorage.clear();
  setActivePinia(createPinia());
});

async function open(place: string, answers: Record<string, unknown>) {
  const requests = serveRequests(answers);
  const componentName = `analytics.company.dashboard.${place}`;
  const page = (await loadPageComponent(mobileRouteMap.getViewRoute(componentName)?.component as Component)) as never;
  const wrapper = shallowMount(page, {
    props: { componentName } as never,
    global: { stubs: { DocumentFeed: false }, renderStubDefaultSlot: true },
  });
  await flushPromises();
  const list = wrapper.findComponent(StockPostList);
  list.vm.$emit('fetch-data');
  await flushPromises();
  return { wrapper, requests, list, feed: wrapper.findComponent(DocumentFeed) };
}

it('announcements follow the chosen groups and kind; a group chosen on another page counts on return', async () => {
  const { requests, feed } = await open('announcements.h', {
    'POST company/announcements/list': { list: [], total: 0 },
  });
  const groups = () => feed.findComponent(StockFollowedFilter).vm;
  const kinds = feed.findComponent(FilterOptionsModal);
  expect(kinds.props('options')).toHaveLength(9);
  kinds.vm.$emit('change', 'spo');
  await flushPromises();
  groups().$emit('option-changed', { groupIds: ['g'] });
  await flushPromises();
  feed.vm.onEnter();
  await flushPromises();
  groups().$emit('option-changed', { isMounted: true, groupIds: ['g'] });
  groups().$emit('option-changed', { isMounted: true, groupIds: 'my_followed' });
  await flushPromises();
  const filters = requests.map((request) => JSON.parse(request.slice(request.indexOf('{'))) as Record<string, unknown>);
  expect(filters.map(({ market, type, groupIds, pageIndex }) => [market, type, groupIds, pageIndex])).toEqual([
    ['h', 'all', 'all', 0],
    ['h', 'spo', 'all', 0],
    ['h', 'spo', ['g'], 0],
    ['h', 'spo', 'my_followed', 0],
  ]);
});

it('documents of another kind don’t stand in for those that can’t be had', async () => {
  const answers = { 'POST company/announcements/list': { list: [{ _id: 'a' }], total: 1 } as unknown };
  const { list, feed } = await open('announcements.a', answers);
  expect(list.props('postList')).toHaveLength(1);
  answers['POST company/announcements/list'] = new Refusal(500);
  feed.findComponent(FilterOptionsModal).vm.$emit('change', 'spo');
  await flushPromises();
  expect(list.props('postList')).toEqual([]);
});

it('letters of the exchanges tell their sizes in kilobytes and can’t be marked', async () => {
  const letters = [{ _id: 'a', linkSize: 2048 }, { _id: 'b' }];
  const { list } = await open('supervision.measures.a', {
    'POST company/supervision-measures/list': { list: letters, total: 2 },
  });
  expect(list.props('postList').map((post) => (post as unknown as { linkSize?: number }).linkSize)).toEqual([
    2,
    undefined,
  ]);
  expect(list.props('hideOperations')).toBe(true);
});
