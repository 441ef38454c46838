import { timeChart } from '@/analytics/shared/timeChart';
import type { StockRecord } from '@/api/types';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartConfig, ChartDataset } from '@/charts/core/types';
import type { ValueOf } from '@/constants';
import { DATA_LABELS_TYPE, DISPLAY_TYPE, FUND_HOLDER_STRUCTURE_FIELD, GRANULARITY } from '@/constants';
import { $t, I18nMarker } from '@/i18n/translate';
import '@/metrics/metricsTexts';

import '../fundTexts';
import { toReports } from './toReports';

/** Who held the units of a fund on the day of a report. */
export type HoldersReport = { date: Date } & Partial<Record<ValueOf<typeof FUND_HOLDER_STRUCTURE_FIELD>, number>>;

const FIELD = FUND_HOLDER_STRUCTURE_FIELD;

export const HOLDER_RATIOS = [
  { code: FIELD.INSTITUTIONAL_HOLDER_SHARES_RATIO, label: I18nMarker('institutional holder shares ratio') },
  { code: FIELD.INDIVIDUAL_HOLDER_SHARES_RATIO, label: I18nMarker('individual holder shares ratio') },
  // Few funds have feeders.
  { code: FIELD.FEEDER_FUND_SHARES_RATIO, label: I18nMarker('feeder fund shares ratio'), isOptional: true },
];

export function createHoldersChart({ areaCode }: StockRecord, reports: readonly HoldersReport[]): ChartConfig {
  const bars = HOLDER_RATIOS.flatMap(({ code, label, isOptional }, index): ChartDataset[] => {
    if (isOptional && !reports.some((row) => row[code])) return [];
    return [
      {
        ...DATASET_TYPE.BAR(index),
        stack: 'sharesRatio',
        label: $t(label),
        disableDataLabels: true,
        data: reports.map((row) => ({ x: row.date, y: row[code] })),
      },
    ];
  });
  const accounts: ChartDataset = {
    ...DATASET_TYPE.LINE_MD_POINTS(2),
    yAxisID: 'yAxisRight',
    label: $t('sharehodlers account'),
    decimalPlaces: 0,
    showUpDownColorOfMinMax: true,
    data: reports.map((row) => ({ x: row.date, y: row[FIELD.HOLDER_ACCOUNT], unit: 'account' })),
  };
  return timeChart({
    areaCode,
    type: 'bar',
    period: GRANULARITY.QUARTER,
    fsList: toReports(reports, areaCode),
    labels: [DATA_LABELS_TYPE.START_END, DATA_LABELS_TYPE.ANNUAL, DATA_LABELS_TYPE.MIN_MAX],
    axes: {
      yAxisLeft: { displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE, limits: [0, 1], hasGrid: false },
      yAxisRight: { position: 'right', displayType: DISPLAY_TYPE.NUMBER_MEDIUM, beginAtZero: false },
    },
    datasets: [...bars, accounts],
  });
}
