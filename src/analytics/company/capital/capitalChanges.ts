import { timeChart } from '@/analytics/shared/timeChart';
import type { StockRecord } from '@/api/types';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartConfig, ChartDataset } from '@/charts/core/types';
import type { DateFlag } from '@/constants';
import { DATA_LABELS_TYPE, DISPLAY_TYPE } from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { escapeHtml } from '@/i18n/escapeHtml';
import { CAPITAL_CHANGE_REASON_LABELS } from '@/i18n/labels/events';
import { $t } from '@/i18n/translate';

import '../companyTexts';

/** A company's share capital from a day on. */
export interface CapitalRecord {
  date: Date;
  /** All shares. */
  capitalization: number;
  /** The server's text; for American companies a code. */
  changeReason?: string;
  outstandingSharesA?: number;
  limitedSharesA?: number;
  outstandingSharesB?: number;
  outstandingSharesH?: number;
  capitalizationH?: number;
  capitalizationA?: number;
}

export type CapitalChange = CapitalRecord & { changeRatio?: number };

/** Newest first; the oldest record has nothing to be compared with. */
export const withChangeRatios = (records: readonly CapitalRecord[]): CapitalChange[] =>
  records.map((record, index) => {
    const older = records[index + 1];
    return older ? { ...record, changeRatio: record.capitalization / older.capitalization - 1 } : record;
  });

export function getChangeReason({ market }: StockRecord, record: CapitalRecord | undefined): string {
  const changeReason = record?.changeReason;
  if (!changeReason) return '--';
  const label = market === 'us' && CAPITAL_CHANGE_REASON_LABELS[changeReason];
  return label ? $t(label) : changeReason;
}

/** The total share capital, which keeps its height until the next change. */
export function createCapitalChart(
  stock: StockRecord,
  changes: readonly CapitalChange[],
  dateFlag: DateFlag,
): ChartConfig {
  const ascending = [...changes].reverse();
  const capital: ChartDataset = {
    ...DATASET_TYPE.LINE_SM_POINTS(0),
    label: $t('Total Share Capital'),
    stepped: true,
    showUpDownColorOfMinMax: true,
    data: ascending.map(({ date, capitalization }) => ({ x: date, y: capitalization })),
    getFormattedValue: ({ raw, dataIndex }) => [
      formatLocal(raw.y, { displayType: DISPLAY_TYPE.NUMBER_LARGE, trimZeroPoints: true }) + $t('shares'),
      `${$t('change reason')}: ${escapeHtml(getChangeReason(stock, ascending[dataIndex]))}`,
    ],
  };
  return timeChart({
    areaCode: stock.areaCode,
    dateFlag,
    labels: [DATA_LABELS_TYPE.START_END, DATA_LABELS_TYPE.MIN_MAX],
    axes: { yAxis: { displayType: DISPLAY_TYPE.NUMBER_LARGE } },
    datasets: [capital],
  });
}
