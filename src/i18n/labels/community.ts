/*
 * Ties the values of community constants, such as feed tabs, post states and user roles, to the
 * message keys that name them. The strings are catalogue keys as well as English texts:
 * findMessage looks a key up by its exact characters and returns the key itself under the English
 * locale. Rewording a string here therefore needs the same key in the catalogue, or the lookup
 * finds nothing. The tables do not refer to one another, though some share a key and thus a
 * wording.
 */
import {
  FEEDBACK_STATUS,
  FEED_TAB,
  FOLLOWED_GROUP_FILTER,
  INDEXES_TYPE,
  MEMO_SHARE_TYPE,
  THEME_MODE,
  USER_GROUP_CONSTANTS,
  USER_POST_CONSTANTS,
  USER_ROLE,
} from '@/constants';

import { I18nMarker } from '../translate';
import { labelMap } from './labelMap';

export const FEED_TAB_LABELS = labelMap({
  [FEED_TAB.LATEST]: I18nMarker('latest'),
  [FEED_TAB.HOTTEST]: I18nMarker('hottest'),
  [FEED_TAB.MY_FOLLOWED]: I18nMarker('my followed'),
});

export const FEEDBACK_STATUS_LABELS = labelMap({
  [FEEDBACK_STATUS.UNHANDLED]: I18nMarker('unhandled'),
  [FEEDBACK_STATUS.DUPLICATED]: I18nMarker('duplicated'),
  [FEEDBACK_STATUS.ACCEPTED]: I18nMarker('accepted'),
  [FEEDBACK_STATUS.DECLINED]: I18nMarker('declined'),
  [FEEDBACK_STATUS.PROCESSING]: I18nMarker('processing'),
  [FEEDBACK_STATUS.IMPLEMENTED]: I18nMarker('implemented'),
});

export const USER_ROLE_LABELS = labelMap({
  [USER_ROLE.SEED_USER]: I18nMarker('seed user'),
  [USER_ROLE.ACTIVE_USER]: I18nMarker('active user'),
  [USER_ROLE.DS_OPS]: I18nMarker('ds ops'),
  [USER_ROLE.DEALER]: I18nMarker('dealer'),
  [USER_ROLE.ENTERPRISE]: I18nMarker('enterprise account'),
  [USER_ROLE.ADMINISTRATOR]: I18nMarker('administrator'),
  [USER_ROLE.BOSS]: I18nMarker('boss'),
});

/**
 * The keys name the user group, so an administrator here can read differently from "administrator"
 * in USER_ROLE_LABELS, which is a separate message.
 */
export const USER_GROUP_ROLE_LABELS = labelMap({
  [USER_GROUP_CONSTANTS.MEMBER_ROLE.CREATOR]: I18nMarker('user group creator'),
  [USER_GROUP_CONSTANTS.MEMBER_ROLE.ADMIN]: I18nMarker('user group administrator'),
  [USER_GROUP_CONSTANTS.MEMBER_ROLE.MEMBER]: I18nMarker('user group member'),
});

/**
 * Keyed by the literal names PUBLIC and PRIVATE, not by MEMO_SHARE_TYPE, and with messages of
 * their own.
 */
export const USER_GROUP_VISIBILITY_LABELS = labelMap({
  PUBLIC: I18nMarker('public user group'),
  PRIVATE: I18nMarker('private user group'),
});

export const POST_TYPE_LABELS = labelMap({
  [USER_POST_CONSTANTS.POST_TYPE.ARTICLE]: I18nMarker('article'),
  [USER_POST_CONSTANTS.POST_TYPE.STATE]: I18nMarker('user state'),
  [USER_POST_CONSTANTS.POST_TYPE.COMMENT]: I18nMarker('comment'),
});

/**
 * Deletion has two states with a message each; treating them as one would lose that an
 * administrator did it.
 */
export const POST_STATUS_LABELS = labelMap({
  [USER_POST_CONSTANTS.STATUS.DRAFT]: I18nMarker('draft'),
  [USER_POST_CONSTANTS.STATUS.PUBLISHED]: I18nMarker('published'),
  [USER_POST_CONSTANTS.STATUS.FROZEN]: I18nMarker('frozen'),
  [USER_POST_CONSTANTS.STATUS.IN_AUDIT]: I18nMarker('in audit'),
  [USER_POST_CONSTANTS.STATUS.DELETED]: I18nMarker('deleted'),
  [USER_POST_CONSTANTS.STATUS.DELETED_BY_ADMIN]: I18nMarker('deleted by administrator'),
});

/**
 * Three announcement sources share one key, so the label alone does not tell a fund announcement
 * from a stock one.
 */
export const INDEXES_TYPE_LABELS = labelMap({
  [INDEXES_TYPE.CN_FUND_ANNOUNCEMENT]: I18nMarker('announcement'),
  [INDEXES_TYPE.HK_STOCK_ANNOUNCEMENT]: I18nMarker('announcement'),
  [INDEXES_TYPE.CN_STOCK_ANNOUNCEMENT]: I18nMarker('announcement'),
  [INDEXES_TYPE.CN_SHAREHOLDERS_INTERACTION]: I18nMarker('shareholders interaction'),
  [INDEXES_TYPE.USER_DATA]: I18nMarker('user data'),
  [INDEXES_TYPE.USER_POST]: I18nMarker('user post'),
  [INDEXES_TYPE.USER_SUBSCRIBED_NOTIFICATION]: I18nMarker('Subscribed Notification'),
});

/**
 * The bars belong to the text: the whole string is one key, not a list of keys.
 */
export const REFERENCE_HINT_LABELS = labelMap({
  stock: I18nMarker('A|H|US|Indices|Fund|Industry|Convertible Bond'),
  user: I18nMarker('user group members'),
  tag: I18nMarker('Post tag'),
});

export const MEMO_SHARE_TYPE_LABELS = labelMap({
  [MEMO_SHARE_TYPE.PUBLIC]: I18nMarker('public'),
  [MEMO_SHARE_TYPE.PRIVATE]: I18nMarker('private'),
});

export const FOLLOWED_GROUP_FILTER_LABELS = labelMap({
  [FOLLOWED_GROUP_FILTER.ALL]: I18nMarker('all'),
  [FOLLOWED_GROUP_FILTER.MY_FOLLOWED]: I18nMarker('my followed'),
});

export const THEME_MODE_LABELS = labelMap({
  [THEME_MODE.DAY]: I18nMarker('Day mode'),
  [THEME_MODE.NIGHT]: I18nMarker('Night mode'),
  [THEME_MODE.LOOP]: I18nMarker('loop'),
  [THEME_MODE.SYSTEM]: I18nMarker('sync with system'),
  [THEME_MODE.CUSTOM]: I18nMarker('Custom mode'),
});

/**
 * The states are literals here, with no constant behind them; code that passes a state must use
 * the same words.
 */
export const PULL_REFRESH_STATUS_LABELS = labelMap({
  pulling: I18nMarker('Pull down to refresh...'),
  loosing: I18nMarker('Will refresh after loose...'),
  success: I18nMarker('Refresh succeed'),
});
