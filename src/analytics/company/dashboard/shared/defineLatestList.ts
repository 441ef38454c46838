import type { VNode } from 'vue';

import { defineDataPage } from '@/analytics/shared/defineDataPage';
import { FROM_MAINLAND_EXCHANGES, updatedDaily } from '@/analytics/shared/sourceNotes';
import type { ApiResponse } from '@/api/httpClient';
import type { Fields } from '@/api/requestFields';
import type { PagedList, Paging } from '@/api/types';

import LatestList from './LatestList.vue';

interface LatestListSettings<T> {
  requestPage: (
    filter: Fields<'groupIds' | 'market' | 'startDate' | 'endDate'>,
    paging: Paging,
  ) => Promise<ApiResponse<PagedList<T>>>;
  /** Works on the rows of each page that arrives. */
  prepare?: (rows: T[]) => T[];
  cards: (rows: readonly T[]) => VNode;
}

/** What the mainland exchanges have lately told of one kind of event. */
export const defineLatestList = <T>(name: string, { cards, ...settings }: LatestListSettings<T>) =>
  defineDataPage(
    name,
    LatestList,
    {
      notes: [FROM_MAINLAND_EXCHANGES, updatedDaily('9:00PM')],
      spans: ['1y', '3m', '1m', '1w', '1d'],
      ...settings,
    },
    { default: ({ list }: { list: readonly T[] }) => cards(list) },
  );
