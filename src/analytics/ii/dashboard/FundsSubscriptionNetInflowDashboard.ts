import { defineRankedDashboard } from '@/analytics/shared/defineRankedDashboard';
import { iiApi } from '@/api/iiApi';
import { HOT_METRICS_NAME, HOT_METRICS_TYPE, STOCK_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';

import { indexRanking, indexSourceChoice } from './iiRanking';

const SCALE = HOT_METRICS_NAME.INDEX_FUND_EXCHANGE_TRADED_ASSEST_SCALTE;

export default defineRankedDashboard('FundsSubscriptionNetInflowDashboard', () => ({
  ...indexRanking('cn', HOT_METRICS_TYPE.INDEX_FUND_EXCHANGE_TRADED_SUBSCRIPTION_NET_INFLOW),
  title: $t('fund exchange traded subscription net inflow'),
  choices: { source: indexSourceChoice(['csi', 'cni', 'hsi', 'usi']) },
  separators: [SCALE],
  defaultSortName: SCALE,
  request: (filter, paging) =>
    iiApi.getFundsSubscriptionNetInflowDashboard({ ...filter, stockType: STOCK_TYPE.INDEX }, paging),
}));
