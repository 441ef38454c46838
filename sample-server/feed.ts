import { isEqual } from 'es-toolkit';

import type { StockType } from '@/constants';
import { INDEXES_TYPE, NOTIFICATION_CATEGORY, NOTIFICATION_STATUS } from '@/constants';

import { getAnnouncements } from './data/announcements';
import { getInteractions } from './data/documents';
import type { SampleNotification } from './data/notifications';
import { createNotification, deletedNotificationIds, modelIds } from './data/notifications';
import type { AnySecurity } from './data/securities';
import { findSecurity } from './data/securities';
import { isMarked } from './data/user-notifications';
import type { SampleGroup } from './data/user-stocks';
import { getGroups } from './data/user-stocks';
import type { SampleUser } from './data/users';
import { findNotificationRecord, toDocumentRecord, toNotificationRecord } from './post-records';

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

function toReceived(notification: SampleNotification, user: SampleUser): object {
  const record = toNotificationRecord(notification, user) as { date: string };
  const isUnread = isMarked(user, { type: NOTIFICATION_CATEGORY.SUBSCRIBED, date: record.date });
  return { ...record, status: isUnread ? NOTIFICATION_STATUS.UNREAD : NOTIFICATION_STATUS.READ };
}

/** Of each kind so many, for the figures of each take a while. */
const MAX_ASKED = 12;

/** Each model reports about the first of the followed securities that it has something to say about. */
function getNotifications(stocks: AnySecurity[], user: SampleUser, categories: string[] | undefined): object[] {
  return modelIds.flatMap((modelId, index) => {
    const [stockType, areaCode, category = ''] = modelId.split('.');
    if (categories && !categories.includes(category)) return [];
    const alike = stocks.filter((stock) => stock.stockType === stockType && stock.areaCode === areaCode);
    // Each begins with another one.
    const first = index % (alike.length || 1);
    const candidates = stockType === 'sys' ? [undefined] : [...alike.slice(first), ...alike.slice(0, first)];
    for (const stock of candidates.slice(0, MAX_ASKED)) {
      const notification = createNotification(modelId, stock, user);
      if (notification) return deletedNotificationIds.has(notification._id) ? [] : toReceived(notification, user);
    }
    return [];
  });
}

/** For who follows nothing yet. */
const getExamples = (user: SampleUser): object[] =>
  modelIds.flatMap((modelId) => {
    const example = findNotificationRecord(modelId, user);
    return example ? { ...example, isDemo: true } : [];
  });

const SUBSCRIBED: string[] = [INDEXES_TYPE.USER_SUBSCRIBED_NOTIFICATION];

/** What is new about the securities that a user follows, newest first. */
export function getFeed(user: SampleUser, filter: FeedFilter): FeedItem[] {
  const { groupId, stockType, indexesTypes, notificationCategoryTypes } = filter;
  const groups = getGroups(user).filter(({ type, _id }) => (groupId ? _id === groupId : FEED_GROUPS.includes(type)));
  const stocks = listStocks(groups).filter((stock) => !stockType || stock.stockType === stockType);
  const isOfSubscribed = isEqual(indexesTypes, SUBSCRIBED);
  const hasNothing = isOfSubscribed && !listStocks(getGroups(user)).length;
  const records = [
    ...(isOfSubscribed ? [] : stocks.flatMap((security) => getDocuments(security, user))),
    ...(hasNothing ? getExamples(user) : []),
    ...(stocks.length ? getNotifications(stocks, user, notificationCategoryTypes) : []),
  ];
  return records
    .map(toFeedItem)
    .filter(({ indexesType }) => !indexesTypes || indexesTypes.includes(indexesType))
    .sort((a, b) => Date.parse(b.mergedDate) - Date.parse(a.mergedDate));
}

/** What a user has been notified of; examples don't count. */
export const getReceived = (user: SampleUser): FeedItem[] =>
  listStocks(getGroups(user)).length ? getFeed(user, { indexesTypes: SUBSCRIBED }) : [];
