import { DEFAULT_AVATAR_PATH } from '@/constants';

import type { SampleUser } from './users';
import { findUser } from './users';

export type MemberRole = 'creator' | 'admin' | 'member';

/** Somebody who writes. The first ones are accounts that can sign in. */
export interface Author {
  _id: string;
  name: string;
  avatar: string;
}

/** A circle of users. Every user also has a public and a private one of his own. */
export interface SampleUserGroup {
  _id: string;
  name: string;
  description: string;
  isPublic?: boolean;
  isPrivate?: boolean;
  maxMemberCount: number;
  isApplicable?: boolean;
  isSearchableByPublic?: boolean;
  date: string;
  roles: Record<string, MemberRole>;
}

const NAMES = [
  ...['林知远', '管理员周宁', '沈老板', '新来的许然', '老周看财报', '港股夜猫子', '半导体研究员小顾', '稳稳的股息'],
  ...['江南散户日记与他的二十年投资笔记', 'Ann', '量化练习生', '南山价值派'],
];

export const authors: Author[] = NAMES.map((name, index) => ({
  _id: `u-${index + 1}`,
  name,
  avatar: index % 3 === 2 ? DEFAULT_AVATAR_PATH : '',
}));

export const findAuthor = (id: string): Author | undefined => {
  const user = findUser(({ _id }) => _id === id);
  return authors.find(({ _id }) => _id === id) ?? (user && { _id: user._id, name: user.name, avatar: '' });
};

const withRoles = (creator: number, admins: number[], members: number[]): Record<string, MemberRole> => ({
  ...Object.fromEntries(members.map((id) => [`u-${id}`, 'member' as const])),
  ...Object.fromEntries(admins.map((id) => [`u-${id}`, 'admin' as const])),
  [`u-${creator}`]: 'creator',
});

export const getPublicGroupId = (userId: string): string => `public-${userId}`;

const COMMON = { maxMemberCount: 200, isApplicable: true, date: '2024-03-18T10:20:00+08:00' };

export const userGroups: SampleUserGroup[] = [
  {
    ...COMMON,
    _id: 'g-value',
    name: '价值投资研习社',
    description: '读年报，算估值，慢慢变富。',
    roles: withRoles(1, [5, 8], [2, 6, 9, 10, 12]),
  },
  {
    ...COMMON,
    _id: 'g-chips',
    name: '半导体产业链',
    description: '设备、材料、设计、封测，只聊产业。',
    roles: withRoles(7, [1], [3, 5, 11]),
  },
  { ...COMMON, _id: 'g-banks', name: '银行股观察', description: '息差与不良', roles: withRoles(8, [], [1]) },
  {
    ...COMMON,
    _id: 'g-hk',
    name: '港股打新交流',
    description: '新股招股书一起看',
    isSearchableByPublic: true,
    roles: withRoles(6, [10], [9, 11, 12]),
  },
];

const createPersonalGroup = (kind: string, userId: string): SampleUserGroup => ({
  ...COMMON,
  _id: `${kind}-${userId}`,
  name: `${kind} user group`,
  description: '',
  isPublic: kind === 'public',
  isPrivate: kind === 'private',
  roles: { [userId]: 'creator' },
});

export function findUserGroup(id: unknown): SampleUserGroup | undefined {
  const [, kind, userId] = /^(public|private)-(.+)$/.exec(String(id)) ?? [];
  return kind && userId ? createPersonalGroup(kind, userId) : userGroups.find(({ _id }) => _id === id);
}

export const getRole = ({ roles }: SampleUserGroup, userId: string | undefined): MemberRole | undefined =>
  userId === undefined ? undefined : roles[userId];

export const getOwnUserGroups = ({ _id }: SampleUser, includesPersonal: boolean): SampleUserGroup[] => [
  ...(includesPersonal ? ['public', 'private'].map((kind) => createPersonalGroup(kind, _id)) : []),
  ...userGroups.filter((group) => getRole(group, _id)),
];

export function toUserGroupRecord(group: SampleUserGroup, reader?: SampleUser): Record<string, unknown> {
  const { roles, ...record } = group;
  const members = Object.keys(roles).flatMap((id) => findAuthor(id) ?? []);
  const role = getRole(group, reader?._id);
  return {
    ...record,
    memberCount: members.length,
    avatars: members.slice(0, 9).map(({ avatar }) => avatar || DEFAULT_AVATAR_PATH),
    isInGroup: role !== undefined,
    currentMember: role && { role, status: 'in_group' },
  };
}
