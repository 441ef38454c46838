/*
 * Checks how the service objects are wired to their HTTP clients before and after set-up. The
 * order matters: the hook and the first assertions need the shared client still in place, and
 * setupHttpClient then changes the same module-wide objects, with no step that changes them back.
 */
import { beforeAll, expect, test, vi } from 'vitest';

import { ApiBase } from '@/api/ApiBase';
import { appClient, sharedClient, sharedUploadClient } from '@/api/clients';
import { nativeTransport } from '@/api/nativeTransport';
import { apiList, apiMap, ugdApis } from '@/api/registry';
import { setupHttpClient } from '@/api/setupHttpClient';
import { isNativePlatform } from '@/platform/isNativePlatform';

vi.mock('@/platform/isNativePlatform', () => ({ isNativePlatform: vi.fn(() => false) }));

/**
 * The lists hold other entries too, so only instances of ApiBase are kept.
 */
const services = [...Object.values(apiList), ...Object.values(ugdApis)].filter((entry) => entry instanceof ApiBase);

beforeAll(async () => {
  const adapter = apiList.getMockAdapter();
  adapter.on('POST', '/api/search', (body) => ({ data: body }));
  const { data } = await apiList.searchApi.search('a'.repeat(20), {}, () => undefined);
  expect(data).toEqual({ keyword: 'a'.repeat(16) });
  // A path without a registered answer fails with 404.
  await expect(apiList.sharedClient.get('other')).rejects.toMatchObject({ response: { status: 404 } });
});

test('set-up moves every service object from the shared client to that of the app', () => {
  // The count has to change whenever a service is added or removed.
  expect(services).toHaveLength(44);
  expect(new Set(services.map(({ client }) => client))).toEqual(new Set([sharedClient]));
  vi.mocked(isNativePlatform).mockReturnValue(true);
  setupHttpClient();
  // An import is a live binding, so this reads the value that appClient has after set-up.
  expect(appClient).toBe(nativeTransport);
  expect(new Set(services.map(({ client }) => client))).toEqual(new Set([nativeTransport]));
  expect(apiList.uploadApi.clientForUpload).toBe(sharedUploadClient);
});

test('the map holds the class of the fund managers in place of their object', () => {
  expect(apiMap).not.toHaveProperty('fundManagerApi');
  expect(apiList.fundManagerApi).toBeInstanceOf(apiMap.FundManagerApi);
  expect(apiList.default).toBe(apiMap);
});
