import type { MarketType } from '@/constants';

import { nextGaussian, round } from './random';

interface Trade {
  /** Worth of all shares, of which foreign and borrowing investors hold a part. */
  marketCap: number;
  price: number;
}

type AddFlows = (row: Record<string, number | null>, trade: Trade) => void;

/** Balances and the flows that lead from each day's to the next: a balance is the last one plus what came in. */
export function createFlows(random: () => number, market: MarketType): AddFlows {
  if (market === 'h') return createConnect(random, 'ah');
  if (market !== 'a') return () => undefined;
  const [addConnect, addMargin] = [createConnect(random, 'ha'), createMargin(random)];
  return (row, trade) => {
    addConnect(row, trade);
    addMargin(row, trade);
  };
}

/** A share that wanders around its mean. */
function createShare(random: () => number, mean: number, step: number): () => number {
  let share = mean * (0.7 + random() * 0.6);
  return () => {
    share = Math.max(mean * 0.1, share + nextGaussian(random) * mean * step + (mean - share) * 0.004);
    return share;
  };
}

function createConnect(random: () => number, direction: 'ha' | 'ah'): AddFlows {
  const nextShare = createShare(random, direction === 'ha' ? 0.035 : 0.08, 0.012);
  const [sharesCode, worthCode] = [`${direction}_sh`, `${direction}_shm`];
  let held: number | undefined;
  return (row, { marketCap, price }) => {
    const shares = Math.round((nextShare() * marketCap) / price);
    row[sharesCode] = shares;
    row[worthCode] = Math.round(shares * price);
    row['mm_nba'] = held === undefined ? 0 : Math.round((shares - held) * price);
    held = shares;
  };
}

export function createMargin(random: () => number): AddFlows {
  const [nextFinancing, nextLending] = [createShare(random, 0.022, 0.01), createShare(random, 0.0006, 0.04)];
  let [financing, lending] = [0, 0];
  const getRepaid = (net: number, volume: number) => Math.round(volume * (0.6 + random() * 0.8) + Math.max(0, -net));
  return (row, { marketCap }) => {
    const [balance, lent] = [Math.round(nextFinancing() * marketCap), Math.round(nextLending() * marketCap)];
    const [bought, sold] = [financing ? balance - financing : 0, lending ? lent - lending : 0];
    const [repaid, returned] = [getRepaid(bought, balance * 0.08), getRepaid(sold, lent * 0.1)];
    row['fpa'] = repaid + bought;
    row['fra'] = repaid;
    row['fnpa'] = bought;
    row['fb'] = balance;
    row['ssa'] = returned + sold;
    row['sra'] = returned;
    row['snsa'] = sold;
    row['sb'] = lent;
    [financing, lending] = [balance, lent];
  };
}

/** The day's part of all shares that changes hands: rare quiet and busy days around an ordinary one. */
export const getTurnover = (random: () => number, mean: number): number =>
  round(mean * Math.exp(nextGaussian(random) * 0.45), 6);
