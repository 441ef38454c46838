import { groupApi } from '@/api/groupApi';

import { createUserGroupCache } from './createUserGroupCache';

const cache = createUserGroupCache();
export const {
  findUserGroup: findPublicUserGroup,
  changeUserGroup: changePublicUserGroup,
  removeUserGroup: removePublicUserGroup,
} = cache;
const send = () => groupApi.getPublicGroups();

/** The circles that anybody may ask to join. */
export function usePublicUserGroups() {
  const { status, userGroups, fetch, fetchSilently } = cache.useCache();
  return {
    status,
    userGroups,
    fetchUserGroups: (force?: boolean) => fetch(send, force),
    forceSlientFetch: () => fetchSilently(send),
  };
}
