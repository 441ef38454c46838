import dayjs from 'dayjs';

import type { AreaCode, MarketType } from '@/constants';
import { AREA_CODE, MARKET_TYPE, REPORT_DATE_TOLERANCE_DAYS, REPORT_TYPE } from '@/constants';
import { stockIdsConfig } from '@/constants/config/sys/stock/stockIdsConfig';
import { AreaTimeUtil } from '@/utils/AreaTimeUtil';
import type { CapitalStructureRecord } from '@/utils/companyRecords';
import { groupToMap } from '@/utils/groupToMap';
import { SortedListUtil } from '@/utils/SortedListUtil';
import { parseStockId } from '@/utils/stockId';

import type { DividendRecord, FsReportRecord } from './dividendRecords';

const TOLERANCE_MS = REPORT_DATE_TOLERANCE_DAYS * 86_400_000;
/** Later publications of a report are corrections. */
const MAX_REPORT_MONTHS = 3;
const MAX_UNREPORTED_DAYS = 7;

const getArea = (stockId: number): AreaCode => parseStockId(stockId).areaCode ?? AREA_CODE.CN;
const getStockId = ({ stockId }: { stockId: number }): number => stockId;
const getYear = (date: Date, areaCode: AreaCode): number => AreaTimeUtil.toAreaTime(date, areaCode).year();
const isSameTime = (a: Date | undefined, b: Date | undefined): boolean => a?.getTime() === b?.getTime();

/** Calendar months between two days, rounded toward zero. */
const getMonths = (later: Date, earlier: Date, areaCode: AreaCode): number =>
  AreaTimeUtil.toAreaTime(later, areaCode).diff(AreaTimeUtil.toAreaTime(earlier, areaCode), 'month');

export const isAnnual = ({ reportType }: FsReportRecord): boolean => reportType === REPORT_TYPE.ANNUAL_REPORT;

/** The next annual report has no later publication yet. */
const getReportTime = ({ reportDate }: FsReportRecord): number => (reportDate ?? new Date()).getTime();

const isPublishedAround = (date: Date, start: number, end: number): boolean =>
  start - TOLERANCE_MS <= date.getTime() && date.getTime() <= end + TOLERANCE_MS;

const pickReport = (candidates: readonly FsReportRecord[]): FsReportRecord | undefined =>
  candidates.find(isAnnual) ??
  candidates.find(({ reportType }) => reportType === REPORT_TYPE.INTERIM_REPORT) ??
  candidates[0];

type ReportFinder = (dividend: DividendRecord, reports: readonly FsReportRecord[]) => FsReportRecord | undefined;

const REPORT_FINDERS: Record<AreaCode, ReportFinder> = {
  cn({ date, fsEndDate }, reports) {
    if (!fsEndDate) return undefined;
    const candidates = reports.filter((report) =>
      isPublishedAround(date, report.firstReportDate.getTime(), getReportTime(report)),
    );
    return (
      candidates.find((report) => isSameTime(report.date, fsEndDate)) ??
      candidates.find(({ firstReportDate }) => Math.abs(getMonths(date, firstReportDate, AREA_CODE.CN)) < 3)
    );
  },
  hk({ date, fsEndDate }, reports) {
    const year = fsEndDate && getYear(fsEndDate, AREA_CODE.HK);
    return pickReport(
      reports.filter(
        (report) =>
          getMonths(new Date(getReportTime(report)), report.firstReportDate, AREA_CODE.HK) <= MAX_REPORT_MONTHS &&
          isPublishedAround(date, report.firstReportDate.getTime(), getReportTime(report)) &&
          (!year || year - getYear(report.date, AREA_CODE.HK) <= 1),
      ),
    );
  },
  us({ date, fsEndDate, exDate }, reports) {
    if (fsEndDate) return undefined;
    if (!exDate || !isSameTime(date, exDate)) {
      return pickReport(
        reports.filter((report) => isPublishedAround(date, getReportTime(report), getReportTime(report))),
      );
    }
    const newest = reports.find((report) => report.date <= exDate);
    return newest && dayjs(exDate).diff(newest.date, 'year', true) <= 1 ? newest : undefined;
  },
};

const getFirstNumber = (...values: (number | undefined)[]): number | undefined => values.find(Boolean);

const add = (...values: (number | null | undefined)[]): number =>
  values.reduce<number>((sum, value) => sum + (value ?? 0), 0);

const getSharesA = ({ outstandingSharesA, limitedSharesA }: CapitalStructureRecord): number =>
  add(outstandingSharesA, limitedSharesA);

const getSharesB = ({ outstandingSharesB, limitedSharesB }: CapitalStructureRecord): number =>
  add(outstandingSharesB, limitedSharesB);

const MARKET_SHARES: Partial<Record<MarketType, (capital: CapitalStructureRecord) => number>> = {
  [MARKET_TYPE.A]: getSharesA,
  [MARKET_TYPE.B]: getSharesB,
  [MARKET_TYPE.H]: ({ capitalizationH, capitalization }) => capitalizationH || capitalization,
};

/** The share capital that a plan pays for; the states are newest first. */
function findCapital(
  dividend: DividendRecord,
  states: readonly CapitalStructureRecord[],
): CapitalStructureRecord | undefined {
  const { date, exDate, fsEndDate, byAdjusted, stockId } = dividend;
  const findAt = (day: Date | undefined) =>
    SortedListUtil.getLteItemFromSortedList(states, 'desc', { date: day }, (state) => state.date);
  if (getArea(stockId) !== AREA_CODE.CN) return findAt((byAdjusted && exDate) || date);
  const found = findAt(fsEndDate ?? date);
  return found && getSharesA(found) ? found : findAt(date);
}

function getValue(dividend: DividendRecord, capital: CapitalStructureRecord, market?: MarketType): number {
  const { stockId, dividend: cash = NaN, dividendAmount = NaN } = dividend;
  const exchangeRate = dividend.exchangeRate ?? 1;
  const { totalShareCapitalBeforeTransfer: sharesBefore } = dividend;
  const { capitalization } = capital;
  const pay = (shares: number | undefined) => (shares ? shares * cash * exchangeRate : undefined);

  if (getSharesA(capital) === capitalization) {
    const { exBenchmarkShares, benchmarkSharesFromBorad, benchmarkShares } = dividend;
    const known = [exBenchmarkShares, benchmarkSharesFromBorad, benchmarkShares, capitalization].map(pay);
    return getFirstNumber(dividendAmount * exchangeRate, ...known) ?? 0;
  }
  if (market) return pay(MARKET_SHARES[market]?.(capital)) ?? NaN;

  const value = (sharesBefore || capitalization) * cash * exchangeRate;
  if (getArea(stockId) !== AREA_CODE.CN) return value;
  const difference = Math.abs(value - dividendAmount);
  if (!stockIdsConfig.isB(stockId)) return difference < value / 10 ? dividendAmount : value;
  if (!sharesBefore || !(difference < value / 100)) return value;
  return sharesBefore * ((stockIdsConfig.isSzB(stockId) ? dividend.dividendHKD : dividend.dividendUSD) ?? NaN);
}

/** What a company's dividend plans amount to and which reports they belong to; writes into the given records. */
export class DividendUtil {
  /** Plans of companies without a known share capital get no value. */
  static setValueFromCapitalStructures(
    dividends: readonly DividendRecord[],
    capitalStructures: readonly CapitalStructureRecord[],
    { market }: { market?: MarketType } = {},
  ): void {
    const states = groupToMap(capitalStructures, getStockId);
    for (const dividend of dividends) {
      const capital = findCapital(dividend, states.get(dividend.stockId) ?? []);
      if (capital) dividend.value = getValue(dividend, capital, market);
    }
  }

  /** The dividends of an annual report; the reports are newest first. */
  static getFsRelatedDividends(
    report: FsReportRecord,
    reports: readonly FsReportRecord[],
    dividends: readonly DividendRecord[],
  ): DividendRecord[] {
    const areaCode = getArea(report.stockId);
    const end = report.firstReportDate;
    const older = reports.slice(reports.indexOf(report) + 1).find(isAnnual);
    const start = older?.firstReportDate ?? AreaTimeUtil.toAreaTime(end, areaCode).subtract(1, 'year').toDate();
    const isInWindow = ({ accurateDate }: DividendRecord) =>
      accurateDate !== undefined && start < accurateDate && accurateDate <= end;
    const hasOnlyAnnuals = reports.every(isAnnual);

    return dividends.filter((dividend) => {
      const { fsEndDate } = dividend;
      if (!fsEndDate || areaCode === AREA_CODE.HK) return isInWindow(dividend);
      if (areaCode === AREA_CODE.CN) return getYear(fsEndDate, areaCode) === getYear(report.date, areaCode);
      return hasOnlyAnnuals ? isSameTime(fsEndDate, report.date) : isInWindow(dividend);
    });
  }

  /** Places every plan among the reports of its company. */
  static mergeFsInfoToDividend(dividends: readonly DividendRecord[], reports: readonly FsReportRecord[]): void {
    const reportsOfStocks = groupToMap(reports, getStockId);
    for (const [stockId, plans] of groupToMap(dividends, getStockId)) {
      const areaCode = getArea(stockId);
      for (const dividend of plans) {
        const report = DividendUtil._getDividendRelatedFs(dividend, reportsOfStocks.get(stockId) ?? []);
        if (report) {
          dividend.fsReportType = report.reportType;
          dividend.accurateDate = areaCode === AREA_CODE.US ? report.reportDate : report.firstReportDate;
          dividend.fsEndDate = report.date;
        } else if (
          areaCode === AREA_CODE.CN ||
          (areaCode === AREA_CODE.HK && dayjs().diff(dividend.date, 'day') > MAX_UNREPORTED_DAYS)
        ) {
          dividend.fsEndDate = undefined;
        }
      }
      for (const dividend of plans) {
        if (dividend.accurateDate) continue;
        const twin =
          areaCode === AREA_CODE.HK
            ? plans.find(({ date, accurateDate }) => accurateDate && isSameTime(date, dividend.date))
            : undefined;
        dividend.accurateDate = twin?.accurateDate ?? dividend.date;
        if (twin) dividend.fsReportType = twin.fsReportType;
      }
    }
  }

  static _getDividendRelatedFs(
    dividend: DividendRecord,
    reports: readonly FsReportRecord[],
  ): FsReportRecord | undefined {
    return REPORT_FINDERS[getArea(dividend.stockId)](dividend, reports);
  }
}
