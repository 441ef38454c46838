import type { TimeChartSettings } from '@/analytics/shared/timeChart';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { DisplayType, Granularity } from '@/constants';
import { AREA_CURRENCY, DISPLAY_TYPE, GRANULARITY, MACRO_DATA_TYPE, MACRO_METRICS_NAME } from '@/constants';
import type { MessageKey } from '@/i18n/MessageKey';
import { $t } from '@/i18n/translate';

import { AT_ENDS_AND_YEARS, SPANS } from '../chartPresets';
import { defineMacroPage } from '../defineMacroPage';
import { totalGranularityChoice } from '../granularityChoice';
import { MACRO_SOURCES } from '../MACRO_SOURCES';
import type { MacroRecord } from '../MacroPage';
import { readMacroValue } from '../macroSeries';

const { GDP, GDP_CONSTANT_PRICE } = MACRO_METRICS_NAME;
const { QUARTER, YEAR } = GRANULARITY;

interface RealSeries {
  label: MessageKey;
  displayType: DisplayType;
  currency?: string;
  /** A value for each period whose real figure is known. */
  getValue(real: number, nominal: number | undefined): number | undefined;
}

const createSettings = (
  records: readonly MacroRecord[],
  granularity: Granularity,
  { label, displayType, currency, getValue }: RealSeries,
): Omit<TimeChartSettings, 'areaCode'> => ({
  period: granularity,
  labels: AT_ENDS_AND_YEARS,
  axes: { yAxis: { displayType } },
  datasets: [
    {
      ...DATASET_TYPE.LINE_SM_POINTS(0),
      label: $t(label),
      data: records.flatMap((record) => {
        const [real, nominal] = [GDP_CONSTANT_PRICE, GDP].map((code) => readMacroValue(record, { code, granularity }));
        const y = real ? getValue(real, nominal) : undefined;
        return y ? [{ x: record.date, y, currency }] : [];
      }),
    },
  ],
});

export default defineMacroPage('CnGdpConstantPrice', {
  sources: [MACRO_SOURCES.STATISTICS_OF_CHINA],
  spans: SPANS,
  choices: { granularity: totalGranularityChoice([YEAR, QUARTER]) },
  getFilter: () => ({
    types: [MACRO_DATA_TYPE.GDP],
    metricsNames: [QUARTER, YEAR].flatMap((period) => [`${period}.${GDP_CONSTANT_PRICE}`, `${period}.${GDP}`]),
  }),
  charts: [
    {
      canvasId: 'macro-cn-real-gdp-chart',
      title: 'Real GDP',
      build: (records, { granularity }, areaCode) =>
        createSettings(records, granularity, {
          label: 'Real GDP',
          displayType: DISPLAY_TYPE.NUMBER_LARGE,
          currency: AREA_CURRENCY[areaCode],
          getValue: (real) => real,
        }),
    },
    {
      canvasId: 'macro-cn-gdp-price-deflator-chart',
      title: 'GDP Price Deflator',
      build: (records, { granularity }) =>
        createSettings(records, granularity, {
          label: 'GDP Price Deflator',
          displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE,
          getValue: (real, nominal) => nominal && nominal / real,
        }),
    },
  ],
});
