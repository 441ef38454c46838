import { shallowRef } from 'vue';

import { reportFailure } from '@/api/reportFailure';
import type { RequestStatus } from '@/api/useRequest';
import { useRequest } from '@/api/useRequest';

export type DoRequest = ReturnType<typeof useRequest>['doRequest'];

/**
 * The requests of one block of a page, and their newest answer, which stays until there is another. `run` answers
 * nothing when they failed, which the user has then been told, or when it was called again meanwhile.
 */
export function useLoader<T>(load: (doRequest: DoRequest) => Promise<T>) {
  const { doRequest } = useRequest();
  /** Of the newest call alone: an older one that is still under way keeps nobody waiting. */
  const status = shallowRef<RequestStatus>('loading');
  const answer = shallowRef<T>();
  let newest = 0;

  async function run(): Promise<T | undefined> {
    const own = ++newest;
    status.value = 'loading';
    try {
      const next = await load(doRequest);
      if (own !== newest) return undefined;
      answer.value = next;
      status.value = 'success';
      return next;
    } catch (error) {
      if (own !== newest) return undefined;
      status.value = 'fail';
      reportFailure(error);
      return undefined;
    }
  }

  return { status, answer, run };
}
