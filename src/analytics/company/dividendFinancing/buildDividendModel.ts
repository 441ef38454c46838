import { pick, sumBy } from 'es-toolkit';

import type { StockRecord } from '@/api/types';
import {
  AREA_CODE,
  DATA_SOURCE_NAME,
  DIVIDEND_TYPE,
  FS_TABLE_NAME,
  GRANULARITY,
  PROFIT_STATEMENT_ITEM,
} from '@/constants';
import { AreaTimeUtil } from '@/utils/AreaTimeUtil';
import type { CapitalStructureRecord } from '@/utils/companyRecords';
import { parseStockId } from '@/utils/stockId';

import type { AnnualDividendGroup, DividendRecord, FsReportRecord, ReportedAmount } from './dividendRecords';
import { DividendUtil, isAnnual } from './DividendUtil';

export interface DividendModel {
  /** Newest first. */
  dividendsAnnualFsList: AnnualDividendGroup[];
  totalDividend: number;
  totalProfit: number;
  totalCurrency?: string;
}

interface DividendModelInput {
  stock: StockRecord;
  startDate: Date;
  /** Newest first, like the share capital. */
  fsList: readonly FsReportRecord[];
  dividendList: readonly DividendRecord[];
  capitalStructureList: readonly CapitalStructureRecord[];
}

const { NET_PROFIT_ATTRIBUTABLE_TO_ORDINARY_SHAREHOLDERS_OF_PARENT_COMPANY: NET_PROFIT } = PROFIT_STATEMENT_ITEM;

/** The profit of a report that belongs to its ordinary shareholders. */
export const getNetProfit = (report: FsReportRecord | undefined): ReportedAmount =>
  report?.[GRANULARITY.QUARTER]?.[FS_TABLE_NAME.PROFIT_STATEMENT]?.[NET_PROFIT] ?? {};

/** The annual report that comes next: where its dividends go until it is out. */
function createNextAnnualFs(report: FsReportRecord): FsReportRecord {
  const areaCode = parseStockId(report.stockId).areaCode ?? AREA_CODE.CN;
  const move = (date: Date) => AreaTimeUtil.toAreaTime(date, areaCode).add(1, 'year').toDate();
  return {
    ...pick(report, ['stockId', 'ownerFs', 'dataType', 'currency', 'reportType', 'reportLink']),
    date: move(report.date),
    firstReportDate: move(report.firstReportDate),
    reportDate: report.reportDate && move(report.reportDate),
    fsEndDate: report.fsEndDate && move(report.fsEndDate),
    isMocked: true,
  };
}

/** Plans since the newest annual report, when another report has come out after it. */
function getHeadDividends(
  head: FsReportRecord,
  newestAnnual: FsReportRecord | undefined,
  dividends: readonly DividendRecord[],
): DividendRecord[] {
  if (!newestAnnual) return [];
  const areaCode = parseStockId(head.stockId).areaCode ?? AREA_CODE.CN;
  const getYear = (date: Date) => AreaTimeUtil.toAreaTime(date, areaCode).year();
  return dividends.filter(({ fsEndDate, accurateDate = fsEndDate }) =>
    areaCode === AREA_CODE.CN && fsEndDate
      ? getYear(fsEndDate) === getYear(head.date)
      : accurateDate !== undefined && accurateDate > newestAnnual.firstReportDate,
  );
}

/** Each annual report with its dividends, below a group for those that came after the newest one. */
export function groupDividendsByAnnualReport(
  dividends: readonly DividendRecord[],
  reports: readonly FsReportRecord[],
): AnnualDividendGroup[] {
  const [newest] = reports;
  if (!newest || !dividends.length) return [];
  const annuals = reports.filter(isAnnual);
  const getRelated = (report: FsReportRecord) => DividendUtil.getFsRelatedDividends(report, reports, dividends);
  const head = isAnnual(newest) ? createNextAnnualFs(newest) : newest;
  const headList = isAnnual(newest) ? getRelated(head) : getHeadDividends(head, annuals[0], dividends);
  return [
    ...(headList.length ? [{ annualFs: head, dividendYearList: headList }] : []),
    ...annuals.map((annualFs) => ({ annualFs, dividendYearList: getRelated(annualFs) })),
  ];
}

const isSummed = ({ abortedDate, type, value = 0 }: DividendRecord): boolean =>
  !abortedDate && type !== DIVIDEND_TYPE.PHYSICAL && value > 0;

/** The dividends of a range of years by annual report, with their total against that of the profits. */
export function buildDividendModel(input: DividendModelInput): DividendModel {
  const { stock, startDate, fsList, dividendList, capitalStructureList } = input;
  const { currency: stockPriceCurrency, ipoDate = startDate } = stock;
  DividendUtil.setValueFromCapitalStructures(dividendList, capitalStructureList);
  DividendUtil.mergeFsInfoToDividend(dividendList, fsList);
  const groups = groupDividendsByAnnualReport(dividendList, fsList).filter(
    ({ annualFs }) => annualFs.firstReportDate > startDate && annualFs.firstReportDate > ipoDate,
  );
  for (const { annualFs, dividendYearList } of groups) {
    for (const dividend of dividendYearList) {
      const { value, exchangeRate } = dividend;
      Object.assign(dividend, {
        ownerFs: annualFs,
        stockPriceCurrency,
        originalValue: value === undefined ? undefined : value / (exchangeRate ?? 1),
        dataSourceName: DATA_SOURCE_NAME.DIVIDEND,
      });
    }
  }

  const reportsInRange = fsList.filter((report) => isAnnual(report) && report.date >= startDate);
  const currencies = new Set(
    [...groups.flatMap(({ dividendYearList }) => dividendYearList), ...reportsInRange]
      .map(({ currency }) => currency)
      .filter(Boolean),
  );
  const isMultiCurrency = currencies.size > 1;
  // What no annual report has closed yet has no profit to stand against.
  const closed = groups.filter(({ annualFs }) => isAnnual(annualFs) && !annualFs.isMocked);
  return {
    dividendsAnnualFsList: groups,
    totalProfit: sumBy(closed, ({ annualFs }) => getNetProfit(annualFs)[isMultiCurrency ? 't' : 't_o'] ?? 0),
    totalDividend: sumBy(
      closed.flatMap(({ dividendYearList }) => dividendYearList.filter(isSummed)),
      (dividend) => dividend[isMultiCurrency ? 'value' : 'originalValue'] ?? 0,
    ),
    totalCurrency: isMultiCurrency ? stockPriceCurrency : [...currencies][0],
  };
}
