import type { ComputedRef } from 'vue';
import { computed, shallowRef, watch } from 'vue';

import type { RequestStatus } from '@/api/useRequest';

import { isUserKnown } from './currentUser';
import { useUserStore } from './useUserStore';

/** Whether a list of one's own is nobody's: it failed for a visitor, or its user has signed out. */
export function useNeedsSignIn(getStatus: () => RequestStatus): ComputedRef<boolean> {
  const userStore = useUserStore();
  const isVisitor = computed(() => isUserKnown.value && userStore.fetchUserInfoStatus === 'success' && !userStore.user);

  const hasSignedOut = shallowRef(false);
  watch(
    () => userStore.user,
    (user, previous) => (hasSignedOut.value = Boolean(previous) && !user),
  );
  return computed(() => isVisitor.value && (hasSignedOut.value || getStatus() === 'fail'));
}
