import { memoize, sumBy } from 'es-toolkit';

import { getToday, splitDay } from './calendar';
import type { Company } from './companies';
import { getConstituentsOn } from './constituent-history';
import type { StockIndex } from './indices';
import type { Industry } from './industries';
import { getLastRate } from './market-series';
import { getPriceTable } from './price-series';
import type { QuarterReport, ReportDay, Statements } from './reports';
import { getReportDays, getReports, getYear } from './reports';
import { FLOWS } from './statement-figures';

const AMOUNTS = [...FLOWS, 'assets', 'equity', 'goodwill'] as const;
const COUNTS = ['staff', 'shareholders'] as const;

type Sums = Record<(typeof AMOUNTS | typeof COUNTS)[number], number>;

/** The reports of a company follow one another without a gap. */
function findReport(company: Company, { year, quarter }: ReportDay): QuarterReport | undefined {
  const reports = getReports(company);
  return reports[(year - (reports[0]?.year ?? 0)) * 4 + quarter - 1];
}

/** What some companies report for a quarter, in the currency of the index or industry. */
function addUp(collection: StockIndex | Industry, members: Company[], reportDay: ReportDay): QuarterReport {
  const { currency } = collection;
  const scale = (collection.stockType === 'index' && collection.marketScale) || 1;
  const reports = members.flatMap((company) => {
    const report = company.startDay <= reportDay.day && findReport(company, reportDay);
    return report ? [{ report, rate: report.exchangeRate * getLastRate(company.currency, currency) }] : [];
  });
  const sumAmount = (field: (typeof AMOUNTS)[number]) => sumBy(reports, ({ report, rate }) => report[field] * rate);
  const sumCount = (field: (typeof COUNTS)[number]) => sumBy(reports, ({ report }) => report[field]);
  const sums = Object.fromEntries([
    ...AMOUNTS.map((field) => [field, Math.round(scale * sumAmount(field))]),
    ...COUNTS.map((field) => [field, Math.round(scale * sumCount(field))]),
  ]) as Sums;
  return { ...reportDay, ...sums, currency, exchangeRate: 1 };
}

/** The members report together: those that an index or industry had then, for the newest half-year those of today. */
export function getCollectionStatements(collection: StockIndex | Industry): Statements {
  const { findIndex } = getPriceTable(collection);
  const today = getToday();
  const days = getReportDays(splitDay(collection.startDay).year, today).filter(({ day }) => findIndex(day) >= 0);
  const getSums = memoize((members: Company[]) =>
    memoize((reportDay: ReportDay) => addUp(collection, members, reportDay)),
  );
  return {
    days,
    getQuarters: (index) => {
      const day = (index < days.length - 2 && days[index]?.day) || today;
      return getYear(days, index).map(getSums(getConstituentsOn(collection, day)));
    },
  };
}
