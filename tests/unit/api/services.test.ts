/*
 * Checks what the service objects send for given arguments, without any network. recordRequest
 * puts a recording client on the service, runs one call and returns its verb, path, body text and
 * options; the table compares these with the expected request, and the later tests look at single
 * options such as the cancel token. The client stays on the service object afterwards, so each
 * test sets its own before it calls.
 */
import { describe, expect, it, vi } from 'vitest';

import { aclApi } from '@/api/aclApi';
import { announcementTaskApi } from '@/api/announcementTaskApi';
import type { ApiBase } from '@/api/ApiBase';
import { companyApi } from '@/api/companyApi';
import { fundApi } from '@/api/fundApi';
import type { HttpClient, RequestOptions } from '@/api/httpClient';
import { iiApi } from '@/api/iiApi';
import { searchApi } from '@/api/searchApi';
import { syncDataApi } from '@/api/syncDataApi';
import { ugdApi } from '@/api/ugdApi';
import { ugdMetricsCompareApi } from '@/api/ugdMetricsCompareApi';
import { ugdScreenerApi } from '@/api/ugdScreenerApi';
import { ugdStockApi } from '@/api/ugdStockApi';
import { ugdUserCustomFsMetricsApi } from '@/api/ugdUserCustomFsMetricsApi';
import { ugdUserFileApi } from '@/api/ugdUserFileApi';
import { uploadApi } from '@/api/uploadApi';
import { userApi } from '@/api/userApi';
import { userPostApi } from '@/api/userPostApi';

/** The one request that a call sends, its record as the JSON text that travels. */
function recordRequest<Api extends ApiBase>(api: Api, call: (api: Api) => unknown) {
  const requests: { request: string; sent?: string; options?: RequestOptions }[] = [];
  // The recorder returns the new length of the list and not a promise, so a service method that
  // chained on the result would throw here.
  const withBody = (verb: string) => (path: string, body?: unknown, options?: RequestOptions) =>
    requests.push({ request: `${verb} ${path}`, sent: JSON.stringify(body), options });
  // For GET and DELETE the params are recorded if there are any, otherwise the data. A call with
  // both would show its params only.
  const withQuery = (verb: string) => (path: string, options?: RequestOptions) =>
    requests.push({ request: `${verb} ${path}`, sent: JSON.stringify(options?.params ?? options?.data), options });
  api.client = {
    get: withQuery('GET'),
    delete: withQuery('DELETE'),
    post: withBody('POST'),
    put: withBody('PUT'),
  } as unknown as HttpClient;
  // The result is not awaited, so the request must go out before the method first waits for
  // something, or the list is still empty in the next line.
  call(api);
  expect(requests).toHaveLength(1);
  return requests[0]!;
}

/**
 * Makes a row of the table. The call sits in a closure and runs only inside its test, so building
 * the table sends nothing. Both sides become JSON text, which drops undefined fields but keeps the
 * order of keys, so the expected object must list its keys in the order in which the service sends
 * them.
 */
const sends = <Api extends ApiBase>(api: Api, call: (api: Api) => unknown, request: string, sent?: object) => ({
  request,
  sent: JSON.stringify(sent),
  record: () => recordRequest(api, call),
});

const cancelTokenInvoker = () => {};

// Many methods complete or reshape what they are given. Missing fields get defaults, such as
// needLocalize: true for the period list or byAdmin: false for fund shares. A single id becomes a
// list where the server wants one: { stockId: 1 } goes out as { stockIds: [1] }. A keyword of 20
// characters is cut to its first 16.
describe('requests that differ from their arguments', () => {
  // Values that go into the path are encoded, so 'law/suit' becomes law%2Fsuit and stays one
  // segment. Where two records are merged, the later one wins: access statistics asked with
  // sortName 'ip' and then 'count' send 'count'. The thumbs-up list shows a fixed key order, since
  // pageSize is passed first but pageIndex is sent first. Rows without a last argument demand that
  // neither params nor data are sent.
  it.each([
    sends(userApi, (api) => api.setSettings({ themeName: 'dark' }), 'PUT user/users/set-settings', {
      themeName: 'dark',
      customThemeConfig: {},
      pageSettings: {
        myFollowedCompanies: {},
        myFollowedFunds: {},
        companyScreener: {},
        fundScreener: {},
        indexScreener: {},
        myFollowedIndices: {},
        industryTendency: {},
      },
    }),
    sends(searchApi, (api) => api.search('12345678901234567890', {}, cancelTokenInvoker), 'POST search', {
      keyword: '1234567890123456',
    }),
    sends(companyApi, (api) => api.getPeriodList({ stockIds: [1] }), 'POST company/period/list', {
      stockIds: [1],
      needLocalize: true,
    }),
    sends(
      companyApi,
      (api) => api.getRestrictedSharesLiftedList({ stockId: 1 }),
      'POST company/restricted-shares-lifted',
      { stockIds: [1] },
    ),
    sends(
      companyApi,
      (api) => api.getMajorIssuesList({ type: 'law/suit', stockId: 1 }, { pageIndex: 0 }),
      'POST company/major-issues/law%2Fsuit/list',
      { stockId: 1, pageIndex: 0 },
    ),
    sends(companyApi, (api) => api.deletePeriod('cn', 'p'), 'DELETE company/period', { _id: 'p', areaCode: 'cn' }),
    sends(
      companyApi,
      (api) => api.deleteCapitalStructure({ _id: 'c', market: 'a' }),
      'DELETE company/capital-structure/a/c',
    ),
    sends(companyApi, (api) => api.updateActualController([{}]), 'PUT company/actual-controller/', { docs: [{}] }),
    sends(fundApi, (api) => api.getFundProfile({ stockId: 1 }), 'POST fund/profile', { stockIds: [1] }),
    sends(fundApi, (api) => api.getSharesList({ fundIds: [1] }), 'POST fund/shares/list', {
      fundIds: [1],
      byAdmin: false,
    }),
    sends(iiApi, (api) => api.getConstituentsWeighting({ stockId: 1 }), 'POST ii/constituents/weightings', {
      stockId: 1,
      onlyReturnTop100Constituents: true,
    }),
    sends(ugdStockApi, (api) => api.unfollow(1, 'g'), 'DELETE ugd/stock/followed/g/1'),
    sends(
      ugdApi,
      (api) => api.getPostThumbsUpList({ postId: 'p', indexesType: 'user_post' }, { pageSize: 20, pageIndex: 0 }),
      'POST ugd/thumbs-up/p/list',
      { params: { pageIndex: 0, pageSize: 20 }, indexesType: 'user_post' },
    ),
    sends(ugdUserCustomFsMetricsApi, (api) => api.update('m', { name: 'n' }), 'PUT ugd/custom-fs-metrics/', {
      _id: 'm',
      name: 'n',
    }),
    sends(ugdMetricsCompareApi, (api) => api.follow('t'), 'POST ugd/metrics-compare/follow', {
      metricsCompareId: 't',
    }),
    sends(ugdScreenerApi, (api) => api.getScreenerList({ type: 'fund', userId: '' }), 'GET ugd/screener/list', {
      type: 'fund',
    }),
    sends(
      userPostApi,
      (api) => api.getPostComments({ postId: 'p', indexesType: 'user_post', forward: true }, { sortName: 'date' }),
      'GET user-post/posts/user_post/p/comments',
      { forward: true, sortName: 'date' },
    ),
    sends(
      announcementTaskApi,
      (api) => api.getSpecialStocksList({ announcementTaskType: 't', market: 'a' }),
      'POST console/announcement-task/t/special-stocks-list',
      { market: 'a', announcementTaskType: 't' },
    ),
    sends(
      aclApi,
      (api) => api.getAccessStats({ ip: '::1', sortName: 'ip' }, { sortName: 'count' }),
      'GET acl/access-records/stats',
      { ip: '::1', sortName: 'count' },
    ),
  ])('$request $sent', ({ request, sent, record }) => {
    expect(record()).toMatchObject({ request, sent });
  });
});

it('sends its own fields only, a null too', () => {
  // The same filter goes to two methods. The blacklist has no use for groupIds and leaves it out,
  // while the memo list sends it, and null survives in JSON where undefined would vanish.
  const filter = { groupIds: null, userId: 'u', market: 'a', stockType: 'fund' } as const;
  const { sent } = recordRequest(ugdStockApi, (api) => api.getBlacklist(filter));
  // The order of the fields is the service's own: stockType comes before market here, the other
  // way round in the filter.
  expect(sent).toBe('{"userId":"u","stockType":"fund","market":"a"}');
  const { sent: memoList } = recordRequest(ugdStockApi, (api) => api.getMemoList(filter));
  expect(memoList).toBe('{"userId":"u","market":"a","stockType":"fund","groupIds":null}');
});

it('sends a file with its kind and purpose as a form', () => {
  const file = new File(['x'], 'chart.png');
  const post = vi.fn();
  // Only post exists on this client, so a call with another verb would throw.
  uploadApi.client = { post } as unknown as HttpClient;
  uploadApi.qiniuUpload(file, 'image', 'post');
  const [path, form] = post.mock.calls[0] as [string, FormData];
  expect(path).toBe('upload/qiniu');
  // This also fixes the order of the parts, with the file first.
  expect([...form.keys()]).toEqual(['file', 'fileType', 'usage']);
});

it('gives each cancellable call a handle of its own', () => {
  const cancels: (() => void)[] = [];
  // Each load passes a callback that stores the cancel function it receives, so cancels[0] belongs
  // to the first request.
  const load = () =>
    recordRequest(fundApi, (api) => api.getFundList({}, { cancelTokenInvoker: (cancel) => cancels.push(cancel) }));
  // Both requests are made before one is cancelled. A token shared between them would make the
  // second look aborted too.
  const [first, second] = [load(), load()];
  cancels[0]!();
  expect(first.options?.cancelToken?.aborted).toBe(true);
  expect(second.options?.cancelToken?.aborted).toBe(false);
  // A caller that passes no cancelTokenInvoker gets a request without a token.
  expect(recordRequest(ugdUserFileApi, (api) => api.getDataList({})).options?.cancelToken).toBeUndefined();
});

it('waits longer for synchronised tables', () => {
  // The limit is in milliseconds, so this is ten minutes.
  expect(recordRequest(syncDataApi, (api) => api.syncTableData('t', {})).options?.timeout).toBe(600_000);
});
