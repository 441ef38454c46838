import { escapeHtml } from '@/i18n/escapeHtml';

import { getCircleNews } from './circle-news';
import { getFeedbackAnswers } from './feedback';
import type { SamplePost } from './posts';
import { filterPosts, findPost, getMarks, isReadable } from './posts';
import { findAuthor } from './user-groups';
import type { SampleUser } from './users';

interface Person {
  name?: string | undefined;
  avatar?: string;
  uniqueName?: string;
}

/** Something that others did, or that the platform tells its user. */
interface UserNotification {
  type: string;
  date: string;
  fromUser?: Person | undefined;
  fromContent?: string;
  toContent?: string | undefined;
  fromPost?: SamplePost;
  toPost?: SamplePost;
}

const STARTED = Date.now();
const HOUR_MS = 3_600_000;
const SECRETARY: Person = { name: '佐维安小秘书', uniqueName: 'zov_secretary' };
const KINDS = { state: '动态', article: '文章', comment: '评论' };

const isPublished = ({ status }: SamplePost): boolean => status === 'published';

const getLikes = ({ _id }: SampleUser): UserNotification[] =>
  filterPosts((post) => post.userId === _id && isPublished(post)).flatMap((post) =>
    [...getMarks('thumbsUp', post._id)]
      .filter(([userId]) => userId !== _id)
      .map(([userId, date]) => ({
        type: 'up_t_u',
        date,
        fromUser: findAuthor(userId),
        fromContent: `赞了您的${KINDS[post.type]}。`,
        fromPost: post,
      })),
  );

const getPostsOfOthers = (user: SampleUser, isWanted: (post: SamplePost) => boolean): SamplePost[] =>
  filterPosts((post) => post.userId !== user._id && isPublished(post) && isWanted(post) && isReadable(post, user));

const getAnswers = (user: SampleUser): UserNotification[] =>
  getPostsOfOthers(user, ({ type }) => type === 'comment').flatMap((post) => {
    const answered = findPost(post.ancestorPostIds.at(-1));
    return answered?.userId === user._id
      ? { type: 'u_p_c', date: post.publishDate, fromPost: post, toPost: answered }
      : [];
  });

const getMentions = (user: SampleUser): UserNotification[] =>
  getPostsOfOthers(user, ({ content }) => content.includes(`user-id="${user._id}"`)).map((post) => ({
    type: 'up_u_r',
    date: post.publishDate,
    fromPost: post,
  }));

const DECISIONS: Partial<Record<string, [type: string, text: string]>> = {
  in_audit: ['up_s_t_a', '正在审核。'],
  frozen: ['up_s_t_f', '已被冻结。'],
  deleted_by_admin: ['up_s_t_d_b_a', '已被圈子管理员删除。'],
};

const getDecisions = ({ _id: userId }: SampleUser): UserNotification[] =>
  filterPosts((post) => post.userId === userId).flatMap((post) => {
    const { _id, type: kind, status, title, brief, lastUpdated, publishDate } = post;
    const [type, decision] = DECISIONS[status] ?? [];
    if (!type) return [];
    const name = `“${escapeHtml((title || brief).slice(0, 20))}”`;
    const link = status === 'in_audit' ? `<a href="/profile/center/post-detail/${_id}">${name}</a>` : name;
    return {
      type,
      date: lastUpdated ?? publishDate,
      fromUser: SECRETARY,
      fromContent: `您的${KINDS[kind]}${link}${decision}`,
    };
  });

const PLATFORM_NEWS: UserNotification = {
  type: 'sys_u',
  date: new Date(STARTED - 2 * HOUR_MS).toISOString(),
  fromUser: SECRETARY,
  fromContent: '系统将于今晚23:00至次日1:00维护，期间数据停止更新。',
};

/** Newest first; it follows from what there is, so what is taken back is gone here, too. */
export function getUserNotifications(user: SampleUser) {
  const all: UserNotification[] = [
    ...getLikes(user),
    ...getAnswers(user),
    ...getMentions(user),
    ...getCircleNews(user._id).map(({ fromUserId, ...news }) => ({ ...news, fromUser: findAuthor(fromUserId) })),
    ...getFeedbackAnswers(user._id),
    ...getDecisions(user),
    PLATFORM_NEWS,
  ];
  return all
    .sort((a, b) => Date.parse(b.date) - Date.parse(a.date))
    .map((notification) => {
      const { type, date, fromUser, fromPost } = notification;
      return { ...notification, _id: [type, date, fromUser?.name, fromPost?._id].join(), toUser: { name: user.name } };
    });
}

/** When a user opened the notifications of a type, and when the time before. */
interface Openings {
  last: number;
  before: number;
}

const openings = new Map<string, Openings>();
const BEFORE_START = STARTED - 25 * HOUR_MS;

const getOpenings = ({ _id }: SampleUser, type: string): Openings =>
  openings.get(`${_id} ${type}`) ?? { last: BEFORE_START, before: BEFORE_START };

export function noteOpening(user: SampleUser, types: readonly string[]): void {
  for (const type of types) {
    openings.set(`${user._id} ${type}`, { last: Date.now(), before: getOpenings(user, type).last });
  }
}

interface Dated {
  type: string;
  date: string;
}

/** It counts until its type is opened. */
export const isNew = (user: SampleUser, { type, date }: Dated): boolean =>
  Date.parse(date) > getOpenings(user, type).last;

/** Once opened it stays marked until the next time. */
export const isMarked = (user: SampleUser, { type, date }: Dated): boolean =>
  Date.parse(date) > getOpenings(user, type).before;
