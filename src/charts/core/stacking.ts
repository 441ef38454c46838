import type { ValueOf } from '@/constants';
import { BAR_LAYOUT, DISPLAY_TYPE, FS_STATEMENT_TABLES, FS_TABLE_NAME } from '@/constants';

import type { AnyChartDataset, ChartConfig } from './types';

interface StackSettings {
  /** In a metrics compare only series of one kind can be stacked. */
  isChartMaker?: boolean;
  stackIdIteratee?(dataset: AnyChartDataset): string | undefined;
}

const isFsMetrics = ({ tableName, isAllFsMetrics }: AnyChartDataset): boolean =>
  Boolean(isAllFsMetrics) || (FS_STATEMENT_TABLES as readonly (string | undefined)[]).includes(tableName);
const isPriceMetrics = ({ tableName, isAllPriceMetrics }: AnyChartDataset): boolean =>
  Boolean(isAllPriceMetrics) || tableName === FS_TABLE_NAME.PRICE_METRICS;

/** Stacks the series that share an axis, when that is the chosen layout. */
export function handleStackType(
  config: ChartConfig,
  stackType: ValueOf<typeof BAR_LAYOUT>,
  { isChartMaker = false, stackIdIteratee = ({ yAxisID }) => yAxisID }: StackSettings = {},
): void {
  for (const [scaleId, scale] of Object.entries(config.options?.scales ?? {})) {
    const datasets = config.data.datasets.filter(({ yAxisID }) => yAxisID === scaleId);
    if (datasets.length < 2 || new Set(datasets.map(({ type }) => type)).size > 1) continue;
    // Once one axis offers the choice, it holds for all later ones.
    if (isChartMaker && (datasets.every(isFsMetrics) || datasets.every(isPriceMetrics))) {
      config.showStackTypeSelect = true;
    }
    if (stackType !== BAR_LAYOUT.STACK || (isChartMaker && !config.showStackTypeSelect)) continue;
    for (const dataset of datasets) dataset.stack = stackIdIteratee(dataset);
    scale.stacked = true;
    if (isChartMaker && scale.displayType === DISPLAY_TYPE.NUMBER_LARGE) {
      delete scale.ticks?.limitMin;
      delete scale.ticks?.limitMax;
    }
  }
}
