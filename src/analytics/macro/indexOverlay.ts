import { indexLine } from '@/analytics/shared/indexLine';
import type { ValueAxis } from '@/analytics/shared/timeChart';
import type { ChartDataset } from '@/charts/core/types';
import type { DisplayType } from '@/constants';

import type { MacroIndex } from './MacroPage';

interface Overlay {
  axes: Record<string, ValueAxis>;
  datasets: ChartDataset[];
}

/** The close points of the chosen index on an axis of their own, which stands first; nothing without an index. */
export function indexOverlay(
  index: MacroIndex | undefined,
  dataset: Partial<ChartDataset> = {},
  displayType?: DisplayType,
): Overlay {
  if (!index) return { axes: {}, datasets: [] };
  const yAxisID = 'yAxisClosePoint';
  return {
    axes: { [yAxisID]: { displayType } },
    datasets: [{ ...indexLine(index.name, index.rows), yAxisID, ...dataset }],
  };
}
