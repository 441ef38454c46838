/*
 * Asks for metrics, holdings, quarterly figures and shareholders of fund collections through one
 * exported instance. The fund company list is a get with its values under params; the other
 * requests are posts. No state is kept between calls.
 */
import { pick } from 'es-toolkit';

import { ApiBase } from './ApiBase';
import type { Fields } from './requestFields';
import type { Paging } from './types';

export class FundCollectionApi extends ApiBase {
  /**
   * Of the paging only the sort keys are used: { pageIndex: 2, sortName: 'x' } sends sortName and
   * no page.
   */
  getFundCompanyList<T = unknown>({ fundCollectionType }: Fields<'fundCollectionType'>, paging: Paging = {}) {
    return this.client.get<T>('fund-collection/hot-metrics/list', {
      params: { fundCollectionType, ...pick(paging, ['sortName', 'sortOrder']) },
    });
  }

  getShareholdingsList = this.posts('fund-collection/shareholdings/list', [
    'stockIds',
    'startDate',
    'endDate',
    'aggregationType',
    'aggregationMarket',
    'holdingsType',
    'fundSecondLevel',
  ]);

  getShareholdingsWithIndustryId = this.posts('fund-collection/shareholdings/shareholdings-with-industry-id', [
    'industryId',
    'stockId',
    'date',
    'fundSecondLevel',
  ]);

  getQuarterlyInfoList = this.posts('fund-collection/quarterly-infos/list', ['stockIds', 'startDate', 'endDate']);

  getShareholdersList<T = unknown>({ stockIds }: Fields<'stockIds'>) {
    return this.client.post<T>('fund-collection/shareholders/list', { stockIds });
  }

  getPriceMetricsList = this.posts('fund-collection/price-metrics/list', ['stockIds', 'startDate', 'endDate']);
}

export const fundCollectionApi = new FundCollectionApi();
