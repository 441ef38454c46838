/*
 * Checks that findMaximumDrawdown picks the right point and skips undefined values.
 */
import { expect, it } from 'vitest';

import { findMaximumDrawdown } from '@/utils/drawdown';

const startDate = new Date('2026-01-05');
const toPoint = (value: number | undefined, index: number) => ({
  date: new Date(2026, 0, 6 + index),
  value,
  startDate,
});

it.each([
  [[0, -0.2, -0.1, -0.2, -0.1], 3],
  [[0, undefined, 0], 2],
  [[undefined, -0.01, undefined], 1],
  [[], -1],
])('the deepest point of %j is the latest of the lowest ones', (values, place) => {
  const points = values.map(toPoint);
  // It must be the very object from the list. For no points, index -1 reads undefined.
  expect(findMaximumDrawdown(points)).toBe(points[place]);
});
