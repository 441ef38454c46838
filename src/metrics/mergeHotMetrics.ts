import { cloneDeep } from 'es-toolkit';

import { getBaseHotMetrics } from './getBaseHotMetrics';
import type { HotMetricsOverride, NamedMetricsDefinition } from './types';

/** A metric as a group shows it: its base definition with the group's settings laid over it. */
export function mergeHotMetrics(group: string, name: string, override: HotMetricsOverride): NamedMetricsDefinition {
  const base = getBaseHotMetrics(name);
  if (!base) throw new Error(`[${group}][${name}] cannot be found in base hot metrics.`);
  return cloneDeep({ ...base, ...override, name });
}
