import { computed, reactive } from 'vue';

import { reportFailure } from '@/api/reportFailure';
import { ugdStoredParamApi } from '@/api/ugdStoredParamApi';
import type { DoRequest } from '@/api/useLoader';
import { STORED_PARAM_TYPE } from '@/constants';
import { getCurrentUser } from '@/user/currentUser';

import type { Benchmark } from './fittingRecords';

interface StoredBenchmark {
  params?: Partial<Benchmark> & { indexId?: number };
}

/**
 * The benchmark that the user sets for a fund. The server keeps it for those who have signed in; a visitor's lives as
 * long as the page.
 */
export function useBenchmark(stockId: number) {
  const type = STORED_PARAM_TYPE.INDEX_FITTING;
  /** As typed: an emptied field has no value. */
  const entry = reactive<Partial<Benchmark>>({ indexWeight: 1, indexFloatingRatio: 0 });
  const benchmark = computed((): Benchmark => ({
    indexWeight: entry.indexWeight ?? 0,
    indexFloatingRatio: entry.indexFloatingRatio ?? 0,
  }));
  /** One after the other, so that the last entry wins. */
  let saves = Promise.resolve();
  let hasTyped = false;

  /** Asks for what is kept for an index; the answer takes it over, unless the user has typed something. */
  async function load(doRequest: DoRequest, selectedId: number): Promise<() => void> {
    if (!(await getCurrentUser())) return () => undefined;
    const stored = await doRequest<StoredBenchmark | undefined>(ugdStoredParamApi.getParam({ type, stockId }));
    const { indexId, indexWeight = 1, indexFloatingRatio = 0 } = stored?.params ?? {};
    return () => {
      if (indexId === selectedId && !hasTyped) Object.assign(entry, { indexWeight, indexFloatingRatio });
    };
  }

  function change(values: Partial<Benchmark>, indexId: number): void {
    Object.assign(entry, values);
    hasTyped = true;
    const params = { ...benchmark.value, indexId };
    saves = saves
      .then(async () => {
        if (await getCurrentUser()) await ugdStoredParamApi.saveParam({ stockId, type, params });
      })
      .catch(reportFailure);
  }

  return { entry, benchmark, load, change };
}
