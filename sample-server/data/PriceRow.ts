import type { Day } from './calendar';

/** One trading day of a security: the codes of price metrics with their values, null where there is none. */
export interface PriceRow {
  day: Day;
  [code: string]: number | null;
}
