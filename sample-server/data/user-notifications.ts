import { NOTIFICATION_CATEGORY_TYPES } from '@/constants';

import type { SamplePost } from './posts';
import { filterPosts } from './posts';
import { authors } from './user-groups';
import type { SampleUser } from './users';

interface Person {
  name: string;
  avatar?: string;
  uniqueName?: string;
}

/** Something that others did, or that the platform tells its user. */
export interface UserNotification {
  _id: string;
  type: string;
  date: string;
  /** "unread" until it has been delivered once. */
  status: string;
  /** Counted in the badges until the user has opened its category. */
  isNew: boolean;
  fromUser?: Person;
  toUser?: Person;
  fromContent?: string;
  toContent?: string;
  fromPost?: SamplePost;
  toPost?: SamplePost;
}

const COMMENTS = 51;
const NEW_COMMENTS = 3;
const MINUTE_MS = 60_000;
const SECRETARY: Person = { name: '佐维安小秘书', uniqueName: 'zov_secretary' };
const GROUP_LINK =
  '<a href="/profile/center/my-user-groups/management" group-id="g-value" show-apply="true">价值投资研习社</a>';
const HOSTILE = '<img src=x onerror=alert(1)><b onclick="alert(2)">重要</b> <a href="javascript:alert(3)">链接</a>';

const CONTENTS: Partial<Record<string, string>> = {
  g_i_a: `接受了您的邀请，加入了圈子${GROUP_LINK}。`,
  g_m_q: `退出了圈子${GROUP_LINK}。`,
  g_m_r: `将您移出了圈子${GROUP_LINK}。`,
  g_m_a: `申请加入圈子${GROUP_LINK}。`,
  g_m_a_c: `取消了加入圈子${GROUP_LINK}的申请。`,
  g_m_a_p: `同意了您加入圈子${GROUP_LINK}的申请。`,
  g_m_a_r: `拒绝了您加入圈子${GROUP_LINK}的申请。`,
  g_m_r_c: `将您设为圈子${GROUP_LINK}的管理员。`,
  fb_c_p: '已经重现，下一版修复。',
  fb_c_c: '收到，谢谢！',
  sys_u: '系统将于今晚23:00至次日1:00维护，期间数据停止更新。详见<a href="https://help.zoviana.example">公告</a>。',
  dealer_u: HOSTILE,
  up_s_t_f: '您的<a href="/profile/center/post-detail/p-1">帖子</a>被冻结。',
  up_s_t_d: '您的<a href="/profile/center/post-detail">帖子</a>已被删除。',
  up_s_t_d_b_a: '您的帖子因违反社区规定被管理员删除。',
  up_s_t_p: '您的<a href="/profile/center/my-discussions/article">文章</a>审核通过，已经发布。',
  up_s_t_a: '您的帖子正在审核。',
};

function createNotifications({ _id: owner, name }: SampleUser): UserNotification[] {
  const own = filterPosts(
    ({ userId, type, status }) => userId === owner && type !== 'comment' && status === 'published',
  );
  const others = filterPosts(
    ({ userId, type, status }) => userId !== owner && type === 'comment' && status === 'published',
  );
  const pickOf = <T>(list: T[], index: number): T | undefined => list[index % Math.max(1, list.length)];
  const all: Omit<UserNotification, 'date' | 'status' | '_id' | 'isNew'>[] = Array.from(
    { length: COMMENTS },
    (_, index) => ({ type: 'u_p_c', fromPost: pickOf(others, index), toPost: pickOf(own, index) }),
  );
  for (const type of Object.values(NOTIFICATION_CATEGORY_TYPES).flat()) {
    if (type === 'u_p_c') continue;
    const isOfPlatform = /^(sys|dealer|up_s|fb)/.test(type);
    all.push({
      type,
      fromUser: isOfPlatform ? SECRETARY : authors[4],
      toUser: type === 'fb_c_c' ? SECRETARY : { name },
      fromContent: CONTENTS[type],
      ...(type === 'fb_c_p' && { toContent: '估值图的日期在横屏时被遮住' }),
      ...(type === 'g_i_a' && { toContent: '一起来读年报吧。' }),
      ...(type === 'up_t_u' && { fromPost: own[0], fromContent: '赞了您的帖子。' }),
      ...(type === 'up_u_r' && { fromPost: others[1] }),
    });
  }
  // The post has gone since.
  all.push({ type: 'up_t_u', fromUser: authors[5], fromContent: '赞了您的帖子。' });
  all.push({ type: 'u_p_c' });
  return all.map((notification, index) => {
    const isNew = notification.type !== 'u_p_c' || index < NEW_COMMENTS;
    const date = new Date(Date.now() - index * 97 * MINUTE_MS).toISOString();
    return { ...notification, _id: `un-${index}`, date, isNew, status: isNew ? 'unread' : 'read' };
  });
}

const notifications = new Map<string, UserNotification[]>();

/** Only users who have been here for long have any. */
export function getUserNotifications(user: SampleUser): UserNotification[] {
  if (!user.hasFollowed) return [];
  const known = notifications.get(user._id) ?? createNotifications(user);
  notifications.set(user._id, known);
  return known;
}
