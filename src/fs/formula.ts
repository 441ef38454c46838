/** A metric id in a formula: the text between brackets. */
export const FORMULA_ID_REGEX = /\[([^\]]+)\]/g;

/** A moving average, "mavg(expression, '20d')"; blanks around the expression belong to its group. */
export const MAVG_REGEX = /mavg\(((?:[^,()]|\([^)]*\))*),\s*(['"])(\d+(?:td|[dwmy]))\2\s*\)/gi;

export const FORMULA_ILLEGAL_TYPE = {
  IS_EMPTY: 'is_empty',
  NO_FOUND_ID: 'no_found_id',
  NO_DEPENDENT: 'no_dependent',
  IDS_LENGTH_LIMITED: 'ids_length_limited',
  FORMULA_ILLEGAL: 'formula_illegal',
  ILLEGAL_CHAR: 'illegal_char',
} as const;

export const METRICS_OPTION_TYPE = {
  CALCULATE_TYPE: 'calculate_type',
  UNIT: 'unit',
  POS_GRANULARITY: 'pos_granularity',
  POS_STATISTICS: 'pos_statistics',
  METRICS_TYPE: 'metrics_type',
} as const;

/** Holders with this share of the capital or more are outside the effective circulation. */
export const SUBSTANTIAL_SHAREHOLDING_RATIO = 0.05;

/** How far a holder report may lie from the capital structure that it belongs to. */
export const SAFE_SHAREHOLDERS_DIFF_DAYS = 15;

export const getSafeShareholdersDiffDays = (): number => SAFE_SHAREHOLDERS_DIFF_DAYS;

/** Spaces the operators of a formula; closing tags, dates and the names of metrics stay whole. */
export const formatFormulaText = (text: string): string =>
  text
    .replace(/（/g, ' (')
    .replace(/）/g, ') ')
    .replace(/([^<])\s*([+*/-])\s*/g, '$1 $2 ')
    .replace(/(\d{4}) - (\d{2}) - (\d{2})/g, '$1-$2-$3')
    .replace(/PE - TTM/g, 'PE-TTM')
    .replace(/PS - TTM/g, 'PS-TTM')
    .replace(/EV \/ EBIT/g, 'EV/EBIT');
