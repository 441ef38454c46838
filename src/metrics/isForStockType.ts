import type { StockType } from '@/constants';

import type { MetricsDefinition } from './types';

/** An entry without a list applies to every kind of security; an empty list still admits indices and industries. */
export const isForStockType = ({ stockTypes }: MetricsDefinition, type: StockType): boolean =>
  !stockTypes || stockTypes.includes(type) || (!stockTypes.length && type !== 'company');
