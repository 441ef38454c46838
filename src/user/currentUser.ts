import { watch } from 'vue';

import type { UserRecord } from '@/api/types';

import { accountSheets } from './accountSheets';
import { useUserStore } from './useUserStore';

let asking = Promise.resolve();
let known: Promise<unknown> = asking;

/** Called once at start-up; pages for visitors alone need no user. */
export function loadCurrentUser(): Promise<void> {
  const userStore = useUserStore();
  known = new Promise((resolve) => watch(() => userStore.isKnown, resolve, { once: true, flush: 'sync' }));
  asking = userStore.fetchUserInfo();
  return asking;
}

/** The signed-in user, or nobody, once the server has said who that is: without a connection that can take long. */
export async function getCurrentUser(): Promise<UserRecord | undefined> {
  await known;
  return useUserStore().user;
}

/** Whether a tap that only a user may make can go on: a visitor is asked to sign in. */
export async function checkSignedIn(): Promise<boolean> {
  const userStore = useUserStore();
  await Promise.race([asking, known]);
  if (!userStore.isKnown) await userStore.fetchUserInfo();
  if (userStore.isVisitor) accountSheets.openSignIn();
  return Boolean(userStore.user);
}
