import { defineMarginTradingPage } from '@/analytics/shared/defineMarginTradingPage';
import type { MarginRecord } from '@/analytics/shared/marginTradingCharts';
import { updatedDaily } from '@/analytics/shared/sourceNotes';
import { iiApi } from '@/api/iiApi';

import '../iiTexts';

export default defineMarginTradingPage({
  canvasName: 'margin-trading-and-securities-lending',
  notes: [
    { key: 'Margin data is the sum of all consitutents which are security margin trading enabled.' },
    updatedDaily('9:00AM'),
  ],
  async load(doRequest, { stockIds, startDate, endDate, dateFlag }) {
    const rows = await doRequest<MarginRecord[]>(
      iiApi.getMarginTradingAndSecuritiesLendingList(stockIds, startDate, endDate, dateFlag),
      ['date', 'asc'],
    );
    return [rows, rows];
  },
});
