import { groupBy } from 'es-toolkit';

import { getPublicIndexName, indexLine } from '@/analytics/shared/indexLine';
import { timeChart } from '@/analytics/shared/timeChart';
import type { StockRecord } from '@/api/types';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartConfig } from '@/charts/core/types';
import { DATA_LABELS_TYPE, DISPLAY_TYPE, FUND_COLLECTION_ID, FUND_SECOND_LEVEL } from '@/constants';
import { $t } from '@/i18n/translate';

import '../fundTexts';

/** Money that came into the exchange-traded funds of a kind on a day. */
export interface InflowRecord {
  stockId: number;
  date: Date;
  exchangeTradedNetInflow?: number | null;
}

const ID = FUND_COLLECTION_ID;

/** In the order of the chart. */
const SERIES = [
  { id: ID.STOCK, label: $t('equity fund net inflow') },
  { id: ID.STOCK_INDEX, label: $t('index active net inflow') },
  { id: ID.STOCK_ACTIVE, label: $t('active fund net inflow') },
  { id: ID.HYBRID, label: $t('hybrid fund net inflow') },
  { id: ID.BOND, label: $t('bond fund net inflow') },
  { id: ID.QDII, label: $t('QDII fund net inflow') },
  { id: ID.FOF, label: $t('FOF fund net inflow') },
  { id: ID.COMMODITY, label: $t('commodity fund net inflow') },
];

/** The collections that make up each choice; equity funds are told apart when they stand alone. */
export const COLLECTIONS: Partial<Record<string, number[]>> = {
  all: [ID.STOCK, ID.HYBRID, ID.BOND, ID.QDII, ID.FOF, ID.COMMODITY],
  [FUND_SECOND_LEVEL.COMPANY]: [ID.STOCK_INDEX, ID.STOCK_ACTIVE],
  [FUND_SECOND_LEVEL.HYBRID]: [ID.HYBRID],
  [FUND_SECOND_LEVEL.BOND]: [ID.BOND],
  [FUND_SECOND_LEVEL.QDII]: [ID.QDII],
  [FUND_SECOND_LEVEL.FOF]: [ID.FOF],
  [FUND_SECOND_LEVEL.COMMODITY]: [ID.COMMODITY],
};

/** Each record with the sum of its kind since the first one; a day without a figure adds nothing. */
export function accumulate(records: readonly InflowRecord[]): InflowRecord[] {
  const sums = new Map<number, number>();
  return records.map((record) => {
    const sum = (sums.get(record.stockId) ?? 0) + (record.exchangeTradedNetInflow ?? 0);
    sums.set(record.stockId, sum);
    return { ...record, exchangeTradedNetInflow: sum };
  });
}

export function createInflowChart(
  index: StockRecord,
  closes: readonly { date: Date }[],
  records: readonly InflowRecord[],
): ChartConfig {
  const byKind = groupBy(records, ({ stockId }) => stockId);
  const shown = SERIES.filter(({ id }) => byKind[id]);
  return timeChart({
    areaCode: 'cn',
    labels: [DATA_LABELS_TYPE.START_END, DATA_LABELS_TYPE.ANNUAL, DATA_LABELS_TYPE.MIN_MAX],
    axes: {
      yAxisLeft: { displayType: DISPLAY_TYPE.NUMBER_SMALL, hasGrid: false },
      yAxisRight: { position: 'right', displayType: DISPLAY_TYPE.NUMBER_LARGE, unit: 'CNY', beginAtZero: true },
    },
    datasets: [
      {
        ...indexLine('', closes),
        label: getPublicIndexName(index) + $t('Close Point'),
        disableDataLabels: false,
        hideShowTip: false,
      },
      ...shown.map(({ id, label }, position) => ({
        ...DATASET_TYPE.AREA_LINE_NO_POINTS(position + 1),
        fill: position ? 'stack' : 'origin',
        yAxisID: 'yAxisRight',
        label,
        disableDataLabels: position > 0,
        data: (byKind[id] ?? []).map(({ date, exchangeTradedNetInflow }) => ({
          x: date,
          y: exchangeTradedNetInflow,
          currency: 'CNY',
        })),
      })),
    ],
  });
}
