import type { StockRecord } from '@/api/types';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartDataset } from '@/charts/core/types';
import { DISPLAY_TYPE, PRICE_METRICS_NAME } from '@/constants';
import { $t } from '@/i18n/translate';

interface IndexRow {
  date: Date;
  [code: string]: unknown;
}

/** An index of our own may stand for a public one, whose name people know. */
export const getPublicIndexName = ({ name, simulate }: Pick<StockRecord, 'name' | 'simulate'>): string =>
  simulate?.name ?? name;

/** The close points of an index behind the figures of a chart, left out of the summary; the page names its axis. */
export const indexLine = (name: string, rows: readonly IndexRow[]): ChartDataset => ({
  ...DATASET_TYPE.LINE_NO_POINTS(0),
  label: `${name}-${$t('Close Point')}`,
  disableDataLabels: true,
  hideShowTip: true,
  displayType: DISPLAY_TYPE.NUMBER_SMALL,
  data: rows.map((row) => ({ x: row.date, y: row[PRICE_METRICS_NAME.CLOSE_POINT] as number | null | undefined })),
});
