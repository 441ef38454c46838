import { memoize } from 'es-toolkit';

import type { Day } from './calendar';
import { getToday } from './calendar';
import type { Company } from './companies';
import { getMainShare } from './companies';
import { createRandom, nextGaussian } from './random';
import { getReports } from './reports';

export interface ShareholderNumber {
  day: Day;
  total: number;
  /** Told between two reports, in answers to investors. */
  isInterim: boolean;
}

const INTERIM_STEP = 10;
/** Answers became usual only in the last years. */
const INTERIM_DAYS = 700;

/** The disclosed numbers of shareholders, oldest first: one a report, of some companies also every ten days. */
export const getShareholderNumbers = memoize((company: Company): ShareholderNumber[] => {
  const random = createRandom(`shareholders ${getMainShare(company)._id}`);
  const hasInterim = random() > 0.4;
  const lastDay = company.delistedDay ?? getToday();
  const reports = getReports(company).filter(({ day }) => day >= company.startDay);
  return reports.flatMap(({ day, shareholders }, index) => {
    const numbers = [{ day, total: shareholders, isInterim: false }];
    const { day: end, shareholders: next } = reports[index + 1] ?? { day: lastDay, shareholders };
    for (let between = day + INTERIM_STEP; hasInterim && between < end - INTERIM_STEP / 2; between += INTERIM_STEP) {
      if (between <= lastDay - INTERIM_DAYS) continue;
      const expected = shareholders + ((next - shareholders) * (between - day)) / (end - day);
      numbers.push({
        day: between,
        total: Math.round(expected * Math.exp(nextGaussian(random) * 0.01)),
        isInterim: true,
      });
    }
    return numbers;
  });
});
