import type { AreaCode } from '@/constants';
import { EXPRESSION_CALCULATE_TYPE, GRANULARITY, MACRO_DATA_TYPE, MACRO_METRICS_NAME } from '@/constants';

import type { Day } from './calendar';
import { addMonths, getToday, isWeekday, splitDay, toDay } from './calendar';
import { createRandom, nextGaussian, round } from './random';

/**
 * "rate": fractions that swing around a mean. "level": what stands at the end of a period, such as a balance or a
 * price. "flow": amounts that add up over the year. Levels and monthly amounts are those of today.
 */
interface Shape {
  kind: 'rate' | 'level' | 'flow';
  value: number;
  /** Of a year. */
  growth?: number;
  /** Usual distance from the mean or, as a fraction, from the trend. */
  swing: number;
}

const rate = (value: number, swing: number): Shape => ({ kind: 'rate', value, swing });
const level = (value: number, growth: number, swing = 0.02): Shape => ({ kind: 'level', value, growth, swing });
const flow = (value: number, growth: number, swing = 0.04): Shape => ({ kind: 'flow', value, growth, swing });

const T = MACRO_DATA_TYPE;
const TYPE_SHAPES: Partial<Record<string, Shape>> = {
  [T.MONTHLY_CREDIT_SECURITIES_ACCOUNT]: level(7e6, 0.07),
  [T.MONTHLY_STAMP_DUTY]: flow(9e9, 0.05, 0.3),
  [T.NATIONAL_DEBT]: rate(0.028, 0.006),
  [T.CERTIFICATES_OF_DEPOSIT]: rate(0.025, 0.005),
  [T.GDP]: flow(1.1e13, 0.07),
  [T.POPULATION]: level(1.41e9, 0.004, 0.001),
  [T.FOREIGN_TRADE]: flow(3.5e12, 0.06),
  [T.MONEY_SUPPLY]: level(3e14, 0.09, 0.005),
  [T.SOCIAL_FINANCING]: flow(2.8e12, 0.06, 0.2),
  [T.PRICE_INDEX]: rate(0.02, 0.012),
  [T.ENERGY]: flow(4e8, 0.04),
  [T.DOMESTIC_TRADE]: flow(4e12, 0.07),
  [T.DOMESTIC_DEBT_SECURITIES]: level(1.6e14, 0.11),
  [T.INVESTMENT_IN_FIXED_ASSETS]: flow(4.2e12, 0.06),
  [T.REAL_ESTATE]: flow(8e11, 0.05),
  [T.TRAFFIC_TRANSPORTATION]: flow(4.6e9, 0.04),
  [T.AUTHORITY_BALANCE_SHEET]: level(4.5e13, 0.06),
  [T.GOLD_PRICE]: level(2600, 0.07, 0.08),
  [T.SILVER_PRICE]: level(29, 0.05, 0.12),
  [T.PLATINUM_PRICE]: level(980, 0.01, 0.1),
  [T.PETROLEUM]: level(8e8, 0.01),
  [T.NATURAL_GAS]: level(3.1, 0.01, 0.25),
  [T.CURDE_OIL]: level(75, 0.02, 0.2),
  [T.FINANCE]: flow(1.9e12, 0.07),
  [T.INTEREST_RATES]: rate(0.033, 0.012),
  [T.LOANS_INTEREST_RATES]: rate(0.045, 0.007),
  [T.REQUIRED_RESERVES]: rate(0.1, 0.03),
  [T.LOAN_PRIME_RATE]: rate(0.036, 0.003),
  [T.LEVERAGE_RATIO]: rate(0.65, 0.08),
  [T.MLF]: rate(0.027, 0.003),
  [T.SHIBOR]: rate(0.022, 0.005),
  [T.NON_FERROUS_METALS]: level(8800, 0.03, 0.12),
  [T.FOREGIN_ASSETS]: level(2.3e13, 0.02),
  [T.RMB_LOANS]: level(2.5e14, 0.1, 0.004),
  [T.RMB_DEPOSITS]: level(3e14, 0.09, 0.004),
  [T.FIXING_REPO_RATE]: rate(0.021, 0.004),
  [T.BOP_USD]: flow(4e10, 0.05, 0.3),
  [T.INDUSTRY]: flow(1.1e13, 0.06),
  [T.OFFICIAL_RESERVE_ASSETS]: level(3.4e12, 0.02),
  [T.UNEMPLOYMENT_RATE]: rate(0.052, 0.011),
};

const M = MACRO_METRICS_NAME;
const CODE_SHAPES: Partial<Record<string, Shape>> = {
  [M.INDUSTRIAL_PRODUCT_PRICE_INDEX]: rate(0.008, 0.034),
  [M.INDUSTRIAL_PRODUCER_PURCHASE_PRICE_INDEX]: rate(0.01, 0.045),
  [M.CORE_CONSUMER_PRICE_INDEX]: rate(0.013, 0.005),
  [M.MANUFACTURING_INDUSTRY_PMI]: rate(0.502, 0.009),
  [M.NON_MANUFACTURING_INDUSTRY_PMI]: rate(0.528, 0.013),
  [M.COMPOSITE_PMI]: rate(0.517, 0.011),
  [M.HOUSEHOLD_CONSUMPTION_LEVEL]: flow(3400, 0.08, 0.01),
  [M.CPIAUCSL]: level(318, 0.028, 0.004),
  [M.PPIFIS]: level(147, 0.026, 0.008),
};

/** Of which single days are known. */
const DAILY_TYPES: readonly string[] = [
  T.NATIONAL_DEBT,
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
const DEFAULT_SHAPE = flow(1e12, 0.06);

export type Values = Partial<Record<string, number>>;

const getMonthEnd = (month: number): Day => addMonths(toDay(FIRST_YEAR, 1, 1), month + 1) - 1;

/** Months since the first one of which figures are out. */
function getLastMonth(): number {
  const { year, month } = splitDay(getToday() - PUBLICATION_DAYS);
  return (year - FIRST_YEAR) * 12 + month - 2;
}

/** Values that wander and return; the newest belongs to the last step. */
function createValues(seed: string, steps: number, stepsPerYear: number, type: string, code: string): number[] {
  const { kind, value, growth = 0, swing } = CODE_SHAPES[code] ?? TYPE_SHAPES[type] ?? DEFAULT_SHAPE;
  const random = createRandom(seed);
  const memory = Math.exp(-0.6 / stepsPerYear);
  let deviation = 0;
  return Array.from({ length: steps }, (_, index) => {
    deviation = memory * deviation + Math.sqrt(1 - memory ** 2) * nextGaussian(random);
    if (kind === 'rate') return Math.max(value + swing * deviation, Math.min(0.0005, value - 3 * swing));
    return value * (1 + growth) ** ((index + 1 - steps) / stepsPerYear) * Math.exp(swing * deviation);
  });
}

const series = new Map<string, number[]>();

function getSeries(areaCode: AreaCode, type: string, code: string, steps: number, stepsPerYear: number): number[] {
  const seed = [areaCode, type, code, steps, stepsPerYear].join();
  const values = series.get(seed) ?? createValues(seed, steps, stepsPerYear, type, code);
  series.set(seed, values);
  return values;
}

const E = EXPRESSION_CALCULATE_TYPE;
const MONTHS: Partial<Record<string, number>> = {
  [GRANULARITY.MONTH]: 1,
  [GRANULARITY.QUARTER]: 3,
  [GRANULARITY.HALF_YEAR]: 6,
  [GRANULARITY.YEAR]: 12,
};

/** All kinds of value that a code has for the period that ends with a month. */
function describePeriod(values: number[], kind: Shape['kind'], month: number, length: number): Values {
  const sum = (end: number, count: number) => {
    const part = values.slice(Math.max(end + 1 - count, 0), end + 1);
    return part.reduce((total, value) => total + value, 0) / (kind === 'rate' ? part.length : 1);
  };
  if (kind === 'rate') return { [E.TOTAL]: round(sum(month, length)) };

  const sinceJanuary = (end: number) => (kind === 'flow' ? sum(end, (end % 12) + 1) : (values[end] as number));
  const inPeriod = (end: number) =>
    kind === 'flow' ? sum(end, length) : (values[end] as number) - (values[end - length] ?? 0);
  const inYear = (end: number) => (kind === 'flow' ? sum(end, 12) : (values[end] as number));
  const grow = (read: (end: number) => number, back: number) =>
    month >= back ? round(read(month) / read(month - back) - 1) : undefined;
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

/** What a code was worth in each year, quarter or month, oldest first. */
export function getPeriods(
  areaCode: AreaCode,
  type: string,
  code: string,
  granularity: string,
): { day: Day; values: Values }[] {
  const length = MONTHS[granularity];
  if (!length) return [];
  const last = getLastMonth();
  const { kind } = CODE_SHAPES[code] ?? TYPE_SHAPES[type] ?? DEFAULT_SHAPE;
  const values = getSeries(areaCode, type, code, last + 1, 12);
  return values.flatMap((_, month) =>
    (month + 1) % length ? [] : [{ day: getMonthEnd(month), values: describePeriod(values, kind, month, length) }],
  );
}

/** The plain values of a code, daily or monthly, oldest first. */
export function getPlainValues(areaCode: AreaCode, type: string, code: string): { day: Day; value: number }[] {
  const first = toDay(FIRST_YEAR, 1, 1);
  const isDaily = DAILY_TYPES.includes(type);
  const steps = isDaily ? getToday() - first : getLastMonth() + 1;
  return getSeries(areaCode, type, code, steps, isDaily ? 365 : 12).flatMap((value, index) => {
    const day = isDaily ? first + index : getMonthEnd(index);
    return isDaily && !isWeekday(day) ? [] : [{ day, value: round(value) }];
  });
}
