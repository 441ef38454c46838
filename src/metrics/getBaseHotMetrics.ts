import './metricsTexts';
import { BASE_HOT_METRICS } from './data/BASE_HOT_METRICS';
import type { HotMetricsDefinition } from './types';

for (const [name, definition] of Object.entries(BASE_HOT_METRICS)) definition.name = name;

/** The shared definition of a hot metric; take a copy before changing it. */
export const getBaseHotMetrics = (name: string): HotMetricsDefinition | undefined => BASE_HOT_METRICS[name];
