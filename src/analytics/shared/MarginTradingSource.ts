import type { DoRequest } from '@/api/useLoader';
import type { DateFlag } from '@/constants';

import type { MarginRecord } from './marginTradingCharts';
import type { Note } from './Notes.vue';

interface MarginFilter {
  stockIds: number[];
  startDate: Date;
  endDate: Date;
  dateFlag: DateFlag;
}

export interface MarginTradingSource {
  /** What the ids of the canvases hold after the kind of security. */
  canvasName: string;
  notes: readonly Note[];
  /** In place of the charts when nothing was bought or lent. */
  emptyText?: string;
  /** The prices behind the amounts, and the amounts; both oldest first. */
  load: (doRequest: DoRequest, filter: MarginFilter) => Promise<[{ date: Date }[], MarginRecord[]]>;
}
