import type { ValueAxis } from '@/analytics/shared/timeChart';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { Granularity } from '@/constants';
import {
  AREA_CURRENCY,
  DISPLAY_TYPE,
  EXPRESSION_CALCULATE_TYPE,
  GRANULARITY,
  MACRO_DATA_TYPE,
  MACRO_METRICS_NAME,
} from '@/constants';
import { labelMap } from '@/i18n/labels/labelMap';
import type { MessageKey } from '@/i18n/MessageKey';
import { $t, I18nMarker } from '@/i18n/translate';

import { AT_ENDS_AND_YEARS, SPANS } from '../chartPresets';
import { defineMacroPage } from '../defineMacroPage';
import { totalGranularityChoice } from '../granularityChoice';
import { MACRO_SOURCES } from '../MACRO_SOURCES';
import type { MacroChart, MacroPage } from '../MacroPage';
import { macroSeries } from '../macroSeries';

const M = MACRO_METRICS_NAME;
const { REAL_ESTATE } = MACRO_DATA_TYPE;
const { NUMBER_LARGE, NUMBER_PERCENTAGE } = DISPLAY_TYPE;

const GROWTH_LABELS = labelMap({
  [M.REAL_ESTATE_INVESTMENT]: I18nMarker('real estate investment amount growth rate'),
  [M.REAL_ESTATE_CONSTRUCTION_AREA]: I18nMarker('real estate construction area growth rate'),
  [M.NEWLY_STARTED_CONSTRUCTION_AREA_IN_REAL_ESTATE]: I18nMarker(
    'newly started construction area in real estate growth rate',
  ),
  [M.COMPLETED_AREA_OF_REAL_ESTATE]: I18nMarker('completed area of real estate growth rate'),
  [M.LAND_PURCHASE_AREA]: I18nMarker('land purchase area growth rate'),
  [M.LAND_TRANSACTION_PRICE]: I18nMarker('land transaction price growth rate'),
  [M.SALES_AREA_OF_COMMERCIAL_HOUSING]: I18nMarker('sales area of commercial housing growth rate'),
  [M.SALES_TOTAL_OF_COMMERCIAL_HOUSING]: I18nMarker('sales total of commercial housing growth rate'),
  [M.SALES_AREA_OF_COMMERCIAL_RESIDENTIAL_BUILDINGS]: I18nMarker(
    'sales area of commercial residential buildings growth rate',
  ),
  [M.SALES_TOTAL_OF_COMMERCIAL_RESIDENTIAL_BUILDINGS]: I18nMarker(
    'sales total of commercial residential buildings growth rate',
  ),
});

interface RealEstateChart {
  name: string;
  title: MessageKey;
  areas?: string[];
  money?: string;
  height?: number;
}

/** All charts, in the order in which pages show them. */
const CHARTS: readonly RealEstateChart[] = [
  { name: 'investment-amount', title: 'investment amount', money: M.REAL_ESTATE_INVESTMENT },
  {
    name: 'construction',
    title: 'construction',
    areas: [M.REAL_ESTATE_CONSTRUCTION_AREA, M.NEWLY_STARTED_CONSTRUCTION_AREA_IN_REAL_ESTATE],
    height: 260,
  },
  { name: 'completion', title: 'completion', areas: [M.COMPLETED_AREA_OF_REAL_ESTATE] },
  {
    name: 'commercial-housing',
    title: 'commercial housing',
    areas: [M.SALES_AREA_OF_COMMERCIAL_HOUSING],
    money: M.SALES_TOTAL_OF_COMMERCIAL_HOUSING,
  },
  { name: 'land-purchase', title: 'land purchase', areas: [M.LAND_PURCHASE_AREA], money: M.LAND_TRANSACTION_PRICE },
  {
    name: 'commercial-residential-housing',
    title: 'commercial residential housing',
    areas: [M.SALES_AREA_OF_COMMERCIAL_RESIDENTIAL_BUILDINGS],
    money: M.SALES_TOTAL_OF_COMMERCIAL_RESIDENTIAL_BUILDINGS,
    height: 260,
  },
];

interface Choices {
  granularity: Granularity;
}

/** Areas and money as bars, each on a scale of its own, and the growth of both as lines. */
const createChart = ({ name, title, areas = [], money, height }: RealEstateChart): MacroChart<Choices> => ({
  canvasId: `macro-real-estate-${name}-chart`,
  title,
  height,
  build(records, { granularity }, areaCode) {
    const codes = money ? [...areas, money] : areas;
    const left: ValueAxis = { displayType: NUMBER_LARGE };
    return {
      period: granularity,
      labels: AT_ENDS_AND_YEARS,
      axes: {
        ...(areas.length && { yAxisArea: left }),
        ...(money && { yAxisPrice: { ...left, hasGrid: !areas.length } }),
        yAxisGrowth: { position: 'right', displayType: NUMBER_PERCENTAGE, hasGrid: false, color: 0 },
      },
      datasets: [
        ...codes.map((code, index) => ({
          ...DATASET_TYPE.BAR(index),
          yAxisID: code === money ? 'yAxisPrice' : 'yAxisArea',
          ...macroSeries(records, {
            type: REAL_ESTATE,
            code,
            granularity,
            ...(code === money ? { currency: AREA_CURRENCY[areaCode] } : { unit: '㎡' }),
          }),
          disableDataLabels: codes.length > 1,
        })),
        ...codes.map((code, index) => ({
          ...DATASET_TYPE.LINE_SM_POINTS(codes.length + index),
          yAxisID: 'yAxisGrowth',
          ...macroSeries(records, {
            type: REAL_ESTATE,
            code,
            granularity,
            valueType: EXPRESSION_CALCULATE_TYPE.TOTAL_Y2Y_GROWTH,
          }),
          label: $t(GROWTH_LABELS[code]),
        })),
      ],
    };
  },
});

export default defineMacroPage('RealEstate', ({ chartNames = [] }): MacroPage<Choices> => {
  const names = chartNames.flatMap((name) =>
    name === 'construction-and-completion' ? ['construction', 'completion'] : [name],
  );
  return {
    sources: [MACRO_SOURCES.STATISTICS_OF_CHINA],
    spans: SPANS,
    choices: { granularity: totalGranularityChoice([GRANULARITY.YEAR, GRANULARITY.MONTH]) },
    getFilter: ({ granularity }) => ({ types: [REAL_ESTATE], metricsNames: [granularity], dateFlag: granularity }),
    charts: CHARTS.filter(({ name }) => names.includes(name)).map(createChart),
  };
});
