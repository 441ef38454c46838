import { computed, shallowRef } from 'vue';

import { reportFailure } from '@/api/reportFailure';
import { useRequest } from '@/api/useRequest';

export type DoRequest = ReturnType<typeof useRequest>['doRequest'];

const startRequest = () => useRequest({ changeStatusAfterAllSettled: true });

/**
 * The requests of one block of a page, and their newest answer, which stays until there is another. `run` answers
 * nothing when they failed, which the user has then been told, or when it was called again meanwhile.
 */
export function useLoader<T>(load: (doRequest: DoRequest) => Promise<T>) {
  /** An older one that is still under way keeps nobody waiting. */
  const newest = shallowRef(startRequest());
  const status = computed(() => newest.value.status.value);
  const answer = shallowRef<T>();

  async function run(): Promise<T | undefined> {
    const request = (newest.value = startRequest());
    try {
      const next = await load(request.doRequest);
      if (request !== newest.value) return undefined;
      answer.value = next;
      request.allDone();
      return next;
    } catch (error) {
      if (request !== newest.value) return undefined;
      request.status.value = 'fail';
      reportFailure(error);
      return undefined;
    }
  }

  return { status, answer, run };
}
