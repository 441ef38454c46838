import type { Component, Ref } from 'vue';
import { computed, ref, shallowRef, watch } from 'vue';
import { useRoute } from 'vue-router';

import { stockApi } from '@/api/stockApi';
import type { StockRecord } from '@/api/types';
import { useLoader } from '@/api/useLoader';
import type { ExchangeType, StockType } from '@/constants';
import { pageEdition } from '@/pages/pageEdition';

import { loadHeaderPanel } from './headerPanels';

/**
 * The one record of a detail screen: header, tabs and buttons hold the same object. It comes together with the header
 * panel, since the tabs would move down for a later one. A page without its content waits for new figures until it has
 * it again.
 */
export function useStockRecord(stockType: StockType, isKept: Readonly<Ref<boolean>>) {
  const { params } = useRoute();
  const stock = ref<StockRecord>();
  const headerPanel = shallowRef<Component>();

  const {
    status,
    answer,
    run: load,
  } = useLoader(async (doRequest) => {
    const { exchange, stockCode, tickerId } = params as { exchange: ExchangeType; stockCode: string; tickerId: string };
    const [record, panel] = await Promise.all([
      doRequest<StockRecord | undefined>(stockApi.getStockByCode(stockType, exchange, stockCode, tickerId)),
      loadHeaderPanel(stockType),
    ]);
    if (!record) throw new Error(`There is no ${stockType} ${stockCode}.${exchange}`);
    return { record, panel };
  });
  watch(
    answer,
    (loaded) => {
      headerPanel.value = loaded?.panel;
      stock.value = loaded?.record;
    },
    { flush: 'sync' },
  );
  const shownEdition = computed<number>((last) => (isKept.value || last === undefined ? pageEdition.value : last));
  watch(shownEdition, load);

  return { stock, headerPanel, status, load };
}
