import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartDataset } from '@/charts/core/types';
import type { DisplayType } from '@/constants';
import { DISPLAY_TYPE, PRICE_METRICS_NAME } from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { $t, I18nMarker } from '@/i18n/translate';

interface PriceRow {
  date: Date;
}

/**
 * The price behind the figures of a chart, with its currency if it has one; the page names its axis. It shows no value
 * labels: a page that wants them puts `disableDataLabels: false` after it.
 */
export function priceLine(
  { currency, decimalPlaces }: { currency?: string; decimalPlaces?: number },
  rows: readonly PriceRow[],
  code: string,
  label: string,
  displayType: DisplayType = DISPLAY_TYPE.NUMBER_SMALL,
): ChartDataset {
  const unit = currency && $t(currency);
  return {
    ...DATASET_TYPE.LINE_NO_POINTS(0),
    label: $t(label) + (unit ? ` (${unit})` : ''),
    displayLabel: $t(label),
    disableDataLabels: true,
    displayType,
    data: rows.map((row) => ({
      x: row.date,
      y: (row as PriceRow & Record<string, unknown>)[code] as number | null | undefined,
      currency,
    })),
    getFormattedValue: ({ raw }) => formatLocal(raw.y, { displayType, decimalPlaces, trimZeroPoints: true, unit }),
  };
}

/** The price of a company's share, adjusted for what came with older shares. */
export const adjustedPriceLine = (stock: { currency?: string }, rows: readonly PriceRow[]): ChartDataset =>
  priceLine(
    stock,
    rows,
    PRICE_METRICS_NAME.ZOV_FORWARD_ADJUSTED_STOCK_PRICE,
    I18nMarker('Zoviana Forward Adjusted Stock Price'),
  );
