import type { ApiResponse } from '@/api/httpClient';
import { bondIndexApi } from '@/api/bondIndexApi';
import { companyApi } from '@/api/companyApi';
import { fundApi } from '@/api/fundApi';
import { iiApi } from '@/api/iiApi';
import { DATE_FLAG, PRICE_METRICS_NAME } from '@/constants';
import { I18nMarker } from '@/i18n/translate';
import '@/metrics/metricsTexts';

interface VolatilityFilter {
  stockId: number;
  startDate: Date;
  endDate: Date;
  daysSpan: number;
}

/** How the volatility of one kind of security is asked for, and the price that it belongs to. */
interface VolatilitySource {
  request: (filter: VolatilityFilter) => Promise<ApiResponse<unknown>>[];
  code: string;
  label: string;
  hasCurrency?: boolean;
}

const { ZOV_FORWARD_ADJUSTED_STOCK_PRICE, CLOSE_POINT } = PRICE_METRICS_NAME;
const dateFlag = DATE_FLAG.DAY;

export const VOLATILITY_SOURCES: Record<'company' | 'index' | 'fund' | 'bond_index', VolatilitySource> = {
  company: {
    request: ({ stockId, daysSpan, ...range }) => [
      companyApi.getVolatilityList({ ...range, stockIds: [stockId], daysSpan }),
      companyApi.getPriceMetricsList({
        ...range,
        stockIds: [stockId],
        metricsNames: [ZOV_FORWARD_ADJUSTED_STOCK_PRICE],
        dateFlag,
      }),
    ],
    code: ZOV_FORWARD_ADJUSTED_STOCK_PRICE,
    label: I18nMarker('zoviana forward adjusted stock price'),
    hasCurrency: true,
  },
  index: {
    request: ({ stockId, daysSpan, ...range }) => [
      iiApi.getVolatilityList({ ...range, stockId, daysSpan }),
      iiApi.getPriceMetricsListWithDateFlag({ ...range, stockIds: [stockId], metricsNames: [CLOSE_POINT], dateFlag }),
    ],
    code: CLOSE_POINT,
    label: I18nMarker('Close Point'),
  },
  fund: {
    request: ({ stockId, daysSpan, ...range }) => [
      fundApi.getVolatilityList({ ...range, stockId, daysSpan }),
      fundApi.getZovForwardAdjustedNetValueList({ ...range, stockIds: [stockId], dateFlag }),
    ],
    code: 'zov_nv_fc',
    label: I18nMarker('net value'),
    hasCurrency: true,
  },
  bond_index: {
    request: ({ stockId, daysSpan, ...range }) => [
      bondIndexApi.getClosePointVolatilityList({ ...range, stockId, daysSpan }),
      bondIndexApi.getPriceMetricsList({ ...range, stockIds: [stockId], dateFlag }),
    ],
    code: 'ip',
    label: I18nMarker('Close Point'),
  },
};
