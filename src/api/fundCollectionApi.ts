import { pick } from 'es-toolkit';

import { ApiBase } from './ApiBase';
import type { Fields } from './requestFields';
import type { Paging } from './types';

export class FundCollectionApi extends ApiBase {
  getFundCompanyList<T = unknown>({ fundCollectionType }: Fields<'fundCollectionType'>, paging: Paging = {}) {
    return this.client.get<T>('fund-collection/hot-metrics/list', {
      params: { fundCollectionType, ...pick(paging, ['sortName', 'sortOrder']) },
    });
  }

  getShareholdingsList<T = unknown>(
    filter: Fields<
      | 'stockIds'
      | 'startDate'
      | 'endDate'
      | 'aggregationType'
      | 'aggregationMarket'
      | 'holdingsType'
      | 'fundSecondLevel'
    >,
  ) {
    return this.client.post<T>(
      'fund-collection/shareholdings/list',
      pick(filter, [
        'stockIds',
        'startDate',
        'endDate',
        'aggregationType',
        'aggregationMarket',
        'holdingsType',
        'fundSecondLevel',
      ]),
    );
  }

  getShareholdingsWithIndustryId<T = unknown>(filter: Fields<'industryId' | 'stockId' | 'date' | 'fundSecondLevel'>) {
    return this.client.post<T>(
      'fund-collection/shareholdings/shareholdings-with-industry-id',
      pick(filter, ['industryId', 'stockId', 'date', 'fundSecondLevel']),
    );
  }

  getQuarterlyInfoList<T = unknown>(filter: Fields<'stockIds' | 'startDate' | 'endDate'>) {
    return this.client.post<T>(
      'fund-collection/quarterly-infos/list',
      pick(filter, ['stockIds', 'startDate', 'endDate']),
    );
  }

  getShareholdersList<T = unknown>({ stockIds }: Fields<'stockIds'>) {
    return this.client.post<T>('fund-collection/shareholders/list', { stockIds });
  }

  getPriceMetricsList<T = unknown>(filter: Fields<'stockIds' | 'startDate' | 'endDate'>) {
    return this.client.post<T>(
      'fund-collection/price-metrics/list',
      pick(filter, ['stockIds', 'startDate', 'endDate']),
    );
  }
}

export const fundCollectionApi = new FundCollectionApi();
