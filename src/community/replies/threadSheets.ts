import type { UserPost } from '@/posts/model/UserPost';
import { openSheet } from '@/ui/openSheet';

/** The talk that a comment belongs to. */
export const showConversation = (comment: UserPost) =>
  openSheet(() => import('./ConversationModal.vue'), { componentProps: { replyPost: comment } });

/** All that answers a comment. */
export const showAllReplies = (comment: UserPost) =>
  openSheet(() => import('./AllRepliesModal.vue'), { componentProps: { replyPost: comment } });
