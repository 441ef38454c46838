import '@/analytics/company/companyTexts';
import { adjustedPriceLine } from '@/analytics/shared/priceLine';
import { signedBars } from '@/analytics/shared/signedBars';
import '@/analytics/shared/sharedTexts';
import { timeChart } from '@/analytics/shared/timeChart';
import type { StockRecord } from '@/api/types';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartConfig, ChartDataset } from '@/charts/core/types';
import type { DateFlag } from '@/constants';
import { DATA_LABELS_TYPE, DISPLAY_TYPE } from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { escapeHtml } from '@/i18n/escapeHtml';
import { $t } from '@/i18n/translate';

import type { ExecutiveChangeRecord, ExecutiveChangesOfDay } from './executiveChanges';

interface PriceRecord {
  date: Date;
  zov_fc_rights?: number | null;
}

const { NUMBER_SMALL, NUMBER_MEDIUM, NUMBER_LARGE } = DISPLAY_TYPE;
const MAX_LISTED = 5;

/** What executives did with their shares, day by day and in all, against the share price; all oldest first. */
export function buildExecutiveSharesChangeChartConfig(
  stock: StockRecord,
  prices: readonly PriceRecord[],
  days: readonly ExecutiveChangesOfDay[],
  dateFlag: DateFlag,
): ChartConfig {
  const { currency } = stock;
  const format = (value: unknown, unit = $t(currency)) =>
    formatLocal(value, { displayType: NUMBER_LARGE, unit, trimZeroPoints: true });
  const describe = ({ shareholderName, changedValue, changedShares }: ExecutiveChangeRecord): string =>
    `${escapeHtml(shareholderName)} ${format(changedValue)}(${format(changedShares, '')}${$t('shares')})`;
  const list = (changes: readonly ExecutiveChangeRecord[]): string[] => [
    ...changes.slice(0, MAX_LISTED).map(describe),
    ...(changes.length > MAX_LISTED ? ['...'] : []),
  ];

  const bars: ChartDataset = {
    ...signedBars(
      days.map(({ date, changedValue }) => ({ x: date, y: changedValue, currency })),
      2,
    ),
    yAxisID: 'yAxisRight1',
    label: `${$t('daily executive shares changed value')} (${$t(currency)})`,
    displayLabel: $t('daily executive shares changed value'),
    disableDataLabels: true,
    displayType: NUMBER_MEDIUM,
    // By the gaps between a few days, some would be too thin to see.
    barThickness: 3,
    getFormattedValue({ raw, dataIndex }) {
      const day = days[dataIndex];
      const parts = `${$t('increased value')}: ${format(day?.increasedValue)}, ${$t('decreased value')}: ${format(day?.decreasedValue)}`;
      return [
        `${format(raw.y)}(${parts})`,
        ...list(day?.increasedChangesList ?? []),
        ...list(day?.decreasedChangesList ?? []),
      ];
    },
  };

  const last = days[days.length - 1];
  const lastPrice = prices[prices.length - 1];
  const totals = days.map(({ date, accumulatedValue }) => ({ x: date, y: accumulatedValue, currency }));
  // The total stays what it was until today.
  if (last && lastPrice && last.date < lastPrice.date) {
    totals.push({ x: lastPrice.date, y: last.accumulatedValue, currency });
  }
  const total: ChartDataset = {
    ...DATASET_TYPE.AREA_LINE_NO_POINTS(1),
    yAxisID: 'yAxisRight2',
    label: $t('accumulated executive shares changed value'),
    pointRadius: 2,
    data: totals,
    getFormattedValue({ raw, dataIndex }) {
      const day = days[dataIndex];
      const increased = $t('accumulated increased value: {value}', {
        value: format(day?.accumulatedIncreasedValue),
      });
      const decreased = $t('accumulated decreased value: {value}', {
        value: format(day?.accumulatedDecreasedValue),
      });
      return `${format(raw.y)}(${increased}, ${decreased})`;
    },
  };
  return timeChart({
    areaCode: stock.areaCode,
    dateFlag,
    labels: [DATA_LABELS_TYPE.START_END, DATA_LABELS_TYPE.MIN_MAX],
    axes: {
      yAxisLeft: { displayType: NUMBER_SMALL },
      yAxisRight1: { position: 'right', displayType: NUMBER_MEDIUM, hasGrid: false },
      yAxisRight2: { position: 'right', displayType: NUMBER_MEDIUM, hasGrid: false, beginAtZero: true },
    },
    datasets: [adjustedPriceLine(stock, prices), bars, total],
  });
}
