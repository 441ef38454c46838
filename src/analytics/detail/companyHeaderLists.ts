import type { AreaCode } from '@/constants';
import { HOT_METRICS_NAME, HOT_METRICS_TYPE, PRICE_METRICS_NAME } from '@/constants';
import type { HotMetricsRequest } from '@/metrics/headerMetrics';

export const SEPARATOR = 'seperator';

const {
  PE_TTM,
  PB,
  DIVIDEND_YIELD_RATIO,
  MARKET_CAP,
  SHAREHOLDERS_NUM,
  DEDUTION_PE_TTM,
  PB_WITHOUT_GOODWILL,
  MARKET_CAP_ON_MARKET,
  CIRCULATION_MARKET_CAP,
  EFFECTIVE_CIRCULATION_MARKET_CAP,
  EFFECTIVE_CIRCULATION_MARKET_CAP_PER_SHAREHOLDER,
} = PRICE_METRICS_NAME;

export const TOP_ROW: readonly string[] = [PE_TTM, PB, DIVIDEND_YIELD_RATIO, MARKET_CAP];

export const DETAILS: Record<AreaCode, readonly string[]> = {
  cn: [
    'ipoDate',
    SHAREHOLDERS_NUM,
    SEPARATOR,
    PE_TTM,
    PB,
    DEDUTION_PE_TTM,
    PB_WITHOUT_GOODWILL,
    DIVIDEND_YIELD_RATIO,
    SEPARATOR,
    MARKET_CAP,
    MARKET_CAP_ON_MARKET,
    CIRCULATION_MARKET_CAP,
    EFFECTIVE_CIRCULATION_MARKET_CAP,
    EFFECTIVE_CIRCULATION_MARKET_CAP_PER_SHAREHOLDER,
    SEPARATOR,
    'totalCapitalization',
    'outstandSharesA',
  ],
  hk: ['ipoDate', SEPARATOR, MARKET_CAP, MARKET_CAP_ON_MARKET, SEPARATOR, 'totalCapitalization', 'sharesH'],
  us: ['ipoDate', 'ceo', SEPARATOR, 'totalCapitalization'],
};

/** A ratio, with its amount and the date of the data in parentheses. */
export const createAmountRequest = (
  metricsType: string,
  metricsName: string,
  amountName: string,
): HotMetricsRequest => ({
  metricsType,
  metricsName,
  additionalMetricsConfigList: [
    { metricsName: amountName, classes: 'text-primary' },
    { metricsName: HOT_METRICS_NAME.LAST_DATA_DATE },
  ],
});

export const HOT_METRICS: readonly HotMetricsRequest[] = [
  {
    metricsType: HOT_METRICS_TYPE.TOTAL_RETURN_OF_DIVIDEND_REINVESTMENT,
    metricsName: HOT_METRICS_NAME.CAGR_PROFIT_RATIO_FROM_YEAR_START,
  },
  createAmountRequest(HOT_METRICS_TYPE.MUTUAL_MARKET_AH, 'mm_sh_cap_r', 'mm_sha'),
  createAmountRequest(HOT_METRICS_TYPE.MUTUAL_MARKET_HA, 'mm_sh_cap_r', 'mm_sha'),
  createAmountRequest(HOT_METRICS_TYPE.SHORT_SELLING, 'ass_s_cap_r', 'assa'),
  createAmountRequest(HOT_METRICS_TYPE.MARGIN_TRADING_AND_SECURITIES_LENDING, 'mtaslb_mc_r', 'mtaslb_fb'),
  createAmountRequest(HOT_METRICS_TYPE.PLEDGE, 'ps_shbt10sh_r', 'ps_mc'),
];
