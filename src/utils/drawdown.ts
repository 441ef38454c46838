/** How far a price stands below its highest value of a period, and when it had that. */
export interface DrawdownPoint {
  date: Date;
  /** Zero at the highest value, negative below it. */
  value?: number | null;
  startDate: Date;
}

/** The deepest point of a series in order; among equal ones the latest. A missing value stands for the highest one. */
export function findMaximumDrawdown<T extends DrawdownPoint>(points: readonly T[]): T | undefined {
  return points.reduce<T | undefined>(
    (deepest, point) => (deepest && (deepest.value ?? 0) < (point.value ?? 0) ? deepest : point),
    undefined,
  );
}
