import type { Ref } from 'vue';

import { ugdApi } from '@/api/ugdApi';
import { ugdUserFileApi } from '@/api/ugdUserFileApi';
import { AUTHOR_FILTER, FOLLOWED_GROUP_FILTER, INDEXES_TYPE } from '@/constants';
import { PagingMode } from '@/ui/PagingMode';

import type { IndexesType } from './BasePost';
import type { PostRecord } from './createPostModel';
import { ensurePostInPool } from './postPool';
import type { ListPlace, PostListOptions, PostPage } from './PostList';
import { PostList } from './PostList';

interface FollowedOptions extends Pick<PostListOptions<PostRecord>, 'pagingMode' | 'pageSize' | 'afterRequest'> {
  indexesTypes?: IndexesType[];
  announcementType?: string;
  optionalQuery?: Ref<Record<string, unknown> | undefined>;
  /** What the user has marked, in place of what is new. */
  isThumbsUp?: boolean;
  isFavorite?: boolean;
}

type StockFeed = 'getMyThumbupStocksPostList' | 'getMyFavoriteStocksPostList' | 'getMyFollowedStocksPostList';

function getFeed({ isThumbsUp, isFavorite }: FollowedOptions): StockFeed {
  if (isThumbsUp) return 'getMyThumbupStocksPostList';
  return isFavorite ? 'getMyFavoriteStocksPostList' : 'getMyFollowedStocksPostList';
}

const holdsUserData = ({ isThumbsUp, isFavorite, indexesTypes = [] }: FollowedOptions): boolean =>
  !isThumbsUp && !isFavorite && indexesTypes.length === 1 && indexesTypes[0] === INDEXES_TYPE.USER_DATA;

/** What is published about the securities that the user follows. */
export class FollowedStockPostList extends PostList {
  cancel?: () => void;

  constructor(readonly options: FollowedOptions = {}) {
    const { pagingMode = PagingMode.TRAILING, pageSize = 30, afterRequest } = options;
    super({
      pagingMode: holdsUserData(options) ? PagingMode.INFINITE : pagingMode,
      pageSize,
      afterRequest,
      dateIteratee: ({ mergedDate }) => mergedDate,
      idIteratee: ({ originId }) => originId,
    });
  }

  fetchList(place: ListPlace): Promise<PostPage<PostRecord> | undefined> {
    this.cancel?.();
    return holdsUserData(this.options) ? this.fetchUserData(place) : this.fetchStockPosts(place);
  }

  async fetchStockPosts({ pageIndex, lastIds, lastDate }: ListPlace): Promise<PostPage<PostRecord> | undefined> {
    const { indexesTypes, announcementType, optionalQuery } = this.options;
    const query = { indexesTypes: indexesTypes?.length ? indexesTypes : undefined, ...optionalQuery?.value };
    const filter = Object.fromEntries(
      Object.entries({ announcementType, ...query }).filter(([, value]) => Boolean(value)),
    );
    const answer = await this.request.doRequest<PostPage<object> | undefined>(
      ugdApi[getFeed(this.options)](
        { ...filter, lastIds, lastDate },
        { pageSize: this.pageSize, pageIndex, cancelTokenInvoker: (cancel) => (this.cancel = cancel) },
      ),
    );
    return answer && { ...answer, list: answer.list.map((post) => ensurePostInPool(post)) };
  }

  async fetchUserData({ pageIndex }: ListPlace): Promise<PostPage<PostRecord> | undefined> {
    const answer = await this.request.doRequest<PostPage<object> | undefined>(
      ugdUserFileApi.getDataList(
        { dataOwnerType: AUTHOR_FILTER.ALL, groupIds: FOLLOWED_GROUP_FILTER.MY_FOLLOWED },
        {
          pageIndex,
          pageSize: this.pageSize,
          sortOrder: 'desc',
          sortName: 'createDate',
          cancelTokenInvoker: (cancel) => (this.cancel = cancel),
        },
      ),
    );
    const toRecord = (data: object) => ensurePostInPool({ ...data, indexesType: INDEXES_TYPE.USER_DATA });
    return answer && { total: answer.total, list: answer.list.map(toRecord) };
  }
}
