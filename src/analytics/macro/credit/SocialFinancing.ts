import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import {
  AREA_CURRENCY,
  DISPLAY_TYPE,
  EXPRESSION_CALCULATE_TYPE,
  GRANULARITY,
  INDEX_ID,
  MACRO_DATA_TYPE,
  MACRO_METRICS_NAME,
} from '@/constants';
import { $t, I18nMarker } from '@/i18n/translate';

import { AT_ENDS_AND_YEARS, SPANS_TO_ONE_YEAR } from '../chartPresets';
import { dataTypeChoice } from '../dataTypeChoice';
import { defineMacroPage } from '../defineMacroPage';
import { granularityChoice } from '../granularityChoice';
import { indexOverlay } from '../indexOverlay';
import { MACRO_SOURCES } from '../MACRO_SOURCES';
import { getMacroPoints, macroParts } from '../macroSeries';
import { statisticsDivider } from '../moneySupply/statisticsDivider';

const M = MACRO_METRICS_NAME;
const { MONEY_SUPPLY, SOCIAL_FINANCING } = MACRO_DATA_TYPE;
const { DAY, MONTH, YEAR } = GRANULARITY;
const { NUMBER_LARGE, NUMBER_PERCENTAGE } = DISPLAY_TYPE;
const { AREA_LINE_NO_POINTS, BAR, LINE_MD_POINTS, LINE_SM_POINTS } = DATASET_TYPE;

const PARTS = [
  M.SOCIAL_FINANCING_RMB_LOANS,
  M.SOCIAL_FINANCING_FOREIGN_LOANS,
  M.SOCIAL_FINANCING_ENTRUSTED_LOANS,
  M.SOCIAL_FINANCING_TRUST_LOANS,
  M.SOCIAL_FINANCING_UNDISCOUNTED_BANKERS_ACCEPTANCES,
  M.SOCIAL_FINANCING_NET_FINANCING_OF_CORPORATE_BONDS,
  M.SOCIAL_FINANCING_GOVERNMENT_BONDS,
  M.SOCIAL_FINANCING_NON_FINANCIAL_EQUITY_FINANCING_ON_DOMESTIC_STOCK_MARKET,
  M.SOCIAL_FINANCING_ASSET_BACKED_SECURITIES_OF_DEPOSITORY_FINANCIAL_INSTITUTIONS,
  M.SOCIAL_FINANCING_LOANS_WRITTEN_OFF,
];

const SERIES = [
  { type: MONEY_SUPPLY, code: M.M2, label: I18nMarker('M2'), growthLabel: I18nMarker('M2 Cumulative Growth Rate') },
  {
    type: SOCIAL_FINANCING,
    code: M.SOCIAL_FINANCING,
    label: I18nMarker('Social Financing Scale'),
    growthLabel: I18nMarker('Social Financing Cumulative Growth Rate'),
  },
];

export default defineMacroPage('SocialFinancing', {
  sources: [MACRO_SOURCES.CENTRAL_BANK_OF_CHINA],
  spans: SPANS_TO_ONE_YEAR,
  choices: { granularity: granularityChoice([YEAR, MONTH]), dataType: dataTypeChoice },
  index: { defaultId: INDEX_ID.ZZQZ },
  getFilter: ({ granularity }) => ({
    types: [SOCIAL_FINANCING, MONEY_SUPPLY],
    metricsNames: [M.M2, M.SOCIAL_FINANCING, ...PARTS].map((code) => `${granularity}.${code}`),
    dateFlag: granularity,
  }),
  charts: [
    {
      canvasId: 'macro-socilal-financing-top-chart',
      title: 'social financing',
      choices: ['dataType'],
      hasIndex: true,
      build(records, { granularity, dataType, selectedIndexIds }, areaCode, loadedIndex) {
        const isTotal = dataType === EXPRESSION_CALCULATE_TYPE.TOTAL;
        // Here an index that is taken away goes at once.
        const index = selectedIndexIds?.length ? loadedIndex : undefined;
        const overlay = indexOverlay(index, AREA_LINE_NO_POINTS(0));
        const yAxisID = isTotal ? 'yAixsTotal' : 'yAxisGrowth';
        const firstColor = overlay.datasets.length;
        return {
          period: { ticks: DAY, grid: granularity, tooltip: DAY },
          labels: AT_ENDS_AND_YEARS,
          axes: {
            ...overlay.axes,
            [yAxisID]: {
              position: 'right',
              displayType: isTotal ? NUMBER_LARGE : NUMBER_PERCENTAGE,
              hasGrid: isTotal,
            },
          },
          datasets: [
            ...overlay.datasets,
            ...SERIES.map(({ type, code, label, growthLabel }, position) => ({
              ...(granularity === YEAR ? LINE_MD_POINTS : LINE_SM_POINTS)(firstColor + position),
              yAxisID,
              label: $t(isTotal ? label : growthLabel),
              data: getMacroPoints(records, {
                type,
                code,
                granularity,
                valueType: dataType,
                currency: isTotal ? AREA_CURRENCY[areaCode] : undefined,
              }),
            })),
          ],
          annotation: isTotal ? statisticsDivider(index) : undefined,
        };
      },
    },
    {
      canvasId: 'macro-socilal-financing-bottom-chart',
      title: 'social financing detail',
      landscapeTitle: 'social financing',
      height: 300,
      build: (records, { granularity }, areaCode) => ({
        period: { ticks: DAY, grid: granularity, tooltip: DAY },
        labels: AT_ENDS_AND_YEARS,
        axes: { yLeft: { displayType: NUMBER_LARGE } },
        datasets: macroParts(
          records,
          { type: SOCIAL_FINANCING, codes: PARTS, granularity, currency: AREA_CURRENCY[areaCode] },
          BAR,
        ),
      }),
    },
  ],
  notes: [
    {
      key: I18nMarker(
        'In 2019 the Ministry of Finance revised the data of 2017 and 2018 after a change of its method. The revised data are used; those before 2016 were not revised. The first total of 2017 therefore jumps, while growth rates are unaffected.',
      ),
    },
  ],
});
