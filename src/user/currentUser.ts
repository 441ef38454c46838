import { readonly, ref } from 'vue';

import type { UserRecord } from '@/api/types';

import { useUserStore } from './useUserStore';

let loaded = Promise.resolve();

const isLoaded = ref(false);
/** Whether the server has said who is signed in, if anybody. */
export const isUserKnown = readonly(isLoaded);

/** Called once at start-up; pages for visitors alone need no user. */
export function loadCurrentUser(): Promise<void> {
  isLoaded.value = false;
  loaded = useUserStore()
    .fetchUserInfo()
    .then(() => void (isLoaded.value = true));
  return loaded;
}

/** The signed-in user, or nobody, once the server has said who that is. */
export async function getCurrentUser(): Promise<UserRecord | undefined> {
  await loaded;
  return useUserStore().user;
}
