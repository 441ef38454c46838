import type { FsTableName } from '@/constants';
import {
  CHART_VALUE_MODE,
  DISPLAY_TYPE,
  FS_STATEMENT_TABLES,
  FS_TABLE_NAME,
  STATISTICS_ORDER,
  VALUE_KIND,
} from '@/constants';
import { formatData } from '@/format/formatData';
import { escapeHtml } from '@/i18n/escapeHtml';
import { CHART_VALUE_MODE_LABELS } from '@/i18n/labels/metrics';
import { $t } from '@/i18n/translate';

import type { CompareDataset } from './CompareDataset';
import { getColorText, getDatasetStyle, getDrawnDisplayType } from './CompareDataset';
import type { ComparePoint, CompareSeries, CompareSeriesPoint } from './compareSeries';
import { applyCoefficient, isWithin, shiftDate, transferByCoefficientType } from './compareSeries';
import { getStatisticsInfo } from './compareStatistics';
import { CustomCompareItem } from './items/CustomCompareItem';
import { computeFormula } from './customSeries';
import type { DatasetContext } from './createItemDataset';
import { addOriginalDate } from './createItemDataset';
import { DisplayUnitUtil } from './items/DisplayUnitUtil';
import { CustomFormulaUtil, findFormulaIds, validateFormula } from './formulas';
import { getDataGranularity } from './getDataGranularity';
import type { MacroCompareItem } from './items/MacroCompareItem';
import { StockCompareItem } from './items/StockCompareItem';

/** All series of a chart. */
export interface CompareItems {
  stockCompareList: readonly StockCompareItem[];
  macroCompareList: readonly MacroCompareItem[];
  customCompareList: readonly CustomCompareItem[];
}

type AnyItem = StockCompareItem | MacroCompareItem | CustomCompareItem;

export const listItems = (items: CompareItems): AnyItem[] => [
  ...items.stockCompareList,
  ...items.macroCompareList,
  ...items.customCompareList,
];

/** The series that a formula reads; nothing for a formula that can't be computed. */
export function findReferences(item: CustomCompareItem, items: CompareItems): AnyItem[] | undefined {
  const known = listItems(items).filter(({ id }) => id);
  const { illegalType, legalIds = [] } = validateFormula(
    item.metricsFormula,
    known.map(({ id }) => id as string),
  );
  if (illegalType || CustomFormulaUtil.check(item, items.customCompareList)) return undefined;
  return legalIds.map((id) => known.find((other) => other.id === id) as AnyItem);
}

/** A series as its own item shows it; that of a formula does so already. */
function readSeries(item: AnyItem, series: CompareSeries): CompareSeriesPoint[] {
  const points = series[item.id as string] ?? [];
  if (item instanceof CustomCompareItem || item.coefficientType === CHART_VALUE_MODE.NUMBER) return points;
  const values = applyCoefficient(
    points.map(({ value }) => value),
    item.coefficientType,
  );
  return points.map((point, index) => ({ ...point, value: values[index] }));
}

const isOfTable = (item: AnyItem, tables: readonly string[]): boolean =>
  item instanceof StockCompareItem && tables.includes(item.tableName as FsTableName);

export const isAllStatements = (references: readonly AnyItem[]): boolean =>
  references.every((item) => isOfTable(item, FS_STATEMENT_TABLES));

export interface CustomSeries {
  points: ComparePoint[];
  references: AnyItem[];
}

interface Span {
  startDate: Date;
  endDate: Date;
}

/**
 * The series of all formulas by their ids, each worked out after those that it reads. They join the given series, so
 * that hidden formulas serve the others, too.
 */
export function computeCustomSeries(
  items: CompareItems,
  series: CompareSeries,
  currency: string,
  { startDate, endDate }: Span,
): Map<string, CustomSeries> {
  const result = new Map<string, CustomSeries>();
  const begun = new Set<string>();

  function compute(item: CustomCompareItem): void {
    if (begun.has(item.id)) return;
    begun.add(item.id);
    const read = findFormulaIds(item.metricsFormula);
    items.customCompareList.filter(({ id }) => read.includes(id)).forEach(compute);
    const references = findReferences(item, items);
    if (!references) return;

    const hasCurrency = item.displayType === VALUE_KIND.MONEY;
    const hasReports = isAllStatements(references);
    const dependent = Object.fromEntries(references.map((other) => [other.id as string, readSeries(other, series)]));
    const values = computeFormula(item.metricsFormula, dependent).map(({ date, value, reportType }) => ({
      x: shiftDate(date, item.timeShiftConfig),
      y: value,
      originalDate: date,
      currency: hasCurrency ? currency : undefined,
      hasCurrency,
      reportType: hasReports ? reportType : undefined,
    }));
    const points = transferByCoefficientType(
      values.filter(({ x }) => isWithin(x, startDate, endDate)),
      item.coefficientType,
    );
    series[item.id] = points.map(({ x, y, reportType }) => ({ date: x, value: y, exchangeRate: 1, reportType }));
    result.set(item.id, { points, references });
  }

  items.customCompareList.forEach(compute);
  return result;
}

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
  if (item.hide) return undefined;
  const { coefficientType, displayType: kind, unit } = item;
  const valueType = DisplayUnitUtil.getDisplayType(kind, unit);
  const displayType = getDrawnDisplayType(coefficientType, valueType);
  const colorText = getColorText(color);
  const title = getTitle(item, items);
  const granularity = getDataGranularity(references);

  function getFormattedValue({ raw }: { raw: ComparePoint }): string {
    const unitText = raw.hasCurrency && raw.currency ? $t(raw.currency) : undefined;
    const original = raw.originalValue
      ? `(${formatData(raw.originalValue, {
          displayType: valueType,
          useDefaultMaxDisplayValue: displayType !== DISPLAY_TYPE.NUMBER_LARGE,
          unit: unitText,
        })})`
      : '';
    const text = formatData(raw.y, { displayType, unit: unitText }) + original;
    return addOriginalDate(escapeHtml(text), item, raw, areaCode);
  }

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
