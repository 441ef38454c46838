import { companyApi } from '@/api/companyApi';
import { HOT_METRICS_NAME, HOT_METRICS_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';

import { defineRankedDashboard } from './defineRankedDashboard';

export default defineRankedDashboard('RateOfReturnRankDashboard', {
  request: (filter, paging) => companyApi.getRateOfReturnRankDashboard({ ...filter, priceMetricsNames: [] }, paging),
  group: HOT_METRICS_TYPE.TOTAL_RETURN_OF_DIVIDEND_REINVESTMENT,
  metrics: { omitMetricsNames: [HOT_METRICS_NAME.PROFIT_RATIO] },
  defaultSortName: HOT_METRICS_NAME.CAGR_PROFIT_RATIO_FROM_YEAR_START,
  sortStorage: 'local',
  getTitle: (market) => `${$t('rate of return rank')}_${market}`,
  notes: [
    {
      key: "Rate of return is calculated by: <span class='text-primary'>{metrics}</span>.",
      args: { metrics: $t('Zoviana Forward Adjusted Stock Price') },
    },
    { key: 'Updated every day on {time}.', args: { time: '3:30PM' } },
  ],
});
