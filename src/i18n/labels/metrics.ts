/*
 * Builds lookup tables that give display text for the codes used in metrics, reports, units and
 * charts. Keys are computed from the shared constants and values are English strings passed
 * through I18nMarker; each finished object then goes to labelMap, whose result is exported. All of
 * this runs once, when the module is first loaded, so the constants and both helpers must already
 * be initialised by then, which an import cycle could prevent. Some strings are ICU select
 * messages rather than finished text and need an argument when they are formatted. The tables
 * don't refer to one another, though several repeat the same wording.
 */
import {
  BAR_LAYOUT,
  BOND_INDEX_METRICS_NAME,
  CHART_VALUE_MODE,
  CONSOLIDATION_TYPE,
  DATA_VALUE_TYPE,
  EXPRESSION_CALCULATE_TYPE,
  FS_TABLE_NAME,
  FS_VALUE_TYPE,
  FUND_PRICE_METRICS_NAME,
  GRANULARITY,
  HOT_METRICS_TYPE,
  PERIOD_CALCULATE_TYPE,
  PRICE_METRICS_NAME,
  REPORT_QUARTER,
  REPORT_TYPE,
  STATISTICS_DATA_TYPE,
  STOCK_ATTRIBUTE,
  UNIT_NAME,
  VALUE_KIND,
  VALUE_MODE,
  WEIGHTING_TYPE,
} from '@/constants';

import { I18nMarker } from '../translate';
import { labelMap } from './labelMap';

/**
 * Mixes valuation ratios, prices, trading figures, margin balances, shareholdings and index points
 * in one key space, so two members with equal values would collide and the later entry would
 * silently win. Near-identical entries differ by a qualifier that has to stay in the text:
 * CLOSE_POINT reads 'Close Point' while R_CLOSE_POINT reads 'Total Return Close Point', and the
 * three circulation market cap entries differ in the same way. This table uses mostly title case,
 * unlike the lower-case tables below, so 'Close Point' here and 'close point' elsewhere are
 * different strings.
 */
export const PRICE_METRICS_NAME_LABELS = labelMap({
  [PRICE_METRICS_NAME.PE_TTM]: I18nMarker('PE-TTM'),
  [PRICE_METRICS_NAME.PB]: I18nMarker('PB'),
  [PRICE_METRICS_NAME.PB_WITHOUT_GOODWILL]: I18nMarker('PB without goodwill'),
  [PRICE_METRICS_NAME.PEV]: I18nMarker('PEV'),
  [PRICE_METRICS_NAME.PS_TTM]: I18nMarker('PS-TTM'),
  [PRICE_METRICS_NAME.DEDUTION_PE_TTM]: I18nMarker('Deduction of PE-TTM'),
  [PRICE_METRICS_NAME.PCF_TTM]: I18nMarker('PCF-TTM'),
  [PRICE_METRICS_NAME.EV_EBIT_RATIO]: I18nMarker('EV/EBIT'),
  [PRICE_METRICS_NAME.EV_EBITDA_RATIO]: I18nMarker('EV/EBITDA'),
  [PRICE_METRICS_NAME.EARNINGS_YIELD]: I18nMarker('Earnings Yield'),
  [PRICE_METRICS_NAME.DIVIDEND_YIELD_RATIO]: I18nMarker('Dividend Yield Ratio'),
  [PRICE_METRICS_NAME.STOCK_PRICE]: I18nMarker('Stock Price'),
  [PRICE_METRICS_NAME.STOCK_PRICE_CHANGE]: I18nMarker('Stock Price Change'),
  [PRICE_METRICS_NAME.STOCK_PRICE_AMPLITUDE]: I18nMarker('Stock Price Amplitude'),
  [PRICE_METRICS_NAME.TRADING_VOLUME]: I18nMarker('Trading Volume'),
  [PRICE_METRICS_NAME.TRADING_AMOUNT]: I18nMarker('Trading Amount'),
  [PRICE_METRICS_NAME.TURNOVER_RATE]: I18nMarker('Turnover Rate'),
  [PRICE_METRICS_NAME.FORWARD_ADJUSTED_STOCK_PRICE]: I18nMarker('Forward Adjusted Stock Price'),
  [PRICE_METRICS_NAME.BACKWARD_ADJUSTED_STOCK_PRICE]: I18nMarker('Backward Adjusted Stock Price'),
  [PRICE_METRICS_NAME.ZOV_FORWARD_ADJUSTED_STOCK_PRICE]: I18nMarker('Zoviana Forward Adjusted Stock Price'),
  [PRICE_METRICS_NAME.MARKET_CAP]: I18nMarker('Market Cap'),
  [PRICE_METRICS_NAME.CIRCULATION_MARKET_CAP]: I18nMarker('Circulation Market Cap'),
  [PRICE_METRICS_NAME.EFFECTIVE_CIRCULATION_MARKET_CAP]: I18nMarker('Effective Circulation Market Cap'),
  [PRICE_METRICS_NAME.EFFECTIVE_CIRCULATION_MARKET_CAP_PER_SHAREHOLDER]: I18nMarker(
    'Effective circulation market cap per shareholder',
  ),
  [PRICE_METRICS_NAME.CLOSE_POINT]: I18nMarker('Close Point'),
  [PRICE_METRICS_NAME.CLOSE_POINT_CHANGE]: I18nMarker('Close Point Change'),
  [PRICE_METRICS_NAME.R_CLOSE_POINT]: I18nMarker('Total Return Close Point'),
  [PRICE_METRICS_NAME.R_CLOSE_POINT_CHANGE]: I18nMarker('Total Return Close Point Change'),
  [PRICE_METRICS_NAME.CLOSE_POINT_AMPLITUDE]: I18nMarker('Index Close Point Amplitude'),
  [PRICE_METRICS_NAME.FUND_EXCHANGE_TRADED_SUBSCRIPTION_NET_INFLOW_MARKET_A]: I18nMarker(
    'Fund exchange traded subscription net infolow of Market A',
  ),
  [PRICE_METRICS_NAME.SHAREHOLDERS_NUM]: I18nMarker('Total Shareholders Num'),
  [PRICE_METRICS_NAME.FINANCING_PURCHASE_AMOUNT]: I18nMarker('Financing purchase amount'),
  [PRICE_METRICS_NAME.FINANCING_REPAYMENT_AMOUNT]: I18nMarker('Financing repayment amount'),
  [PRICE_METRICS_NAME.FINANCING_NET_PURCHASE_AMOUNT]: I18nMarker('Financing net purchase amount'),
  [PRICE_METRICS_NAME.FINANCING_BALANCE]: I18nMarker('Financing balance'),
  [PRICE_METRICS_NAME.SECURITIES_SELL_AMOUNT]: I18nMarker('Securities sell amount'),
  [PRICE_METRICS_NAME.SECURITIES_REPAYMENT_AMOUNT]: I18nMarker('Securities repayment amount'),
  [PRICE_METRICS_NAME.SECURITIES_NET_SELL_AMOUNT]: I18nMarker('Securities net sell amount'),
  [PRICE_METRICS_NAME.SECURITIES_BALANCE]: I18nMarker('Securities balance'),
  [PRICE_METRICS_NAME.HA_SHAREHOLDINGS]: I18nMarker('HA shareholdings'),
  [PRICE_METRICS_NAME.HA_SHAREHOLDINGS_AMOUNT]: I18nMarker('HA shareholdings amount'),
  [PRICE_METRICS_NAME.AH_SHAREHOLDINGS]: I18nMarker('AH shareholdings'),
  [PRICE_METRICS_NAME.AH_SHAREHOLDINGS_AMOUNT]: I18nMarker('AH shareholdings amount'),
  [PRICE_METRICS_NAME.PEG]: I18nMarker('PEG'),
  [PRICE_METRICS_NAME.DEDUCTION_PEG]: I18nMarker('Deduction of PEG'),
  [PRICE_METRICS_NAME.FUND_EXCHANGE_TRADED_ASSET_SCALE_MARKET_A]: I18nMarker(
    'Fund exchange traded asset scale of Market A',
  ),
});

/**
 * Net value and total net value are separate series with separate labels. The 'fund' prefix is
 * part of each string, so a caller that adds its own prefix would show it twice.
 */
export const FUND_PRICE_METRICS_LABELS = labelMap({
  [FUND_PRICE_METRICS_NAME.FUND_PRICE]: I18nMarker('fund price'),
  [FUND_PRICE_METRICS_NAME.NET_VALUE]: I18nMarker('fund net value'),
  [FUND_PRICE_METRICS_NAME.TOTAL_NET_VALUE]: I18nMarker('fund total net value'),
});

/**
 * The wording follows what is displayed rather than the member names: INDEX_PRICE reads 'close
 * point', INDEX_AMOUNT reads 'candlestick amount' and BONDS_TOTAL_MARKET_MAP reads 'bonds total
 * market cap'. Search by key, not by label, when tracing a metric back to its constant.
 */
export const BOND_INDEX_METRICS_LABELS = labelMap({
  [BOND_INDEX_METRICS_NAME.INDEX_PRICE]: I18nMarker('close point'),
  [BOND_INDEX_METRICS_NAME.INDEX_CHANGE]: I18nMarker('close point change'),
  [BOND_INDEX_METRICS_NAME.INDEX_AMOUNT]: I18nMarker('candlestick amount'),
  [BOND_INDEX_METRICS_NAME.BONDS_TOTAL_CONVERT_VALUE]: I18nMarker('bonds total conversion value'),
  [BOND_INDEX_METRICS_NAME.BONDS_TOTAL_MARKET_MAP]: I18nMarker('bonds total market cap'),
  [BOND_INDEX_METRICS_NAME.BONDS_PRICE_MEDIAN]: I18nMarker('bonds price median'),
  [BOND_INDEX_METRICS_NAME.BONDS_CONVERT_DISCOUNT_MEDIAN]: I18nMarker('bonds convert discount median'),
});

/**
 * Labels are not unique here: MUTUAL_MARKET_HA and MUTUAL_MARKET_AH both read 'mutual market', so
 * the text can't be mapped back to a key, and a view that shows both needs something else to tell
 * them apart. Some labels also differ from their keys; FUND_PRICE_NET_VALUE_PREMIUM_RATE, for
 * example, reads 'fund net value and candlestick', and FUND_PROFIT reads as a return rate with
 * dividends reinvested.
 */
export const HOT_METRICS_TYPE_LABELS = labelMap({
  [HOT_METRICS_TYPE.MUTUAL_MARKET_HA]: I18nMarker('mutual market'),
  [HOT_METRICS_TYPE.MUTUAL_MARKET_AH]: I18nMarker('mutual market'),
  [HOT_METRICS_TYPE.MARGIN_TRADING_AND_SECURITIES_LENDING]: I18nMarker('margin trading and securities lending'),
  [HOT_METRICS_TYPE.EXECUTIVE_SHARES_CHANGE]: I18nMarker('excutive shares change'),
  [HOT_METRICS_TYPE.SHAREHOLDERS_NUM_CHANGE]: I18nMarker('shareholders num change'),
  [HOT_METRICS_TYPE.FUND_PRICE_NET_VALUE_PREMIUM_RATE]: I18nMarker('fund net value and candlestick'),
  [HOT_METRICS_TYPE.FUND_ASSET_SCALE]: I18nMarker('fund asset scale'),
  [HOT_METRICS_TYPE.FUND_MANAGER_INFO]: I18nMarker('fund manager info'),
  [HOT_METRICS_TYPE.FUND_COLLECTION_ASSET_SCALE]: I18nMarker('fund compnay asset scale'),
  [HOT_METRICS_TYPE.FUND_COLLECTION_ASSET_SCALE_RANK]: I18nMarker('fund compnay asset scale rank'),
  [HOT_METRICS_TYPE.FUND_PROFIT]: I18nMarker('fund dividend with reinvestment return rate'),
  [HOT_METRICS_TYPE.FUND_EXCHANGE_TRADED_SHARES]: I18nMarker('fund exchange traded shares'),
  [HOT_METRICS_TYPE.TOTAL_RETURN_OF_DIVIDEND_REINVESTMENT]: I18nMarker('total return of dividend reinvestment'),
  [HOT_METRICS_TYPE.PLEDGE]: I18nMarker('pledge'),
  [HOT_METRICS_TYPE.SHORT_SELLING]: I18nMarker('short selling'),
  [HOT_METRICS_TYPE.REPURCHASE]: I18nMarker('repurchase'),
  [HOT_METRICS_TYPE.CAPITA]: I18nMarker('capita'),
  [HOT_METRICS_TYPE.ESTIMATED_LIFTING_RESTRICTED]: I18nMarker('restricted shares lifted'),
  [HOT_METRICS_TYPE.INTERMEDIARY]: I18nMarker('intermediary'),
  [HOT_METRICS_TYPE.CONVERSION]: I18nMarker('conversion'),
  [HOT_METRICS_TYPE.DIVIDEND_FINANCING]: I18nMarker('dividend & financing'),
  [HOT_METRICS_TYPE.CLOSE_POINT]: I18nMarker('close point'),
  [HOT_METRICS_TYPE.TOTAL_RETURN_CLOSE_POINT]: I18nMarker('total returnclose point'),
  [HOT_METRICS_TYPE.TRADING_ABNORMAL]: I18nMarker('trading abnormal'),
  [HOT_METRICS_TYPE.TURNOVER_RATE]: I18nMarker('turnover rate'),
  [HOT_METRICS_TYPE.INDEX_FUND_EXCHANGE_TRADED_SUBSCRIPTION_NET_INFLOW]: I18nMarker(
    'fund exchange traded subscription net inflow',
  ),
});

/**
 * The last key, custom, is a plain literal and not a member of FS_TABLE_NAME, so code that looks
 * it up must use that exact word, and renaming it gets no help from the constants. PRICE_METRICS
 * is shown as 'basic metrics', which sets it apart from the 'FS metrics' label of METRICS.
 */
export const FS_TABLE_NAME_LABELS = labelMap({
  [FS_TABLE_NAME.PRICE_METRICS]: I18nMarker('basic metrics'),
  [FS_TABLE_NAME.HOT_METRICS]: I18nMarker('hot metrics'),
  [FS_TABLE_NAME.PROFIT_STATEMENT]: I18nMarker('profit statement'),
  [FS_TABLE_NAME.BALANCE_SHEET]: I18nMarker('balance sheet'),
  [FS_TABLE_NAME.CASH_FLOW_STATEMENT]: I18nMarker('cash flow statement'),
  [FS_TABLE_NAME.METRICS]: I18nMarker('FS metrics'),
  [FS_TABLE_NAME.FUND_MANAGER_HOT_METRICS]: I18nMarker('fund manager zov metrics'),
  [FS_TABLE_NAME.FUND_COMPANY_HOT_METRICS]: I18nMarker('fund company zov metrics'),
  [FS_TABLE_NAME.FS_ATTRIBUTE]: I18nMarker('fs attribute'),
  custom: I18nMarker('custom fs'),
});

/**
 * TOTAL and CHAIN are ICU select messages. FS_TABLE_NAME and GRANULARITY inside the quotes are
 * message argument names, not the imported constants, so callers must pass arguments with exactly
 * those names. With FS_TABLE_NAME equal to 'bs', TOTAL gives 'chain', and any other value gives
 * 'total'. With GRANULARITY 'q', CHAIN gives 'quarter', 'hy' gives 'half year', and the rest fall
 * to 'chain'. ICU requires the other branch, so it can't be dropped. The remaining labels take no
 * argument; CHAIN_TO_YEAR is just the suffix '/Year'.
 */
export const FS_VALUE_TYPE_LABELS = labelMap({
  [FS_VALUE_TYPE.VALUE]: I18nMarker('value'),
  [FS_VALUE_TYPE.TOTAL]: I18nMarker('{FS_TABLE_NAME, select, bs{chain} other{total}}'),
  [FS_VALUE_TYPE.CHAIN]: I18nMarker('{GRANULARITY, select, q{quarter} hy{half year} other{chain}}'),
  [FS_VALUE_TYPE.CHAIN_TO_YEAR]: I18nMarker('/Year'),
  [FS_VALUE_TYPE.YOY]: I18nMarker('YoY'),
  [FS_VALUE_TYPE.COC]: I18nMarker('CoC'),
  [FS_VALUE_TYPE.TTM]: I18nMarker('TTM'),
});

/**
 * Combines a base (total, chain or TTM) with a variant (plain, origin, YoY or CoC), and chain also
 * has a per-year form. The total messages keep the variant inside each branch, so TOTAL_Y2Y_GROWTH
 * gives 'chain YoY' for 'bs' and 'total YoY' otherwise. The chain messages put it after the
 * closing brace, so it applies to whichever branch is chosen: CHAIN_Y2Y_GROWTH with GRANULARITY
 * 'hy' gives 'half year YoY', and CHAIN_TO_YEAR with 'q' gives 'quarter / year'. A new granularity
 * branch has to be added to all five chain messages, and to CHAIN in the table above, to keep them
 * consistent.
 */
export const EXPRESSION_CALCULATE_TYPE_LABELS = labelMap({
  [EXPRESSION_CALCULATE_TYPE.TOTAL]: I18nMarker('{FS_TABLE_NAME, select, bs{chain} other{total}}'),
  [EXPRESSION_CALCULATE_TYPE.TOTAL_ORIGIN]: I18nMarker('{FS_TABLE_NAME, select, bs{chain origin} other{total origin}}'),
  [EXPRESSION_CALCULATE_TYPE.TOTAL_Y2Y_GROWTH]: I18nMarker('{FS_TABLE_NAME, select, bs{chain YoY} other{total YoY}}'),
  [EXPRESSION_CALCULATE_TYPE.TOTAL_C2C_GROWTH]: I18nMarker('{FS_TABLE_NAME, select, bs{chain CoC} other{total CoC}}'),
  [EXPRESSION_CALCULATE_TYPE.CHAIN]: I18nMarker('{GRANULARITY, select, q{quarter} hy{half year} other{chain}}'),
  [EXPRESSION_CALCULATE_TYPE.CHAIN_ORIGIN]: I18nMarker(
    '{GRANULARITY, select, q{quarter} hy{half year} other{chain}} origin',
  ),
  [EXPRESSION_CALCULATE_TYPE.CHAIN_Y2Y_GROWTH]: I18nMarker(
    '{GRANULARITY, select, q{quarter} hy{half year} other{chain}} YoY',
  ),
  [EXPRESSION_CALCULATE_TYPE.CHAIN_C2C_GROWTH]: I18nMarker(
    '{GRANULARITY, select, q{quarter} hy{half year} other{chain}} CoC',
  ),
  [EXPRESSION_CALCULATE_TYPE.CHAIN_TO_YEAR]: I18nMarker(
    '{GRANULARITY, select, q{quarter} hy{half year} other{chain}} / year',
  ),
  [EXPRESSION_CALCULATE_TYPE.TTM]: I18nMarker('TTM'),
  [EXPRESSION_CALCULATE_TYPE.TTM_ORIGIN]: I18nMarker('TTM origin'),
  [EXPRESSION_CALCULATE_TYPE.TTM_Y2Y_GROWTH]: I18nMarker('TTM YoY'),
  [EXPRESSION_CALCULATE_TYPE.TTM_C2C_GROWTH]: I18nMarker('TTM CoC'),
});

/**
 * Unlike the two tables above, TOTAL is fixed text here and doesn't depend on FS_TABLE_NAME. The
 * single-period messages also accept 'w' and 'm', so GRANULARITY 'm' gives 'month YoY' for the Y2Y
 * variant, while an unlisted value yields the literal word 'other' rather than 'chain'. The
 * current-period entries need no argument.
 */
export const CALCULATE_TYPE_LABELS = labelMap({
  [PERIOD_CALCULATE_TYPE.TOTAL]: I18nMarker('total'),
  [PERIOD_CALCULATE_TYPE.TOTAL_Y2Y_GROWTH]: I18nMarker('total YoY'),
  [PERIOD_CALCULATE_TYPE.TOTAL_C2C_GROWTH]: I18nMarker('total CoC'),
  [PERIOD_CALCULATE_TYPE.SINGLE_PERIOD]: I18nMarker(
    '{GRANULARITY, select, w{week} m{month} q{quarter} hy{half year} other{other}}',
  ),
  [PERIOD_CALCULATE_TYPE.SINGLE_PERIOD_Y2Y_GROWTH]: I18nMarker(
    '{GRANULARITY, select, w{week} m{month} q{quarter} hy{half year} other{other}} YoY',
  ),
  [PERIOD_CALCULATE_TYPE.SINGLE_PERIOD_C2C_GROWTH]: I18nMarker(
    '{GRANULARITY, select, w{week} m{month} q{quarter} hy{half year} other{other}} CoC',
  ),
  [PERIOD_CALCULATE_TYPE.CURRENT_PERIOD]: I18nMarker('current period'),
  [PERIOD_CALCULATE_TYPE.CURRENT_PERIOD_Y2Y_GROWTH]: I18nMarker('current period YoY'),
});

/**
 * Positive-only variants are separate choices from their plain counterparts: equal weighting and
 * median each have both. The restriction has to remain visible in the label, because users would
 * otherwise see two identical options that stand for different sets of values.
 */
export const WEIGHTING_TYPE_LABELS = labelMap({
  [WEIGHTING_TYPE.MARKET_CAP_WEIGHTED]: I18nMarker('market cap weighted'),
  [WEIGHTING_TYPE.EQUAL_WEIGHTED]: I18nMarker('equal weighted'),
  [WEIGHTING_TYPE.EQUAL_WEIGHTED_POSITIVIE_VALUES_ONLY]: I18nMarker('positive equal weighted'),
  [WEIGHTING_TYPE.MEDIAN]: I18nMarker('median value'),
  [WEIGHTING_TYPE.AVERAGE]: I18nMarker('average value'),
  [WEIGHTING_TYPE.MEDIAN_POSITIVE_VALUES_ONLY]: I18nMarker('median positive values only'),
  [WEIGHTING_TYPE.WEIGHTING_VALUE_WEIGHTED]: I18nMarker('weighting value weighted'),
});

/**
 * Entries name different kinds of result: most are values, CURRENT_VAL_POSITION is a position, and
 * the last two are dates, so one number format can't serve the whole table. CURRENT_VAL is worded
 * 'latest value', and the quantiles are shown by percentage, with QUANTILE50_VAL as '50% point
 * value'.
 */
export const STATISTICS_DATA_TYPE_LABELS = labelMap({
  [STATISTICS_DATA_TYPE.MIN_VAL]: I18nMarker('min value'),
  [STATISTICS_DATA_TYPE.MAX_VAL]: I18nMarker('max value'),
  [STATISTICS_DATA_TYPE.MAX_POSITIVIE_VAL]: I18nMarker('max positive value'),
  [STATISTICS_DATA_TYPE.MAX_REGULAR_VAL]: I18nMarker('max regular value'),
  [STATISTICS_DATA_TYPE.QUANTILE20_VAL]: I18nMarker('20% point value'),
  [STATISTICS_DATA_TYPE.QUANTILE80_VAL]: I18nMarker('80% point value'),
  [STATISTICS_DATA_TYPE.QUANTILE50_VAL]: I18nMarker('50% point value'),
  [STATISTICS_DATA_TYPE.AVERAGE_VAL]: I18nMarker('average value'),
  [STATISTICS_DATA_TYPE.CURRENT_VAL]: I18nMarker('latest value'),
  [STATISTICS_DATA_TYPE.CURRENT_VAL_POSITION]: I18nMarker('value position'),
  [STATISTICS_DATA_TYPE.MIN_VAL_DATE]: I18nMarker('min value date'),
  [STATISTICS_DATA_TYPE.MAX_VAL_DATE]: I18nMarker('max value date'),
});

/**
 * Holds two families side by side: spans such as 'from start' or '10 years', and calendar periods
 * from 'year' down to 'day'. YEAR1 and YEAR are distinct keys, one in each family, so they
 * shouldn't be merged. These are full words, while the select messages above match short codes
 * such as 'q' and 'hy'; a label from this table is not a valid GRANULARITY argument for them.
 */
export const GRANULARITY_LABELS = labelMap({
  [GRANULARITY.FROM_START]: I18nMarker('from start'),
  [GRANULARITY.YEARS20]: I18nMarker('20 years'),
  [GRANULARITY.YEARS10]: I18nMarker('10 years'),
  [GRANULARITY.YEARS5]: I18nMarker('5 years'),
  [GRANULARITY.YEARS3]: I18nMarker('3 years'),
  [GRANULARITY.YEAR1]: I18nMarker('1 years'),
  [GRANULARITY.YEAR]: I18nMarker('year'),
  [GRANULARITY.HALF_YEAR]: I18nMarker('half year'),
  [GRANULARITY.QUARTER]: I18nMarker('quarter'),
  [GRANULARITY.MONTH]: I18nMarker('month'),
  [GRANULARITY.WEEK]: I18nMarker('week'),
  [GRANULARITY.DAY]: I18nMarker('day'),
});

/**
 * QUARTERLY_REPORT is the generic label, kept apart from the first and third quarterly reports,
 * which have entries of their own.
 */
export const REPORT_TYPE_LABELS = labelMap({
  [REPORT_TYPE.ANNUAL_REPORT]: I18nMarker('annual report'),
  [REPORT_TYPE.INTERIM_REPORT]: I18nMarker('interim report'),
  [REPORT_TYPE.FIRST_QUARTERLY_REPORT]: I18nMarker('first quarterly report'),
  [REPORT_TYPE.THIRD_QUARTERLY_REPORT]: I18nMarker('third quarterly report'),
  [REPORT_TYPE.QUARTERLY_REPORT]: I18nMarker('quarterly report'),
});

/**
 * Quarters are shown by the report that closes them, so Q2 reads 'interim report' and Q4 reads
 * 'annual report'. These four strings match the ones in the report type table word for word;
 * change both together or the same report will appear under two names. ALL and WITH_LATEST are
 * selection options rather than quarters.
 */
export const REPORT_QUARTER_LABELS = labelMap({
  [REPORT_QUARTER.ALL]: I18nMarker('all'),
  [REPORT_QUARTER.Q1]: I18nMarker('first quarterly report'),
  [REPORT_QUARTER.Q2]: I18nMarker('interim report'),
  [REPORT_QUARTER.Q3]: I18nMarker('third quarterly report'),
  [REPORT_QUARTER.Q4]: I18nMarker('annual report'),
  [REPORT_QUARTER.WITH_LATEST]: I18nMarker('with latest report'),
});

export const CONSOLIDATION_TYPE_LABELS = labelMap({
  [CONSOLIDATION_TYPE.CONSOLIDATED]: I18nMarker('consolidated'),
  [CONSOLIDATION_TYPE.PARENT_COMPANY]: I18nMarker('parent company'),
});

/**
 * PERCENTAGE is spelled out here because it names a kind of value; the unit table below uses the
 * '%' sign for its own PERCENTAGE.
 */
export const VALUE_KIND_LABELS = labelMap({
  [VALUE_KIND.MONEY]: I18nMarker('money'),
  [VALUE_KIND.NUMBER]: I18nMarker('number'),
  [VALUE_KIND.PERCENTAGE]: I18nMarker('percentage'),
});

/**
 * Steps are not uniform: besides the thousand-based units there are ten thousand (10^4) and
 * hundred million (10^8), so neighbouring entries can differ by 10, 100 or 1000. For example,
 * billion to hundred million is a factor of 10, while hundred million to million is 100. Only
 * names are kept here, so a caller must scale the number itself before attaching the label.
 */
export const UNIT_NAME_LABELS = labelMap({
  [UNIT_NAME.TRILLION]: I18nMarker('trillion'),
  [UNIT_NAME.BILLION]: I18nMarker('billion'),
  [UNIT_NAME.HUNDRED_MILLION]: I18nMarker('hundred million'),
  [UNIT_NAME.MILLION]: I18nMarker('million'),
  [UNIT_NAME.TEN_THOUSAND]: I18nMarker('ten thousand'),
  [UNIT_NAME.THOUSAND]: I18nMarker('thousand'),
  [UNIT_NAME.HUNDRED]: I18nMarker('hundred'),
  [UNIT_NAME.TEN]: I18nMarker('ten'),
  [UNIT_NAME.ONE]: I18nMarker('one'),
  [UNIT_NAME.PERCENTAGE]: I18nMarker('%'),
});

export const VALUE_MODE_LABELS = labelMap({
  [VALUE_MODE.NUMERICAL_VALUE]: I18nMarker('numerical value'),
  [VALUE_MODE.PROPORTION]: I18nMarker('proportion'),
});

/**
 * FIRST and LAST differ only in the value used as divisor, and FIRST_CUMULATIVE_VALUE describes
 * accumulation instead of division, so the wording must keep the three distinguishable. NUMBER
 * stands for the unchanged figures.
 */
export const CHART_VALUE_MODE_LABELS = labelMap({
  [CHART_VALUE_MODE.NUMBER]: I18nMarker('original number'),
  [CHART_VALUE_MODE.FIRST]: I18nMarker('divide first value'),
  [CHART_VALUE_MODE.LAST]: I18nMarker('divide last value'),
  [CHART_VALUE_MODE.FIRST_CUMULATIVE_VALUE]: I18nMarker('accumulate starting from the first value'),
});

export const BAR_LAYOUT_LABELS = labelMap({
  [BAR_LAYOUT.PARALLEL]: I18nMarker('parallel'),
  [BAR_LAYOUT.STACK]: I18nMarker('stack'),
});

/**
 * Three of the entries label dates and SHARES_PER_LOT labels a count, so the value beside the
 * label needs formatting by key.
 */
export const STOCK_ATTRIBUTE_LABELS = labelMap({
  [STOCK_ATTRIBUTE.IPO_DATE]: I18nMarker('ipo date'),
  [STOCK_ATTRIBUTE.LAUNCH_DATE]: I18nMarker('launch date'),
  [STOCK_ATTRIBUTE.DELISTED_DATE]: I18nMarker('delisted date'),
  [STOCK_ATTRIBUTE.SHARES_PER_LOT]: I18nMarker('shares per lot'),
});

/**
 * The text 'number' also appears in the value kind table, under a different constant. Rewording
 * one leaves the other as it was.
 */
export const DATA_VALUE_TYPE_LABELS = labelMap({
  [DATA_VALUE_TYPE.STRING]: I18nMarker('string'),
  [DATA_VALUE_TYPE.NUMBER]: I18nMarker('number'),
  [DATA_VALUE_TYPE.DATE]: I18nMarker('date'),
});
