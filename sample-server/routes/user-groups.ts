import { pull } from 'es-toolkit';

import { tellMembers } from '../data/circle-news';
import { filterPosts } from '../data/posts';
import type { MemberRole, SampleUserGroup } from '../data/user-groups';
import {
  createUserGroup,
  findAuthor,
  findUserGroup,
  getLastRead,
  getOwnUserGroups,
  getRole,
  mayRead,
  toUserGroupRecord,
  userGroups,
} from '../data/user-groups';
import type { SampleUser } from '../data/users';
import type { Handler, Reply, Routes, SampleRequest } from '../http';
import { refuse } from '../http';
import { forUser } from '../session';

/** Memberships are numbered by their users. */
const toMemberId = (userId: string): string => `m-${userId}`;
const toUserId = (memberId: unknown): string => String(memberId).replace(/^m-/, '');

const JOINED = '2026-11-20T09:30:00+08:00';

/** What those who lead a circle have noted about its members. */
const MEMOS: Partial<Record<string, string>> = { 'u-6': '熟悉港股' };

const toMemberRecord = (group: SampleUserGroup, userId: string, role: MemberRole, status = 'in_group') => ({
  _id: toMemberId(userId),
  role,
  status,
  memo: MEMOS[userId],
  user: { ...findAuthor(userId), uniqueName: userId },
  date: group.date > JOINED ? group.date : JOINED,
});

const getMembers = (group: SampleUserGroup, status: unknown) =>
  status === 'apply'
    ? (group.applicants ?? []).map((id) => toMemberRecord(group, id, 'member', 'apply'))
    : Object.entries(group.roles).map(([id, role]) => toMemberRecord(group, id, role));

/** Answers only who has one of the roles in the circle. */
const forRoles = (
  roles: MemberRole[],
  answer: (group: SampleUserGroup, request: SampleRequest, user: SampleUser) => unknown,
): Handler =>
  forUser((request, user) => {
    const group = findUserGroup(request.params['id'] ?? request.body.groupId);
    if (!group) return refuse(404, 'User group not found.');
    const role = getRole(group, user._id);
    return role && roles.includes(role) ? answer(group, request, user) : refuse(403, 'You have no right to do that.');
  });

const forAdmins = (answer: Parameters<typeof forRoles>[1]) => forRoles(['creator', 'admin'], answer);

const dropApplicant = (group: SampleUserGroup, userId: string): void => {
  group.applicants = group.applicants?.filter((id) => id !== userId);
};

/** Answers a refusal, or nothing once the user is in the circle. */
function join(group: SampleUserGroup, userId: string): Reply | undefined {
  if (Object.keys(group.roles).length >= group.maxMemberCount) return refuse(400, 'The user group is full.');
  group.roles[userId] = 'member';
  dropApplicant(group, userId);
  return undefined;
}

function changeRole(group: SampleUserGroup, userId: string, role: MemberRole, leader: SampleUser): void {
  if (getRole(group, userId) === role) return;
  group.roles[userId] = role;
  tellMembers(role === 'admin' ? 'promoted' : 'demoted', group, leader._id, [userId]);
}

const DAY_MS = 86_400_000;

function toDetailedRecord(group: SampleUserGroup, user: SampleUser): object {
  const posts = filterPosts(
    ({ userGroupId, type, status }) => userGroupId === group._id && type !== 'comment' && status === 'published',
  ).sort((a, b) => b.publishDate.localeCompare(a.publishDate));
  const [latest] = posts;
  const since = getLastRead(user, group._id) ?? new Date(Date.now() - 2 * DAY_MS).toISOString();
  return {
    ...toUserGroupRecord(group, user),
    newMsgCount: posts.filter(({ userId, publishDate }) => userId !== user._id && publishDate > since).length,
    latestPost: latest && {
      user: findAuthor(latest.userId),
      brief: latest.brief || latest.title,
      publishDate: latest.publishDate,
    },
  };
}

export const userGroupRoutes: Routes = {
  'GET user-group/groups/own-list': forUser(({ query }, user) =>
    getOwnUserGroups(user, query['includePersonal'] === 'true').map((group) => toUserGroupRecord(group, user)),
  ),

  'GET user-group/groups/own-detail-list': forUser(({ query }, user) =>
    getOwnUserGroups(user, query['includePersonal'] === 'true').map((group) => toDetailedRecord(group, user)),
  ),

  'POST user-group/groups/public-groups': forUser((_, user) =>
    userGroups.filter(({ isSearchableByPublic }) => isSearchableByPublic).map((group) => toDetailedRecord(group, user)),
  ),

  'GET user-group/groups/{id}': forUser(({ params }, user) => {
    const group = findUserGroup(params['id']);
    return group && mayRead(group, user._id)
      ? { group: toUserGroupRecord(group, user) }
      : refuse(404, 'User group not found.');
  }),

  'POST user-group/groups': forUser(({ body }, user) => toUserGroupRecord(createUserGroup(body, user), user)),

  'PUT user-group/groups/{id}': forRoles(['creator'], (group, { body }, user) =>
    toUserGroupRecord(Object.assign(group, body), user),
  ),

  'DELETE user-group/groups/{id}': forRoles(['creator'], (group) => {
    pull(userGroups, [group]);
  }),

  'GET user-group/groups/{id}/apply/{token}': forUser(({ params }, user) => {
    const group = findUserGroup(params['id']);
    if (!group || params['token'] !== `apply-${group._id}`) return refuse(400, 'The application link is invalid.');
    const { applicants = [] } = group;
    if (getRole(group, user._id) || applicants.includes(user._id)) return {};
    group.applicants = [...applicants, user._id];
    tellMembers('applied', group, user._id);
  }),

  'POST user-group/members/invite': forAdmins(({ _id }, _, user) => ({
    // Who invited is told when somebody comes.
    token: `${_id}.${user._id}`,
    applicationToken: `apply-${_id}`,
    expireDate: new Date(Date.now() + 2 * DAY_MS).toISOString(),
  })),

  'POST user-group/members/accept': forUser(({ body }, user) => {
    const [groupId, inviterId = ''] = String(body.token).split('.');
    const group = findUserGroup(groupId);
    if (!group || !getRole(group, inviterId)) return refuse(400, 'The invitation is invalid.');
    if (getRole(group, user._id)) return {};
    const refusal = join(group, user._id);
    if (!refusal) tellMembers('accepted', group, user._id, [inviterId]);
    return refusal ?? {};
  }),

  'POST user-group/members': forUser(({ body }, user) => {
    const group = findUserGroup(body.groupId);
    if (!group || !mayRead(group, user._id)) return refuse(404, 'User group not found.');
    const { roles, keyword = '' } = body;
    return getMembers(group, body.status).filter(
      ({ role, user }) => (!roles?.length || roles.includes(role)) && user.name?.includes(keyword),
    );
  }),

  'POST user-group/members/revoke': forAdmins((group, { body }, leader) => {
    const userIds: string[] = body.memberIds.map(toUserId);
    for (const userId of userIds) delete group.roles[userId];
    tellMembers('removed', group, leader._id, userIds);
  }),

  'POST user-group/members/update': forAdmins((group, { body }, leader) => {
    const userId = toUserId(body.memberId);
    // Another administrator may have decided already.
    if (!group.applicants?.includes(userId)) return {};
    const isApproved = body.status === 'in_group';
    const refusal = isApproved ? join(group, userId) : dropApplicant(group, userId);
    if (!refusal) tellMembers(isApproved ? 'approved' : 'rejected', group, leader._id, [userId]);
    return refusal ?? {};
  }),

  'POST user-group/members/set-admin': forRoles(['creator'], (group, { body }, user) => {
    for (const id of body.memberIds) changeRole(group, toUserId(id), 'admin', user);
  }),

  'POST user-group/members/role': forRoles(['creator'], (group, { body }, user) =>
    changeRole(group, toUserId(body.memberId), body.role, user),
  ),

  'POST user-group/members/quit': forRoles(['creator', 'admin', 'member'], (group, _, user) => {
    if (getRole(group, user._id) === 'creator') return refuse(400, 'The creator of a user group can only dissolve it.');
    delete group.roles[user._id];
    tellMembers('left', group, user._id);
  }),

  'POST user-group/members/same-group': forUser(({ body }, user) => {
    const own = getOwnUserGroups(user, false);
    const asked = own.filter(({ _id }) => body.userGroupIds?.includes(_id));
    const ids = new Set((asked.length ? asked : own).flatMap(({ roles }) => Object.keys(roles)));
    ids.delete(user._id);
    return [...ids].map((id) => ({
      _id: toMemberId(id),
      role: 'member',
      user: { ...findAuthor(id), uniqueName: id, phoneNumber: `1390000${id.slice(2).padStart(4, '0')}` },
    }));
  }),
};
