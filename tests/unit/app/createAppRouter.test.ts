import { expect, it } from 'vitest';

import { createAppRouter } from '@/app/createAppRouter';
import { viewRouteTrees } from '@/app/viewRoutes';
import { ANALYTICS_ROOT } from '@/router/config/analytics';
import { PROFILE_ROUTE_CONFIG } from '@/router/config/profile';
import { USER_ROUTE_CONFIG } from '@/router/config/user';
import { flattenRoutes } from '@/router/flattenRoutes';
import { mobileRouteMap } from '@/router/mobileRouteMap';

const createTestRouter = () => createAppRouter(mobileRouteMap.initViewRoutes(viewRouteTrees));

it('every address of the navigation trees opens a page, also those that only the web site has', async () => {
  const router = createTestRouter();
  const opened = new Map<string, string>();
  // Redirects are worked out by then, and no page is loaded.
  router.beforeEach(({ path, redirectedFrom }) => {
    opened.set(redirectedFrom?.path ?? path, path);
    return false;
  });
  const addresses = [
    ...flattenRoutes([ANALYTICS_ROOT], '/').values(),
    ...flattenRoutes([PROFILE_ROUTE_CONFIG], '/profile').values(),
    ...flattenRoutes([USER_ROUTE_CONFIG], '/user').values(),
  ].map(({ fullPath }) => fullPath.replace(/:\w+/g, '1'));
  for (const address of addresses) await router.push(address);

  expect(addresses.filter((address) => !opened.has(address))).toEqual([]);
  expect(opened.get('/profile/user/1')).toBe('/profile/center/my-followed');
  expect(opened.get('/profile/center/my-user-groups/management')).toBe('/profile/center/my-user-groups');
});

it('a link to the page on screen is no step of its own', async () => {
  const router = createTestRouter();
  const company = '/analytics/company/detail/sh/699001/699001';
  await router.push(`${company}?analytics-company-detail-active=discussions`);
  const position = history.state.position;
  for (const link of [company, { path: company }]) await router.push(link);
  expect(history.state.position).toBe(position);
  await router.push(`${company}?analytics-company-detail-active=valuation`);
  await router.push('/analytics/company/detail/sz/9001/9001');
  expect(history.state.position).toBe(position + 2);
});
