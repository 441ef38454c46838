import { memoize } from 'es-toolkit';

import type { Day } from './calendar';
import { getToday } from './calendar';
import type { Company } from './companies';
import { getMainShare } from './companies';
import { countShares, toLots } from './capital-history';
import { pickEventDays } from './event-days';
import { findOfficers } from './executives';
import { PLACES } from './names';
import { createRandom, round } from './random';
import { findLastIndex } from './series';

interface MajorHolder {
  name: string;
  /** Of all shares, when the company was listed. */
  firstShare: number;
}

/** Those of a mainland company who declare what they buy and sell: its parent, its chairman and an investor. */
export const getMajorHolders = (company: Company): MajorHolder[] => [
  { name: `${getMainShare(company).shortName}(集团)有限公司`, firstShare: 0.3 },
  { name: findOfficers(company, '董事长', getToday())[0] ?? '', firstShare: 0.06 },
  { name: `${PLACES[3]}资本有限公司`, firstShare: 0.05 },
];

/** Below it nobody has to declare anything. */
const MIN_SHARE = 0.01;

export const getMajorChanges = memoize((company: Company) => {
  const random = createRandom(`major changes of ${company._id}`);
  const holders = getMajorHolders(company).map(({ name, firstShare }) => ({ name, share: firstShare }));
  return pickEventDays(company, 'major changes', 6).flatMap((row, index) => {
    const holder = holders[Math.floor(random() * holders.length)];
    if (!holder) return [];
    const total = countShares(company, row.day);
    const ratio = 0.0005 + random() * 0.006;
    const isSale = random() < 0.55 && holder.share - ratio > MIN_SHARE;
    const changeQuantity = (isSale ? -1 : 1) * Math.max(100, toLots(total * ratio));
    holder.share += changeQuantity / total;
    const price = Number(row['sp']);
    return {
      day: row.day,
      declarationDay: Math.min(row.day + 2, getToday()),
      shareholderName: holder.name,
      changeQuantity,
      sharesChangeRatio: round(Math.abs(changeQuantity) / total, 6),
      ...(index % 3 && { averagePrice: round(price * (0.99 + random() * 0.02), 2) }),
      ...(index % 3 === 0 && { candlestickAveragePrice: price }),
      ...(index % 4 === 0 && { priceFloor: round(price * 0.97, 2), priceCeiling: round(price * 1.02, 2) }),
      quantityHeldAfterChange: toLots(holder.share * total),
      sharesHeldAfterChange: holder.share,
    };
  });
});

/** Reads what a major holder has of all shares on a day. */
export function followShare(company: Company, { name, firstShare }: MajorHolder): (day: Day) => number {
  const changes = getMajorChanges(company).filter(({ shareholderName }) => shareholderName === name);
  return (day) => changes[findLastIndex(changes, day)]?.sharesHeldAfterChange ?? firstShare;
}
