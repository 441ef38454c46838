import { memoizeByValue } from './memoizeByValue';
import { pickFormat } from './pickFormat';
import type { FsConfigTable, MetricsDefinition, StatisticsDataType } from './types';
import { getMetricsStatistics, STATISTICS_GRANULARITIES, VALUATION_FICTIVE_FIELDS } from './valuationStatistics';

const POSITION_FORMAT: MetricsDefinition = {
  displayType: 'number_percentage',
  colorSettings: { lower: 0.2, upper: 0.8 },
};

/** The statistics of a metric are the same in every statement family: they are built once. */
const getStatistics = memoizeByValue(
  (field: string, valueFormat: MetricsDefinition, types: readonly StatisticsDataType[]): FsConfigTable => {
    const { name, label } = VALUATION_FICTIVE_FIELDS[field] ?? { name: '', label: '' };
    const result: FsConfigTable = {};
    for (const granularity of STATISTICS_GRANULARITIES) {
      for (const statisticsDataType of types) {
        result[`${field}.${granularity}.${statisticsDataType}`] = {
          ...(statisticsDataType === 'cvpos' ? POSITION_FORMAT : valueFormat),
          granularity,
          statisticsDataType,
          targetFieldName: field,
          fictiveFieldName: name,
          isValueStatistics: true,
        };
      }
    }
    result[name] = {
      label,
      targetFieldName: field,
      defaultFieldName: `${field}.y1.${types[0]}`,
      isFictive: true,
      granularities: STATISTICS_GRANULARITIES,
      statisticsDataTypes: types,
    };
    return result;
  },
);

/** A company price table with every statistic of its valuation metrics behind the metric itself. */
export function expandValuationStatistics(
  table: FsConfigTable,
  statisticsDataTypes: readonly StatisticsDataType[],
): FsConfigTable {
  const result: FsConfigTable = {};
  for (const [field, definition] of Object.entries(table)) {
    result[field] = definition;
    if (!VALUATION_FICTIVE_FIELDS[field]) continue;
    const types = getMetricsStatistics(field, statisticsDataTypes);
    Object.assign(result, getStatistics(field, pickFormat(definition), types));
  }
  return result;
}
