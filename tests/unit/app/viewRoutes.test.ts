import { expect, it } from 'vitest';

import { viewRouteTrees } from '@/app/viewRoutes';
import { findMessage } from '@/i18n/catalogue';
import { mobileRouteMap } from '@/router/mobileRouteMap';

it('every page has its node in the navigation trees, with a label that is there from the start', () => {
  const pages = mobileRouteMap.initViewRoutes(viewRouteTrees);
  const names = pages.map(({ name }) => name);
  expect(names.length).toBeGreaterThan(1);
  expect(new Set(names).size).toBe(names.length);
  expect(names.filter((name) => !mobileRouteMap.getRoute(name))).toEqual([]);
  expect(pages.flatMap(({ meta }) => meta.text ?? []).filter((text) => !findMessage(text))).toEqual([]);
});
