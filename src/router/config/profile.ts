import type { RouteConfig } from '../types';

import { PROFILE_CENTER_ROUTE_CONFIG } from './profileCenter';

/** The signed-in user's own area and the public pages of every user. */
export const PROFILE_ROUTE_CONFIG: RouteConfig = {
  name: 'profile',
  path: '/',
  defaultRedirect: 'center',
  children: [
    PROFILE_CENTER_ROUTE_CONFIG,
    {
      name: 'user',
      path: 'user/:userId',
      defaultRedirect: 'discussions',
      meta: { text: 'user' },
      children: [
        { name: 'discussions', meta: { text: 'his discussions' } },
        { name: 'userDataList', meta: { text: 'his data' } },
        { name: 'companies', meta: { text: 'his companies' } },
        { name: 'funds', meta: { text: 'his funds' } },
        { name: 'fundManagers', meta: { text: 'his fundManagers' } },
        { name: 'indices', meta: { text: 'his indices' } },
        {
          name: 'bonds',
          defaultRedirect: 'convertible_bond',
          meta: { text: 'his bonds' },
          children: [{ name: 'convertible_bond', meta: { text: 'convertible bond', stockType: 'convertible_bond' } }],
        },
        {
          name: 'memo',
          defaultRedirect: 'all',
          meta: { text: 'his memo' },
          children: [
            { name: 'all', meta: { text: 'all' } },
            { name: 'aStock', meta: { text: 'A stock', market: 'a', stockType: 'company' } },
            { name: 'bStock', meta: { text: 'B stock', market: 'b', stockType: 'company' } },
            { name: 'hStock', meta: { text: 'H stock', market: 'h', stockType: 'company' } },
            { name: 'usStock', meta: { text: 'US stock', market: 'us', stockType: 'company' } },
            { name: 'fund', meta: { text: 'fund', stockType: 'fund' } },
            { name: 'bond', meta: { text: 'bond', stockType: 'convertible_bond' } },
          ],
        },
        {
          name: 'blacklist',
          defaultRedirect: 'company',
          meta: { text: 'his blacklist' },
          children: [
            {
              name: 'company',
              defaultRedirect: 'all',
              meta: { text: 'company' },
              children: [
                { name: 'all', navType: 'tabs', meta: { text: 'all', stockType: 'company' } },
                { name: 'a', meta: { text: 'A stock', stockType: 'company', market: 'a' } },
                { name: 'h', meta: { text: 'H stock', stockType: 'company', market: 'h' } },
                { name: 'us', meta: { text: 'US stock', stockType: 'company', market: 'us' } },
              ],
            },
            { name: 'fund', meta: { text: 'fund', stockType: 'fund' } },
            { name: 'fundManager', meta: { text: 'fund manager', stockType: 'fund_manager' } },
            { name: 'convertibleBond', meta: { text: 'convertible bond', stockType: 'convertible_bond' } },
          ],
        },
      ],
    },
  ],
};
