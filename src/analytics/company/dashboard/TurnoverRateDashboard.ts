import { companyApi } from '@/api/companyApi';
import { HOT_METRICS_NAME, HOT_METRICS_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';

import { defineRankedDashboard } from './defineRankedDashboard';

export default defineRankedDashboard('TurnoverRateDashboard', {
  request: (filter, paging) => companyApi.getTurnoverRateDashboard({ ...filter, priceMetricsNames: [] }, paging),
  group: HOT_METRICS_TYPE.TURNOVER_RATE,
  separators: [HOT_METRICS_NAME.TRADING_AMOUNT],
  defaultSortName: HOT_METRICS_NAME.TURNOVER_RATE_ONE_DAY,
  getTitle: () => $t('turnover rate'),
});
