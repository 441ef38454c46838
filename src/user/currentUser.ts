import type { UserRecord } from '@/api/types';

import { useUserStore } from './useUserStore';

let loaded = Promise.resolve();

/** Called once at start-up; pages for visitors alone need no user. */
export function loadCurrentUser(): Promise<void> {
  loaded = useUserStore().fetchUserInfo();
  return loaded;
}

/** The signed-in user, or nobody, once the server has said who that is. */
export async function getCurrentUser(): Promise<UserRecord | undefined> {
  await loaded;
  return useUserStore().user;
}
