import type { Day } from './calendar';
import { addMonths, getToday, sampleSeries, splitDay, toDay, toWireDate } from './calendar';
import type { Company } from './companies';
import type { PriceRow } from './price-series';
import { getPriceSeries } from './price-series';
import { round } from './random';
import { RankedValues } from './statistics';

const SPAN_YEARS: Record<string, number> = { y20: 20, y10: 10, y5: 5, y3: 3, y1: 1 };
const FROM_START = 'fs';

/** The spans that the listing is long enough for, longest first. */
function getOfferedSpans(company: Company): string[] {
  const today = getToday();
  const spans = Object.entries(SPAN_YEARS).filter(([, years]) => addMonths(today, -12 * years) > company.ipoDay);
  return [FROM_START, ...spans.map(([span]) => span)];
}

function sampleSpan(rows: PriceRow[], span: string, offered: string[]): PriceRow[] {
  const getDay = (row: PriceRow) => row.day;
  if (span === 'y10' || span === 'y20') return sampleSeries(rows, getDay, 'week');
  if (span !== FROM_START) return rows;
  if (offered.includes('y20')) return sampleSeries(rows, getDay, 'month');
  return offered.includes('y5') ? sampleSeries(rows, getDay, 'week') : rows;
}

interface ValuationQuery {
  granularity: string;
  leftMetricsNames: string[];
  rightMetricsNames: string[];
}

const INDUSTRY_MEDIAN = 'industry_median_value';

export function getValuation(company: Company, query: ValuationQuery): Record<string, unknown> {
  const { leftMetricsNames, rightMetricsNames } = query;
  const granularities = getOfferedSpans(company);
  const granularity = granularities.includes(query.granularity) ? query.granularity : FROM_START;
  const today = getToday();
  const years = SPAN_YEARS[granularity];
  const start: Day = years ? addMonths(today, -12 * years) : company.ipoDay;
  const rows = sampleSpan(
    getPriceSeries(company).filter(({ day }) => day >= start),
    granularity,
    granularities,
  );

  const ranked = new Map(leftMetricsNames.map((code) => [code, new RankedValues()]));
  const priceMetricsList = rows.map((row) => {
    const statistics: Record<string, unknown> = {};
    for (const [code, values] of ranked) {
      const value = row[code];
      if (value == null) continue;
      values.add(value);
      statistics[code] = values.getLines(value);
    }
    const read = (code: string) => [code, code === INDUSTRY_MEDIAN ? getIndustryMedians(row, leftMetricsNames) : row[code]];
    return {
      date: toWireDate(row.day, company.areaCode),
      ...Object.fromEntries([...leftMetricsNames, ...rightMetricsNames].map(read)),
      statistics,
    };
  });

  const allStatisticsData = Object.fromEntries(
    [...ranked].flatMap(([code, values]) => {
      const current = [...rows].reverse().find((row) => row[code] != null)?.[code];
      return current == null ? [] : [[code, values.summarise(current)]];
    }),
  );

  return {
    granularities,
    granularity,
    priceMetricsList,
    allStatisticsData,
    priceMetricsInfluencesList: [],
    fsMetricsList: createYearEnds(company, start, today),
  };
}

/** The industry moves like the company, only calmer. */
function getIndustryMedians(row: PriceRow, codes: string[]): Record<string, number | null> {
  return Object.fromEntries(
    codes.map((code) => {
      const value = row[code];
      return [code, value == null ? null : round(Math.abs(value) ** 0.8 * 1.6)];
    }),
  );
}

function createYearEnds(company: Company, start: Day, end: Day): Record<string, unknown>[] {
  const [first, last] = [splitDay(start).year, splitDay(end).year];
  return Array.from({ length: last - first }, (_, index) => ({
    stockId: company._id,
    date: toWireDate(toDay(first + index, 12, 31), company.areaCode),
    reportType: 'annual_report',
  }));
}
