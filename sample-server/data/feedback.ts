import { randomUUID } from 'node:crypto';

import { escapeHtml } from '@/i18n/escapeHtml';

import { findAuthor } from './user-groups';
import type { SampleUser } from './users';

interface FeedbackPost {
  _id: string;
  userId: string;
  type: string;
  status: string;
  date: string;
  title: string;
  description?: string;
  imageKeys?: string[];
}

interface FeedbackComment {
  _id: string;
  postId: string;
  userId: string;
  content: string;
  imageKeys?: string[];
  date: string;
  targetCommentId?: string;
}

const OWNER = 'u-1';
const STAFF = 'u-2';

const posts: FeedbackPost[] = [
  {
    _id: 'fb-1',
    userId: OWNER,
    type: 'bug',
    status: 'processing',
    date: '2026-06-18T09:12:00+08:00',
    title: '估值图的日期在横屏时被遮住',
    description:
      '打开横屏后，最后一个日期看不全。\n手机型号见截图 <b>(加粗的字)</b>，说明在 https://help.zoviana.example/chart 。',
    imageKeys: ['sample/640x420-7.svg'],
  },
  {
    _id: 'fb-2',
    userId: OWNER,
    type: 'requirement',
    status: 'implemented',
    date: '2026-04-02T20:40:00+08:00',
    title: '希望支持按分红率排序',
    description: '<img src=x onerror=alert(1)>现在只能按股息率。',
  },
  ...[
    ['unhandled', '行情页记住上次的分组'] as const,
    ['accepted', '增加港股通十大成交股'] as const,
    ['duplicated', '搜索支持拼音首字母'] as const,
  ].map(([status, title], index) => ({
    _id: `fb-${index + 3}`,
    userId: OWNER,
    type: 'improvement',
    status,
    date: `2026-0${index + 1}-11T11:05:00+08:00`,
    title,
  })),
];

/** A has the answers B and C, and B has D. */
const comments: FeedbackComment[] = [
  ['a', undefined, STAFF, '已经重现，下一版修复。请问是哪个系统版本？'],
  ['b', 'a', OWNER, '系统是最新的，见 https://help.zoviana.example/version 。'],
  ['c', 'a', OWNER, '平板上也一样。'],
  ['d', 'b', STAFF, '收到，谢谢！'],
].map(([id, target, userId, content], index) => ({
  _id: `fbc-${id}`,
  postId: 'fb-1',
  userId: String(userId),
  content: String(content),
  date: `2026-06-18T1${index}:30:00+08:00`,
  ...(target && { targetCommentId: `fbc-${target}` }),
}));

export function listFeedback(userId: unknown): FeedbackPost[] {
  return posts
    .filter((post) => post.userId === userId)
    .sort((a, b) => b.date.localeCompare(a.date))
    .map((post) => ({
      ...post,
      user: findAuthor(post.userId),
      commentsNum: comments.filter(({ postId }) => postId === post._id).length,
    }));
}

export const listComments = (postId: unknown): object[] =>
  comments
    .filter((comment) => comment.postId === postId)
    .map((comment) => ({ ...comment, user: findAuthor(comment.userId) }));

/** What others answered to a user's posts and comments. */
export const getFeedbackAnswers = (userId: string) =>
  comments.flatMap((comment) => {
    const target = comments.find(({ _id }) => _id === comment.targetCommentId);
    const post = posts.find(({ _id }) => _id === comment.postId);
    if (comment.userId === userId || (target ?? post)?.userId !== userId) return [];
    return {
      type: target ? 'fb_c_c' : 'fb_c_p',
      date: comment.date,
      fromUser: findAuthor(comment.userId),
      fromContent: escapeHtml(comment.content),
      toContent: target?.content ?? post?.title,
    };
  });

const toKeys = (imageIds: string[] = []): string[] => imageIds.map((id) => `upload/${id}`);

interface FeedbackBody {
  type: string;
  title: string;
  description: string;
  imageIds?: string[];
}

export function addFeedback(user: SampleUser, { type, title, description, imageIds }: FeedbackBody): void {
  const imageKeys = toKeys(imageIds);
  const date = new Date().toISOString();
  posts.push({ _id: randomUUID(), userId: user._id, type, status: 'unhandled', date, title, description, imageKeys });
}

type CommentBody = Pick<FeedbackComment, 'postId' | 'content' | 'targetCommentId'> & { imageIds?: string[] };

export function addComment(user: SampleUser, { imageIds, ...input }: CommentBody): object {
  const added = { _id: randomUUID(), userId: user._id, date: new Date().toISOString(), imageKeys: toKeys(imageIds) };
  const comment = { ...input, ...added };
  comments.push(comment);
  return { ...comment, user: findAuthor(user._id) };
}
