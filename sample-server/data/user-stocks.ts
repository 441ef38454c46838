import { randomUUID } from 'node:crypto';

import { remove } from 'es-toolkit';

import type { AreaCode, StockType } from '@/constants';

import { getToday, toWireDate } from './calendar';
import { securities } from './securities';
import { authors } from './user-groups';
import type { SampleUser } from './users';

/** A settings group: followed securities of one kind under a name. */
export interface SampleGroup {
  _id: string;
  userId: string;
  name: string;
  type: string;
  shareType: string;
  /** The group that it belongs to: settings of a follow group. */
  parentGroupId?: string;
  areaCode?: string;
  /** The columns of a table of companies. */
  settings?: { metricsIds: string[] };
  stockIds: number[];
}

export interface SampleMemo {
  _id: string;
  userId: string;
  stockId: number;
  content: string;
  shareType: string;
  date: string;
}

const groups: SampleGroup[] = [];
const MEMO_TEXTS = [
  '低于25倍市盈率再考虑加仓。',
  '三季报毛利率回升，关注 https://reports.example/q3 里的分部数据。',
  '长期持有，分红再投资。',
  '应收账款增速高于收入，先观察两个季度。',
];

const OTHER_MEMO_TEXTS = [
  '低于25倍市盈率再考虑加仓。',
  '估值分位点到30%以下开始定投，规则见 https://reports.example/plan 。',
  '长期持有，分红再投资。',
  '和同类比较过，先放着观察两个季度。',
];

const HOUR_MS = 3_600_000;
/** Nobody writes at the same time every day. */
const HOURS_BETWEEN = 47.3;

/** Every author wrote on some securities of each kind; every third memo is for himself. */
const memos: SampleMemo[] = securities
  .filter((_, index) => index % 6 === 5)
  .map(({ _id: stockId, stockType }, index) => ({
    _id: `memo-${index}`,
    stockId,
    userId: authors[index % 4]?._id ?? '',
    content: (stockType === 'company' ? MEMO_TEXTS : OTHER_MEMO_TEXTS)[index % MEMO_TEXTS.length] ?? '',
    shareType: index % 3 === 2 ? 'private' : 'public',
    date: new Date(Date.parse(toWireDate(getToday())) - (index * HOURS_BETWEEN + 3) * HOUR_MS).toISOString(),
  }));

/** What the groups of a new user hold; the special securities come first in their lists and stay free for tests. */
const getFirstIds = (stockType: StockType, start: number, count: number, areaCode?: AreaCode): number[] =>
  securities
    .filter((security) => security.stockType === stockType && !security.delistedDay)
    .filter((security) => !areaCode || security.areaCode === areaCode)
    .slice(start, start + count)
    .map(({ _id }) => _id);

/** The columns that everybody finds ready. */
const COMPANY_METRICS = {
  估值: ['pm.sp', 'pm.spc', 'pm.pe_ttm', 'pm.pb', 'pm.dyr', 'pm.mc', 'ps.oi', 'ps.npatoshopc'],
  盈利: ['pm.mc', 'ps.oi', 'ps.npatoshopc', 'm.roe'],
  治理: ['hm.o.a_c', 'hm.o.e_n', 'hm.o.convertibleBondFlag', 'fs_a.auditOpinionType', 'fs_a.accountingFirm'],
};

function createFirstGroups(user: SampleUser): void {
  for (const [name, fields] of Object.entries(COMPANY_METRICS)) {
    const metricsIds = fields.map((field) => `cn.non_financial.${field}`);
    addGroup(user, { type: 'ms_co_grp', name, settings: { metricsIds } });
  }
  if (user.hasNoGroups) return;
  const isFilled = user.hasFollowed;
  const add = (type: string, name: string, stockIds: number[]) =>
    addGroup(user, { type, name, stockIds: isFilled ? stockIds : [] });
  add('fo_co', '自选', getFirstIds('company', 20, 45));
  add('fo_co', '高股息', [...getFirstIds('company', 60, 8), ...getFirstIds('company', 0, 3, 'hk')]);
  const standings = ['pe_ttm', 'pb'].map((code) => `cn.non_financial.pm.${code}.y10.cvpos`);
  addGroup(user, { type: 'ms_co_grp', name: '自定义', settings: { metricsIds: [...standings, '_id:cm-1'] } });
  if (!isFilled) return;
  add('fo_idx', '宽基', getFirstIds('index', 0, 6));
  add('fo_ind', '自选行业', getFirstIds('industry', 0, 8));
  add('fo_fnd', '自选基金', getFirstIds('fund', 0, 12));
  add('fo_bidx', '转债指数', getFirstIds('bond_index', 0, 2));
}

interface GroupFilter {
  type?: unknown;
  parentGroupId?: unknown;
  areaCode?: unknown;
}

/** A user's groups in their order: those of one kind, below another group or below none. */
export function getGroups(user: SampleUser, { type, parentGroupId, areaCode }: GroupFilter = {}): SampleGroup[] {
  if (!groups.some(({ userId }) => userId === user._id)) createFirstGroups(user);
  return groups.filter(
    (group) =>
      group.userId === user._id &&
      (!type || (group.type === type && (!group.parentGroupId || group.parentGroupId === parentGroupId))) &&
      (!areaCode || !group.areaCode || group.areaCode === areaCode),
  );
}

export function addGroup(
  user: SampleUser,
  input: Partial<SampleGroup> & Pick<SampleGroup, 'name' | 'type'>,
): SampleGroup {
  const group = { shareType: 'private', stockIds: [], ...input, _id: randomUUID(), userId: user._id };
  groups.push(group);
  return group;
}

export const removeGroup = (user: SampleUser, groupId: string | undefined): void =>
  void remove(groups, ({ _id, userId }) => _id === groupId && userId === user._id);

export const findGroup = (user: SampleUser, groupId: unknown): SampleGroup | undefined =>
  getGroups(user).find(({ _id }) => _id === groupId);

export function getFollowedState(user: SampleUser, record: Record<string, unknown>): Record<string, unknown> {
  const isFollowed = getGroups(user).some(({ stockIds }) => stockIds.includes(Number(record['_id'])));
  return { isFollowed, followedNum: Number(record['followedNum']) + Number(isFollowed) };
}

export const getMemo = (user: SampleUser, stockId: number): SampleMemo | undefined =>
  memos.find((memo) => memo.userId === user._id && memo.stockId === stockId);

export function saveMemo(user: SampleUser, input: Pick<SampleMemo, 'stockId' | 'content' | 'shareType'>): SampleMemo {
  const known = getMemo(user, input.stockId);
  const date = new Date().toISOString();
  if (known) return Object.assign(known, input, { date });
  const memo = { ...input, _id: randomUUID(), userId: user._id, date };
  memos.unshift(memo);
  return memo;
}

export const removeMemo = (user: SampleUser, memoId: string | undefined): void =>
  void remove(memos, ({ _id, userId }) => _id === memoId && userId === user._id);

export const getVisibleMemos = (user: SampleUser): SampleMemo[] =>
  memos.filter(({ userId, shareType }) => userId === user._id || shareType === 'public');
