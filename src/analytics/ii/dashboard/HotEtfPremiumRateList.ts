import '@/analytics/ii/iiTexts';
import { defineRankedDashboard } from '@/analytics/shared/defineRankedDashboard';
import { TRACKED_INDEX } from '@/analytics/shared/fundColumns';
import { fundApi } from '@/api/fundApi';
import { HOT_METRICS_NAME, HOT_METRICS_TYPE, SETTINGS_GROUP_TYPE, STOCK_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';
import { getFundHotMetricsList } from '@/metrics/getFundHotMetricsList';

import { indexSourceChoice } from './iiRanking';

const TYPE = HOT_METRICS_TYPE;

export default defineRankedDashboard('HotEtfPremiumRateList', () => ({
  title: $t('ETF list'),
  areaCode: 'cn',
  stockType: STOCK_TYPE.FUND,
  groupType: SETTINGS_GROUP_TYPE.FOLLOWED_INDEX,
  choices: { source: indexSourceChoice(['csi', 'cni', 'hsi', 'usi']) },
  leadingFields: [TRACKED_INDEX],
  fields: [
    ...getFundHotMetricsList('cn', TYPE.FUND_ASSET_SCALE, { targetMetricsNames: ['fet_as'] }),
    ...getFundHotMetricsList('cn', TYPE.FUND_PROFIT, { targetMetricsNames: ['f_p_r_fys'] }),
    ...getFundHotMetricsList('cn', TYPE.FUND_PRICE_NET_VALUE_PREMIUM_RATE, {
      omitMetricsNames: ['f_c_d', 'f_nv_d', 'f_nv_eicpd'],
    }),
  ],
  separators: ['f_p_r_fys', 'f_c_a', 'f_nv_env', 'f_pnv_pr'],
  defaultSortName: HOT_METRICS_NAME.FUND_EXCHANGE_TRADED_ASSET_SCALE,
  request: (filter, paging) => fundApi.getHotEtfPremiumRateList(filter, paging),
}));
