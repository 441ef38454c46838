import { USER_GROUP_CONSTANTS } from '@/constants';
import { useUserStore } from '@/user/useUserStore';

import type { UserGroupRecord } from './UserGroupRecord';

type Role = NonNullable<UserGroupRecord['currentMember']>['role'];

/**
 * The user's own record says what he may do with the posts of a circle. It was loaded when the app started; without a
 * role he is no longer in the circle.
 */
export function setOwnRole(groupId: string, role?: Role): void {
  const { user } = useUserStore();
  if (!user) return;
  const others = (user.userGroups ?? []).filter(({ _id }) => _id !== groupId);
  user.userGroups = role ? [...others, { _id: groupId, member: { role } }] : others;
}

/** Others may have given the user another role meanwhile, or have removed him. */
export function takeOwnRole({ _id, currentMember }: UserGroupRecord): void {
  if (!currentMember) return;
  const isMember = currentMember.status === USER_GROUP_CONSTANTS.MEMBER_STATUS.IN_GROUP;
  setOwnRole(_id, isMember ? currentMember.role : undefined);
}
