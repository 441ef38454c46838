import { markRaw } from 'vue';

import type { ApiResponse } from '@/api/httpClient';
import type { ApiDate } from '@/api/types';
import { ugdApi } from '@/api/ugdApi';
import type { RequestStatus } from '@/api/useRequest';
import { useRequest } from '@/api/useRequest';
import type { INDEXES_TYPE, ValueOf } from '@/constants';

export type IndexesType = ValueOf<typeof INDEXES_TYPE>;

export interface PostUser {
  _id: string;
  name: string;
  avatar?: string;
}

/**
 * Records live in a reactive pool and are seen through proxies there. Their requests are kept raw, so that a status
 * reads the same inside and outside.
 */
export const createRecordRequest = () => markRaw(useRequest({ initStatus: 'success' }));

export const fieldNames = (text: string): string[] => text.trim().split(/\s+/);

/** Sets the named fields; those that the data lack become empty. */
export function takeFields(record: object, data: object, names: readonly string[]): void {
  const fields = data as Record<string, unknown>;
  for (const name of names) (record as Record<string, unknown>)[name] = fields[name];
}

const PLAIN_FIELDS = fieldNames('_id originId userId mergedDate lastUpdated');
const COUNTERS = fieldNames('forwardsNum commentsNum thumbsUpNum favoritesNum');

/** What a post's own operations ask of a list that shows it. */
export interface OwningList {
  unshiftPost: (post: object) => unknown;
  deletePostById: (id: string) => void;
}

/** An item of a feed: what the server says of it, with its counters and the signed-in user's own marks. */
export abstract class BasePost {
  declare _id: string;
  declare originId?: string;
  declare forwardsNum: number;
  declare commentsNum: number;
  declare thumbsUpNum: number;
  declare favoritesNum: number;
  declare isThumbsUpByMe: boolean;
  declare isMyFavorite: boolean;
  declare userId?: string;
  /** Only where a caller hands one over: the pool would keep the lists of closed pages alive. */
  declare list?: OwningList;
  declare hideOperation: boolean;
  declare mergedDate?: ApiDate;
  declare lastUpdated?: ApiDate;
  declare indexesType: IndexesType;
  /** Where a forwarded comment keeps the users' marks. */
  declare readonly forwardCommentId?: string;

  /** When its user last changed a mark here. */
  markedAt = 0;

  readonly favoriteRequest = createRecordRequest();
  readonly thumbsUpRequest = createRecordRequest();
  readonly detailRequest = createRecordRequest();

  constructor(data: object) {
    this.init(data);
  }

  /** Takes every field anew, from plain data or from another record. */
  init(data: object): void {
    const fields = data as Partial<BasePost> & { _list?: OwningList };
    takeFields(this, data, PLAIN_FIELDS);
    this.list = fields.list ?? fields._list;
    for (const name of COUNTERS) Object.assign(this, { [name]: fields[name as 'commentsNum'] ?? 0 });
    this.isThumbsUpByMe = fields.isThumbsUpByMe ?? false;
    this.isMyFavorite = fields.isMyFavorite ?? false;
    this.hideOperation = fields.hideOperation ?? false;
  }

  /** A list that uses it as its render key draws an updated post anew. */
  get listKey(): string {
    return `${this._id}_${(this.lastUpdated ?? new Date()).toLocaleString()}`;
  }

  get favoriteStatus(): RequestStatus {
    return this.favoriteRequest.status.value;
  }

  get thumbsUpStatus(): RequestStatus {
    return this.thumbsUpRequest.status.value;
  }

  /** How the details of such an item are asked for. */
  get detailApi(): ((id: string) => Promise<ApiResponse<unknown>>) | undefined {
    return undefined;
  }

  async getDetail(id: string): Promise<object> {
    if (!this.detailApi) throw new Error(`[${this.constructor.name}] detail api not found`);
    return this.detailRequest.doRequest<object>(this.detailApi(id));
  }

  clone(): BasePost {
    throw new Error('Should be overrided');
  }

  /** What the user's marks are sent for. */
  getMarkedItem(): [id: string, indexesType: IndexesType] {
    const id = this.forwardCommentId ?? this._id;
    if (!id || !this.indexesType) throw new Error('Favorite post require id and indexesType');
    return [id, this.indexesType];
  }

  async toggleFavorite(): Promise<void> {
    const item = this.getMarkedItem();
    const wasFavorite = this.isMyFavorite;
    await this.favoriteRequest.doRequest(wasFavorite ? ugdApi.unfavoritePost(...item) : ugdApi.favoritePost(...item));
    this.markedAt = Date.now();
    // What has loaded meanwhile counts it already.
    if (this.isMyFavorite !== wasFavorite) return;
    this.favoritesNum += wasFavorite ? -1 : 1;
    this.isMyFavorite = !wasFavorite;
  }

  async toggleThumbsUp(): Promise<void> {
    const item = this.getMarkedItem();
    const wasUp = this.isThumbsUpByMe;
    await this.thumbsUpRequest.doRequest(wasUp ? ugdApi.unthumbsUpPost(...item) : ugdApi.thumbsUpPost(...item));
    this.markedAt = Date.now();
    if (this.isThumbsUpByMe !== wasUp) return;
    this.thumbsUpNum += wasUp ? -1 : 1;
    this.isThumbsUpByMe = !wasUp;
  }
}
