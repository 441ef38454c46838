import { INDEXES_TYPE, UPLOAD_CONFIG } from '@/constants';

import type { Day } from './data/calendar';
import { toWireDate } from './data/calendar';
import { getAnnouncements } from './data/announcements';
import { getInteractions, getSupervisionInquiries, getSupervisionMeasures } from './data/documents';
import type { SampleNotification } from './data/notifications';
import { findNotification } from './data/notifications';
import type { SamplePost } from './data/posts';
import { findPost, getComments, getForwards, getMarks, isGone, isReadable } from './data/posts';
import type { AnySecurity } from './data/securities';
import { findSecurity } from './data/securities';
import { toStockSummary, toTableStock } from './data/stock-records';
import { userFiles } from './data/user-files';
import { findAuthor, findUserGroup } from './data/user-groups';
import type { SampleUser } from './data/users';
import { writeDates } from './dated-lists';

const HIDDEN = '$HIDDEN$';
const MAX_LISTED = 5;
const LATEST_COMMENTS = 3;
const IMAGE_HOST = UPLOAD_CONFIG.production.qiniu.CDN_HOST;

type Reader = SampleUser | undefined;

/** What readers did with an item, whatever published it. */
function getReactions(id: string, reader: Reader) {
  const [thumbsUp, favorites] = [getMarks('thumbsUp', id), getMarks('favorite', id)];
  return {
    thumbsUpNum: thumbsUp.size,
    favoritesNum: favorites.size,
    commentsNum: getComments(id).length,
    forwardsNum: getForwards(id).length,
    isThumbsUpByMe: Boolean(reader && thumbsUp.has(reader._id)),
    isMyFavorite: Boolean(reader && favorites.has(reader._id)),
  };
}

function findAll(html: string, pattern: RegExp): string[] {
  return [...new Set([...html.matchAll(pattern)].map(([, value]) => value ?? ''))].filter(Boolean);
}

export const findTags = (html: string): string[] => findAll(html, /<span class="text-primary"> #([^<]+)# </g);

const findImages = (html: string): { _id: string; key: string }[] =>
  [...html.matchAll(new RegExp(`src="${IMAGE_HOST}/([^"]+)" image-id="([^"]+)"`, 'g'))].map(
    ([, key = '', _id = '']) => ({ _id, key }),
  );

function findAnsweredComment(post: SamplePost, reader: Reader): object | undefined {
  const answered = findPost(post.ancestorPostIds.at(-1));
  return answered?.type === 'comment' ? toPostRecord(answered, reader, post) : undefined;
}

/** A post as a reader gets it; one around another post comes without its own surroundings. */
export function toPostRecord(post: SamplePost, reader: Reader, neighbour?: SamplePost): object {
  const { _id, userId, content, status } = post;
  const isOfOtherCircle = neighbour && neighbour.userGroupId !== post.userGroupId;
  const isWithheld = isGone(post) || status === 'frozen' || (isOfOtherCircle && !isReadable(post, reader));
  const [rootPostId] = post.ancestorPostIds;
  const rootPost = rootPostId === undefined ? undefined : findItemRecord(rootPostId, reader, post);
  const latest = getComments(_id)
    .sort((a, b) => b.publishDate.localeCompare(a.publishDate))
    .slice(0, LATEST_COMMENTS);
  const images = findImages(content);
  const group = findUserGroup(post.userGroupId);
  return {
    ...post,
    indexesType: INDEXES_TYPE.USER_POST,
    ...(isWithheld && { content: HIDDEN, brief: HIDDEN }),
    user: findAuthor(userId),
    userGroup: group && { _id: group._id, name: group.name, isPublic: group.isPublic, isPrivate: group.isPrivate },
    visibility: group?.isPublic ? 'public' : group?.isPrivate ? 'private' : 'group',
    isMine: userId === reader?._id,
    allowComment: true,
    ...getReactions(_id, reader),
    userIdMentions: findAll(content, /user-id="([^"]+)"/g).slice(0, MAX_LISTED),
    tags: findTags(content).slice(0, MAX_LISTED),
    imageIds: images.map((image) => image._id),
    images,
    rootPostId,
    rootIndexesType: rootPost?.indexesType,
    ...(!neighbour && {
      rootPost,
      previousComment: findAnsweredComment(post, reader),
      comments: latest.map((comment) => ({
        ...toPostRecord(comment, reader, post),
        previousComment: findAnsweredComment(comment, reader),
      })),
    }),
  };
}

interface AnyDocument {
  _id: string;
  day: Day;
  types?: string[];
  type?: string;
}

/** The beginnings of the ids: "ann-699001-3". */
const DOCUMENTS: Partial<Record<string, (security: AnySecurity) => AnyDocument[]>> = {
  ann: getAnnouncements,
  measure: getSupervisionMeasures,
  inquiry: getSupervisionInquiries,
  qa: getInteractions,
};

function getIndexesType({ areaCode, stockType }: AnySecurity, id: string): string {
  if (id.startsWith('qa-')) return INDEXES_TYPE.CN_SHAREHOLDERS_INTERACTION;
  if (stockType === 'fund') return INDEXES_TYPE.CN_FUND_ANNOUNCEMENT;
  return areaCode === 'hk' ? INDEXES_TYPE.HK_STOCK_ANNOUNCEMENT : INDEXES_TYPE.CN_STOCK_ANNOUNCEMENT;
}

/** Companies publish and answer when the exchanges have closed. */
const inTheEvening = (document: object): object =>
  Object.fromEntries(
    Object.entries(document).map(([key, value]) => [
      key,
      typeof value === 'string' ? value.replace(/T00:00:00(?=[+-])/, 'T17:30:00') : value,
    ]),
  );

export const toDocumentRecord = (security: AnySecurity, document: AnyDocument, reader: Reader) => ({
  indexesType: getIndexesType(security, document._id),
  stockId: security._id,
  stock: toStockSummary(security),
  ...(inTheEvening(writeDates(document, security.areaCode) as object) as AnyDocument),
  ...getReactions(document._id, reader),
});

export function findDocumentRecord(id: string, reader: Reader): object | undefined {
  const [kind = '', stockId] = id.split('-');
  const security = findSecurity(stockId);
  const document = security && DOCUMENTS[kind]?.(security).find(({ _id }) => _id === id);
  return document && toDocumentRecord(security, document, reader);
}

/** They come out after those of the day's trade. */
const NOTIFICATION_TIME = 'T18:30:00';

export function toNotificationRecord(notification: SampleNotification, reader: Reader): object {
  const { stock, day, data, ...rest } = notification;
  const written = writeDates(data, stock?.areaCode ?? 'cn') as object;
  return {
    ...rest,
    indexesType: INDEXES_TYPE.USER_SUBSCRIBED_NOTIFICATION,
    date: toWireDate(day).replace('T00:00:00', NOTIFICATION_TIME),
    data: 'linkUrl' in data ? inTheEvening(written) : written,
    ...(stock && { stockId: stock._id, stock: toTableStock(stock) }),
    ...getReactions(rest._id, reader),
  };
}

export function findNotificationRecord(id: string, reader: Reader): object | undefined {
  const notification = findNotification(id);
  return notification && toNotificationRecord(notification, reader);
}

/** A file of a user as a reader gets it. */
export const toFileRecord = (file: (typeof userFiles)[number], reader: Reader) => ({
  ...file,
  isMine: file.userId === reader?._id,
  ...getReactions(file._id, reader),
});

/** Whatever can be answered or forwarded. */
function findItemRecord(id: string, reader: Reader, neighbour: SamplePost): { indexesType?: string } | undefined {
  const post = findPost(id);
  if (post) return toPostRecord(post, reader, neighbour);
  const file = userFiles.find(({ _id }) => _id === id);
  if (file) return { ...toFileRecord(file, reader), indexesType: INDEXES_TYPE.USER_DATA };
  return findDocumentRecord(id, reader) ?? findNotificationRecord(id, reader);
}
