import type { Ref } from 'vue';
import { markRaw } from 'vue';

import type { RequestStatus } from '@/api/useRequest';
import { useRequest } from '@/api/useRequest';
import type { ValueOf } from '@/constants';
import type { InfiniteState } from '@/ui/InfiniteLoader.vue';
import { PagingMode } from '@/ui/PagingMode';
import { useInfiniteList } from '@/ui/useInfiniteList';
import { usePageList } from '@/ui/usePageList';
import { useTrailingInfiniteList } from '@/ui/useTrailingInfiniteList';

import type { PostRecord } from './createPostModel';
import { ensurePostInPool } from './postPool';

/** The piece that is asked for: a page by its number, or what follows the last item. */
export interface ListPlace {
  pageIndex?: number;
  lastDate?: Date;
  lastIds?: string[];
}

export interface PostPage<T> {
  list: T[];
  /** Of numbered pages. */
  total?: number;
  /** Of a list that goes on after its last item. */
  hasMore?: boolean;
}

export interface PostListOptions<T> {
  pagingMode?: ValueOf<typeof PagingMode>;
  pageSize?: number;
  /** Of numbered pages: a reference that the caller shares with the list. */
  pageIndex?: Ref<number>;
  dateIteratee?: (post: T) => unknown;
  idIteratee?: (post: T) => unknown;
  afterRequest?: (place: unknown, page: { list: T[] }) => void;
}

/** What the ways of paging have in common; the rest is there or not. */
interface Pages<T> {
  list: Ref<T[]>;
  inited: Ref<boolean>;
  hasNoData: Ref<boolean>;
  refreshing: Ref<boolean>;
  refreshId: Ref<number>;
  total?: Ref<number>;
  pageIndex?: Ref<number>;
  resetList: () => void;
  onRefresh: () => Promise<void>;
  onChangePageIndex?: (index: number) => Promise<void>;
  onInfinite?: (state?: InfiniteState) => Promise<void>;
}

type Fetch<T> = (place: ListPlace) => Promise<PostPage<T> | undefined>;

function createPages<T>(
  fetch: Fetch<T>,
  { pagingMode, afterRequest, pageIndex, ...cursor }: PostListOptions<T>,
): Pages<T> {
  const fetchPage = async (pageIndex: number) => {
    const page = await fetch({ pageIndex });
    return page && { total: 0, ...page };
  };
  const fetchNext = async (place: object) => {
    const page = await fetch(place);
    return page && { hasMore: false, ...page };
  };
  if (pagingMode === PagingMode.TRAILING) return useTrailingInfiniteList(fetchNext, { ...cursor, afterRequest });
  const usePages = pagingMode === PagingMode.INFINITE ? useInfiniteList : usePageList;
  return usePages(fetchPage, { afterRequest, pageIndex });
}

/** A loaded list of posts. Each of them is the record of the shared pool. */
export abstract class PostList<T extends PostRecord = PostRecord> {
  readonly pageSize: number;
  readonly request = useRequest({ initStatus: 'success' });
  readonly pages: Pages<T>;

  constructor({ pageSize = 20, ...options }: PostListOptions<T> = {}) {
    this.pageSize = pageSize;
    this.pages = createPages<T>((place) => this.fetchList(place), options);
    markRaw(this);
  }

  /** Answers nothing when the request was cancelled. */
  abstract fetchList(place: ListPlace): Promise<PostPage<T> | undefined>;

  get status(): RequestStatus {
    return this.request.status.value;
  }

  get list(): T[] {
    return this.pages.list.value;
  }

  get refreshId(): number {
    return this.pages.refreshId.value;
  }

  get total(): number | undefined {
    return this.pages.total?.value;
  }

  get pageIndex(): number | undefined {
    return this.pages.pageIndex?.value;
  }

  get hasNoData(): boolean {
    return this.pages.hasNoData.value;
  }

  get inited(): boolean {
    return this.pages.inited.value;
  }

  get refreshing(): boolean {
    return this.pages.refreshing.value;
  }

  readonly resetList = (): void => this.pages.resetList();
  readonly onRefresh = (): Promise<void> => this.pages.onRefresh();
  readonly onInfinite = async (state?: InfiniteState): Promise<void> => this.pages.onInfinite?.(state);

  /** When the page can't be had, the one before stays, and so does its number. */
  readonly onChangePageIndex = async (index: number): Promise<void> => {
    const { pageIndex, onChangePageIndex } = this.pages;
    const shownIndex = pageIndex?.value;
    try {
      await onChangePageIndex?.(index);
    } catch (error) {
      if (pageIndex && shownIndex !== undefined) pageIndex.value = shownIndex;
      throw error;
    }
  };

  /** The pool keeps the record. */
  deletePostById(id: string): void {
    const index = this.list.findIndex(({ _id }) => _id === id);
    if (index >= 0) this.replace(index, 1);
  }

  /** Also a post that the list has already got from the server. */
  unshiftPost(post: object): T {
    const pooled = ensurePostInPool(post) as T;
    this.deletePostById(pooled._id);
    this.replace(0, 0, pooled);
    return pooled;
  }

  insertBeforePost(post: object, next: Pick<PostRecord, '_id'>): T {
    const pooled = ensurePostInPool(post) as T;
    const index = this.list.findIndex(({ _id }) => _id === next._id);
    this.replace(Math.max(index, 0), 0, pooled);
    return pooled;
  }

  replace(index: number, count: number, ...posts: T[]): void {
    this.list.splice(index, count, ...posts);
    if (this.pages.total) this.pages.total.value += posts.length - count;
  }
}
