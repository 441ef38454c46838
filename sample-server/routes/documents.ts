import type { StockType } from '@/constants';

import { findAskedSecurities } from '../asked-securities';
import { getChosenSecurities } from '../chosen-securities';
import { getAnnouncements } from '../data/announcements';
import { getInteractions, getSupervisionInquiries, getSupervisionMeasures } from '../data/documents';
import type { AnySecurity } from '../data/securities';
import type { Handler, Routes } from '../http';
import { refuse } from '../http';
import { getPage } from '../paging';
import { findDocumentRecord, toDocumentRecord } from '../post-records';

type AnyDocument = Parameters<typeof toDocumentRecord>[1];
type GetDocuments = (security: AnySecurity) => AnyDocument[];

const isOfType = ({ types, type }: AnyDocument, wanted: unknown[]): boolean =>
  wanted.includes('all') || wanted.some((name) => name === type || types?.includes(String(name)));

const answerDocuments =
  (getDocuments: GetDocuments, stockType: StockType = 'company'): Handler =>
  ({ body, user }) => {
    const wanted = [body.types ?? body.type ?? 'all'].flat();
    const found = (findAskedSecurities(body) ?? getChosenSecurities(stockType, body, user))
      .flatMap((security) => getDocuments(security).map((document) => ({ security, document })))
      .filter(({ document }) => isOfType(document, wanted))
      .sort((a, b) => b.document.day - a.document.day);
    const { list, total } = getPage(found, { pageIndex: body.pageIndex, pageSize: body.pageSize });
    return { total, list: list.map(({ security, document }) => toDocumentRecord(security, document, user)) };
  };

const answerDocument: Handler = ({ params, user }) =>
  findDocumentRecord(String(params['id']), user) ?? refuse(404, 'The post does not exist.');

export const documentRoutes: Routes = {
  'POST company/announcements/list': answerDocuments(getAnnouncements),
  'POST fund/announcements/list': answerDocuments(getAnnouncements, 'fund'),
  'POST company/supervision-measures/list': answerDocuments(getSupervisionMeasures),
  'POST company/supervision-inquiry/list': answerDocuments(getSupervisionInquiries),
  'POST company/shareholders-interaction': answerDocuments(getInteractions),
  'GET stock/stocks/announcement/post/{id}': answerDocument,
  'GET stock/stocks/interaction/post/{id}': answerDocument,
};
