import { watch } from 'vue';

import type { UserRecord } from '@/api/types';

import { accountSheets } from './accountSheets';
import { useUserStore } from './useUserStore';

/** The question who is signed in, as long as it is on its way. */
let asking: Promise<void> | undefined;

function ask(isSilent: boolean): Promise<void> {
  const question = useUserStore()
    .fetchUserInfo(isSilent)
    .then(() => {
      if (asking === question) asking = undefined;
    });
  asking = question;
  return question;
}

/** Called once at start-up; pages for visitors alone need no user. */
export const loadCurrentUser = (): Promise<void> => ask(false);

/** Once the server has said who is signed in, if anybody: without a connection that can take long. */
export async function untilUserIsKnown(): Promise<void> {
  const userStore = useUserStore();
  if (userStore.isKnown) return;
  await new Promise((resolve) => watch(() => userStore.isKnown, resolve, { once: true, flush: 'sync' }));
}

/** Waits for the first answer or failure; after a failure it asks again. */
async function findUser(isSilent: boolean): Promise<void> {
  if (!useUserStore().isKnown) await Promise.race([asking ?? ask(isSilent), untilUserIsKnown()]);
}

/** The signed-in user, or nobody. Fails when the server doesn't say who that is. */
export async function getCurrentUser(): Promise<UserRecord | undefined> {
  const userStore = useUserStore();
  await findUser(true);
  if (!userStore.isKnown) throw new Error('The server has not said who is signed in');
  return userStore.user;
}

/** Whether a tap that only a user may make can go on: a visitor is asked to sign in. */
export async function checkSignedIn(): Promise<boolean> {
  const userStore = useUserStore();
  await findUser(false);
  if (userStore.isVisitor) accountSheets.openSignIn();
  return Boolean(userStore.user);
}
