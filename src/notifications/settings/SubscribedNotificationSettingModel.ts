/*
 * Keeps the notification choices of one area and one kind of security in step with the server.
 * Loads run as a chain: follow groups, the subscriptions of the selected one, its alert groups,
 * then the alerts of the selected alert group; each step uses an id that an earlier one has set.
 * Changes go to the server first and reach the local state after its answer. The list of
 * categories is computed from that state and has to be rebuilt when ticks or alerts come or go.
 */
import { uniq } from 'es-toolkit';
import { markRaw } from 'vue';

import { reportFailure } from '@/api/reportFailure';
import { ugdApi } from '@/api/ugdApi';
import { ugdSettingsGroupApi } from '@/api/ugdSettingsGroupApi';
import { ugdStockApi } from '@/api/ugdStockApi';
import type { RequestStatus } from '@/api/useRequest';
import { useRequest } from '@/api/useRequest';
import { MEMO_SHARE_TYPE, SETTINGS_GROUP_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';
import type { FsConfigTable, MetricsDefinition } from '@/metrics/types';
import type { Option } from '@/ui/Option';
import { getCurrentUser } from '@/user/currentUser';
import type { SettingsGroupRecord } from '@/user/SettingsGroupRecord';

import { getAlertMetrics } from '../alertMetrics';
import type { NotificationCategory, SubscribedArea, SubscribedStockType } from '../catalogue/NOTIFICATION_MODELS';
import { SUBSCRIBED_NOTIFICATION_MODELS } from '../catalogue/NOTIFICATION_MODELS';
import { buildCategoryModelId, listNotificationModelIds } from '../catalogue/notificationModels';

import type { PriceMetricsSetting } from './PriceMetricsSetting';
import {
  createSelectors,
  findChosenVariant,
  getMetricsKey,
  isPriceMetricsId,
  proposeSetting,
} from './PriceMetricsSetting';
import type { SnCategory } from './snCategories';
import { listSnCategories } from './snCategories';

/** Stands for the securities of all follow groups. */
const ALL = 'all';

/** What the user subscribed to for one follow group, or for all of them. */
interface StockGroupSnSettings {
  /**
   * The alert groups hang on this id: it is sent as their parentGroupId when they are listed or
   * created.
   */
  _id?: string;
  /**
   * Holds the ticked events; price metrics are kept as alerts instead, see toggleSnMetrics.
   */
  tickNotificationIds?: string[];
  allFollowedStocksTickNotificationIds?: string[];
}

/** The server refuses a visitor, which opens the sign-in. */
const getUserId = async (): Promise<string> => (await getCurrentUser())?._id ?? '';

/**
 * The part of a group's record that the pickers need.
 */
type Named = Pick<SettingsGroupRecord, '_id' | 'name'>;

/** The subscriptions of the signed-in user for one area and one kind of security; every change is stored at once. */
export abstract class SubscribedNotificationSettingModel {
  readonly areaCode: SubscribedArea;
  readonly stockType: SubscribedStockType;

  stockGroupOptions: (Option<string> & { count?: number })[] = [];
  /**
   * Undefined until fetchStockGroups has run, which falls back to ALL.
   */
  selectedStockGroupId?: string;
  selectedStockGroupSnSettings: StockGroupSnSettings = {};
  selectedStockGroupPriceMetricsSettingGroups: Named[] = [];
  /**
   * Undefined when the follow group has no alert groups; then no alerts are loaded and inserting
   * one does nothing.
   */
  selectedPriceMetricsSettingsGroupId?: string;
  /** Nothing until it has been loaded. */
  selectedPriceMetricsGroupSettingsList?: PriceMetricsSetting[];
  snCategorySelectStatusList: SnCategory[] = [];
  /**
   * A position, not an id: it may point to another category after the list has been rebuilt.
   */
  snCategorySelectedIndex = 0;

  /**
   * markRaw keeps Vue from unwrapping the refs inside when the model itself is made reactive; the
   * getters below read status.value and need them as refs. The settings request alone starts
   * without the initial status 'success'.
   */
  private readonly requests = markRaw({
    stockGroups: useRequest({ initStatus: 'success' }),
    settings: useRequest(),
    settingGroups: useRequest({ initStatus: 'success' }),
    groupSettings: useRequest({ initStatus: 'success' }),
    change: useRequest({ initStatus: 'success' }),
    deleteAll: useRequest({ initStatus: 'success' }),
    tick: useRequest({ initStatus: 'success' }),
  });
  /** Answers to requests of an earlier chain of loads change nothing. */
  private chain = 0;

  constructor(areaCode: SubscribedArea, stockType: SubscribedStockType) {
    this.areaCode = areaCode;
    this.stockType = stockType;
  }

  get fetchStockGroupStatus(): RequestStatus {
    return this.requests.stockGroups.status.value;
  }

  get fetchNotificationSettingsStatus(): RequestStatus {
    return this.requests.settings.status.value;
  }

  get priceMetricsSettingsGroupsStatus(): RequestStatus {
    return this.requests.settingGroups.status.value;
  }

  get fetchPriceMetricsGroupSettingsStatus(): RequestStatus {
    return this.requests.groupSettings.status.value;
  }

  /**
   * Covers inserting, updating, deleting and sorting alerts as well as creating, renaming and
   * deleting their groups; deleting all alerts and ticking have a status of their own.
   */
  get priceMetricsSettingsChangedStatus(): RequestStatus {
    return this.requests.change.status.value;
  }

  get allPriceMetricsSettingsDeletedStatus(): RequestStatus {
    return this.requests.deleteAll.status.value;
  }

  get tickNotificationChangedStatus(): RequestStatus {
    return this.requests.tick.status.value;
  }

  get priceMetricsConfig(): FsConfigTable {
    return getAlertMetrics(this.stockType, this.areaCode);
  }

  get selectedCategory(): SnCategory | undefined {
    return this.snCategorySelectStatusList[this.snCategorySelectedIndex];
  }

  /**
   * A category that the area doesn't have yields an empty object, so callers can read its fields
   * without a check.
   */
  getCategoryConfig(dataCategory: string): Partial<NotificationCategory> {
    return SUBSCRIBED_NOTIFICATION_MODELS[this.stockType][this.areaCode][dataCategory] ?? {};
  }

  /**
   * With a sub key the id has four parts, such as company, cn, the category and 'fr' joined by
   * dots; without one it names the whole category in three. The sub key isn't checked against the
   * catalogue.
   */
  getNotificationModelId(dataCategory: string, subKey?: string): string {
    const { stockType, areaCode } = this;
    const [modelId] = subKey ? listNotificationModelIds([stockType], [areaCode], [dataCategory], [subKey]) : [];
    return modelId ?? buildCategoryModelId(stockType, areaCode, dataCategory);
  }

  /**
   * Expects the name with its "pm." prefix, which is cut off by length; undefined when the
   * catalogue has no such metric.
   */
  getPriceMetricsConfigByMetricsName(metricsName: string): MetricsDefinition | undefined {
    return this.priceMetricsConfig[getMetricsKey(metricsName)];
  }

  /** Each step needs what the one before it has brought. */
  async loadAll({ keepsFollowGroup = false } = {}): Promise<void> {
    // Raising the number outdates the loads still under way. If chain 4 waits for its
    // subscriptions when chain 5 starts, the answer for 4 is dropped and its remaining steps don't
    // begin.
    const chain = ++this.chain;
    // Skipping this keeps the selected follow group and its options, and reloads just what depends
    // on them.
    if (!keepsFollowGroup) await this.fetchStockGroups();
    if (chain === this.chain) await this.fetchStockGroupSnSettings();
    if (chain === this.chain) await this.fetchPriceMetricsSettingGroups();
    if (chain === this.chain) await this.fetchSelectedGroupPriceMetricsSettingsList();
  }

  async fetchStockGroups(): Promise<void> {
    // Has to be taken before the first await; afterwards it might already capture the number of a
    // newer chain.
    const isCurrent = this.watchChain();
    const groups = await this.requests.stockGroups.doRequest<Named[]>(
      ugdSettingsGroupApi.getList(await getUserId(), this.followGroupType),
    );
    if (!isCurrent()) return;
    const all = [{ _id: ALL, name: $t('my followed') }, ...groups];
    // Keeps the selection across a reload; when nothing is selected yet or the group is gone, all
    // securities are selected.
    if (!all.some(({ _id }) => _id === this.selectedStockGroupId)) this.selectedStockGroupId = ALL;
    this.stockGroupOptions = all.map(({ _id, name }) => ({ text: name, value: _id }));
  }

  /**
   * Writes into the existing options, so it has to run after fetchStockGroups, which replaces them
   * with options that have no count. A group missing from the answer gets an undefined count.
   */
  async fetchGroupStockCount(): Promise<void> {
    const { areaCode, followGroupType: groupType } = this;
    const { data: counts } = await ugdStockApi.getGroupedStocksCount<Record<string, number>>({ areaCode, groupType });
    for (const option of this.stockGroupOptions) option.count = counts[option.value];
  }

  async fetchStockGroupSnSettings(): Promise<void> {
    const isCurrent = this.watchChain();
    // Read before the request, so the query describes the selection at the time of the call.
    const { areaCode, stockType, followGroupId: stockGroupId } = this;
    const settings = await this.requests.settings.doRequest<StockGroupSnSettings>(
      ugdApi.getSubscribedNotificationSettings({ areaCode, stockType, stockGroupId }),
    );
    if (isCurrent()) this.selectedStockGroupSnSettings = settings;
  }

  async fetchPriceMetricsSettingGroups(): Promise<void> {
    const isCurrent = this.watchChain();
    // Comes from fetchStockGroupSnSettings, which therefore has to finish first.
    const { _id: parentGroupId } = this.selectedStockGroupSnSettings;
    const groups = await this.requests.settingGroups.doRequest<Named[]>(
      ugdSettingsGroupApi.getList(await getUserId(), SETTINGS_GROUP_TYPE.SUBSCRIBED_NOTIFICATION, {
        parentGroupId,
      }),
    );
    if (!isCurrent()) return;
    this.selectedStockGroupPriceMetricsSettingGroups = groups;
    // Selects the first group again on each load, or none when the list is empty; addSettingGroup
    // overrides this afterwards.
    this.selectedPriceMetricsSettingsGroupId = groups[0]?._id;
  }

  async fetchSelectedGroupPriceMetricsSettingsList(): Promise<void> {
    const isCurrent = this.watchChain();
    const groupId = this.selectedPriceMetricsSettingsGroupId;
    // Without a group there is nothing to ask for, and the list becomes empty, which differs from
    // undefined, meaning not loaded.
    const settings = groupId
      ? await this.requests.groupSettings.doRequest<PriceMetricsSetting[]>(
          ugdApi.getSubscribedNotificationGroupSettingsList({ groupId }),
        )
      : [];
    // The second check is needed because another alert group can be selected without starting a
    // new chain; its list must not be filled with the alerts of the former one.
    if (!isCurrent() || groupId !== this.selectedPriceMetricsSettingsGroupId) return;
    // Adds what the server's record is not relied on for: the definition and the selector objects.
    // An alert whose metric is not in the catalogue is left out of the list.
    this.selectedPriceMetricsGroupSettingsList = settings.flatMap((setting) => {
      const config = this.getPriceMetricsConfigByMetricsName(setting.metricsName);
      return config ? [{ ...setting, config, ...createSelectors(config, this.priceMetricsConfig) }] : [];
    });
    this.updateSnCategorySelectStatusList();
  }

  /**
   * Computes the list anew from the whole model; the methods that change ticks or alerts call it
   * after their state has settled.
   */
  updateSnCategorySelectStatusList(): void {
    this.snCategorySelectStatusList = listSnCategories(this);
  }

  /** Ticks an event; a price metric becomes an alert, or a proposal for one that is not stored yet. */
  async toggleSnMetrics(id: string, insert = true): Promise<{ settings: PriceMetricsSetting } | undefined> {
    // The prefix decides the way: "pm." leads to the alerts, any other id to the ticks.
    if (isPriceMetricsId(id)) {
      const settings = await this.toggleMetric(id);
      // Hands the proposal to the caller, who can store it later with insertPriceMetricsSettings.
      // Nothing has changed yet, so the categories need no rebuild.
      if (settings && !insert) return { settings };
      if (settings) {
        // Puts the new alert last: with three alerts at 0, 1 and 2 it gets 3.
        const index = this.selectedPriceMetricsGroupSettingsList?.length ?? 0;
        await this.insertPriceMetricsSettings({ ...settings, index });
      }
    } else {
      await this.toggleTick(id);
    }
    this.updateSnCategorySelectStatusList();
    return undefined;
  }

  async insertPriceMetricsSettings(setting: PriceMetricsSetting): Promise<void> {
    const groupId = this.selectedPriceMetricsSettingsGroupId;
    if (!groupId) return;
    const { insertedId } = await this.requests.change.doRequest<{ insertedId: string }>(
      ugdApi.addSubscribedNotificationGroupSettings(groupId, setting),
    );
    // The alert is stored in its group by now, but the list on display belongs to another one and
    // must not receive it.
    if (groupId !== this.selectedPriceMetricsSettingsGroupId) return;
    const list = this.selectedPriceMetricsGroupSettingsList ?? [];
    // The id from the server is what later updates and deletions find the alert by.
    this.selectedPriceMetricsGroupSettingsList = [...list, { ...setting, _id: insertedId }];
  }

  /** The list follows once the server has stored the change. */
  async updatePriceMetricsSettings(setting: PriceMetricsSetting): Promise<void> {
    await this.requests.change.doRequest(
      ugdApi.updateSubscribedNotificationGroupSettings(String(setting._id), setting),
    );
    // Replaces by id and keeps the position; if the list has meanwhile become that of another
    // group, no id matches and it keeps its entries.
    this.selectedPriceMetricsGroupSettingsList = this.selectedPriceMetricsGroupSettingsList?.map((other) =>
      other._id === setting._id ? setting : other,
    );
  }

  async updatePriceMetricsOptions(setting: PriceMetricsSetting): Promise<void> {
    // The chosen variant overrides metricsName and config, while range, duration and selectors
    // stay. When no variant fits, undefined spreads to nothing and the setting is stored as it was
    // passed in.
    await this.updatePriceMetricsSettings({ ...setting, ...findChosenVariant(setting, this.priceMetricsConfig) });
  }

  async deletePriceMetricsSttings({ _id }: PriceMetricsSetting): Promise<void> {
    await this.requests.change.doRequest(ugdApi.deleteSubscribedNotificationGroupSettings(String(_id)));
    this.selectedPriceMetricsGroupSettingsList = this.selectedPriceMetricsGroupSettingsList?.filter(
      (other) => other._id !== _id,
    );
    // Needed because the deleted alert may have been what marked its metric as chosen.
    this.updateSnCategorySelectStatusList();
  }

  async deleteGroupAllPriceMetricsSttings(): Promise<void> {
    // Held in a constant so that the check and the request concern the same group.
    const groupId = this.selectedPriceMetricsSettingsGroupId;
    if (!groupId) return;
    await this.requests.deleteAll.doRequest(ugdApi.deleteSubscribedNotificationGroupAllSettings(groupId));
    this.selectedPriceMetricsGroupSettingsList = [];
    this.updateSnCategorySelectStatusList();
  }

  async onSort(): Promise<void> {
    // The order on display is the new order: positions count from 0 and replace the former ones,
    // so the list has to be rearranged before the call.
    const orders = (this.selectedPriceMetricsGroupSettingsList ?? []).map(({ _id }, index) => ({ _id, index }));
    await this.requests.change.doRequest(ugdApi.updateSubscribedNotificationGroupSettingsOrders(orders));
  }

  async addSettingGroup(name: string): Promise<void> {
    const isCurrent = this.watchChain();
    const group = await this.requests.change.doRequest<Named>(
      ugdSettingsGroupApi.create({
        type: SETTINGS_GROUP_TYPE.SUBSCRIBED_NOTIFICATION,
        name,
        shareType: MEMO_SHARE_TYPE.PUBLIC,
        parentGroupId: this.selectedStockGroupSnSettings._id,
      }),
    );
    // The group is there: a failure from here on must not lead to a second one.
    try {
      // Reloading selects the first group, so the new one has to be selected after it, and its
      // alerts loaded last.
      await this.fetchPriceMetricsSettingGroups();
      if (!isCurrent()) return;
      this.selectedPriceMetricsSettingsGroupId = group._id;
      await this.fetchSelectedGroupPriceMetricsSettingsList();
    } catch (error) {
      // Reported rather than thrown, so the caller sees the creation as done and doesn't offer it
      // again.
      reportFailure(error);
    }
  }

  /**
   * Leaves the local list of groups as it is; the new name appears there after
   * fetchPriceMetricsSettingGroups.
   */
  async updateSettingGroup(groupId: string, name: string): Promise<void> {
    await this.requests.change.doRequest(ugdSettingsGroupApi.rename(groupId, name));
  }

  /**
   * Touches neither the list of groups nor the selection, so a caller has to reload both.
   */
  async deleteSettingGroup(groupId: string): Promise<void> {
    await this.requests.change.doRequest(ugdSettingsGroupApi.delete(groupId));
  }

  private get followGroupType(): string {
    return this.stockType === 'index' ? SETTINGS_GROUP_TYPE.FOLLOWED_INDEX : SETTINGS_GROUP_TYPE.FOLLOWED_COMPANY;
  }

  /** As the server names it: nothing for all groups. */
  private get followGroupId(): string | undefined {
    // ALL exists on the client's side as an option value and is turned into undefined before a
    // request.
    return this.selectedStockGroupId === ALL ? undefined : this.selectedStockGroupId;
  }

  /**
   * Remembers the present number and answers later whether it still holds. Loads called on their
   * own don't raise it, so they outdate nothing.
   */
  private watchChain(): () => boolean {
    const { chain } = this;
    return () => chain === this.chain;
  }

  private async toggleTick(id: string): Promise<void> {
    // Keeps the object of the group that was shown at the click. If another group is loaded while
    // the request runs, the answer still changes the right one.
    const settings = this.selectedStockGroupSnSettings;
    const { areaCode, stockType, followGroupId } = this;
    const isTicked = settings.tickNotificationIds?.includes(id);
    await this.requests.tick.doRequest(
      isTicked
        ? ugdApi.unselectTickSubscribedNotificationIds(areaCode, stockType, followGroupId as string, id)
        : ugdApi.selectTickSubscribedNotificationIds(areaCode, stockType, followGroupId as string, id),
    );
    const others = (settings.tickNotificationIds ?? []).filter((other) => other !== id);
    // Ticking puts the id in front: with a and b ticked, c gives c, a, b, and toggling b gives a.
    // uniq also removes repeats that were already stored.
    settings.tickNotificationIds = uniq(isTicked ? others : [id, ...others]);
  }

  /** Deletes the alert of a plain metric that has one; else answers what a new one would be. */
  private async toggleMetric(metricsName: string): Promise<PriceMetricsSetting | undefined> {
    // A picker stands for many variants and may lead to several alerts, so choosing it proposes
    // another one instead of deleting.
    const isPicker = this.getPriceMetricsConfigByMetricsName(metricsName)?.isFictive;
    const stored =
      !isPicker && this.selectedPriceMetricsGroupSettingsList?.find((setting) => setting.metricsName === metricsName);
    if (stored) {
      await this.deletePriceMetricsSttings(stored);
      // The caller reads undefined as nothing to insert, both after a deletion and when no
      // proposal could be made.
      return undefined;
    }
    // For a picker this is its default variant, so the proposal's name can differ from the one
    // passed in.
    const proposal = proposeSetting(metricsName, this.priceMetricsConfig);
    if (!proposal) {
      console.error(`selectedMetricsName metricsName:${getMetricsKey(metricsName)} have no corresponding configs`);
    }
    return proposal;
  }
}

/**
 * Works on the company tables of the catalogue and the groups of followed companies.
 */
export class CompanySubscribedNotificationSettingModel extends SubscribedNotificationSettingModel {
  constructor(areaCode: SubscribedArea) {
    super(areaCode, 'company');
  }
}

/**
 * Works on the index tables and the groups of followed indices; its alerts use the index metrics.
 */
export class IndexSubscribedNotificationSettingModel extends SubscribedNotificationSettingModel {
  constructor(areaCode: SubscribedArea) {
    super(areaCode, 'index');
  }
}
