import { createPinia, setActivePinia } from 'pinia';
import { beforeEach, expect, it } from 'vitest';
import { reactive } from 'vue';

import { copySetting, findChosenVariant } from '@/notifications/settings/PriceMetricsSetting';
import type { SubscribedNotificationSettingModel } from '@/notifications/settings/SubscribedNotificationSettingModel';
import {
  CompanySubscribedNotificationSettingModel,
  IndexSubscribedNotificationSettingModel,
} from '@/notifications/settings/SubscribedNotificationSettingModel';

import { useUserStore } from '@/user/useUserStore';

import { serveRequests } from '../../support/serveRequests';

const API = 'ugd/subscribed-notification';
const ANSWERS = {
  'GET ugd/settings-groups': [{ _id: 'g1', name: '自选' }],
  [`GET ${API}/settings`]: { _id: 's1', tickNotificationIds: ['company.cn.a_d.fr'] },
  [`GET ${API}/group-settings-list`]: [
    { _id: 'a1', metricsName: 'pm.pe_ttm.y10.cvpos', durationDays: 1 },
    { _id: 'a2', metricsName: 'pm.pb', durationDays: 1 },
    { _id: 'a3', metricsName: 'pm.gone', durationDays: 1 },
    { _id: 'a4', metricsName: 'pm.ps_ttm.y10.ew.cvpos', durationDays: 1 },
  ],
};

const observe = (model: SubscribedNotificationSettingModel) => reactive(model) as SubscribedNotificationSettingModel;
const getSelected = (model: SubscribedNotificationSettingModel, index: number) =>
  model.snCategorySelectStatusList[index]?.children.filter(({ selected }) => selected).map(({ id }) => id);

beforeEach(() => {
  setActivePinia(createPinia());
  useUserStore().isKnown = true;
});

it('loads what belongs to all followed companies, and marks what is subscribed', async () => {
  const requests = serveRequests(ANSWERS);
  const model = observe(new CompanySubscribedNotificationSettingModel('cn'));
  await model.loadAll();
  expect(requests).toEqual([
    'GET ugd/settings-groups userId=&type=fo_co',
    `GET ${API}/settings areaCode=cn&stockType=company`,
    'GET ugd/settings-groups userId=&type=s_n&parentGroupId=s1',
    `GET ${API}/group-settings-list groupId=g1`,
  ]);
  expect(model.stockGroupOptions.map(({ value }) => value)).toEqual(['all', 'g1']);
  expect(model.snCategorySelectStatusList.map(({ _id, selectedCount }) => [_id, selectedCount])).toEqual([
    ['a_d', 1],
    ['events', undefined],
    ['pm_d', 2],
  ]);
  expect(getSelected(model, 2)).toEqual(['pm.pe_ttm_pos_statistics', 'pm.pb']);
});

it('ticks an event after the answer, and takes the tick away again', async () => {
  serveRequests(ANSWERS);
  const model = observe(new CompanySubscribedNotificationSettingModel('cn'));
  await model.loadAll();
  const requests = serveRequests();
  await Promise.all([model.toggleSnMetrics('company.cn.mm_d'), model.toggleSnMetrics('company.cn.mm_d')]);
  expect(model.selectedStockGroupSnSettings.tickNotificationIds).toEqual(['company.cn.mm_d', 'company.cn.a_d.fr']);
  expect(requests[0]).toBe(
    `POST ${API}/select-tick-notification-id {"areaCode":"cn","stockType":"company","notificationId":"company.cn.mm_d"}`,
  );
  await model.toggleSnMetrics('company.cn.mm_d');
  expect(getSelected(model, 1)).toEqual([]);
});

it('the settings of a follow group chosen meanwhile are not overwritten by late ones', async () => {
  let answerLate: (answer: object) => void = () => undefined;
  const late = new Promise((resolve) => (answerLate = resolve));
  serveRequests({ ...ANSWERS, [`GET ${API}/settings`]: () => late });
  const model = observe(new CompanySubscribedNotificationSettingModel('cn'));
  const first = model.loadAll();
  await expect.poll(() => model.stockGroupOptions.length).toBe(2);
  serveRequests({ ...ANSWERS, [`GET ${API}/settings`]: { _id: 's2', tickNotificationIds: [] } });
  model.selectedStockGroupId = 'g1';
  await model.loadAll({ keepsFollowGroup: true });
  answerLate({ _id: 's1', tickNotificationIds: ['company.cn.a_d.fr'] });
  await first;
  expect(model.selectedStockGroupSnSettings).toEqual({ _id: 's2', tickNotificationIds: [] });
});

it('a group that was named for one follow group is not chosen below another one', async () => {
  let answerLate: (answer: object) => void = () => undefined;
  const late = new Promise((resolve) => (answerLate = resolve));
  serveRequests({ ...ANSWERS, 'POST ugd/settings-groups': () => late });
  const model = observe(new CompanySubscribedNotificationSettingModel('cn'));
  await model.loadAll();
  const added = model.addSettingGroup('便宜');
  model.selectedStockGroupId = 'g1';
  await model.loadAll({ keepsFollowGroup: true });
  answerLate({ _id: 'new' });
  await added;
  expect(model.selectedPriceMetricsSettingsGroupId).toBe('g1');
});

it('proposes an alert for a picker, whose choices lead to another variant and leave the original alone', async () => {
  serveRequests(ANSWERS);
  const model = observe(new IndexSubscribedNotificationSettingModel('cn'));
  await model.loadAll();
  expect(model.snCategorySelectStatusList.map(({ _id }) => _id)).toEqual(['pm_d']);
  expect(getSelected(model, 0)).toEqual(['pm.pb', 'pm.ps_ttm', 'pm.ps_ttm_pos_statistics']);
  const proposal = await model.toggleSnMetrics('pm.pe_ttm_pos_statistics', false);
  if (!proposal) throw new Error('There should be a proposal');
  expect(proposal.settings.metricsName).toBe('pm.pe_ttm.y1.mcw.cvpos');

  const copy = copySetting(proposal.settings);
  const { priceMetricsPosStatisticsSelector: statistics, priceMetricsTypeSelector: weighting } = copy;
  if (!statistics || !weighting) throw new Error('An index has both choices');
  Object.assign(statistics, { granularity: 'y10', statisticsDataType: 'q2v' });
  weighting.priceMetricsType = 'ew';
  expect(findChosenVariant(copy, model.priceMetricsConfig)?.metricsName).toBe('pm.pe_ttm.y10.ew.q2v');
  expect(proposal.settings.priceMetricsPosStatisticsSelector?.granularity).toBe('y1');
});

it('a plain metric has one alert: the next tap deletes it', async () => {
  serveRequests(ANSWERS);
  const model = observe(new CompanySubscribedNotificationSettingModel('cn'));
  await model.loadAll();
  const requests = serveRequests();
  expect(await model.toggleSnMetrics('pm.pb', false)).toBeUndefined();
  expect(requests).toEqual([`DELETE ${API}/group-settings/a2`]);
  expect(getSelected(model, 2)).toEqual(['pm.pe_ttm_pos_statistics']);
});
