import type {
  AreaCode,
  ExchangeType,
  FsTableType,
  MarketType,
  StockType,
  ValueOf,
  MEMO_SHARE_TYPE,
  USER_ROLE,
  USER_GROUP_CONSTANTS,
  MUTUAL_MARKET_TYPE,
} from '@/constants';

export interface PagedList<T> {
  list: T[];
  total: number;
}

export interface Paging {
  pageIndex?: number;
  pageSize?: number;
  sortName?: string;
  sortOrder?: 'asc' | 'desc';
}

export interface ApiErrorBody {
  error?: { name?: string; message?: string; params?: Record<string, unknown> };
}

/** Dates arrive as texts and are date values once `doRequest` has answered. */
export type ApiDate = Date;

/** Enough of a security to show its name and to open its page. */
export interface StockSummary {
  _id: number;
  stockType: StockType;
  exchange: ExchangeType;
  stockCode: string;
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

export interface StockRecord extends StockSummary {
  areaCode: AreaCode;
  market: MarketType;
  currency: string;
  fsTableType: FsTableType;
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
  industry?: StockSummary & { source?: string };
  differentMarketStocks?: (StockSummary & { discountRate?: number })[];
  source?: string;
  level?: string;
}

export interface UserSettings {
  themeName?: string;
  customThemeConfig?: Record<string, number>;
  searchRecords?: StockSummary[];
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
  userGroups?: { _id: string; member: { role: ValueOf<typeof USER_GROUP_CONSTANTS.MEMBER_ROLE> } }[];
  thirdPartyAccounts?: Record<string, unknown>;
  settings?: UserSettings;
  lastUpdated?: Date;
}
