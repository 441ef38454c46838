import { groupApi } from '@/api/groupApi';

import { createUserGroupCache } from './createUserGroupCache';

const usePublicCache = createUserGroupCache();
const send = () => groupApi.getPublicGroups();

/** The circles that anybody may ask to join. */
export function usePublicUserGroups() {
  const { status, userGroups, fetch, fetchSilently } = usePublicCache();
  return {
    status,
    userGroups,
    fetchUserGroups: (force?: boolean) => fetch(send, force),
    forceSlientFetch: () => fetchSilently(send),
  };
}
