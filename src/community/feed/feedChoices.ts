/*
 * Derives the filter choices above a feed from the kinds of posts it consists of. Each builder
 * returns options with translated texts, where the value null means no restriction, and an empty
 * list means that there is nothing to choose. The categories also depend on the chosen stock type,
 * so they have to be built again when it changes.
 */
import { isEqual } from 'es-toolkit';

import type { SUBSCRIBED_DATA_TYPE, ValueOf } from '@/constants';
import { INDEXES_TYPE, SETTINGS_GROUP_TYPE, STOCK_TYPE } from '@/constants';
import { STOCK_TYPE_LABELS } from '@/i18n/labels/securities';
import { $t } from '@/i18n/translate';
import type { IndexesType } from '@/posts/model/BasePost';
import type { Option } from '@/ui/Option';

import '../communityTexts';

export type FeedStockType = 'company' | 'index' | 'fund';
type DataType = ValueOf<typeof SUBSCRIBED_DATA_TYPE>;

/** What of the feed is shown; null stands for all. */
export interface FeedFilter {
  stockType: FeedStockType | null;
  groupId: string | null;
  notificationCategoryTypes: DataType[] | null;
}

/** What a feed consists of. */
export interface FeedKind {
  indexesTypes: readonly IndexesType[];
  isAllIndexesTypes?: boolean;
}

export const FOLLOW_GROUP_TYPES = {
  company: SETTINGS_GROUP_TYPE.FOLLOWED_COMPANY,
  index: SETTINGS_GROUP_TYPE.FOLLOWED_INDEX,
  fund: SETTINGS_GROUP_TYPE.FOLLOWED_FUND,
} as const;

const { USER_DATA, CN_SHAREHOLDERS_INTERACTION, USER_SUBSCRIBED_NOTIFICATION, CN_FUND_ANNOUNCEMENT } = INDEXES_TYPE;

/**
 * Compares the whole list: a feed that holds this type among others doesn't count.
 */
const isOnly = ({ indexesTypes }: FeedKind, type: IndexesType): boolean => isEqual(indexesTypes, [type]);

export const isSubscribedFeed = (kind: FeedKind): boolean => isOnly(kind, USER_SUBSCRIBED_NOTIFICATION);

const createAll = <V>(): Option<V | null> => ({ value: null, text: $t('all') });

export function getStockTypeOptions(kind: FeedKind): Option<FeedStockType | null>[] {
  if (isOnly(kind, USER_DATA) || isOnly(kind, CN_SHAREHOLDERS_INTERACTION)) return [];
  const { COMPANY, INDEX, FUND } = STOCK_TYPE;
  // The first matching case wins, so a feed of all types gets index and fund without its list
  // being looked at.
  const others = kind.isAllIndexesTypes
    ? [INDEX, FUND]
    : isSubscribedFeed(kind)
      ? [INDEX]
      : kind.indexesTypes.includes(CN_FUND_ANNOUNCEMENT)
        ? [FUND]
        : [];
  const options = [COMPANY, ...others].map((value) => ({ value, text: $t(STOCK_TYPE_LABELS[value]) }));
  // A lone company option gets no "all" beside it; a subscribed feed gives all, company, index.
  return options.length > 1 ? [createAll(), ...options] : options;
}

/**
 * One choice in the filter stands for all of these types together.
 */
const EVENT_TYPES: DataType[] = [
  ...(['d_d', 'pf_d', 'shn_d', 'ass_d', 'tss_d', 'r_d', 'es_d'] as const),
  ...(['msec_d', 'dec_d', 'mm_d', 'mtasl_d', 'bd_d', 'ta_d'] as const),
];

/** Filings and events are a company's. */
export function getCategoryOptions(kind: FeedKind, stockType: FeedStockType | null): Option<DataType[] | null>[] {
  if (!isSubscribedFeed(kind)) return [];
  // No chosen stock type includes companies, so null gives four options in the end, whereas
  // 'index' leaves only "all" and the basic metrics.
  const ofCompanies: Option<DataType[]>[] =
    stockType && stockType !== STOCK_TYPE.COMPANY
      ? []
      : [
          { value: ['a_d'], text: $t('announcement data') },
          { value: EVENT_TYPES, text: $t('event data') },
        ];
  return [createAll(), ...ofCompanies, { value: ['pm_d'], text: $t('basic metrics data') }];
}

/**
 * Without groups, "all" is still offered.
 */
export const getGroupOptions = (groups: readonly { _id: string; name: string }[]): Option<string | null>[] => [
  createAll(),
  ...groups.map(({ _id, name }) => ({ value: _id, text: name })),
];
