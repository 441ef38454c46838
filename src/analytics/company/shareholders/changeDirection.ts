import { HOLDING_CHANGE } from '@/constants';

export const CHANGE_DIRECTIONS = ['all', HOLDING_CHANGE.INCREASE, HOLDING_CHANGE.DECREASE] as const;

export type ChangeDirection = (typeof CHANGE_DIRECTIONS)[number];

export const isOfDirection = (changedShares: number, direction: ChangeDirection): boolean =>
  direction === 'all' || (direction === HOLDING_CHANGE.INCREASE ? changedShares > 0 : changedShares < 0);
