import { memoize } from 'es-toolkit';

import type { Day } from './calendar';
import { addMonths, getToday } from './calendar';
import { countShares } from './capital-history';
import type { Company } from './companies';
import { getLastRows } from './price-series';
import { createRandom, round } from './random';

export interface Repurchase {
  _id: string;
  day: Day;
  methodOfPurchase: string;
  highestPrice: number;
  lowestPrice: number;
  avgPrice: number;
  num: number;
  totalPaid: number;
  totalSharesForCancellation?: number;
  totalSharesForTreasury?: number;
  currency: string;
  candlestick?: { volume: number };
  numPurchasedInYearSinceResolution: number;
  amountPurchasedInYearSinceResolution: number;
  ratioPurchasedSinceResolution: number;
}

/** Hard cases: never on the exchange; one day only. */
const METHODS: Partial<Record<string, string>> = { '09902': 'off-market', '09903': 'once' };

/** More trading days than there are since the first of the plans. */
const PLANS_DAYS = 1400;

/** The days on which a Hong Kong company bought its own shares; each summer its shareholders allow it anew. */
export const getRepurchases: (company: Company) => Repurchase[] = memoize(createRepurchases);

export const getExchangeRepurchases = (company: Company): Repurchase[] =>
  getRepurchases(company).filter(({ methodOfPurchase }) => methodOfPurchase === 'exchange');

function createRepurchases(company: Company): Repurchase[] {
  const random = createRandom(`repurchases ${company._id}`);
  const method = METHODS[company.stockCode];
  if (company.market !== 'h' || (!company.isEventful && !method && random() < 0.5)) return [];
  const total = countShares(company);
  const today = getToday();
  // A new plan began two months ago: both are within the last half year.
  const planStarts = [62, 50, 38, 26, 14, 2].map((months) => addMonths(today, -months));
  const days = getLastRows(company, PLANS_DAYS, ['sp', 'tv']).filter(
    ({ day }) => day >= (planStarts[0] as Day) && random() < 0.16,
  );
  let plan = -1;
  let [bought, paid] = [0, 0];
  const repurchases = days.map((row, index): Repurchase => {
    const started = planStarts.filter((day) => day <= row.day).length - 1;
    if (started > plan) [plan, bought, paid] = [started, 0, 0];
    const price = Number(row['sp']);
    const num = Math.round((total * (0.00004 + random() * 0.0001)) / 500) * 500;
    const isElsewhere = method === 'off-market' || index % 17 === 5;
    const totalPaid = Math.round(num * price);
    if (!isElsewhere) [bought, paid] = [bought + num, paid + totalPaid];
    return {
      _id: `${company._id}-${row.day}`,
      day: row.day,
      methodOfPurchase: isElsewhere ? 'off-market' : 'exchange',
      highestPrice: round(price * 1.012, 3),
      lowestPrice: round(price * 0.991, 3),
      avgPrice: price,
      num,
      totalPaid,
      ...(index % 5 === 2 ? { totalSharesForTreasury: num } : { totalSharesForCancellation: num }),
      currency: company.currency,
      ...(index % 9 !== 4 && { candlestick: { volume: Number(row['tv']) } }),
      numPurchasedInYearSinceResolution: bought,
      amountPurchasedInYearSinceResolution: paid,
      ratioPurchasedSinceResolution: round(bought / total, 6),
    };
  });
  return method === 'once' ? repurchases.slice(-1) : repurchases;
}
