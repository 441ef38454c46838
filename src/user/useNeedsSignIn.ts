import type { ComputedRef } from 'vue';
import { computed, shallowRef, watch } from 'vue';

import type { RequestStatus } from '@/api/useRequest';

import { useUserStore } from './useUserStore';

/**
 * Whether a list of one's own has nobody to show it to: it failed without a user, or its user has signed out. A
 * `SignInPrompt` takes its place, which waits while nobody knows yet who is signed in. What isn't even asked for without
 * a user has no status.
 */
export function useNeedsSignIn(getStatus?: () => RequestStatus): ComputedRef<boolean> {
  const userStore = useUserStore();
  const hasSignedOut = shallowRef(false);
  watch(
    () => userStore.user,
    (user, previous) => (hasSignedOut.value = Boolean(previous) && !user),
  );
  return computed(() => !userStore.user && (!getStatus || hasSignedOut.value || getStatus() === 'fail'));
}
