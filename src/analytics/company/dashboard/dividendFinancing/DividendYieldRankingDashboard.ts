import { defineDataPage } from '@/analytics/shared/defineDataPage';
import { companyApi } from '@/api/companyApi';
import { HOT_METRICS_NAME, HOT_METRICS_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';

import DividendRanking from './DividendRanking.vue';

export default defineDataPage('DividendYieldRankingDashboard', DividendRanking, {
  title: $t('Dividend yield ranking'),
  group: HOT_METRICS_TYPE.NET_PROFIT_DIVIDEND,
  defaultSortName: HOT_METRICS_NAME.TOTAL_DIVIDEND_YIELD_FROM_LISTING,
  requestPage: companyApi.getNetProfitDividendDashboard,
});
