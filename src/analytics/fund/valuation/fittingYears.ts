import type { AreaCode } from '@/constants';
import { AreaTimeUtil } from '@/utils/AreaTimeUtil';
import { StatisticsUtil } from '@/utils/StatisticsUtil';

import type { FundRecord, IndexRecord } from './fittingRecords';

export interface FittingYear {
  year: number;
  /** The fund's last date in that year. */
  date: Date;
  priceChange: number;
  yieldRate?: number;
  totalReturn?: number;
  trackingDifference: number;
  trackingError?: number;
}

export interface FittingReport {
  /** Newest first. */
  years: FittingYear[];
  annualYieldReturnDifference?: number;
  annualTotalReturnDifference?: number;
}

function groupByYear<T extends { date: Date }>(records: readonly T[], areaCode: AreaCode): Map<number, T[]> {
  const years = new Map<number, T[]>();
  for (const record of records) {
    const year = AreaTimeUtil.toAreaTime(record.date, areaCode).year();
    const list = years.get(year);
    if (list) list.push(record);
    else years.set(year, [record]);
  }
  return years;
}

const getLast = <T>(list: readonly T[] | undefined): T | undefined => list?.[list.length - 1];
const getNetValue = ({ zov_nv_fc }: FundRecord): number => Number(zov_nv_fc ?? NaN);
const getIndexValue = ({ r_cp, cp, ip }: IndexRecord): number => r_cp || cp || ip || NaN;

/** The change of one value between two records; none where the later one lacks it. */
function getChange(last: IndexRecord, base: IndexRecord, code: 'cp' | 'r_cp' | 'ip'): number | undefined {
  const value = last[code];
  return value ? value / Number(base[code] ?? NaN) - 1 : undefined;
}

/** How far the days of a year spread in which fund and index went apart. */
function getTrackingError(
  funds: readonly FundRecord[],
  fundBase: FundRecord,
  indices: readonly IndexRecord[],
  indexBase: IndexRecord,
): number | undefined {
  const indexByTime = new Map(indices.map((record) => [record.date.getTime(), record]));
  const differences = funds.flatMap((record) => {
    const index = indexByTime.get(record.date.getTime());
    if (!index) return [];
    return getNetValue(record) / getNetValue(fundBase) - getIndexValue(index) / getIndexValue(indexBase);
  });
  return differences.length ? StatisticsUtil.getStandardDeviation(differences) : undefined;
}

/** The difference of two growths, for one year. */
function getAnnualDifference(years: readonly FittingYear[], code: 'yieldRate' | 'totalReturn', count: number): number {
  const multiply = (getRate: (year: FittingYear) => number | undefined) =>
    years.reduce((product, year) => product * (1 + (getRate(year) ?? NaN)), 1);
  return StatisticsUtil.getCagr(
    1,
    multiply(({ priceChange }) => priceChange) - multiply((year) => year[code]) + 1,
    count,
  );
}

/** How closely a fund followed its index in each year since a date; both lists are oldest first. */
export function getFittingReport(
  fundList: readonly FundRecord[],
  indexList: readonly IndexRecord[],
  startDate: Date,
  areaCode: AreaCode,
): FittingReport {
  const end = getLast(fundList)?.date;
  if (!end || !indexList.length) return { years: [] };
  const fundYears = groupByYear(fundList, areaCode);
  const indexYears = groupByYear(
    indexList.filter(({ date }) => date <= end),
    areaCode,
  );
  const years: FittingYear[] = [];
  const numbers = [...fundYears.keys()].sort((a, b) => b - a);
  for (const [position, year] of numbers.entries()) {
    const records = fundYears.get(year) ?? [];
    const last = getLast(records);
    // The fund's last year with data; the index is compared with the calendar year before.
    const base = getLast(fundYears.get(numbers[position + 1] ?? NaN));
    if (!last || !base || last.date < startDate) break;
    const priceChange = getNetValue(last) / getNetValue(base) - 1;
    const [indexLast, indexBase] = [getLast(indexYears.get(year)), getLast(indexYears.get(year - 1))];
    const totalReturn = indexLast && indexBase && getChange(indexLast, indexBase, 'r_cp');
    const yieldRate =
      indexLast && indexBase && (getChange(indexLast, indexBase, 'cp') ?? getChange(indexLast, indexBase, 'ip'));
    years.push({
      year,
      date: last.date,
      priceChange,
      yieldRate,
      totalReturn,
      trackingDifference: priceChange - (totalReturn || (yieldRate ?? NaN)),
      trackingError: indexBase && getTrackingError(records, base, indexYears.get(year) ?? [], indexBase),
    });
  }
  const [newest] = years;
  if (!newest) return { years };
  const lastDay = AreaTimeUtil.toAreaTime(newest.date, areaCode);
  const count = years.length - 1 + lastDay.diff(lastDay.startOf('year'), 'year', true);
  return {
    years,
    annualYieldReturnDifference: getAnnualDifference(years, 'yieldRate', count),
    annualTotalReturnDifference: getAnnualDifference(years, 'totalReturn', count),
  };
}
