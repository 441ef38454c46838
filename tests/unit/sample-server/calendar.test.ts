import { expect, it } from 'vitest';

import { isTradingDay, toDay } from '../../../sample-server/data/calendar';

it.each([
  ['the day before the Chinese new year', [2026, 2, 16], ['cn', 'hk', 'us']],
  ['the second day of the Chinese year', [2026, 2, 18], ['us']],
  ['the second week of the Chinese year', [2026, 2, 24], ['cn', 'hk', 'us']],
  ['the week of the national day', [2026, 10, 5], ['hk', 'us']],
  ['Christmas', [2026, 12, 25], ['cn']],
  ['a Sunday', [2026, 12, 27], []],
] as const)('%s: trade where it should be', (_, [year, month, date], areas) => {
  const day = toDay(year, month, date);
  expect((['cn', 'hk', 'us'] as const).filter((areaCode) => isTradingDay(day, areaCode))).toEqual(areas);
});
