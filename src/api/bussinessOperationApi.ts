import { pick } from 'es-toolkit';

import { ApiBase, segment } from './ApiBase';
import type { Fields, Id } from './requestFields';
import type { Paging } from './types';

export class BussinessOperationApi extends ApiBase {
  getSmsContentList<T = unknown>(filter: Fields<'startDate' | 'endDate'>, paging: Paging = {}) {
    return this.client.post<T>('bussiness-operation/sms/content-list/list', {
      ...pick(filter, ['startDate', 'endDate']),
      ...pick(paging, ['pageIndex', 'pageSize']),
    });
  }

  createSmsContent = this.posts('bussiness-operation/sms/content-list', ['title', 'content', 'thirdPartyTemplateId']);

  updateSmsContent<T = unknown>(contentId: Id, fields: Fields<'title' | 'content' | 'thirdPartyTemplateId'>) {
    return this.client.put<T>(
      `bussiness-operation/sms/content-list/${segment(contentId)}`,
      pick(fields, ['title', 'content', 'thirdPartyTemplateId']),
    );
  }

  deleteErrors = this.posts('bussiness-operation/sms/sent-list/delete-errors', ['phoneNumbers', 'smsContentId']);
}

export const bussinessOperationApi = new BussinessOperationApi();
