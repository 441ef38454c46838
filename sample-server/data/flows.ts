import type { MarketType } from '@/constants';

import type { Columns } from './PriceTable';
import { keepAll, keepLast } from './PriceTable';
import { createGaussian, createNoise, createWander, round } from './random';

type Read = (index: number) => number;

interface Trade {
  /** Worth of all shares, of which foreign and borrowing investors hold a part. */
  marketCap: Read;
  price: Read;
}

/** Balances and the flows that lead from each day's to the next: a balance is the last one plus what came in. */
export function createFlows(seed: string, market: MarketType, trade: Trade): Columns {
  if (market === 'h') return createConnect(seed, 'ah', trade);
  if (market !== 'a') return {};
  return { ...createConnect(seed, 'ha', trade), ...createMargin(seed, trade.marketCap) };
}

/** A part of a whole that wanders around its mean. */
function createShare(seed: string, mean: number, step: number): Read {
  const wander = createWander(seed);
  return (index) => mean * Math.exp(wander(index) * step);
}

const getChange = (read: Read, index: number): number => (index ? read(index) - read(index - 1) : 0);

function createConnect(seed: string, direction: 'ha' | 'ah', { marketCap, price }: Trade): Columns {
  const share = createShare(`connect ${seed}`, direction === 'ha' ? 0.035 : 0.08, 0.012);
  const held = keepAll((index) => Math.round((share(index) * marketCap(index)) / price(index)));
  return {
    [`${direction}_sh`]: held,
    [`${direction}_shm`]: (index) => Math.round(held(index) * price(index)),
    // Splits and offerings leave it with the same part, so nothing was bought.
    mm_nba: (index) => Math.round(getChange(share, index) * marketCap(index)),
  };
}

/** What was borrowed is the change of the balance and what was paid back. */
function createBalance(seed: string, marketCap: Read, [mean, step, volume]: [number, number, number]) {
  const share = createShare(seed, mean, step);
  const noise = createNoise(`${seed} repaid`);
  const balance = keepAll((index) => Math.round(share(index) * marketCap(index)));
  const change = (index: number) => getChange(balance, index);
  const repaid = (index: number) =>
    Math.round(balance(index) * volume * (0.6 + noise(index) * 0.8) + Math.max(0, -change(index)));
  return { balance, change, repaid, borrowed: (index: number) => repaid(index) + change(index) };
}

export function createMargin(seed: string, marketCap: Read): Columns {
  const financing = createBalance(`financing ${seed}`, marketCap, [0.022, 0.01, 0.08]);
  const lending = createBalance(`lending ${seed}`, marketCap, [0.0006, 0.03, 0.1]);
  return {
    fpa: financing.borrowed,
    fra: financing.repaid,
    fnpa: financing.change,
    fb: financing.balance,
    ssa: lending.borrowed,
    sra: lending.repaid,
    snsa: lending.change,
    sb: lending.balance,
  };
}

/** The day's part of all shares that changes hands: rare quiet and busy days around an ordinary one. */
export function createTurnover(seed: string): Read {
  const gaussian = createGaussian(`turnover ${seed}`);
  return keepLast((index) => round(0.009 * Math.exp(gaussian(index) * 0.45), 6));
}
