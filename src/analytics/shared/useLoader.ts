import { reportFailure } from '@/api/reportFailure';
import { useRequest } from '@/api/useRequest';

type DoRequest = ReturnType<typeof useRequest>['doRequest'];

/**
 * The requests of one block of a page. `run` answers nothing when they failed, which the user has then been told, or
 * when it was called again meanwhile: only the newest answer is shown.
 */
export function useLoader<T>(load: (doRequest: DoRequest) => Promise<T>) {
  const { status, doRequest } = useRequest();
  let newest = 0;

  async function run(): Promise<T | undefined> {
    const own = ++newest;
    try {
      const answer = await load(doRequest);
      return own === newest ? answer : undefined;
    } catch (error) {
      if (own === newest) reportFailure(error);
      return undefined;
    }
  }

  return { status, run };
}
