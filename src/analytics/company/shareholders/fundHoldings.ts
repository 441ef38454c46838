import { uniq } from 'es-toolkit';

import type { StockSummary } from '@/api/types';
import type { FUND_ASSET_ALLOCATION_NAME, ValueOf } from '@/constants';
import { AREA_CODE, HOLDING_CLASSIFICATION, SHAREHOLDERS_LIST_STRATEGY } from '@/constants';
import { AreaTimeUtil } from '@/utils/AreaTimeUtil';
import { groupToMap } from '@/utils/groupToMap';

import type { ComparableReport, ComparedShareholder, ReportGranularity } from './compareHolders';
import { parseShareholdersList } from './compareHolders';

export type HoldingClassification = ValueOf<typeof HOLDING_CLASSIFICATION>;

const { COMPANY, BOND } = HOLDING_CLASSIFICATION;

export const isOfIndustries = (classification: HoldingClassification): boolean =>
  classification !== COMPANY && classification !== BOND;

/** By what the records of each kind name whose they are. */
const OWNER_FIELDS = { fund: 'fundId', fund_collection: 'fundCollectionId', fund_manager: 'managerId' } as const;

type FundOwner = Partial<Record<ValueOf<typeof OWNER_FIELDS>, number>>;

type QuarterlyAmount =
  'assetScale' | 'top10ShareholdingsMarketCap' | (typeof FUND_ASSET_ALLOCATION_NAME)['EQUITY_INVESTMENT_COMPANY'];

/** What a fund, or all funds of a company or a manager, owned at the end of a quarter. */
export interface FundQuarterlyInfo extends FundOwner, Partial<Record<QuarterlyAmount, number | null>> {
  date: Date;
  marketShareholdingsMarketCapMap?: Partial<Record<string, number>>;
}

/** A company, a bond or an industry among the holdings of a fund. */
export interface FundHolding extends FundOwner, ComparedShareholder {
  date: Date;
  industryId?: number;
  stock?: StockSummary;
}

export interface FundHoldingsReport extends ComparableReport<FundHolding> {
  quarterlyInfo?: FundQuarterlyInfo;
}

const QUARTERS_PER_REPORT: Record<ReportGranularity, number> = { q: 1, hy: 2, y: 4 };

/** The holdings of each fund at all report dates, oldest first, marked against the neighbouring reports. */
export function getFundIdShareholdersTableColumnListMap(
  ids: readonly number[],
  stockType: keyof typeof OWNER_FIELDS,
  quarterlyInfos: readonly FundQuarterlyInfo[],
  holdings: readonly FundHolding[],
  stocks: readonly StockSummary[],
  granularity: ReportGranularity,
  classification: HoldingClassification,
): Map<number, FundHoldingsReport[]> {
  const heldField = classification === COMPANY ? 'stockId' : classification === BOND ? 'stockCode' : 'industryId';
  const stocksById = new Map(stocks.map((stock) => [stock._id, stock]));
  const getKey = (id: number | undefined, time: number) => `${id} ${time}`;
  const getRecordKey = (record: FundQuarterlyInfo | FundHolding) =>
    getKey(record[OWNER_FIELDS[stockType]], record.date.getTime());

  const infos = new Map(quarterlyInfos.map((info) => [getRecordKey(info), info]));
  const identified = holdings.map((holding) => {
    const id = holding[heldField];
    return { ...holding, id, stock: typeof id === 'number' ? stocksById.get(id) : undefined };
  });
  const lists = groupToMap(
    identified.filter(({ stock }) => stock || classification === BOND),
    getRecordKey,
  );
  const times = uniq([...quarterlyInfos, ...holdings].map(({ date }) => date.getTime())).filter(
    (time) => AreaTimeUtil.toAreaTime(time, AREA_CODE.CN).quarter() % QUARTERS_PER_REPORT[granularity] === 0,
  );

  const getReports = (id: number) =>
    times.map((time): FundHoldingsReport => {
      const key = getKey(id, time);
      return { date: new Date(time), quarterlyInfo: infos.get(key), shareholders: lists.get(key) ?? [] };
    });
  const strategy = {
    strategyType: SHAREHOLDERS_LIST_STRATEGY.FIXED_ITEMS_ON_INTERIM_AND_ANNUAL_REPORT,
    strategyField: isOfIndustries(classification) ? 'marketCap' : 'holdings',
  } as const;
  return new Map(ids.map((id) => [id, parseShareholdersList(getReports(id), strategy)]));
}
