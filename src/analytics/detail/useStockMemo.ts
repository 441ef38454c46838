import type { Ref } from 'vue';

import type { StockMemo, StockRecord } from '@/api/types';
import { useGlobalEvents } from '@/ui/useGlobalEvents';
import { useMemoEvents } from '@/user/useMemoEvents';

/** Keeps the record's memo in step with the memo editor and with all other places that show it. */
export function useStockMemo(stock: Ref<StockRecord | undefined>, showMemoPage: () => void) {
  const { on } = useGlobalEvents();
  const isOfStock = ({ stockId }: StockMemo): boolean => stockId === stock.value?._id;

  function keep(memo: StockMemo): void {
    if (stock.value && isOfStock(memo)) stock.value.memo = memo;
  }

  function forget({ _id }: StockMemo): void {
    if (stock.value?.memo?._id === _id) stock.value.memo = undefined;
  }

  const { tellWritten, tellDeleted } = useMemoEvents(keep, forget);
  on('update-memo-from-list', (memo: StockMemo) => isOfStock(memo) && showMemoPage());

  function onChange(memo: StockMemo): void {
    const record = stock.value;
    if (!record) return;
    tellWritten(memo, record.memo, record);
    showMemoPage();
    record.memo = memo;
  }

  function onDelete(memo: StockMemo): void {
    if (stock.value?.memo?._id !== memo._id) return;
    forget(memo);
    tellDeleted(memo);
  }

  return { onChange, onDelete };
}
