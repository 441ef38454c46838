import type { ApiResponse } from '@/api/httpClient';
import type { Paging, StockRecord } from '@/api/types';
import type { MarketType } from '@/constants';
import type { IndexesType } from '@/posts/model/BasePost';
import type { Option } from '@/ui/Option';
import type { FilterGroupType, FollowedGroupIds } from '@/user/useStockFollowedFilter';

import type { Note } from './Notes.vue';

interface DocumentFeedSettings {
  notes?: readonly Note[];
  /** Follow groups that narrow the feed of a whole market. */
  groupType?: FilterGroupType;
  /** Kinds of documents, "all" among them. */
  typeOptions?: readonly Option<string>[];
  indexesType: IndexesType;
  /** The page of a security that its name opens. */
  stockRouteName?: string;
  hideOperations?: boolean;
  /** Mends an item as the server answers it. */
  prepare?: (row: object) => object;
  request: (filter: { type: string; groupIds: FollowedGroupIds }, paging: Paging) => Promise<ApiResponse<unknown>>;
}

export type CreateDocumentFeed = (page: {
  stock?: StockRecord;
  /** Of the security, or the one whose documents are listed. */
  market?: MarketType;
  /** Which of several kinds of documents the page lists. */
  type?: string;
}) => DocumentFeedSettings;
