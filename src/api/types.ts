/*
 * Describes the records that the API exchanges: paging, error bodies, stocks, memos, industries
 * and users. A small stock summary is the base; the full record and the industry extend it, and
 * memos, settings and the record itself embed it for related securities. The constants are
 * imported as types only, so using these types loads no code, and allowed values follow the
 * constants through ValueOf. Optional fields mark what an answer may lack, so readers have to
 * handle undefined.
 */
import type {
  AreaCode,
  ExchangeType,
  FsTableType,
  MarketType,
  StockType,
  ValueOf,
  FUND_FLAG,
  FUND_SECOND_LEVEL,
  FUND_SPECIAL_TYPE,
  INDEX_CALCULATION_METHOD,
  INDEX_CATEGORY,
  INDEX_HOT_SPOT,
  INDUSTRY_LEVEL,
  MEMO_SHARE_TYPE,
  MUTUAL_MARKET_TYPE,
  REBALANCING_FREQUENCY,
  USER_GROUP_CONSTANTS,
  USER_ROLE,
} from '@/constants';

export interface PagedList<T> {
  list: T[];
  total: number;
}

/**
 * Shared by many methods, but each sends only what it picks: those in sysApi and ugdApi take the
 * page fields at most and leave the sorting out.
 */
export interface Paging {
  pageIndex?: number;
  pageSize?: number;
  sortName?: string;
  sortOrder?: 'asc' | 'desc';
}

/**
 * Each level is optional, so reading a message needs a check at both steps, as in
 * body.error?.message.
 */
export interface ApiErrorBody {
  error?: { name?: string; message?: string; params?: Record<string, unknown> };
}

/** Dates arrive as texts and are date values once `doRequest` has answered. */
export type ApiDate = Date;

/** Enough of a security to show its name and to open its page. */
export interface StockSummary {
  /**
   * A number here, whereas memos and users have text ids; comparing the two kinds with === is
   * never true.
   */
  _id: number;
  stockType: StockType;
  exchange: ExchangeType;
  stockCode: string;
  /**
   * Together with stockType, exchange and stockCode this gives the four parts that getStockByCode
   * needs.
   */
  tickerId: number;
  name: string;
  shortName?: string;
  areaCode?: AreaCode;
  market?: MarketType;
  delistedDate?: ApiDate;
  suspensionDate?: ApiDate;
}

/** Hot metrics by group and code; every group carries the date of its data. */
export type HotMetrics = Partial<Record<string, Record<string, unknown> & { last_data_date?: ApiDate }>>;

/**
 * The stock and the user may come embedded, but only stockId, _id and content are certain, so a
 * display needs a fallback for a missing stock or user.
 */
export interface StockMemo {
  _id: string;
  stockId: number;
  userId?: string;
  content: string;
  shareType?: ValueOf<typeof MEMO_SHARE_TYPE>;
  date?: ApiDate;
  stock?: StockSummary;
  user?: { _id: string; name: string; avatar?: string };
  isMine?: boolean;
}

/**
 * One type for stocks, funds, indexes and industries, which is why most fields are optional. The
 * Partial<Record> part adds an optional boolean for each value of FUND_FLAG, so a new flag in that
 * constant becomes a field here without an edit.
 */
export interface StockRecord extends StockSummary, Partial<Record<ValueOf<typeof FUND_FLAG>, boolean>> {
  /**
   * Optional in the summary but required from here to fsTableType, so a StockSummary can't be
   * passed where a StockRecord is expected.
   */
  areaCode: AreaCode;
  market: MarketType;
  currency: string;
  fsTableType: FsTableType;
  /**
   * Metrics are looked up by name and typed unknown, so a value must be narrowed before it is used
   * in arithmetic; only date has a known type.
   */
  priceMetrics?: Record<string, unknown> & { date?: ApiDate };
  hotMetrics?: HotMetrics;
  memo?: StockMemo;
  isFollowed?: boolean;
  followedNum?: number;
  ipoDate?: ApiDate;
  province?: { shortName: string };
  website?: string;
  profile?: { website?: string };
  mutualMarkets?: ValueOf<typeof MUTUAL_MARKET_TYPE>[];
  mutualMarketsBuySuspendedFlag?: boolean;
  mutualMarketSellOnlyFlag?: boolean;
  marginTradingAndSecuritiesLendingFlag?: boolean;
  shortSellingFlag?: boolean;
  ceo?: string;
  trustedDeedShort?: string;
  directControllerName?: string;
  actualControllerName?: string;
  actualControllerTypes?: string[];
  /**
   * Related securities are embedded as summaries, not full records: they can be named and linked,
   * but their metrics aren't part of the type.
   */
  industry?: StockSummary & { source?: string };
  differentMarketStocks?: (StockSummary & { discountRate?: number })[];
  sharesPerLot?: number;
  inceptionDate?: ApiDate;
  indexFundFlag?: boolean;
  fundFirstLevel?: ValueOf<typeof FUND_SPECIAL_TYPE>;
  fundSecondLevel?: ValueOf<typeof FUND_SECOND_LEVEL>;
  index?: StockSummary;
  indexId?: number;
  fundCollection?: StockSummary;
  managers?: StockSummary[];
  masterSlaveFunds?: StockSummary[];
  targetFunds?: StockSummary[];
  feederFunds?: StockSummary[];
  lastFsMetrics?: { latestTurnoverRate?: number; latestTurnoverRateDate?: ApiDate };
  /** Of an index: the one with dividends reinvested. */
  totalReturnIndexId?: number;
  /** Markets whose companies are in an index or industry. */
  constituentsMarkets?: MarketType[];
  source?: string;
  /** Markup. */
  description?: string;
  launchDate?: ApiDate;
  stocksNum?: number;
  rebalancingFrequency?: ValueOf<typeof REBALANCING_FREQUENCY>;
  series?: ValueOf<typeof INDEX_CATEGORY>;
  isBlocked?: boolean;
  /** Convertible bonds. */
  suspended?: boolean;
  delisted?: boolean;
  /** Last unusual move of a fund's net value. */
  tradingAbnormalDate?: ApiDate;
  fundManagerSecondLevel?: ValueOf<typeof FUND_SECOND_LEVEL>;
  /** The series whose close points stand in for an index without own ones. */
  simulate?: { description?: string; name: string; stockCode: string; exchange: ExchangeType };
  selectionCriteria?: string;
  indexMethodology?: string;
  factsheet?: string;
  caculationMethod?: ValueOf<typeof INDEX_CALCULATION_METHOD>;
  hotSpots?: ValueOf<typeof INDEX_HOT_SPOT>[];
  level?: ValueOf<typeof INDUSTRY_LEVEL>;
  /**
   * Leads up the tree, while childIndustryList leads down. Both hold summaries, which know their
   * own parent but not their children.
   */
  parent?: IndustrySummary;
  childIndustryList?: IndustrySummary[];
}

/**
 * The parent has the same type, so a loop can climb from level to level until parent is undefined.
 */
export interface IndustrySummary extends StockSummary {
  level?: ValueOf<typeof INDUSTRY_LEVEL>;
  parent?: IndustrySummary;
}

export interface UserSettings {
  themeName?: string;
  customThemeConfig?: Record<string, number>;
  searchRecords?: StockSummary[];
  /**
   * The undefined in the value type makes the compiler ask for a check when a page without saved
   * settings is looked up.
   */
  pageSettings?: Record<string, { hiddenColumns?: string[] } | undefined>;
}

export interface UserRecord {
  _id: string;
  name: string;
  avatar?: string;
  phoneNumber?: string;
  role?: ValueOf<typeof USER_ROLE>;
  isAdmin?: boolean;
  date?: ApiDate;
  publicUserGroupId?: string;
  /**
   * Each entry pairs a group id with this user's membership, so the role is one within that group
   * and separate from the role field above.
   */
  userGroups?: { _id: string; member: { role: ValueOf<typeof USER_GROUP_CONSTANTS.MEMBER_ROLE> } }[];
  thirdPartyAccounts?: Record<string, unknown>;
  settings?: UserSettings;
  lastUpdated?: Date;
}
