/**
 * Defines the shared vocabulary for areas, markets, reports, tables, metrics and units, together
 * with maps that lead from one set to another. Map keys are the values of another set, not its key
 * names, so a lookup chains directly: market h gives area hk, which gives currency HKD. The maps
 * repeat those values as literals, and a value changed in one place must be changed in the others
 * too. Several maps cover just part of their source set, and a missing key reads as undefined at
 * run time.
 */
export const AREA_CODE = {
  CN: 'cn',
  US: 'us',
  HK: 'hk',
} as const;

export const MARKET_TYPE = {
  A: 'a',
  B: 'b',
  H: 'h',
  US: 'us',
  UNKNOWN: 'unknown',
} as const;

/**
 * Has no entry for MARKET_TYPE.UNKNOWN, so a stock of unknown market has to be dealt with before
 * the lookup.
 */
export const MARKET_AREA = {
  a: 'cn',
  b: 'cn',
  h: 'hk',
  us: 'us',
} as const;

export const AREA_CURRENCY = {
  cn: 'CNY',
  hk: 'HKD',
  us: 'USD',
} as const;

export const MULTI_MARKET_TYPE = {
  A_AND_H: 'a_a_h',
  A_AND_B: 'a_a_b',
} as const;

export const MUTUAL_MARKET_TYPE = {
  HA: 'ha',
  AH: 'ah',
} as const;

/**
 * The US has an empty list and not a missing one, so code can loop over the result for any area
 * code.
 */
export const AREA_MUTUAL_MARKET_TYPES = {
  cn: ['ha'],
  hk: ['ah'],
  us: [],
} as const;

/**
 * Completes the path from area to market: cn leads to ha above, and ha leads to a here.
 */
export const MUTUAL_MARKET_HOLDING_MARKET = {
  ha: 'a',
  ah: 'h',
} as const;

export const LOCALE = {
  EN: 'en',
  CMN_HANS_CN: 'cmn_hans_cn',
  CMN_HANT_HK: 'cmn_hant_hk',
} as const;

export const STOCK_TYPE = {
  COMPANY: 'company',
  INDEX: 'index',
  INDUSTRY: 'industry',
  FUND: 'fund',
  FUND_MANAGER: 'fund_manager',
  FUND_COLLECTION: 'fund_collection',
  INTERMEDIARY: 'intermediary',
  CONVERTIBLE_BOND: 'convertible_bond',
  BOND: 'bond',
  BOND_INDEX: 'bond_index',
} as const;

/**
 * A subset of STOCK_TYPE with identical strings, so its values can be passed wherever a stock type
 * is expected.
 */
export const SCREENER_STOCK_TYPE = {
  COMPANY: 'company',
  FUND: 'fund',
  FUND_MANAGER: 'fund_manager',
  INDEX: 'index',
} as const;

export const EXCHANGE_TYPE = {
  BJ: 'bj',
  SH: 'sh',
  SZ: 'sz',
  HK: 'hk',
  CSI: 'csi',
  SW: 'sw',
  SW_2021: 'sw_2021',
  ZOV: 'zov',
  JJ: 'jj',
  JJGS: 'jjgs',
  NASDAQ: 'nasdaq',
  NYSE: 'nyse',
  AMEX: 'amex',
  OTC: 'otc',
  ARCA: 'arca',
  BATS: 'bats',
  INDEXSP: 'indexsp',
  INTERMEDIARY: 'i',
  FUND_MANAGER: 'fm',
  OF: 'of',
  XDCE: 'xdce',
  XSGE: 'xsge',
  XZCE: 'xzce',
} as const;

/**
 * Mixes whole exchanges with their boards. The value of SH_GEM is sh_sti, which does not follow
 * its key. UNKNOWN is what getStockBourseTypeByStock returns for areas other than cn and hk.
 */
export const BOURSE_TYPE = {
  SH: 'sh',
  SZ: 'sz',
  BJ: 'bj',
  HK: 'hk',
  SH_MAIN_BOARD: 'sh_mb',
  SH_GEM: 'sh_sti',
  SZ_MAIN_BOARD: 'sz_mb',
  SZ_SME: 'sz_sme',
  SZ_GEM: 'sz_gem',
  HK_MAIN_BOARD: 'hk_mb',
  HK_GEM: 'hk_gem',
  UNKNOWN: 'unknown',
} as const;

/**
 * The value ha also occurs in MUTUAL_MARKET_TYPE. The compiler cannot tell the two apart, so take
 * it from the set that is meant.
 */
export const STOCK_PAIR_TYPE = {
  BA: 'ba',
  HA: 'ha',
  CI: 'ci',
} as const;

export const INDUSTRY_SOURCE = {
  HSI: 'hsi',
  CNI: 'cni',
  SW: 'sw',
  SW_2021: 'sw_2021',
} as const;

/**
 * Unlike AREA_MUTUAL_MARKET_TYPES, this has no key for us, so a lookup with that area gives
 * undefined and not an empty list.
 */
export const AREA_INDUSTRY_SOURCES = {
  cn: ['sw', 'sw_2021', 'cni'],
  hk: ['hsi'],
} as const;

export const INDUSTRY_LEVEL = {
  ONE: 'one',
  TWO: 'two',
  THREE: 'three',
} as const;

export const INDEXES_TYPE = {
  CN_STOCK_ANNOUNCEMENT: 'cn_s_ann',
  HK_STOCK_ANNOUNCEMENT: 'hk_s_ann',
  CN_FUND_ANNOUNCEMENT: 'cn_f_ann',
  CN_SHAREHOLDERS_INTERACTION: 'cn_s_interaction',
  USER_POST: 'user_post',
  USER_DATA: 'user_data',
  USER_SUBSCRIBED_NOTIFICATION: 'user_s_n',
} as const;

/**
 * The three announcement values of INDEXES_TYPE. A new announcement index has to be added here as
 * well to be treated as one.
 */
export const ANNOUNCEMENT_INDEXES_TYPES = ['cn_f_ann', 'cn_s_ann', 'hk_s_ann'] as const;

export const SETTINGS_GROUP_TYPE = {
  FOLLOWED_COMPANY: 'fo_co',
  FOLLOWED_INDEX: 'fo_idx',
  FOLLOWED_INDUSTRY: 'fo_ind',
  FOLLOWED_FUND: 'fo_fnd',
  FOLLOWED_FUND_MANAGER: 'fo_fm',
  FOLLOWED_CONVERTIBLE_BOND: 'fo_cb',
  FOLLOWED_BOND_INDEX: 'fo_bidx',
  METRICS_COMPARE: 'mc',
  SUBSCRIBED_NOTIFICATION: 's_n',
  STOCK_ACCOUNT: 's_a',
  SCREENER_COMPANY: 's_c',
  SCREENER_FUND: 's_f',
  SCREENER_FUND_MANAGER: 's_fm',
  SCREENER_INDEX: 's_i',
  SCATTER_CHART_II: 's_c_ii',
  SCATTER_CHART_BOUND: 's_c_bound',
  SCATTER_CHART_FUND: 's_c_fund',
  METRICS_SETTINGS_COMPANY_GROUP: 'ms_co_grp',
  METRICS_SETTINGS_COMPANY_CUSTOMIZE_FS: 'ms_co_cm_fs',
  METRICS_SETTINGS_COMPANY_FS_CHART_MAKER: 'ms_co_fs_cm',
  METRICS_SETTINGS_COMPANY_DASHBOARD_SPECIAL_TREATMENT: 'ms_co_dsh_st',
  METRICS_SETTINGS_COMPANY_DASHBOARD_LATEST_FS: 'ms_co_dsh_l_fs',
  METRICS_SETTINGS_COMPANY_BJ_SELECTION: 'ms_co_bj_sel',
  METRICS_SETTINGS_II_FS_CHART_MARKER: 'ms_ii_fs_cm',
  METRICS_SETTINGS_II_CONSTITUENTS: 'ms_ii_c',
  METRICS_SETTINGS_COMPANY_CUSTOM_CHART: 'ms_co_a',
  METRICS_SETTINGS_II_CUSTOM_CHART: 'ms_ii_a',
} as const;

/**
 * Leads from a stock type to its group in SETTINGS_GROUP_TYPE: fund_manager gives fo_fm. The types
 * fund_collection, intermediary and bond have no followed group.
 */
export const STOCK_TYPE_FOLLOWED_GROUP_TYPE = {
  company: 'fo_co',
  index: 'fo_idx',
  industry: 'fo_ind',
  fund: 'fo_fnd',
  fund_manager: 'fo_fm',
  convertible_bond: 'fo_cb',
  bond_index: 'fo_bidx',
} as const;

/**
 * Holds both spans, such as y10, and single steps, such as q. Note y1 and y: YEAR1 and YEAR are
 * different entries, and the report maps below use y.
 */
export const GRANULARITY = {
  FROM_START: 'fs',
  YEARS20: 'y20',
  YEARS10: 'y10',
  YEARS5: 'y5',
  YEARS3: 'y3',
  YEAR1: 'y1',
  YEAR: 'y',
  HALF_YEAR: 'hy',
  QUARTER: 'q',
  MONTH: 'm',
  WEEK: 'w',
  DAY: 'd',
} as const;

export const DATE_FLAG = {
  YEAR: 'year',
  QUARTER: 'quarter',
  MONTH: 'month',
  WEEK: 'week',
  DAY: 'day',
  LATEST: 'latest',
  EARLIEST: 'earliest',
} as const;

/**
 * Covers day, week and month; the other date flags have no counterpart here.
 */
export const DATE_FLAG_GRANULARITY = {
  day: 'd',
  week: 'w',
  month: 'm',
} as const;

export const REPORT_TYPE = {
  ANNUAL_REPORT: 'annual_report',
  INTERIM_REPORT: 'interim_report',
  FIRST_QUARTERLY_REPORT: 'first_quarterly_report',
  THIRD_QUARTERLY_REPORT: 'third_quarterly_report',
  QUARTERLY_REPORT: 'quarterly_report',
  OTHERS: 'others',
} as const;

/**
 * Keyed by quarter number. Property names are strings in JavaScript, so 2 and '2' both find
 * interim_report at run time.
 */
export const QUARTER_REPORT_TYPE = {
  1: 'first_quarterly_report',
  2: 'interim_report',
  3: 'third_quarterly_report',
  4: 'annual_report',
} as const;

/**
 * Lists which reports supply data points at a granularity. A half-yearly series uses two of the
 * four reports, and the quarterly list runs from the end of the year back to its start.
 */
export const GRANULARITY_REPORT_TYPES = {
  y: ['annual_report'],
  hy: ['annual_report', 'interim_report'],
  q: ['annual_report', 'third_quarterly_report', 'interim_report', 'first_quarterly_report'],
} as const;

export const REPORT_QUARTER = {
  ALL: 'all',
  Q1: 'q1',
  Q2: 'q2',
  Q3: 'q3',
  Q4: 'q4',
  WITH_LATEST: 'with_latest',
} as const;

/**
 * The same relation as QUARTER_REPORT_TYPE with q1 to q4 as keys. ALL and WITH_LATEST name no
 * single report and are left out.
 */
export const REPORT_QUARTER_REPORT_TYPE = {
  q1: 'first_quarterly_report',
  q2: 'interim_report',
  q3: 'third_quarterly_report',
  q4: 'annual_report',
} as const;

/**
 * Keeps step with GRANULARITY_REPORT_TYPES: hy offers q2 and q4 because just the interim and
 * annual reports count there. For y a quarter choice would be pointless, so it offers all alone.
 */
export const GRANULARITY_REPORT_QUARTERS = {
  q: ['all', 'q1', 'q2', 'q3', 'q4'],
  hy: ['all', 'q2', 'q4'],
  y: ['all'],
} as const;

export const FS_TABLE_TYPE = {
  NON_FINANCIAL: 'non_financial',
  BANK: 'bank',
  SECURITY: 'security',
  INSURANCE: 'insurance',
  REIT: 'reit',
  OTHER_FINANCIAL: 'other_financial',
  HYBRID: 'hybrid',
  FAKE: 'fake',
} as const;

export const FS_TABLE_NAME = {
  PROFIT_STATEMENT: 'ps',
  BALANCE_SHEET: 'bs',
  CASH_FLOW_STATEMENT: 'cfs',
  METRICS: 'm',
  FS_ATTRIBUTE: 'fs_a',
  PRICE_METRICS: 'pm',
  HOT_METRICS: 'hm',
  FUND_MANAGER_HOT_METRICS: 'fm_hm',
  FUND_COMPANY_HOT_METRICS: 'fc_hm',
} as const;

export const FS_STATEMENT_TABLES = ['bs', 'ps', 'cfs', 'm'] as const;

/**
 * FS_STATEMENT_TABLES without m, for code that needs the statements but not the metrics table.
 */
export const FS_THREE_STATEMENT_TABLES = ['bs', 'ps', 'cfs'] as const;

export const FS_PROFIT_BALANCE_TABLES = ['ps', 'bs'] as const;

export const METRICS_CATEGORY = {
  LATEST_METRICS: 'lm',
  FS_METRICS: 'fsm',
  HOT_METRICS: 'hm',
  CUSTOM_METRICS: 'cm',
  PRICE_METRICS: 'pm',
  FUND_MANAGER_HOT_METRICS: 'fm_hm',
  FUND_COMPANY_HOT_METRICS: 'fc_hm',
} as const;

/**
 * Only two categories span several tables and appear here. The entry custom is not a value of
 * FS_TABLE_NAME, so code that takes these as table names must treat it separately.
 */
export const METRICS_CATEGORY_TABLES = {
  lm: ['pm', 'hm'],
  fsm: ['ps', 'bs', 'cfs', 'm', 'fs_a', 'custom'],
} as const;

/**
 * Most codes join a base (t, c or ttm) to a suffix: _y2y, _c2c or _o. For example, ttm_y2y is the
 * TTM base with the Y2Y_GROWTH suffix.
 */
export const EXPRESSION_CALCULATE_TYPE = {
  TOTAL: 't',
  TOTAL_Y2Y_GROWTH: 't_y2y',
  TOTAL_C2C_GROWTH: 't_c2c',
  CHAIN: 'c',
  CHAIN_Y2Y_GROWTH: 'c_y2y',
  CHAIN_C2C_GROWTH: 'c_c2c',
  CHAIN_TO_YEAR: 'c_2y',
  TTM: 'ttm',
  TTM_Y2Y_GROWTH: 'ttm_y2y',
  TTM_C2C_GROWTH: 'ttm_c2c',
  TOTAL_ORIGIN: 't_o',
  CHAIN_ORIGIN: 'c_o',
  TTM_ORIGIN: 'ttm_o',
} as const;

/**
 * Also contains c_2y, whose key does not mention growth, so test membership in this list and do
 * not look for a suffix.
 */
export const GROWTH_EXPRESSION_TYPES = ['t_y2y', 't_c2c', 'c_2y', 'c_y2y', 'c_c2c', 'ttm_y2y', 'ttm_c2c'] as const;

/**
 * Maps a base code to its origin variant, as in c to c_o. Growth codes have no entry.
 */
export const ORIGIN_EXPRESSION_TYPE = {
  t: 't_o',
  c: 'c_o',
  ttm: 'ttm_o',
} as const;

export const DISPLAY_TYPE = {
  STRING: 'string',
  BOOLEAN: 'boolean',
  DATE: 'date',
  NUMBER_LARGE: 'number_large',
  NUMBER_MEDIUM: 'number_medium',
  NUMBER_SMALL: 'number_small',
  NUMBER_PERCENTAGE: 'number_percentage',
} as const;

export const VALUE_KIND = {
  MONEY: 'money',
  NUMBER: 'number',
  PERCENTAGE: 'percentage',
} as const;

export const UNIT_NAME = {
  TRILLION: 'trillion',
  TEN_BILLION: 'ten_billion',
  BILLION: 'billion',
  HUNDRED_MILLION: 'hundred_million',
  TEN_MILLION: 'ten_million',
  MILLION: 'million',
  TEN_THOUSAND: 'ten_thousand',
  THOUSAND: 'thousand',
  HUNDRED: 'hundred',
  TEN: 'ten',
  ONE: 'one',
  PERCENTAGE: 'percentage',
} as const;

/**
 * States how many ones a unit holds, so dividing by it converts: 250000000 / HUNDRED_MILLION is
 * 2.5. PERCENTAGE follows the same rule, as 0.12 / 0.01 is 12.
 */
export const UNIT_VALUE = {
  TRILLION: 1000000000000,
  BILLION: 1000000000,
  HUNDRED_MILLION: 100000000,
  MILLION: 1000000,
  TEN_THOUSAND: 10000,
  THOUSAND: 1000,
  HUNDRED: 100,
  TEN: 10,
  ONE: 1,
  PERCENTAGE: 0.01,
} as const;

/**
 * The numbers of UNIT_VALUE, keyed by the values of UNIT_NAME. The names ten_billion and
 * ten_million have no number in either table.
 */
export const UNIT_NAME_VALUE = {
  trillion: 1000000000000,
  billion: 1000000000,
  hundred_million: 100000000,
  million: 1000000,
  ten_thousand: 10000,
  thousand: 1000,
  hundred: 100,
  ten: 10,
  one: 1,
  percentage: 0.01,
} as const;

export const STATISTICS_DATA_TYPE = {
  MIN_VAL: 'minv',
  MAX_VAL: 'maxv',
  MAX_POSITIVIE_VAL: 'maxpv',
  MAX_REGULAR_VAL: 'maxrv',
  QUANTILE80_VAL: 'q8v',
  QUANTILE50_VAL: 'q5v',
  QUANTILE20_VAL: 'q2v',
  AVERAGE_VAL: 'avgv',
  CURRENT_VAL: 'cv',
  CURRENT_VAL_POSITION: 'cvpos',
  MIN_VAL_DATE: 'minvd',
  MAX_VAL_DATE: 'maxvd',
} as const;

export const STATISTICS_ORDER = {
  NEGATIVE_LARGER: 'negative_larger',
  NORMAL: 'normal',
} as const;

/**
 * These ids exceed 32 bits but stay below Number.MAX_SAFE_INTEGER, so they compare exactly as
 * numbers. Bitwise operators would cut them down to 32 bits and corrupt them.
 */
export const INDEX_ID = {
  ZZQZ: 1000001000002,
  GGQZ: 1001000001000015,
  SZZS: 1000000000001,
  HS300: 1000000000300,
  HSI: 1001000000000001,
  BP500: 101000000006472,
  SZ50: 1000000000016,
  ZZ500: 1000000000905,
  HLZS: 1000000000922,
  ZZ1000: 1000000000852,
  ZZYH: 1000000399986,
  US_NDX: 101000000009592,
} as const;
