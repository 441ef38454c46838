import { findAskedSecurities } from '../asked-securities';
import { cutRange } from '../data/calendar';
import type { Company } from '../data/companies';
import { getConnectInfo, getHoldingCodes, toHoldings } from '../data/connect';
import { getInclusions } from '../data/index-inclusions';
import { findSecurity } from '../data/securities';
import { toStockSummary } from '../data/stock-records';
import { getBlockDeals, getTradingAbnormals } from '../data/trading-events';
import { answerDatedList, inMarkets, writeDates } from '../dated-lists';
import type { Handler, Routes } from '../http';
import { answerMargin, readSampledRows } from '../series-answers';

/** What the connect does with a share; nothing for other securities. */
const ofConnected =
  (getAnswer: (company: Company, body: { mutualMarketType: 'ha' | 'ah' }) => unknown): Handler =>
  ({ body }) => {
    const [security] = findAskedSecurities(body) ?? [];
    return security?.stockType === 'company' ? writeDates(getAnswer(security, body), security.areaCode) : [];
  };

/** Who trades a company's shares beside its holders: the connect, borrowers, block traders, indices. */
export const capitalFlowRoutes: Routes = {
  'POST company/mutual-market': ofConnected((company, { mutualMarketType }) =>
    getConnectInfo(company, mutualMarketType),
  ),
  'POST company/mutual-market/list': ofConnected((company, { mutualMarketType, ...body }) =>
    toHoldings(readSampledRows(company, getHoldingCodes(mutualMarketType), body), mutualMarketType),
  ),
  'POST company/mutual-market/influence-list': () => [],
  'POST company/margin-trading-and-securities-lending/list': answerMargin(),
  'POST company/trading-abnormal/list': answerDatedList('company', inMarkets(['a'], getTradingAbnormals), {
    isPaged: true,
  }),
  'POST company/block-deal/list': answerDatedList('company', inMarkets(['a'], getBlockDeals), { isPaged: true }),
  'POST ii/constituents/stock-collection-change-history': ({ body }) => {
    const company = findSecurity(body.stockId);
    if (company?.stockType !== 'company') return { stockCollectionChangeInfoList: [], stockCollections: [] };
    const changes = cutRange(getInclusions(company), body, company.areaCode);
    const ids = new Set(
      changes.flatMap((change) => [...change.stockCollectionIds, ...change.addedIds, ...change.removedIds]),
    );
    return {
      stockCollectionChangeInfoList: writeDates(changes, company.areaCode),
      stockCollections: [...ids].flatMap((id) => findSecurity(id) ?? []).map(toStockSummary),
    };
  },
};
