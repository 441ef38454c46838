import { groupApi } from '@/api/groupApi';

import { createUserGroupCache } from './createUserGroupCache';

interface GroupFilter {
  includePersonal?: boolean;
  role?: string;
  status?: string;
}

const cache = createUserGroupCache();
export const {
  findUserGroup: findOwnUserGroup,
  changeUserGroup: changeOwnUserGroup,
  removeUserGroup: removeOwnUserGroup,
} = cache;

/** The circles of the signed-in user; detailed with unread counts and the newest post of each. */
export function useOwnUserGroups(isDetailed: boolean) {
  const { status, userGroups, fetch, fetchSilently } = cache.useCache();
  const send = (filter: GroupFilter) => () =>
    isDetailed ? groupApi.getOwnDetailList(filter) : groupApi.getOwnList(filter);

  return {
    status,
    userGroups,
    fetchUserGroups: ({ force, ...filter }: GroupFilter & { force?: boolean }) => fetch(send(filter), force),
    forceSlientFetch: (filter: GroupFilter) => fetchSilently(send(filter)),
  };
}
