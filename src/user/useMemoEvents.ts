import { omit } from 'es-toolkit';

import type { StockMemo, StockSummary } from '@/api/types';
import { useGlobalEvents } from '@/ui/useGlobalEvents';

import { useUserStore } from './useUserStore';

/** Keeps a place that shows the user's own memos in step with the editors of all others. */
export function useMemoEvents(onWritten: (memo: StockMemo) => void, onDeleted: (memo: StockMemo) => void) {
  const userStore = useUserStore();
  const { emitter, on } = useGlobalEvents();
  const takeWritten = (memo: StockMemo) => onWritten(omit(memo, ['stock', 'user', 'isMine']));

  for (const name of ['unshift-memo', 'update-memo-from-container', 'update-memo-from-list']) on(name, takeWritten);
  for (const name of ['delete-memo-from-container', 'delete-memo-from-list']) on(name, onDeleted);

  return {
    tellWritten(memo: StockMemo, previous: StockMemo | undefined, stock: StockSummary | undefined): void {
      const complete = { ...memo, ...(stock && { stock }), user: userStore.user, isMine: true };
      void emitter.emits(previous?._id === memo._id ? 'update-memo-from-container' : 'unshift-memo', complete);
    },
    tellDeleted: (memo: StockMemo) => void emitter.emits('delete-memo-from-container', memo),
  };
}
