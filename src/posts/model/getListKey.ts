import type { PostRecord } from './createPostModel';

/** Draws a post anew when it was updated. Without a date of its last change its own key is new at each reading. */
export const getListKey = (post: PostRecord): string => (post.lastUpdated ? post.listKey : post._id);
