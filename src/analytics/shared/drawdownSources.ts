import { bondIndexApi } from '@/api/bondIndexApi';
import { fundApi } from '@/api/fundApi';
import type { ApiResponse } from '@/api/httpClient';
import { iiApi } from '@/api/iiApi';
import type { StockRecord } from '@/api/types';
import type { Granularity } from '@/constants';
import { DATE_FLAG, GRANULARITY, PRICE_METRICS_NAME } from '@/constants';
import { I18nMarker } from '@/i18n/translate';
import '@/metrics/metricsTexts';
import type { SpanCode } from '@/ui/spans';

import './sharedTexts';

interface DrawdownFilter {
  startDate: Date;
  endDate: Date;
  granularity: Granularity;
  metricsName: string;
}

/** What differs between the drawdowns of the kinds of security. */
interface DrawdownSource {
  /** The drawdowns, then the prices that they belong to. */
  request: (stock: StockRecord, filter: DrawdownFilter) => Promise<ApiResponse<unknown>>[];
  /** By the code of the price. */
  labels: Record<string, string>;
  canvasId: string;
  span: SpanCode;
  periods: readonly Granularity[];
  areaColor: number;
  hasCurrency?: boolean;
  /** Of the price; two unless given. */
  decimalPlaces?: number;
  /** Days at the highest value can't be the deepest ones. */
  skipsHighest?: boolean;
  /** A highest value before the range counts from the range's first day on. */
  startsInRange?: boolean;
}

const { MONTH, QUARTER, HALF_YEAR, YEAR1, YEARS3, YEARS5, FROM_START } = GRANULARITY;
const { CLOSE_POINT, R_CLOSE_POINT } = PRICE_METRICS_NAME;
const PERIODS = [MONTH, QUARTER, HALF_YEAR, YEAR1, YEARS3, YEARS5] as const;
const dateFlag = DATE_FLAG.DAY;

export const DRAWDOWN_SOURCES: Record<'index' | 'bond_index' | 'fund', DrawdownSource> = {
  index: {
    request: ({ _id }, { granularity, metricsName, ...range }) => [
      iiApi.getIndexDrawdownList({ ...range, stockId: _id, granularity, metricsName }),
      iiApi.getPriceMetricsListWithDateFlag({ ...range, stockIds: [_id], metricsNames: [metricsName], dateFlag }),
    ],
    labels: {
      [CLOSE_POINT]: I18nMarker('Close Point'),
      [R_CLOSE_POINT]: I18nMarker('Total Return Close Point'),
    },
    canvasId: 'index-detail-drawdown',
    span: '3y',
    periods: PERIODS,
    areaColor: 2,
  },
  bond_index: {
    request: ({ _id }, { granularity, startDate, endDate }) => [
      bondIndexApi.getClosePointDrawDownList({ startDate, endDate, stockId: _id, granularity }),
      bondIndexApi.getPriceMetricsList({ startDate, endDate, stockIds: [_id], dateFlag }),
    ],
    labels: { ip: I18nMarker('Close Point') },
    canvasId: 'bond-index-detail-drawdown',
    span: '10y',
    periods: [...PERIODS, FROM_START],
    areaColor: 2,
    skipsHighest: true,
  },
  fund: {
    request: ({ _id }, { granularity, startDate, endDate }) => [
      fundApi.getDrawdownList({ startDate, endDate, stockIds: [_id], granularity }),
      fundApi.getZovForwardAdjustedNetValueList({ startDate, endDate, stockIds: [_id], dateFlag }),
    ],
    labels: { zov_nv_fc: I18nMarker('Zoviana Net Value Forward Adjusted Stock Price') },
    canvasId: 'fund-detail-drawdown',
    span: '3y',
    periods: PERIODS,
    areaColor: 1,
    hasCurrency: true,
    decimalPlaces: 4,
    startsInRange: true,
  },
};
