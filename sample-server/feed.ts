import type { StockType } from '@/constants';

import { getAnnouncements, getInteractions } from './data/documents';
import { notifications, toNotificationPost } from './data/notifications';
import type { AnySecurity } from './data/securities';
import { findSecurity } from './data/securities';
import type { SampleGroup } from './data/user-stocks';
import { getGroups } from './data/user-stocks';
import type { SampleUser } from './data/users';
import { toDocumentRecord } from './post-records';

/** What a request keeps of the feed. */
export interface FeedFilter {
  indexesTypes?: string[];
  stockType?: StockType;
  groupId?: string;
  notificationCategoryTypes?: string[];
}

export interface FeedItem {
  _id: string;
  indexesType: string;
  mergedDate: string;
  originId: string;
}

const FEED_GROUPS = ['fo_co', 'fo_idx', 'fo_fnd'];
const NEWEST = 8;

const toFeedItem = (record: object): FeedItem => {
  const { _id, date } = record as { _id: string; date: string };
  return { ...(record as FeedItem), originId: _id, mergedDate: date };
};

const listStocks = (groups: SampleGroup[]): AnySecurity[] =>
  [...new Set(groups.flatMap(({ stockIds }) => stockIds))].flatMap((id) => findSecurity(id) ?? []);

/** Companies report about themselves, funds publish announcements, indices do neither. */
function getDocuments(security: AnySecurity, user: SampleUser): object[] {
  const interactions = security.areaCode === 'cn' && security.stockType === 'company' ? getInteractions(security) : [];
  const announcements = security.stockType === 'index' ? [] : getAnnouncements(security);
  return [...announcements.slice(0, NEWEST), ...interactions.slice(0, 2)].map((document) =>
    toDocumentRecord(security, document, user),
  );
}

/** Each notification, without its odd variants, is about one of the followed securities of its kind; who follows none gets examples. */
function getNotifications(stocks: AnySecurity[], { notificationCategoryTypes }: FeedFilter, isDemo: boolean): object[] {
  return notifications
    .filter(({ _id, modelId, isDeleted }) => _id === modelId && !isDeleted)
    .filter(({ _id }) => !notificationCategoryTypes || notificationCategoryTypes.includes(_id.split('.')[2] ?? ''))
    .flatMap((notification, index) => {
      const { stock } = notification;
      if (isDemo || !stock) return { ...toNotificationPost(notification), ...(isDemo && { isDemo }) };
      const alike = stocks.filter((other) => other.stockType === stock.stockType && other.market === stock.market);
      const followed = alike[index % alike.length];
      return followed ? toNotificationPost({ ...notification, stock: followed }) : [];
    });
}

/** What is new about the securities that a user follows, newest first. */
export function getFeed(user: SampleUser, filter: FeedFilter): FeedItem[] {
  const groups = getGroups(user).filter(({ type, _id }) =>
    filter.groupId ? _id === filter.groupId : FEED_GROUPS.includes(type),
  );
  const stocks = listStocks(groups).filter(({ stockType }) => !filter.stockType || stockType === filter.stockType);
  const { indexesTypes } = filter;
  const isDemo = !listStocks(getGroups(user)).length && indexesTypes?.length === 1;
  const records = [
    ...stocks.flatMap((security) => getDocuments(security, user)),
    ...(stocks.length || isDemo ? getNotifications(stocks, filter, isDemo) : []),
  ];
  return records
    .map(toFeedItem)
    .filter(({ indexesType }) => !indexesTypes || indexesTypes.includes(indexesType))
    .sort((a, b) => Date.parse(b.mergedDate) - Date.parse(a.mergedDate));
}
