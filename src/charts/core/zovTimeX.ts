import type { Chart, InteractionItem, InteractionModeFunction } from 'chart.js';
import { Interaction } from 'chart.js';
import { getRelativePosition } from 'chart.js/helpers';

declare module 'chart.js' {
  interface InteractionModeMap {
    zovTimeX: InteractionModeFunction;
  }
}

interface Candidate extends InteractionItem {
  x: number;
  isBar: boolean;
  isInXRange: boolean;
  isInYRange: boolean;
  distance: number;
}

const getXValue = (chart: Chart, datasetIndex: number, index: number): number =>
  (chart.getDatasetMeta(datasetIndex)._parsed[index] as { x: number }).x;

/** The largest group of points of one date; the nearest among equal ones. */
function chooseByDate(points: readonly Candidate[]): number | undefined {
  const groups = new Map<number, { count: number; distance: number }>();
  for (const { x, distance } of points) {
    const group = groups.get(x);
    if (group) group.count += 1;
    else groups.set(x, { count: 1, distance });
  }
  const [best] = [...groups].sort(([, a], [, b]) => b.count - a.count || a.distance - b.distance);
  return best?.[0];
}

function chooseX(candidates: readonly Candidate[]): number | undefined {
  const points = candidates.filter(({ isBar }) => !isBar);
  if (!points.length) return candidates.find(({ isInXRange }) => isInXRange)?.x;
  const touched = points.filter(({ isInYRange }) => isInYRange);
  return chooseByDate(touched.length ? touched : points);
}

/** All points and bars of the date near the finger. */
export const zovTimeX: InteractionModeFunction = (chart, event, _options, useFinalPosition) => {
  const position = getRelativePosition(event, chart) as { x: number; y: number };
  const candidates: Candidate[] = [];
  Interaction.evaluateInteractionItems(chart, 'x', position, (element, datasetIndex, index) => {
    const { x, y, width } = element.getProps(['x', 'y', 'width'], useFinalPosition) as Record<string, number>;
    const isBar = width !== undefined;
    const isInXRange = element.inXRange(position.x, useFinalPosition);
    if (!isBar && !isInXRange) return;
    candidates.push({
      element,
      datasetIndex,
      index,
      x: getXValue(chart, datasetIndex, index),
      isBar,
      isInXRange,
      isInYRange: element.inYRange(position.y, useFinalPosition),
      distance: ((x ?? 0) - position.x) ** 2 + ((y ?? 0) - position.y) ** 2,
    });
  });
  const chosen = chooseX(candidates);
  return candidates
    .filter(({ x }) => x === chosen)
    .sort((a, b) => a.datasetIndex - b.datasetIndex)
    .map(({ element, datasetIndex, index }) => ({ element, datasetIndex, index }));
};
