/*
 * Mounts the index picker with three sets of props and compares the button's text and the number
 * of requests with the expected pair. The served catalogue answers id 7 with a name, so the count
 * tells whether the text needed the server.
 */
import { flushPromises, mount } from '@vue/test-utils';
import { expect, it, vi } from 'vitest';

import IndicesSelector from '@/components/IndicesSelector.vue';

import { serveRequests } from '../../support/serveRequests';

it.each([
  ['a kept choice by the catalogue', { selectedIndexIds: [7] }, '沪深300', 1],
  ['a choice that the page knows by itself', { selectedIndexIds: [7], selectedText: '中证500' }, '中证500', 0],
  ['no choice', { selectedIndexIds: [] }, '按指数筛选', 0],
])('names %s, and asks for the catalogue only then', async (_, props, text, requestCount) => {
  const requests = serveRequests({
    'POST stock/stocks/stock-collections': [{ _id: 7, name: '沪深300', source: 'csi', areaCode: 'cn' }],
  });
  const wrapper = mount(IndicesSelector, { props, global: { stubs: { IonModal: true } } });
  await flushPromises();
  // Flushing promises alone doesn't wait for modules that are loaded on demand, so both waits come
  // before the button is read.
  await vi.dynamicImportSettled();
  expect([wrapper.get('button').text(), requests.length]).toEqual([text, requestCount]);
});
