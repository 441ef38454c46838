/*
 * Sends the requests about a user's own data: likes and favourites, post feeds, notification rules
 * and stock accounts. Methods pick the fields that their endpoint takes from broader filter
 * objects, so callers can hand one filter to several of them. Ids in paths pass through segment,
 * and the three feeds can also be cancelled by the caller. Nothing is kept between calls: after a
 * change, such as a new rule or an imported order, the caller has to ask for the lists again.
 */
import { pick } from 'es-toolkit';

import type { AreaCode, StockType } from '@/constants';

import { ApiBase, createCancelToken, segment } from './ApiBase';
import type { Cancellable, Fields, Id } from './requestFields';
import type { Paging } from './types';

/** One filter for every feed; a feed sends what it knows of it. */
type FeedFilter = Fields<
  'indexesTypes' | 'stockType' | 'groupId' | 'announcementType' | 'notificationCategoryTypes' | 'lastIds' | 'lastDate'
>;

export class UgdApi extends ApiBase {
  /**
   * The post id alone isn't enough: indexesType goes along in the body, here and in the three
   * other calls that set or undo a like or a favourite.
   */
  thumbsUpPost<T = unknown>(postId: Id, indexesType: string) {
    return this.client.post<T>(`ugd/thumbs-up/${segment(postId)}/thumbs-up-post`, { indexesType });
  }

  unthumbsUpPost<T = unknown>(postId: Id, indexesType: string) {
    return this.client.post<T>(`ugd/thumbs-up/${segment(postId)}/unthumbs-up-post`, { indexesType });
  }

  getPostThumbsUpList<T = unknown>({ postId, indexesType }: Fields<'postId' | 'indexesType'>, paging: Paging = {}) {
    return this.client.post<T>(`ugd/thumbs-up/${segment(postId)}/list`, {
      params: pick(paging, ['pageIndex', 'pageSize']),
      indexesType,
    });
  }

  favoritePost<T = unknown>(postId: Id, indexesType: string) {
    return this.client.post<T>(`ugd/favorite/${segment(postId)}/favorite-post`, { indexesType });
  }

  unfavoritePost<T = unknown>(postId: Id, indexesType: string) {
    return this.client.post<T>(`ugd/favorite/${segment(postId)}/unfavorite-post`, { indexesType });
  }

  /**
   * This feed continues from lastIds and lastDate and sends no pageIndex, so to load more, the
   * caller passes those two on. It takes all seven filter fields, more than the other two feeds.
   * The second argument has no default, because the cancel callback is required.
   */
  getMyFollowedStocksPostList<T = unknown>(filter: FeedFilter, { pageSize, cancelTokenInvoker }: Paging & Cancellable) {
    return this.client.post<T>(
      'ugd/posts/list/my-followed-stocks',
      {
        ...pick(filter, [
          'indexesTypes',
          'stockType',
          'groupId',
          'announcementType',
          'notificationCategoryTypes',
          'lastIds',
          'lastDate',
        ]),
        pageSize,
      },
      { cancelToken: createCancelToken(cancelTokenInvoker) },
    );
  }

  /**
   * The callback is taken out of the object first, so that only paging values remain to pick from.
   * Of the filter just four fields are sent; a groupId or announcementType set for the followed
   * feed is dropped.
   */
  getMyThumbupStocksPostList<T = unknown>(filter: FeedFilter, { cancelTokenInvoker, ...paging }: Paging & Cancellable) {
    return this.client.post<T>(
      'ugd/posts/list/my-thumbups',
      {
        ...pick(paging, ['pageIndex', 'pageSize']),
        ...pick(filter, ['indexesTypes', 'stockType', 'lastIds', 'lastDate']),
      },
      { cancelToken: createCancelToken(cancelTokenInvoker) },
    );
  }

  /**
   * Builds the same body as the thumbups feed and differs in the path, so a field added to one
   * probably belongs in the other.
   */
  getMyFavoriteStocksPostList<T = unknown>(
    filter: FeedFilter,
    { cancelTokenInvoker, ...paging }: Paging & Cancellable,
  ) {
    return this.client.post<T>(
      'ugd/posts/list/my-favorites',
      {
        ...pick(paging, ['pageIndex', 'pageSize']),
        ...pick(filter, ['indexesTypes', 'stockType', 'lastIds', 'lastDate']),
      },
      { cancelToken: createCancelToken(cancelTokenInvoker) },
    );
  }

  getNotificationExampleById<T = unknown>(id: Id) {
    return this.client.get<T>(`ugd/posts/notification-example/${segment(id)}`);
  }

  getSubscribedNotificationSettings = this.gets('ugd/subscribed-notification/settings', [
    'areaCode',
    'stockType',
    'stockGroupId',
  ]);

  /**
   * Both stockGroupId and notificationId are of type Id, so the compiler won't notice if a caller
   * swaps them. The group comes first in the arguments, although the body lists it last.
   */
  selectTickSubscribedNotificationIds<T = unknown>(
    areaCode: AreaCode,
    stockType: StockType,
    stockGroupId: Id,
    notificationId: Id,
  ) {
    return this.client.post<T>('ugd/subscribed-notification/select-tick-notification-id', {
      areaCode,
      stockType,
      notificationId,
      stockGroupId,
    });
  }

  /**
   * Takes its arguments in the same order as the select call, so a toggle can pass one list to
   * either.
   */
  unselectTickSubscribedNotificationIds<T = unknown>(
    areaCode: AreaCode,
    stockType: StockType,
    stockGroupId: Id,
    notificationId: Id,
  ) {
    return this.client.post<T>('ugd/subscribed-notification/unselect-tick-notification-id', {
      areaCode,
      stockType,
      notificationId,
      stockGroupId,
    });
  }

  getSubscribedNotificationGroupSettingsList<T = unknown>({ groupId }: Fields<'groupId'>) {
    return this.client.get<T>('ugd/subscribed-notification/group-settings-list', { params: { groupId } });
  }

  /**
   * The index can be given only when a rule is created; the update below doesn't take it, and
   * orders are changed through updateSubscribedNotificationGroupSettingsOrders.
   */
  addSubscribedNotificationGroupSettings<T = unknown>(
    groupId: Id,
    fields: Fields<'metricsName' | 'minValue' | 'maxValue' | 'durationDays' | 'index'>,
  ) {
    return this.client.post<T>('ugd/subscribed-notification/group-settings', {
      groupId,
      ...pick(fields, ['metricsName', 'minValue', 'maxValue', 'durationDays', 'index']),
    });
  }

  /**
   * The rule is named by id in the body, not in the path as in the delete call. Fields left out
   * are absent from the request, while a null is sent as null.
   */
  updateSubscribedNotificationGroupSettings<T = unknown>(
    ruleId: Id,
    fields: Fields<'metricsName' | 'minValue' | 'maxValue' | 'durationDays'>,
  ) {
    return this.client.put<T>('ugd/subscribed-notification/group-settings', {
      id: ruleId,
      ...pick(fields, ['metricsName', 'minValue', 'maxValue', 'durationDays']),
    });
  }

  /**
   * Takes the id of one rule, whereas the next method takes a group id and addresses all settings
   * of that group. Both are of type Id, so a mix-up compiles.
   */
  deleteSubscribedNotificationGroupSettings<T = unknown>(ruleId: Id) {
    return this.client.delete<T>(`ugd/subscribed-notification/group-settings/${segment(ruleId)}`);
  }

  deleteSubscribedNotificationGroupAllSettings<T = unknown>(groupId: Id) {
    return this.client.delete<T>(`ugd/subscribed-notification/group-all-settings/${segment(groupId)}`);
  }

  /**
   * The array is wrapped under groupSettingsOrders, since the body is an object.
   */
  updateSubscribedNotificationGroupSettingsOrders<T = unknown>(orders: object[]) {
    return this.client.put<T>('ugd/subscribed-notification/orders', { groupSettingsOrders: orders });
  }

  getSubscribedNotificationByPostId<T = unknown>(postId: Id) {
    return this.client.get<T>(`ugd/subscribed-notification/notification/post/${segment(postId)}`);
  }

  /**
   * A POST without a body: the account id in the path is all it sends, as in getHoldingsCurrent.
   */
  getStockAccountInitInfo<T = unknown>(accountId: Id) {
    return this.client.post<T>(`ugd/stock-account/${segment(accountId)}/init-info`);
  }

  /**
   * The file is the whole body, sent as raw bytes and not as a form, so the account and the kind
   * have to travel in the path. The explicit content type marks it as binary whatever type the
   * Blob carries.
   */
  importDeliveryOrder<T = unknown>(accountId: Id, kind: string, content: Blob) {
    return this.client.post<T>(
      `ugd/stock-account/${segment(accountId)}/import-delivery-order/${segment(kind)}`,
      content,
      { headers: { 'content-type': 'application/octet-stream' } },
    );
  }

  deleteStockAccount<T = unknown>(accountId: Id) {
    return this.client.delete<T>(`ugd/stock-account/${segment(accountId)}`);
  }

  getHoldingsCurrent<T = unknown>(accountId: Id) {
    return this.client.post<T>(`ugd/stock-account/${segment(accountId)}/current`);
  }

  /**
   * Without a filter the body is an empty object, so no date limits are sent.
   */
  getStockAccountNetValueInfoList<T = unknown>(accountId: Id, filter: Fields<'startDate' | 'endDate'> = {}) {
    return this.client.post<T>(
      `ugd/stock-account/${segment(accountId)}/net-value-info-list`,
      pick(filter, ['startDate', 'endDate']),
    );
  }

  /**
   * Filter and paging end up side by side in one flat body. Their picked names don't overlap, so
   * the order of the two spreads doesn't matter.
   */
  getStockAccountTradingRecords<T = unknown>(
    accountId: Id,
    filter: Fields<'stockIds' | 'startDate' | 'endDate'> = {},
    paging: Paging = {},
  ) {
    return this.client.post<T>(`ugd/stock-account/${segment(accountId)}/trading-records`, {
      ...pick(filter, ['stockIds', 'startDate', 'endDate']),
      ...pick(paging, ['pageIndex', 'pageSize']),
    });
  }

  /**
   * The only account query here that also takes a granularity, next to the two dates.
   */
  getStockAccountDrawdownData<T = unknown>(
    accountId: Id,
    filter: Fields<'startDate' | 'endDate' | 'granularity'> = {},
  ) {
    return this.client.post<T>(
      `ugd/stock-account/${segment(accountId)}/drawdown-data`,
      pick(filter, ['startDate', 'endDate', 'granularity']),
    );
  }

  getStockAccountSettings<T = unknown>(accountId: Id) {
    return this.client.get<T>(`ugd/stock-account/${segment(accountId)}/settings`);
  }

  /**
   * Posts to the path that getStockAccountSettings reads. A setting left out is absent from the
   * body, so a caller can send the currency alone.
   */
  setStockAccountSettings<T = unknown>(
    accountId: Id,
    fields: Fields<'currency' | 'shareholdingsInfoList' | 'availableBalance'>,
  ) {
    return this.client.post<T>(
      `ugd/stock-account/${segment(accountId)}/settings`,
      pick(fields, ['currency', 'shareholdingsInfoList', 'availableBalance']),
    );
  }

  /**
   * The transactionType is read directly instead of picked, so its key is in the body object even
   * when the filter lacks it, with the value undefined.
   */
  getStockAccountDeliveryOrderList<T = unknown>(
    accountId: Id,
    filter: Fields<'startDate' | 'endDate' | 'transactionType'> = {},
    paging: Paging = {},
  ) {
    return this.client.post<T>(`ugd/stock-account/${segment(accountId)}/delivery-order-list`, {
      ...pick(filter, ['startDate', 'endDate']),
      ...pick(paging, ['pageIndex', 'pageSize']),
      transactionType: filter.transactionType,
    });
  }

  /**
   * Picks only the dates and the page; a transactionType from the delivery order filter would not
   * be sent.
   */
  getBankTransferData<T = unknown>(accountId: Id, filter: Fields<'startDate' | 'endDate'> = {}, paging: Paging = {}) {
    return this.client.post<T>(`ugd/stock-account/${segment(accountId)}/bank-transfer-data`, {
      ...pick(filter, ['startDate', 'endDate']),
      ...pick(paging, ['pageIndex', 'pageSize']),
    });
  }
}

/**
 * The one instance that importers share; the registry lists this same object inside its ugdApis
 * group.
 */
export const ugdApi = new UgdApi();
