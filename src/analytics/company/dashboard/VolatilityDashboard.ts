import { companyApi } from '@/api/companyApi';
import { HOT_METRICS_NAME, HOT_METRICS_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';

import { defineRankedDashboard } from './defineRankedDashboard';

export default defineRankedDashboard('VolatilityDashboard', {
  request: (filter, paging) => companyApi.getVolatilityDashboard({ ...filter, priceMetricsNames: [] }, paging),
  group: HOT_METRICS_TYPE.VOLATILITY,
  separators: [HOT_METRICS_NAME.VOLATILITY_TWO_HUNDRED_AND_FIFTY_DAYS],
  defaultSortName: HOT_METRICS_NAME.VOLATILITY_FIVE_DAYS,
  getTitle: (market) => `${$t('volatility')}_${market}`,
});
