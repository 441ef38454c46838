import { pick } from 'es-toolkit';

import type { MarketType, StockType } from '@/constants';

import { ApiBase, segment } from './ApiBase';
import type { Fields, Id } from './requestFields';
import type { Paging } from './types';

export class AnnouncementTaskApi extends ApiBase {
  createTasks<T = unknown>({
    announcementTaskType,
    ...fields
  }: Fields<'market' | 'stockType' | 'announcementTaskType' | 'announcementIds' | 'fsEndDates'>) {
    return this.client.post<T>(
      `console/announcement-task/${segment(announcementTaskType)}/create`,
      pick(fields, ['market', 'stockType', 'announcementIds', 'fsEndDates']),
    );
  }

  getList<T = unknown>(
    {
      announcementTaskType,
      ...filter
    }: Fields<
      | 'market'
      | 'stockType'
      | 'announcementTaskType'
      | 'stockId'
      | 'status'
      | 'startDate'
      | 'endDate'
      | 'fsTableType'
      | 'isAHStocks'
      | 'exchanges'
      | 'listingStatus'
      | 'minFollowedNum'
      | 'fsExculdeDuplicate'
      | 'pageType'
    >,
    paging: Paging = {},
  ) {
    return this.client.post<T>(`console/announcement-task/${segment(announcementTaskType)}/list`, {
      ...pick(filter, [
        'market',
        'stockType',
        'stockId',
        'status',
        'startDate',
        'endDate',
        'fsTableType',
        'isAHStocks',
        'exchanges',
        'listingStatus',
        'minFollowedNum',
        'fsExculdeDuplicate',
        'pageType',
      ]),
      ...pick(paging, ['pageIndex', 'pageSize', 'sortName', 'sortOrder']),
    });
  }

  getSpecialStocksList<T = unknown>(
    { announcementTaskType, ...filter }: Fields<'announcementTaskType' | 'market' | 'stockType' | 'stockId'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>(`console/announcement-task/${segment(announcementTaskType)}/special-stocks-list`, {
      ...pick(filter, ['market', 'stockId', 'stockType']),
      announcementTaskType,
      ...pick(paging, ['pageIndex', 'pageSize', 'sortName', 'sortOrder']),
    });
  }

  updateStatus<T = unknown>(
    market: MarketType,
    stockType: StockType,
    taskType: string,
    announcementId: Id,
    status: string,
  ) {
    return this.client.post<T>(`console/announcement-task/${segment(taskType)}/update-status`, {
      market,
      stockType,
      status,
      announcementId,
    });
  }

  ignoreCompany<T = unknown>(stockId: Id, type: string) {
    return this.client.post<T>('console/announcement-task/ignore', { stockId, type });
  }

  cancelIgnoreCompany<T = unknown>(stockId: Id, type: string) {
    return this.client.post<T>('console/announcement-task/ignore-cancel', { stockId, type });
  }

  getCompanyIsIgnore<T = unknown>(stockId: Id, type: string) {
    return this.client.post<T>('console/announcement-task/is-ignore', { stockId, type });
  }

  getCompanyIgnoreList = this.lists('console/announcement-task/ignore-list', [
    'market',
    'type',
    'pageIndex',
    'pageSize',
  ]);
}

export const announcementTaskApi = new AnnouncementTaskApi();
