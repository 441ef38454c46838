import type { Ref } from 'vue';

import type { StockMemo, StockRecord } from '@/api/types';
import { useGlobalEvents } from '@/ui/useGlobalEvents';
import { useUserStore } from '@/user/useUserStore';

/** Keeps the record's memo in step with the memo editor and with the memo lists of the tabs. */
export function useStockMemo(stock: Ref<StockRecord | undefined>, showMemoPage: () => void) {
  const userStore = useUserStore();
  const { emitter, on } = useGlobalEvents();

  const isOfStock = ({ stockId }: StockMemo): boolean => stockId === stock.value?._id;

  function onChange(memo: StockMemo): void {
    const record = stock.value;
    if (!record) return;
    const isKnown = record.memo?._id === memo._id;
    const complete = { ...memo, stock: record, user: userStore.user, isMine: true };
    void emitter.emits(isKnown ? 'update-memo-from-container' : 'unshift-memo', complete);
    showMemoPage();
    record.memo = memo;
  }

  /** False when the memo is another security's. */
  function forget({ _id }: StockMemo): boolean {
    const record = stock.value;
    if (!record || record.memo?._id !== _id) return false;
    record.memo = undefined;
    return true;
  }

  function onDelete(memo: StockMemo): void {
    if (forget(memo)) void emitter.emits('delete-memo-from-container', memo);
  }

  function onListUpdate(memo: StockMemo): void {
    if (!stock.value || !isOfStock(memo)) return;
    showMemoPage();
    stock.value.memo = memo;
  }

  on('update-memo-from-list', onListUpdate);
  on('delete-memo-from-list', forget);

  return { onChange, onDelete };
}
