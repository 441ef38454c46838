import { describe, expect, it } from 'vitest';

import { keepsPages } from '@/app/tabRules';

const COMPANY = '/analytics/company/detail/sh/600000/1';
const BOND_INDEX = '/analytics/index/bond-index/detail/sh/1/1';
const POST = '/profile/center/post-detail/5';

describe('a change of tab', () => {
  it.each([
    ['my-followed', '/profile/center/my-followed', 'user', '/user/', true],
    ['user', '/user/', 'my-user-groups', '/profile/center/my-user-groups', true],
    ['my-followed', '/profile/center/my-followed', 'my-user-groups', '/profile/center/my-user-groups', false],
    ['analytics', '/analytics', 'user', '/user/', false],
    ['user', '/user/', 'analytics', COMPANY, true],
    ['analytics', COMPANY, 'user', '/user/', true],
    ['analytics', COMPANY, 'my-followed', '/profile/center/my-followed', true],
    ['user', '/user/', 'analytics', POST, true],
    ['user', '/user/', 'analytics', BOND_INDEX, false],
  ])('from %s (%s) to %s (%s) keeps the pages: %s', (fromTab, fromPath, tab, path, expected) => {
    expect(keepsPages({ tab: fromTab, path: fromPath }, { tab, path })).toBe(expected);
  });
});
