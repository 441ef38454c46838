import type { StockRecord } from '@/api/types';
import type { ChartDataPoint } from '@/charts/core/types';
import type { FsMetricsRow } from '@/charts/fsMetricsRows';
import type { PriceMetricsRow } from '@/charts/getPriceMetricsChartConfig';
import type { ReportType } from '@/constants';
import { CONSOLIDATION_TYPE, REPORT_TYPE } from '@/constants';
import { AreaTimeUtil } from '@/utils/AreaTimeUtil';

const DAY_MS = 86_400_000;
/** The samples never change, so that pictures of them can be compared. */
const END = AreaTimeUtil.parseToAreaTime('2025-06-06', 'cn').valueOf();

export const company = {
  _id: 600001,
  stockType: 'company',
  areaCode: 'cn',
  market: 'a',
  exchange: 'sh',
  stockCode: '600001',
  tickerId: 600001,
  name: '东川机械',
  currency: 'CNY',
  fsTableType: 'non_financial',
} as StockRecord;

export const industry = { ...company, _id: 2, name: '机械', stockType: 'industry', source: 'sw_2021' } as StockRecord;

/** Numbers between -1 and 1 that look random. */
const createNoise = (seed: number) => (index: number) => {
  const value = Math.sin(index * 12.9898 + seed * 78.233) * 43758.5453;
  return 2 * (value - Math.floor(value)) - 1;
};

export function getWalk(length: number, start: number, volatility = 0.02, seed = 1): number[] {
  const noise = createNoise(seed);
  let value = start;
  return Array.from({ length }, (_, index) => (value *= 1 + noise(index) * volatility));
}

const getDates = (length: number, stepDays: number): Date[] =>
  Array.from({ length }, (_, index) => new Date(END - (length - 1 - index) * stepDays * DAY_MS));

export function getPoints(length: number, stepDays: number, start: number, seed = 1): ChartDataPoint[] {
  const values = getWalk(length, start, 0.02, seed);
  return getDates(length, stepDays).map((x, index) => ({ x, y: values[index] }));
}

type Adapt = (value: number, index: number) => number | null;

/** Weekly rows of PE-TTM and price. */
export function getValuation(length = 520, adapt: Adapt = (value) => value): PriceMetricsRow[] {
  const [ratios, prices] = [getWalk(length, 22, 0.05), getWalk(length, 18, 0.04, 2)];
  const dates = getDates(length, 7);
  return ratios.map((ratio, index) => ({
    date: dates[index] as Date,
    pe_ttm: adapt(ratio, index),
    zov_fc_rights: prices[index],
    industry_median_value: { pe_ttm: ratio * 0.8 + 6 },
    statistics: { pe_ttm: { q8v: 30 + index / 100, q5v: 22 + index / 200, q2v: 16, cvpos: 0.64 } },
  }));
}

const QUARTERS: readonly (readonly [end: string, type: ReportType, share: number])[] = [
  ['03-31', REPORT_TYPE.FIRST_QUARTERLY_REPORT, 0.22],
  ['06-30', REPORT_TYPE.INTERIM_REPORT, 0.48],
  ['09-30', REPORT_TYPE.THIRD_QUARTERLY_REPORT, 0.73],
  ['12-31', REPORT_TYPE.ANNUAL_REPORT, 1],
];

interface ReportSample {
  stock?: StockRecord;
  years?: number;
  seed?: number;
  ownerType?: string;
  /** The currency of the reports of a year. */
  getCurrency?: (year: number) => string;
}

/** Quarterly reports with the year's revenue so far. */
export function getReports(sample: ReportSample = {}): FsMetricsRow[] {
  const { stock = company, years = 6, seed = 1, ownerType = CONSOLIDATION_TYPE.CONSOLIDATED, getCurrency } = sample;
  const noise = createNoise(seed);
  return Array.from({ length: years * 4 }, (_, index) => {
    const year = 2025 - years + Math.floor(index / 4);
    const [end, reportType, share] = QUARTERS[index % 4] as (typeof QUARTERS)[number];
    const currency = getCurrency?.(year) ?? 'CNY';
    const exchangeRate = currency === 'CNY' ? 1 : 0.9;
    const total = 4e8 * 1.12 ** (index / 4) * (1 + noise(index) / 8) * share;
    const growth = 0.1 + noise(index + 50) / 4;
    const converted = { t: total * exchangeRate, c: total / 3, ttm: total * 1.3 };
    const values = { ...converted, t_o: total, c_o: total / 3, ttm_o: total * 1.3, t_y2y: growth, c_y2y: growth * 1.4 };
    const q = { ps: { toi: values } };
    return {
      stockId: stock._id,
      ownerType,
      date: AreaTimeUtil.parseToAreaTime(`${year}-${end}`, 'cn').toDate(),
      reportType,
      currency,
      exchangeRate,
      ...(stock.stockType === 'industry' ? { metrics: { ew: { q } } } : { q }),
    };
  });
}
