import type { StockType } from '@/constants';

import { getChosenSecurities } from '../chosen-securities';
import type { Day } from '../data/calendar';
import { getAnnouncements, getInteractions, getSupervisionInquiries, getSupervisionMeasures } from '../data/documents';
import { filterPosts, getMarks } from '../data/posts';
import type { AnySecurity } from '../data/securities';
import { findSecurity } from '../data/securities';
import { toStockSummary } from '../data/stock-records';
import type { SampleUser } from '../data/users';
import { getUserByToken } from '../data/users';
import { findAskedSecurities, writeDates } from '../dated-lists';
import type { Handler, Routes } from '../http';
import { refuse } from '../http';
import { getPage } from '../paging';

interface AnyDocument {
  _id: string;
  day: Day;
  types?: string[];
  type?: string;
}

type GetDocuments = (security: AnySecurity) => AnyDocument[];

/** What readers did with an item, whatever published it. */
function getReactions(id: string, user: SampleUser | undefined) {
  const [thumbsUp, favorites] = [getMarks('thumbsUp', id), getMarks('favorite', id)];
  const answers = filterPosts(({ ancestorPostIds, status }) => ancestorPostIds[0] === id && status === 'published');
  return {
    thumbsUpNum: thumbsUp.size,
    favoritesNum: favorites.size,
    commentsNum: answers.filter(({ type }) => type === 'comment').length,
    forwardsNum: answers.filter(({ forward }) => forward).length,
    isThumbsUpByMe: Boolean(user && thumbsUp.has(user._id)),
    isMyFavorite: Boolean(user && favorites.has(user._id)),
  };
}

export const toDocumentRecord = (security: AnySecurity, document: AnyDocument, user: SampleUser | undefined) => ({
  stockId: security._id,
  stock: toStockSummary(security),
  ...(writeDates(document, security.areaCode) as AnyDocument),
  ...getReactions(document._id, user),
});

const isOfType = ({ types, type }: AnyDocument, wanted: unknown[]): boolean =>
  wanted.includes('all') || wanted.some((name) => name === type || types?.includes(String(name)));

const answerDocuments =
  (getDocuments: GetDocuments, stockType: StockType = 'company'): Handler =>
  ({ body, token }) => {
    const user = getUserByToken(token);
    const wanted = [body.types ?? body.type ?? 'all'].flat();
    const found = (findAskedSecurities(body) ?? getChosenSecurities(stockType, body, user))
      .flatMap((security) => getDocuments(security).map((document) => ({ security, document })))
      .filter(({ document }) => isOfType(document, wanted))
      .sort((a, b) => b.document.day - a.document.day);
    const { list, total } = getPage(found, { pageIndex: body.pageIndex, pageSize: body.pageSize });
    return { total, list: list.map(({ security, document }) => toDocumentRecord(security, document, user)) };
  };

/** Ids hold the security: "ann-699001-3". */
const answerDocument =
  (...kinds: GetDocuments[]): Handler =>
  ({ params, token }) => {
    const id = params['id'] ?? '';
    const security = findSecurity(id.split('-')[1]);
    const document = security && kinds.flatMap((getAll) => getAll(security)).find(({ _id }) => _id === id);
    return document
      ? toDocumentRecord(security, document, getUserByToken(token))
      : refuse(404, 'The post does not exist.');
  };

export const documentRoutes: Routes = {
  'POST company/announcements/list': answerDocuments(getAnnouncements),
  'POST fund/announcements/list': answerDocuments(getAnnouncements, 'fund'),
  'POST company/supervision-measures/list': answerDocuments(getSupervisionMeasures),
  'POST company/supervision-inquiry/list': answerDocuments(getSupervisionInquiries),
  'POST company/shareholders-interaction': answerDocuments(getInteractions),
  'GET stock/stocks/announcement/post/{id}': answerDocument(
    getAnnouncements,
    getSupervisionMeasures,
    getSupervisionInquiries,
  ),
  'GET stock/stocks/interaction/post/{id}': answerDocument(getInteractions),
};
