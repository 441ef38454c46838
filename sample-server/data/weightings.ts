import { mean, median, sumBy } from 'es-toolkit';

import type { ValueOf, WEIGHTING_TYPE } from '@/constants';

import { getConstituents } from './constituents';
import { getLastRow } from './price-series';
import { round } from './random';
import type { AnySecurity } from './securities';

export type Weighting = ValueOf<typeof WEIGHTING_TYPE>;

/** Ratios that an index has once for each weighting. */
export const WEIGHTED_CODES = ['pe_ttm', 'd_pe_ttm', 'pb', 'pb_wo_gw', 'ps_ttm', 'pcf_ttm', 'dyr'];

interface Member {
  value: number;
  /** The worth of what is traded of it. */
  size: number;
}

/** A multiple of many is that of what they earn together for the same money. */
const averageInverse = (values: number[]): number => 1 / mean(values.map((value) => 1 / value));

const COUNTS: Record<Exclude<Weighting, 'mcw'>, (members: Member[], isMultiple: boolean) => number> = {
  ew: (members, isMultiple) => (isMultiple ? averageInverse : mean)(members.map(({ value }) => value)),
  ewpvo: (members, isMultiple) =>
    COUNTS.ew(
      members.filter(({ value }) => value > 0),
      isMultiple,
    ),
  avg: (members) => mean(members.map(({ value }) => value).filter((value) => value > 0)),
  median: (members) => median(members.map(({ value }) => value)),
  mpvo: (members) => median(members.map(({ value }) => value).filter((value) => value > 0)),
  wvw: (members, isMultiple) => {
    const total = sumBy(members, ({ size }) => size);
    const sum = sumBy(members, ({ value, size }) => (isMultiple ? size / value : size * value));
    return isMultiple ? total / sum : sum / total;
  },
};

const factors = new Map<string, number>();

/** How the ratio of an index changes today when its members count in another way. */
function getFactor(security: AnySecurity, code: string, weighting: Weighting): number {
  if (weighting === 'mcw' || (security.stockType !== 'index' && security.stockType !== 'industry')) return 1;
  const key = `${security._id} ${code} ${weighting}`;
  const known = factors.get(key);
  if (known !== undefined) return known;
  const members = getConstituents(security).flatMap((company): Member[] => {
    const row = getLastRow(company);
    const value = row?.[code] ?? (code === 'dyr' && row ? 0 : null);
    return value === null ? [] : [{ value, size: Number(row?.['ecmc']) }];
  });
  const factor = COUNTS[weighting](members, code !== 'dyr') / Number(getLastRow(security)?.[code]);
  const usable = Number.isFinite(factor) && factor > 0 ? factor : 1;
  factors.set(key, usable);
  return usable;
}

export const weigh = (security: AnySecurity, code: string, value: number, weighting: Weighting): number =>
  round(value * getFactor(security, code, weighting), code === 'dyr' ? 5 : 4);

export const weighAll = (
  security: AnySecurity,
  code: string,
  value: number,
  weightings: readonly Weighting[],
): Record<string, number> =>
  Object.fromEntries(weightings.map((weighting) => [weighting, weigh(security, code, value, weighting)]));

/** The rows of an index or industry: its ratios once for each weighting, everything else as it is. */
export const weighRows = <T extends object>(
  security: AnySecurity,
  rows: T[],
  weightings: readonly Weighting[] = ['mcw'],
): T[] =>
  rows.map((row) => {
    const weighted = { ...row } as Record<string, unknown>;
    for (const code of WEIGHTED_CODES) {
      const value = weighted[code];
      if (typeof value === 'number') weighted[code] = weighAll(security, code, value, weightings);
    }
    return weighted as T;
  });
