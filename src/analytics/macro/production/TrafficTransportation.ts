import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import { DISPLAY_TYPE, EXPRESSION_CALCULATE_TYPE, GRANULARITY, MACRO_DATA_TYPE, MACRO_METRICS_NAME } from '@/constants';
import { $t } from '@/i18n/translate';

import { AT_ENDS_AND_YEARS, SPANS } from '../chartPresets';
import { defineMacroPage } from '../defineMacroPage';
import { granularityChoice } from '../granularityChoice';
import { MACRO_SOURCES } from '../MACRO_SOURCES';
import { getMacroPoints } from '../macroSeries';

const { YEAR, MONTH } = GRANULARITY;
const { CHAIN, CHAIN_Y2Y_GROWTH, TOTAL, TOTAL_Y2Y_GROWTH } = EXPRESSION_CALCULATE_TYPE;
const { BAR, LINE_MD_POINTS, LINE_SM_POINTS } = DATASET_TYPE;
const type = MACRO_DATA_TYPE.TRAFFIC_TRANSPORTATION;
const code = MACRO_METRICS_NAME.RAILWAY_FREIGHT_VOLUME;

export default defineMacroPage('TrafficTransportation', {
  sources: [MACRO_SOURCES.STATISTICS_OF_CHINA],
  spans: SPANS,
  choices: { granularity: granularityChoice([YEAR, MONTH]) },
  getFilter: ({ granularity }) => ({ types: [type], metricsNames: [granularity], dateFlag: granularity }),
  charts: [
    {
      canvasId: 'macro-railway-freight-chart',
      title: 'railway freight volume',
      choices: ['granularity'],
      build(records, { granularity }) {
        const isYear = granularity === YEAR;
        return {
          period: granularity,
          labels: AT_ENDS_AND_YEARS,
          axes: {
            yAxisTotal: { displayType: DISPLAY_TYPE.NUMBER_MEDIUM },
            yAxisGrowth: { position: 'right', displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE, hasGrid: false },
          },
          datasets: [
            {
              ...BAR(0),
              displayType: DISPLAY_TYPE.NUMBER_LARGE,
              label: $t(isYear ? 'railway freight volume total' : 'railway freight volume chain'),
              data: getMacroPoints(records, {
                type,
                code,
                granularity,
                valueType: isYear ? TOTAL : CHAIN,
                unit: 'ton',
              }),
            },
            {
              ...(isYear ? LINE_MD_POINTS : LINE_SM_POINTS)(1),
              yAxisID: 'yAxisGrowth',
              label: $t(
                isYear ? 'railway freight volume total growth rate' : 'railway freight volume chain growth rate',
              ),
              data: getMacroPoints(records, {
                type,
                code,
                granularity,
                valueType: isYear ? TOTAL_Y2Y_GROWTH : CHAIN_Y2Y_GROWTH,
              }),
            },
          ],
        };
      },
    },
  ],
});
