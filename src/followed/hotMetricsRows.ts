import { SORT_TYPE } from '@/constants';
import type { HotMetricsRow } from '@/tables/HotMetricsRow';
import { SortedListUtil } from '@/utils/SortedListUtil';

import type { FollowedListSettings } from './useFollowedList';

/** How a list of followed securities with metrics finds and sorts its rows. */
export const HOT_METRICS_ROWS: Pick<FollowedListSettings<HotMetricsRow>, 'getStockId' | 'sortRows'> = {
  getStockId: ({ stock }) => stock._id,
  sortRows: (rows, sortName, sortOrder) =>
    SortedListUtil.sort(rows, {
      sortTypes: [SORT_TYPE.NULL_UNDEFINED_NAN_TO_END],
      iteratees: [sortName === 'followedNum' ? 'stock.followedNum' : sortName],
      orders: [sortOrder],
    }),
};
