import { defineRankedDashboard } from '@/analytics/shared/defineRankedDashboard';
import { updatedDaily } from '@/analytics/shared/sourceNotes';
import { companyApi } from '@/api/companyApi';
import { HOT_METRICS_NAME, HOT_METRICS_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';

import { companyRanking } from './shared/companyRanking';

export default defineRankedDashboard('RateOfReturnRankDashboard', (place) => ({
  ...companyRanking(place, HOT_METRICS_TYPE.TOTAL_RETURN_OF_DIVIDEND_REINVESTMENT, {
    omitMetricsNames: [HOT_METRICS_NAME.PROFIT_RATIO],
  }),
  title: `${$t('rate of return rank')}_${place.label}`,
  notes: [
    {
      key: "Rate of return is calculated by: <span class='text-primary'>{metrics}</span>.",
      args: { metrics: $t('Zoviana Forward Adjusted Stock Price') },
    },
    updatedDaily('3:30PM'),
  ],
  defaultSortName: HOT_METRICS_NAME.CAGR_PROFIT_RATIO_FROM_YEAR_START,
  sortStorage: 'local',
  request: (filter, paging) =>
    companyApi.getRateOfReturnRankDashboard({ ...filter, market: place.market, priceMetricsNames: [] }, paging),
}));
