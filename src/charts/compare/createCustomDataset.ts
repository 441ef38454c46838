/*
 * Turns the computed series of a formula into the dataset that the chart draws. The points arrive
 * with time shift and coefficient already applied by computeCustomSeries, so that title, axis,
 * text and statistics remain to be worked out. The item decides the display type, while its
 * references decide the granularity and the two flags on tables.
 */
import { CHART_VALUE_MODE, DISPLAY_TYPE, FS_TABLE_NAME, STATISTICS_ORDER, VALUE_KIND } from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { escapeHtml } from '@/i18n/escapeHtml';
import { CHART_VALUE_MODE_LABELS } from '@/i18n/labels/metrics';
import { $t } from '@/i18n/translate';

import type { CompareDataset } from './CompareDataset';
import { getColorText, getDatasetStyle, getDrawnDisplayType } from './CompareDataset';
import type { ComparePoint } from './compareSeries';
import { getStatisticsInfo } from './compareStatistics';
import type { DatasetContext } from './createItemDataset';
import { addOriginalDate } from './createItemDataset';
import type { CustomSeries } from './customSeries';
import type { CompareItems } from './formulaReferences';
import { isAllStatements, isOfTable } from './formulaReferences';
import { CustomFormulaUtil } from './formulas';
import { getDataGranularity } from './getDataGranularity';
import type { CustomCompareItem } from './items/CustomCompareItem';
import { DisplayUnitUtil } from './items/DisplayUnitUtil';

/**
 * A formula without a name is titled by its own text. Any mode but NUMBER is added in brackets,
 * since the drawn values are then no longer those that the formula gave.
 */
function getTitle(item: CustomCompareItem, items: CompareItems): string {
  const { stockCompareList, macroCompareList, customCompareList } = items;
  const name =
    item.formulaName ||
    CustomFormulaUtil.getTranslatedFormula(item.metricsFormula, stockCompareList, macroCompareList, customCompareList);
  const mode = item.coefficientType;
  return mode === CHART_VALUE_MODE.NUMBER ? name : `${name}(${$t(CHART_VALUE_MODE_LABELS[mode])})`;
}

/** The series of a formula as it is drawn; nothing for a hidden one. */
export function createCustomDataset(
  item: CustomCompareItem,
  { points, references }: CustomSeries,
  color: number | string,
  items: CompareItems,
  { axes, areaCode, currency }: DatasetContext,
): CompareDataset | undefined {
  // Leaving here keeps a hidden formula away from axes.join; its values are still in the shared
  // series for the formulas that read it.
  if (item.hide) return undefined;
  const { coefficientType, displayType: kind, unit } = item;
  // The type of the formula's own values; displayType below is that of the drawn ones, which also
  // depends on the coefficient.
  const valueType = DisplayUnitUtil.getDisplayType(kind, unit);
  const displayType = getDrawnDisplayType(coefficientType, valueType);
  const colorText = getColorText(color);
  const title = getTitle(item, items);
  const granularity = getDataGranularity(references);

  function getFormattedValue({ raw }: { raw: ComparePoint }): string {
    const unitText = raw.hasCurrency && raw.currency ? $t(raw.currency) : undefined;
    // An original of 0, null or NaN is falsy and gets no brackets. With y 0.25 and originalValue
    // 125, the text has 0.25 in displayType, then 125 in brackets in valueType.
    const original = raw.originalValue
      ? `(${formatLocal(raw.originalValue, {
          displayType: valueType,
          useDefaultMaxDisplayValue: displayType !== DISPLAY_TYPE.NUMBER_LARGE,
          unit: unitText,
        })})`
      : '';
    const text = formatLocal(raw.y, { displayType, unit: unitText }) + original;
    return addOriginalDate(escapeHtml(text), item, raw, areaCode);
  }

  // The statistics read the points after the coefficient. No calculateType is passed, so points of
  // every report type count. The flags can't be true for want of references, because a formula
  // that reads no series gets no CustomSeries.
  return {
    ...getDatasetStyle(item.lineType, granularity, colorText),
    yAxisID: axes.join(item.metricsFormula, displayType, title, colorText),
    label: title,
    data: points,
    disableDataLabels: !item.showDataLabel,
    displayType,
    granularity,
    isAllFsMetrics: isAllStatements(references),
    isAllPriceMetrics: references.every((other) => isOfTable(other, [FS_TABLE_NAME.PRICE_METRICS])),
    color: colorText,
    getFormattedValue,
    coefficientType,
    statisticsInfo: getStatisticsInfo(points, {
      displayType,
      numberType: STATISTICS_ORDER.NORMAL,
      currency,
      hasCurrency: kind === VALUE_KIND.MONEY,
    }),
  };
}
