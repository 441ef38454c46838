import type { StockRecord } from '@/api/types';
import { AREA_CODE, DATA_SOURCE_NAME, FINANCING_PLAN_STATUS, REPORT_TYPE } from '@/constants';
import { AreaTimeUtil } from '@/utils/AreaTimeUtil';
import type { CapitalStructureRecord } from '@/utils/companyRecords';
import { SortedListUtil } from '@/utils/SortedListUtil';

import type { AllotmentRecord } from './costRecovery';
import type { DividendRecord, FsReportRecord } from './dividendRecords';
import { DividendUtil, isAnnual } from './DividendUtil';

interface PriceRecord {
  date: Date;
  sp?: number | null;
  zov_fc_rights?: number | null;
}

/** An initial or a later public offering. */
export interface OfferingRecord {
  date: Date;
  sharePrice?: number;
  sharesOffered?: number;
  offerAmount?: number;
  /** Without the assets that holders bring in. */
  offerAmountFromCash?: number;
  beforeSpoCapitalStructure?: number;
  exchangeRate?: number;
  currency?: string;
  totalExpenses?: number;
  issuingObject?: string;
  issuingPricingMethod?: string;
  content?: string;
}

export interface BondConversionRecord {
  /** The year. */
  date: Date;
  convertAmount?: number;
}

export interface FinancingRecord extends OfferingRecord, AllotmentRecord, BondConversionRecord {
  date: Date;
  dataSourceName: string;
  stockPriceCurrency: string;
  /** In the currency of the share price, and in the record's own. */
  value: number;
  originalValue: number;
  ratioToCapitalization?: number;
  /** The issue price in terms of today's shares. */
  zov_fc_rights?: number;
}

interface FinancingModelInput {
  stock: StockRecord;
  /** Newest first. */
  zovForwardAdjustedList: readonly PriceRecord[];
  capitalStructureList: readonly CapitalStructureRecord[];
  /** Oldest first. */
  fsList: readonly FsReportRecord[];
  dividendList: readonly DividendRecord[];
  spoList: readonly OfferingRecord[];
  ipoList: readonly OfferingRecord[];
  allotmentList: readonly AllotmentRecord[];
  bondConvertYearlyList: readonly BondConversionRecord[];
}

export interface FinancingModel {
  latestZovForwardAdjustedStockPrice?: number;
  fsList: FsReportRecord[];
  dividendList: DividendRecord[];
  /** Newest first. */
  financingList: FinancingRecord[];
}

const { SPO, IPO, ALLOTMENT, BOND_CONVERT_INFO, DIVIDEND } = DATA_SOURCE_NAME;
const MONTHS_BEFORE_IPO = 5;

export const isBondConversion = ({ dataSourceName }: FinancingRecord): boolean => dataSourceName === BOND_CONVERT_INFO;
const isAllotment = ({ dataSourceName }: FinancingRecord): boolean => dataSourceName === ALLOTMENT;

export const getIssuePrice = (record: FinancingRecord): number | undefined =>
  isAllotment(record) ? record.allotmentPrice : record.sharePrice;

export const getIssueShares = (record: FinancingRecord): number | undefined =>
  isAllotment(record) ? record.allotmentShares : record.sharesOffered;

/** The new shares against those before them; the share capital is newest first. */
export function setIssueRatioToCapitalization(
  capitalStructures: readonly CapitalStructureRecord[],
  record: FinancingRecord,
): void {
  if (isAllotment(record)) {
    const { allotmentRatio = NaN, fundRasingAmount = NaN, predictFundRasingAmount = NaN } = record;
    record.ratioToCapitalization = (allotmentRatio * fundRasingAmount) / predictFundRasingAmount;
    return;
  }
  const base =
    record.dataSourceName === SPO
      ? record.beforeSpoCapitalStructure
      : capitalStructures.find(({ date }) => date < record.date)?.capitalization;
  const shares = getIssueShares(record);
  if (base && shares) record.ratioToCapitalization = shares / base;
}

function getAdjustedIssuePrice(record: FinancingRecord, prices: readonly PriceRecord[]): number | undefined {
  const atIssue = SortedListUtil.getLteItemFromSortedList(prices, 'desc', record, ({ date }) => date);
  // The price of the first day still is the issue price: what changed it later is the factor.
  const reference =
    record.dataSourceName === IPO && atIssue
      ? [...prices].reverse().find((price) => price.zov_fc_rights !== atIssue.zov_fc_rights)
      : atIssue;
  const price = getIssuePrice(record);
  if (!reference?.zov_fc_rights || !reference.sp || !price) return undefined;
  return (reference.zov_fc_rights / reference.sp) * price * (record.exchangeRate ?? 1);
}

/** The annual reports since the listing, and one for what has happened since the last. */
function getReports({ _id, ipoDate }: StockRecord, reports: readonly FsReportRecord[]): FsReportRecord[] {
  const start = ipoDate && AreaTimeUtil.toAreaTime(ipoDate, AREA_CODE.CN).subtract(MONTHS_BEFORE_IPO, 'month').toDate();
  const kept = reports.filter((report) => isAnnual(report) && (!start || report.date >= start));
  const last = kept[kept.length - 1];
  if (!last) return [];
  const next: FsReportRecord = {
    stockId: _id,
    date: AreaTimeUtil.toAreaTime(last.date, AREA_CODE.CN).add(1, 'year').toDate(),
    firstReportDate: new Date(),
    reportType: REPORT_TYPE.ANNUAL_REPORT,
  };
  return [...kept, next];
}

/** What a company has raised from the market, and what it has paid out. */
export function buildFinancingModel(input: FinancingModelInput): FinancingModel {
  const { stock, zovForwardAdjustedList: prices, dividendList } = input;
  const capitalStructures = SortedListUtil.sort(input.capitalStructureList, { iteratees: ['date'], orders: ['desc'] });
  const fsList = getReports(stock, input.fsList);

  for (const dividend of dividendList) {
    Object.assign(dividend, { dataSourceName: DIVIDEND, stockPriceCurrency: stock.currency });
  }
  DividendUtil.setValueFromCapitalStructures(dividendList, capitalStructures, { market: stock.market });
  DividendUtil.mergeFsInfoToDividend(dividendList, fsList);
  const paid = dividendList.filter(({ value, abortedDate }) => value && !abortedDate);
  for (const dividend of paid) dividend.originalValue = dividend.value;

  const create = <T extends { date: Date; exchangeRate?: number }>(
    dataSourceName: string,
    records: readonly T[],
    getAmount: (record: T) => number,
  ): FinancingRecord[] =>
    records.map((record) => ({
      ...record,
      dataSourceName,
      stockPriceCurrency: stock.currency,
      value: getAmount(record) * (record.exchangeRate ?? 1),
      originalValue: getAmount(record),
    }));
  const allotments =
    stock.areaCode === AREA_CODE.CN
      ? input.allotmentList.filter(({ status }) => status === FINANCING_PLAN_STATUS.IMPLEMENTED)
      : input.allotmentList;
  const financingList = [
    ...create(SPO, input.spoList, ({ offerAmountFromCash, offerAmount = 0 }) => offerAmountFromCash ?? offerAmount),
    ...create(IPO, input.ipoList, ({ offerAmount = 0 }) => offerAmount),
    ...create(ALLOTMENT, allotments, ({ allotmentPrice = 0, allotmentShares = 0 }) => allotmentPrice * allotmentShares),
    ...create(BOND_CONVERT_INFO, input.bondConvertYearlyList, ({ convertAmount = 0 }) => convertAmount).map(
      (record) => ({ ...record, currency: 'CNY' }),
    ),
  ];
  for (const record of financingList) {
    if (isBondConversion(record)) continue;
    setIssueRatioToCapitalization(capitalStructures, record);
    record.zov_fc_rights = getAdjustedIssuePrice(record, prices);
  }
  return {
    latestZovForwardAdjustedStockPrice: prices[0]?.zov_fc_rights ?? undefined,
    fsList,
    dividendList: paid,
    financingList: SortedListUtil.sort(financingList, { iteratees: ['date'], orders: ['asc'] }).reverse(),
  };
}
