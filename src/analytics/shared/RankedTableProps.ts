import type { ApiResponse } from '@/api/httpClient';
import type { Cancellable } from '@/api/requestFields';
import type { PagedList, Paging } from '@/api/types';
import type { AreaCode, StockType } from '@/constants';
import type { StorageKind } from '@/platform/storage';
import type { HotMetricsType } from '@/tables/getDrillDownRouteName';
import type { HotMetricsRow } from '@/tables/HotMetricsRow';
import type { TableMetricField } from '@/tables/TableMetricField';
import type { FilterGroupType, FollowedGroupIds } from '@/user/useStockFollowedFilter';
import type { SortOrder } from '@/utils/SortedListUtil';

export type RankedPaging = Paging & Cancellable;

export interface RankedTableProps {
  /** The page's route name, under which its sort is kept. */
  name: string;
  /** Of the table in landscape. */
  title: string;
  areaCode: AreaCode;
  stockType: StockType;
  /** The follow groups that narrow the table; without them it offers none. */
  groupType?: FilterGroupType;
  /** Asks for one page, with the page's own filters as they are now. */
  request: (
    groupIds: FollowedGroupIds | undefined,
    paging: RankedPaging,
  ) => Promise<ApiResponse<PagedList<HotMetricsRow>>>;
  /** Columns of the security itself. */
  leadingFields?: readonly TableMetricField[];
  /** Columns that can't be sorted. */
  priceFields?: readonly TableMetricField[];
  fields: readonly TableMetricField[];
  /** Codes of the columns that close a group. */
  separators?: readonly string[];
  hotMetricsType?: HotMetricsType;
  defaultSortName: string;
  defaultSortOrder?: SortOrder;
  sortStorage?: StorageKind;
  pageSize?: number;
  /** The first page is all there is to see. */
  hasOnePage?: boolean;
}
