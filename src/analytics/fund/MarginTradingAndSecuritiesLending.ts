import { defineMarginTradingPage } from '@/analytics/shared/defineMarginTradingPage';
import { updatedDaily } from '@/analytics/shared/sourceNotes';
import { BY_DATE } from '@/api/BY_DATE';
import { fundApi } from '@/api/fundApi';
import { FUND_PRICE_METRICS_NAME } from '@/constants';

import './fundTexts';

export default defineMarginTradingPage({
  canvasName: 'margin-trading-and-securities-lending',
  notes: [{ key: 'Margin data is the sum of all consitutents.' }, updatedDaily('9:00AM')],
  load: (doRequest, filter) =>
    doRequest(
      [
        fundApi.getPriceMetricsList({ ...filter, metricsNames: [FUND_PRICE_METRICS_NAME.NET_VALUE] }),
        fundApi.getMarginTradingAndSecuritiesLendingList(filter),
      ],
      [BY_DATE, BY_DATE],
    ),
});
