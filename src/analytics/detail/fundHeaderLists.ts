import { FUND_HOLDER_METRICS_NAME, HOT_METRICS_NAME, HOT_METRICS_TYPE } from '@/constants';
import type { HotMetricsRequest } from '@/metrics/headerMetrics';

import { SEPARATOR } from './companyHeaderLists';

type FundRequest = Omit<HotMetricsRequest, 'metricsType'> & { metricsType?: string };

const NAME = HOT_METRICS_NAME;
const { FUND_ASSET_SCALE, FUND_FEES, FUND_PROFIT } = HOT_METRICS_TYPE;

export const FUND_DETAILS: readonly FundRequest[] = [
  { metricsName: 'inceptionDate' },
  { metricsName: 'delistedDate' },
  { metricsName: SEPARATOR },
  { metricsName: 'fundType' },
  { metricsName: 'index' },
  { metricsName: SEPARATOR },
  { metricsType: FUND_FEES, metricsName: NAME.FUND_MANAGEMENT_FEES_RATE },
  { metricsType: FUND_FEES, metricsName: NAME.FUND_CUSTODIAN_FEES_RATE },
  { metricsName: SEPARATOR },
  { metricsName: FUND_HOLDER_METRICS_NAME.SHAREHOLDINGS_TURNOVER_RATE },
];

/** A scale with the date that it is of. */
const createScale = (metricsName: string, dateName: string): FundRequest => ({
  metricsType: FUND_ASSET_SCALE,
  metricsName,
  additionalMetricsConfigList: [{ metricsName: dateName }],
});

export const FUND_CONTENT: readonly FundRequest[] = [
  createScale(NAME.FUND_TOTAL_ASSET_SCALE, NAME.FUND_TOTAL_ASSET_SCALE_DATE),
  createScale(NAME.FUND_EXCHANGE_TRADED_ASSET_SCALE, NAME.FUND_EXCHANGE_TRADED_ASSET_SCALE_DATE),
  { metricsType: FUND_PROFIT, metricsName: NAME.FUND_CAGR_PROFIT_RATIO_FROM_START },
  { metricsName: 'fundCollection' },
  { metricsName: 'managers' },
  { metricsName: 'masterSlaveFunds' },
];
