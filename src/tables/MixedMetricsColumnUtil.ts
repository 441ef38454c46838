import { uniqBy } from 'es-toolkit';

import type { AreaCode, DisplayType, ExpressionCalculateType, FsTableType, Granularity } from '@/constants';
import { DISPLAY_TYPE, GRANULARITY, METRICS_CATEGORY_TABLES } from '@/constants';
import { formatData } from '@/format/formatData';
import type { ColorSettings } from '@/format/getColorSign';
import { AUDIT_OPINION_TYPE_LABELS } from '@/i18n/labels/events';
import { FS_VALUE_TYPE_LABELS } from '@/i18n/labels/metrics';
import { ENTERPRISE_NATURE_LABELS } from '@/i18n/labels/securities';
import { $t } from '@/i18n/translate';
import { getCompanyMixedMetricsFsConfig } from '@/metrics/getCompanyMixedMetricsFsConfig';
import { MetricsUtil } from '@/metrics/MetricsUtil';
import type { CustomFsMetricsRecord, MetricsDefinition } from '@/metrics/types';
import { readPath } from '@/utils/readPath';

import type { MixedMetricsRow } from './MixedMetricsRow';

export interface MixedMetricsColumn extends Pick<
  MetricsDefinition,
  'displayLabel' | 'parentLabel' | 'name' | 'title' | 'contextLabel' | 'decimalPlaces'
> {
  id: string;
  sortName: string;
  displayType?: DisplayType;
  hasCurrency: boolean;
  areaCode: AreaCode;
  label?: string;
  tableName: string;
  fieldName: string;
  hasColor: boolean;
  colorSettings?: ColorSettings;
}

/** Latest metrics and statement metrics; a group without columns is missing. */
export interface MixedMetricsColumnsInfo {
  lm?: MixedMetricsColumn[];
  fsm?: MixedMetricsColumn[];
}

interface ColumnIdInfo {
  tableName: string;
  fieldName: string;
  granularity?: string;
}

type Translate = typeof $t;

const toFlagText = (value: unknown): string => formatData(value, { displayType: DISPLAY_TYPE.BOOLEAN }) as string;
const toText = (value: unknown): string => (value ?? '') as string;

/** Columns that show a text or a message key in place of a number. */
const SPECIAL_COLUMNS: Partial<Record<string, (value: unknown) => string | undefined>> = {
  'hm.o.convertibleBondFlag': toFlagText,
  'hm.o.operatingDataFlag': toFlagText,
  'hm.df.financingFlag': toFlagText,
  'hm.o.a_c': toText,
  'hm.o.e_n': (value) => ENTERPRISE_NATURE_LABELS[value as string],
  'fsm.auditOpinionType': (value) => AUDIT_OPINION_TYPE_LABELS[value as string],
  'fsm.accountingFirm': toText,
};

const includes = (tables: readonly string[], tableName: string): boolean => tables.includes(tableName);

const isStatementTable = (tableName: string): boolean => includes(METRICS_CATEGORY_TABLES.fsm, tableName);

const getLongest = (texts: (string | undefined)[], translate: Translate): number | undefined => {
  const lengths = texts.flatMap((text) => (text ? translate(text).length : []));
  return lengths.length ? Math.max(...lengths) : undefined;
};

/** Columns of the tables that show latest metrics beside the statement metrics of one report date. */
export class MixedMetricsColumnUtil {
  static getColumnsInfo(
    metricsIds: readonly string[],
    customFsMetricsList: readonly CustomFsMetricsRecord[] = [],
  ): MixedMetricsColumnsInfo {
    const records = MetricsUtil.getCustomFsMetricsMap(customFsMetricsList);
    const findMetrics = (id: string) => {
      if (!MetricsUtil.checkMetricsIsCustom(id)) {
        return MetricsUtil.getMetrics(id, getCompanyMixedMetricsFsConfig(MetricsUtil.getMetricsInfo(id).areaCode));
      }
      return records[id] && MetricsUtil.getCustomFsMetricsInfo(records[id]);
    };
    const columns = uniqBy(
      metricsIds.flatMap((id) => {
        const metrics = findMetrics(id);
        return metrics ? MixedMetricsColumnUtil._getColumn(metrics) : [];
      }),
      ({ tableName, fieldName }) => `${tableName}.${fieldName}`,
    );
    const lm = columns.filter(({ tableName }) => includes(METRICS_CATEGORY_TABLES.lm, tableName));
    const fsm = columns.filter(({ tableName }) => isStatementTable(tableName));
    return { ...(lm.length && { lm }), ...(fsm.length && { fsm }) };
  }

  static _getColumn(
    metrics: MetricsDefinition & {
      areaCode: AreaCode;
      fsTableType: FsTableType;
      tableName: string;
      fieldName: string;
    },
  ): MixedMetricsColumn {
    const { areaCode, fsTableType, tableName, fieldName, label, hasCurrency, colorSettings } = metrics;
    const { displayType, displayLabel, parentLabel, name, title, contextLabel, decimalPlaces } = metrics;
    return {
      id: MixedMetricsColumnUtil._getId(tableName, fieldName),
      sortName: MixedMetricsColumnUtil.getSortName(areaCode, fsTableType, tableName, fieldName),
      displayType,
      hasCurrency: Boolean(hasCurrency),
      areaCode,
      label: label ?? undefined,
      displayLabel,
      parentLabel,
      name,
      title,
      tableName,
      fieldName,
      hasColor: Boolean(colorSettings),
      contextLabel,
      decimalPlaces,
      colorSettings,
    };
  }

  static _getId(tableName: string, fieldName: string): string {
    if (tableName === 'fs_a') return `fsm.${fieldName}`;
    return `${isStatementTable(tableName) ? `fsm.${GRANULARITY.QUARTER}.` : ''}${tableName}.${fieldName}`;
  }

  static _getInfo(columnId: string): ColumnIdInfo {
    const [first = '', ...rest] = columnId.split('.');
    if (first === 'fsm' && rest.length === 1) return { tableName: 'fs_a', fieldName: rest[0] as string };
    if (first === 'fsm') {
      const [granularity, tableName = '', fieldName = ''] = rest;
      return { granularity, tableName, fieldName };
    }
    return { tableName: first, fieldName: first === 'hm' ? rest.join('.') : (rest[0] ?? '') };
  }

  /** What the tables emit and the lists' endpoints take as `sortName`; by default the market cap's. */
  static getSortName(areaCode: AreaCode, fsTableType: FsTableType, tableName = 'pm', fieldName = 'mc'): string {
    return [areaCode, fsTableType, MixedMetricsColumnUtil._getId(tableName, fieldName)].join('.');
  }

  /** A sort name that also says which period and which calculate type of a statement metric is meant. */
  static getFullSortName(
    areaCode: AreaCode,
    fsTableType: FsTableType,
    tableName = 'pm',
    fieldName = 'mc',
    granularity: Granularity = GRANULARITY.QUARTER,
    expressionType: ExpressionCalculateType = 't',
  ): string {
    const field = isStatementTable(tableName)
      ? ['fsm', granularity, tableName, fieldName, expressionType]
      : [tableName, fieldName];
    return [areaCode, fsTableType, ...field].join('.');
  }

  static isSpecialField(columnId: string): boolean {
    return columnId in SPECIAL_COLUMNS;
  }

  /** A text or a message key; the caller translates it. */
  static getSpecialFieldDisplayValue(
    values: Pick<MixedMetricsRow, 'hm' | 'fsm'>,
    columnId: string,
  ): string | undefined {
    return SPECIAL_COLUMNS[columnId]?.(readPath(values, columnId));
  }

  /** Widths of the longest currency names, so that amounts line up. */
  static getColumnsFixedCharactersInfo(
    rows: readonly MixedMetricsRow[],
    translate: Translate = $t,
  ): { lm?: number; fsm?: number } {
    return {
      lm: getLongest(
        rows.map(({ stock }) => stock.currency),
        translate,
      ),
      fsm: getLongest(
        rows.map(({ fsm }) => fsm?.currency),
        translate,
      ),
    };
  }

  static getDisplayExpressionCalculatetype(
    expressionType: string,
    tableName: string,
    translate: Translate = $t,
  ): string | undefined {
    switch (expressionType) {
      case 't_o':
        return translate(FS_VALUE_TYPE_LABELS.t, { FS_TABLE_NAME: tableName });
      case 'c_o':
        return translate(FS_VALUE_TYPE_LABELS.c, { GRANULARITY: GRANULARITY.QUARTER });
      case 't_y2y':
      case 'c_y2y':
      case 'ttm_y2y':
        return translate(FS_VALUE_TYPE_LABELS.yoy);
      case 'c_c2c':
      case 'ttm_c2c':
        return translate(FS_VALUE_TYPE_LABELS.coc);
      case 'ttm_o':
        return translate(FS_VALUE_TYPE_LABELS.ttm);
      default:
        return undefined;
    }
  }
}
