import { randomUUID } from 'node:crypto';

import type { SampleUser } from './users';

/** A settings group: followed securities of one kind under a name. */
export interface SampleGroup {
  _id: string;
  userId: string;
  name: string;
  type: string;
  shareType: string;
  parentId?: string;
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
const memos: SampleMemo[] = [];

export function getGroups(user: SampleUser, type?: unknown): SampleGroup[] {
  if (!groups.some(({ userId }) => userId === user._id)) {
    addGroup(user, { name: '自选', type: 'fo_co' });
    addGroup(user, { name: '高股息', type: 'fo_co' });
  }
  return groups.filter((group) => group.userId === user._id && (!type || group.type === type));
}

export function addGroup(
  user: SampleUser,
  input: Partial<SampleGroup> & Pick<SampleGroup, 'name' | 'type'>,
): SampleGroup {
  const group = { shareType: 'private', stockIds: [], ...input, _id: randomUUID(), userId: user._id };
  groups.push(group);
  return group;
}

export function removeGroup(user: SampleUser, groupId: string): void {
  const index = groups.findIndex(({ _id, userId }) => _id === groupId && userId === user._id);
  if (index >= 0) groups.splice(index, 1);
}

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

export function removeMemo(user: SampleUser, memoId: string): void {
  const index = memos.findIndex(({ _id, userId }) => _id === memoId && userId === user._id);
  if (index >= 0) memos.splice(index, 1);
}

export const getVisibleMemos = (user: SampleUser): SampleMemo[] =>
  memos.filter(({ userId, shareType }) => userId === user._id || shareType === 'public');
