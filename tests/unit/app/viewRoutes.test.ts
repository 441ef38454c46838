import { expect, it } from 'vitest';

import { viewRouteTrees } from '@/app/viewRoutes';
import { mobileRouteMap } from '@/router/mobileRouteMap';

it('every page has its node in the navigation trees', () => {
  const names = mobileRouteMap.initViewRoutes(viewRouteTrees).map(({ name }) => name);
  expect(names.length).toBeGreaterThan(1);
  expect(names.filter((name) => !mobileRouteMap.getRoute(name))).toEqual([]);
  expect(new Set(names).size).toBe(names.length);
});
