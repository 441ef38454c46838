import { getChosenSecurities } from '../chosen-securities';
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
import type { Routes } from '../http';
import { refuse } from '../http';
import { getPage } from '../paging';
import { forUser } from '../session';

const toGroupRecord = ({ stockIds, ...group }: SampleGroup) => ({ ...group, stocksCount: stockIds.length });

function toMemoRecord(memo: SampleMemo, reader: SampleUser): Record<string, unknown> {
  const security = findSecurity(memo.stockId);
  const author = findAuthor(memo.userId);
  return {
    ...memo,
    stock: security && toStockSummary(security),
    user: author,
    isMine: memo.userId === reader._id,
  };
}

export const userDataRoutes: Routes = {
  'GET ugd/settings-groups': forUser(({ query }, user) => getGroups(user, query).map(toGroupRecord)),

  'POST ugd/settings-groups': forUser(({ body }, user) => toGroupRecord(addGroup(user, body))),

  'PUT ugd/settings-groups/update/{groupId}': forUser(({ params, body }, user) => {
    const group = findGroup(user, params['groupId']);
    return group ? toGroupRecord(Object.assign(group, body)) : refuse(404, 'Group not found.');
  }),

  'PUT ugd/settings-groups/rename': forUser(({ body }, user) => {
    const group = findGroup(user, body._id);
    return group ? toGroupRecord(Object.assign(group, { name: body.name })) : refuse(404, 'Group not found.');
  }),

  'DELETE ugd/settings-groups/{groupId}': forUser(({ params }, user) => {
    removeGroup(user, String(params['groupId']));
    return {};
  }),

  'GET ugd/stock/followed/in-groups': forUser(({ query }, user) => {
    const groups = getGroups(user, { type: query['groupType'] });
    const holdsStock = ({ stockIds }: SampleGroup) => stockIds.includes(Number(query['stockId']));
    return {
      followedGroups: groups.filter(holdsStock).map(toGroupRecord),
      unfollowedGroups: groups.filter((group) => !holdsStock(group)).map(toGroupRecord),
    };
  }),

  'POST ugd/stock/followed/{groupId}': forUser(({ params, body }, user) => {
    const group = findGroup(user, params['groupId']);
    if (!group) return refuse(404, 'Group not found.');
    if (!group.stockIds.includes(body.stockId)) group.stockIds.push(body.stockId);
    return {};
  }),

  'DELETE ugd/stock/followed/{groupId}/{stockId}': forUser(({ params }, user) => {
    const group = findGroup(user, params['groupId']);
    if (!group) return refuse(404, 'Group not found.');
    group.stockIds = group.stockIds.filter((stockId) => stockId !== Number(params['stockId']));
    return {};
  }),

  'GET ugd/stock/followed/followed-grouped-stocks-count': forUser(({ query }, user) =>
    Object.fromEntries(
      getGroups(user, { type: query['groupType'] }).map(({ _id, stockIds }) => [_id, stockIds.length]),
    ),
  ),

  'POST ugd/stock/memo': forUser(({ body }, user) => toMemoRecord(saveMemo(user, body), user)),

  'DELETE ugd/stock/memo/mine/{memoId}': forUser(({ params }, user) => {
    removeMemo(user, String(params['memoId']));
    return {};
  }),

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

  'POST ugd/custom-fs-metrics/list': () => [],
};
