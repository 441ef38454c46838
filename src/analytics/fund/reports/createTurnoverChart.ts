import { timeChart } from '@/analytics/shared/timeChart';
import type { StockRecord } from '@/api/types';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartConfig, ChartDataset } from '@/charts/core/types';
import { DATA_LABELS_TYPE, DISPLAY_TYPE, FUND_HOLDER_METRICS_NAME, GRANULARITY } from '@/constants';
import { $t, I18nMarker } from '@/i18n/translate';
import '@/metrics/metricsTexts';

import '../fundTexts';
import { toReports } from './toReports';

const NAME = FUND_HOLDER_METRICS_NAME;

const AMOUNTS = [
  { code: NAME.SHAREHOLDINGS_BUY_AMOUNT, label: I18nMarker('shareholdings buy amount'), stack: 'turnover' },
  { code: NAME.SHAREHOLDINGS_SELL_AMOUNT, label: I18nMarker('shareholdings sell amount'), stack: 'turnover' },
  { code: NAME.EQUITY_INVESTMENT_COMPANY, label: I18nMarker('market value of shareholdings'), stack: 'holdings' },
] as const;

export const TURNOVER_CODES = [NAME.SHAREHOLDINGS_TURNOVER_RATE, ...AMOUNTS.map(({ code }) => code)] as const;

/** What a fund bought, sold and held by a report, and its size on that day. */
export interface TurnoverReport {
  date: Date;
  bs: Partial<Record<(typeof TURNOVER_CODES)[number], number>>;
  assetScale?: number;
}

export function createTurnoverChart(
  { areaCode, currency }: StockRecord,
  reports: readonly TurnoverReport[],
): ChartConfig {
  const turnover: ChartDataset = {
    ...DATASET_TYPE.LINE_MD_POINTS(0),
    label: $t('shareholdings turnover rate'),
    data: reports.map(({ date, bs }) => ({ x: date, y: bs[NAME.SHAREHOLDINGS_TURNOVER_RATE] })),
  };
  const amounts = [
    ...AMOUNTS.map(({ code, ...series }) => ({ ...series, getValue: ({ bs }: TurnoverReport) => bs[code] })),
    { label: I18nMarker('asset scale'), stack: 'scale', getValue: ({ assetScale }: TurnoverReport) => assetScale },
  ];
  const bars = amounts.map(({ label, stack, getValue }, index): ChartDataset => ({
    ...DATASET_TYPE.BAR(index + 1),
    yAxisID: 'yAxisRight',
    stack,
    label: $t(label),
    data: reports.map((report) => ({ x: report.date, y: getValue(report), currency })),
  }));
  return timeChart({
    areaCode,
    type: 'bar',
    period: GRANULARITY.QUARTER,
    fsList: toReports(reports, areaCode),
    labels: [DATA_LABELS_TYPE.ALL],
    axes: {
      yAxisLeft: { displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE, beginAtZero: true, hasGrid: false },
      yAxisRight: { position: 'right', displayType: DISPLAY_TYPE.NUMBER_LARGE, color: 2 },
    },
    datasets: [turnover, ...bars],
  });
}
