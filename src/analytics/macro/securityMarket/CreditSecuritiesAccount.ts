import { CHART_CONFIG, DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartDataset } from '@/charts/core/types';
import { DISPLAY_TYPE, INDEX_ID, MACRO_DATA_TYPE, MACRO_METRICS_NAME } from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { labelMap } from '@/i18n/labels/labelMap';
import { $t, I18nMarker } from '@/i18n/translate';

import { AT_ENDS, SPANS } from '../chartPresets';
import { defineMacroPage } from '../defineMacroPage';
import { indexOverlay } from '../indexOverlay';
import { MACRO_SOURCES } from '../MACRO_SOURCES';
import type { MacroRecord } from '../MacroPage';
import { readMacroValue } from '../macroSeries';
import { COUNTED_MONTHLY, NO_LONGER_DISCLOSED } from './securityMarketNotes';

const M = MACRO_METRICS_NAME;
const { RED_COLOR_INDEX, GREEN_COLOR_INDEX, YELLOW_COLOR_INDEX } = CHART_CONFIG;

const LABELS = labelMap({
  [M.INDIVIDUAL_CREDIT_SECURITIES_ACCOUNTS]: I18nMarker('Individual Credit Securities Accounts'),
  [M.ORGANISATION_CREDIT_SECURITIES_ACCOUNTS]: I18nMarker('Organisation Credit Securities Accounts'),
  [M.NEW_ORGANISATION_CREDIT_SECURITIES_ACCOUNTS]: I18nMarker('New Organisation Credit Securities Accounts'),
  [M.NEW_INDIVIDUAL_CREDIT_SECURITIES_ACCOUNTS]: I18nMarker('New Individual Credit Securities Accounts'),
  [M.DEACTIVED_ORGANISATION_CREDIT_SECURITIES_ACCOUNTS]: I18nMarker(
    'Deactived Organisation Credit Securities Accounts',
  ),
  [M.DEACTIVED_INDIVIDUAL_CREDIT_SECURITIES_ACCOUNTS]: I18nMarker('Deactived Individual Credit Securities Accounts'),
});

/** What new accounts are compared with. */
const MOVEMENTS: Partial<Record<string, { deactivated: string; net: string }>> = {
  [M.NEW_ORGANISATION_CREDIT_SECURITIES_ACCOUNTS]: {
    deactivated: M.DEACTIVED_ORGANISATION_CREDIT_SECURITIES_ACCOUNTS,
    net: I18nMarker('net increase in organisation credit securities account'),
  },
  [M.NEW_INDIVIDUAL_CREDIT_SECURITIES_ACCOUNTS]: {
    deactivated: M.DEACTIVED_INDIVIDUAL_CREDIT_SECURITIES_ACCOUNTS,
    net: I18nMarker('net increase in individual credit securities account'),
  },
};

const createSeries = (
  records: readonly MacroRecord[],
  label: string | undefined,
  read: (record: MacroRecord) => number | undefined,
): ChartDataset => ({
  yAxisID: 'yAxisRight',
  label: $t(label),
  data: records.flatMap((record) => {
    const y = read(record);
    return y === undefined ? [] : [{ x: record.date, y, unit: 'households' }];
  }),
  getFormattedValue: ({ raw }) =>
    formatLocal(raw.y, { displayType: DISPLAY_TYPE.NUMBER_MEDIUM, trimZeroPoints: true }) + $t('households'),
});

/** New accounts above zero, deactivated ones below it, and what is left of both; or the total alone. */
function createDatasets(records: readonly MacroRecord[], code: string): ChartDataset[] {
  const { LINE_SM_POINTS, AREA_LINE_SM_POINTS } = DATASET_TYPE;
  const movement = MOVEMENTS[code];
  const readOwn = (record: MacroRecord) => readMacroValue(record, { code }) || undefined;
  const area = { ...AREA_LINE_SM_POINTS(YELLOW_COLOR_INDEX), showUpDownColorOfMinMax: true };
  if (!movement) return [{ ...area, ...createSeries(records, LABELS[code], readOwn) }];

  const { deactivated, net } = movement;
  const readDeactivated = (record: MacroRecord) => readMacroValue(record, { code: deactivated });
  return [
    {
      ...LINE_SM_POINTS(RED_COLOR_INDEX),
      ...createSeries(records, LABELS[code], readOwn),
      disableDataLabels: true,
    },
    {
      ...LINE_SM_POINTS(GREEN_COLOR_INDEX),
      ...createSeries(records, LABELS[deactivated], (record) => -(readDeactivated(record) ?? 0) || undefined),
      disableDataLabels: true,
    },
    {
      ...area,
      ...createSeries(records, net, (record) => {
        const [opened, closed] = [readMacroValue(record, { code }), readDeactivated(record)];
        return opened === undefined || closed === undefined ? undefined : opened - closed;
      }),
    },
  ];
}

export default defineMacroPage('CreditSecuritiesAccount', {
  sources: [COUNTED_MONTHLY, MACRO_SOURCES.CSDS, NO_LONGER_DISCLOSED],
  spans: SPANS,
  choices: {
    metricsName: {
      values: [
        M.INDIVIDUAL_CREDIT_SECURITIES_ACCOUNTS,
        M.ORGANISATION_CREDIT_SECURITIES_ACCOUNTS,
        M.NEW_ORGANISATION_CREDIT_SECURITIES_ACCOUNTS,
        M.NEW_INDIVIDUAL_CREDIT_SECURITIES_ACCOUNTS,
      ],
      defaultValue: M.NEW_INDIVIDUAL_CREDIT_SECURITIES_ACCOUNTS as string,
      labels: LABELS,
      isList: true,
      loads: true,
      storage: 'session',
    },
  },
  index: { defaultId: INDEX_ID.HS300 },
  getFilter: () => ({
    types: [MACRO_DATA_TYPE.MONTHLY_CREDIT_SECURITIES_ACCOUNT],
    metricsNames: [
      M.INDIVIDUAL_CREDIT_SECURITIES_ACCOUNTS,
      M.ORGANISATION_CREDIT_SECURITIES_ACCOUNTS,
      M.NEW_INDIVIDUAL_CREDIT_SECURITIES_ACCOUNTS,
      M.NEW_ORGANISATION_CREDIT_SECURITIES_ACCOUNTS,
      M.DEACTIVED_INDIVIDUAL_CREDIT_SECURITIES_ACCOUNTS,
      M.DEACTIVED_ORGANISATION_CREDIT_SECURITIES_ACCOUNTS,
    ],
    areaCode: undefined,
  }),
  charts: [
    {
      canvasId: 'macro-credit-securities-account-chart',
      title: 'credit securities account',
      choices: ['metricsName'],
      hasIndex: true,
      build(records, { metricsName }, _areaCode, index) {
        const { axes, datasets } = indexOverlay(index);
        return {
          labels: AT_ENDS,
          axes: { ...axes, yAxisRight: { position: 'right', displayType: DISPLAY_TYPE.NUMBER_MEDIUM, color: 1 } },
          datasets: [...datasets, ...createDatasets(records, metricsName)],
        };
      },
    },
  ],
});
