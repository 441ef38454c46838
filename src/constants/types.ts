import type {
  AREA_CODE,
  DATE_FLAG,
  DISPLAY_TYPE,
  EXCHANGE_TYPE,
  EXPRESSION_CALCULATE_TYPE,
  FS_TABLE_NAME,
  FS_TABLE_TYPE,
  GRANULARITY,
  LOCALE,
  MARKET_TYPE,
  REPORT_TYPE,
  STOCK_TYPE,
} from './core';

export type ValueOf<T> = T[keyof T];

export type AreaCode = ValueOf<typeof AREA_CODE>;
export type MarketType = ValueOf<typeof MARKET_TYPE>;
export type StockType = ValueOf<typeof STOCK_TYPE>;
export type ExchangeType = ValueOf<typeof EXCHANGE_TYPE>;
export type FsTableType = ValueOf<typeof FS_TABLE_TYPE>;
export type FsTableName = ValueOf<typeof FS_TABLE_NAME>;
export type Granularity = ValueOf<typeof GRANULARITY>;
export type DateFlag = ValueOf<typeof DATE_FLAG>;
export type ReportType = ValueOf<typeof REPORT_TYPE>;
export type Locale = ValueOf<typeof LOCALE>;
export type DisplayType = ValueOf<typeof DISPLAY_TYPE>;
export type ExpressionCalculateType = ValueOf<typeof EXPRESSION_CALCULATE_TYPE>;
