import { ensurePostInPool } from '../model/postPool';
import type { UserPost } from '../model/UserPost';

/** An article that has just come out stands on top of the list it belongs to. */
export function showInList(article: UserPost): void {
  article.list?.deletePostById(article._id);
  article.list?.unshiftPost(ensurePostInPool(article, { updateFields: '*' }));
}
