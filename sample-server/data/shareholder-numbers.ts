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

/** The disclosed numbers of shareholders, oldest first: one a report, of some companies also every ten days. */
export function getShareholderNumbers(share: Company): ShareholderNumber[] {
  const company = getMainShare(share);
  const random = createRandom(`shareholders ${company._id}`);
  const hasInterim = random() > 0.4;
  const lastDay = company.delistedDay ?? getToday();
  const reports = getReports(company).filter(({ day }) => day >= company.startDay);
  let total = 18_000 + random() * 90_000;
  return reports.flatMap(({ day }, index) => {
    total *= Math.exp(nextGaussian(random) * 0.07 - 0.004);
    const numbers = [{ day, total: Math.round(total), isInterim: false }];
    const end = reports[index + 1]?.day ?? lastDay;
    for (let next = day + INTERIM_STEP; hasInterim && next < end - INTERIM_STEP / 2; next += INTERIM_STEP) {
      total *= Math.exp(nextGaussian(random) * 0.015);
      // Answers became usual only in the last years.
      if (next > lastDay - 700) numbers.push({ day: next, total: Math.round(total), isInterim: true });
    }
    return numbers;
  });
}
