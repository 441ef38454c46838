import { mapValues } from 'es-toolkit';

import type { ReportType } from '@/constants';
import type { DatedPoint } from '@/utils/datedSeries';
import { getMavgValue } from '@/utils/datedSeries';
import type { ExpressionTree } from '@/utils/expression';
import { evaluate } from '@/utils/expression';
import { SortedListUtil } from '@/utils/SortedListUtil';

import type { CompareSeriesPoint } from './compareSeries';
import { findFormulaIds, FORMULA_FUNCTIONS, parseFormula } from './formulas';

/** The series that a formula reads, by id; oldest first. */
export type DependentSeries = Record<string, readonly CompareSeriesPoint[]>;

export interface FormulaValue {
  date: Date;
  value: number;
  /** Of the last series in the formula that has a report by then. */
  reportType?: ReportType;
}

const getDate = ({ date }: DatedPoint) => date;

/** The values that a formula's series have at a date: each its last one. */
type Values = Record<string, number>;

/** A formula with the names that it reads; moving averages are names, too. */
interface Bound {
  tree: ExpressionTree;
  averages: { name: string; inner: ExpressionTree; window: string }[];
}

/** Moving averages need the values of other dates, so that each becomes a name with a series of its own. */
function bindAverages(tree: ExpressionTree): Bound {
  const averages: Bound['averages'] = [];
  const visit = (node: ExpressionTree): ExpressionTree => {
    switch (node.kind) {
      case 'call': {
        const [inner, window] = node.args;
        if (node.name.toLowerCase() !== 'mavg' || !inner || window?.kind !== 'text') {
          return { ...node, args: node.args.map(visit) };
        }
        const name = `$mavg${averages.length}`;
        averages.push({ name, inner, window: window.value });
        return { kind: 'name', name };
      }
      case 'negation':
        return { ...node, operand: visit(node.operand) };
      case 'operation':
        return { ...node, left: visit(node.left), right: visit(node.right) };
      default:
        return node;
    }
  };
  return { tree: visit(tree), averages };
}

/** Computes a tree at each date. Equal inner expressions are worked out once. */
function computeTree(
  tree: ExpressionTree,
  dates: readonly Date[],
  values: readonly Values[],
  known: Map<string, number[]>,
): number[] {
  const key = JSON.stringify(tree);
  const found = known.get(key);
  if (found) return found;
  const bound = bindAverages(tree);
  const averages = bound.averages.map(({ name, inner, window }) => {
    const numbers = computeTree(inner, dates, values, known);
    const points = dates.map((date, index) => ({ date, value: numbers[index] as number }));
    return { name, numbers: dates.map((date) => getMavgValue(points, date, window)) };
  });
  const result = dates.map((_, index) => {
    const own = Object.fromEntries(averages.map(({ name, numbers }) => [name, numbers[index] as number]));
    return evaluate(bound.tree, { values: { NaN, ...values[index], ...own }, functions: FORMULA_FUNCTIONS });
  });
  known.set(key, result);
  return result;
}

/** The value of a formula at each date on which one of its series has a value. */
export function computeFormula(formula: string, series: DependentSeries): FormulaValue[] {
  const ids = Object.keys(series);
  const tree = parseFormula(formula, (id) => `$${ids.indexOf(id)}`);
  const times = new Set(Object.values(series).flatMap((points) => points.map(({ date }) => date.getTime())));
  const dates = [...times].sort((a, b) => a - b).map((time) => new Date(time));
  const found = dates.map((date) =>
    mapValues(series, (points) => SortedListUtil.getLteItemFromSortedList(points, 'asc', { date }, getDate)),
  );
  const values = found.map((points) =>
    Object.fromEntries(ids.map((id, index) => [`$${index}`, points[id]?.value ?? NaN])),
  );
  const numbers = computeTree(tree, dates, values, new Map());
  const references = findFormulaIds(formula).reverse();
  return dates.map((date, index) => {
    const points = found[index] ?? {};
    const latest = references.map((id) => points[id]).find((point) => point);
    return { date, value: numbers[index] as number, reportType: latest?.reportType };
  });
}
