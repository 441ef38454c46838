import type { StockType } from '@/constants';

import { getAnnouncements, getInteractions } from './data/documents';
import { createNotification, findNotification, isDeleted, modelIds, toNotificationPost } from './data/notifications';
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

/** Of each kind so many, for the figures of each take a while. */
const MAX_REPORTED = 4;

/** Each model reports about one of the followed securities of its kind; who follows none gets examples. */
function getNotifications(stocks: AnySecurity[], { notificationCategoryTypes }: FeedFilter, isDemo: boolean): object[] {
  return modelIds.flatMap((modelId, index) => {
    const [stockType, areaCode, category = ''] = modelId.split('.');
    if (notificationCategoryTypes && !notificationCategoryTypes.includes(category)) return [];
    if (isDemo || stockType === 'sys') {
      const example = findNotification(modelId);
      return example ? { ...toNotificationPost(example), ...(isDemo && { isDemo }) } : [];
    }
    const alike = stocks
      .filter((stock) => stock.stockType === stockType && stock.areaCode === areaCode)
      .slice(0, MAX_REPORTED);
    const first = index % (alike.length || 1);
    for (const stock of [...alike.slice(first), ...alike.slice(0, first)]) {
      const notification = createNotification(modelId, stock);
      if (notification) return isDeleted(notification._id) ? [] : toNotificationPost(notification);
    }
    return [];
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
