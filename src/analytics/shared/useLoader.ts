import { shallowRef } from 'vue';

import { reportFailure } from '@/api/reportFailure';
import { useRequest } from '@/api/useRequest';

type DoRequest = ReturnType<typeof useRequest>['doRequest'];

/**
 * The requests of one block of a page, and their newest answer, which stays until there is another. `run` answers
 * nothing when they failed, which the user has then been told, or when it was called again meanwhile.
 */
export function useLoader<T>(load: (doRequest: DoRequest) => Promise<T>) {
  const { status, doRequest } = useRequest();
  const answer = shallowRef<T>();
  let newest = 0;

  async function run(): Promise<T | undefined> {
    const own = ++newest;
    try {
      const next = await load(doRequest);
      if (own !== newest) return undefined;
      answer.value = next;
      return next;
    } catch (error) {
      if (own === newest) reportFailure(error);
      return undefined;
    }
  }

  return { status, answer, run };
}
