import { useGlobalEvents } from '@/ui/useGlobalEvents';

import type { FollowableStock } from './useFollowGroups';

const CHANGED = 'stock:follow-changed';

type FollowListener = (stock: FollowableStock, groupId: string) => void;

/** Keeps a place that shows a followed security or a follow group in step with all others. */
export function useFollowEvents(onChanged: FollowListener): { tellChanged: FollowListener } {
  const { emitter, on } = useGlobalEvents();
  on(CHANGED, onChanged);
  return { tellChanged: (stock, groupId) => void emitter.emits(CHANGED, stock, groupId) };
}
