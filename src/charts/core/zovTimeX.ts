import type { Chart, InteractionItem, InteractionModeFunction } from 'chart.js';
import { Interaction } from 'chart.js';
import { getRelativePosition } from 'chart.js/helpers';
import { minBy } from 'es-toolkit';

declare module 'chart.js' {
  interface InteractionModeMap {
    zovTimeX: InteractionModeFunction;
  }
}

interface Candidate {
  x: number;
  isBar: boolean;
  isInXRange: boolean;
  isInYRange: boolean;
  distance: number;
  /** Sideways only. */
  gap: number;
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

function chooseX(neighbours: readonly Candidate[]): number | undefined {
  const points = neighbours.filter(({ isBar, isInXRange }) => !isBar && isInXRange);
  if (points.length) {
    const touched = points.filter(({ isInYRange }) => isInYRange);
    return chooseByDate(touched.length ? touched : points);
  }
  const bar = neighbours.find(({ isBar, isInXRange }) => isBar && isInXRange);
  // A finger between two years means the nearer one.
  return (bar ?? minBy([...neighbours], ({ gap }) => gap))?.x;
}

/** What the series that are shown have at a date, also where the finger is too far from it. */
function getItems(chart: Chart, x: number): InteractionItem[] {
  const items: InteractionItem[] = [];
  for (const { index: datasetIndex, data } of chart.getSortedVisibleDatasetMetas()) {
    for (const [index, element] of data.entries()) {
      const isSkipped = (element as { skip?: boolean }).skip;
      if (!isSkipped && getXValue(chart, datasetIndex, index) === x) items.push({ element, datasetIndex, index });
    }
  }
  return items.sort((a, b) => a.datasetIndex - b.datasetIndex);
}

/** All points and bars of the date near the finger. */
export const zovTimeX: InteractionModeFunction = (chart, event, _options, useFinalPosition) => {
  const position = getRelativePosition(event, chart) as { x: number; y: number };
  const neighbours: Candidate[] = [];
  Interaction.evaluateInteractionItems(chart, 'x', position, (element, datasetIndex, index) => {
    const { x = 0, y = 0, width } = element.getProps(['x', 'y', 'width'], useFinalPosition) as Record<string, number>;
    neighbours.push({
      x: getXValue(chart, datasetIndex, index),
      isBar: width !== undefined,
      isInXRange: element.inXRange(position.x, useFinalPosition),
      isInYRange: element.inYRange(position.y, useFinalPosition),
      distance: (x - position.x) ** 2 + (y - position.y) ** 2,
      gap: Math.abs(x - position.x),
    });
  });
  const chosen = chooseX(neighbours);
  return chosen === undefined ? [] : getItems(chart, chosen);
};
