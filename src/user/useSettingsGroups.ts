import type { MaybeRefOrGetter } from 'vue';
import { computed, onMounted, shallowRef, toValue, watch } from 'vue';

import { reportFailure } from '@/api/reportFailure';
import { ugdSettingsGroupApi } from '@/api/ugdSettingsGroupApi';
import { useRequest } from '@/api/useRequest';
import type { ValueOf } from '@/constants';
import { GROUP_TARGET_SCOPE, SETTINGS_GROUP_TYPE } from '@/constants';

import type { AreaFsConfig, StatementFamily } from './getSettingsGroupMetrics';
import { getSettingsGroupMetrics } from './getSettingsGroupMetrics';
import { getCachedGroups } from './settingsGroupCache';
import type { SettingsGroupRecord, SettingsGroupType } from './SettingsGroupRecord';

export interface SettingsGroupInputs extends StatementFamily {
  parentGroupId?: string;
  initSelectedId?: string;
  /** The securities whose metrics a company group can hold. */
  stocks?: readonly StatementFamily[];
}

interface SettingsGroupsOptions {
  onSelectedChange?: (group: SettingsGroupRecord) => void;
  fetchOnMounted?: boolean;
}

/** Loads, selects and edits the user's settings groups of one type, below one parent group if there is one. */
export function useSettingsGroups(
  userId: MaybeRefOrGetter<string>,
  type: SettingsGroupType,
  inputs: SettingsGroupInputs,
  { onSelectedChange, fetchOnMounted = true }: SettingsGroupsOptions = {},
) {
  const isCompanyMetricsType = type === SETTINGS_GROUP_TYPE.METRICS_SETTINGS_COMPANY_GROUP;

  const cached = computed(() => getCachedGroups(type, inputs.parentGroupId));
  const groups = computed(() => cached.value.list);
  const selectedId = computed(() => cached.value.selectedId);
  const selectedGroup = computed(() => groups.value.find(({ _id }) => _id === selectedId.value) ?? groups.value[0]);

  const areaCodeToFsConfigMap = shallowRef<AreaFsConfig>({});

  /** The newest one: a list that is still on its way for another parent keeps nobody waiting. */
  const listRequest = shallowRef(useRequest({ initStatus: 'success' }));
  const status = computed(() => listRequest.value.status.value);
  const addRequest = useRequest({ initStatus: 'success' });
  const copyRequest = useRequest({ initStatus: 'success' });
  const renameRequest = useRequest({ initStatus: 'success' });
  const updateRequest = useRequest({ initStatus: 'success' });
  const deleteRequest = useRequest({ initStatus: 'success' });
  const operateRequest = useRequest({ initStatus: 'success' });

  let reported: SettingsGroupRecord | undefined;

  function report(): void {
    reported = selectedGroup.value;
    if (reported) onSelectedChange?.(reported);
  }

  const reportChange = (): void => {
    if (selectedGroup.value?._id !== reported?._id) report();
  };

  function updateAreaCodeToFsConfigMap(): void {
    areaCodeToFsConfigMap.value = getSettingsGroupMetrics(
      type,
      isCompanyMetricsType ? (inputs.stocks ?? []) : [inputs],
    );
  }

  /** The owner hears of the selection once, whether it was kept or has changed. */
  async function fetchData(): Promise<void> {
    const { areaCode, fsTableType, parentGroupId, initSelectedId } = inputs;
    if (isCompanyMetricsType && !parentGroupId) return;
    const target = cached.value;
    const request = useRequest();
    listRequest.value = request;
    const answer = await request
      .doRequest<SettingsGroupRecord[] | undefined>(
        ugdSettingsGroupApi.getList(toValue(userId), type, { areaCode, fsTableType, parentGroupId }),
      )
      .catch((error: unknown) => {
        // A group can have been chosen meanwhile.
        if (target === cached.value) reportChange();
        throw error;
      });
    if (request !== listRequest.value) return;
    const list = answer ?? [];
    target.list = list;
    const wanted = target.selectedId ?? initSelectedId;
    target.selectedId = (list.find(({ _id }) => _id === wanted) ?? list[0])?._id;
    if (target === cached.value) report();
  }

  const load = (): Promise<void> => fetchData().catch(reportFailure);

  watch(
    () => inputs.parentGroupId,
    () => {
      // The same group below another parent is another choice.
      reported = undefined;
      void load();
    },
  );
  watch([() => inputs.areaCode, () => inputs.fsTableType], () => {
    updateAreaCodeToFsConfigMap();
    void load();
  });
  watch(
    () => inputs.stocks,
    (stocks) => {
      updateAreaCodeToFsConfigMap();
      if (stocks?.length && !selectedGroup.value?.settings?.metricsIds) void load();
    },
  );
  // Also a choice made in another selector of the same groups; a load under way reports by itself.
  watch(selectedId, () => {
    if (status.value !== 'loading') reportChange();
  });
  if (fetchOnMounted) {
    onMounted(() => {
      updateAreaCodeToFsConfigMap();
      void load();
    });
  }

  function append(group: SettingsGroupRecord): void {
    cached.value.list = [...cached.value.list, group];
    cached.value.selectedId = group._id;
  }

  function change(groupId: string, fields: Partial<SettingsGroupRecord>): void {
    cached.value.list = cached.value.list.map((group) => (group._id === groupId ? { ...group, ...fields } : group));
  }

  async function onAddGroup(name: string, shareType: SettingsGroupRecord['shareType']): Promise<void> {
    const { areaCode, fsTableType, parentGroupId } = inputs;
    const fields = { type, name, shareType, parentGroupId, areaCode, fsTableType };
    append(await addRequest.doRequest<SettingsGroupRecord>(ugdSettingsGroupApi.create(fields)));
  }

  async function onCopyGroup(name: string): Promise<void> {
    const { parentGroupId } = inputs;
    const groupId = selectedId.value as string;
    append(
      await copyRequest.doRequest<SettingsGroupRecord>(ugdSettingsGroupApi.copy(groupId, name, { parentGroupId })),
    );
  }

  async function onRenameGroup(name: string, group?: SettingsGroupRecord): Promise<void> {
    const groupId = group?._id ?? (selectedId.value as string);
    await renameRequest.doRequest(ugdSettingsGroupApi.rename(groupId, name));
    change(groupId, { name });
  }

  async function onUpdateGroup({ _id, name, shareType }: SettingsGroupRecord): Promise<void> {
    await updateRequest.doRequest(ugdSettingsGroupApi.update(_id, name, shareType));
    change(_id, { name, shareType });
  }

  async function onDeleteGroup({ _id }: SettingsGroupRecord): Promise<void> {
    await deleteRequest.doRequest(ugdSettingsGroupApi.delete(_id));
    const target = cached.value;
    const index = target.list.findIndex((group) => group._id === _id);
    target.list = target.list.filter((group) => group._id !== _id);
    if (target.selectedId === _id) target.selectedId = target.list[Math.max(index - 1, 0)]?._id;
  }

  async function updateOrders(ordered: readonly SettingsGroupRecord[]): Promise<void> {
    const orders = ordered.map(({ _id }, index) => ({ _id, index }));
    await operateRequest.doRequest(ugdSettingsGroupApi.updateOrders(orders));
  }

  async function onApplyTargetTypeChanged(
    { _id }: SettingsGroupRecord,
    target: ValueOf<typeof GROUP_TARGET_SCOPE>,
  ): Promise<void> {
    const parentGroupId = target === GROUP_TARGET_SCOPE.CURRENT_GROUP ? inputs.parentGroupId : undefined;
    await operateRequest.doRequest(
      parentGroupId
        ? ugdSettingsGroupApi.targetOnCurrentGroup(_id, parentGroupId)
        : ugdSettingsGroupApi.targetOnAllGroups(_id),
    );
    change(_id, { parentGroupId });
  }

  return {
    groups,
    selectedId,
    selectedGroup,
    groupsTargetCurrent: computed(() =>
      groups.value.filter(({ parentGroupId }) => parentGroupId && parentGroupId === inputs.parentGroupId),
    ),
    groupsTargetAll: computed(() => groups.value.filter(({ parentGroupId }) => !parentGroupId)),
    areaCodeToFsConfigMap,
    status,
    addStatus: addRequest.status,
    copyStatus: copyRequest.status,
    renameStatus: renameRequest.status,
    updateStatus: updateRequest.status,
    deleteStatus: deleteRequest.status,
    operateStatus: operateRequest.status,
    fetchData,
    onSelectGroup: ({ _id }: Pick<SettingsGroupRecord, '_id'>): void => void (cached.value.selectedId = _id),
    onAddGroup,
    onCopyGroup,
    onRenameGroup,
    onUpdateGroup,
    onDeleteGroup,
    updateOrders,
    onApplyTargetTypeChanged,
    updateAreaCodeToFsConfigMap,
  };
}
