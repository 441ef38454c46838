import { memoize, once } from 'es-toolkit';

import type { AreaCode } from '@/constants';

import type { Day } from './calendar';
import { getWeekdayNumber } from './calendar';
import { getBusinessModel } from './business-models';
import { countShares, getCapitalHistory } from './capital-history';
import type { Company } from './companies';
import { getMainShare } from './companies';
import { pickWildIndices } from './event-indices';
import type { TradingDays } from './PriceTable';
import { keepAll, keepLast } from './PriceTable';
import { createNoise, createWander, round } from './random';
import { getReports } from './reports';
import { createFinder } from './series';
import type { Figures } from './statement-figures';
import { getYearFigures } from './statement-figures';

interface Step {
  day: Day;
  factor: number;
}

/** Reads a factor that stays the same from one step to the next. */
function followSteps(steps: Step[]): (day: Day) => number {
  const find = createFinder(steps);
  return (day) => steps[find(day)]?.factor ?? 1;
}

/** Reads how many shares one share of the first day has become. */
export function followSplits(company: Company): (day: Day) => number {
  let factor = 1;
  return followSteps(
    getCapitalHistory(company)
      .states.filter(({ kind }) => kind === 'transfer')
      .map(({ day, total, added }) => ({ day, factor: (factor *= total / (total - added)) })),
  );
}

/** What investors pay for a company abroad, next to its price on the mainland. */
const FOREIGN_PRICE = 0.7;

function createForeignPart(company: Company): (index: number) => number {
  const wander = createWander(`abroad ${company._id}`);
  return (index) => FOREIGN_PRICE * Math.exp(wander(index) * 0.005);
}

/** The market takes so long to believe a report. */
const REPORT_DAYS = 60;

/** In a bad year it still expects such a part of what is usual. */
const LOWEST_HOPE = 0.7;

/** What moves all shares of an area at once, by the number of the weekday. */
const getMood = memoize((areaCode: AreaCode) => keepAll(createWander(`mood ${areaCode}`)));

/** The price of a share: what the company earns with it, at a multiple that wanders with its market and by itself. */
export function createPrices(company: Company, days: TradingDays): (index: number) => number {
  const reports = getReports(company);
  const findReport = createFinder(reports.map(({ publishDay }) => ({ day: publishDay })));
  const getSplit = followSplits(company);
  const { multiple, returnOnEquity } = getBusinessModel(company);
  const main = getMainShare(company);
  const [mood, wander] = [getMood(company.areaCode), createWander(`prices ${main._id}`)];
  const getPart = main === company ? () => 1 : createForeignPart(company);
  /** By report, for a share of the first day. */
  const getEarnings = keepAll((report) => {
    const { profit, equity, exchangeRate, publishDay } = getYearFigures(reports, report) as Figures;
    const earned = Math.max(profit, equity * returnOnEquity * LOWEST_HOPE) * exchangeRate;
    return (earned * getSplit(publishDay)) / countShares(company, publishDay);
  });
  const getOrdinary = keepLast((index) => {
    const day = days.getDay(index);
    const report = Math.max(0, findReport(day));
    const [before, now] = [getEarnings(Math.max(0, report - 1)), getEarnings(report)];
    const believed = Math.min(1, (day - (reports[report]?.publishDay ?? day)) / REPORT_DAYS);
    const earned = before + (now - before) * believed;
    const number = getWeekdayNumber(day);
    return earned * multiple * Math.exp(mood(number) * 0.011 + wander(number) * 0.014) * getPart(index);
  });
  const getLeap = createLeaps(company, days.length, getOrdinary);
  return keepAll((index) => round((getOrdinary(index) * getLeap(index)) / getSplit(days.getDay(index)), 2) || 0.01);
}

/** The price calms down so many days after a leap. */
const LEAP_DAYS = 3;

/** How far a share stands above its ordinary price, or below it, after a day on which it moved by 7 to 9 percent. */
function createLeaps(company: Company, length: number, getPrice: (index: number) => number): (index: number) => number {
  const noise = createNoise(`leaps ${company._id}`);
  /** How many days ago the price leapt, counted from 1. */
  const getPast = once(() => {
    const past = new Uint8Array(length);
    for (const start of pickWildIndices(company, length)) {
      if (start) for (let day = 0; day < LEAP_DAYS; day++) past[start + day] = day + 1;
    }
    return past;
  });
  const getLeap = (index: number): number => {
    const past = getPast()[index];
    if (!past) return 1;
    const start = index + 1 - past;
    const change = (0.076 + noise(2 * start) * 0.012) * (noise(2 * start + 1) < 0.55 ? 1 : -1);
    const leap = (getPrice(start - 1) * getLeap(start - 1) * (1 + change)) / getPrice(start) - 1;
    return 1 + leap * (1 - (index - start) / LEAP_DAYS);
  };
  return getLeap;
}

/** Reads what one share of the first day has become, with all that was paid on it. */
export function followAdjustments(
  company: Company,
  days: TradingDays,
  getPrice: (index: number) => number,
): (day: Day) => number {
  const getSplit = followSplits(company);
  let factor = 1;
  const steps = getCapitalHistory(company).dividends.flatMap(({ exDay, perShare, exchangeRate }) => {
    // Another market may be closed on that day.
    const index = exDay ? days.findIndex(exDay - 1) + 1 : 0;
    if (!exDay || index < 1 || index >= days.length) return [];
    const previous = getPrice(index - 1);
    const split = getSplit(exDay) / getSplit(exDay - 1);
    factor *= (previous * split) / Math.max(previous - perShare * exchangeRate, previous / 2);
    return [{ day: exDay, factor }];
  });
  return followSteps(steps);
}
