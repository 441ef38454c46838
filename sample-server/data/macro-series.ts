import { clamp, memoize, sumBy } from 'es-toolkit';

import type { AreaCode } from '@/constants';
import { EXPRESSION_CALCULATE_TYPE, GRANULARITY, MACRO_DATA_TYPE } from '@/constants';

import type { Day } from './calendar';
import { addMonths, getToday, isWeekday, splitDay, toDay } from './calendar';
import type { Shape } from './macro-catalogue';
import { getMacroCodes } from './macro-catalogue';
import { getTradingDays } from './PriceTable';
import { createRandom, nextGaussian, round } from './random';

const T = MACRO_DATA_TYPE;

/** Of which single days are known. */
const DAILY_TYPES: readonly string[] = [
  T.NATIONAL_DEBT,
  T.NATIONAL_DEBT_BALANCE,
  T.INTEREST_RATES,
  T.SHIBOR,
  T.FIXING_REPO_RATE,
  T.GOLD_PRICE,
  T.SILVER_PRICE,
  T.PLATINUM_PRICE,
  T.NON_FERROUS_METALS,
  T.NATURAL_GAS,
  T.CURDE_OIL,
];

/** Days and months are counted from its beginning. */
const FIRST_YEAR = 1970;
const PUBLICATION_DAYS = 10;

const getMonthEnd = (month: number): Day => addMonths(0, month + 1) - 1;

/** How many months are out. */
function countMonths(): number {
  const { year, month } = splitDay(getToday() - PUBLICATION_DAYS);
  return (year - FIRST_YEAR) * 12 + month - 1;
}

/** Values that wander and return; the newest belongs to the last step. */
function createValues(seed: string, steps: number, stepsPerYear: number, shape: Shape): number[] {
  const { kind, value, growth = 0, swing } = shape;
  const random = createRandom(seed);
  const memory = kind === 'net' ? 0.5 : Math.exp(-0.6 / stepsPerYear);
  const news = Math.sqrt(1 - memory ** 2);
  let deviation = 0;
  return Array.from({ length: steps }, (_, index) => {
    deviation = memory * deviation + news * nextGaussian(random);
    if (kind === 'net') return value + swing * deviation;
    if (kind === 'rate') return Math.max(value + swing * deviation, Math.min(0.0005, value - 3 * swing));
    return value * (1 + growth) ** ((index + 1 - steps) / stepsPerYear) * Math.exp(swing * deviation);
  });
}

interface Series {
  kind: Shape['kind'];
  values: number[];
}

type Place = readonly [areaCode: AreaCode, type: string, code: string];

/** What a code was worth in each month, or on each day if those are known. */
const getSeries: (place: Place) => Series | undefined = memoize(
  ([areaCode, type, code]: Place) => {
    const shape = getMacroCodes(areaCode, type)[code];
    if (!shape || 'growthOf' in shape) return undefined;
    const isDaily = DAILY_TYPES.includes(type);
    const [steps, perYear] = isDaily ? [getToday(), 365] : [countMonths(), 12];
    if ('kind' in shape) {
      return { kind: shape.kind, values: createValues([areaCode, type, code, perYear].join(), steps, perYear, shape) };
    }
    const parts = Object.entries(shape.sum).map(([part, times]) => {
      const [partCode = '', partType = type] = part.split(':').reverse();
      return { series: getSeries([areaCode, partType, partCode]), times };
    });
    const values = Array.from({ length: steps }, (_, index) =>
      sumBy(parts, ({ series, times }) => (series?.values[index] ?? 0) * times),
    );
    return { kind: parts[0]?.series?.kind ?? 'level', values };
  },
  { getCacheKey: (place) => place.join() },
);

const E = EXPRESSION_CALCULATE_TYPE;

export const GRANULARITY_MONTHS: Partial<Record<string, number>> = {
  [GRANULARITY.MONTH]: 1,
  [GRANULARITY.QUARTER]: 3,
  [GRANULARITY.HALF_YEAR]: 6,
  [GRANULARITY.YEAR]: 12,
};

type Values = Partial<Record<string, number>>;

/** All kinds of value that a code has for the period that ends with a month. */
function describePeriod({ values, kind }: Series, month: number, length: number): Values {
  const sum = (end: number, count: number) => {
    const part = values.slice(Math.max(end + 1 - count, 0), end + 1);
    return sumBy(part, (value) => value) / (kind === 'rate' ? part.length : 1);
  };
  if (kind === 'rate') return { [E.TOTAL]: round(sum(month, length)) };

  const addsUp = kind === 'flow' || kind === 'net';
  const readers: Record<string, (end: number) => number> = {
    [E.TOTAL]: (end) => (addsUp ? sum(end, (end % 12) + 1) : Number(values[end])),
    [E.CHAIN]: (end) => (addsUp ? sum(end, length) : Number(values[end]) - (values[end - length] ?? 0)),
    [E.TTM]: (end) => (addsUp ? sum(end, 12) : Number(values[end])),
  };
  return Object.fromEntries(
    Object.entries(readers).flatMap(([name, read]) => {
      const grow = (back: number) =>
        month >= back && kind !== 'net' ? round(read(month) / read(month - back) - 1) : undefined;
      return [
        [name, round(read(month), 2)],
        [`${name}_y2y`, grow(12)],
        [`${name}_c2c`, grow(length)],
      ];
    }),
  );
}

/** Months before the last one that the publisher has left out of a type or a code. */
const GAPS: Partial<Record<string, number>> = { [T.RMB_DEPOSITS]: 14, sf_lwo: 5, sr_o: 9 };

/** What a code was worth in each year, quarter or month, oldest first. */
export function getPeriods(
  areaCode: AreaCode,
  type: string,
  code: string,
  granularity: string,
): { day: Day; values: Values }[] {
  const shape = getMacroCodes(areaCode, type)[code];
  if (shape && 'growthOf' in shape) {
    return getPeriods(areaCode, type, shape.growthOf, granularity).map(({ day, values }) => ({
      day,
      values: { [E.TOTAL]: values[E.TOTAL_Y2Y_GROWTH] },
    }));
  }
  const length = GRANULARITY_MONTHS[granularity];
  const series = getSeries([areaCode, type, code]);
  if (!length || !series || DAILY_TYPES.includes(type)) return [];
  // Nobody measures the whole economy each month.
  const step = type === T.GDP ? 3 : 1;
  const last = series.values.length - 1;
  const isMissing = (month: number) => length === 1 && [GAPS[type], GAPS[code]].includes(last - month);
  return series.values.flatMap((_, month) =>
    (month + 1) % Math.max(length, step) || isMissing(month)
      ? []
      : [{ day: getMonthEnd(month), values: describePeriod(series, month, length) }],
  );
}

const FIRST_DECISION = toDay(1991, 4, 21);
const MOST_STEPS = 8;

/** All codes of a type are changed on the same days, together; today's are the lowest ever. */
function getDecisions(type: string, { value, swing }: Shape): { day: Day; value: number }[] {
  const [pauses, changes] = [createRandom(`decisions ${type}`), createRandom(`steps ${type}`)];
  // Monthly rates are mostly confirmed.
  const [usualDays, changed] = type === T.LOAN_PRIME_RATE || type === T.MLF ? [31, 0.15] : [240, 0.9];
  const decisions: { day: Day; value: number }[] = [];
  let [steps, direction] = [0, 1];
  for (let day = getToday() - 12; day > FIRST_DECISION; day -= Math.round(usualDays * (0.8 + pauses() * 0.4))) {
    decisions.unshift({ day: isWeekday(day) ? day : day - 2, value: round(value + steps * swing) });
    if (changes() < 0.15) direction = -direction;
    if (changes() < changed) steps = clamp(steps + direction, 0, MOST_STEPS);
  }
  return decisions;
}

/** The plain values of a code, daily, monthly or as they were decided, oldest first. */
export function getPlainValues(areaCode: AreaCode, type: string, code: string): { day: Day; value: number }[] {
  const shape = getMacroCodes(areaCode, type)[code];
  if (shape && 'kind' in shape && shape.kind === 'decision') return getDecisions(type, shape);
  const values = getSeries([areaCode, type, code])?.values ?? [];
  if (!DAILY_TYPES.includes(type)) {
    return values.map((value, month) => ({ day: getMonthEnd(month), value: round(value) }));
  }
  const { length, getDay } = getTradingDays(0, values.length - 1, areaCode);
  return Array.from({ length }, (_, index) => ({ day: getDay(index), value: round(Number(values[getDay(index)])) }));
}
