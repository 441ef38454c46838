import type { TimeChartSettings } from '@/analytics/shared/timeChart';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { AreaCode } from '@/constants';
import {
  AREA_CURRENCY,
  DISPLAY_TYPE,
  EXPRESSION_CALCULATE_TYPE,
  GRANULARITY,
  MACRO_DATA_TYPE,
  MACRO_METRICS_NAME,
} from '@/constants';
import { $t, I18nMarker } from '@/i18n/translate';

import { AT_ENDS_AND_YEARS, SPANS } from '../chartPresets';
import { defineMacroPage } from '../defineMacroPage';
import { MACRO_SOURCES } from '../MACRO_SOURCES';
import type { MacroRecord } from '../MacroPage';
import { macroSeries } from '../macroSeries';
import { getExpenditureRatios } from './expenditureRatio';

const M = MACRO_METRICS_NAME;
const { FINANCE } = MACRO_DATA_TYPE;
const { YEAR } = GRANULARITY;
const { NUMBER_LARGE, NUMBER_PERCENTAGE } = DISPLAY_TYPE;
const { BAR, LINE_MD_POINTS } = DATASET_TYPE;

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

const createBars = (records: readonly MacroRecord[], codes: readonly string[], labelled: string, areaCode: AreaCode) =>
  codes.map((code, index) => ({
    ...BAR(index),
    ...macroSeries(records, { type: FINANCE, code, granularity: YEAR, currency: AREA_CURRENCY[areaCode] }),
    disableDataLabels: code !== labelled,
  }));

/** A budget at all levels of government, with the growth of the whole. */
const createBudget =
  (codes: readonly string[], growthCode: string) =>
  (records: readonly MacroRecord[], _query: unknown, areaCode: AreaCode): Omit<TimeChartSettings, 'areaCode'> => ({
    period: YEAR,
    labels: AT_ENDS_AND_YEARS,
    axes: {
      yAxisLeft: { displayType: NUMBER_LARGE },
      yAxisRight: { position: 'right', displayType: NUMBER_PERCENTAGE, hasGrid: false },
    },
    datasets: [
      ...createBars(records, codes, codes[codes.length - 1] ?? '', areaCode),
      {
        ...LINE_MD_POINTS(0),
        yAxisID: 'yAxisRight',
        ...macroSeries(records, { type: FINANCE, code: growthCode, granularity: YEAR }),
      },
    ],
  });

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
        datasets: createBars(records, TAXES, M.FINANCE_TAXES, areaCode),
      }),
    },
  ],
});
