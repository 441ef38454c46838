import { onBeforeUnmount, onMounted, ref, watch } from 'vue';
import { useRoute } from 'vue-router';

import { describeFailure } from '@/api/httpClient';
import { reportFailure } from '@/api/reportFailure';
import { useFreshData } from '@/pages/pageEdition';
import { useGlobalEvents } from '@/ui/useGlobalEvents';
import { useUserStore } from '@/user/useUserStore';

const REFRESH_MS = 60_000;
const ROUTE_NAME = 'profile.center.myUserGroups';

interface GroupList {
  fetch: (force?: boolean) => Promise<unknown>;
  fetchSilently: () => Promise<unknown>;
}

/** Keeps a list of circles up to date while somebody looks at it. */
export function useGroupListRefresh({ fetch, fetchSilently }: GroupList) {
  const isRefreshing = ref(false);
  const route = useRoute();
  const userStore = useUserStore();
  let timer: ReturnType<typeof setInterval> | undefined;

  const load = () => fetch().catch(reportFailure);
  /** Nobody waits for it, also without a connection. A visitor would be asked to sign in each time. */
  const loadSilently = async (): Promise<void> => {
    if (userStore.user) await fetchSilently().catch((error: unknown) => console.error(describeFailure(error)));
  };

  async function refresh(): Promise<void> {
    isRefreshing.value = true;
    await fetch(true).catch(reportFailure);
    isRefreshing.value = false;
  }

  onMounted(() => {
    void load();
    timer = setInterval(() => {
      if (route.name === ROUTE_NAME && document.visibilityState === 'visible') void loadSilently();
    }, REFRESH_MS);
  });
  onBeforeUnmount(() => clearInterval(timer));
  useFreshData(() => userStore.user && refresh());
  // On the way back from a circle it may have got a newer post.
  watch(
    () => route.name,
    (name) => name === ROUTE_NAME && loadSilently(),
  );
  const { on } = useGlobalEvents();
  // What was just published is the newest of its circle. An answer would keep the other lists waiting.
  for (const event of ['post-list:update-post', 'my-user-groups:refresh']) on(event, () => void loadSilently());

  return { isRefreshing, load, loadSilently, refresh };
}
