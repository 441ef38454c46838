import { defineRankedDashboard } from '@/analytics/shared/defineRankedDashboard';
import { FROM_MAINLAND_EXCHANGES, updatedDaily } from '@/analytics/shared/sourceNotes';
import { companyApi } from '@/api/companyApi';
import { HOT_METRICS_NAME, HOT_METRICS_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';

import { companyRanking } from '../shared/companyRanking';

export default defineRankedDashboard('TradingAbnormalStatistics', (place) => ({
  ...companyRanking(place, HOT_METRICS_TYPE.TRADING_ABNORMAL),
  title: $t('trading abnormal'),
  notes: [FROM_MAINLAND_EXCHANGES, updatedDaily('9:00PM')],
  separators: [
    HOT_METRICS_NAME.TRADING_ABNORMAL_INSTITUTION_NET_PURCHASE_AMOUNT_LAST,
    HOT_METRICS_NAME.TRADING_ABNORMAL_TOTAL_NET_PURCHASE_AMOUNT_ONE_YEAR,
  ],
  defaultSortName: HOT_METRICS_NAME.LAST_DATA_DATE,
  request: (filter, paging) => companyApi.getTradingAbnormalDashboard({ ...filter, market: place.market }, paging),
}));
