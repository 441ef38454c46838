/*
 * Manages user groups and their members, from finding, applying to and editing groups to inviting
 * members, changing their roles and removing them. Requests that act on one group carry its id in
 * the path, while member requests are posts under user-group/members with their ids in the body,
 * except for the two force calls. Where a method takes a set of fields, it copies named keys only,
 * so extra keys in the caller's object are not sent.
 */
import { pick } from 'es-toolkit';

import { ApiBase, segment } from './ApiBase';
import type { Fields, Id } from './requestFields';
import type { Paging } from './types';

export class GroupApi extends ApiBase {
  getGroupById<T = unknown>(groupId: Id) {
    return this.client.get<T>(`user-group/groups/${segment(groupId)}`);
  }

  getOwnGroupById<T = unknown>(groupId: Id) {
    return this.client.get<T>(`user-group/groups/own/${segment(groupId)}`);
  }

  getPublicGroups<T = unknown>() {
    return this.client.post<T>('user-group/groups/public-groups');
  }

  /**
   * Applying is a get with both the group id and the token in the path; acceptInvitation posts its
   * token in the body instead.
   */
  applyGroup<T = unknown>(groupId: Id, token: string) {
    return this.client.get<T>(`user-group/groups/${segment(groupId)}/apply/${segment(token)}`);
  }

  getOwnList = this.gets('user-group/groups/own-list', ['role', 'status', 'includePersonal']);
  getOwnDetailList = this.gets('user-group/groups/own-detail-list', ['role', 'status', 'includePersonal']);
  createGroup = this.posts('user-group/groups', ['name', 'isApplicable', 'description', 'maxMemberCount']);

  /**
   * The picked fields are themselves the body, without a wrapper. A field the caller omits is not
   * sent, so { name: 'A' } alone gives a body with just name.
   */
  modifyGroup<T = unknown>(groupId: Id, fields: Fields<'name' | 'isApplicable' | 'description' | 'maxMemberCount'>) {
    return this.client.put<T>(
      `user-group/groups/${segment(groupId)}`,
      pick(fields, ['name', 'isApplicable', 'description', 'maxMemberCount']),
    );
  }

  toggleGroupApplicable<T = unknown>(groupId: Id, isApplicable: boolean) {
    return this.client.put<T>(`user-group/groups/${segment(groupId)}/applicable`, { isApplicable });
  }

  deleteOwnGroup<T = unknown>(groupId: Id) {
    return this.client.delete<T>(`user-group/groups/${segment(groupId)}`);
  }

  /**
   * The second argument may be left out, and userGroupIds is then undefined.
   */
  getSameGroupMembersList<T = unknown>(keyword: string, { userGroupIds }: Fields<'userGroupIds'> = {}) {
    return this.client.post<T>('user-group/members/same-group', { keyword, userGroupIds });
  }

  /**
   * byAdmin is split off so that its default of false is sent when the caller says nothing. Only
   * the page keys of the paging are used; sort keys are dropped.
   */
  getGroupMembers<T = unknown>(
    { byAdmin = false, ...filter }: Fields<'groupId' | 'status' | 'roles' | 'keyword' | 'userId' | 'byAdmin'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('user-group/members', {
      ...pick(filter, ['groupId', 'status', 'roles', 'keyword', 'userId']),
      byAdmin,
      ...pick(paging, ['pageIndex', 'pageSize']),
    });
  }

  inviteMember<T = unknown>(groupId: Id) {
    return this.client.post<T>('user-group/members/invite', { groupId });
  }

  revokeMembers<T = unknown>(groupId: Id, memberIds: Id[]) {
    return this.client.post<T>('user-group/members/revoke', { memberIds, groupId });
  }

  /**
   * Sets the role of one member; setGroupAdministrators takes a list of members and no role,
   * because its path already implies it.
   */
  updateMemberRole<T = unknown>(groupId: Id, memberId: Id, role: string) {
    return this.client.post<T>('user-group/members/role', { memberId, groupId, role });
  }

  setGroupAdministrators<T = unknown>(groupId: Id, memberIds: Id[]) {
    return this.client.post<T>('user-group/members/set-admin', { memberIds, groupId });
  }

  /**
   * The pick admits status and memo alone, so a memberId or groupId inside fields can't overwrite
   * the ids given as arguments.
   */
  updateMember<T = unknown>(groupId: Id, memberId: Id, fields: Fields<'status' | 'memo'>) {
    return this.client.post<T>('user-group/members/update', { memberId, groupId, ...pick(fields, ['status', 'memo']) });
  }

  /**
   * Sends memo but no status, and goes to a different path from updateMember.
   */
  updateMemberById<T = unknown>(groupId: Id, memberId: Id, { memo }: Fields<'memo'>) {
    return this.client.post<T>('user-group/members/update-by-id', { memberId, groupId, memo });
  }

  acceptInvitation<T = unknown>(token: string) {
    return this.client.post<T>('user-group/members/accept', { token });
  }

  quitGroup<T = unknown>(groupId: Id) {
    return this.client.post<T>('user-group/members/quit', { groupId });
  }

  /**
   * As a get it has no body, so filter and paging are merged under params.
   */
  getList<T = unknown>(filter: Fields<'groupId' | 'name' | 'userId' | 'status' | 'isApplicable'>, paging: Paging = {}) {
    return this.client.get<T>('user-group/groups/all-list', {
      params: {
        ...pick(filter, ['groupId', 'name', 'userId', 'status', 'isApplicable']),
        ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
      },
    });
  }

  frozeGroup<T = unknown>(groupId: Id) {
    return this.client.put<T>(`user-group/groups/${segment(groupId)}/froze`);
  }

  normalizeGroup<T = unknown>(groupId: Id) {
    return this.client.put<T>(`user-group/groups/${segment(groupId)}/normal`);
  }

  /**
   * The action becomes the last path segment: group 7 with action 'x' gives user-group/groups/7/x.
   * Without that segment the request would be the one deleteOwnGroup sends.
   */
  deleteGroup<T = unknown>(groupId: Id, action: string) {
    return this.client.delete<T>(`user-group/groups/${segment(groupId)}/${segment(action)}`);
  }

  /**
   * Differs from modifyGroup in its fields as well as its path: name is not picked, so it is not
   * sent, while isSearchableByPublic and invitationHtml are.
   */
  updateGroupByAdmin<T = unknown>(
    groupId: Id,
    fields: Fields<'maxMemberCount' | 'description' | 'isApplicable' | 'isSearchableByPublic' | 'invitationHtml'>,
  ) {
    return this.client.put<T>(
      `user-group/groups/${segment(groupId)}/admin-update`,
      pick(fields, ['maxMemberCount', 'description', 'isApplicable', 'isSearchableByPublic', 'invitationHtml']),
    );
  }

  /**
   * Sends a lone id in the path and no body, whereas quitGroup posts a groupId.
   */
  forceQuitGroup<T = unknown>(id: Id) {
    return this.client.post<T>(`user-group/members/force-quit/${segment(id)}`);
  }

  forceBackGroup<T = unknown>(id: Id) {
    return this.client.post<T>(`user-group/members/force-back/${segment(id)}`);
  }
}

export const groupApi = new GroupApi();
