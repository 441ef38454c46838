import { defineRankedDashboard } from '@/analytics/shared/defineRankedDashboard';
import { companyApi } from '@/api/companyApi';
import { HOT_METRICS_NAME, HOT_METRICS_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';

import { companyRanking } from './shared/companyRanking';

export default defineRankedDashboard('VolatilityDashboard', (place) => ({
  ...companyRanking(place, HOT_METRICS_TYPE.VOLATILITY),
  title: `${$t('volatility')}_${place.label}`,
  separators: [HOT_METRICS_NAME.VOLATILITY_TWO_HUNDRED_AND_FIFTY_DAYS],
  defaultSortName: HOT_METRICS_NAME.VOLATILITY_FIVE_DAYS,
  request: (filter, paging) =>
    companyApi.getVolatilityDashboard({ ...filter, market: place.market, priceMetricsNames: [] }, paging),
}));
