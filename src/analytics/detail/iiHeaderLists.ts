import { HOT_METRICS_TYPE, PRICE_METRICS_NAME } from '@/constants';
import type { HotMetricsRequest } from '@/metrics/headerMetrics';

import { createAmountRequest, SEPARATOR } from './companyHeaderLists';

const {
  PE_TTM,
  PB,
  DIVIDEND_YIELD_RATIO,
  MARKET_CAP,
  MARKET_CAP_ON_MARKET,
  CIRCULATION_MARKET_CAP,
  EFFECTIVE_CIRCULATION_MARKET_CAP,
} = PRICE_METRICS_NAME;

export const VALUATION_ROW: readonly string[] = [PE_TTM, PB, DIVIDEND_YIELD_RATIO];

export const INDUSTRY_DETAILS: readonly string[] = [
  'launchDate',
  'stocksNum',
  SEPARATOR,
  MARKET_CAP,
  MARKET_CAP_ON_MARKET,
  CIRCULATION_MARKET_CAP,
  EFFECTIVE_CIRCULATION_MARKET_CAP,
];

export const INDEX_DETAILS: readonly string[] = [
  ...INDUSTRY_DETAILS,
  SEPARATOR,
  'caculationMethod',
  'rebalancingFrequency',
  'series',
  'hotSpots',
];

export const INDUSTRY_HOT_METRICS: readonly HotMetricsRequest[] = [
  createAmountRequest(HOT_METRICS_TYPE.MUTUAL_MARKET_AH, 'mm_sha_mc_r', 'mm_sha'),
  createAmountRequest(HOT_METRICS_TYPE.MUTUAL_MARKET_HA, 'mm_sha_mc_r', 'mm_sha'),
  createAmountRequest(HOT_METRICS_TYPE.MARGIN_TRADING_AND_SECURITIES_LENDING, 'mtaslb_mc_r', 'mtaslb'),
];

export const INDEX_HOT_METRICS: readonly HotMetricsRequest[] = [
  { metricsType: HOT_METRICS_TYPE.CLOSE_POINT, metricsName: 'cp_cac_fs' },
  { metricsType: HOT_METRICS_TYPE.TOTAL_RETURN_CLOSE_POINT, metricsName: 'tr_cp_cac_fs' },
  ...INDUSTRY_HOT_METRICS,
];
