import { ref } from 'vue';
import { useRoute } from 'vue-router';

import { stockApi } from '@/api/stockApi';
import type { StockRecord } from '@/api/types';
import { useRequest } from '@/api/useRequest';
import type { ExchangeType, StockType } from '@/constants';

/** The one record of a detail screen: header, tabs and buttons hold the same object. */
export function useStockRecord(stockType: StockType) {
  const { params } = useRoute();
  const { status, doRequest } = useRequest();
  const stock = ref<StockRecord>();

  async function load(): Promise<void> {
    const { exchange, stockCode, tickerId } = params as { exchange: ExchangeType; stockCode: string; tickerId: string };
    stock.value = await doRequest<StockRecord | undefined>(
      stockApi.getStockByCode(stockType, exchange, stockCode, tickerId),
    ).catch(() => undefined);
  }

  return { stock, status, load };
}
