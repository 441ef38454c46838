import { xor } from 'es-toolkit';
import type { Ref } from 'vue';
import { computed, onMounted, ref, shallowRef } from 'vue';

import { ugdStockApi } from '@/api/ugdStockApi';
import { useRequest } from '@/api/useRequest';
import type { StockType } from '@/constants';
import { STOCK_TYPE_FOLLOWED_GROUP_TYPE } from '@/constants';

import type { SettingsGroupRecord, SettingsGroupType } from './SettingsGroupRecord';

/** Rows of lists carry the security's id as "stockId". */
export interface FollowableStock {
  _id?: number;
  stockId?: number;
  stockType: StockType;
  name?: string;
  shortName?: string;
  isFollowed?: boolean;
  followedNum?: number;
}

export type FollowAction = 'follow' | 'unfollow';

interface FollowGroups {
  followedGroups: SettingsGroupRecord[];
  unfollowedGroups: SettingsGroupRecord[];
}

interface FollowGroupsOptions {
  onFetchData?: () => void;
  onFollowChanged?: (action: FollowAction, groupId: string) => void;
  fetchOnMounted?: boolean;
}

const GROUP_TYPES: Partial<Record<StockType, SettingsGroupType>> = STOCK_TYPE_FOLLOWED_GROUP_TYPE;

export const getFollowedGroupType = ({ stockType }: FollowableStock): SettingsGroupType =>
  GROUP_TYPES[stockType] as SettingsGroupType;

export const getFollowableId = ({ _id, stockId }: FollowableStock): number => (_id ?? stockId) as number;
const getIds = (groups: SettingsGroupRecord[]): string[] => groups.map(({ _id }) => _id);

interface Answers {
  accepted: string[];
  refusal?: PromiseRejectedResult;
}

async function sendAll(groupIds: string[], send: (groupId: string) => Promise<unknown>): Promise<Answers> {
  const answers = await Promise.allSettled(groupIds.map(send));
  return {
    accepted: groupIds.filter((_, index) => answers[index]?.status === 'fulfilled'),
    refusal: answers.find((answer) => answer.status === 'rejected'),
  };
}

/** The user's follow groups with and without one security; moves between them are saved together. */
export function useFollowGroups(
  stock: Readonly<Ref<FollowableStock>>,
  { onFetchData, onFollowChanged, fetchOnMounted = false }: FollowGroupsOptions = {},
) {
  const saved = shallowRef<FollowGroups>({ followedGroups: [], unfollowedGroups: [] });
  const followedGroups = shallowRef<SettingsGroupRecord[]>([]);
  const unfollowedGroups = shallowRef<SettingsGroupRecord[]>([]);
  const isToggling = ref(false);
  const { status: isLoadingGroup, doRequest } = useRequest({ initStatus: 'success' });

  const changed = computed(() => xor(getIds(followedGroups.value), getIds(saved.value.followedGroups)).length > 0);

  function resetCache(): void {
    followedGroups.value = [...saved.value.followedGroups];
    unfollowedGroups.value = [...saved.value.unfollowedGroups];
  }

  async function fetchData(): Promise<void> {
    const stockId = getFollowableId(stock.value);
    const groups = await doRequest<Partial<FollowGroups> | undefined>(
      ugdStockApi.getFollowedInGroups(stockId, getFollowedGroupType(stock.value)),
    );
    if (stockId !== getFollowableId(stock.value)) return;
    saved.value = {
      followedGroups: groups?.followedGroups ?? [],
      unfollowedGroups: groups?.unfollowedGroups ?? [],
    };
    resetCache();
    onFetchData?.();
  }

  function move(groupId: string, from: Ref<SettingsGroupRecord[]>, to: Ref<SettingsGroupRecord[]>): void {
    const group = from.value.find(({ _id }) => _id === groupId);
    if (!group) return;
    from.value = from.value.filter((other) => other !== group);
    to.value = [...to.value, group];
  }

  /** Rejects when a change was refused; the security then shows what the server has accepted. */
  async function submitChanges(): Promise<void> {
    if (!changed.value) return;
    const record = stock.value;
    const stockId = getFollowableId(record);
    const [before, after] = [getIds(saved.value.followedGroups), getIds(followedGroups.value)];
    const added = after.filter((id) => !before.includes(id));
    const removed = before.filter((id) => !after.includes(id));
    const followedNum = record.followedNum ?? 0;

    function showFollowed(addedCount: number, removedCount: number): void {
      record.followedNum = followedNum + addedCount - removedCount;
      record.isFollowed = before.length + addedCount - removedCount > 0;
    }

    isToggling.value = true;
    showFollowed(added.length, removed.length);
    const follows = await sendAll(added, (groupId) => ugdStockApi.follow(stockId, groupId));
    const unfollows = follows.refusal
      ? { accepted: [], refusal: follows.refusal }
      : await sendAll(removed, (groupId) => ugdStockApi.unfollow(stockId, groupId));
    isToggling.value = false;

    showFollowed(follows.accepted.length, unfollows.accepted.length);
    for (const groupId of follows.accepted) onFollowChanged?.('follow', groupId);
    for (const groupId of unfollows.accepted) onFollowChanged?.('unfollow', groupId);
    if (unfollows.refusal) throw unfollows.refusal.reason;
    saved.value = { followedGroups: [...followedGroups.value], unfollowedGroups: [...unfollowedGroups.value] };
  }

  if (fetchOnMounted) onMounted(fetchData);

  return {
    followedGroups,
    unfollowedGroups,
    changed,
    isLoadingGroup,
    isToggling,
    fetchData,
    onFollowGroup: (groupId: string) => move(groupId, unfollowedGroups, followedGroups),
    onUnfollowGroup: (groupId: string) => move(groupId, followedGroups, unfollowedGroups),
    submitChanges,
    resetCache,
  };
}
