import { bondApi } from '@/api/bondApi';
import { companyApi } from '@/api/companyApi';
import type { ApiResponse } from '@/api/httpClient';
import type { Fields } from '@/api/requestFields';
import type { PagedList, Paging, StockSummary } from '@/api/types';

/** A way in which companies raise money. */
export type FinancingKind = 'ipo' | 'spo' | 'convert' | 'allotment';
export type IssueStatus = 'issued' | 'unissued';

/** Money that a company has raised, or plans to. */
export interface FinancingEvent {
  /** That of the bond for a conversion. */
  stock: StockSummary & { currency: string };
  company?: StockSummary;
  date: Date;
  currency?: string;
  sharePrice?: number;
  sharesOffered?: number;
  offerAmount?: number;
  predictOfferAmount?: number;
  issuingMethod?: string;
  issuingObject?: string;
  issuingPricingMethod?: string;
  allotmentPrice?: number;
  allotmentRatio?: number;
  allotmentShares?: number;
  predictAllotmentShares?: number;
  predictFundRasingAmount?: number;
  raiseFundsFor?: string;
  underwritingMethod?: string;
  convertPrice?: number;
  convertedStockNum?: number;
  convertMarketCap?: number;
  status?: string;
}

type Filter = Fields<'market' | 'groupIds' | 'startDate' | 'endDate'>;
type Answer = Promise<ApiResponse<PagedList<FinancingEvent>>>;

const NEWEST_FIRST = { sortName: 'date', sortOrder: 'desc' } as const;

/** Only some kinds are announced long before they are issued. */
export const hasPlans = (kind: FinancingKind): boolean => kind === 'spo' || kind === 'allotment';

export function requestFinancing(kind: FinancingKind, status: IssueStatus, filter: Filter, paging: Paging): Answer {
  if (kind === 'ipo') return companyApi.getIpoList(filter, paging);
  if (kind === 'convert') return bondApi.getConvertRawList(filter, paging);
  const isIssued = status === 'issued';
  if (kind === 'spo') {
    const sorted = { ...paging, ...NEWEST_FIRST };
    return isIssued ? companyApi.getSpoRawList(filter, sorted) : companyApi.getSpoPreliminaryList(filter, sorted);
  }
  return isIssued
    ? companyApi.getAllotmentRawList(filter, paging)
    : companyApi.getAllotmentPreliminaryList(filter, paging);
}
