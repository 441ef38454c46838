import { memoizeByValue } from './memoizeByValue';
import { pickFormat } from './pickFormat';
import type { FsConfigTable, MetricsDefinition, StatisticsDataType } from './types';
import {
  getMetricsStatistics,
  II_WEIGHTING_TYPES,
  STATISTICS_GRANULARITIES,
  VALUATION_FICTIVE_FIELDS,
} from './valuationStatistics';

const II_VALUATION_METRICS = ['pe_ttm', 'pb', 'ps_ttm', 'dyr'];
const POSITION_FORMAT: MetricsDefinition = { displayType: 'number_percentage' };

/** A thousand entries for each metric, the same in every statement family: they are built once. */
const getStatistics = memoizeByValue(
  (field: string, valueFormat: MetricsDefinition, types: readonly StatisticsDataType[]): FsConfigTable => {
    const { name, label } = VALUATION_FICTIVE_FIELDS[field] ?? { name: '', label: '' };
    const result: FsConfigTable = {};
    for (const metricsType of II_WEIGHTING_TYPES) {
      result[`${field}.${metricsType}`] = {
        ...valueFormat,
        metricsType,
        targetFieldName: field,
        fictiveFieldName: field,
        hasOnlyMetricsType: true,
      };
    }
    result[name] = {
      label,
      isFictive: true,
      targetFieldName: field,
      defaultFieldName: `${field}.y1.mcw.${types[0]}`,
      metricsTypes: II_WEIGHTING_TYPES,
      granularities: STATISTICS_GRANULARITIES,
      statisticsDataTypes: types,
    };
    for (const metricsType of II_WEIGHTING_TYPES) {
      for (const granularity of STATISTICS_GRANULARITIES) {
        for (const statisticsDataType of types) {
          result[`${field}.${granularity}.${metricsType}.${statisticsDataType}`] = {
            ...(statisticsDataType === 'cvpos' ? POSITION_FORMAT : valueFormat),
            granularity,
            metricsType,
            statisticsDataType,
            targetFieldName: field,
            fictiveFieldName: name,
            isValueStatistics: true,
          };
        }
      }
    }
    return result;
  },
);

/** An index or industry price table, whose valuation metrics and their statistics exist once per weighting. */
export function expandIiValuationStatistics(
  table: FsConfigTable,
  statisticsDataTypes: readonly StatisticsDataType[],
): FsConfigTable {
  const result: FsConfigTable = {};
  for (const [field, definition] of Object.entries(table)) {
    result[field] = definition;
    if (!II_VALUATION_METRICS.includes(field)) continue;
    result[field] = {
      ...definition,
      isFictive: true,
      defaultFieldName: `${field}.mcw`,
      metricsTypes: II_WEIGHTING_TYPES,
    };
    const types = getMetricsStatistics(field, statisticsDataTypes);
    Object.assign(result, getStatistics(field, pickFormat(definition), types));
  }
  return result;
}
