import type Fuse from 'fuse.js';
import { shallowRef } from 'vue';

import { stockApi } from '@/api/stockApi';
import type { StockRecord } from '@/api/types';
import { useRequest } from '@/api/useRequest';
import type { AreaCode, FsTableType, INDEX_SOURCE, MarketType, ValueOf } from '@/constants';
import { STOCK_TYPE } from '@/constants';
import { SortedListUtil } from '@/utils/SortedListUtil';

export type IndexEntry = StockRecord & {
  constituentsMarkets?: MarketType[];
  pinyin?: string;
};

/** The user's followed indices, or a publisher's others. */
export type IndexGroup = 'mine' | ValueOf<typeof INDEX_SOURCE>;

interface Filter {
  areaCodes: readonly AreaCode[];
  constituentsMarket?: MarketType;
  fsTableType?: FsTableType;
}

const MAX_PATTERN_LENGTH = 10;
const SEARCH_OPTIONS = {
  threshold: 0.6,
  distance: 100,
  keys: [
    { name: 'name', weight: 0.8 },
    { name: 'stockCode', weight: 1 },
    { name: 'pinyin', weight: 1 },
  ],
};

const byFollowers = (entries: readonly IndexEntry[]): IndexEntry[] =>
  SortedListUtil.sort(entries, { iteratees: [({ followedNum }) => followedNum ?? 0], orders: ['desc'] });

function applyFilter(entries: IndexEntry[], { areaCodes, constituentsMarket }: Filter): IndexEntry[] {
  if (!areaCodes.length) return entries;
  const isInMarket = ({ market, constituentsMarkets = [] }: IndexEntry) =>
    !constituentsMarket || market === constituentsMarket || constituentsMarkets.includes(constituentsMarket);
  return byFollowers(entries.filter((entry) => areaCodes.includes(entry.areaCode) && isInMarket(entry)));
}

/** All indices that a filter can name, loaded once. */
export function useIndexCatalogue(getFilter: () => Filter) {
  // The sheet asks when it first opens; until then it waits for nothing.
  const { status, doRequest } = useRequest({ initStatus: 'success' });
  const entries = shallowRef<IndexEntry[]>([]);
  const index = shallowRef<Fuse<IndexEntry>>();

  let loading: Promise<void> | undefined;

  async function request(): Promise<void> {
    const filter = getFilter();
    const answer = stockApi.getStockCollectionList({
      stockType: STOCK_TYPE.INDEX,
      fsTableType: filter.fsTableType,
    });
    const [list, { default: SearchIndex }] = await Promise.all([
      doRequest<IndexEntry[]>(answer).catch(() => undefined),
      import('fuse.js'),
    ]);
    if (!list) return;
    entries.value = applyFilter(list, filter);
    index.value = new SearchIndex(entries.value, SEARCH_OPTIONS);
  }

  async function load(): Promise<void> {
    if (entries.value.length) return;
    await (loading ??= request().finally(() => (loading = undefined)));
  }

  const getGroup = (group: IndexGroup): IndexEntry[] =>
    byFollowers(entries.value.filter(({ isFollowed, source }) => (isFollowed ? 'mine' : source) === group));

  const search = (text: string): IndexEntry[] =>
    text ? (index.value?.search(text.slice(0, MAX_PATTERN_LENGTH)).map(({ item }) => item) ?? []) : [];

  return { status, entries, load, getGroup, search };
}
