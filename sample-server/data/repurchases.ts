import { memoize } from 'es-toolkit';

import type { CapitalState } from './capital-history';
import { buysOwnShares, countShares, getCapitalHistory, REPURCHASED_PART, toLots } from './capital-history';
import type { Company } from './companies';
import type { PriceRow } from './PriceRow';
import { getLastRows } from './price-series';
import { createRandom, round } from './random';

/** Older ones aren't on record. */
const KNOWN_DAYS = 1500;
const YEARLY_DAYS = 40;

/** The days on which a Hong Kong company bought its own shares. */
export const getRepurchases = memoize((company: Company) => {
  const random = createRandom(`repurchase days ${company._id}`);
  const days = getLastRows(company, KNOWN_DAYS, ['sp', 'tv']).filter(() => random() < YEARLY_DAYS / 250);
  // A hard case: one day only.
  if (company.quirk === 'new-currency') return createPlan(company, days.slice(-1));
  if (!buysOwnShares(company)) return [];
  const cancellations = getCapitalHistory(company).states.filter(
    ({ kind, day }) => kind === 'cancellation' && day >= Number(days[0]?.day),
  );
  return cancellations.flatMap((start, index) => {
    const end = cancellations[index + 1];
    const between = days.filter(({ day }) => day >= start.day && day < (end?.day ?? Infinity));
    return createPlan(company, between, end);
  });
});

export const getExchangeRepurchases = (company: Company) =>
  getRepurchases(company).filter(({ methodOfPurchase }) => methodOfPurchase === 'exchange');

/** What it buys until it cancels as much; of what isn't cancelled yet it keeps some. */
function createPlan(company: Company, days: PriceRow[], end?: CapitalState) {
  const random = createRandom(`repurchases ${company._id} ${end?.day}`);
  const total = countShares(company, days[0]?.day);
  const planned = end ? -end.added : toLots((total * REPURCHASED_PART * days.length) / YEARLY_DAYS);
  let [left, bought, paid] = [planned, 0, 0];
  return days.map((row, index) => {
    const remaining = days.length - index;
    const num = remaining > 1 ? toLots((left / remaining) * (0.5 + random())) : left;
    left -= num;
    const price = Number(row['sp']);
    // A hard case: never on the exchange.
    const isElsewhere = company.quirk === 'half-yearly' || index % 17 === 5;
    const totalPaid = Math.round(num * price);
    const isKept = !end && index % 5 === 2;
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
      totalSharesForCancellation: isKept ? undefined : num,
      totalSharesForTreasury: isKept ? num : undefined,
      currency: company.currency,
      ...(index % 9 !== 4 && { candlestick: { volume: Number(row['tv']) } }),
      numPurchasedInYearSinceResolution: bought,
      amountPurchasedInYearSinceResolution: paid,
      ratioPurchasedSinceResolution: round(bought / total, 6),
    };
  });
}
