import { expect, it } from 'vitest';

import {
  getNotificationModelConfig,
  getNotificationModelLabels,
  isSysNotificationModelId,
  listNotificationModelIds,
} from '@/notifications/catalogue/notificationModels';

it.each([
  ['company.cn.mm_d.ttn', 'SnCompanyTopTenMutualMarket', ['northbound data', 'daily top ten']],
  ['company.hk.mm_d.ss', 'SnCompanyMutualMarket', ['southbound data', 'latest data']],
  ['company.cn.a_d.fr', 'SnCompanyAnnouncement', ['announcement', 'financial statements']],
  ['company.cn.pf_d.pf', 'SnCnCompnayPerformanceForecast', ['performance forecast']],
  ['index.hk.pm_d.pm', 'SnPriceMetrics', ['price metrics']],
  ['sys.icc_d.icc', 'SnSysIndicesConstituentChange', ['index constituent change']],
])('%s has its card and its labels', (modelId, card, labels) => {
  expect(getNotificationModelConfig(modelId)?.compontentName).toBe(card);
  expect(getNotificationModelLabels(modelId)).toEqual(labels);
});

it('knows no other models, and which ones concern the whole market', () => {
  for (const modelId of ['company.hk.d_d.bdp', 'index.cn.a_d.fr', 'bond_index.cn.pm_d.pm', 'company.cn']) {
    expect(getNotificationModelConfig(modelId)).toBeUndefined();
  }
  expect(['sys.icc_d.icc', 'company.cn.a_d.fr', undefined].map(isSysNotificationModelId)).toEqual([true, false, false]);
});

it('lists the ids of the catalogue, or of given sub keys', () => {
  expect(listNotificationModelIds()).toHaveLength(34);
  expect(listNotificationModelIds(['company'], ['hk'], ['d_d'])).toEqual([]);
  expect(listNotificationModelIds(['index'], ['cn'], ['pm_d'])).toEqual(['index.cn.pm_d.pm']);
  expect(listNotificationModelIds(['company'], ['cn'], ['a_d'], ['new'])).toEqual(['company.cn.a_d.new']);
});
