/*
 * Manages settings groups: listing, creating, renaming, copying, ordering and sharing them, and
 * the metrics or scatter settings they hold. The group's id goes into the path for update and the
 * two deletions, but most other changes send it in the body as _id. Moving a method from one form
 * to the other changes the request the server sees.
 */
import { pick } from 'es-toolkit';

import type { AreaCode, FsTableType } from '@/constants';

import { ApiBase, segment } from './ApiBase';
import type { Fields, Id } from './requestFields';

export class UgdSettingsGroupApi extends ApiBase {
  /**
   * The user and type are separate arguments and always form part of the query. The filter only
   * adds keys it really has, so the empty default leaves just those two.
   */
  getList<T = unknown>(userId: Id, type: string, filter: Fields<'areaCode' | 'fsTableType' | 'parentGroupId'> = {}) {
    return this.client.get<T>('ugd/settings-groups', {
      params: { userId, type, ...pick(filter, ['areaCode', 'fsTableType', 'parentGroupId']) },
    });
  }

  create = this.posts('ugd/settings-groups', ['type', 'name', 'shareType', 'areaCode', 'fsTableType', 'parentGroupId']);

  update<T = unknown>(groupId: Id, name: string, shareType: string) {
    return this.client.put<T>(`ugd/settings-groups/update/${segment(groupId)}`, { name, shareType });
  }

  rename<T = unknown>(groupId: Id, name: string) {
    return this.client.put<T>('ugd/settings-groups/rename', { _id: groupId, name });
  }

  /**
   * Goes out as a PUT although it takes a new name. The options default to an empty object so that
   * reading parentGroupId from them cannot throw when the caller omits them.
   */
  copy<T = unknown>(groupId: Id, name: string, { parentGroupId }: Fields<'parentGroupId'> = {}) {
    return this.client.put<T>('ugd/settings-groups/copy', { _id: groupId, name, parentGroupId });
  }

  changeShareType<T = unknown>(groupId: Id, shareType: string) {
    return this.client.put<T>('ugd/settings-groups/change-share-type', { _id: groupId, shareType });
  }

  /**
   * Needs the parent as well as the group, whereas targetOnAllGroups sends the group alone.
   */
  targetOnCurrentGroup<T = unknown>(groupId: Id, parentGroupId: Id) {
    return this.client.put<T>('ugd/settings-groups/target-on-current-group', { _id: groupId, parentGroupId });
  }

  targetOnAllGroups<T = unknown>(groupId: Id) {
    return this.client.put<T>('ugd/settings-groups/target-on-all-groups', { _id: groupId });
  }

  updateOrders<T = unknown>(orders: object[]) {
    return this.client.put<T>('ugd/settings-groups/orders', { orders });
  }

  delete<T = unknown>(groupId: Id) {
    return this.client.delete<T>(`ugd/settings-groups/${segment(groupId)}`);
  }

  /**
   * Copies just the settings that are present, so passing only metricsIds leaves otherConfig out
   * of the body instead of sending it empty.
   */
  updateMetricsSettings<T = unknown>(groupId: Id, fields: Fields<'metricsIds' | 'otherConfig'>) {
    return this.client.put<T>('ugd/settings-groups/metrics-settings', {
      _id: groupId,
      ...pick(fields, ['metricsIds', 'otherConfig']),
    });
  }

  deleteMetricsSettings<T = unknown>(groupId: Id) {
    return this.client.delete<T>(`ugd/settings-groups/metrics-settings/${segment(groupId)}`);
  }

  /**
   * Has no separate argument for the group: groupId is one of the picked fields and is sent under
   * that name, not as _id. The type, area and table are given each time. A new setting has to be
   * added both to the type and to the picked list, or it will not be sent.
   */
  updateScatterSettings<T = unknown>(
    groupType: string,
    areaCode: AreaCode,
    fsTableType: FsTableType,
    fields: Fields<
      | 'groupId'
      | 'name'
      | 'xDataViewMode'
      | 'yDataViewMode'
      | 'xAxisType'
      | 'yAxisType'
      | 'xMetricsId'
      | 'yMetricsId'
      | 'sizeMetricsId'
      | 'pointSizeSortType'
      | 'xAuxiliarylineValue'
      | 'yAuxiliarylineValue'
      | 'showXAuxiliaryline'
      | 'showYAuxiliaryline'
    >,
  ) {
    return this.client.put<T>('ugd/settings-groups/set-settings/s_c', {
      groupType,
      areaCode,
      fsTableType,
      ...pick(fields, [
        'groupId',
        'name',
        'xDataViewMode',
        'yDataViewMode',
        'xAxisType',
        'yAxisType',
        'xMetricsId',
        'yMetricsId',
        'sizeMetricsId',
        'pointSizeSortType',
        'xAuxiliarylineValue',
        'yAuxiliarylineValue',
        'showXAuxiliaryline',
        'showYAuxiliaryline',
      ]),
    });
  }
}

export const ugdSettingsGroupApi = new UgdSettingsGroupApi();
