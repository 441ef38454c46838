import { ref } from 'vue';

import { currentUserHolder } from '@/api/currentUserHolder';
import type { ApiResponse } from '@/api/httpClient';
import { useRequest } from '@/api/useRequest';

import type { UserGroupRecord } from './UserGroupRecord';

type Send = () => Promise<ApiResponse<unknown>>;

const MAX_AGE_MS = 60_000;

/** One list of circles for the whole app. All who use it within a minute share one answer. */
export function createUserGroupCache() {
  const userGroups = ref<UserGroupRecord[]>([]);
  let lastFetchTime: number | undefined;
  let ownerId: string | undefined;

  /** The circles of whoever was signed in before are nobody else's. */
  function checkOwner(): void {
    const { _id } = currentUserHolder.getData();
    if (_id === ownerId) return;
    const isUnowned = ownerId === undefined;
    ownerId = _id;
    // What was asked for before the user was known is his.
    if (isUnowned) return;
    userGroups.value = [];
    lastFetchTime = undefined;
  }

  /** The cache for one caller, with a request status of his own. */
  function useCache() {
    checkOwner();
    const { status, doRequest } = useRequest({ initStatus: 'success' });

    async function fetch(send: Send, isForced = false): Promise<UserGroupRecord[]> {
      checkOwner();
      const isStale = lastFetchTime === undefined || Date.now() - lastFetchTime > MAX_AGE_MS;
      // After a failure a further try always asks.
      if (isForced || isStale || status.value === 'fail') {
        lastFetchTime = Date.now();
        const answer = await doRequest<UserGroupRecord[] | undefined>(send()).catch((error: unknown) => {
          // No other caller takes the empty list for an answer.
          lastFetchTime = undefined;
          throw error;
        });
        userGroups.value = answer ?? userGroups.value;
      }
      return userGroups.value;
    }

    async function fetchSilently(send: Send): Promise<void> {
      const { data } = await send();
      if (!data) return;
      userGroups.value = data as UserGroupRecord[];
      // Nothing is left to try again.
      if (status.value === 'fail') status.value = 'success';
    }

    return { status, userGroups, fetch, fetchSilently };
  }

  const findUserGroup = (groupId: string): UserGroupRecord | undefined =>
    userGroups.value.find(({ _id }) => _id === groupId);

  /** What the user does to a circle shows at once in all lists that hold it. */
  const changeUserGroup = (groupId: string, fields: Partial<UserGroupRecord>): void => {
    Object.assign(findUserGroup(groupId) ?? {}, fields);
  };

  const removeUserGroup = (groupId: string): void => {
    userGroups.value = userGroups.value.filter(({ _id }) => _id !== groupId);
  };

  return { useCache, findUserGroup, changeUserGroup, removeUserGroup };
}
