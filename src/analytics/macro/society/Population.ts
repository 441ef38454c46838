import { sumBy } from 'es-toolkit';

import type { TimeChartSettings } from '@/analytics/shared/timeChart';
import { CHART_CONFIG, DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartDataset } from '@/charts/core/types';
import type { DisplayType } from '@/constants';
import {
  DATA_LABELS_TYPE,
  DISPLAY_TYPE,
  EXPRESSION_CALCULATE_TYPE,
  GRANULARITY,
  MACRO_DATA_TYPE,
  MACRO_METRICS_NAME,
} from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { labelMap } from '@/i18n/labels/labelMap';
import { MACRO_METRICS_NAME_LABELS } from '@/i18n/labels/macro';
import { $t, I18nMarker } from '@/i18n/translate';

import { AT_ENDS_AND_YEARS, SPANS } from '../chartPresets';
import { defineMacroPage } from '../defineMacroPage';
import { MACRO_SOURCES } from '../MACRO_SOURCES';
import type { MacroRecord } from '../MacroPage';
import { macroSeries, readMacroValue } from '../macroSeries';

const M = MACRO_METRICS_NAME;
const { YEAR } = GRANULARITY;
const { NUMBER_LARGE, NUMBER_PERCENTAGE } = DISPLAY_TYPE;
const { GREEN_COLOR_INDEX, RED_COLOR_INDEX } = CHART_CONFIG;
const type = MACRO_DATA_TYPE.POPULATION;

const FIRST_BAR_COLOR = 3;
const RAISING_RATIOS = [M.CHILD_RAISING_RATIO, M.OLDER_RAISING_RATIO];

const GROUPS: Partial<Record<string, string[]>> = {
  cac: [M.TOTAL_URBN_POPULATION, M.TOTAL_RURAL_POPULATION],
  sex: [M.TOTAL_MALE_POPULATION, M.TOTAL_FEMALE_POPULATION],
  age: [M.TOTAL_POPULATION_AGE_0_14, M.TOTAL_POPULATION_AGE_15_64, M.TOTAL_POPULATION_AGE_65],
};

/** Births, deaths and what they leave: natural growth is worked out, whatever the published series says. */
function createRates(records: readonly MacroRecord[]): ChartDataset[] {
  const readRate = (code: string) => (record: MacroRecord) => readMacroValue(record, { code, granularity: YEAR });
  const [readBirths, readDeaths] = [readRate(M.POPULATION_BRITH_RATE), readRate(M.POPULATION_MORTALITY_RATE)];
  const createRate = (color: number, code: string, read: (record: MacroRecord) => number | undefined) => ({
    ...DATASET_TYPE.LINE_SM_POINTS(color),
    label: $t(MACRO_METRICS_NAME_LABELS[code]),
    data: records.map((record) => ({ x: record.date, y: read(record) })),
    trimZeroPoints: true,
  });
  return [
    createRate(
      0,
      M.POPULATION_NATURAL_GROWTH_RATE,
      (record) => (readBirths(record) ?? NaN) - (readDeaths(record) ?? NaN),
    ),
    { ...createRate(GREEN_COLOR_INDEX, M.POPULATION_BRITH_RATE, readBirths), disableDataLabels: true },
    { ...createRate(RED_COLOR_INDEX, M.POPULATION_MORTALITY_RATE, readDeaths), disableDataLabels: true },
  ];
}

/** The rates above bars that stand on one another. */
const createSettings = (
  records: readonly MacroRecord[],
  codes: readonly string[],
  displayType: DisplayType,
): Pick<TimeChartSettings, 'type' | 'period' | 'axes' | 'datasets'> => ({
  type: 'bar',
  period: YEAR,
  axes: {
    yAxisMortalityRate: { displayType: NUMBER_PERCENTAGE },
    yAxisPopulationTotal: { position: 'right', displayType, hasGrid: displayType === NUMBER_LARGE },
  },
  datasets: [
    ...createRates(records),
    ...codes.map((code, index) => ({
      ...DATASET_TYPE.BAR(FIRST_BAR_COLOR + index),
      yAxisID: 'yAxisPopulationTotal',
      ...macroSeries(records, { type, code, granularity: YEAR }),
      stack: 'population',
      trimZeroPoints: displayType === NUMBER_PERCENTAGE || undefined,
    })),
  ],
});

export default defineMacroPage('Population', {
  sources: [MACRO_SOURCES.STATISTICS_OF_CHINA],
  spans: SPANS,
  choices: {
    populationType: {
      values: Object.keys(GROUPS),
      defaultValue: 'age',
      labels: labelMap({
        cac: I18nMarker('city and countryside'),
        sex: I18nMarker('sex'),
        age: I18nMarker('age'),
      }),
    },
  },
  getFilter: () => ({
    types: [type],
    metricsNames: [
      M.TOTAL_POPULATION,
      M.TOTAL_MALE_POPULATION,
      M.TOTAL_FEMALE_POPULATION,
      M.TOTAL_URBN_POPULATION,
      M.TOTAL_RURAL_POPULATION,
      M.POPULATION_BRITH_RATE,
      M.POPULATION_MORTALITY_RATE,
      M.POPULATION_NATURAL_GROWTH_RATE,
      M.TOTAL_POPULATION_AGE_0_14,
      M.TOTAL_POPULATION_AGE_15_64,
      M.TOTAL_POPULATION_AGE_65,
      M.RAISING_RATIO,
      ...RAISING_RATIOS,
    ].map((code) => [YEAR, code, EXPRESSION_CALCULATE_TYPE.TOTAL].join('.')),
  }),
  charts: [
    {
      canvasId: 'macro-population-chart',
      title: 'population',
      choices: ['populationType'],
      build: (records, { populationType }) => ({
        ...createSettings(records, GROUPS[populationType] ?? [], NUMBER_LARGE),
        labels: [DATA_LABELS_TYPE.ANNUAL],
        getTooltip: ({ callbacks }) => ({
          callbacks: {
            ...callbacks,
            title(items) {
              const total = sumBy(items, ({ dataset, raw }) =>
                dataset.displayType === NUMBER_LARGE ? (raw.y ?? 0) : 0,
              );
              const sum = `(${$t('Total Population')}: ${formatLocal(total, { displayType: NUMBER_LARGE })})`;
              return [callbacks.title(items), ...(total ? [sum] : [])].join(' ');
            },
          },
        }),
      }),
    },
    {
      canvasId: 'macro-population-raising-chart',
      title: 'Population raising ratio',
      landscapeTitle: 'population',
      build: (records) => ({
        ...createSettings(records, RAISING_RATIOS, NUMBER_PERCENTAGE),
        labels: AT_ENDS_AND_YEARS,
      }),
    },
  ],
});
