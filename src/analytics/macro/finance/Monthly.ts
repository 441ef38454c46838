import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import { DISPLAY_TYPE, EXPRESSION_CALCULATE_TYPE, GRANULARITY, MACRO_DATA_TYPE, MACRO_METRICS_NAME } from '@/constants';
import { $t } from '@/i18n/translate';

import { AT_ENDS_AND_YEARS, SPANS } from '../chartPresets';
import { defineMacroPage } from '../defineMacroPage';
import { MACRO_SOURCES } from '../MACRO_SOURCES';
import { budgetWithGrowth } from './budgetBars';
import { getExpenditureRatios } from './expenditureRatio';

const M = MACRO_METRICS_NAME;
const { FINANCE } = MACRO_DATA_TYPE;
const { DAY, MONTH, YEAR } = GRANULARITY;
const { NUMBER_PERCENTAGE } = DISPLAY_TYPE;
const { LINE_SM_POINTS } = DATASET_TYPE;

const PERIOD = { ticks: DAY, grid: YEAR, tooltip: MONTH };
const CODES = { revenue: M.FINANCE_GOVERNMENT_REVENUE, expenditure: M.FINANCE_GOVERNMENT_EXPENDITURE };

const createBudget = (code: string, growthCode: string) =>
  budgetWithGrowth({
    granularity: MONTH,
    period: PERIOD,
    codes: [code],
    growthCode,
    growthStyle: LINE_SM_POINTS(1),
  });

export default defineMacroPage('Monthly', {
  sources: [MACRO_SOURCES.STATISTICS_OF_CHINA],
  spans: SPANS,
  getFilter: () => ({
    types: [FINANCE],
    metricsNames: [
      M.FINANCE_GOVERNMENT_REVENUE,
      M.FINANCE_GOVERNMENT_EXPENDITURE,
      M.FINANCE_GOVERNMENT_REVENUE_ACCUMULATED_GROWTH_RATE,
      M.FINANCE_GOVERNMENT_EXPENDITURE_ACCUMULATED_GROWTH_RATE,
    ].map((code) => [MONTH, code, EXPRESSION_CALCULATE_TYPE.TOTAL].join('.')),
    dateFlag: MONTH,
  }),
  charts: [
    {
      canvasId: 'macro-finance-monthly-revenue-chart',
      title: 'finance revenue',
      landscapeTitle: 'finance',
      build: createBudget(CODES.revenue, M.FINANCE_GOVERNMENT_REVENUE_ACCUMULATED_GROWTH_RATE),
    },
    {
      canvasId: 'macro-finance-monthly-expenditure-chart',
      title: 'finance expenditure',
      landscapeTitle: 'finance',
      build: createBudget(CODES.expenditure, M.FINANCE_GOVERNMENT_EXPENDITURE_ACCUMULATED_GROWTH_RATE),
    },
    {
      canvasId: 'macro-finance-monthly-ratio-chart',
      title: 'finance expenditure to revenue ratio',
      landscapeTitle: 'finance',
      build: (records) => ({
        period: PERIOD,
        labels: AT_ENDS_AND_YEARS,
        axes: { yAxisLeft: { displayType: NUMBER_PERCENTAGE } },
        datasets: [
          {
            ...LINE_SM_POINTS(0),
            label: $t('finance expenditure to revenue ratio'),
            data: getExpenditureRatios(records, CODES, MONTH),
          },
        ],
      }),
    },
  ],
});
