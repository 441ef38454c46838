/*
 * Builds the retail sales page, whose two charts each compare a pair of sales figures by year or
 * month. createSales takes the codes once, when the page is defined, and returns the build
 * function that runs later with the records, the choices and the area. That function leaves the
 * bars and growth lines to totalsWithGrowth and then only adds a title to the growth axis.
 */
import type { TimeChartSettings } from '@/analytics/shared/timeChart';
import type { AreaCode, Granularity } from '@/constants';
import { AREA_CURRENCY, GRANULARITY, MACRO_DATA_TYPE, MACRO_METRICS_NAME } from '@/constants';
import { MACRO_METRICS_NAME_LABELS } from '@/i18n/labels/macro';
import { $t } from '@/i18n/translate';

import { SPANS } from '../chartPresets';
import { defineMacroPage } from '../defineMacroPage';
import { totalGranularityChoice } from '../granularityChoice';
import { MACRO_SOURCES } from '../MACRO_SOURCES';
import type { MacroRecord } from '../MacroPage';
import { totalsWithGrowth } from './totalsWithGrowth';

const M = MACRO_METRICS_NAME;
const { YEAR, MONTH } = GRANULARITY;
const type = MACRO_DATA_TYPE.DOMESTIC_TRADE;

const createSales =
  (codes: readonly string[]) =>
  (
    records: readonly MacroRecord[],
    { granularity }: { granularity: Granularity },
    areaCode: AreaCode,
  ): Omit<TimeChartSettings, 'areaCode'> => {
    // Two codes give four datasets, a bar and a line for each. The currency follows the area of
    // the page.
    const settings = totalsWithGrowth(
      records,
      { type, granularity, currency: AREA_CURRENCY[areaCode] },
      codes.map((code) => {
        const label = $t(MACRO_METRICS_NAME_LABELS[code]);
        return { code, label: label + $t('total'), growthLabel: label + $t('growth rate') };
      }),
    );
    // The growth axis is taken out and put back with its title, so its position, format and colour
    // from totalsWithGrowth are kept.
    const { yAxisGrowth, ...axes } = settings.axes;
    return {
      ...settings,
      axes: { ...axes, yAxisGrowth: { ...yAxisGrowth, title: $t('Growth Rate'), isTitleShown: true } },
    };
  };

export default defineMacroPage('RetailConsumer', {
  sources: [MACRO_SOURCES.STATISTICS_OF_CHINA],
  spans: SPANS,
  choices: { granularity: totalGranularityChoice([YEAR, MONTH]) },
  // The granularity alone stands as the metric name here, without a code after it; the codes are
  // picked from the records when the charts are built.
  getFilter: ({ granularity }) => ({ types: [type], metricsNames: [granularity], dateFlag: granularity }),
  charts: [
    {
      canvasId: 'macro-retail-consumer-top-chart',
      title: 'Social retail consumer',
      landscapeTitle: 'social retai consumer',
      height: 270,
      build: createSales([M.SOCIAL_RETAIL_CONSUMER, M.SOCIAL_RETAIL_ONLINE]),
    },
    {
      canvasId: 'macro-retail-consumer-bottom-chart',
      title: 'Urban and rural retail sales',
      landscapeTitle: 'social retai consumer',
      height: 300,
      build: createSales([M.SOCIAL_RETAIL_CONSUMER_OF_URBAN, M.SOCIAL_RETAIL_CONSUMER_OF_RURAL]),
    },
  ],
});
