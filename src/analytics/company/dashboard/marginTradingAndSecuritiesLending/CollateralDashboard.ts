import { defineDataPage } from '@/analytics/shared/defineDataPage';
import { marketApi } from '@/api/marketApi';
import { DISPLAY_TYPE } from '@/constants';

import MarginBusiness from './MarginBusiness.vue';
import type { BusinessChart } from './marginBusinessCharts';

const { NUMBER_LARGE, NUMBER_PERCENTAGE } = DISPLAY_TYPE;
const MONEY = { displayType: NUMBER_LARGE, isMoney: true } as const;

const charts: BusinessChart[] = [
  {
    canvasId: 'company-dashboard-collateral-dashboard-top-chart',
    hasIndex: true,
    hasCommonAxis: true,
    series: [
      { label: 'marginable securities market cap', field: 'marginableSecuritiesMarketCap', ...MONEY },
      { label: 'total collateral amount', field: 'totalCollateralAmount', ...MONEY },
    ],
  },
  {
    canvasId: 'company-dashboard-collateral-dashboard-bottom-chart',
    hasIndex: true,
    series: [
      { label: 'guarantee fund amount', field: 'guaranteeFundAmount', ...MONEY },
      { label: 'avg maintenance margin ratio', field: 'avgMaintenanceMarginRatio', displayType: NUMBER_PERCENTAGE },
    ],
  },
];

export default defineDataPage('CollateralDashboard', MarginBusiness, {
  charts,
  requestRecords: (...filter: Parameters<typeof marketApi.getCollateralDashboardChartInfo>) =>
    marketApi.getCollateralDashboardChartInfo(...filter),
});
