import type { DIVIDEND_TYPE, PLAN_STATUS, ReportType, ValueOf } from '@/constants';

/** An amount in the currency of the share price (`t`) and as reported (`t_o`). */
export interface ReportedAmount {
  t?: number | null;
  t_o?: number | null;
}

export interface FsReportRecord {
  stockId: number;
  /** The day that ends the report's period. */
  date: Date;
  standardDate?: Date;
  fsEndDate?: Date;
  firstReportDate: Date;
  /** The newest publication. */
  reportDate?: Date;
  reportType: ReportType;
  currency?: string;
  reportLink?: string;
  dataType?: string;
  ownerFs?: unknown;
  /** A report that is still to come. */
  isMocked?: boolean;
  /** Figures by statement and item. */
  q?: Partial<Record<string, Partial<Record<string, ReportedAmount>>>>;
}

export interface DividendRecord {
  stockId: number;
  /** The day of the announcement. */
  date: Date;
  exDate?: Date;
  registerDate?: Date;
  paymentDate?: Date;
  abortedDate?: Date;
  fsEndDate?: Date;
  /** Places the record among the reports. */
  accurateDate?: Date;
  byAdjusted?: boolean;
  /** Cash for each share. */
  dividend?: number;
  dividendAmount?: number;
  dividendHKD?: number;
  dividendUSD?: number;
  exchangeRate?: number;
  currency?: string;
  exBenchmarkShares?: number;
  benchmarkSharesFromBorad?: number;
  benchmarkShares?: number;
  totalShareCapitalBeforeTransfer?: number;
  type?: ValueOf<typeof DIVIDEND_TYPE>;
  status?: ValueOf<typeof PLAN_STATUS>;
  content?: string;
  bonusSharesFromProfit?: number;
  bonusSharesFromCapitalReserve?: number;

  /** All that is paid, in the currency of the share price. */
  value?: number;
  /** The same in the dividend's own currency. */
  originalValue?: number;
  fsReportType?: ReportType;
  ownerFs?: FsReportRecord;
  stockPriceCurrency?: string;
  dataSourceName?: string;
}

export interface AnnualDividendGroup {
  annualFs: FsReportRecord;
  dividendYearList: DividendRecord[];
}
