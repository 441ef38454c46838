import { defineRankedDashboard } from '@/analytics/shared/defineRankedDashboard';
import { iiApi } from '@/api/iiApi';
import { HOT_METRICS_NAME, HOT_METRICS_TYPE, STOCK_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';

import { indexRanking, indexSourceChoice } from './iiRanking';

export default defineRankedDashboard('TurnoverRateDashboard', () => ({
  ...indexRanking('cn', HOT_METRICS_TYPE.TURNOVER_RATE),
  title: $t('turnover rate'),
  choices: { source: indexSourceChoice(['csi', 'cni']) },
  separators: [HOT_METRICS_NAME.TRADING_AMOUNT],
  defaultSortName: HOT_METRICS_NAME.TURNOVER_RATE_ONE_DAY,
  request: (filter, paging) => iiApi.getTurnoverRateDashboard({ ...filter, stockType: STOCK_TYPE.INDEX }, paging),
}));
