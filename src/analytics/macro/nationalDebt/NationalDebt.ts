import { CHART_CONFIG, DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartDataset } from '@/charts/core/types';
import type { AreaCode } from '@/constants';
import {
  AREA_CODE,
  AREA_CURRENCY,
  DISPLAY_TYPE,
  INDEX_ID,
  MACRO_DATA_TYPE,
  MACRO_METRICS_NAME,
  PRICE_METRICS_NAME,
  WEIGHTING_TYPE,
} from '@/constants';
import { MACRO_METRICS_NAME_LABELS } from '@/i18n/labels/macro';
import { WEIGHTING_TYPE_LABELS } from '@/i18n/labels/metrics';
import { $t } from '@/i18n/translate';
import { getGranularityBySpan } from '@/utils/reportPeriods';

import { AT_ENDS_AND_YEARS, SPANS } from '../chartPresets';
import { defineMacroPage } from '../defineMacroPage';
import { indexOverlay } from '../indexOverlay';
import { MACRO_SOURCES } from '../MACRO_SOURCES';
import type { IndexRow, MacroIndex, MacroPage } from '../MacroPage';
import { macroSeries } from '../macroSeries';

const M = MACRO_METRICS_NAME;
const { NATIONAL_DEBT, NATIONAL_DEBT_BALANCE } = MACRO_DATA_TYPE;
const { NUMBER_LARGE, NUMBER_PERCENTAGE } = DISPLAY_TYPE;
const { PE_TTM, CLOSE_POINT } = PRICE_METRICS_NAME;
const { GREEN_COLOR_INDEX, RED_COLOR_INDEX, YELLOW_COLOR_INDEX } = CHART_CONFIG;
const { LINE_NO_POINTS, AREA_LINE_NO_POINTS } = DATASET_TYPE;

const TERMS = [M.TCM_M3, M.TCM_M6, M.TCM_Y1, M.TCM_Y2, M.TCM_Y3, M.TCM_Y5, M.TCM_Y7, M.TCM_Y10, M.TCM_Y20, M.TCM_Y30];
const BALANCES = [M.DEBT_PUBLIC_HOLD_AMOUNT, M.DEBT_GOVERNMENT_HOLD_AMOUNT, M.DEBT_TOTAL_AMOUNT];
const WEIGHTINGS = [
  WEIGHTING_TYPE.MARKET_CAP_WEIGHTED,
  WEIGHTING_TYPE.EQUAL_WEIGHTED,
  WEIGHTING_TYPE.EQUAL_WEIGHTED_POSITIVIE_VALUES_ONLY,
  WEIGHTING_TYPE.AVERAGE,
  WEIGHTING_TYPE.MEDIAN,
];

const NAMESPACE = 'analytics.macro.nationalDebt';

/** What an index earns on its price. */
const getEarningsYield = (row: IndexRow, weighting: string): number =>
  1 / ((row[PE_TTM] as Partial<Record<string, number>> | undefined)?.[weighting] ?? NaN);

/** The yield of a debt beside that of an index, and what lies between them on common days. */
function compareYields(debt: ChartDataset, index: MacroIndex | undefined, weighting: string): ChartDataset[] {
  const yAxisID = 'yAixsInterestRate';
  const own: ChartDataset = { ...LINE_NO_POINTS(RED_COLOR_INDEX), ...debt, yAxisID, disableDataLabels: true };
  if (!index) return [own];
  const earnings = index.rows.map((row) => ({ x: row.date, y: getEarningsYield(row, weighting) }));
  const byTime = new Map(earnings.map(({ x, y }) => [x.getTime(), y]));
  return [
    {
      ...LINE_NO_POINTS(GREEN_COLOR_INDEX),
      yAxisID,
      label: `1 / (${index.name} ${$t('PE-TTM')} ${$t(WEIGHTING_TYPE_LABELS[weighting])})`,
      data: earnings,
      disableDataLabels: true,
    },
    own,
    {
      ...AREA_LINE_NO_POINTS(YELLOW_COLOR_INDEX),
      yAxisID,
      label: $t('Difference Value'),
      data: debt.data.flatMap((point) => {
        const earned = byTime.get(new Date(point.x).getTime());
        return earned === undefined ? [] : [{ ...point, y: earned - (point.y ?? NaN) }];
      }),
    },
  ];
}

interface Choices {
  interestRateMetricsName: string;
  peType: string;
}

export default defineMacroPage('NationalDebt', (meta): MacroPage<Choices> => {
  const area = meta.areaCode as AreaCode;
  const isUs = area === AREA_CODE.US;
  return {
    sources: [isUs ? MACRO_SOURCES.FEDERAL_RESERVE : MACRO_SOURCES.CHINA_BOND],
    spans: SPANS,
    rangeNamespace: NAMESPACE,
    choices: {
      interestRateMetricsName: {
        values: TERMS,
        defaultValue: M.TCM_Y5,
        labels: MACRO_METRICS_NAME_LABELS,
        isList: true,
      },
      peType: { values: WEIGHTINGS, labels: WEIGHTING_TYPE_LABELS, isList: true },
    },
    index: {
      defaultId: isUs ? INDEX_ID.BP500 : INDEX_ID.ZZQZ,
      metricsNames: [PE_TTM, CLOSE_POINT],
      metricsTypes: WEIGHTINGS,
      namespace: `${area}.${NAMESPACE}.${area}`,
    },
    getFilter: ({ startDate, endDate }) => ({
      types: isUs ? [NATIONAL_DEBT, NATIONAL_DEBT_BALANCE] : [NATIONAL_DEBT],
      metricsNames: isUs ? [...TERMS, ...BALANCES] : TERMS,
      dateFlag: getGranularityBySpan(startDate, endDate),
    }),
    charts: [
      {
        canvasId: `macro-${area}-national-debt-top-chart`,
        title: 'Rate of return',
        landscapeTitle: 'national debt',
        build: (records, { interestRateMetricsName: code }) => ({
          labels: AT_ENDS_AND_YEARS,
          axes: {
            yAxisLeft: { displayType: NUMBER_PERCENTAGE },
            ...(isUs && {
              yAxisRight: { position: 'right', displayType: NUMBER_LARGE, unit: AREA_CURRENCY[area], color: 1 },
            }),
          },
          datasets: [
            {
              ...LINE_NO_POINTS(0),
              ...macroSeries(records, { type: NATIONAL_DEBT, code, decimalPlaces: isUs ? 2 : 3 }),
            },
            ...(isUs ? BALANCES : []).map((balance, position) => ({
              ...LINE_NO_POINTS(position + 1),
              yAxisID: 'yAxisRight',
              ...macroSeries(records, {
                type: NATIONAL_DEBT_BALANCE,
                code: balance,
                currency: AREA_CURRENCY[area],
              }),
            })),
          ],
        }),
      },
      {
        canvasId: `macro-${area}-national-debt-bottom-chart`,
        title: 'Difference Value',
        landscapeTitle: 'national debt',
        choices: ['peType'],
        hasIndex: true,
        build(records, { interestRateMetricsName: code, peType }, _areaCode, index) {
          const { axes, datasets } = indexOverlay(index, { hideShowTip: false }, DISPLAY_TYPE.NUMBER_SMALL);
          const debt = macroSeries(records, { type: NATIONAL_DEBT, code, decimalPlaces: isUs ? 2 : 4 });
          return {
            labels: AT_ENDS_AND_YEARS,
            axes: {
              ...axes,
              yAixsInterestRate: {
                position: 'right',
                displayType: NUMBER_PERCENTAGE,
                hasGrid: false,
                color: GREEN_COLOR_INDEX,
              },
            },
            datasets: [...datasets, ...compareYields(debt, index, peType)],
          };
        },
      },
    ],
  };
});
