/*
 * Covers system data: database status, parent and child relations, partners, the thesaurus and the
 * job list. Reads mostly put their filters in the query string through params, while writes carry
 * them in the body.
 */
import { pick } from 'es-toolkit';

import { ApiBase, segment } from './ApiBase';
import type { Fields, Id } from './requestFields';
import type { Paging } from './types';

export class SysApi extends ApiBase {
  getMongoRsStatus<T = unknown>() {
    return this.client.get<T>('sys/mongo-status');
  }

  addOneToMany<T = unknown>(parentId: Id, childId: Id, type: string) {
    return this.client.post<T>('sys/one-to-many', { parentId, childId, type });
  }

  getIndexFundList<T = unknown>() {
    return this.client.get<T>('sys/one-to-many/index-fund-list');
  }

  /**
   * The parent id is part of the path and type a query parameter. getListByChildId is its mirror,
   * walking the same relations from the other end.
   */
  getListByParentId<T = unknown>({ parentId, type }: Fields<'parentId' | 'type'>) {
    return this.client.get<T>(`sys/one-to-many/parent-id/${segment(parentId)}`, { params: { type } });
  }

  getListByChildId<T = unknown>({ childId, type }: Fields<'childId' | 'type'>) {
    return this.client.get<T>(`sys/one-to-many/child-id/${segment(childId)}`, { params: { type } });
  }

  /**
   * Needs the id of the relation itself, not of its parent or child, and the type along with it.
   */
  deleteOneToMany<T = unknown>(relationId: Id, type: string) {
    return this.client.delete<T>(`sys/one-to-many/${segment(relationId)}`, { params: { type } });
  }

  getPartnerList<T = unknown>() {
    return this.client.get<T>('sys/partner/');
  }

  /**
   * Filter and paging are merged into one flat query. Of paging only pageIndex and pageSize are
   * taken, so a sortName or sortOrder given here is not sent.
   */
  getThesaurusList<T = unknown>(filter: Fields<'keyword' | 'type' | 'usage' | 'lang'>, paging: Paging = {}) {
    return this.client.get<T>('sys/thesaurus', {
      params: { ...pick(filter, ['keyword', 'type', 'usage', 'lang']), ...pick(paging, ['pageIndex', 'pageSize']) },
    });
  }

  /**
   * One type, usage and language apply to all keywords of a call; mixed ones need a call for each
   * combination.
   */
  batchCreateThesaurus<T = unknown>(keywords: string[], type: string, usage: string, lang: string) {
    return this.client.post<T>('sys/thesaurus/batchCreate', { keywords, type, usage, lang });
  }

  updateThesaurus<T = unknown>(entryId: Id, fields: object) {
    return this.client.put<T>(`sys/thesaurus/${segment(entryId)}`, fields);
  }

  deleteThesaurus<T = unknown>(entryId: Id) {
    return this.client.delete<T>(`sys/thesaurus/${segment(entryId)}`);
  }

  getSysJobList = this.posts('sys/job/list', ['startDate', 'endDate', 'type', 'status']);
}

export const sysApi = new SysApi();
