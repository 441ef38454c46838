import { cloneDeep } from 'es-toolkit';

import { mergeHotMetrics } from './mergeHotMetrics';
import type { FsConfigTable, HotMetricsGroup, HotMetricsGroupTable, HotMetricsTree, MetricsDefinition } from './types';

function mergeGroup(
  code: string,
  { label, metrics }: HotMetricsGroup,
): [name: string, definition: MetricsDefinition][] {
  return Object.entries(metrics).map(([name, override]) => {
    const { addParentLabel, ...definition } = mergeHotMetrics(code, name, override);
    return [name, addParentLabel && label ? { ...definition, parentLabel: label } : definition];
  });
}

/**
 * Joins group tables with the base definitions: as one flat table of title rows and metrics
 * for the catalogues, or nested like the hot metrics of a security.
 */
export function flattenHotMetricsGroups(table: HotMetricsGroupTable, nested?: false): FsConfigTable;
export function flattenHotMetricsGroups(table: HotMetricsGroupTable, nested: true): HotMetricsTree;
export function flattenHotMetricsGroups(table: HotMetricsGroupTable, nested = false): FsConfigTable | HotMetricsTree {
  const result: Record<string, unknown> = {};
  for (const [code, group] of Object.entries(table)) {
    if (group.hidden && !nested) continue;
    const { metrics: _, ...title } = cloneDeep(group);
    const definitions = mergeGroup(code, group);
    if (nested) {
      result[code] = { ...title, ...Object.fromEntries(definitions) };
      continue;
    }
    result[code] = title;
    for (const [name, definition] of definitions) {
      if (!definition.hideInList) result[`${code}.${name}`] = definition;
    }
  }
  return result as FsConfigTable | HotMetricsTree;
}
