import { sumBy } from 'es-toolkit';

import type { AreaCode } from '@/constants';
import { INDEX_ID } from '@/constants';
import { groupToMap } from '@/utils/groupToMap';

import type { Day } from '../data/calendar';
import { cutRange, getLastTradingDay, getTradingDayUpTo, readWireDate, toWireDate } from '../data/calendar';
import type { Company } from '../data/companies';
import { companies } from '../data/companies';
import { getMostTraded } from '../data/connect';
import { convertibleBonds, getBondMetrics, toBondSummary } from '../data/convertible-bonds';
import { getAllotments, getConversions, getIpos, getSpos } from '../data/offerings';
import type { StockIndex } from '../data/indices';
import { sumByMonth } from '../data/market-sums';
import { getLastRow } from '../data/price-series';
import { round } from '../data/random';
import { getExchangeRepurchases } from '../data/repurchases';
import { getLiftedWorth } from '../data/restricted-shares';
import type { AnySecurity } from '../data/securities';
import { findSecurity } from '../data/securities';
import type { ShareTrade } from '../data/share-trades';
import { getDirectorTrades, getExecutiveTrades, getMajorTrades } from '../data/share-trades';
import { getShortPositions } from '../data/short-selling';
import { toStockSummary } from '../data/stock-records';
import { answerDatedList } from '../dated-lists';
import type { Handler, Routes } from '../http';
import { readSampledRows } from '../series-answers';

type Body = Record<string, unknown>;

const getArea = ({ market }: Body): AreaCode => (market === 'h' ? 'hk' : 'cn');

/** Monthly sums of what the companies of a market did. */
const months =
  <T extends { day: Day }>(
    getEvents: (company: Company) => T[],
    fields: Record<string, (event: T) => number>,
  ): Handler =>
  ({ body }) => {
    const events = companies.filter(({ market }) => market === (body.market ?? 'a')).flatMap(getEvents);
    return sumByMonth(events, fields, getArea(body), body);
  };

const BOUGHT_AND_SOLD = {
  sharesIncreasedAmount: ({ amount }: ShareTrade) => Math.max(0, amount ?? 0),
  sharesDecreasedAmount: ({ amount }: ShareTrade) => Math.max(0, -(amount ?? 0)),
};

/** Records of the index that stands for the whole market, oldest first, sampled as asked. */
const series =
  <C extends string>(codes: readonly C[], toRecord: (row: Record<C, number>) => object): Handler =>
  ({ body }) => {
    const areaCode = body.mutualMarketType === 'ah' ? 'hk' : getArea(body);
    const index = findSecurity(areaCode === 'hk' ? INDEX_ID.GGQZ : INDEX_ID.ZZQZ) as AnySecurity;
    return readSampledRows(index, codes, body).map((row) => ({
      date: toWireDate(row.day, areaCode),
      ...toRecord(row as unknown as Record<C, number>),
    }));
  };

const connectFlows: Handler = (request) => {
  let total = 0;
  return series(['cp', 'mm_nba'], ({ cp, mm_nba }) => {
    total += mm_nba;
    return { cp, mm_nba, totalNetBuyAmount: total };
  })(request);
};

const business = series(['fb', 'ta'], ({ fb: balance, ta: amount }) => ({
  tradingInvestorCount: Math.round(amount / 2e5),
  marginDebtInvestorCount: Math.round(balance / 9e5),
  individualInvestorCount: Math.round(6e6 + balance / 1e6),
  institutionalInvestorCount: Math.round(4e4 + balance / 1e8),
  securitiesCompanyCount: 94,
  branchCount: Math.round(11_500 + balance / 4e9),
  marginableSecuritiesMarketCap: Math.round(balance * 31),
  totalCollateralAmount: Math.round(balance * 2.9),
  guaranteeFundAmount: Math.round(balance * 0.12),
  avgMaintenanceMarginRatio: round(2.4 + (amount / balance) * 0.6),
}));

/** What an exchange lists as most traded through the connect on a day, or on the last one of trade before it. */
function getTopTen(direction: 'ha' | 'ah', exchange: 'sh' | 'sz', date: unknown): object[] {
  const areaCode = direction === 'ha' ? 'cn' : 'hk';
  const lastDay = getLastTradingDay(areaCode);
  const day = getTradingDayUpTo(Math.min(readWireDate(date, areaCode) ?? lastDay, lastDay), areaCode);
  return getMostTraded(direction, exchange, day).map(({ company, row, ...trade }) => ({
    stockId: company._id,
    date: toWireDate(day, areaCode),
    areaCode,
    currency: company.currency,
    stock: toStockSummary(company),
    candlestick: { close: row['sp'], change: row['spc'], amount: row['ta'] },
    ...trade,
  }));
}

/** What the market paid: without the assets that some holders bring in. */
const getMarketSpos = (company: Company) =>
  getSpos(company).map((spo) => ({ ...spo, offerAmount: spo.offerAmountFromCash }));

const getDoneAllotments = (company: Company) => getAllotments(company).filter(({ status }) => status === 'implemented');

/** Plans stand two months before what came of them. */
const listPlans = (getRecords: (company: Company) => { day: Day }[], statuses: string[]): Handler =>
  answerDatedList(
    'company',
    (company) =>
      getRecords(company).map((record, index) => ({
        ...record,
        day: record.day - 60,
        status: statuses[index % statuses.length],
      })),
    { isPaged: true },
  );

/** What was changed into shares, under the name of the bond. */
function listConversions(company: Company) {
  const bond = convertibleBonds.find((other) => other.company === company);
  if (!bond) return [];
  const { cb_cp: convertPrice } = getBondMetrics(bond, getLastRow(company)?.['sp'] ?? 0);
  return getConversions(company).map(({ day, convertAmount }) => ({
    day,
    stock: toBondSummary(bond),
    company: toStockSummary(company),
    convertPrice,
    convertedStockNum: Math.round(convertAmount / convertPrice),
    convertMarketCap: convertAmount,
  }));
}

export const marketSumRoutes: Routes = {
  'POST company/restricted-shares-lifted-statistics': months(getLiftedWorth, { marketCap: ({ worth }) => worth }),
  'POST company/repurchase/monthly-aggregation-info-list': months(getExchangeRepurchases, {
    totalPaid: ({ totalPaid }) => totalPaid,
  }),
  'POST company/executive-shares-change/monthly-aggregation-info-list': months(getExecutiveTrades, BOUGHT_AND_SOLD),
  // Those of Hong Kong are its directors.
  'POST company/shareholders-equity-change/monthly-aggregation-info-list': months(
    (company) => (company.market === 'h' ? getDirectorTrades : getMajorTrades)(company),
    BOUGHT_AND_SOLD,
  ),
  'POST company/ipos/monthly-aggregation-info-list': months(getIpos, { amount: ({ offerAmount }) => offerAmount }),
  'POST company/spos/monthly-aggregation-info-list': months(getMarketSpos, {
    amount: ({ offerAmount }) => offerAmount,
  }),
  'POST bond/convert-info/monthly-aggregation-info-list': months(getConversions, {
    amount: ({ convertAmount }) => convertAmount,
  }),
  'POST company/allotments/monthly-aggregation-info-list': months(getDoneAllotments, {
    amount: ({ fundRasingAmount }) => fundRasingAmount,
  }),
  // As large as the market that its page compares it with.
  'POST company/short-selling/aggregated-info-list': ({ body }) => {
    const { marketScale = 1 } = findSecurity(INDEX_ID.GGQZ) as StockIndex;
    return [...groupToMap(cutRange(companies.flatMap(getShortPositions), body, 'hk'), ({ day }) => day)]
      .map(([day, positions]) => ({
        date: toWireDate(day, 'hk'),
        shortSellingAmount: marketScale * sumBy(positions, ({ amount }) => amount),
      }))
      .filter(({ shortSellingAmount }) => shortSellingAmount);
  },

  'POST market/mutual-market/company-dashboard-chart-info': connectFlows,
  'POST market/margin-trading-and-securities-lending/balance-trend-dashboard-chart-info': series(
    ['fb', 'sb', 'fnpa'],
    ({ fb, sb, fnpa }) => ({ financingBalance: fb, securitiesBalance: sb, financingNetPurchaseAmount: fnpa }),
  ),
  'POST market/margin-trading-and-securities-lending/securities-companies-conduct-business-dashboard-chart-info':
    business,
  'POST market/margin-trading-and-securities-lending/collateral-chart-info': business,

  'POST ii/mutual-market/latest-top-ten': ({ body: { date } }) => ({
    ha: { sh: getTopTen('ha', 'sh', date), sz: getTopTen('ha', 'sz', date) },
    ah: { sh: getTopTen('ah', 'sh', date), sz: getTopTen('ah', 'sz', date) },
  }),

  'POST company/spos/raw-list': answerDatedList('company', getMarketSpos, { isPaged: true }),
  'POST company/allotments/raw-list': answerDatedList('company', getDoneAllotments, { isPaged: true }),
  'POST company/spo-preliminary/list': listPlans(getMarketSpos, [
    'board_directors_approved',
    'shareholders_meeting_approved',
    'approved',
    'expired',
  ]),
  'POST company/allotment-preliminary/list': listPlans(getAllotments, ['board_directors_approved', 'approved']),
  'POST bond/convert-info/raw-list': answerDatedList('company', listConversions, { isPaged: true }),
};
