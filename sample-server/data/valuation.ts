import { pick, range } from 'es-toolkit';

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

function getDensity(span: string, offered: string[]): string {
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
  metricsTypes?: Weighting[];
  leftMetricsNames: string[];
  rightMetricsNames: string[];
}

const INDUSTRY_MEDIAN = 'industry_median_value';

/** The valuation over a span; the values of an index or industry stand below the weighting by which its members count. */
export function getValuation(security: AnySecurity, query: ValuationQuery): Record<string, unknown> {
  const { leftMetricsNames: ratios, rightMetricsNames: others, metricsTypes: [weighting = 'mcw'] = [] } = query;
  const { granularities, granularity, start, count, readDays } = cutSpan(security, query.granularity);
  // The lines of the first day look back as far as the span is long.
  const history = readDays(2 * count, [...ratios, ...others]).map((row): PriceRow => {
    const weighted = Object.entries(row).map(([code, value]) => [
      code,
      WEIGHTED_CODES.includes(code) && value !== null ? weigh(security, code, value, weighting) : value,
    ]);
    return { day: row.day, ...Object.fromEntries(weighted) };
  });
  const rows = history.slice(history.length - count);
  const lines = ratios.map((code) => getQuantileLines(history, count, code));
  const industry = security.stockType === 'company' ? findIndustry(security) : undefined;
  const nest = (value: unknown) => (security.stockType === 'company' || value == null ? value : { [weighting]: value });
  const nestRatios = (read: (code: string, place: number) => unknown) =>
    Object.fromEntries(ratios.map((code, place) => [code, nest(read(code, place))]));
  return {
    granularities,
    granularity,
    priceMetricsList: rows.map((row, index) => ({
      date: toWireDate(row.day, security.areaCode),
      ...pick(row, others),
      ...(others.includes(INDUSTRY_MEDIAN) && {
        [INDUSTRY_MEDIAN]: industry && getMedians(industry, row.day, ratios),
      }),
      ...nestRatios((code) => row[code]),
      statistics: nestRatios((_, place) => lines[place]?.[index]),
    })),
    allStatisticsData: nestRatios((code) => summarise(rows, code)),
    // An index dates no reports.
    fsMetricsList: security.stockType === 'index' ? [] : getYearEnds(security, start),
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
    return index < firstIndex ? [] : [value == null ? undefined : window.getLines(value)];
  });
}

function summarise(rows: PriceRow[], code: string) {
  const values = rows.flatMap((row) => row[code] ?? []);
  const current = values.at(-1);
  return current === undefined ? undefined : new RankedValues(values).summarise(current);
}

function getMedians(industry: Industry, day: Day, codes: string[]): Record<string, number | null> {
  const row = findRow(industry, day, codes);
  const read = (code: string) => (row?.[code] == null ? null : weigh(industry, code, row[code], 'median'));
  return Object.fromEntries(codes.map((code) => [code, read(code)]));
}

const getYearEnds = ({ _id, areaCode }: AnySecurity, start: Day): object[] =>
  range(splitDay(start).year, splitDay(getToday()).year).map((year) => ({
    stockId: _id,
    date: toWireDate(toDay(year, 12, 31), areaCode),
    reportType: 'annual_report',
  }));
