import { defineDataPage } from '@/analytics/shared/defineDataPage';
import { marketApi } from '@/api/marketApi';
import { DISPLAY_TYPE } from '@/constants';

import MarginBusiness from './MarginBusiness.vue';
import type { BusinessChart } from './marginBusinessCharts';

const { NUMBER_SMALL, NUMBER_MEDIUM } = DISPLAY_TYPE;

const charts: BusinessChart[] = [
  {
    canvasId: 'company-dashboard-transaction-investor-chart',
    hasIndex: true,
    series: [
      { label: 'trading tnvestor count', field: 'tradingInvestorCount', displayType: NUMBER_MEDIUM },
      { label: 'margin debt investor count', field: 'marginDebtInvestorCount', displayType: NUMBER_MEDIUM },
    ],
  },
  {
    canvasId: 'company-dashboard-investor-chart',
    series: [
      { label: 'individual investor count', field: 'individualInvestorCount', displayType: NUMBER_MEDIUM },
      { label: 'institutional investor count', field: 'institutionalInvestorCount', displayType: NUMBER_MEDIUM },
    ],
  },
  {
    canvasId: 'company-dashboard-securities-company-chart',
    series: [
      { label: 'securities company count', field: 'securitiesCompanyCount', displayType: NUMBER_SMALL },
      { label: 'branch count', field: 'branchCount', displayType: NUMBER_SMALL },
    ],
  },
];

export default defineDataPage('SecuritiesCompaniesConductBusinessDashboard', MarginBusiness, {
  charts,
  requestRecords: (...filter: Parameters<typeof marketApi.getSecuritiesCompaniesConductBusinessDashboardChartInfo>) =>
    marketApi.getSecuritiesCompaniesConductBusinessDashboardChartInfo(...filter),
});
