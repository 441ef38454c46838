/**
 * Fixes the string codes used for extraction tasks, their progress, data checks and brokerage
 * records. Nothing is computed here: the objects are plain lookups, and "as const" keeps their
 * literal values, so union types can be derived from them. That protection exists at compile time
 * only, since the objects are not frozen at run time. Keys and values often differ, as with
 * FUND_XBRL_PROFILE_EXTRACT and f_xbrl_p_e, so comparisons should go through the constant and not
 * through a string built from its key.
 */
export const EXTRACT_TASK_TYPE = {
  FS_PDF_EXTRACT: 'fs_pdf_extract',
  EXTEND_FS_PDF_EXTRACT: 'extend_fs_pdf_extract',
  FUND_SHAREHOLDINGS_EXTRACT: 'fund_shareholdings_extract',
  FUND_XBRL_PROFILE_EXTRACT: 'f_xbrl_p_e',
  FUND_XBRL_FEEDER_FUND_TARGET_EXTRACT: 'f_xbrl_fft_e',
  FUND_XBRL_MAIN_FS_EXTRACT: 'f_xbrl_m_fs_e',
  FUND_XBRL_MANAGER_EXTRACT: 'f_xbrl_m_e',
  FUND_XBRL_STRATEGY_AND_OPERATION_EXTRACT: 'f_xbrl_sao_e',
  FUND_XBRL_MACRO_OUTLOOK_EXTRACT: 'f_xbrl_mo_e',
  FUND_XBRL_ASSET_COMBINATION_EXTRACT: 'f_xbrl_ac_e',
  FUND_XBRL_ASSET_INDUSTRY_COMBINATION_EXTRACT: 'f_xbrl_aic_e',
  FUND_XBRL_STOCK_SHARES_HOLDINGS_EXTRACT: 'f_xbrl_s_sh_e',
  FUND_XBRL_BOND_SHARES_HOLDINGS_EXTRACT: 'f_xbrl_b_sh_e',
  FUND_XBRL_DIVIDEND_EXTRACT: 'f_xbrl_d_e',
  FUND_XBRL_SET_UP_SHARES_EXTRACT: 'f_xbrl_s_t_s_e',
  FUND_XBRL_SUMMARY_UPDATE_EXTRACT: 'f_xbrl_s_u_e',
  FUND_XBRL_SHAREHOLDERS_STRUCTURE_EXTRACT: 'f_xbrl_sh_s_e',
  FUND_XBRL_MANAGEMENT_COMPENSATION_EXTRACT: 'f_xbrl_m_c_e',
  FUND_PDF_SPLIT_EXTRACT: 'f_pdf_s_e',
  STOCK_THREE_FS_EXTRACT: 'stock_three_fs_extract',
  STOCK_PARSING_FS_END_DAE: 'stock_parsing_fs_end_date',
  FUND_XBRL_SHAREHOLDINGS_TRADING_AMOUNT: 'f_xbrl_sh_t_a',
} as const;

/**
 * The values mix full words and initials, so the form of one says nothing about the next: FS_IPO
 * is fs_ipo, but OPERATION_REVENUE_CONSTITUTION_IPO is orc_ipo, without the underscores of o_r_c.
 */
export const EXTRACT_DATA_TYPE = {
  FS: 'fs',
  FS_EXTEND: 'fs_extend',
  OPERATING_DATA: 'o_d',
  OPERATION_REVENUE_CONSTITUTION: 'o_r_c',
  OPERATION_REVENUE_CONSTITUTION_IPO: 'orc_ipo',
  EMPLOYEE: 'employee',
  CUSTOMER_AND_SUPPLIER: 'c_a_s',
  CAPITAL_STRUCTURE: 'c_s',
  FS_IPO: 'fs_ipo',
  FS_SPO: 'fs_spo',
  SENIOR_EXECUTIVE: 's_e',
} as const;

/**
 * A test for CHECKED alone misses MANUAL_CHECKED, because the two are separate strings; code that
 * accepts either has to name both. TO_MD and TO_VECTOR hold values that start with a digit.
 */
export const EXTRACT_STATUS = {
  READY: 'ready',
  DOING: 'doing',
  ERROR: 'error',
  TO_MD: '2_md',
  TO_VECTOR: '2_vector',
  DONE: 'done',
  CHECKED: 'checked',
  MANUAL_CHECKED: 'manual_checked',
  CHECK_FAILED: 'check_failed',
  IGNORE: 'ignore',
  SYNCED: 'synced',
} as const;

export const EXTRACT_SOURCE = {
  FS_PDF: 'fs_pdf',
  INTERNAL_TXT: 'internal_txt',
  EXTERNAL_TXT: 'external_txt',
} as const;

/**
 * Annual and quarterly outlines have separate keys for A and for H, while the statement items are
 * split by market and statement only.
 */
export const EXTRACT_CONFIG_KEY = {
  STOCK_A_FS_PDF_OUTLINES_ANNUAL: 'stock_a_fs_pdf_outlines_annual',
  STOCK_A_FS_PDF_OUTLINES_QUARTER: 'stock_a_fs_pdf_outlines_quarter',
  STOCK_H_FS_PDF_OUTLINES_ANNUAL: 'stock_h_fs_pdf_outlines_annual',
  STOCK_H_FS_PDF_OUTLINES_QUARTER: 'stock_h_fs_pdf_outlines_quarter',
  STOCK_A_FS_PROFIT_STATEMENT_ITEM: 'stock_a_fs_ps_i',
  STOCK_A_FS_BALANCE_SHEET_ITEM: 'stock_a_fs_bs_item',
  STOCK_A_FS_CASH_FLOW_STATEMENT_ITEM: 'stock_a_fs_cfs_item',
  STOCK_H_FS_PROFIT_STATEMENT_ITEM: 'stock_h_fs_ps_i',
  STOCK_H_FS_BALANCE_SHEET_ITEM: 'stock_h_fs_bs_item',
  STOCK_H_FS_CASH_FLOW_STATEMENT_ITEM: 'stock_h_fs_cfs_item',
} as const;

/**
 * One-letter codes have meaning only within their own set: a is ARRAY here and MARKET_TYPE.A
 * elsewhere.
 */
export const DATA_SHAPE = {
  OBJECT: 'o',
  ARRAY: 'a',
} as const;

export const FIELD_VALUE_TYPE = {
  TEXT: 't',
  NUMBER: 'n',
  DATE: 'd',
} as const;

export const DATA_CHECK_TYPE = {
  CHECK_MAX_MIN: 'c_max_min',
  CHECK_AVERAGE: 'c_avg',
} as const;

export const DATA_CHECK_COMPARE_TYPE = {
  COMPARE_HISTORY: 'c_history',
  COMPARE_SELF: 'c_self',
} as const;

export const HANDLING_STATUS = {
  UNHANDLED: 'unhandled',
  IGNORE: 'ignore',
  PROCESSING: 'processing',
  IMPLEMENTED: 'implemented',
} as const;

/**
 * Holds the same four strings as HANDLING_STATUS, so the compiler accepts a value of one where the
 * other is expected and cannot report a mix-up.
 */
export const PROCESSING_STATUS = {
  UNHANDLED: 'unhandled',
  PROCESSING: 'processing',
  IGNORE: 'ignore',
  IMPLEMENTED: 'implemented',
} as const;

/**
 * Ends in done where the two sets above end in implemented, so its union type cannot be assigned
 * to theirs.
 */
export const CHECK_STATUS = {
  UNHANDLED: 'unhandled',
  IGNORE: 'ignore',
  PROCESSING: 'processing',
  DONE: 'done',
} as const;

export const ACCESS_LIST_TYPE = {
  BLACKLIST: 'blacklist',
  WHITELIST: 'whitelist',
} as const;

export const API_ACCESS_VIEW = {
  ACCESS_TIME: 'access_time',
  DATE_RANGE: 'date_range',
} as const;

export const BROKERAGE_FIRM = {
  GUO_JIN: 'guo_jin',
  ZHONG_JIN: 'zhong_jin',
  ZHONG_JIN_WEALTH: 'zhong_jin_wealth',
  HUA_BAO: 'hua_bao',
  YIN_HE: 'yin_he',
  DONG_GUAN: 'dong_guan',
} as const;

export const BROKERAGE_FLOW_CATEGORY = {
  TRADING_RELATED: 't_r',
  STOCK_BALLOT: 's_b',
  DIVIDEND_RELATED: 'd_r',
  REVERSE_REPURCHASE: 'r_rp',
  NO_STATISTICS: 'n_s',
  BANK_TRANSFER: 'b_t',
} as const;
