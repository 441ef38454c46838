/*
 * Translates between dotted metric ids and their parts, looks metrics up in catalogues, and turns
 * user-defined formulas into expressions. getMetricsInfo parses catalogue ids for lookup,
 * filtering and naming, while ids with the "_id:" prefix are resolved through a map of user
 * records. getCustomFsMetricsInfo first expands nested formulas with _parseFormula, then swaps the
 * remaining references for catalogue expressions. No state is kept between calls; catalogues come
 * in as arguments, except that getCustomFsMetricsInfo fetches its own.
 */
import type { AreaCode, FsTableName, FsTableType, Granularity, ROW_TYPE, ValueOf } from '@/constants';
import { FORMULA_ID_REGEX } from '@/fs/formula';
import { pick, uniq } from 'es-toolkit';

import { getCompanyFsItemsConfig } from './getCompanyFsItemsConfig';
import type { CustomFsMetricsRecord, FsConfig, MetricsDefinition, StatisticsDataType, WeightingType } from './types';

const CUSTOM_PREFIX = '_id:';

export interface MetricsInfo {
  areaCode: AreaCode;
  fsTableType: FsTableType;
  tableName: FsTableName;
  fieldName?: string;
  stockHotMetricsType?: string;
  stockHotMetricsName?: string;
}

/** A definition together with its place in the catalogues. */
export type ResolvedMetrics = MetricsDefinition & MetricsInfo & { id: string; fieldName: string };

/** A user-defined statement metric in the shape of a catalogue metric. */
export interface CustomFsMetricsInfo extends Omit<CustomFsMetricsRecord, 'areaCode'>, Pick<MetricsDefinition, 'label'> {
  id: string;
  areaCode: AreaCode;
  tableName: 'custom';
  fieldName: string;
  expressionForParse?: string;
  expression?: string;
  /** The statement tables that the formula reads. */
  tableNames?: string[];
}

export type AreaCodeToFsConfigMap = Partial<Record<AreaCode, FsConfig>>;
type CustomFsMetricsMap = Record<string, CustomFsMetricsRecord>;

interface StatisticsOptions {
  granularity?: Granularity;
  metricsType?: WeightingType;
  statisticsDataType?: StatisticsDataType;
}

interface CustomMetricsOptions {
  customFsMetricsList?: readonly CustomFsMetricsRecord[];
}

const CUSTOM_RECORD_FIELDS = [
  '_id',
  'areaCode',
  'fsTableType',
  'name',
  'rowType',
  'type',
  'formula',
  'displayType',
  'memo',
  'pinyin',
  'hasCurrency',
  'dividedByQuarter',
  'date',
  'index',
  'expressionType',
] as const;

const toAsciiParentheses = (formula: string): string => formula.replace(/（/g, ' (').replace(/）/g, ') ');

const findDefinition = (
  { fsTableType, tableName, fieldName }: MetricsInfo,
  config: FsConfig | undefined,
): MetricsDefinition | undefined => (fieldName ? config?.[fsTableType]?.[tableName]?.[fieldName] : undefined);

/** Metric ids: area, statement family, table and field joined by dots, or "_id:" and a user-defined metric's id. */
export class MetricsUtil {
  /**
   * The third segment decides how the rest is read. Statement tables keep one segment, "pm" keeps
   * all that remain and "hm" takes two, so "a.b.bs.c.d" has the field "c" but "a.b.pm.c.d" has
   * "c.d". Any other table, and a user-defined id, leaves fieldName unset, which findDefinition
   * treats as not found.
   */
  static getMetricsInfo(metricsId: string): MetricsInfo {
    const [areaCode, fsTableType, tableName, ...rest] = metricsId.split('.');
    const info = { areaCode, fsTableType, tableName } as MetricsInfo;
    switch (info.tableName) {
      case 'bs':
      case 'ps':
      case 'cfs':
      case 'm':
      case 'fs_a':
        return { ...info, fieldName: rest[0] };
      case 'pm':
        return { ...info, fieldName: rest.join('.') };
      case 'hm': {
        const [stockHotMetricsType, stockHotMetricsName] = rest;
        return {
          ...info,
          fieldName: `${stockHotMetricsType}.${stockHotMetricsName}`,
          stockHotMetricsType,
          stockHotMetricsName,
        };
      }
      default:
        return info;
    }
  }

  static getMetricsId(
    areaCode: AreaCode,
    fsTableType: FsTableType,
    tableName: string,
    fieldName: string,
    { granularity, metricsType, statisticsDataType }: StatisticsOptions = {},
  ): string {
    // Granularity counts only together with a data type; otherwise just metricsType is appended.
    // Unset segments are filtered out below, so granularity "g" and data type "s" without
    // metricsType end the id in ".g.s".
    const statistic =
      granularity && statisticsDataType ? [granularity, metricsType, statisticsDataType] : [metricsType];
    return [areaCode, fsTableType, tableName, fieldName, ...statistic].filter((segment) => segment).join('.');
  }

  static getMetrics(metricsId: string, config: FsConfig): ResolvedMetrics | undefined {
    const info = MetricsUtil.getMetricsInfo(metricsId);
    const definition = findDefinition(info, config);
    if (!definition) return undefined;
    const { areaCode, fsTableType, tableName, fieldName = '' } = info;
    return { id: metricsId, areaCode, fsTableType, tableName, fieldName, ...definition };
  }

  static getMetricsList(metricsIds: readonly string[], config: FsConfig): ResolvedMetrics[] {
    return uniq(metricsIds).flatMap((id) => MetricsUtil.getMetrics(id, config) ?? []);
  }

  /** The metric itself, then everything that its formula names. */
  static getCustomFsMetricsChildrenMetricsIds({
    id,
    areaCode,
    fsTableType,
    formula = '',
  }: Pick<CustomFsMetricsInfo, 'id' | 'areaCode' | 'fsTableType' | 'formula'>): string[] {
    // Nested user-defined metrics are listed but not opened. Other references lose their period
    // and gain this metric's area and family, so "bs.x.avg" becomes "area.family.bs.x". Repeats
    // stay in the list.
    const references = Array.from(formula.matchAll(FORMULA_ID_REGEX), ([, reference = '']) => {
      if (MetricsUtil.checkMetricsIsCustom(reference)) return reference;
      const [tableName, fieldName] = reference.split('.');
      return [areaCode, fsTableType, tableName, fieldName].join('.');
    });
    return [id, ...references];
  }

  /** Nothing when the formula names an item without an expression, or the metric itself. */
  static getCustomFsMetricsInfo(
    record: CustomFsMetricsRecord,
    { customFsMetricsList = [] }: CustomMetricsOptions = {},
  ): CustomFsMetricsInfo | undefined {
    if (!record._id) return undefined;
    const id = CUSTOM_PREFIX + record._id;
    const info: CustomFsMetricsInfo = {
      ...pick(record, [...CUSTOM_RECORD_FIELDS]),
      id,
      tableName: 'custom',
      fieldName: record._id,
    };
    if (!record.formula) return info;

    const ascii = toAsciiParentheses(record.formula);
    const wrapped = ascii.startsWith('(') && ascii.endsWith(')') ? ascii : `(${ascii})`;
    // The metric's own id starts the chain of open ids, so that a formula leading back to it
    // counts as circular.
    const expanded = MetricsUtil._parseFormula(wrapped, MetricsUtil.getCustomFsMetricsMap(customFsMetricsList), [id]);
    if (expanded === undefined) return undefined;

    // Nested formulas come straight from their records, so full-width parentheses can appear again
    // after expansion.
    const formula = toAsciiParentheses(expanded);
    const tables = getCompanyFsItemsConfig(record.areaCode)[record.fsTableType];
    const findExpression = (reference: string): string => {
      const [tableName = '', fieldName = ''] = reference.split('.');
      return tables?.[tableName]?.[fieldName]?.expression ?? '';
    };
    const references = Array.from(formula.matchAll(FORMULA_ID_REGEX), ([, reference = '']) => reference);
    // An empty expression is falsy and rejects the whole metric. A formula without references
    // passes and gets an empty tableNames.
    if (!references.every(findExpression)) return undefined;
    // expressionForParse keeps the catalogue expression as it is, while expression puts the period
    // of the reference in place of "q4". For the reference "bs.x.FQ" and the catalogue expression
    // "x.q4" they are "x.q4" and "x.FQ".
    return {
      ...info,
      expressionForParse: formula.replace(FORMULA_ID_REGEX, (_, reference: string) => findExpression(reference)),
      expression: formula.replace(FORMULA_ID_REGEX, (_, reference: string) =>
        findExpression(reference).split('q4').join(reference.split('.')[2]),
      ),
      tableNames: uniq(references.map((reference) => reference.split('.')[0] ?? '')),
    };
  }

  /** Writes out averages and the formulas of other user-defined metrics; nothing when these run in a circle. */
  static _parseFormula(formula: string, map: CustomFsMetricsMap, openIds: readonly string[] = []): string | undefined {
    // A replace() callback cannot stop the replacement, so a circle found at any depth is noted
    // here and the partly built text is thrown away at the end.
    let isCircular = false;
    // All matches are collected before the callback first runs, which lets the recursion use the
    // same global regex without disturbing this pass.
    const expanded = formula.replace(FORMULA_ID_REGEX, (reference, id: string) => {
      if (!MetricsUtil.checkMetricsIsCustom(id)) {
        const [tableName, fieldName, period] = id.split('.');
        const item = `${tableName}.${fieldName}`;
        // "[bs.x.avg]" becomes "(([bs.x.FQ] + [bs.x.q4]) / 2)". Both halves stay references for
        // getCustomFsMetricsInfo to resolve, and other periods pass through unchanged.
        return period === 'avg' ? `(([${item}.FQ] + [${item}.q4]) / 2)` : reference;
      }
      const record = map[id];
      if (!record) return '';
      // openIds holds just the path down to this formula, not everything seen so far. Two branches
      // may therefore share a metric, while a formula that returns to one still open ends the
      // recursion.
      const inner = openIds.includes(id)
        ? undefined
        : MetricsUtil._parseFormula(record.formula ?? '', map, [...openIds, id]);
      isCircular ||= inner === undefined;
      return `(${inner})`;
    });
    return isCircular ? undefined : expanded;
  }

  /** One id for each value that the ids address. */
  static uniqMetricsIds(
    metricsIds: readonly string[],
    map: AreaCodeToFsConfigMap,
    { customFsMetricsList = [] }: CustomMetricsOptions = {},
  ): string[] {
    const records = MetricsUtil.getCustomFsMetricsMap(customFsMetricsList);
    const idsByValue = new Map<string, string>();
    for (const id of MetricsUtil.filterMetricsIds(metricsIds, map, { customFsMetricsList })) {
      const record = records[id];
      const { tableName, fieldName } = record
        ? (MetricsUtil.getCustomFsMetricsInfo(record) ?? {})
        : MetricsUtil.getMetricsInfo(id);
      // Setting an existing key keeps its first position but replaces the id, so of "a.b.bs.x" and
      // a later "a.b.bs.x.s" the second survives in the first one's place. Area and family are not
      // part of the key, so equal tables and fields from two areas also become one.
      if (fieldName) idsByValue.set(`${tableName}.${fieldName}`, id);
    }
    return [...idsByValue.values()];
  }

  /** The ids that can be shown with the given catalogues and user-defined metrics. */
  static filterMetricsIds(
    metricsIds: readonly string[],
    map: AreaCodeToFsConfigMap,
    { customFsMetricsList = [] }: CustomMetricsOptions = {},
  ): string[] {
    const records = MetricsUtil.getCustomFsMetricsMap(customFsMetricsList);
    return metricsIds.filter((id) => {
      if (MetricsUtil.checkMetricsIsCustom(id)) {
        const record = records[id];
        // For a user-defined metric it is enough that its record is known and its area's catalogue
        // has its statement family; the formula is not examined.
        return Boolean(record && map[record.areaCode]?.[record.fsTableType]);
      }
      const info = MetricsUtil.getMetricsInfo(id);
      return Boolean(findDefinition(info, map[info.areaCode]));
    });
  }

  static filterCustomMetricsIds(metricsIds: readonly string[] = []): string[] {
    // Returns bare record ids, so "_id:7" gives "7". The method can be passed unbound because it
    // does not use this.
    return uniq(metricsIds.filter(MetricsUtil.checkMetricsIsCustom).map((id) => id.slice(CUSTOM_PREFIX.length)));
  }

  static getMetricsName({
    metricsId,
    rowType,
  }: {
    metricsId: string;
    rowType?: ValueOf<typeof ROW_TYPE>;
  }): string | undefined {
    if (MetricsUtil.checkMetricsIsCustom(metricsId)) return rowType ? undefined : metricsId;
    const { tableName, fieldName } = MetricsUtil.getMetricsInfo(metricsId);
    return `${tableName}.${fieldName}`;
  }

  static getCustomFsMetricsMap(customFsMetricsList: readonly CustomFsMetricsRecord[]): CustomFsMetricsMap {
    // Keys carry the prefix so that metric ids and formula references can be looked up unchanged.
    // Of two records with the same _id the later wins.
    return Object.fromEntries(customFsMetricsList.map((record) => [CUSTOM_PREFIX + record._id, record]));
  }

  static checkMetricsIsCustom(metricsId: string | undefined): boolean {
    return Boolean(metricsId?.startsWith(CUSTOM_PREFIX));
  }
}
