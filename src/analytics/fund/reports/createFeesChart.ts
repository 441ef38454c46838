import { timeChart } from '@/analytics/shared/timeChart';
import type { StockRecord } from '@/api/types';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartConfig, ChartDataset } from '@/charts/core/types';
import type { ValueOf } from '@/constants';
import { DATA_LABELS_TYPE, DISPLAY_TYPE, FUND_FEES_FIELD, GRANULARITY } from '@/constants';
import { $t, I18nMarker } from '@/i18n/translate';
import '@/metrics/metricsTexts';
import { isQuarterEndDate } from '@/utils/reportPeriods';

import '../fundTexts';
import { toReports } from './toReports';

/** What a fund paid in the period of a report, as amounts and as a part of its assets. */
export type FeesReport = { date: Date } & Partial<Record<ValueOf<typeof FUND_FEES_FIELD>, number>>;

export const FEES = [
  {
    amount: FUND_FEES_FIELD.MANAGEMENT_FEES,
    amountLabel: I18nMarker('management fees'),
    rate: FUND_FEES_FIELD.MANAGEMENT_FEES_RATE,
    rateLabel: I18nMarker('management fees rate'),
  },
  {
    amount: FUND_FEES_FIELD.CUSTODIAN_FEES,
    amountLabel: I18nMarker('custodian fees'),
    rate: FUND_FEES_FIELD.CUSTODIAN_FEES_RATE,
    rateLabel: I18nMarker('custodian fees rate'),
  },
] as const;

export function createFeesChart({ areaCode, currency }: StockRecord, reports: readonly FeesReport[]): ChartConfig {
  const bars = FEES.map(({ amount, amountLabel }, index): ChartDataset => ({
    ...DATASET_TYPE.BAR(index),
    yAxisID: 'yAxisRight',
    stack: 'fees',
    label: `${$t(amountLabel)} (${$t(currency)})`,
    displayLabel: $t(amountLabel),
    disableDataLabels: index > 0,
    showUpDownColorOfMinMax: true,
    data: reports.flatMap((row) => (row[amount] ? [{ x: row.date, y: row[amount], currency }] : [])),
  }));
  const lines = FEES.map(({ rate, rateLabel }, index): ChartDataset => ({
    ...DATASET_TYPE.LINE_MD_POINTS(index + 2),
    yAxisID: 'yAxisLeft',
    label: $t(rateLabel),
    disableDataLabels: true,
    data: reports.map((row) => ({ x: row.date, y: row[rate] })),
  }));
  const isQuarterly = reports.every(({ date }) => isQuarterEndDate(date, areaCode));
  return timeChart({
    areaCode,
    type: 'bar',
    period: {
      ticks: GRANULARITY.QUARTER,
      grid: GRANULARITY.QUARTER,
      tooltip: isQuarterly ? GRANULARITY.QUARTER : GRANULARITY.DAY,
    },
    fsList: toReports(reports, areaCode),
    labels: [DATA_LABELS_TYPE.START_END, DATA_LABELS_TYPE.ANNUAL, DATA_LABELS_TYPE.MIN_MAX],
    axes: {
      yAxisLeft: {
        displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE,
        beginAtZero: true,
        limits: [0, 1],
        hasGrid: false,
        color: 0,
      },
      yAxisRight: { position: 'right', displayType: DISPLAY_TYPE.NUMBER_LARGE, color: 2 },
    },
    datasets: [...bars, ...lines],
  });
}
