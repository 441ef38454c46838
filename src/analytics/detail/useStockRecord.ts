import { ref, watch } from 'vue';
import { useRoute } from 'vue-router';

import { stockApi } from '@/api/stockApi';
import type { StockRecord } from '@/api/types';
import { useLoader } from '@/api/useLoader';
import type { ExchangeType, StockType } from '@/constants';

/** The one record of a detail screen: header, tabs and buttons hold the same object. */
export function useStockRecord(stockType: StockType) {
  const { params } = useRoute();
  const stock = ref<StockRecord>();

  const {
    status,
    answer,
    run: load,
  } = useLoader(async (doRequest) => {
    const { exchange, stockCode, tickerId } = params as { exchange: ExchangeType; stockCode: string; tickerId: string };
    const record = await doRequest<StockRecord | undefined>(
      stockApi.getStockByCode(stockType, exchange, stockCode, tickerId),
    );
    if (!record) throw new Error(`There is no ${stockType} ${stockCode}.${exchange}`);
    return record;
  });
  watch(answer, (record) => (stock.value = record), { flush: 'sync' });

  return { stock, status, load };
}
