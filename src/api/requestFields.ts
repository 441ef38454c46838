import type {
  AreaCode,
  DateFlag,
  ExchangeType,
  ExpressionCalculateType,
  FsTableType,
  Granularity,
  MarketType,
  StockType,
} from '@/constants';

export type Id = string | number;
export type DateValue = string | number | Date;

/** Fields that mean the same in every request; all others take what their endpoint expects. */
interface SharedFields {
  _id: Id;
  _ids: Id[];
  stockId: Id;
  stockIds: Id[];
  fundIds: Id[];
  managerIds: Id[];
  selectedIndexId: Id;
  selectedIndustryId: Id;
  userId: Id;
  groupId: Id;
  /** Follow groups, or one word such as "all". */
  groupIds: string | Id[];
  startDate: DateValue;
  endDate: DateValue;
  date: DateValue;
  fsEndDate: DateValue;
  declarationDate: DateValue;
  lastDate: DateValue;
  lastIds: Id[];
  areaCode: AreaCode;
  market: MarketType;
  exchange: ExchangeType;
  stockType: StockType;
  fsTableType: FsTableType;
  /** How densely a series is sampled, or the period of its figures. */
  dateFlag: DateFlag | Granularity;
  granularity: Granularity;
  granularities: Granularity[];
  metricsNames: string[];
  priceMetricsNames: string[];
  expressionCaculateTypes: ExpressionCalculateType[];
  accumulatedByYear: boolean;
  byAdmin: boolean;
  daysSpan: number;
  limit: number;
  searchKey: string;
}

/** A record of request fields, each of which may be left out; a null is sent. */
export type Fields<Name extends string> = {
  [Field in Name]?: (Field extends keyof SharedFields ? SharedFields[Field] : unknown) | null;
};

/** Gets the function that cancels the request. */
export type CancelTokenInvoker = (cancel: () => void) => void;

export interface Cancellable {
  cancelTokenInvoker: CancelTokenInvoker;
}
