/**
 * Names the choices that control how financial figures are laid out, calculated and charted. Three
 * maps narrow what may be combined: expression types to calculation codes, value types to
 * expressions, and period types to their groups. Their calculation codes match strings declared
 * with the core constants, but no import ties them together, so both sides must be edited in step.
 * The remaining sets are independent options that hold no logic.
 */
export const ROW_TYPE = {
  TITLE: 't',
  TITLE_WITHOUT_PREFIX: 'twop',
  EXPRESSION_TITLE: 'et',
  EXPRESSION_FORMULA: 'ef',
  EXPRESSION_CONTRARY: 'ec',
  EXPRESSION_DELETED: 'ed',
  EXPRESSION_IMPORTANT: 'ei',
} as const;

export const EXPRESSION_TYPE = {
  NUMBER_ABY: 'number_aby',
  NUMBER_ABC: 'number_abc',
  NUMBER_CBC: 'number_cbc',
  NUMBER_STATUS: 'number_status',
  PERCENTAGE_ABY: 'percentage_aby',
  PERCENTAGE_STATUS: 'percentage_status',
  __NUMBER_FIXED: '__number_fixed',
} as const;

/**
 * Restricts which calculation codes an expression type may use. Of these, only number_aby allows
 * c_2y, and number_abc and both status types exclude the ttm codes. The type __number_fixed has no
 * entry, so check for it before the lookup.
 */
export const EXPRESSION_TYPE_CALCULATE_TYPES = {
  number_aby: ['t', 't_y2y', 'c', 'c_y2y', 'c_c2c', 'c_2y', 'ttm', 'ttm_y2y', 'ttm_c2c'],
  number_abc: ['t', 't_y2y', 't_c2c', 'c', 'c_y2y', 'c_c2c'],
  number_cbc: ['t', 't_y2y', 'c', 'c_y2y', 'c_c2c', 'ttm', 'ttm_y2y', 'ttm_c2c'],
  number_status: ['t', 't_y2y', 't_c2c'],
  percentage_aby: ['t', 't_y2y', 'c', 'c_y2y', 'c_c2c', 'ttm', 'ttm_y2y', 'ttm_c2c'],
  percentage_status: ['t', 't_y2y', 't_c2c'],
} as const;

/**
 * CHAIN_TO_YEAR is c2y here but c_2y in EXPRESSION_CALCULATE_TYPE; the two strings do not compare
 * equal.
 */
export const FS_VALUE_TYPE = {
  TOTAL: 't',
  CHAIN: 'c',
  CHAIN_TO_YEAR: 'c2y',
  VALUE: 'v',
  YOY: 'yoy',
  COC: 'coc',
  TTM: 'ttm',
} as const;

/**
 * The origin code comes first in each list, followed by growth codes. For t only the year-on-year
 * code follows, so t_c2c is not reached from here.
 */
export const FS_VALUE_TYPE_EXPRESSIONS = {
  t: ['t_o', 't_y2y'],
  c: ['c_o', 'c_y2y', 'c_c2c'],
  ttm: ['ttm_o', 'ttm_y2y', 'ttm_c2c'],
} as const;

export const PERIOD_CALCULATE_TYPE = {
  TOTAL: 't',
  TOTAL_Y2Y_GROWTH: 't_y2y',
  TOTAL_C2C_GROWTH: 't_c2c',
  SINGLE_PERIOD: 'sp',
  SINGLE_PERIOD_Y2Y_GROWTH: 'sp_y2y',
  SINGLE_PERIOD_C2C_GROWTH: 'sp_c2c',
  CURRENT_PERIOD: 'cp',
  CURRENT_PERIOD_Y2Y_GROWTH: 'cp_y2y',
} as const;

/**
 * Groups codes under their base, which is itself the first member. TOTAL_C2C_GROWTH belongs to no
 * group, so looping over the groups does not visit it.
 */
export const PERIOD_CALCULATE_TYPE_GROUPS = {
  t: ['t', 't_y2y'],
  cp: ['cp', 'cp_y2y'],
  sp: ['sp', 'sp_y2y', 'sp_c2c'],
} as const;

export const CONSOLIDATION_TYPE = {
  CONSOLIDATED: 'consolidated',
  PARENT_COMPANY: 'parent_company',
} as const;

/**
 * Values are camelCase, unlike most codes here, so they must be matched with that exact casing.
 */
export const FS_ATTRIBUTE_NAME = {
  CURRENCY: 'currency',
  STANDARD_DATE: 'standardDate',
  REPORT_DATE: 'reportDate',
  FS_END_DATE: 'fsEndDate',
  FIRST_REPORT_DATE: 'firstReportDate',
  REPORT_TYPE: 'reportType',
  START_DATE: 'startDate',
  ACCOUNTING_FIRM: 'accountingFirm',
  ACCOUNTANT: 'accountant',
  AUDIT_REMARK: 'auditRemark',
  AUDIT_OPINION_TYPE: 'auditOpinionType',
} as const;

export const FS_ITEM_SOURCE = {
  EXTEND: 'extend',
  ZOV_TASK: 'zov_task',
  DS_TASK: 'ds_task',
} as const;

export const FS_REPORT_VERSION = {
  ORIGINAL: 'original',
  REBUILT: 'rebuilt',
} as const;

/**
 * The casing differs between FQ and q4, and comparison is case-sensitive, so use the constants.
 */
export const PERIOD_POINT = {
  START: 'FQ',
  END: 'q4',
  AVG: 'avg',
} as const;

export const METRICS_DATA_FILTER = {
  ALL_DATA: 'all_data',
  HIDE_NO_DATA_METRICS: 'hide_no_data_metrics',
} as const;

export const VALUE_MODE = {
  NUMERICAL_VALUE: 'numerical_value',
  PROPORTION: 'proportion',
} as const;

export const SORT_TYPE = {
  NULL_UNDEFINED_NAN_TO_END: 'null_undefined_nan_to_end',
  COMPANY_OPERATION: 'company_operation',
} as const;

/**
 * The letter c is CURRENT in this set but CHAIN in FS_VALUE_TYPE, so a bare code must stay with
 * the set it came from.
 */
export const PERIOD_VALUE_TYPE = {
  TOTAL: 't',
  CURRENT: 'c',
  MONTH_OF_YEAR: 'moy',
  QUARTER_OF_YEAR: 'qoy',
} as const;

export const RAIL_POSITION = {
  UPPER: 'u',
  MIDDLE_AND_UPPER: 'm_a_u',
  MIDDLE: 'm',
  MIDDLE_AND_LOWER: 'm_a_l',
  LOWER: 'l',
} as const;

export const SUBMIT_MODE = {
  AUTO: 'auto',
  MANUAL: 'manual',
} as const;

export const SELECTION_MODE = {
  SPECIFIES: 'specifies',
  EXCLUDE: 'exclude',
  INCLUDE: 'include',
} as const;

export const DATE_DIRECTION = {
  DATE_HORIZONTAL: 'horizontal',
  DATE_VERTICAL: 'vertical',
} as const;

/**
 * Joins a DATE_DIRECTION value and an order with a spaced hyphen. Splitting on ' - ' gives
 * horizontal and ascend; splitting on the hyphen alone leaves spaces attached.
 */
export const DATE_ORDER_DIRECTION = {
  DATE_ASCEND_HORIZONTAL: 'horizontal - ascend',
  DATE_DESCEND_HORIZONTAL: 'horizontal - descend',
  DATE_ASCEND_VERTICAL: 'vertical - ascend',
  DATE_DESCEND_VERTICAL: 'vertical - descend',
} as const;

export const PERIOD_SELECTION = {
  LATEST_QUARTER: 'lq',
  LATEST_HALF_YEAR: 'lhy',
  LATEST_YEAR: 'ly',
  CURRENT_YEAR_Q1: 'cyq1',
  CURRENT_YEAR_Q2: 'cyq2',
  CURRENT_YEAR_Q3: 'cyq3',
  CURRENT_YEAR_Q4: 'cyq4',
} as const;

/**
 * Reduces a selection to its quarter number: ly gives 4, the year end, and lhy gives 2.
 * LATEST_QUARTER is missing because its quarter depends on the data, so it has to be resolved
 * elsewhere.
 */
export const PERIOD_SELECTION_QUARTER = {
  cyq1: 1,
  cyq2: 2,
  cyq3: 3,
  cyq4: 4,
  ly: 4,
  lhy: 2,
} as const;

export const DATA_LABELS_TYPE = {
  HIDE: 'hide',
  MIN_MAX: 'min_max',
  ALL: 'all',
  ANNUAL: 'annual',
  START_END: 'start_end',
} as const;

export const CHART_TYPE = {
  LINE: 'line',
  BAR: 'bar',
  AREA_LINE: 'area_line',
} as const;

/**
 * Same strings as CHART_TYPE, so values of the two sets are interchangeable to the compiler.
 */
export const METRICS_CHART_TYPE = {
  LINE: 'line',
  BAR: 'bar',
  AREA_LINE: 'area_line',
} as const;

export const BAR_LAYOUT = {
  PARALLEL: 'parallel',
  STACK: 'stack',
} as const;

/**
 * The values do not follow from the keys, NUMBER being original_num, so refer to them through the
 * constant.
 */
export const CHART_VALUE_MODE = {
  NUMBER: 'original_num',
  FIRST: 'fisrt',
  LAST: 'last',
  FIRST_CUMULATIVE_VALUE: 'first_cv',
} as const;

export const Y_AXIS_MODE = {
  AUTO: 'auto',
  EXCLUSIVE: 'exclusive',
  CUSTOM: 'custom',
} as const;

export const DATE_OFFSET_DIRECTION = {
  FORWARD: 'forward',
  BACKWARD: 'backward',
  DISABLED: 'disabled',
} as const;

/**
 * A logarithmic axis can show positive values only, because zero and negative numbers have no real
 * logarithm.
 */
export const AXIS_SCALE_TYPE = {
  LINEAR: 'linear',
  LOGARITHMIC: 'logarithmic',
} as const;
