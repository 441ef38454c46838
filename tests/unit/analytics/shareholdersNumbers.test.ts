/*
 * Checks the relative change in shareholder numbers and prices between disclosures, with both
 * lists sorted newest first.
 */
import { expect, it } from 'vitest';

import { getShareholdersNumChanges } from '@/analytics/company/shareholders/shareholdersNumbers';

const day = (text: string) => new Date(`${text}T00:00:00+08:00`);

it('compares each disclosure with the one before, at the price of its day or the last one before it', () => {
  const numbers = [
    { date: day('2026-03-31'), total: 1200 },
    { date: day('2026-03-20'), total: 1000, stockPrice: 8 },
    { date: day('2026-03-10'), total: 0 },
    { date: day('2026-02-28'), total: 500 },
  ];
  const prices = [
    { date: day('2026-04-03'), zov_fc_rights: 99 },
    { date: day('2026-03-27'), zov_fc_rights: 10 },
    { date: day('2026-03-20'), zov_fc_rights: 7 },
    { date: day('2026-03-06'), zov_fc_rights: 4 },
  ];
  const changes = getShareholdersNumChanges(numbers, prices);
  // The first takes 10 from 27 March, because 3 April is later than its day. The second keeps its
  // own 8 over the listed 7, and the last has no earlier price.
  expect(changes.map(({ stockPrice }) => stockPrice)).toEqual([10, 8, 4, undefined]);
  expect(changes[0]?.changes?.total).toBeCloseTo(0.2);
  // 10 against 8 gives 0.25 and 8 against 4 gives 1.
  expect(changes.map((record) => record.changes?.stockPrice)).toEqual([0.25, 1, undefined, undefined]);
  // Nothing to compare with: a number of zero before, or no disclosure at all.
  expect(changes[1]?.changes).toHaveProperty('total', undefined);
  expect(changes[3]).not.toHaveProperty('changes');
});
