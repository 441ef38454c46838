import { memoize, once, range } from 'es-toolkit';

import type { Day } from './calendar';
import { addMonths, getToday, splitDay, toDay } from './calendar';
import { getBusinessModel } from './business-models';
import type { Company } from './companies';
import { getMainShare } from './companies';
import { createRateReader } from './market-series';
import { createRandom, nextGaussian } from './random';

export interface ReportDay {
  /** The last day of the period. */
  day: Day;
  publishDay: Day;
  quarter: 1 | 2 | 3 | 4;
  year: number;
}

/** One quarter's figures in whole currency units; flows are of the quarter alone. */
export interface QuarterReport extends ReportDay {
  revenue: number;
  /** What it sold abroad. */
  exports: number;
  operatingCost: number;
  /** Net profit attributable to the parent's shareholders. */
  profit: number;
  deductedProfit: number;
  operatingCash: number;
  assets: number;
  equity: number;
  goodwill: number;
  /** Paid for the whole year; in the annual report only. */
  dividend: number;
  /** That of all amounts, and what it is worth in that of the share. */
  currency: string;
  exchangeRate: number;
  staff: number;
  shareholders: number;
}

/** What a security reports, oldest first. */
export interface Statements {
  days: ReportDay[];
  /** The quarters that end with a report, at most four. */
  getQuarters: (index: number) => QuarterReport[];
}

/** No company here is older. */
const FIRST_YEAR = 1996;

const PERIOD_ENDS = [
  { month: 3, date: 31, publishMonth: 4, publishDate: 28, publishYears: 0 },
  { month: 6, date: 30, publishMonth: 8, publishDate: 29, publishYears: 0 },
  { month: 9, date: 30, publishMonth: 10, publishDate: 29, publishYears: 0 },
  { month: 12, date: 31, publishMonth: 3, publishDate: 30, publishYears: 1 },
] as const;

/** So many days after a period companies say what profit they expect. */
export const FORECAST_DAYS = 14;

/** All reports, oldest first, from two years before the listing to the newest published one. */
export const getReports: (company: Company) => QuarterReport[] = memoize((company) => {
  if (company.quirk === 'no-data') return [];
  const main = getMainShare(company);
  if (main === company) return createReports(company);
  const getRate = createRateReader(main.currency, company.currency);
  return getReports(main).map((report) => ({ ...report, exchangeRate: getRate(report.day) }));
});

/** The last four quarters up to the report at this index. */
export const getYear = <T>(reports: readonly T[], index: number): T[] =>
  reports.slice(Math.max(0, index - 3), index + 1);

const getAllReportDays = once((): ReportDay[] =>
  range(FIRST_YEAR, splitDay(getToday()).year + 1).flatMap((year) =>
    PERIOD_ENDS.map((end, index) => ({
      day: toDay(year, end.month, end.date),
      publishDay: toDay(year + end.publishYears, end.publishMonth, end.publishDate),
      quarter: (index + 1) as QuarterReport['quarter'],
      year,
    })),
  ),
);

/** The quarters from a year on whose reports are out. */
export const getReportDays = (firstYear: number, lastDay: Day): ReportDay[] =>
  getAllReportDays().filter(({ year, publishDay }) => year >= firstYear && publishDay <= lastDay);

/** A company that changed its currency reported in yuan until a year ago. */
const getCurrency = ({ quirk, currency }: Company, day: Day): Pick<QuarterReport, 'currency' | 'exchangeRate'> =>
  quirk === 'new-currency' && day < addMonths(getToday(), -12)
    ? { currency: 'CNY', exchangeRate: 1.087 }
    : { currency, exchangeRate: 1 };

function createReports(company: Company): QuarterReport[] {
  const random = createRandom(`reports ${company._id}`);
  const lastDay = company.delistedDay ?? getToday();
  const firstYear = splitDay(company.startDay).year - 2;
  // Not all of them lose money in the same year, nor do those of one industry, whose ids are ten apart.
  const yearsSinceLoss = (1 + company._id + Math.floor(company._id / 10)) % 5;
  const lossYear = company.quirk === 'loss' ? splitDay(lastDay).year - yearsSinceLoss : undefined;
  let revenue = 2e8 * Math.exp(random() * 3);
  const { returnOnEquity, leverage, cost, exports, spread, ...usual } = getBusinessModel(company);
  const vary = (mean: number) => mean * (1 + (random() * 2 - 1) * spread);
  const margin = vary(usual.margin);
  const habits = createRandom(`costs ${company._id}`);
  const usualCost = cost * (0.85 + habits() * 0.3);
  const exported = exports * (0.8 + habits() * 0.4);
  const payout = company.quirk === 'no-dividend' ? 0 : vary(usual.payout);
  let equity = (revenue * 4 * margin) / returnOnEquity;
  /** It grows by what it keeps. */
  const growth = (returnOnEquity / 4) * (1 - payout);
  let shareholders = 18_000 + random() * 90_000;
  const reports: QuarterReport[] = [];
  let yearProfit = 0;
  for (const { day, publishDay, quarter, year } of getReportDays(firstYear, lastDay)) {
    revenue *= 1 + growth + nextGaussian(random) * 0.03;
    const season = [0.88, 1.02, 0.99, 1.11][quarter - 1] ?? 1;
    const quarterRevenue = Math.round(revenue * season);
    const profitability = year === lossYear ? -0.6 : 1 + nextGaussian(random) * 0.12;
    const profit = Math.round(quarterRevenue * margin * profitability);
    yearProfit = quarter === 1 ? profit : yearProfit + profit;
    const paidPart = payout * (1 + 0.15 * Math.sin(year * 2 + company._id));
    const dividend = quarter === 4 && yearProfit > 0 ? Math.round(yearProfit * paidPart) : 0;
    equity += profit - dividend;
    shareholders *= Math.exp(nextGaussian(random) * 0.07 - 0.004);
    reports.push({
      day,
      publishDay,
      quarter,
      year,
      revenue: quarterRevenue,
      exports: Math.round(quarterRevenue * exported),
      operatingCost: Math.round(quarterRevenue * usualCost * (0.98 + random() * 0.04)),
      profit,
      deductedProfit: Math.round(profit * (profit > 0 ? 0.93 : 1.08)),
      operatingCash: Math.round(profit * (0.7 + random() * 0.8)),
      assets: Math.round(equity * leverage * (1 + 0.06 * Math.sin((year * 4 + quarter) / 6 + company._id))),
      equity: Math.round(equity),
      goodwill: Math.round(equity * 0.04),
      dividend,
      ...getCurrency(company, day),
      staff: Math.round((revenue * 4) / 1.6e6 / 1.05 ** (year - 2010)) + 40,
      shareholders: Math.round(shareholders),
    });
  }
  // Who reports twice a year tells the newest quarter later.
  if (company.quirk === 'half-yearly' && (reports.at(-1)?.quarter ?? 0) % 2) reports.pop();
  return reports;
}
