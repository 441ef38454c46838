import { defineRankedDashboard } from '@/analytics/shared/defineRankedDashboard';
import { companyApi } from '@/api/companyApi';
import { HOT_METRICS_NAME, HOT_METRICS_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';

import { companyRanking } from './shared/companyRanking';

export default defineRankedDashboard('TurnoverRateDashboard', (place) => ({
  ...companyRanking(place, HOT_METRICS_TYPE.TURNOVER_RATE),
  title: $t('turnover rate'),
  separators: [HOT_METRICS_NAME.TRADING_AMOUNT],
  defaultSortName: HOT_METRICS_NAME.TURNOVER_RATE_ONE_DAY,
  request: (filter, paging) =>
    companyApi.getTurnoverRateDashboard({ ...filter, market: place.market, priceMetricsNames: [] }, paging),
}));
