import { cutRange, toWireDate } from '../data/calendar';
import { getConnectInfo, toHoldings } from '../data/connect';
import { getInclusions } from '../data/index-inclusions';
import { getPriceSeries } from '../data/price-series';
import { findSecurity } from '../data/securities';
import { sampleRows } from '../data/series';
import { toStockSummary } from '../data/stock-records';
import { getBlockDeals, getTradingAbnormals } from '../data/trading-events';
import { answerDatedList, findAskedSecurities, writeDates } from '../dated-lists';
import type { Handler, Routes } from '../http';

const MARGIN_FIELDS = {
  financingPurchaseAmount: 'fpa',
  financingRepaymentAmount: 'fra',
  financingNetPurchaseAmount: 'fnpa',
  financingBalance: 'fb',
  securitiesSellAmount: 'ssa',
  securitiesRepaymentAmount: 'sra',
  securitiesNetSellAmount: 'snsa',
  securitiesBalance: 'sb',
};

const getRows = (body: Record<string, unknown>) => {
  const [security] = findAskedSecurities(body) ?? [];
  if (security?.stockType !== 'company') return undefined;
  return { security, rows: sampleRows(cutRange(getPriceSeries(security), body, security.areaCode), body['dateFlag']) };
};

const answerMargin: Handler = ({ body }) => {
  const found = getRows(body);
  return (found?.rows ?? [])
    .filter((row) => row['fb'] != null)
    .map((row) => ({
      date: toWireDate(row.day),
      ...Object.fromEntries(Object.entries(MARGIN_FIELDS).map(([field, code]) => [field, row[code]])),
    }));
};

/** Who trades a company's shares beside its holders: the connect, borrowers, block traders, indices. */
export const capitalFlowRoutes: Routes = {
  'POST company/mutual-market': ({ body }) => {
    const found = getRows({ ...body, startDate: undefined, endDate: undefined, dateFlag: undefined });
    return found ? writeDates(getConnectInfo(found.security, body.mutualMarketType), found.security.areaCode) : {};
  },
  'POST company/mutual-market/list': ({ body }) => {
    const found = getRows(body);
    return found ? writeDates(toHoldings(found.rows, body.mutualMarketType), found.security.areaCode) : [];
  },
  'POST company/mutual-market/influence-list': () => [],
  'POST company/margin-trading-and-securities-lending/list': answerMargin,
  'POST company/trading-abnormal/list': answerDatedList(
    (security) => (security.stockType === 'company' && security.market === 'a' ? getTradingAbnormals(security) : []),
    { isPaged: true },
  ),
  'POST company/block-deal/list': answerDatedList(
    (security) => (security.stockType === 'company' && security.market === 'a' ? getBlockDeals(security) : []),
    { isPaged: true },
  ),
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
