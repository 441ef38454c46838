/*
 * Turns the series of a security or of the economy into the dataset that the chart draws. What
 * describe reads off the item settles the display types, then transferByCoefficientType changes
 * the values, and the statistics are taken from the result. No date is moved here: the points come
 * with their final dates, and originalDate serves the text of a point. DatasetContext and
 * addOriginalDate are shared with the datasets of formulas.
 */
import type { AreaCode, Granularity } from '@/constants';
import {
  CHART_VALUE_MODE,
  DATE_OFFSET_DIRECTION,
  DISPLAY_TYPE,
  FS_TABLE_NAME,
  GRANULARITY,
  GROWTH_EXPRESSION_TYPES,
  STATISTICS_ORDER,
} from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { $t } from '@/i18n/translate';

import type { CompareAxes } from './CompareAxes';
import type { CompareDataset } from './CompareDataset';
import { getColorText, getDatasetStyle, getDrawnDisplayType } from './CompareDataset';
import type { CompareItem } from './items/CompareItem';
import type { ComparePoint, CompareSeriesPoint } from './compareSeries';
import { transferByCoefficientType } from './compareSeries';
import { getStatisticsInfo } from './compareStatistics';
import { MacroCompareItem } from './items/MacroCompareItem';
import { StockCompareItem } from './items/StockCompareItem';

const { PRICE_METRICS } = FS_TABLE_NAME;
/**
 * Price fields whose statistics are ordered by NEGATIVE_LARGER; a field that isn't listed gets
 * NORMAL.
 */
const VALUATION_RATIOS: readonly (string | undefined)[] = ['pe_ttm', 'd_pe_ttm', 'pb', 'pb_wo_gw', 'ps_ttm', 'pcf_ttm'];

/**
 * The cast lets undefined be looked up, as happens for macro items, which have no calculateType.
 */
export const isGrowth = (calculateType: string | undefined): boolean =>
  (GROWTH_EXPRESSION_TYPES as readonly (string | undefined)[]).includes(calculateType);

/**
 * Both must match: a field of the same name in another table doesn't count.
 */
export const isValuationRatio = ({ tableName, fieldName }: { tableName?: string; fieldName?: string }): boolean =>
  tableName === PRICE_METRICS && VALUATION_RATIOS.includes(fieldName);

/** What a dataset tells of the item behind it. */
function describe(item: CompareItem): Partial<CompareDataset> & { granularity?: Granularity } {
  if (item instanceof MacroCompareItem) return { modelType: 'macroCompareItem', granularity: item.granularity };
  if (!(item instanceof StockCompareItem)) return {};
  const { tableName, fieldName } = item;
  // Price metrics count as daily and every other table as quarterly, whatever reports the series
  // holds.
  return {
    modelType: 'stockCompareItem',
    tableName,
    fieldName,
    calculateType: (item as { calculateType?: string }).calculateType,
    granularity: tableName === PRICE_METRICS ? GRANULARITY.DAY : GRANULARITY.QUARTER,
  };
}

export interface DatasetContext {
  axes: CompareAxes;
  areaCode: AreaCode;
  /**
   * Goes into the statistics; the text of a formula's point takes the currency from the point
   * itself.
   */
  currency: string;
}

/** The day that a moved series had a value on, after its text. */
export const addOriginalDate = (text: string, item: CompareItem, { originalDate }: ComparePoint, areaCode: AreaCode) =>
  item.timeShiftConfig.type === DATE_OFFSET_DIRECTION.DISABLED
    ? text
    : `${text} (${$t('original date')}: ${formatLocal(originalDate, { displayType: DISPLAY_TYPE.DATE, areaCode })})`;

/** The series of a security or of the economy; nothing for a hidden one and for one without id. */
export function createItemDataset(
  item: StockCompareItem | MacroCompareItem,
  series: readonly CompareSeriesPoint[],
  color: number | string,
  { axes, areaCode, currency }: DatasetContext,
): CompareDataset | undefined {
  const { id, idDisplayText = '', coefficientType, hide, lineType } = item;
  // Comes before axes.join, so that a skipped item never reaches the axes.
  if (!id || hide) return undefined;
  const description = describe(item);
  const { calculateType, granularity } = description;
  // Growth is written as a percentage, whatever displayType the item has.
  const valueType = isGrowth(calculateType) ? DISPLAY_TYPE.NUMBER_PERCENTAGE : item.displayType;
  const displayType = getDrawnDisplayType(coefficientType, valueType);
  const colorText = getColorText(color);
  // y and displayValue start out equal, which getFormattedValue relies on. A point that wasn't
  // moved takes its own date as originalDate.
  const points = series.map(({ date, value, originalDate = date, reportType }) => ({
    x: date,
    y: value,
    displayValue: value,
    originalDate,
    exchangeRate: 1,
    reportType,
  }));
  // For NUMBER the points stay as they are. Otherwise y and displayValue both take the new value
  // and originalValue keeps the old one, except on the first point of a running sum, which is left
  // alone. With FIRST, 50, 60, 40 becomes 0, 0.2, -0.2.
  const data = transferByCoefficientType(points, coefficientType);

  function getFormattedValue({ raw }: { raw: ComparePoint }): string {
    const { displayValue, originalValue, y, decimalPlaces } = raw;
    // The limit on large values follows the type passed in, so the original value in brackets may
    // be written under another rule than the drawn one.
    const write = (value: unknown, type = displayType) =>
      formatLocal(value, {
        displayType: type,
        decimalPlaces,
        useDefaultMaxDisplayValue: type !== DISPLAY_TYPE.NUMBER_LARGE,
      });
    const original = originalValue ? `(${write(originalValue, valueType)})` : '';
    // The coefficient sets both fields alike, so a difference means that y was changed afterwards.
    // The text keeps to displayValue: y 5 with displayValue 12 is written as 12 with the mark.
    const isClamped = displayType === DISPLAY_TYPE.NUMBER_PERCENTAGE && displayValue !== y;
    const mark = isClamped ? ` (<i>${$t('Display on top')}</i>)` : '';
    return addOriginalDate(write(displayValue) + original + mark, item, raw, areaCode);
  }

  // Keys below the description win over those in it. data already carries the coefficient, so the
  // statistics describe the drawn values.
  return {
    ...getDatasetStyle(lineType, granularity, colorText),
    ...description,
    yAxisID: axes.join(id, displayType, idDisplayText, colorText),
    label: idDisplayText,
    displayType,
    disableDataLabels: !item.showDataLabel,
    data,
    color: colorText,
    getFormattedValue,
    coefficientType,
    statisticsInfo: getStatisticsInfo(data, {
      displayType,
      numberType: isValuationRatio(description) ? STATISTICS_ORDER.NEGATIVE_LARGER : STATISTICS_ORDER.NORMAL,
      currency,
      calculateType,
      tableName: item instanceof StockCompareItem ? item.tableName : undefined,
    }),
  };
}

/** Whether a dataset shows its values as they are, so that outliers may be cut off. */
export const isOriginal = ({ coefficientType }: CompareDataset): boolean => coefficientType === CHART_VALUE_MODE.NUMBER;
