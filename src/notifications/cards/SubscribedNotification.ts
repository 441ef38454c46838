import type { InjectionKey } from 'vue';

import type { ApiDate, StockRecord } from '@/api/types';

/** What the server reports about a security, or about the whole market, which has no `stock`. */
export interface SubscribedNotification<Data = object> {
  _id: string;
  modelId: string;
  stock?: StockRecord;
  data: Data & { dataDate?: ApiDate };
  /** The security's trading figures of that day. */
  priceMetrics?: Partial<Record<string, number>>;
  /** The data were corrected after the notification had been sent. */
  dataFixed?: boolean;
  /** The page behind a notification of the system. */
  href?: string;
}

/** Of the card around a value. */
export const cardContext: InjectionKey<{ lang: string; stock?: StockRecord }> = Symbol('notification card');
