import { INDEXES_TYPE } from '@/constants';

import type { IndexesType } from './BasePost';
import { StockPost } from './StockPost';
import { UserDataPost } from './UserDataPost';
import { UserPost } from './UserPost';

export type PostRecord = StockPost | UserDataPost | UserPost;

export function getPostClass(indexesType: string | undefined) {
  if (indexesType === INDEXES_TYPE.USER_POST) return UserPost;
  return indexesType === INDEXES_TYPE.USER_DATA ? UserDataPost : StockPost;
}

/** The record of an item as the server describes it. */
export const createPostModel = (data: object): PostRecord =>
  new (getPostClass((data as { indexesType?: string }).indexesType))(data);

export async function fetchPostModel(indexesType: IndexesType, postId: string): Promise<PostRecord> {
  const address = { _id: postId, indexesType };
  return createPostModel({ ...address, ...(await createPostModel(address).getDetail(postId)) });
}
