import { companyApi } from '@/api/companyApi';
import { HOT_METRICS_NAME, HOT_METRICS_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';

import { defineRankedDashboard } from './defineRankedDashboard';

export default defineRankedDashboard('DividendYieldRankingDashboard', {
  request: (filter, paging) => companyApi.getNetProfitDividendDashboard(filter, paging),
  group: HOT_METRICS_TYPE.NET_PROFIT_DIVIDEND,
  defaultSortName: HOT_METRICS_NAME.TOTAL_DIVIDEND_YIELD_FROM_LISTING,
  getTitle: () => $t('Dividend yield ranking'),
  minDividend: 'total',
});
