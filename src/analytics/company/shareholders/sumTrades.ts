import { sumBy } from 'es-toolkit';

/** Below 0 for what was sold; a trade without a price has no amount. */
interface Trade {
  shares: number;
  amount: number;
}

/** What one holder bought less what he sold. That difference has no price: only trades of one direction have one. */
export function sumTrades(trades: readonly Trade[]) {
  const priced = trades.filter(({ shares, amount }) => shares && amount);
  const amount = sumBy(priced, (trade) => trade.amount);
  const hasOneDirection = new Set(priced.map(({ shares }) => Math.sign(shares))).size === 1;
  return {
    shares: sumBy([...trades], ({ shares }) => shares),
    amount,
    averagePrice: hasOneDirection ? amount / sumBy(priced, ({ shares }) => shares) : undefined,
  };
}
