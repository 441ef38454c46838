/**
 * Catalogues the codes for funds, indices, weightings, bonds, macro series and data categories,
 * plus the currencies that can be paired. Most sets are flat lists of strings that other code
 * compares or passes on. A few are relations: trading types lead to exchanges, base currencies
 * lead to quote currencies, and one list picks a subset of the weightings. Casing and separators
 * vary between sets and sometimes within one, so values cannot be derived from their keys.
 */
export const FUND_SECOND_LEVEL = {
  COMPANY: 'company',
  HYBRID: 'hybrid',
  BOND: 'bond',
  QDII: 'QDII',
  REIT: 'reit',
  FOF: 'fof',
  COMMODITY: 'commodity',
} as const;

/**
 * The values look like property names and are camelCase. CLOSED_END holds closedEnd without the
 * Flag ending of the others, so a name assembled from a pattern would miss it.
 */
export const FUND_FLAG = {
  INDEX: 'indexFundFlag',
  ACTIVE: 'activeFundFlag',
  ETF: 'etfFundFlag',
  LOF: 'lofFundFlag',
  PENSION_TARGET: 'pensionTargetFlag',
  FEEDER: 'feederFundFlag',
  CLASSIFICATION: 'classificationFlag',
  CLOSED_END: 'closedEnd',
} as const;

export const FUND_SPECIAL_TYPE = {
  MUTUAL_RECOGNITION: 'mutual_recognition',
} as const;

export const FUND_TRADING_TYPE = {
  EXCHANGE_TRADED: 'exchange_traded',
  OTC: 'otc',
} as const;

/**
 * Translates a trading type into EXCHANGE_TYPE values. The type otc leads to jj, not to the
 * exchange code otc, although that code exists too. Both entries are arrays, so callers can treat
 * one exchange and several alike.
 */
export const FUND_TRADING_TYPE_EXCHANGES = {
  exchange_traded: ['sh', 'sz'],
  otc: ['jj'],
} as const;

/**
 * Numeric ids, too large for 32-bit integers but exact as JavaScript numbers. STOCK_INDEX and
 * STOCK_ACTIVE have ids of their own beside STOCK, and STOCK_AND_HYBRID is a separate collection
 * too, so selecting one does not by itself select the others.
 */
export const FUND_COLLECTION_ID = {
  STOCK: 4000500000001,
  STOCK_INDEX: 4000500000101,
  STOCK_ACTIVE: 4000500000201,
  HYBRID: 4000500000002,
  BOND: 4000500000003,
  QDII: 4000500000004,
  FOF: 4000500000005,
  COMMODITY: 4000500000006,
  STOCK_AND_HYBRID: 4000500000007,
} as const;

/**
 * The codes for STRATEGY_AND_OPERATION and MACRO_OUTLOOK, sao and mo, return in FUND_MANAGER_FIELD
 * with the same spelling. MANAGER is m and MAIN_FS is m_fs, so compare whole values: a prefix test
 * for m would match both, and mo as well.
 */
export const FUND_FS_CONTENT_TYPE = {
  PROFILE: 'p',
  MAIN_FS: 'm_fs',
  MANAGER: 'm',
  STRATEGY_AND_OPERATION: 'sao',
  MACRO_OUTLOOK: 'mo',
  ASSET_COMBINATION: 'ac',
  ASSET_INDUSTRY_COMBINATION: 'aic',
  SHAREHOLDERS_STRUCTURE: 's_s',
  MANAGEMENT_COMPENSATION: 'm_c',
  SHAREHOLDINGS_TRADING_AMOUNT: 'sh_t_a',
} as const;

/**
 * Fields of sub-funds carry the prefix s_f_ and, apart from the shares, have plural names. The
 * fund itself uses the singular form: short_name stands beside s_f_short_names.
 */
export const FUND_PROFILE_FIELD = {
  NAME: 'name',
  SHORT_NAME: 'short_name',
  EXCHANGE_TRADED_SHORT_NAME: 'e_t_short_name',
  MAIN_STOCK_CODE: 'm_stock_code',
  OPERATION_MODE: 'op_mode',
  INCEPTION_DATE: 'inception_date',
  SHARES: 'shares',
  INVESTMENT_OBJECTIVE: 'investment_o',
  INVESTMENT_STRATEGY: 'investment_s',
  PERFORMANCE_COMPARISON_BENCHMARK: 'p_c_benchmark',
  RISK_RETURN_CHARACTERISTIC: 'risk_r_c',
  FUND_COMPANY_NAME: 'f_c_name',
  CUSTODY_NAME: 'c_name',
  IPO_DATE: 'ipo_date',
  SUB_FUND_SHORT_NAMES: 's_f_short_names',
  SUB_FUND_EXCHANGE_TRADED_SHORT_NAMES: 's_f_e_t_short_names',
  SUB_FUND_STOCK_CODES: 's_f_stock_codes',
  SUB_FUND_STOCK_FRONT_CODES: 's_f_stock_f_codes',
  SUB_FUND_SHARES: 's_f_shares',
} as const;

/**
 * DUTY is d and DEPARTURE_DATE is dd, so these too must be compared as whole strings.
 */
export const FUND_MANAGER_FIELD = {
  DUTY: 'd',
  WORKING_YEARS: 'wy',
  APPOINTMENT_DATE: 'ad',
  DEPARTURE_DATE: 'dd',
  MANAGER_DETAILS: 'md',
  STRATEGY_AND_OPERATION: 'sao',
  MACRO_OUTLOOK: 'mo',
} as const;

/**
 * Shares its two strings with DATE_OFFSET_DIRECTION, which has a further value, disabled. A value
 * from here fits there, but the reverse does not hold.
 */
export const ADJUST_DIRECTION = {
  FORWARD: 'forward',
  BACKWARD: 'backward',
} as const;

export const RETURN_TYPE = {
  YIELD: 'yield',
  TOTAL_RETURN: 'total_return',
} as const;

export const INTERMEDIARY_TYPE = {
  FUND_COMPANY: 'fund_company',
  SECURITIES_COMPANY: 'securities_company',
  SECURITIES_COMPANY_ASSET_MANAGEMENT_SUB_COMPAMNY: 'securities_company_amsc',
  INSURANCE_ASSET_MANAGEMENT_COMPAMNY: 'insurance_am_company',
  ZOV: 'zov',
} as const;

export const INDEX_SOURCE = {
  CSI: 'csi',
  CNI: 'cni',
  HSI: 'hsi',
  USI: 'usi',
  ZOVI: 'zovi',
} as const;

/**
 * CONVERTIBLE_BOND is the exception in this set: its value has capitals and a space. Lowercasing
 * before a comparison would make it fail to match.
 */
export const INDEX_CATEGORY = {
  SIZE: 'size',
  COMPOSITE: 'composite',
  SECTOR: 'sector',
  STYLE: 'style',
  THEMATIC: 'thematic',
  STRATEGY: 'strategy',
  CONVERTIBLE_BOND: 'Convertible Bond',
  OTHER: 'other',
} as const;

/**
 * Uses the string total_return, as RETURN_TYPE does, while the alternative differs: normal here
 * and yield there.
 */
export const INDEX_POINT_TYPE = {
  NORMAL: 'normal',
  TOTAL_RETURN: 'total_return',
} as const;

/**
 * Has one member, the same string as WEIGHTING_TYPE.MARKET_CAP_WEIGHTED, so its type is that
 * single literal and the compiler rejects other weightings.
 */
export const INDEX_WEIGHTING = {
  MARKET_CAP_WEIGHTED: 'mcw',
} as const;

/**
 * Average and median are alternatives to a weighting and share this set, so one field can select
 * any of them. The variants restricted to positive values have codes of their own, ewpvo and mpvo,
 * which are not formed by adding a suffix to ew or median.
 */
export const WEIGHTING_TYPE = {
  MARKET_CAP_WEIGHTED: 'mcw',
  EQUAL_WEIGHTED: 'ew',
  EQUAL_WEIGHTED_POSITIVIE_VALUES_ONLY: 'ewpvo',
  AVERAGE: 'avg',
  MEDIAN: 'median',
  MEDIAN_POSITIVE_VALUES_ONLY: 'mpvo',
  WEIGHTING_VALUE_WEIGHTED: 'wvw',
} as const;

/** Those by which valuations are published. */
export const VALUATION_WEIGHTINGS = [
  WEIGHTING_TYPE.MARKET_CAP_WEIGHTED,
  WEIGHTING_TYPE.EQUAL_WEIGHTED,
  WEIGHTING_TYPE.EQUAL_WEIGHTED_POSITIVIE_VALUES_ONLY,
  WEIGHTING_TYPE.AVERAGE,
  WEIGHTING_TYPE.MEDIAN,
] as const;

/**
 * Refer to these by key: EQUAL_WEIGHTED is equal here but ew in WEIGHTING_TYPE, so the two sets
 * cannot be compared directly.
 */
export const INDEX_CALCULATION_METHOD = {
  PASSCHE: 'paasche',
  GRADING: 'grading_weighted',
  DIVIDEND_GRADING: 'dividend_grading',
  EQUAL_WEIGHTED: 'equal',
  FREE_FLOAT_CAPITALIZATION: 'free_float_cap',
  MODIFIED_CAPITALIZATION_WEIGHTED: 'modified_cap_weighted',
  NEGOTIABLE_MC_WEIGHTED: 'negotiable_mc_weighted',
  CIRCULATION_AMOUNT_OF_CONSTITUENT_BONDS: 'circulation_amount_of_constituent_bonds',
} as const;

/**
 * IRREGULARLY and APERIODICALLY are distinct values; code that looks for indices without a fixed
 * rhythm has to accept both.
 */
export const REBALANCING_FREQUENCY = {
  ANNUALLY: 'annually',
  SEMI_ANNUALLY: 'semi-annually',
  QUARTERLY: 'quarterly',
  MONTHLY: 'monthly',
  IRREGULARLY: 'irregularly',
  APERIODICALLY: 'aperiodically',
} as const;

/**
 * SH_SZ_HK keeps its capitals in the value, while the others are lower case.
 */
export const INDEX_HOT_SPOT = {
  HIGH_DIVIDEND: 'high_dividend',
  GREEN: 'green',
  SOE_REFORM: 'soe_reform',
  SMART_BETA: 'smart_beta',
  STOCK_CONNECT: 'stock_connect',
  LOW_RISK: 'low_risk',
  ESG: 'esg',
  AREA: 'area',
  SH_SZ_HK: 'SH_SZ_HK',
} as const;

/**
 * NO_CHANGE is an explicit value, so an unchanged constituent can be told apart from one whose
 * change is undefined.
 */
export const CONSTITUENT_CHANGE_TYPE = {
  INCLUSION: 'inclusion',
  EXCLUSION: 'exclusion',
  NO_CHANGE: 'no_change',
} as const;

export const CONSTITUENTS_SCOPE = {
  CURRENT: 'current',
  HISTORY: 'history',
} as const;

export const BOND_CATEGORY = {
  GOVERNMENT_SECURITIES: 'gs',
  FINANCIAL_BONDS: 'fb',
  CORPORATE_DEBENTURE_BONDS: 'cdb',
  CENTRAL_BANK_BILLS: 'cbb',
  INTERNATIONAL_INSTITUTION_BONDS: 'iib',
  DOMESTIC_BONDS_ALL: 'dba',
} as const;

/**
 * Short codes are unique within this set but not across sets: sp is SILVER_PRICE here and
 * SINGLE_PERIOD in PERIOD_CALCULATE_TYPE, and cp is COPPER_PRICE here and CURRENT_PERIOD there.
 * Investor and stamp duty series have one code per frequency, so the weekly and monthly figures
 * are requested separately. Crude oil and natural gas have another code for their future contract.
 */
export const MACRO_DATA_TYPE = {
  WEEKLY_INVESTOR: 'wi',
  MONTHLY_INVESTOR: 'mi',
  WEEKLY_STAMP_DUTY: 'wsd',
  MONTHLY_STAMP_DUTY: 'msd',
  MONTHLY_CREDIT_SECURITIES_ACCOUNT: 'mcsa',
  NATIONAL_DEBT: 'nd',
  NATIONAL_DEBT_BALANCE: 'ndb',
  CERTIFICATES_OF_DEPOSIT: 'cd',
  GDP: 'g',
  POPULATION: 'p',
  FOREIGN_TRADE: 'ft',
  MONEY_SUPPLY: 'ms',
  SOCIAL_FINANCING: 'sf',
  PRICE_INDEX: 'pi',
  ENERGY: 'e',
  DOMESTIC_TRADE: 'dt',
  DOMESTIC_DEBT_SECURITIES: 'dds',
  INVESTMENT_IN_FIXED_ASSETS: 'iifa',
  REAL_ESTATE: 're',
  TRAFFIC_TRANSPORTATION: 'tt',
  AUTHORITY_BALANCE_SHEET: 'abs',
  GOLD_PRICE: 'gp',
  SILVER_PRICE: 'sp',
  PLATINUM_PRICE: 'pp',
  PETROLEUM: 'petroleum',
  NATURAL_GAS: 'natural_gas',
  CURDE_OIL: 'co',
  CRUDE_OIL_FUTURE_CONTRACT_1: 'cofc1',
  NATURAL_GAS_FUTURE_CONTRACT_1: 'ngfc1',
  FINANCE: 'finance',
  INTEREST_RATES: 'ir',
  LOANS_INTEREST_RATES: 'lir',
  REQUIRED_RESERVES: 'rr',
  LOAN_PRIME_RATE: 'lpr',
  EXCHANGE_RATE: 'ec',
  LEVERAGE_RATIO: 'lr',
  MLF: 'mlf',
  SHIBOR: 'shibor',
  COPPER_PRICE: 'cp',
  NON_FERROUS_METALS: 'nfm',
  FOREGIN_ASSETS: 'f_a',
  RMB_LOANS: 'rl',
  RMB_DEPOSITS: 'rd',
  FIXING_REPO_RATE: 'frr',
  BOP_USD: 'bop_usd',
  INDUSTRY: 'i',
  OFFICIAL_RESERVE_ASSETS: 'ora',
  FUTURES: 'futures',
  GKS: 'gks',
  UNEMPLOYMENT_RATE: 'unemployment_rate',
} as const;

/**
 * The values use hyphens, unlike the underscores common elsewhere. Some are shorter than their
 * keys or worded differently: SHAREHOLDERS_NUMBER is shareholders-num, BELONGED_INDICES is indices
 * and BALANCE_OF_PAYMENTS is bop. Macro topics also appear in MACRO_DATA_TYPE under other codes,
 * gdp here against g there, so a value of one set cannot serve as the other. Investor and stamp
 * duty have a single category, without the split by frequency.
 */
export const DATA_CATEGORY = {
  SHORT_SELLING: 'short-selling',
  MUTUAL_MARKET: 'mutual-market',
  MARGIN_TRADING_AND_SECURITIES_LENDING: 'margin-trading-and-securities-lending',
  SENIOR_EXECUTIVE_SHARES_CHANGE: 'senior-executive-shares-change',
  MAJORITY_SHAREHOLDERS_SHARES_CHANGE: 'major-shareholders-shares-change',
  SHAREHOLDERS_NUMBER: 'shareholders-num',
  EQUITY_CHANGE: 'equity-change',
  HOT: 'hot',
  FUNDAMENTAL: 'fundamental',
  FS: 'fs',
  CONSTITUENTS: 'constituents',
  BELONGED_INDUSTRIES: 'industries',
  BELONGED_INDICES: 'indices',
  INFO: 'info',
  TURNOVER_RATE: 'turnover-rate',
  REPURCHASE: 'repurchase',
  PLEDGE: 'pledge',
  BLOCK_DEAL: 'block-deal',
  NET_VALUE: 'net-value',
  TOTAL_NET_VALUE: 'total-net-value',
  NET_VALUE_OF_DIVIDEND_REINVESTMENT: 'net-value-of-dividend-reinvestment',
  DIVIDEND: 'dividend',
  EMPLOYEE: 'employee',
  FEES: 'fees',
  MEASURES: 'measures',
  INQUIRY: 'inquiry',
  SPLIT: 'split',
  ALLOTMENT: 'allotment',
  SHAREHOLDINGS: 'shareholdings',
  SHAREHOLDERS_STRUCTURE: 'shareholders-structure',
  EXCHANGE_TRADED_CLOSE_PRICE: 'exchange-traded-close-price',
  PROFILE: 'profile',
  MANAGER: 'manager',
  DRAWDOWN: 'drawdown',
  SHARES: 'shares',
  TRADING_ABNORMAL: 'trading-abnormal',
  ASSET_COMBINATION: 'asset-combination',
  CONSTITUENT_WEIGHTINGS: 'constituent-weightings',
  ASSET_INDUSTRY_COMBINATION: 'asset-industry-combination',
  TRACKING_FUND: 'tracking-fund',
  OPERATION_REVENUE_CONSTITUTION: 'operation-revenue-constitution',
  OPERATING_DATA: 'operating-data',
  MAJORITY_SHAREHOLDERS: 'majority-shareholders',
  NOLIMIT_SHAREHOLDERS: 'nolimit-shareholders',
  FUND_SHAREHOLDERS: 'fund-shareholders',
  LATEST_SHAREHOLDERS: 'latest-shareholders',
  SHAREHOLDERS_EQUITY_CHANGE: 'shareholders-equity-change',
  FUND_COLLECTION_SHAREHOLDERS: 'fund-collection-shareholders',
  CUSTOMERS: 'customers',
  SUPPLIERS: 'suppliers',
  CURRENCY_EXCHANGE_RATE: 'currency-exchange-rate',
  USDX: 'usdx',
  RMBIDX: 'rmbidx',
  INVESTOR: 'investor',
  CREDIT_SECURITIES_ACCOUNT: 'credit-securities-account',
  STAMP_DUTY: 'stamp-duty',
  GDP: 'gdp',
  POPULATION: 'population',
  NATIONAL_DEBT: 'national-debt',
  FOREIGN_TRADE: 'foreign-trade',
  MONEY_SUPPLY: 'money-supply',
  REQUIRED_RESERVES: 'required-reserves',
  SOCIAL_FINANCING: 'social-financing',
  RMB_LOANS: 'rmb-loans',
  RMB_DEPOSITS: 'rmb-deposits',
  CENTRAL_BANK_BALANCE_SHEET: 'central-bank-balance-sheet',
  DOMESTIC_DEBT_SECURITIES: 'domestic-debt-securities',
  INVESTMENT_IN_FIXED_ASSETS: 'investment-in-fixed-assets',
  REAL_ESTATE: 'real-estate',
  DOMESTIC_TRADE: 'domestic-trade',
  TRAFFIC_TRANSPORTATION: 'traffic-transportation',
  PRICE_INDEX: 'price-index',
  ENERGY: 'energy',
  CRUDE_OIL: 'crude-oil',
  NATURAL_GAS: 'natural-gas',
  PETROLEUM: 'petroleum',
  GOLD_PRICE: 'gold-price',
  SILVER_PRICE: 'silver-price',
  PLATINUM_PRICE: 'platinum-price',
  CANDLESTICK: 'candlestick',
  PROFIT_RATIO: 'profit-ratio',
  INTEREST_RATES: 'interest-rates',
  FUND_LIST: 'fund-list',
  FUND_MANAGER_LIST: 'fund-manager-list',
  ASSET_SCALE: 'asset-scale',
  MANAGEMENT_FUNDS: 'management-funds',
  LEVERAGE_RATIO: 'leverage-ratio',
  NON_FERROUS_METALS: 'non-ferrous-metals',
  FOREIGN_ASSETS: 'foreign-assets',
  OFFICIAL_RESERVE_ASSETS: 'official-reserve-assets',
  ANNOUNCEMENT: 'announcement',
  INDUSTRIALIZATION: 'industrialization',
  BALANCE_OF_PAYMENTS: 'bop',
  UNEMPLOYMENT_RATE: 'unemployment-rate',
} as const;

/**
 * The first four strings equal those in STOCK_TYPE, so such a stock type is also a valid module.
 * MACRO has no stock type.
 */
export const DATA_MODULE = {
  COMPANY: 'company',
  INDEX: 'index',
  INDUSTRY: 'industry',
  FUND: 'fund',
  MACRO: 'macro',
} as const;

/**
 * Keys are base currencies and the arrays their counterparts; a base is not listed under itself.
 * Only CNY, HKD and USD are bases, so looking up EUR gives undefined even though it occurs in all
 * three lists. The lists are not extensions of one another: HKD has SGD and THB, which USD lacks,
 * so a pair must be checked under its own base.
 */
export const CURRENCY_PAIRS = {
  CNY: ['HKD', 'USD', 'EUR', 'JPY'],
  HKD: ['CNY', 'USD', 'JPY', 'EUR', 'GBP', 'SGD', 'CAD', 'MYR', 'MOP', 'TWD', 'AUD', 'THB', 'BRL'],
  USD: [
    'ARS',
    'AUD',
    'BRL',
    'CAD',
    'CHF',
    'CLP',
    'CNY',
    'COP',
    'DKK',
    'EUR',
    'GBP',
    'HKD',
    'MOP',
    'IDR',
    'ILS',
    'INR',
    'JPY',
    'KRW',
    'MXN',
    'MYR',
    'NOK',
    'PEN',
    'PHP',
    'PLN',
    'RUB',
    'SEK',
    'TRY',
    'TWD',
    'ZAR',
  ],
} as const;
