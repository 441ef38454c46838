import { DATA_SOURCES } from '@/analytics/shared/DATA_SOURCES';
import { companyApi } from '@/api/companyApi';
import { HOT_METRICS_NAME, HOT_METRICS_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';

import { defineRankedDashboard } from './defineRankedDashboard';

export default defineRankedDashboard('TradingAbnormalStatistics', {
  request: (filter, paging) => companyApi.getTradingAbnormalDashboard(filter, paging),
  group: HOT_METRICS_TYPE.TRADING_ABNORMAL,
  separators: [
    HOT_METRICS_NAME.TRADING_ABNORMAL_INSTITUTION_NET_PURCHASE_AMOUNT_LAST,
    HOT_METRICS_NAME.TRADING_ABNORMAL_TOTAL_NET_PURCHASE_AMOUNT_ONE_YEAR,
  ],
  defaultSortName: HOT_METRICS_NAME.LAST_DATA_DATE,
  getTitle: () => $t('trading abnormal'),
  notes: [
    { key: 'Data from {source} & {otherSource}.', args: { source: DATA_SOURCES.SZSE, otherSource: DATA_SOURCES.SSE } },
    { key: 'Updated every day on {time}.', args: { time: '9:00PM' } },
  ],
});
