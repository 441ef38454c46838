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

/** An index or industry price table, whose valuation metrics and their statistics exist once per weighting. */
export function expandIiValuationStatistics(
  table: FsConfigTable,
  statisticsDataTypes: readonly StatisticsDataType[],
): FsConfigTable {
  const result: FsConfigTable = {};
  for (const [field, definition] of Object.entries(table)) {
    result[field] = definition;
    const fictive = VALUATION_FICTIVE_FIELDS[field];
    if (!fictive || !II_VALUATION_METRICS.includes(field)) continue;
    const types = getMetricsStatistics(field, statisticsDataTypes);
    const valueFormat = pickFormat(definition);
    result[field] = {
      ...definition,
      isFictive: true,
      defaultFieldName: `${field}.mcw`,
      metricsTypes: II_WEIGHTING_TYPES,
    };
    for (const metricsType of II_WEIGHTING_TYPES) {
      result[`${field}.${metricsType}`] = {
        ...valueFormat,
        metricsType,
        targetFieldName: field,
        fictiveFieldName: field,
        hasOnlyMetricsType: true,
      };
    }
    result[fictive.name] = {
      label: fictive.label,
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
            fictiveFieldName: fictive.name,
            isValueStatistics: true,
          };
        }
      }
    }
  }
  return result;
}
