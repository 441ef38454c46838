import { defineRankedDashboard } from '@/analytics/shared/defineRankedDashboard';
import { FROM_MAINLAND_EXCHANGES, MARGIN_RATIO_CHANGE, updatedDaily } from '@/analytics/shared/sourceNotes';
import { iiApi } from '@/api/iiApi';
import { HOT_METRICS_NAME, HOT_METRICS_TYPE, STOCK_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';

import { iiRanking, indexSourceChoice } from './iiRanking';

const UPDATED = updatedDaily('9:00AM');

export default defineRankedDashboard('MarginTradingAndSecuritiesLendingDashboard', (place) => {
  const ranking = iiRanking(place, HOT_METRICS_TYPE.MARGIN_TRADING_AND_SECURITIES_LENDING, {
    source: indexSourceChoice(['csi', 'cni', 'zovi']),
  });
  const { stockType } = ranking;
  return {
    ...ranking,
    title: $t('margin trading and securities lending'),
    notes: [
      FROM_MAINLAND_EXCHANGES,
      ...(stockType === STOCK_TYPE.INDEX ? [MARGIN_RATIO_CHANGE, UPDATED] : [UPDATED, MARGIN_RATIO_CHANGE]),
    ],
    separators: ['mtaslb_mc_r', 'npa_o_f_d120', 'fb_mc_rc_d120'],
    defaultSortName: HOT_METRICS_NAME.MARGIN_TRADING_AND_SECURITIES_LENDING_BALANCE,
    request: (filter, paging) =>
      iiApi.getMarginTradingAndSecuritiesLendingDashboard({ ...filter, stockType, market: place.market }, paging),
  };
});
