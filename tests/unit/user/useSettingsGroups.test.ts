import { flushPromises, mount } from '@vue/test-utils';
import { beforeEach, expect, it, vi } from 'vitest';
import { defineComponent, reactive } from 'vue';

import { settingsGroupCache } from '@/user/settingsGroupCache';
import type { SettingsGroupRecord, SettingsGroupType } from '@/user/SettingsGroupRecord';
import type { SettingsGroupInputs } from '@/user/useSettingsGroups';
import { useSettingsGroups } from '@/user/useSettingsGroups';

import { Refusal, serveRequests } from '../../support/serveRequests';

vi.mock('@/api/toasts');

const createGroup = (_id: string, rest = {}) => ({ _id, name: _id, type: 'fo_co', shareType: 'private', ...rest });
const LIST = 'GET ugd/settings-groups';

async function mountSelector(inputs: SettingsGroupInputs = {}, type: SettingsGroupType = 'fo_co') {
  const told: string[] = [];
  let groups!: ReturnType<typeof useSettingsGroups>;
  mount(
    defineComponent(() => {
      groups = useSettingsGroups('u-1', type, inputs, { onSelectedChange: ({ _id }) => told.push(_id) });
      return () => null;
    }),
  );
  await flushPromises();
  return { ...groups, told };
}

beforeEach(() => settingsGroupCache.clear());

it('tells each selection once: the first, a kept one, a lost one and one made elsewhere', async () => {
  serveRequests({ [LIST]: [createGroup('a'), createGroup('b')] });
  const first = await mountSelector({ initSelectedId: 'b' });
  const second = await mountSelector();
  expect([first.told, second.told]).toEqual([['b'], ['b']]);

  second.onSelectGroup({ _id: 'a' });
  await flushPromises();
  expect([first.told, second.told]).toEqual([
    ['b', 'a'],
    ['b', 'a'],
  ]);

  await first.fetchData();
  serveRequests({ [LIST]: [createGroup('b'), createGroup('c')] });
  await first.fetchData();
  await flushPromises();
  expect(first.told).toEqual(['b', 'a', 'a', 'b']);
  expect(second.told).toEqual(['b', 'a', 'b']);
});

it('loads metrics groups for the current follow group only', async () => {
  const requests = serveRequests({
    [LIST]: [createGroup('all'), createGroup('own', { parentGroupId: 'p2' })],
  });
  const inputs = reactive<SettingsGroupInputs>({});
  const { told, groupsTargetAll, groupsTargetCurrent } = await mountSelector(inputs, 'ms_co_grp');
  expect(requests).toHaveLength(0);
  inputs.parentGroupId = 'p2';
  await flushPromises();
  expect(requests).toEqual([`${LIST} userId=u-1&type=ms_co_grp&parentGroupId=p2`]);
  expect(told).toEqual(['all']);
  const getIds = (groups: SettingsGroupRecord[]) => groups.map(({ _id }) => _id);
  expect([getIds(groupsTargetCurrent.value), getIds(groupsTargetAll.value)]).toEqual([['own'], ['all']]);
});

it.each([
  ['a', 'b'],
  ['c', 'b'],
])('after group %s has been deleted %s is selected', async (deleted, selected) => {
  serveRequests({ [LIST]: ['a', 'b', 'c'].map((id) => createGroup(id)) });
  const { groups, selectedId, onSelectGroup, onDeleteGroup } = await mountSelector();
  onSelectGroup({ _id: deleted });
  await onDeleteGroup(groups.value.find(({ _id }) => _id === deleted)!);
  expect(selectedId.value).toBe(selected);
});

it('tells the group known below another parent, though its list fails to load', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => undefined);
  serveRequests({ [LIST]: [createGroup('all')] });
  const inputs = reactive<SettingsGroupInputs>({ parentGroupId: 'p1' });
  const { told } = await mountSelector(inputs, 'ms_co_grp');
  inputs.parentGroupId = 'p2';
  await flushPromises();
  serveRequests({ [LIST]: new Refusal() });
  inputs.parentGroupId = 'p1';
  await flushPromises();
  expect(told).toEqual(['all', 'all', 'all']);
});

it('waits for the list of the present parent alone', async () => {
  serveRequests({ [LIST]: new Promise(() => undefined) });
  const inputs = reactive<SettingsGroupInputs>({ parentGroupId: 'p1' });
  const { status } = await mountSelector(inputs, 'ms_co_grp');
  expect(status.value).toBe('loading');
  serveRequests({ [LIST]: [] });
  inputs.parentGroupId = 'p2';
  await flushPromises();
  expect(status.value).toBe('success');
});

it('tells a group that was chosen while the list failed to load', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => undefined);
  serveRequests({ [LIST]: [createGroup('a'), createGroup('b')] });
  const selector = await mountSelector();
  serveRequests({ [LIST]: new Refusal() });
  const loading = selector.fetchData();
  selector.onSelectGroup({ _id: 'b' });
  await expect(loading).rejects.toThrow();
  expect(selector.told).toEqual(['a', 'b']);
});
