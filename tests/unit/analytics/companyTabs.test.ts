import { flushPromises, shallowMount } from '@vue/test-utils';
import { mapValues } from 'es-toolkit';
import type { Component } from 'vue';
import { afterEach, beforeEach, expect, it } from 'vitest';

import IndicesInOut from '@/analytics/company/capitalFlow/IndicesInOut.vue';
import { companyRouteTree } from '@/analytics/company/companyRouteTree';
import Directors from '@/analytics/company/seniorExecutive/Directors.vue';
import CnHistoryShareholders from '@/analytics/company/shareholders/CnHistoryShareholders.vue';
import MutualMarket from '@/analytics/ii/capitalFlow/MutualMarket.vue';
import ChartBox from '@/analytics/shared/ChartBox.vue';
import type { StockRecord } from '@/api/types';
import { mobileRouteMap } from '@/router/mobileRouteMap';
import DropdownItem from '@/ui/DropdownItem.vue';
import RadioGroup from '@/ui/RadioGroup.vue';

import { serveRequests } from '../../support/serveRequests';

beforeEach(() => mobileRouteMap.initViewRoutes([{ name: 'analytics', children: [companyRouteTree] }]));
afterEach(() => localStorage.clear());

const stock = { _id: 7, stockType: 'company', areaCode: 'cn', market: 'a', currency: 'CNY' } as StockRecord;
const at = (day: string) => `${day}T00:00:00+08:00`;

function open(tab: Component, name = 'capitalFlow.indicesInOut') {
  const wrapper = shallowMount(tab, {
    props: { componentName: `analytics.company.detail.${name}`, stock },
    global: { renderStubDefaultSlot: true },
  });
  return { wrapper, load: (wrapper.vm as unknown as { onActive: () => Promise<void> }).onActive };
}

const PRICES = 'POST company/price-metrics';
const CHANGES = 'POST ii/constituents/stock-collection-change-history';

it.each<[string, Component, Record<string, unknown>]>([
  [
    'index changes',
    IndicesInOut,
    { [PRICES]: [], [CHANGES]: { stockCollectionChangeInfoList: [{ date: at('2026-06-01') }] } },
  ],
  ['a connect summary', MutualMarket, { 'POST ii/mutual-market/list': [], 'POST ii/mutual-market': null }],
])('%s that the server leaves out are no failure', async (_, tab, answers) => {
  serveRequests(answers);
  const { wrapper, load } = open(tab);
  await load();
  await flushPromises();
  expect(wrapper.getComponent(ChartBox).props('status')).toBe('success');
});

const FORMER = { companyName: 'Old', status: 'delisted' };
const reports = ['2026-03-31', '2025-12-31'].map((day) => ({ date: at(day), shareholders: [] }));

it.each<[string, Component, string, Record<string, unknown>, Component, string, string, unknown]>([
  [
    'former company',
    Directors,
    'seniorExecutive.directors',
    { 'POST company/directors/list': [{ companyName: 'New', status: 'current' }, FORMER] },
    RadioGroup,
    'change',
    'checked',
    'Old',
  ],
  [
    'report date',
    CnHistoryShareholders,
    'shareholders.majority',
    { 'POST company/shareholders/majority': reports, [PRICES]: [], 'POST company/fs-metrics/list': [] },
    DropdownItem,
    'update:modelValue',
    'modelValue',
    Date.parse(at('2025-12-31')),
  ],
])('the chosen %s stays when an older answer arrives', async (_, tab, name, answers, control, event, prop, chosen) => {
  let isLate = true;
  const late: (() => void)[] = [];
  const answer = (value: unknown) => () => (isLate ? new Promise((resolve) => late.push(() => resolve(value))) : value);
  serveRequests(mapValues(answers, answer));
  const { wrapper, load } = open(tab, name);
  void load();
  isLate = false;
  await load();
  const { $emit } = wrapper.getComponent(control).vm as { $emit: (event: string, value: unknown) => void };
  $emit(event, chosen);
  late.forEach((arrive) => arrive());
  await flushPromises();
  expect(wrapper.getComponent(control).props()).toMatchObject({ [prop]: chosen });
});
