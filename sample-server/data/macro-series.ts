import type { AreaCode } from '@/constants';
import { EXPRESSION_CALCULATE_TYPE, GRANULARITY, MACRO_DATA_TYPE } from '@/constants';

import type { Day } from './calendar';
import { addMonths, getToday, isWeekday, splitDay, toDay } from './calendar';
import type { Shape } from './macro-catalogue';
import { getShape } from './macro-catalogue';
import { getTradingDays } from './PriceTable';
import { createRandom, nextGaussian, round } from './random';

const T = MACRO_DATA_TYPE;

/** Of which single days are known. */
const DAILY_TYPES: readonly string[] = [
  T.NATIONAL_DEBT,
  T.NATIONAL_DEBT_BALANCE,
  T.CERTIFICATES_OF_DEPOSIT,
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

const FIRST_YEAR = 1970;
const PUBLICATION_DAYS = 10;

export type Values = Partial<Record<string, number>>;

const getMonthEnd = (month: number): Day => addMonths(toDay(FIRST_YEAR, 1, 1), month + 1) - 1;

/** Months since the first one of which figures are out. */
function getLastMonth(): number {
  const { year, month } = splitDay(getToday() - PUBLICATION_DAYS);
  return (year - FIRST_YEAR) * 12 + month - 2;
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

const known = new Map<string, Series | undefined>();

function createSeries(areaCode: AreaCode, type: string, code: string, steps: number, perYear: number) {
  const shape = getShape(areaCode, type, code);
  if (!shape) return undefined;
  if ('kind' in shape) {
    return { kind: shape.kind, values: createValues([areaCode, type, code, perYear].join(), steps, perYear, shape) };
  }
  if ('growthOf' in shape) return undefined;
  const parts = Object.entries(shape.sum).map(([part, times]) => {
    const [other, otherCode] = part.split(':');
    const [partType = type, partCode = part] = otherCode ? [other, otherCode] : [];
    return { series: getSeries(areaCode, partType, partCode, steps, perYear), times };
  });
  const values = Array.from({ length: steps }, (_, index) =>
    parts.reduce((total, { series, times }) => total + (series?.values[index] ?? 0) * times, 0),
  );
  return { kind: parts[0]?.series?.kind ?? 'level', values };
}

function getSeries(areaCode: AreaCode, type: string, code: string, steps: number, perYear: number) {
  const key = [areaCode, type, code, steps, perYear].join();
  if (!known.has(key)) known.set(key, createSeries(areaCode, type, code, steps, perYear));
  return known.get(key);
}

const E = EXPRESSION_CALCULATE_TYPE;
const MONTHS: Partial<Record<string, number>> = {
  [GRANULARITY.MONTH]: 1,
  [GRANULARITY.QUARTER]: 3,
  [GRANULARITY.HALF_YEAR]: 6,
  [GRANULARITY.YEAR]: 12,
};

/** All kinds of value that a code has for the period that ends with a month. */
function describePeriod({ values, kind }: Series, month: number, length: number): Values {
  const sum = (end: number, count: number) => {
    const part = values.slice(Math.max(end + 1 - count, 0), end + 1);
    return part.reduce((total, value) => total + value, 0) / (kind === 'rate' ? part.length : 1);
  };
  if (kind === 'rate') return { [E.TOTAL]: round(sum(month, length)) };

  const addsUp = kind === 'flow' || kind === 'net';
  const sinceJanuary = (end: number) => (addsUp ? sum(end, (end % 12) + 1) : (values[end] as number));
  const inPeriod = (end: number) => (addsUp ? sum(end, length) : (values[end] as number) - (values[end - length] ?? 0));
  const inYear = (end: number) => (addsUp ? sum(end, 12) : (values[end] as number));
  const grow = (read: (end: number) => number, back: number) =>
    month >= back && kind !== 'net' ? round(read(month) / read(month - back) - 1) : undefined;
  return {
    [E.TOTAL]: round(sinceJanuary(month), 2),
    [E.TOTAL_Y2Y_GROWTH]: grow(sinceJanuary, 12),
    [E.TOTAL_C2C_GROWTH]: grow(sinceJanuary, length),
    [E.CHAIN]: round(inPeriod(month), 2),
    [E.CHAIN_Y2Y_GROWTH]: grow(inPeriod, 12),
    [E.CHAIN_C2C_GROWTH]: grow(inPeriod, length),
    [E.TTM]: round(inYear(month), 2),
    [E.TTM_Y2Y_GROWTH]: grow(inYear, 12),
    [E.TTM_C2C_GROWTH]: grow(inYear, length),
  };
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
  const shape = getShape(areaCode, type, code);
  if (shape && 'growthOf' in shape) {
    return getPeriods(areaCode, type, shape.growthOf, granularity).map(({ day, values }) => ({
      day,
      values: { [E.TOTAL]: values[E.TOTAL_Y2Y_GROWTH] },
    }));
  }
  const length = MONTHS[granularity];
  // Nobody measures the whole economy each month.
  const step = type === T.GDP ? 3 : 1;
  const last = getLastMonth();
  const series = length && getSeries(areaCode, type, code, last + 1, 12);
  if (!length || !series) return [];
  const isMissing = (month: number) => length === 1 && [GAPS[type], GAPS[code]].includes(last - month);
  return series.values.flatMap((_, month) =>
    (month + 1) % Math.max(length, step) || isMissing(month)
      ? []
      : [{ day: getMonthEnd(month), values: describePeriod(series, month, length) }],
  );
}

const FIRST_DECISION = toDay(1991, 4, 21);
/** How many days a decision holds, about. */
const DECISION_DAYS: Partial<Record<string, number>> = { [T.LOAN_PRIME_RATE]: 31, [T.MLF]: 31 };

/** The same days for all codes of a type, as they are decided together. */
function getDecisionDays(type: string): Day[] {
  const random = createRandom(`decisions ${type}`);
  const usual = DECISION_DAYS[type] ?? 240;
  const days: Day[] = [];
  for (let day = getToday() - 12; day > FIRST_DECISION; day -= Math.round(usual * (0.8 + random() * 0.4))) {
    days.unshift(isWeekday(day) ? day : day - 2);
  }
  return days;
}

const MOST_STEPS = 8;

/** All codes of a type are changed together; today's are the lowest ever. */
function getDecisions(type: string, { value, swing }: Shape): { day: Day; value: number }[] {
  const random = createRandom(`steps ${type}`);
  /** Monthly rates are mostly confirmed. */
  const changes = DECISION_DAYS[type] ? 0.15 : 0.9;
  let steps = 0;
  let direction = 1;
  return getDecisionDays(type)
    .reverse()
    .map((day) => {
      const decided = { day, value: round(value + steps * swing) };
      if (random() < 0.15) direction = -direction;
      if (random() < changes) steps = Math.min(MOST_STEPS, Math.max(0, steps + direction));
      return decided;
    })
    .reverse();
}

/** The plain values of a code, daily, monthly or as they were decided, oldest first. */
export function getPlainValues(areaCode: AreaCode, type: string, code: string): { day: Day; value: number }[] {
  const shape = getShape(areaCode, type, code);
  if (shape && 'kind' in shape && shape.kind === 'decision') return getDecisions(type, shape);
  if (shape && 'sum' in shape && type === T.MLF) {
    const parts = Object.keys(shape.sum).map((part) => getPlainValues(areaCode, type, part));
    return (parts[0] ?? []).map(({ day }, index) => ({
      day,
      value: parts.reduce((total, part) => total + (part[index]?.value ?? 0), 0),
    }));
  }
  if (!DAILY_TYPES.includes(type)) {
    const monthly = getSeries(areaCode, type, code, getLastMonth() + 1, 12)?.values ?? [];
    return monthly.map((value, month) => ({ day: getMonthEnd(month), value: round(value) }));
  }
  const [first, end] = [toDay(FIRST_YEAR, 1, 1), getToday()];
  const daily = getSeries(areaCode, type, code, end - first, 365)?.values;
  const { length, getDay } = getTradingDays(first, end - 1, areaCode);
  return Array.from({ length: daily ? length : 0 }, (_, index) => {
    const day = getDay(index);
    return { day, value: round(daily?.[day - first] ?? 0) };
  });
}
