import type { StockRecord } from '@/api/types';
import { MobileChartService } from '@/charts/core/MobileChartService';
import type { ChartDataset } from '@/charts/core/types';
import { DISPLAY_TYPE } from '@/constants';
import { formatData } from '@/format/formatData';
import { $t } from '@/i18n/translate';

interface PriceRow {
  date: Date;
  [code: string]: unknown;
}

/** The share price behind the figures of a chart; the page names its axis. */
export function priceLine(
  { currency }: Pick<StockRecord, 'currency'>,
  rows: readonly PriceRow[],
  code: string,
  label: string,
): ChartDataset {
  const unit = $t(currency);
  return {
    ...MobileChartService.getConfig().DATASET_TYPE.LINE_NO_POINTS(0),
    label: `${$t(label)} (${unit})`,
    displayLabel: $t(label),
    disableDataLabels: true,
    displayType: DISPLAY_TYPE.NUMBER_SMALL,
    data: rows.map((row) => ({ x: row.date, y: row[code] as number | null | undefined, currency })),
    getFormattedValue: ({ raw }) =>
      formatData(raw.y, { displayType: DISPLAY_TYPE.NUMBER_SMALL, trimZeroPoints: true, unit }),
  };
}
