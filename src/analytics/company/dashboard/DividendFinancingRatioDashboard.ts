import { companyApi } from '@/api/companyApi';
import { HOT_METRICS_NAME, HOT_METRICS_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';

import { defineRankedDashboard } from './defineRankedDashboard';

export default defineRankedDashboard('DividendFinancingRatioDashboard', {
  request: (filter, paging) => companyApi.getDividendFinancingDashboard(filter, paging),
  group: HOT_METRICS_TYPE.DIVIDEND_FINANCING,
  defaultSortName: HOT_METRICS_NAME.DIVIDEND_FINANCING_RATIO_FROM_START,
  getTitle: () => $t('Dividend to financing ratio'),
  minDividend: 'ofMarket',
});
