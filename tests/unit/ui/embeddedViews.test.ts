import { flushPromises, mount } from '@vue/test-utils';
import { afterEach, expect, it, vi } from 'vitest';
import type { Component } from 'vue';

import MetricsCompareEmbedChart from '@/charts/compare/MetricsCompareEmbedChart.vue';
import EmbedUserData from '@/posts/userData/EmbedUserData.vue';
import { globalEvents } from '@/ui/GlobalEvents';

import { Refusal, serveRequests } from '../../support/serveRequests';

afterEach(() => void vi.useRealTimers());

const range = { startDate: new Date('2021-01-01'), endDate: new Date('2026-01-01') };

it.each<[string, Component, object, unknown]>([
  ['metrics-compare-ready', MetricsCompareEmbedChart, { templateId: 'x', ...range }, undefined],
  ['user-data-ready', EmbedUserData, { userDataId: 'x' }, { title: '三十年的收入', datas: [] }],
  ['user-data-ready', EmbedUserData, { userDataId: 'x' }, new Refusal()],
])('says "%s" a moment after an embedded view has loaded, once', async (event, view, props, answer) => {
  vi.useFakeTimers();
  serveRequests({ 'GET ugd/metrics-compare/x': answer, 'GET ugd/file/data/x': answer });
  const listener = vi.fn();
  globalEvents.once(event, listener);
  mount(view, { props });
  await flushPromises();
  await vi.advanceTimersByTimeAsync(249);
  expect(listener).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(500);
  expect(listener).toHaveBeenCalledOnce();
});
