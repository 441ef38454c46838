import { USER_POST_CONSTANTS } from '@/constants';

import type { PostRecord } from './createPostModel';
import { UserPost } from './UserPost';

/** Posts can be opened and marked once they are published, all other items always. */
export const isPublished = (post: PostRecord): boolean =>
  !(post instanceof UserPost) || post.status === USER_POST_CONSTANTS.STATUS.PUBLISHED;
