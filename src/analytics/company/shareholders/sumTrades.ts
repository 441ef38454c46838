import { sumBy } from 'es-toolkit';

/** Below 0 for what was sold; a trade without a price has no amount. */
interface Trade {
  shares: number;
  amount: number;
}

/** Of the rounding of sums. */
const TOLERANCE = 1e-9;

/**
 * What was paid for each share of the difference. Where a holder has both bought and sold, that can be a figure
 * beyond every price that he has traded at, even below 0, and then tells nothing.
 */
function getAveragePrice(priced: readonly Trade[], amount: number): number | undefined {
  const average = amount / sumBy([...priced], ({ shares }) => shares);
  const prices = priced.map((trade) => trade.amount / trade.shares);
  const isWithin = average >= Math.min(...prices) * (1 - TOLERANCE) && average <= Math.max(...prices) * (1 + TOLERANCE);
  return isWithin ? average : undefined;
}

/** What one holder bought less what he sold. */
export function sumTrades(trades: readonly Trade[]) {
  const priced = trades.filter(({ shares, amount }) => shares && amount);
  const amount = sumBy(priced, (trade) => trade.amount);
  return {
    shares: sumBy([...trades], ({ shares }) => shares),
    amount,
    averagePrice: getAveragePrice(priced, amount),
  };
}
