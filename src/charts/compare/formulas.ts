import { uniq } from 'es-toolkit';

import { FORMULA_ID_REGEX, FORMULA_ILLEGAL_TYPE, formatFormulaText } from '@/fs/formula';
import { $t } from '@/i18n/translate';
import '@/metrics/compareTexts';
import type { ExpressionContext, ExpressionTree } from '@/utils/expression';
import { evaluate, parse } from '@/utils/expression';
import { getMavgValue } from '@/utils/datedSeries';
import { getAvgValue, getMedianValue, getStandardDeviation } from '@/utils/seriesStatistics';

import type { CompareItem } from './items/CompareItem';
import type { CustomCompareItem } from './items/CustomCompareItem';
import type { StockCompareItem } from './items/StockCompareItem';

export interface FormulaCheckResult {
  illegalType?: (typeof FORMULA_ILLEGAL_TYPE)[keyof typeof FORMULA_ILLEGAL_TYPE];
  illegalIds?: string[];
  /** Each once, in the order of the formula. */
  legalIds?: string[];
}

/** The functions of formulas that read numbers only. */
export const FORMULA_FUNCTIONS = {
  abs: Math.abs,
  min: Math.min,
  max: Math.max,
  power: Math.pow,
  log: Math.log,
  avg: (...values: number[]) => getAvgValue(values),
  median: (...values: number[]) => getMedianValue([...values].sort((a, b) => a - b)),
  sd: (...values: number[]) => getStandardDeviation(values),
};

export const findFormulaIds = (formula: string): string[] =>
  Array.from(formula.matchAll(FORMULA_ID_REGEX), ([, id]) => id as string);

/** Reads a formula; each place of a series bears the name that `bind` gives it. */
export function parseFormula(formula: string, bind: (id: string, place: number) => string): ExpressionTree {
  let place = 0;
  // Names with a "$" are ours: nobody else can name a series by them.
  if (formula.replace(FORMULA_ID_REGEX, '').includes('$')) throw new SyntaxError('Unexpected "$"');
  return parse(
    formula
      .replace(/[\r\n]/g, '')
      .replace(/（/g, ' (')
      .replace(/）/g, ') ')
      .replace(FORMULA_ID_REGEX, (_, id: string) => ` ${bind(id, place++)} `),
  );
}

/** Where a run of trial values starts, and the step to the next one. */
const TRIALS = [
  [0.97, 0.87],
  [0.03, 0.17],
  [0.5, 0.21],
  [0.31, 0.43],
] as const;

const ignoreInfinite =
  (reduce: (...values: number[]) => number) =>
  (...values: number[]) =>
    reduce(...values.filter(Number.isFinite));

const TRIAL_DATE = new Date(0);
const TRIAL_FUNCTIONS: ExpressionContext['functions'] = {
  ...FORMULA_FUNCTIONS,
  min: ignoreInfinite(Math.min),
  max: ignoreInfinite(Math.max),
  mavg: (value: number, window: string) => getMavgValue([{ date: TRIAL_DATE, value }], TRIAL_DATE, window),
};

/** A formula is sound when some values of its series give a number. */
function canCompute(formula: string): boolean {
  const tree = parseFormula(formula, (_, place) => `$${place}`);
  const { length } = findFormulaIds(formula);
  return TRIALS.some(([start, step]) => {
    const values = Array.from({ length }, (_, place) => [`$${place}`, (start + place * step) % 1] as const);
    return !Number.isNaN(
      evaluate(tree, { values: { NaN, ...Object.fromEntries(values) }, functions: TRIAL_FUNCTIONS }),
    );
  });
}

/** Whether a formula can be computed from the given series. */
export function validateFormula(
  formula: string | undefined,
  allowedIds: readonly string[] = [],
  { maxIds = Infinity }: { maxIds?: number } = {},
): FormulaCheckResult {
  const { IS_EMPTY, NO_FOUND_ID, NO_DEPENDENT, IDS_LENGTH_LIMITED, FORMULA_ILLEGAL } = FORMULA_ILLEGAL_TYPE;
  if (!formula) return { illegalType: IS_EMPTY };
  const ids = findFormulaIds(formula);
  const unknown = ids.findIndex((id) => !allowedIds.includes(id));
  const legalIds = uniq(unknown < 0 ? ids : ids.slice(0, unknown));
  if (unknown >= 0) return { illegalType: NO_FOUND_ID, illegalIds: [ids[unknown] as string], legalIds };
  const result = { illegalIds: [], legalIds };
  if (!legalIds.length) return { illegalType: NO_DEPENDENT, ...result };
  if (legalIds.length > maxIds) return { illegalType: IDS_LENGTH_LIMITED, ...result };
  try {
    return canCompute(formula) ? result : { illegalType: FORMULA_ILLEGAL, ...result };
  } catch (error) {
    console.info(error);
    return { illegalType: FORMULA_ILLEGAL, ...result };
  }
}

export class CustomFormulaUtil {
  /** The formula with names in place of ids. */
  static getTranslatedFormula(
    formula: string,
    stockItems: readonly CompareItem[],
    macroItems: readonly CompareItem[],
    customItems: readonly CustomCompareItem[],
  ): string {
    const names = new Map([...stockItems, ...macroItems, ...customItems].map((item) => [item.id, item.idDisplayText]));
    return formatFormulaText(formula.replace(FORMULA_ID_REGEX, (text, id: string) => names.get(id) ?? text));
  }

  static getCustomCompareMap(items: readonly CustomCompareItem[]): Map<string, CustomCompareItem> {
    return new Map(items.map((item) => [item.id, item]));
  }

  /** A formula may read other formulas, but none that read formulas in turn. The text says what is wrong. */
  static check(
    { id, metricsFormula }: Pick<CustomCompareItem, 'id' | 'metricsFormula'>,
    customItems: readonly CustomCompareItem[],
  ): string | undefined {
    const items = CustomFormulaUtil.getCustomCompareMap(customItems);
    const findCustomIds = (formula: string) => findFormulaIds(formula).filter((key) => items.has(key));
    const direct = findCustomIds(metricsFormula);
    const reached = uniq([...direct, ...direct.flatMap((key) => findCustomIds(items.get(key)?.metricsFormula ?? ''))]);
    if (reached.includes(id)) {
      return $t(
        'The current formula and the reference custom metrics formula cannot contain the current custom metrics.',
      );
    }
    const isDeep = reached.some((key) => findCustomIds(items.get(key)?.metricsFormula ?? '').length);
    return isDeep ? $t('The custom metrics reference relationship cannot exceed one layer.') : undefined;
  }
}

/** Whether the securities of a chart can be exchanged for another one. */
export class ChartMakerUtil {
  static canSwitchStock(items: readonly StockCompareItem[]): boolean {
    return new Set(items.map(({ stockId }) => stockId)).size === 1;
  }

  /** Nothing where there is nothing to exchange. */
  static canSwitchStockMetricsId(items: readonly StockCompareItem[]): boolean | undefined {
    const [first] = items;
    if (!first || items.length < 2 || items.some(({ selectedMetricsIds }) => !selectedMetricsIds.length)) {
      return undefined;
    }
    return items.every(
      ({ stock, selectedMetricsIds }) =>
        stock.areaCode === first.stock.areaCode &&
        stock.stockType === first.stock.stockType &&
        selectedMetricsIds[0] === first.selectedMetricsIds[0],
    );
  }
}
