import type { DisplayType } from '@/constants';
import { LOCALE } from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { $t } from '@/i18n/translate';
import { langSetting } from '@/platform/langSetting';

import { isNumber } from './isNumber';
import type { AnyChartDataset, ChartDataPoint } from './types';

export const getCurrencyText = (currency: string | undefined): string => (currency ? $t(currency) : '');

/** What stands behind the number of a point; English sets a word apart from it. */
export function getUnitText({ currency, unit }: Partial<ChartDataPoint>): string {
  if (currency) return $t(currency);
  if (!unit) return '';
  return (langSetting.get() === LOCALE.EN ? ' ' : '') + $t(unit);
}

/** The text of a value label on the chart; none where the point has no value. */
export function getDataLabelText(dataset: AnyChartDataset, index: number): string | null {
  const value = dataset.data[index];
  const point: Partial<ChartDataPoint> = typeof value === 'object' && value ? value : {};
  const { displayType, trimZeroPoints = true } = dataset;
  const format = (number: number, unit: string) =>
    formatLocal(number, {
      displayType,
      unit,
      trimZeroPoints,
      decimalPlaces: point.decimalPlaces ?? dataset.decimalPlaces,
    });
  const unit = getUnitText(point);
  if (isNumber(point.displayValue)) {
    return format(point.displayValue, point.displayCurrency ? $t(point.displayCurrency) : unit);
  }
  if (isNumber(point.y)) return format(point.y, unit);
  const plain = (dataset.originalData ?? dataset.data)[index];
  return isNumber(plain) ? format(plain, unit) : null;
}

/** A statement value in words: converted amounts with their exchange rate, clamped ones with their true value. */
export function getFsMetricsTooltipLabel(
  displayType: DisplayType | undefined,
  displayValue: number | null | undefined,
  value: number | null | undefined,
  displayCurrency?: string,
  currency?: string,
  decimalPlaces?: number,
): string {
  const format = (number: unknown, unit = '') => formatLocal(number, { displayType, unit, trimZeroPoints: true });
  if (currency || displayCurrency) {
    const amount = format(value, getCurrencyText(currency));
    const ratio = Number(value) / Number(displayValue);
    // Two zero amounts have no rate between them.
    if (ratio === 1 || !isNumber(ratio)) return amount;
    const displayAmount = format(displayValue, getCurrencyText(displayCurrency));
    return `${amount} = ${displayAmount} * ${formatLocal(ratio)}(${$t('Exchange rate')})`;
  }
  if (isNumber(displayValue) && displayValue !== value) {
    return `${format(displayValue)} (<i>${$t('Display on top')}</i>)`;
  }
  return formatLocal(value, { displayType, decimalPlaces, trimZeroPoints: true });
}
