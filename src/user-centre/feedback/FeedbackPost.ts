import type { ApiDate } from '@/api/types';

interface Author {
  name: string;
  avatar?: string;
}

export interface FeedbackPost {
  _id: string;
  user?: Author;
  type: string;
  status: string;
  date: ApiDate;
  title: string;
  description?: string;
  imageKeys?: string[];
  commentsNum?: number;
}

export interface FeedbackComment {
  _id: string;
  userId: string;
  user?: Author;
  content?: string;
  imageKeys?: string[];
  date: ApiDate;
  /** The comment that it answers. */
  targetCommentId?: string;
  children: FeedbackComment[];
}

/** Puts each comment below the one that it answers; answers those of the first level. */
export function createThread(comments: Omit<FeedbackComment, 'children'>[]): FeedbackComment[] {
  const all = comments.map((comment): FeedbackComment => ({ ...comment, children: [] }));
  const byId = new Map(all.map((comment) => [comment._id, comment]));
  return all.filter((comment) => {
    const target = comment.targetCommentId && byId.get(comment.targetCommentId);
    if (target) target.children.push(comment);
    return !comment.targetCommentId;
  });
}

export const countReplies = ({ children }: Pick<FeedbackComment, 'children'>): number =>
  children.reduce((sum, child) => sum + 1 + countReplies(child), 0);
