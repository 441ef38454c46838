/*
 * Asks for intermediary shareholdings as a dashboard, as a latest list and as aggregated figures,
 * and exports a ready instance.
 */
import { pick } from 'es-toolkit';

import { ApiBase } from './ApiBase';
import type { Fields } from './requestFields';
import type { Paging } from './types';

export class IntermediaryApi extends ApiBase {
  /**
   * The market comes apart from the paging, which may be left out; pick then adds nothing and the
   * body holds market alone.
   */
  getShareholdingsDashboard<T = unknown>({ market }: Fields<'market'>, paging: Paging = {}) {
    return this.client.post<T>('intermediary/hot-metrics/dashboard', {
      market,
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
    });
  }

  getLatestShareholdingsList = this.lists('intermediary/shareholdings/latest', [
    'stockIds',
    'selectedIndexId',
    'groupIds',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
  ]);

  getAggregatedList = this.posts('intermediary/shareholdings/aggregated', [
    'stockIds',
    'startDate',
    'endDate',
    'dateFlag',
    'metricsNames',
  ]);
}

export const intermediaryApi = new IntermediaryApi();
