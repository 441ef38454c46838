/*
 * Wraps the chart component in a Vue app and turns the date strings into Date objects.
 */
import type { App } from 'vue';

import type { Granularity } from '@/constants';
import { createEmbeddedApp } from '@/ui/embeddedApps';

import MetricsCompareEmbedChart from './MetricsCompareEmbedChart.vue';

type Change = (change: object) => void;

/** A composed chart for a place in markup; whoever asks for it mounts it. */
export function createMetricsCompareEmbedApp(
  templateId: string,
  startDate: string,
  endDate: string,
  granularity?: Granularity | string,
  editMode = true,
  changeCallback: Change = () => undefined,
): App {
  // An empty granularity becomes undefined. Outside edit mode changeCallback is false instead of a
  // function, so the component has to test it before a call.
  return createEmbeddedApp(MetricsCompareEmbedChart, {
    editMode,
    templateId,
    startDate: new Date(startDate),
    endDate: new Date(endDate),
    granularity: granularity || undefined,
    changeCallback: editMode && changeCallback,
  });
}
