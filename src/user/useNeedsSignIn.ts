import type { ComputedRef } from 'vue';
import { computed, shallowRef } from 'vue';

import type { RequestStatus } from '@/api/useRequest';

import { getCurrentUser } from './currentUser';
import { useUserStore } from './useUserStore';

/** Whether a list failed because nobody is signed in; false as long as the server hasn't said who is. */
export function useNeedsSignIn(getStatus: () => RequestStatus): ComputedRef<boolean> {
  const userStore = useUserStore();
  const isUserKnown = shallowRef(false);
  void getCurrentUser().finally(() => (isUserKnown.value = true));
  return computed(
    () => getStatus() === 'fail' && isUserKnown.value && userStore.fetchUserInfoStatus === 'success' && !userStore.user,
  );
}
