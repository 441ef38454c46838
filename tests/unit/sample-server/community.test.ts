import { expect, it } from 'vitest';

import { findUser } from '../../../sample-server/data/users';
import type { Handler, Reply } from '../../../sample-server/http';
import { communityRoutes } from '../../../sample-server/routes/community';
import { notificationRoutes } from '../../../sample-server/routes/notifications';
import { postRoutes } from '../../../sample-server/routes/posts';
import { userGroupRoutes } from '../../../sample-server/routes/user-groups';
import { userNotificationRoutes } from '../../../sample-server/routes/user-notifications';

const routes: Record<string, Handler | undefined> = {
  ...communityRoutes,
  ...notificationRoutes,
  ...postRoutes,
  ...userGroupRoutes,
  ...userNotificationRoutes,
};

function openAs(userId: string) {
  const user = findUser(({ _id }) => _id === userId);
  return <T = Reply>(route: string, body: object = {}, params: Record<string, string> = {}): T =>
    routes[route]?.({ body, params, query: {}, user }) as T;
}

const [anna, ben] = ['u-1', 'u-2'].map(openAs) as [ReturnType<typeof openAs>, ReturnType<typeof openAs>];
type Account = typeof anna;

interface Notification {
  type: string;
  status: string;
  fromContent?: string;
  fromPost?: { _id: string };
}

const getCounts = (as: Account) => as<Promise<Record<string, number>>>('GET user/notifications/unread/count');
const list = (as: Account, type: string) =>
  as<{ notifications: Notification[] }>('POST user/notifications', { types: [type] }).notifications;

const publish = (as: Account, body: object) =>
  as<{ _id: string }>('POST user-post/posts/create', { type: 'state', content: '<p>看好</p>', ...body });

it('likes, answers and mentions reach their user until they are taken back', async () => {
  const post = publish(anna, { userGroupId: 'public-u-1' });
  const cases = [
    {
      type: 'up_t_u',
      category: 'postThumbUp',
      act: () => ben('POST ugd/thumbs-up/{id}/thumbs-up-post', {}, { id: post._id }),
      undo: () => ben('POST ugd/thumbs-up/{id}/unthumbs-up-post', {}, { id: post._id }),
    },
    {
      type: 'u_p_c',
      category: 'postComment',
      act: () => publish(ben, { type: 'comment', replyPostId: post._id, userGroupId: 'public-u-1' }),
    },
    {
      type: 'up_u_r',
      category: 'postReference',
      act: () => publish(ben, { userGroupId: 'public-u-2', content: '<a user-id="u-1">@</a>' }),
    },
  ];
  for (const { type, category, act, undo } of cases) {
    const getCount = async () => (await getCounts(anna))[category] ?? 0;
    const [before, own] = [await getCount(), (await getCounts(ben))[category]];
    const made = act() as { _id: string } | undefined;
    expect([type, await getCount(), (await getCounts(ben))[category]]).toEqual([type, before + 1, own]);
    expect(list(anna, type)[0]).toMatchObject({ status: 'unread', fromPost: { _id: made?._id ?? post._id } });
    const takeBack = undo ?? (() => ben('DELETE user-post/posts/{id}', {}, { id: String(made?._id) }));
    takeBack();
    expect([type, await getCount()]).toEqual([type, before]);
  }
});

it('what was opened counts no more, and is marked until the next time', async () => {
  const post = publish(anna, { userGroupId: 'public-u-1' });
  ben('POST ugd/thumbs-up/{id}/thumbs-up-post', {}, { id: post._id });
  const open = () => {
    anna('PUT user/notifications/unread', { types: ['up_t_u'] });
    return list(anna, 'up_t_u')[0]?.status;
  };
  expect([open(), (await getCounts(anna))['postThumbUp'], open()]).toEqual(['unread', 0, 'read']);
});

it('the ways into a circle, up and out again are told to whom they concern', () => {
  const { _id } = anna<{ _id: string }>('POST user-group/groups', { name: '<i>慢</i>', maxMemberCount: 3 });
  const body = { groupId: _id, memberId: 'm-u-2', memberIds: ['m-u-2'] };
  const apply = () => ben('GET user-group/groups/{id}/apply/{token}', {}, { id: _id, token: `apply-${_id}` });
  const getNews = (as: Account, type: string) =>
    list(as, type).filter(({ fromContent }) => fromContent?.includes('慢'));
  const steps: [type: string, as: Account, act: () => unknown][] = [
    ['g_m_a', anna, apply],
    ['g_m_a_r', ben, () => anna('POST user-group/members/update', { ...body, status: 'rejected' })],
    ['g_m_a', anna, apply],
    ['g_m_a_p', ben, () => anna('POST user-group/members/update', { ...body, status: 'in_group' })],
    ['g_m_r_c', ben, () => anna('POST user-group/members/set-admin', body)],
    ['g_m_q', anna, () => ben('POST user-group/members/quit', body)],
    [
      'g_i_a',
      anna,
      () => ben('POST user-group/members/accept', anna<{ token: string }>('POST user-group/members/invite', body)),
    ],
    ['g_m_r', ben, () => anna('POST user-group/members/revoke', body)],
  ];
  for (const [type, as, act] of steps) {
    const before = getNews(as, type).length;
    act();
    expect([type, getNews(as, type).length]).toEqual([type, before + 1]);
  }
  const link = (as: Account, type: string) => getNews(as, type)[0]?.fromContent?.includes(`group-id="${_id}"`);
  // A link that leads nowhere is none, and a name is text.
  expect([link(anna, 'g_m_a'), link(ben, 'g_m_r')]).toEqual([true, false]);
  expect(getNews(ben, 'g_m_r')[0]?.fromContent).toContain('&lt;i&gt;慢&lt;/i&gt;');
});

it('who has left a circle reads nothing of it any more, but what was passed on outside', () => {
  const { _id: groupId } = anna<{ _id: string }>('POST user-group/groups', { name: '内部', maxMemberCount: 3 });
  ben('POST user-group/members/accept', anna<{ token: string }>('POST user-group/members/invite', { groupId }));
  const post = publish(anna, { userGroupId: groupId });
  const read = () => ben<Reply & { content?: string }>('GET user-post/posts/{id}', {}, { id: post._id });
  expect(read().content).toContain('看好');
  const forward = publish(anna, { userGroupId: 'public-u-1', replyPostId: post._id });
  anna('POST user-group/members/revoke', { groupId, memberIds: ['m-u-2'] });
  expect(read().status).toBe(404);
  expect(ben('GET user-post/posts/{id}/conversation', {}, { id: post._id }).status).toBe(404);
  expect(ben('GET user-post/posts/{id}', {}, { id: forward._id })).toMatchObject({
    content: '<p>看好</p>',
    rootPost: { content: '$HIDDEN$' },
  });
  const count = () => anna<{ forwardsNum: number }>('GET user-post/posts/{id}', {}, { id: post._id }).forwardsNum;
  expect(count()).toBe(1);
  anna('DELETE user-post/posts/{id}', {}, { id: forward._id });
  expect(count()).toBe(0);
});

it('a subscribed notification keeps its likes and goes for its own receiver only', () => {
  const getFeed = (as: Account) =>
    as<{ list: { _id: string; userId: string; thumbsUpNum: number }[] }>('POST ugd/posts/list/my-followed-stocks', {
      indexesTypes: ['user_s_n'],
      pageSize: 100,
    }).list;
  const [first] = getFeed(anna);
  const id = first?._id ?? '';
  anna('POST ugd/thumbs-up/{id}/thumbs-up-post', { indexesType: 'user_s_n' }, { id });
  expect(getFeed(anna)[0]).toMatchObject({ _id: id, userId: 'u-1', thumbsUpNum: 1 });
  const others = getFeed(ben).length;
  expect(ben('DELETE user/subscribed-notification/{id}', {}, { id }).status).toBe(404);
  anna('DELETE user/subscribed-notification/{id}', {}, { id });
  expect(getFeed(anna).some(({ _id }) => _id === id)).toBe(false);
  expect(getFeed(ben)).toHaveLength(others);
});
