import { ref } from 'vue';

import { describeFailure } from '@/api/httpClient';

let lastRefreshId = 0;

/** The time in milliseconds, but never twice the same: a loader restarts on each new value. */
function createRefreshId(): number {
  lastRefreshId = Math.max(Date.now(), lastRefreshId + 1);
  return lastRefreshId;
}

/** The requests of one list: after a restart the answers of earlier ones change nothing. */
export function useListRequests() {
  const loading = ref(false);
  const inited = ref(false);
  const refreshing = ref(false);
  const refreshId = ref(createRefreshId());
  let generation = 0;
  let inFlight: Promise<unknown> | undefined;
  let refreshCount = 0;

  function restart(): void {
    generation++;
    inFlight = undefined;
    loading.value = false;
    refreshing.value = false;
    inited.value = false;
    refreshId.value = createRefreshId();
  }

  /** Drops what is still on its way, for lists that show one page at a time. */
  function supersede(): void {
    generation++;
  }

  /** Answers nothing when the list was restarted meanwhile. A cancelled request is a failure, not an empty page. */
  async function request<P>(send: () => Promise<P | undefined>): Promise<P | undefined> {
    const own = generation;
    loading.value = true;
    const call = send();
    inFlight = call;
    try {
      const page = await call;
      if (own !== generation) return undefined;
      if (!page) throw new Error('The request was cancelled');
      inited.value = true;
      return page;
    } catch (error) {
      if (own !== generation) return undefined;
      console.error(describeFailure(error));
      throw error;
    } finally {
      if (own === generation) {
        loading.value = false;
        inFlight = undefined;
      }
    }
  }

  /** Waits until no request is on its way; false when the list was restarted meanwhile. */
  async function waitForIdle(): Promise<boolean> {
    const own = generation;
    while (inFlight && own === generation) await inFlight.catch(() => undefined);
    return own === generation;
  }

  /** Runs a reload from the first page while the old items stay on screen. */
  async function refresh(reload: () => Promise<unknown>): Promise<void> {
    restart();
    refreshing.value = true;
    const own = ++refreshCount;
    try {
      await reload();
    } finally {
      if (own === refreshCount) refreshing.value = false;
    }
  }

  return { loading, inited, refreshing, refreshId, restart, supersede, request, waitForIdle, refresh };
}
