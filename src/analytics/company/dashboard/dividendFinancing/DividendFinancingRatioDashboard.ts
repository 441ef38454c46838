import { defineDataPage } from '@/analytics/shared/defineDataPage';
import { companyApi } from '@/api/companyApi';
import { HOT_METRICS_NAME, HOT_METRICS_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';

import DividendRanking from './DividendRanking.vue';

export default defineDataPage('DividendFinancingRatioDashboard', DividendRanking, {
  title: $t('Dividend to financing ratio'),
  group: HOT_METRICS_TYPE.DIVIDEND_FINANCING,
  defaultSortName: HOT_METRICS_NAME.DIVIDEND_FINANCING_RATIO_FROM_START,
  isOfMarket: true,
  requestPage: companyApi.getDividendFinancingDashboard,
});
