import { memoize } from 'es-toolkit';

import type { Day } from './calendar';
import { addMonths, getToday, splitDay, toDay } from './calendar';
import type { Fund } from './funds';
import { getPriceTable } from './price-series';
import { readValue } from './PriceTable';
import { round } from './random';
import { getDeviation } from './series';

/** How far the days since a first one spread in which the fund and its index went apart. */
function getTrackingError(fund: Fund, first: Day): number | null {
  if (!fund.index) return null;
  const [own, index] = [getPriceTable(fund), getPriceTable(fund.index)];
  const code = ['r_cp', 'cp', 'ip'].find((candidate) => index.columns[candidate]);
  const base = own.findIndex(first);
  if (!code || base < 0) return null;
  const read = (place: number): [number | null, number | null] => [
    readValue(own, 'zov_nv_fc', place),
    readValue(index, code, index.findIndex(own.getDay(place))),
  ];
  const [firstValue, firstPoint] = read(base);
  if (!firstValue || !firstPoint) return null;
  const differences = Array.from({ length: own.length - base - 1 }, (_, offset) => {
    const [value, point] = read(base + 1 + offset);
    return Number(value) / firstValue - Number(point) / firstPoint;
  });
  const deviation = getDeviation(differences);
  return deviation === null ? null : round(deviation);
}

/** Since the beginning of the year and over the past one. */
export const getTrackingErrors = memoize((fund: Fund) => ({
  tr_fsy: getTrackingError(fund, toDay(splitDay(getToday()).year, 1, 1) - 1),
  tr_y1: getTrackingError(fund, addMonths(getToday(), -12)),
}));
