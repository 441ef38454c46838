import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import { DISPLAY_TYPE, EXPRESSION_CALCULATE_TYPE, GRANULARITY, MACRO_DATA_TYPE, MACRO_METRICS_NAME } from '@/constants';
import { $t, I18nMarker } from '@/i18n/translate';

import { AT_ENDS_AND_YEARS, SPANS } from '../chartPresets';
import { defineMacroPage } from '../defineMacroPage';
import { MACRO_SOURCES } from '../MACRO_SOURCES';
import { budgetBars, budgetWithGrowth } from './budgetBars';
import { getExpenditureRatios } from './expenditureRatio';

const M = MACRO_METRICS_NAME;
const { FINANCE } = MACRO_DATA_TYPE;
const { YEAR } = GRANULARITY;
const { NUMBER_LARGE, NUMBER_PERCENTAGE } = DISPLAY_TYPE;
const { LINE_MD_POINTS } = DATASET_TYPE;

const REVENUES = [
  M.FINANCE_NATIONAL_GOVERNMENT_REVENUE,
  M.FINANCE_CENTRAL_GOVERNMENT_REVENUE,
  M.FINANCE_LOCAL_GOVERNMENT_REVENUE,
];
const EXPENDITURES = [
  M.FINANCE_NATIONAL_GOVERNMENT_EXPENDITURE,
  M.FINANCE_CENTRAL_GOVERNMENT_EXPENDITURE,
  M.FINANCE_LOCAL_GOVERNMENT_EXPENDITURE,
];
/** The total first. */
const TAXES = [
  M.FINANCE_TAXES,
  M.FINANCE_DOMESTIC_VALUE_ADDED_TAX,
  M.FINANCE_CORPORATE_INCOME_TAX,
  M.FINANCE_INDIVIDUAL_INCOME_TAX,
  M.FINANCE_DOMESTIC_CONSUMPTION_TAX,
  M.FINANCE_TARIFFS,
  M.FINANCE_BUSINESS_TAX,
];
const RATIOS = [
  {
    label: I18nMarker('National finance expenditure to revenue ratio'),
    revenue: M.FINANCE_NATIONAL_GOVERNMENT_REVENUE,
    expenditure: M.FINANCE_NATIONAL_GOVERNMENT_EXPENDITURE,
  },
  {
    label: I18nMarker('Central finance expenditure to revenue ratio'),
    revenue: M.FINANCE_CENTRAL_GOVERNMENT_REVENUE,
    expenditure: M.FINANCE_CENTRAL_GOVERNMENT_EXPENDITURE,
  },
  {
    label: I18nMarker('Local finance expenditure to revenue ratio'),
    revenue: M.FINANCE_LOCAL_GOVERNMENT_REVENUE,
    expenditure: M.FINANCE_LOCAL_GOVERNMENT_EXPENDITURE,
  },
];

const createBudget = (codes: readonly string[], growthCode: string) =>
  budgetWithGrowth({ granularity: YEAR, period: YEAR, codes, growthCode, growthStyle: LINE_MD_POINTS(0) });

export default defineMacroPage('Yearly', {
  sources: [MACRO_SOURCES.STATISTICS_OF_CHINA],
  spans: SPANS,
  getFilter: () => ({
    types: [FINANCE],
    metricsNames: [
      M.FINANCE_INCREASE_RATES_OF_REVENUE,
      M.FINANCE_INCREASE_RATES_OF_EXPENDITURE,
      ...REVENUES,
      ...EXPENDITURES,
      M.FINANCE_TAXES,
      M.FINANCE_DOMESTIC_VALUE_ADDED_TAX,
      M.FINANCE_BUSINESS_TAX,
      M.FINANCE_DOMESTIC_CONSUMPTION_TAX,
      M.FINANCE_TARIFFS,
      M.FINANCE_INDIVIDUAL_INCOME_TAX,
      M.FINANCE_CORPORATE_INCOME_TAX,
    ].map((code) => [YEAR, code, EXPRESSION_CALCULATE_TYPE.TOTAL].join('.')),
    dateFlag: YEAR,
  }),
  charts: [
    {
      canvasId: 'macro-finance-yearly-revenue-chart',
      title: 'finance revenue',
      landscapeTitle: 'finance',
      height: 260,
      build: createBudget(REVENUES, M.FINANCE_INCREASE_RATES_OF_REVENUE),
    },
    {
      canvasId: 'macro-finance-yearly-expenditure-chart',
      title: 'finance expenditure',
      landscapeTitle: 'finance',
      build: createBudget(EXPENDITURES, M.FINANCE_INCREASE_RATES_OF_EXPENDITURE),
    },
    {
      canvasId: 'macro-finance-yearly-ratio-chart',
      title: 'finance expenditure to revenue ratio',
      landscapeTitle: 'finance',
      build: (records) => ({
        period: YEAR,
        labels: AT_ENDS_AND_YEARS,
        axes: { yAxisLeft: { displayType: NUMBER_PERCENTAGE } },
        datasets: RATIOS.map(({ label, ...codes }, index) => ({
          ...LINE_MD_POINTS(index),
          label: $t(label),
          // Labels of round ratios keep their decimals, too.
          trimZeroPoints: false,
          data: getExpenditureRatios(records, codes, YEAR),
        })),
      }),
    },
    {
      canvasId: 'macro-finance-yearly-taxes-chart',
      title: 'taxes',
      landscapeTitle: 'finance',
      height: 260,
      build: (records, _query, areaCode) => ({
        period: YEAR,
        labels: AT_ENDS_AND_YEARS,
        axes: { yAxisLeft: { displayType: NUMBER_LARGE } },
        datasets: budgetBars(records, YEAR, TAXES, M.FINANCE_TAXES, areaCode),
      }),
    },
  ],
});
