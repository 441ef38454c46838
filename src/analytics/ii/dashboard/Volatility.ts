import { defineRankedDashboard } from '@/analytics/shared/defineRankedDashboard';
import { iiApi } from '@/api/iiApi';
import { HOT_METRICS_NAME, HOT_METRICS_TYPE, STOCK_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';

import { indexRanking, indexSourceChoice } from './iiRanking';

export default defineRankedDashboard('Volatility', ({ areaCode, market }) => ({
  ...indexRanking(areaCode, HOT_METRICS_TYPE.VOLATILITY),
  title: $t('volatility'),
  choices: areaCode === 'cn' ? { source: indexSourceChoice(['csi', 'cni', 'zovi']) } : undefined,
  separators: [HOT_METRICS_NAME.VOLATILITY_TWO_HUNDRED_AND_FIFTY_DAYS],
  defaultSortName: HOT_METRICS_NAME.VOLATILITY_FIVE_DAYS,
  request: (filter, paging) =>
    iiApi.getVolatilityDashboard({ source: 'all', ...filter, stockType: STOCK_TYPE.INDEX, market }, paging),
}));
