import { ref, shallowRef } from 'vue';

import { reportFailure } from '@/api/reportFailure';
import { searchApi } from '@/api/searchApi';
import type { StockRecord } from '@/api/types';
import { useRequest } from '@/api/useRequest';
import type { StockType } from '@/constants';

/** Securities by name, pinyin or code: always the answer to the latest keyword. */
export function useStockSearch(stockTypes: readonly StockType[]) {
  const { status, doRequest } = useRequest({ initStatus: 'success' });
  const keyword = ref('');
  const results = shallowRef<StockRecord[]>([]);
  let cancel: (() => void) | undefined;

  async function search(text: string): Promise<void> {
    cancel?.();
    cancel = undefined;
    keyword.value = text;
    // What is typed stays as it is: after a blank another word may follow.
    const wanted = text.trim();
    if (!wanted) {
      results.value = [];
      // What the last search came to is over with it.
      status.value = 'success';
      return;
    }
    const answer = await doRequest<StockRecord[] | undefined>(
      searchApi.search(wanted, { stockTypes }, (newCancel) => (cancel = newCancel)),
    ).catch(reportFailure);
    // Nothing came: the search was cancelled or has failed.
    if (answer && text === keyword.value) results.value = answer;
  }

  function reset(): void {
    void search('');
  }

  return { status, keyword, results, search, reset };
}
