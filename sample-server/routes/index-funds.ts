import type { Fund } from '../data/funds';
import { getFundPeople } from '../data/stock-records';
import { getTrackingErrors } from '../data/tracking-errors';
import type { Routes } from '../http';
import { rank } from '../ranking';

/** Funds that follow one index. */
export const indexFundRoutes: Routes = {
  'POST fund/hot-metrics/specified-index-fund-list': (request) => {
    const { indexId, fundTradingType, ...body } = request.body;
    const exchanges = { exchange_traded: ['sh', 'sz'], otc: ['jj'] }[fundTradingType as string];
    const answer = rank({
      stockType: 'fund',
      groups: ['fp', 'f_as', 'ff', 'f_nlacan'],
      extend: (fund) => ({ ...getFundPeople(fund), ...getTrackingErrors(fund as Fund) }),
    });
    const filter = { selectedIndexId: indexId, ...(exchanges && { exchanges }) };
    const { list, total } = answer({ ...request, body: { ...body, ...filter } }) as { list: object[]; total: number };
    const all = answer({ ...request, body: { ...filter, pageSize: 1e4 } }) as { list: { f_tas: number }[] };
    return { count: total, list, totalAssetScale: all.list.reduce((sum, row) => sum + row.f_tas, 0) };
  },

  'POST fund/hot-metrics/exchange-traded-fund-share-list': (request) => {
    const { indexId, ...body } = request.body;
    const filter = { exchanges: ['sh', 'sz'], ...(indexId && { selectedIndexId: indexId }) };
    return rank({ stockType: 'fund', groups: ['fet_s'] })({ ...request, body: { ...body, ...filter } });
  },
};
