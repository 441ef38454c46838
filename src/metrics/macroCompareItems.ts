/*
 * Builds the catalogue of economic series for user-made charts: the listed groups, then a group of
 * the defined series that no list mentions, then the futures. Each series row is joined with its
 * definition, and the id made from the row serves both to find unlisted series and to look entries
 * up. All this runs once, when the module loads, so a listed series without a definition makes the
 * import fail.
 */
import type { Granularity } from '@/constants';
import { DISPLAY_TYPE, EXPRESSION_CALCULATE_TYPE, MACRO_DATA_TYPE, ROW_TYPE } from '@/constants';

import './compareTexts';
import type { MacroCompareGroup, MacroSeriesRow, MacroTitleRow } from './data/MACRO_COMPARE_CATALOGUE';
import { FUTURES_COMPARE_CATALOGUE, MACRO_COMPARE_CATALOGUE } from './data/MACRO_COMPARE_CATALOGUE';
import type { MacroDataType, MacroMetricDefinition } from './data/MACRO_METRICS_CONFIG';
import { MACRO_METRICS_CONFIG } from './data/MACRO_METRICS_CONFIG';

/** A series with its definition. */
export interface MacroCompareEntry
  extends
    Omit<MacroMetricDefinition, 'hasCurrency' | 'paramsConfig'>,
    Pick<MacroSeriesRow, 'expressionCaculateType' | 'metricsName' | 'areaCode'> {
  id: string;
  hasCurrency?: boolean;
  /**
   * Comes from the row's granularity or else its data granularity; only the first is part of the
   * id.
   */
  granularity?: Granularity;
  macroDataType: MacroDataType;
}

const { TOTAL_Y2Y_GROWTH, TOTAL_C2C_GROWTH, CHAIN_Y2Y_GROWTH, CHAIN_C2C_GROWTH } = EXPRESSION_CALCULATE_TYPE;
/**
 * Typed as unknown so that a row without a calculate type can be tested too.
 */
const GROWTHS: readonly unknown[] = [TOTAL_Y2Y_GROWTH, TOTAL_C2C_GROWTH, CHAIN_Y2Y_GROWTH, CHAIN_C2C_GROWTH];
/**
 * A growth rate has no currency even if the series it is computed from has one. Spread after the
 * definition, these values replace its format.
 */
const AS_GROWTH = { displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE, hasCurrency: false, currency: undefined };

const isTitle = (row: MacroTitleRow | MacroSeriesRow): row is MacroTitleRow => row.rowType === ROW_TYPE.TITLE;

/** Saved charts name their series by this text. */
const getId = ({ areaCode, type, granularity, metricsName, expressionCaculateType }: MacroSeriesRow): string =>
  [areaCode, type, granularity, metricsName, expressionCaculateType].filter(Boolean).join('.');

function toEntry(row: MacroSeriesRow): MacroCompareEntry {
  const { metricsName, type, areaCode, granularity, dataGranularity, expressionCaculateType, label } = row;
  const definition = MACRO_METRICS_CONFIG[type]?.[areaCode]?.[metricsName];
  if (!definition) throw new Error(`No definition of the macro series ${getId(row)}`);
  // The published forms matter only for listing the series, so they do not go into the entry.
  const { paramsConfig: _, ...format } = definition;
  return {
    id: getId(row),
    ...format,
    ...(GROWTHS.includes(expressionCaculateType) && AS_GROWTH),
    label: label ?? definition.label,
    granularity: granularity ?? dataGranularity,
    expressionCaculateType,
    metricsName,
    macroDataType: type,
    areaCode,
  };
}

const WEEKLY_TYPES: readonly string[] = [MACRO_DATA_TYPE.WEEKLY_INVESTOR, MACRO_DATA_TYPE.WEEKLY_STAMP_DUTY];

/** The series of all definitions, in each form in which they are published. */
const listAllSeries = (): MacroSeriesRow[] =>
  Object.entries(MACRO_METRICS_CONFIG).flatMap(([type, areas]) =>
    Object.entries(areas).flatMap(([areaCode, definitions]) =>
      Object.entries(definitions).flatMap(([metricsName, definition]) => {
        const row = { metricsName, type, areaCode } as MacroSeriesRow;
        // One form arises for each pair: a granularity with three calculate types and another with
        // one give four rows.
        const forms = definition?.paramsConfig?.flatMap(({ granularity, expressionCalculateTypes }) =>
          expressionCalculateTypes.map((expressionCaculateType) => ({ granularity, expressionCaculateType })),
        );
        // A definition without paramsConfig has a single form. Its granularity is set as
        // dataGranularity, which the id ignores, so the id is just area, type and name. An empty
        // paramsConfig gives no row at all.
        return (forms ?? [{ dataGranularity: WEEKLY_TYPES.includes(type) ? 'w' : 'm' } as const]).map((form) => ({
          ...row,
          ...form,
        }));
      }),
    ),
  );

export function buildMacroCompareItems(): MacroCompareGroup<MacroTitleRow | MacroCompareEntry>[] {
  const listed = [...MACRO_COMPARE_CATALOGUE, FUTURES_COMPARE_CATALOGUE];
  // Futures count as listed although their group is added last; otherwise they would turn up among
  // the others as well.
  const ids = new Set(listed.flatMap(({ items }) => items.flatMap((row) => (isTitle(row) ? [] : [getId(row)]))));
  const others = listAllSeries().filter((row) => !ids.has(getId(row)));
  const groups = [...MACRO_COMPARE_CATALOGUE, { id: 'others', label: 'others', items: others } as const];
  return [...groups, FUTURES_COMPARE_CATALOGUE].map(({ id, label, items }) => ({
    id,
    label,
    items: items.map((row) => (isTitle(row) ? row : toEntry(row))),
  }));
}

/** All that a chart composed by a user can show of the economy. */
export const MACRO_COMPARE_ITEMS = buildMacroCompareItems();

/**
 * Rows without an id stay out. When an id occurs in several groups, the last entry is the one
 * found.
 */
const entries = new Map(
  MACRO_COMPARE_ITEMS.flatMap(({ items }) => items.flatMap((item) => ('id' in item ? [[item.id, item] as const] : []))),
);

export const findMacroCompareEntry = (id: string | undefined): MacroCompareEntry | undefined =>
  id === undefined ? undefined : entries.get(id);
