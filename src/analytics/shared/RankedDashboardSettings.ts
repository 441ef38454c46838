import type { ApiResponse } from '@/api/httpClient';
import type { Fields } from '@/api/requestFields';
import type { PagedList } from '@/api/types';
import type { AreaCode, MarketType } from '@/constants';
import type { QueryField } from '@/pages/useQueryState';
import type { RouteMeta } from '@/router/types';
import type { HotMetricsRow } from '@/tables/HotMetricsRow';
import type { Option } from '@/ui/Option';

import type { Note } from './Notes.vue';
import type { RankedPaging, RankedTableProps } from './RankedTableProps';

/** What a page's place in the navigation says of it. */
export interface RankedPlace {
  /** Its route name. */
  name: string;
  /** Its own label, such as that of its market. */
  label: string;
  meta: RouteMeta;
  market: MarketType;
  areaCode: AreaCode;
}

/** A row of buttons above the table; what is kept under its name may come from a page that offers more. */
export interface RankedChoice extends QueryField<string> {
  options: readonly Option<string>[];
}

type ChoiceName = 'source' | 'level' | 'stockHotMetricsType';

/** A page that is one ranked table: the table, its notes and its choices. */
export interface RankedDashboardSettings extends Omit<RankedTableProps, 'name' | 'request'> {
  notes?: readonly Note[];
  choices?: Partial<Record<ChoiceName, RankedChoice>>;
  request: (
    filter: Fields<'groupIds' | ChoiceName>,
    paging: RankedPaging,
  ) => Promise<ApiResponse<PagedList<HotMetricsRow>>>;
}
