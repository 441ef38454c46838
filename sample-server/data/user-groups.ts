import { randomUUID } from 'node:crypto';

import { DEFAULT_AVATAR_PATH } from '@/constants';

import type { SampleUser } from './users';
import { findUser, users } from './users';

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
  /** Who wants to join. */
  applicants?: string[];
  invitationHtml?: string;
}

const NAMES = [
  ...users.filter(({ phoneNumber }) => phoneNumber).map(({ name }) => name),
  ...['老周看财报', '港股夜猫子', '半导体研究员小顾', '稳稳的股息'],
  ...['江南散户日记与他的二十年投资笔记', 'Ann', '量化练习生', '南山价值派'],
];

export const authors: Author[] = NAMES.map((name, index) => ({
  _id: `u-${index + 1}`,
  name,
  avatar: index % 3 === 2 ? DEFAULT_AVATAR_PATH : '',
}));

const FAMILY_NAMES = '赵钱孙李周吴郑王冯陈褚卫蒋沈韩杨';
const HABITS = ['定投', '读年报', '看盘', '复盘', '拿分红'];

const FIRST_READER = 101;

/** Those who only read, as many as needed. */
const createReader = (number: number): Author => ({
  _id: `u-${number}`,
  name: `${FAMILY_NAMES[number % FAMILY_NAMES.length]}先生${HABITS[number % HABITS.length]}`,
  avatar: '',
});

const getReaderNumbers = (count: number): number[] => Array.from({ length: count }, (_, index) => FIRST_READER + index);

export const findAuthor = (id: string): Author | undefined => {
  const author = authors.find(({ _id }) => _id === id);
  if (author) return author;
  const user = findUser(({ _id }) => _id === id);
  if (user) return { _id: user._id, name: user.name, avatar: '' };
  const number = Number(id.replace(/^u-/, ''));
  return number >= FIRST_READER ? createReader(number) : undefined;
};

const withRoles = (creator: number, admins: number[], members: number[]): Record<string, MemberRole> => ({
  [`u-${creator}`]: 'creator',
  ...Object.fromEntries(admins.map((id) => [`u-${id}`, 'admin' as const])),
  ...Object.fromEntries(members.map((id) => [`u-${id}`, 'member' as const])),
});

export const getPublicGroupId = (userId: string): string => `public-${userId}`;

const COMMON = { maxMemberCount: 200, isApplicable: true, date: '2024-03-18T10:20:00+08:00' };

export const userGroups: SampleUserGroup[] = [
  {
    ...COMMON,
    _id: 'g-value',
    name: '价值投资研习社',
    description: '读年报，算估值，慢慢变富。',
    roles: withRoles(1, [5, 8, 9, 10, 12], [2, 6, ...getReaderNumbers(40)]),
    applicants: ['u-3', 'u-145', 'u-146'],
  },
  {
    ...COMMON,
    _id: 'g-chips',
    name: '半导体产业链',
    description: '设备、材料、设计、封测，只聊产业。',
    maxMemberCount: 5,
    applicants: ['u-6'],
    roles: withRoles(7, [1], [3, 5, 11]),
  },
  { ...COMMON, _id: 'g-banks', name: '银行股观察', description: '息差与不良', roles: withRoles(8, [], [1]) },
  {
    ...COMMON,
    _id: 'g-hk',
    name: '港股打新交流',
    description: '新股招股书一起看',
    isSearchableByPublic: true,
    invitationHtml: '<p>欢迎港股投资者<script>alert(1)</script>，请先阅读圈规。</p><img src="x" onerror="alert(1)">',
    roles: withRoles(6, [10], [9, 11, 12]),
  },
  {
    ...COMMON,
    _id: 'g-bonds',
    name: '<b>可转债</b>套利',
    description: '下修、强赎与回售',
    isSearchableByPublic: true,
    applicants: ['u-1'],
    roles: withRoles(10, [], [4]),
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

/** Its creator and administrators. */
export const getLeaders = ({ roles }: SampleUserGroup): string[] =>
  Object.keys(roles).filter((userId) => roles[userId] !== 'member');

/** Circles that everybody finds show a preview; all others but the public ones are for their members. */
export const mayRead = (group: SampleUserGroup, userId: string | undefined): boolean =>
  Boolean(group.isPublic || group.isSearchableByPublic || getRole(group, userId));

export const isPreviewed = (group: SampleUserGroup, userId: string | undefined): boolean =>
  !group.isPublic && !getRole(group, userId) && mayRead(group, userId);

export const getOwnUserGroups = ({ _id }: SampleUser, includesPersonal: boolean): SampleUserGroup[] => [
  ...(includesPersonal ? ['public', 'private'].map((kind) => createPersonalGroup(kind, _id)) : []),
  ...userGroups.filter((group) => getRole(group, _id)),
];

export const createUserGroup = (
  input: Pick<SampleUserGroup, 'name' | 'description' | 'maxMemberCount'>,
  { _id }: SampleUser,
): SampleUserGroup => {
  const group = {
    ...COMMON,
    ...input,
    _id: randomUUID(),
    date: new Date().toISOString(),
    roles: { [_id]: 'creator' as const },
  };
  userGroups.push(group);
  return group;
};

const MAX_AVATARS = 9;

export function toUserGroupRecord(group: SampleUserGroup, reader?: SampleUser): Record<string, unknown> {
  const { roles, applicants = [], ...record } = group;
  const members = Object.keys(roles).flatMap((id) => findAuthor(id) ?? []);
  const role = getRole(group, reader?._id);
  const hasApplied = applicants.includes(reader?._id ?? '');
  return {
    ...record,
    memberCount: members.length,
    avatars: members.slice(0, MAX_AVATARS).map(({ avatar }) => avatar || DEFAULT_AVATAR_PATH),
    isInGroup: role !== undefined,
    applicationToken: `apply-${group._id}`,
    ...((role === 'creator' || role === 'admin') && { applyCount: applicants.length }),
    currentMember: role ? { role, status: 'in_group' } : hasApplied ? { role: 'member', status: 'apply' } : undefined,
  };
}

/** When each user last opened a circle. */
const lastReads = new Map<string, string>();

export const getLastRead = (user: SampleUser, groupId: string): string | undefined =>
  lastReads.get(`${user._id} ${groupId}`);

export const noteRead = (user: SampleUser, groupId: string): unknown =>
  lastReads.set(`${user._id} ${groupId}`, new Date().toISOString());
