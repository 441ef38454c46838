import { pick } from 'es-toolkit';

import { ApiBase, segment } from './ApiBase';
import type { Fields, Id } from './requestFields';

export class BussinessOperationApi extends ApiBase {
  getSmsContentList = this.lists('bussiness-operation/sms/content-list/list', [
    'startDate',
    'endDate',
    'pageIndex',
    'pageSize',
  ]);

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
