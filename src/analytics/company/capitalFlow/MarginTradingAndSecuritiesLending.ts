import '@/analytics/company/companyTexts';
import { defineMarginTradingPage } from '@/analytics/shared/defineMarginTradingPage';
import type { MarginRecord } from '@/analytics/shared/marginTradingCharts';
import '@/analytics/shared/sharedTexts';
import { updatedDaily } from '@/analytics/shared/sourceNotes';
import { BY_DATE } from '@/api/BY_DATE';
import { companyApi } from '@/api/companyApi';
import { PRICE_METRICS_NAME } from '@/constants';
import { $t } from '@/i18n/translate';

const { ZOV_FORWARD_ADJUSTED_STOCK_PRICE, CIRCULATION_MARKET_CAP } = PRICE_METRICS_NAME;

interface PriceRecord {
  date: Date;
  [CIRCULATION_MARKET_CAP]?: number | null;
}

export default defineMarginTradingPage({
  canvasName: 'margin-trading',
  notes: [updatedDaily('9:00AM')],
  emptyText: $t('There is no security margin trading data.'),
  async load(doRequest, filter) {
    const { stockIds, startDate, endDate, dateFlag } = filter;
    const metricsNames = [ZOV_FORWARD_ADJUSTED_STOCK_PRICE, CIRCULATION_MARKET_CAP];
    const [prices, margins] = await doRequest<[PriceRecord[], MarginRecord[]]>(
      [
        companyApi.getPriceMetricsList({ ...filter, metricsNames }),
        companyApi.getMarginTradingAndSecuritiesLendingList(stockIds, startDate, endDate, dateFlag),
      ],
      [BY_DATE, BY_DATE],
    );
    const marketCaps = new Map(prices.map((price) => [price.date.getTime(), price[CIRCULATION_MARKET_CAP]]));
    return [
      prices,
      margins.map((margin) => ({ ...margin, [CIRCULATION_MARKET_CAP]: marketCaps.get(margin.date.getTime()) })),
    ];
  },
});
