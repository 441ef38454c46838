import type { StockRecord } from '@/api/types';
import { fundUtil } from '@/utils/fundUtil';

import { createAllSharesChart } from './createAllSharesChart';
import { createExchangeTradedChart } from './createExchangeTradedChart';
import { createNetInflowChart } from './createNetInflowChart';
import type { SharesData, SharesType } from './sharesSeries';
import { getAdjustment } from './sharesSeries';

/** The charts that there are of a fund's units: those on the exchange, all of them, or both. */
export function createSharesCharts(stock: StockRecord, sharesType: SharesType, data: SharesData) {
  const adjustment = getAdjustment(sharesType);
  const hasBoth = fundUtil.isBothHaveEtAndOtcShares(stock);
  const isTraded = data.exchangeTradedList.length > 0;
  const hasAllShares = hasBoth || (!isTraded && data.sharesList.length > 0);
  return {
    hasBoth,
    ...(isTraded && {
      exchangeTraded: createExchangeTradedChart(stock, data.exchangeTradedList, adjustment),
      netInflow: createNetInflowChart(stock, data, adjustment),
    }),
    ...(hasAllShares && { shares: createAllSharesChart(stock, data, adjustment) }),
  };
}
