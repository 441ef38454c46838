import { expect, it } from 'vitest';
import { reactive, shallowRef } from 'vue';

import type { FollowableStock } from '@/user/useFollowGroups';
import { useFollowGroups } from '@/user/useFollowGroups';

import { Refusal, serveRequests } from '../../support/serveRequests';

const createGroup = (_id: string) => ({ _id, name: _id, type: 'fo_bidx', shareType: 'private' });

async function setUp(answers: Record<string, unknown> = {}) {
  const requests = serveRequests({
    'GET ugd/stock/followed/in-groups': {
      followedGroups: [createGroup('a')],
      unfollowedGroups: [createGroup('b'), createGroup('c')],
    },
    ...answers,
  });
  const stock = reactive<FollowableStock>({ stockId: 7, stockType: 'bond_index', isFollowed: true, followedNum: 10 });
  const told: string[] = [];
  const groups = useFollowGroups(shallowRef(stock), {
    onFollowChanged: (action, groupId) => told.push(`${action} ${groupId}`),
  });
  await groups.fetchData();
  return { ...groups, stock, told, requests };
}

it('has changed only when the set of followed groups has', async () => {
  const { changed, onFollowGroup, onUnfollowGroup, followedGroups, submitChanges, resetCache, requests } =
    await setUp();
  expect(requests).toEqual(['GET ugd/stock/followed/in-groups stockId=7&groupType=fo_bidx']);
  onFollowGroup('b');
  onUnfollowGroup('a');
  expect(changed.value).toBe(true);
  onFollowGroup('a');
  onUnfollowGroup('b');
  expect(changed.value).toBe(false);
  await submitChanges();
  expect(requests).toHaveLength(1);
  onUnfollowGroup('a');
  resetCache();
  expect(followedGroups.value.map(({ _id }) => _id)).toEqual(['a']);
});

it('sends all new groups, then all left ones, and shows the result at once', async () => {
  const { onFollowGroup, onUnfollowGroup, submitChanges, stock, told, requests, changed, isToggling } = await setUp();
  onUnfollowGroup('a');
  onFollowGroup('b');
  onFollowGroup('c');
  const submitted = submitChanges();
  expect([stock.followedNum, stock.isFollowed, isToggling.value]).toEqual([11, true, true]);
  await submitted;
  expect(requests.slice(1)).toEqual([
    'POST ugd/stock/followed/b {"stockId":7}',
    'POST ugd/stock/followed/c {"stockId":7}',
    'DELETE ugd/stock/followed/a/7',
  ]);
  expect(told).toEqual(['follow b', 'follow c', 'unfollow a']);
  expect([changed.value, isToggling.value]).toEqual([false, false]);
});

it.each([
  ['POST ugd/stock/followed/c', { isFollowed: true, followedNum: 11 }, ['follow b']],
  ['DELETE ugd/stock/followed/a/7', { isFollowed: true, followedNum: 12 }, ['follow b', 'follow c']],
])('after a refused %s the security shows what was accepted', async (refused, expected, accepted) => {
  const { onFollowGroup, onUnfollowGroup, submitChanges, stock, told, isToggling } = await setUp({
    [refused]: new Refusal(),
  });
  onUnfollowGroup('a');
  onFollowGroup('b');
  onFollowGroup('c');
  await expect(submitChanges()).rejects.toThrow();
  expect(stock).toMatchObject(expected);
  expect(told).toEqual(accepted);
  expect(isToggling.value).toBe(false);
});
