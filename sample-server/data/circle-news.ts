import { escapeHtml } from '@/i18n/escapeHtml';

import type { SampleUserGroup } from './user-groups';
import { findUserGroup, getLeaders, mayRead, userGroups } from './user-groups';

/** The types of notifications with their texts; the circle is named in the place of "{}". */
const NEWS = {
  accepted: ['g_i_a', '接受了您的邀请，加入了圈子{}。'],
  left: ['g_m_q', '退出了圈子{}。'],
  removed: ['g_m_r', '将您移出了圈子{}。'],
  applied: ['g_m_a', '申请加入圈子{}。'],
  withdrawn: ['g_m_a_c', '取消了加入圈子{}的申请。'],
  approved: ['g_m_a_p', '同意了您加入圈子{}的申请。'],
  rejected: ['g_m_a_r', '拒绝了您加入圈子{}的申请。'],
  promoted: ['g_m_r_c', '将您设为圈子{}的管理员。'],
  demoted: ['g_m_r_c', '取消了您在圈子{}的管理员身份。'],
} as const;

type News = keyof typeof NEWS;

interface CircleEvent {
  news: News;
  group: SampleUserGroup;
  fromUserId: string;
  toUserIds: string[];
  date: string;
}

const events: CircleEvent[] = [];

/** Tells some users, or those who lead a circle, what another one did there. */
export function tellMembers(
  news: News,
  group: SampleUserGroup,
  fromUserId: string,
  toUserIds = getLeaders(group),
  date = new Date().toISOString(),
): void {
  events.push({ news, group, fromUserId, toUserIds: toUserIds.filter((id) => id !== fromUserId), date });
}

/** A link for who may still see the circle. */
function nameCircle({ _id, name }: SampleUserGroup, news: News, readerId: string): string {
  const group = findUserGroup(_id);
  if (!group || !mayRead(group, readerId)) return `“${escapeHtml(name)}”`;
  const showApply = news === 'applied' ? ' show-apply="true"' : '';
  return `<a href="/profile/center/my-user-groups/management" group-id="${_id}"${showApply}>${escapeHtml(name)}</a>`;
}

export const getCircleNews = (userId: string) =>
  events
    .filter(({ toUserIds }) => toUserIds.includes(userId))
    .map(({ news, group, fromUserId, date }) => {
      const [type, text] = NEWS[news];
      const fromContent = text.replace('{}', () => nameCircle(group, news, userId));
      const invitation = news === 'accepted' && { toContent: `邀请您加入圈子“${group.name}”` };
      return { type, date, fromUserId, fromContent, ...invitation };
    });

/** What happened before, oldest first; how it ended stands in the circles. */
const HISTORY: [news: News, groupId: string, fromUserId: string, toUserId: string][] = [
  ['approved', 'g-banks', 'u-8', 'u-1'],
  ['approved', 'g-value', 'u-1', 'u-2'],
  ['approved', 'g-chips', 'u-7', 'u-3'],
  ['promoted', 'g-chips', 'u-7', 'u-1'],
  ['removed', 'g-hk', 'u-6', 'u-1'],
  ['rejected', 'g-hk', 'u-6', 'u-1'],
  ['withdrawn', 'g-value', 'u-11', 'u-1'],
  ['left', 'g-value', 'u-4', 'u-1'],
  ['accepted', 'g-value', 'u-6', 'u-1'],
];

const HOUR_MS = 3_600_000;
const HOURS_BETWEEN = 19;

let time = Date.now() - HISTORY.length * HOURS_BETWEEN * HOUR_MS;
for (const [news, groupId, fromUserId, toUserId] of HISTORY) {
  const group = findUserGroup(groupId);
  if (group) tellMembers(news, group, fromUserId, [toUserId], new Date(time).toISOString());
  time += HOURS_BETWEEN * HOUR_MS;
}
for (const group of userGroups) {
  for (const applicant of group.applicants ?? []) {
    tellMembers('applied', group, applicant, undefined, new Date(time - HOUR_MS).toISOString());
  }
}
