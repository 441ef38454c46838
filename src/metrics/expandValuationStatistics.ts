import { pickFormat } from './pickFormat';
import type { FsConfigTable, MetricsDefinition, StatisticsDataType } from './types';
import { getMetricsStatistics, STATISTICS_GRANULARITIES, VALUATION_FICTIVE_FIELDS } from './valuationStatistics';

const POSITION_FORMAT: MetricsDefinition = {
  displayType: 'number_percentage',
  colorSettings: { lower: 0.2, upper: 0.8 },
};

/** A company price table with every statistic of its valuation metrics behind the metric itself. */
export function expandValuationStatistics(
  table: FsConfigTable,
  statisticsDataTypes: readonly StatisticsDataType[],
): FsConfigTable {
  const result: FsConfigTable = {};
  for (const [field, definition] of Object.entries(table)) {
    result[field] = definition;
    const fictive = VALUATION_FICTIVE_FIELDS[field];
    if (!fictive) continue;
    const types = getMetricsStatistics(field, statisticsDataTypes);
    const valueFormat = pickFormat(definition);
    for (const granularity of STATISTICS_GRANULARITIES) {
      for (const statisticsDataType of types) {
        result[`${field}.${granularity}.${statisticsDataType}`] = {
          ...(statisticsDataType === 'cvpos' ? POSITION_FORMAT : valueFormat),
          granularity,
          statisticsDataType,
          targetFieldName: field,
          fictiveFieldName: fictive.name,
          isValueStatistics: true,
        };
      }
    }
    result[fictive.name] = {
      label: fictive.label,
      targetFieldName: field,
      defaultFieldName: `${field}.y1.${types[0]}`,
      isFictive: true,
      granularities: STATISTICS_GRANULARITIES,
      statisticsDataTypes: types,
    };
  }
  return result;
}
