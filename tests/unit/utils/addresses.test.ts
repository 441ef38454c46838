/*
 * Checks the three helpers that turn stored addresses into usable ones: the path within a deep
 * link, the picture of a record and a static picture of the app.
 */
import { afterEach, describe, expect, it, vi } from 'vitest';

import { DEEP_LINK_PREFIX, RESOURCE_HOST } from '@/constants';
import { getDeepLinkPath } from '@/utils/getDeepLinkPath';
import { getResourceUrl } from '@/utils/getResourceUrl';
import { getStaticAssetUrl } from '@/utils/getStaticAssetUrl';

// The static picture tests replace the global location, which must not leak into later tests.
afterEach(() => vi.unstubAllGlobals());

describe('addresses', () => {
  // An empty path and undefined differ: the bare prefix is a valid link, while a longer host that
  // merely begins with the prefix is not.
  it.each([
    [`${DEEP_LINK_PREFIX}/profile/center?a=b#c`, '/profile/center?a=b#c'],
    [`${DEEP_LINK_PREFIX}?a=b`, '?a=b'],
    [DEEP_LINK_PREFIX, ''],
    [`${DEEP_LINK_PREFIX}.evil.example/profile`, undefined],
    ['https://zov.tidegrain/profile', undefined],
    ['', undefined],
  ])('finds the path of the deep link %s', (address, expected) => expect(getDeepLinkPath(address)).toBe(expected));

  it('finds the pictures of records', () => {
    expect(getResourceUrl('/static/img/a.png')).toBe(`https://${RESOURCE_HOST}/static/img/a.png`);
    expect(getResourceUrl('https://cdn.example/static/a.png')).toBe('https://cdn.example/static/a.png');
    expect(getResourceUrl(undefined)).toBe('');
  });

  // Local hosts, with or without a port, get a path on the same server; others get the resource
  // host.
  it.each([
    ['localhost', '/static/img/a.png', '/app-static/img/a.png'],
    ['127.0.0.1:5173', '/static/img/a.png', '/app-static/img/a.png'],
    ['www.example', '/static/img/a.png', `//${RESOURCE_HOST}/static/img/a.png`],
    ['www.example', 'img/a.png', `//${RESOURCE_HOST}/img/a.png`],
  ])('finds static pictures on a page of %s', (host, path, expected) => {
    vi.stubGlobal('location', { host });
    expect(getStaticAssetUrl(path)).toBe(expected);
  });
});
