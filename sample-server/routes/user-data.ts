import { getChosenSecurities } from '../chosen-securities';
import { findCustomMetrics } from '../data/custom-metrics';
import { findSecurity } from '../data/securities';
import { toStockSummary } from '../data/stock-records';
import type { SampleGroup, SampleMemo } from '../data/user-stocks';
import {
  addGroup,
  findGroup,
  getGroups,
  getVisibleMemos,
  removeGroup,
  removeMemo,
  saveMemo,
} from '../data/user-stocks';
import type { SampleUser } from '../data/users';
import { findAuthor } from '../data/user-groups';
import type { Handler, Routes, SampleRequest } from '../http';
import { refuse } from '../http';
import { getPage } from '../paging';
import { forUser } from '../session';

const toGroupRecord = ({ stockIds, ...group }: SampleGroup) => ({ ...group, stocksCount: stockIds.length });

function toMemoRecord(memo: SampleMemo, reader: SampleUser): Record<string, unknown> {
  const security = findSecurity(memo.stockId);
  return {
    ...memo,
    stock: security && toStockSummary(security),
    user: findAuthor(memo.userId),
    isMine: memo.userId === reader._id,
  };
}

/** Answers about one of the user's groups, which the path or the body names. */
const forGroup = (answer: (group: SampleGroup, request: SampleRequest) => unknown): Handler =>
  forUser((request, user) => {
    const group = findGroup(user, request.params['groupId'] ?? request.body._id);
    return group ? answer(group, request) : refuse(404, 'Group not found.');
  });

export const userDataRoutes: Routes = {
  'GET ugd/settings-groups': forUser(({ query }, user) => getGroups(user, query).map(toGroupRecord)),

  'POST ugd/settings-groups': forUser(({ body }, user) => toGroupRecord(addGroup(user, body))),

  'PUT ugd/settings-groups/update/{groupId}': forGroup((group, { body }) => toGroupRecord(Object.assign(group, body))),

  'PUT ugd/settings-groups/rename': forGroup((group, { body }) =>
    toGroupRecord(Object.assign(group, { name: body.name })),
  ),

  'DELETE ugd/settings-groups/{groupId}': forUser(({ params }, user) => removeGroup(user, params['groupId'])),

  'GET ugd/stock/followed/in-groups': forUser(({ query }, user) => {
    const groups = getGroups(user, { type: query['groupType'] });
    const holdsStock = ({ stockIds }: SampleGroup) => stockIds.includes(Number(query['stockId']));
    return {
      followedGroups: groups.filter(holdsStock).map(toGroupRecord),
      unfollowedGroups: groups.filter((group) => !holdsStock(group)).map(toGroupRecord),
    };
  }),

  'POST ugd/stock/followed/{groupId}': forGroup((group, { body }) => {
    if (!group.stockIds.includes(body.stockId)) group.stockIds.push(body.stockId);
  }),

  'PUT ugd/stock/followed/{groupId}/stock-orders': forGroup((group, { body }) => {
    const orders = body.stockOrders as { stockId: number; index: number }[];
    group.stockIds = orders.sort((a, b) => a.index - b.index).map(({ stockId }) => stockId);
  }),

  'POST ugd/stock/followed/{groupId}/batch-unfollow': forGroup((group, { body }) => {
    group.stockIds = group.stockIds.filter((id) => !(body.stockIds as number[]).includes(id));
  }),

  'DELETE ugd/stock/followed/{groupId}/{stockId}': forGroup((group, { params }) => {
    group.stockIds = group.stockIds.filter((stockId) => stockId !== Number(params['stockId']));
  }),

  'GET ugd/stock/followed/followed-grouped-stocks-count': forUser(({ query }, user) =>
    Object.fromEntries(
      getGroups(user, { type: query['groupType'] }).map(({ _id, stockIds }) => [_id, stockIds.length]),
    ),
  ),

  'POST ugd/stock/memo': forUser(({ body }, user) => toMemoRecord(saveMemo(user, body), user)),

  'DELETE ugd/stock/memo/mine/{memoId}': forUser(({ params }, user) => removeMemo(user, params['memoId'])),

  'POST ugd/stock/memo/list': forUser(({ body }, user) => {
    const ids = body.stockType && getChosenSecurities(body.stockType, body, user).map(({ _id }) => _id);
    const memos = getVisibleMemos(user).filter(
      ({ stockId }) =>
        (!body.stockIds || body.stockIds.includes(stockId)) &&
        (!body.market || findSecurity(stockId)?.market === body.market) &&
        (!ids || ids.includes(stockId)),
    );
    const page = getPage(memos, body);
    return { ...page, list: page.list.map((memo) => toMemoRecord(memo, user)) };
  }),

  'POST ugd/custom-fs-metrics/list': ({ body }) => body._ids.flatMap((id: string) => findCustomMetrics(id) ?? []),
};
