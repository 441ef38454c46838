import { mergeHotMetrics } from './mergeHotMetrics';
import type { HotMetricsGroupTable, HotMetricsListOptions, NamedMetricsDefinition } from './types';

/** The metrics of one group in its order, as fresh records for the caller. */
export function getHotMetricsGroupList(
  table: HotMetricsGroupTable = {},
  group: string,
  { omitMetricsNames = [], targetMetricsNames = [] }: HotMetricsListOptions = {},
): NamedMetricsDefinition[] {
  const isWanted = (name: string) =>
    !omitMetricsNames.includes(name) && (!targetMetricsNames.length || targetMetricsNames.includes(name));
  return Object.entries(table[group]?.metrics ?? {})
    .filter(([name]) => isWanted(name))
    .map(([name, override]) => mergeHotMetrics(group, name, override));
}
