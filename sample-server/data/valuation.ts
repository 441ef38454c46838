import type { Day } from './calendar';
import { addMonths, getToday, sampleSeries, splitDay, toDay, toWireDate } from './calendar';
import type { Industry } from './industries';
import { findIndustry } from './industries';
import type { PriceRow } from './PriceRow';
import { findRow, getPriceTable } from './price-series';
import { readRow } from './PriceTable';
import type { AnySecurity } from './securities';
import { RankedValues } from './statistics';
import type { Weighting } from './weightings';
import { weigh, WEIGHTED_CODES } from './weightings';

const SPAN_YEARS: Record<string, number> = { y20: 20, y10: 10, y5: 5, y3: 3, y1: 1 };
const FROM_START = 'fs';

/** The spans that the listing is long enough for, longest first. */
function getOfferedSpans(security: AnySecurity): string[] {
  const today = getToday();
  const spans = Object.entries(SPAN_YEARS).filter(([, years]) => addMonths(today, -12 * years) > security.startDay);
  return [FROM_START, ...spans.map(([span]) => span)];
}

function getDensity(span: string, offered: string[]): Parameters<typeof sampleSeries>[2] {
  if (span === 'y10' || span === 'y20') return 'week';
  if (span !== FROM_START) return 'day';
  return offered.includes('y20') ? 'month' : offered.includes('y5') ? 'week' : 'day';
}

/** The days of a span, as densely as its statistics count them, also with those before it. */
function cutSpan(security: AnySecurity, span: string, daysAgo = 0) {
  const table = getPriceTable(security);
  const granularities = getOfferedSpans(security);
  const granularity = granularities.includes(span) ? span : FROM_START;
  const years = SPAN_YEARS[granularity];
  const start = years ? addMonths(getToday(), -12 * years) : security.startDay;
  const places = Array.from({ length: table.length - daysAgo }, (_, index) => index);
  const history = sampleSeries(places, table.getDay, getDensity(granularity, granularities));
  const count = history.filter((index) => table.getDay(index) >= start).length;
  const readDays = (length: number, codes: readonly string[]) =>
    history.slice(Math.max(0, history.length - length)).map((index) => readRow(table, index, codes));
  return { granularities, granularity, start, count, readDays };
}

/** Where the newest values of some codes stand among those of a span, or where those of some trading days ago stood. */
export function getSpanStatistics(security: AnySecurity, span: string, codes: readonly string[], daysAgo = 0) {
  const { count, readDays } = cutSpan(security, span, daysAgo);
  const rows = readDays(count, codes);
  return Object.fromEntries(codes.map((code) => [code, summarise(rows, code)]));
}

interface ValuationQuery {
  granularity: string;
  leftMetricsNames: string[];
  rightMetricsNames: string[];
}

const INDUSTRY_MEDIAN = 'industry_median_value';

/** The valuation over a span; the members of an index or industry count by a weighting. */
export function getValuation(
  security: AnySecurity,
  { leftMetricsNames, rightMetricsNames, granularity: span }: ValuationQuery,
  weighting: Weighting = 'mcw',
): Record<string, unknown> {
  const { granularities, granularity, start, count, readDays } = cutSpan(security, span);
  const weighRow = (row: PriceRow): PriceRow => {
    const ratios = Object.entries(row).filter(([code, value]) => WEIGHTED_CODES.includes(code) && value !== null);
    const weighted = ratios.map(([code, value]) => [code, weigh(security, code, Number(value), weighting)]);
    return { ...row, ...Object.fromEntries(weighted) };
  };
  // The lines of the first day look back as far as the span is long.
  const history = readDays(2 * count, [...leftMetricsNames, ...rightMetricsNames]).map(weighRow);
  const rows = history.slice(history.length - count);
  const lines = Object.fromEntries(leftMetricsNames.map((code) => [code, getQuantileLines(history, count, code)]));
  const industry = security.stockType === 'company' ? findIndustry(security) : undefined;
  const priceMetricsList = rows.map((row, index) => {
    const read = (code: string) => [
      code,
      code === INDUSTRY_MEDIAN ? getIndustryMedians(industry, row.day, leftMetricsNames) : row[code],
    ];
    const statistics = leftMetricsNames.flatMap((code) => {
      const line = lines[code]?.[index];
      return line ? [[code, line]] : [];
    });
    return {
      date: toWireDate(row.day, security.areaCode),
      ...Object.fromEntries([...leftMetricsNames, ...rightMetricsNames].map(read)),
      statistics: Object.fromEntries(statistics),
    };
  });

  const allStatisticsData = Object.fromEntries(
    leftMetricsNames.flatMap((code) => {
      const summary = summarise(rows, code);
      return summary ? [[code, summary]] : [];
    }),
  );

  return {
    granularities,
    granularity,
    priceMetricsList,
    allStatisticsData,
    priceMetricsInfluencesList: [],
    fsMetricsList: createYearEnds(security, start, getToday()),
  };
}

/** The lines of each of the last `count` days: the quantiles of as many days up to and including it. */
function getQuantileLines(history: PriceRow[], count: number, code: string) {
  const window = new RankedValues();
  const firstIndex = history.length - count;
  return history.flatMap((row, index) => {
    const [value, leaving] = [row[code], history[index - count]?.[code]];
    if (value != null) window.add(value);
    if (leaving != null) window.remove(leaving);
    if (index < firstIndex) return [];
    return [value == null ? undefined : window.getLines(value)];
  });
}

function summarise(rows: PriceRow[], code: string) {
  const values = rows.flatMap((row) => row[code] ?? []);
  const current = values[values.length - 1];
  if (current === undefined) return undefined;
  return new RankedValues(values).summarise(current);
}

function getIndustryMedians(industry: Industry | undefined, day: Day, codes: string[]): Record<string, number | null> {
  const row = industry && findRow(industry, day, codes);
  return Object.fromEntries(
    codes.map((code) => {
      const value = row?.[code];
      return [code, industry && value != null ? weigh(industry, code, value, 'median') : null];
    }),
  );
}

function createYearEnds(security: AnySecurity, start: Day, end: Day): Record<string, unknown>[] {
  const [first, last] = [splitDay(start).year, splitDay(end).year];
  return Array.from({ length: last - first }, (_, index) => ({
    stockId: security._id,
    date: toWireDate(toDay(first + index, 12, 31), security.areaCode),
    reportType: 'annual_report',
  }));
}
