import type { StockType } from '@/constants';

import { getChosenSecurities } from './chosen-securities';
import { readWireDate } from './data/calendar';
import type { RankedMetrics } from './data/RankedMetrics';
import { getHotMetrics } from './data/hot-metrics';
import type { AnySecurity } from './data/securities';
import { toPriceMetrics, toTableStock } from './data/stock-records';
import { getFollowedState } from './data/user-stocks';
import type { Handler } from './http';
import { getPage } from './paging';

type Body = Record<string, unknown>;

export interface Ranking {
  /** Left out where the request names it. */
  stockType?: StockType;
  /** The groups of hot metrics that make up a row; a security that the first one doesn't list has none. */
  groups: string[];
  isListed?: (metrics: RankedMetrics, body: Body, security: AnySecurity) => boolean;
  /** What a row says beside its metrics. */
  extend?: (security: AnySecurity) => object;
}

/** Whether the date of the metrics is between those of the request; without any, all are. */
export const isDatedBetween =
  (dateCode: string): Ranking['isListed'] =>
  (metrics, { startDate, endDate }, { areaCode }) => {
    const day = readWireDate(metrics[dateCode], areaCode) ?? 0;
    return day >= (readWireDate(startDate, areaCode) ?? 0) && day <= (readWireDate(endDate, areaCode) ?? Infinity);
  };

/** Answers a ranked table: rows of a security and its metrics, filtered, sorted and cut into pages as asked. */
export function rank({ stockType, groups, isListed, extend }: Ranking): Handler {
  return ({ body, user }) => {
    const rows = getChosenSecurities(stockType ?? body.stockType, body, user).flatMap((security) => {
      const [main = {}, ...others] = groups.map((group) => getHotMetrics(security, group));
      const metrics = Object.assign({}, ...others, main) as RankedMetrics;
      if (security.delistedDay || !Object.keys(main).length || (isListed && !isListed(metrics, body, security)))
        return [];
      const stock = toTableStock(security);
      return [
        {
          stock: { ...stock, ...(user && getFollowedState(user, stock)) },
          stockId: security._id,
          currency: security.currency,
          ...metrics,
          ...extend?.(security),
          ...(body.priceMetricsNames?.length && {
            priceMetrics: toPriceMetrics(security, body.priceMetricsNames),
          }),
        },
      ];
    });
    const sortName = body.sortName === 'followedNum' ? 'stock.followedNum' : body.sortName;
    return getPage(rows, { ...body, sortName });
  };
}
