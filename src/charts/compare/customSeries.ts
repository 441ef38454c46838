/*
 * Computes the formulas of a chart on top of the series already loaded. For each formula, compute
 * first works out the formulas it reads, then evaluates, shifts, cuts to the span and applies the
 * coefficient. The result goes both into the returned map and into the caller's series object,
 * where later formulas find it.
 */
import { CHART_VALUE_MODE, VALUE_KIND } from '@/constants';

import type { ComparePoint, CompareSeries, CompareSeriesPoint } from './compareSeries';
import { applyCoefficient, isWithin, shiftDate, transferByCoefficientType } from './compareSeries';
import { computeFormula } from './computeFormula';
import type { AnyItem, CompareItems } from './formulaReferences';
import { findReferences, isAllStatements } from './formulaReferences';
import { findFormulaIds } from './formulas';
import { CustomCompareItem } from './items/CustomCompareItem';

/** A series as its own item shows it; that of a formula does so already. */
function readSeries(item: AnyItem, series: CompareSeries): CompareSeriesPoint[] {
  const points = series[item.id as string] ?? [];
  // The stored values of a formula already carry its coefficient; applying it again would change
  // them twice.
  if (item instanceof CustomCompareItem || item.coefficientType === CHART_VALUE_MODE.NUMBER) return points;
  const values = applyCoefficient(
    points.map(({ value }) => value),
    item.coefficientType,
  );
  return points.map((point, index) => ({ ...point, value: values[index] }));
}

export interface CustomSeries {
  points: ComparePoint[];
  references: AnyItem[];
}

/**
 * Both ends belong to the span.
 */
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
    // Marked before the recursion, which ends cycles: if A reads B and B reads A, the second visit
    // to A returns at once.
    begun.add(item.id);
    const read = findFormulaIds(item.metricsFormula);
    items.customCompareList.filter(({ id }) => read.includes(id)).forEach(compute);
    const references = findReferences(item, items);
    // Such a formula gets no entry in the map and writes nothing to the series.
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
    // The cut goes by the shifted date, so a value from before the span can move into it. It
    // precedes the coefficient, so that changes are measured inside the span: 50 before it and
    // 100, 120 within give 0 and 0.2.
    const points = transferByCoefficientType(
      values.filter(({ x }) => isWithin(x, startDate, endDate)),
      item.coefficientType,
    );
    // Stored under the shifted date and after the coefficient, so a formula that reads this one
    // sees it as drawn.
    series[item.id] = points.map(({ x, y, reportType }) => ({ date: x, value: y, exchangeRate: 1, reportType }));
    result.set(item.id, { points, references });
  }

  items.customCompareList.forEach(compute);
  return result;
}
