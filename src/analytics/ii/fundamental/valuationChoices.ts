import type { StockRecord } from '@/api/types';
import type { AreaCode } from '@/constants';
import { INDEX_SOURCE, PRICE_METRICS_NAME, STOCK_TYPE } from '@/constants';

const { PE_TTM, PB, PS_TTM, DIVIDEND_YIELD_RATIO, CLOSE_POINT, R_CLOSE_POINT, MARKET_CAP, CIRCULATION_MARKET_CAP } =
  PRICE_METRICS_NAME;

export const VALUATION_METRICS: readonly string[] = [PE_TTM, PB, PS_TTM, DIVIDEND_YIELD_RATIO];

const INDUSTRY_RIGHT_METRICS: Record<AreaCode, readonly string[]> = {
  cn: [MARKET_CAP, CIRCULATION_MARKET_CAP],
  hk: [MARKET_CAP],
  us: [],
};

const INDEX_RIGHT_METRICS: Record<AreaCode, readonly string[]> = {
  cn: [CLOSE_POINT, R_CLOSE_POINT, MARKET_CAP, CIRCULATION_MARKET_CAP],
  hk: [CLOSE_POINT, MARKET_CAP],
  us: [CLOSE_POINT, MARKET_CAP],
};

/** What the valuation of an index or industry can be compared with, the default first. */
export function getRightMetricsNames(stock: StockRecord): string[] {
  const { stockType, areaCode, source, simulate, totalReturnIndexId } = stock;
  if (stockType === STOCK_TYPE.INDUSTRY) return [...INDUSTRY_RIGHT_METRICS[areaCode]];
  // An index of our own has close points only where another series stands in.
  const hasClosePoint = source !== INDEX_SOURCE.ZOVI || Boolean(simulate?.stockCode);
  return INDEX_RIGHT_METRICS[areaCode].filter((name) => {
    if (name === R_CLOSE_POINT) return hasClosePoint && Boolean(totalReturnIndexId);
    return name !== CLOSE_POINT || hasClosePoint;
  });
}
