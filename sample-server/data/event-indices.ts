import type { Company } from './companies';
import { createRandom } from './random';

const YEAR_DAYS = 250;
/** What happened before isn't on record. */
const KNOWN_YEARS = 12;

/** Companies with exactly so many events of each kind in the last year: the ends of a list's pages. */
const LAST_YEAR_COUNTS: Partial<Record<string, number>> = { '698000': 0, '698002': 20, '698004': 45, '698006': 51 };

/** The places of those trading days on which something happened: about so many a year, and the last one not long ago. */
export function pickEventIndices({ _id, stockCode }: Company, kind: string, yearly: number, length: number): number[] {
  const random = createRandom(`${kind} ${_id}`);
  const fixed = LAST_YEAR_COUNTS[stockCode];
  const end = fixed === undefined ? length : length - YEAR_DAYS - 12;
  const lately = length - 6 - Math.floor(random() * 20);
  const picked: number[] = [];
  for (let index = Math.max(0, length - KNOWN_YEARS * YEAR_DAYS); index < end; index++) {
    if (random() < yearly / YEAR_DAYS || index === lately) picked.push(index);
  }
  for (let place = 0; place < (fixed ?? 0); place++) {
    picked.push(length - YEAR_DAYS + 4 + Math.floor((place * (YEAR_DAYS - 10)) / (fixed ?? 1)));
  }
  return picked;
}

/** The days on which a mainland share moved so much that its exchange disclosed who traded it. */
export const pickWildIndices = (company: Company, length: number): number[] =>
  company.market === 'a' ? pickEventIndices(company, 'abnormal', 5, length) : [];
