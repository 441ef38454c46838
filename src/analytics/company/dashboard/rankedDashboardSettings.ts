import type { ApiResponse } from '@/api/httpClient';
import type { Fields } from '@/api/requestFields';
import type { PagedList, Paging } from '@/api/types';
import type { Note } from '@/analytics/shared/Notes.vue';
import type { HotMetricsListOptions } from '@/metrics/types';
import type { StorageKind } from '@/platform/storage';
import type { HotMetricsType } from '@/tables/getDrillDownRouteName';
import type { HotMetricsRow } from '@/tables/HotMetricsRow';

type RankedFilter = Fields<'groupIds' | 'market' | 'minDividend' | 'stockBourseType' | 'startDate' | 'endDate'>;

export interface RankedDashboardSettings {
  request: (filter: RankedFilter, paging: Paging) => Promise<ApiResponse<PagedList<HotMetricsRow>>>;
  /** The group of metrics in the columns. */
  group: HotMetricsType;
  metrics?: HotMetricsListOptions;
  /** Codes of the columns that close a group. */
  separators?: readonly string[];
  defaultSortName: string;
  sortStorage?: StorageKind;
  /** Of the table in landscape; the market is the page's label. */
  getTitle: (market: string) => string;
  notes?: readonly Note[];
  /** Choices above the table besides the followed groups: the least dividend, of the shares on this market or in all. */
  minDividend?: 'ofMarket' | 'total';
  /** A board of the exchanges. */
  hasSection?: boolean;
  hasRange?: boolean;
}
