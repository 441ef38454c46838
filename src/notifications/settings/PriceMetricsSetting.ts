import type { FsConfigTable, MetricsDefinition } from '@/metrics/types';

import { PriceMetricsPosStatisticsSelector, PriceMetricsTypeSelector } from './priceMetricsSelectors';

const PREFIX = 'pm.';

/** An alert: the user hears of a metric that leaves its range. */
export interface PriceMetricsSetting {
  /** Absent until the server has stored it. */
  _id?: string;
  /** "pm." and the metric's key in the catalogue. */
  metricsName: string;
  minValue?: number;
  maxValue?: number;
  /** The metric must lie outside the range for so many days in a row. */
  durationDays: number;
  index?: number;
  config?: MetricsDefinition;
  priceMetricsPosStatisticsSelector?: PriceMetricsPosStatisticsSelector;
  priceMetricsTypeSelector?: PriceMetricsTypeSelector;
}

export const isPriceMetricsId = (id: string): boolean => id.startsWith(PREFIX);
export const getMetricsKey = (metricsName: string): string => metricsName.slice(PREFIX.length);
export const getMetricsName = (key: string): string => PREFIX + key;

/** The choices that lead to one variant of a metric, out of those that its picker allows. */
export function createSelectors(
  variant: MetricsDefinition,
  catalogue: FsConfigTable,
): Pick<PriceMetricsSetting, 'priceMetricsPosStatisticsSelector' | 'priceMetricsTypeSelector'> {
  const picker = catalogue[variant.fictiveFieldName ?? ''];
  if (!picker) return {};
  const { granularity, statisticsDataType, metricsType } = variant;
  const { granularities = [], statisticsDataTypes = [], metricsTypes } = picker;
  return {
    ...(granularity &&
      statisticsDataType && {
        priceMetricsPosStatisticsSelector: new PriceMetricsPosStatisticsSelector({
          ...{ granularity, granularities, statisticsDataType, statisticsDataTypes },
        }),
      }),
    ...(metricsType &&
      metricsTypes && {
        priceMetricsTypeSelector: new PriceMetricsTypeSelector({
          priceMetricsType: metricsType,
          priceMetricsTypes: metricsTypes,
        }),
      }),
  };
}

/** A new alert on a metric; a picker stands for its usual variant. */
export function proposeSetting(metricsName: string, catalogue: FsConfigTable): PriceMetricsSetting | undefined {
  const key = getMetricsKey(metricsName);
  const entry = catalogue[key];
  const variantKey = entry?.isFictive ? entry.defaultFieldName : key;
  const config = variantKey === undefined ? undefined : catalogue[variantKey];
  if (variantKey === undefined || !config) return undefined;
  return { metricsName: getMetricsName(variantKey), durationDays: 1, config, ...createSelectors(config, catalogue) };
}

/** A copy whose choices change nothing in the original. */
export function copySetting(setting: PriceMetricsSetting): PriceMetricsSetting {
  const { priceMetricsPosStatisticsSelector: statistics, priceMetricsTypeSelector: type } = setting;
  return {
    ...setting,
    ...(statistics && {
      priceMetricsPosStatisticsSelector: PriceMetricsPosStatisticsSelector.deserialize({
        granularity: statistics.granularity,
        granularities: statistics.selectorGranularities,
        statisticsDataType: statistics.statisticsDataType,
        statisticsDataTypes: statistics.selectorDataTypes,
      }),
    }),
    ...(type && {
      priceMetricsTypeSelector: PriceMetricsTypeSelector.deserialize({
        priceMetricsType: type.priceMetricsType,
        priceMetricsTypes: type.seletorPriceMetricsTypes,
      }),
    }),
  };
}

/** The variant that the setting's choices name; the picker stays the same. */
export function findChosenVariant(
  setting: PriceMetricsSetting,
  catalogue: FsConfigTable,
): Required<Pick<PriceMetricsSetting, 'metricsName' | 'config'>> | undefined {
  const { priceMetricsPosStatisticsSelector: statistics, priceMetricsTypeSelector: type, config } = setting;
  if (!statistics && !type) return undefined;
  const found = Object.entries(catalogue).find(
    ([, entry]) =>
      (entry.isValueStatistics || entry.hasOnlyMetricsType) &&
      entry.fictiveFieldName === config?.fictiveFieldName &&
      entry.granularity === statistics?.granularity &&
      entry.statisticsDataType === statistics?.statisticsDataType &&
      entry.metricsType === type?.priceMetricsType,
  );
  return found && { metricsName: getMetricsName(found[0]), config: found[1] };
}
