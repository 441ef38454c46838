import { toWireDate } from './calendar';
import type { Company } from './companies';
import { findTwin } from './companies';
import { getActualController, getDomain, getSeat } from './company-profiles';
import { getConstituents } from './constituents';
import { getFollowedNum } from './followers';
import { getTurnovers } from './fund-reports';
import type { Fund } from './funds';
import { funds } from './funds';
import { getHotMetrics } from './hot-metrics';
import type { StockIndex } from './indices';
import type { Industry } from './industries';
import { findIndustry, findParent, getChildren } from './industries';
import { getMajorHolders } from './major-holders';
import { createRateReader } from './market-series';
import { toInitials } from './pinyin';
import { findRow, getLastRow, getLastRows } from './price-series';
import { createRandom, pick, round } from './random';
import type { AnySecurity } from './securities';
import type { Security } from './security';
import { WEIGHTED_CODES, weighAll } from './weightings';

type SampleRecord = Record<string, unknown>;

/** Enough to show a security's name and to open its page. */
export function toStockSummary(security: AnySecurity): SampleRecord {
  const { _id, stockType, tickerId, stockCode, name, shortName, areaCode, market, exchange, fsTableType, currency } =
    security;
  const toDate = (day: number) => toWireDate(day, areaCode);
  return {
    _id,
    stockType,
    tickerId,
    stockCode,
    name,
    shortName,
    areaCode,
    market,
    exchange,
    fsTableType,
    currency,
    ...(security.delistedDay && { delistedDate: toDate(security.delistedDay) }),
    ...DETAILS[stockType]?.(security as never, toDate),
  };
}

type Details<T extends Security> = (security: T, toDate: (day: number) => string) => SampleRecord;

const toSeriesName = ({ name, stockCode, exchange }: StockIndex) => ({ name, stockCode, exchange });

const getLastDay = (company: Company): number => getLastRow(company)?.day ?? company.startDay;

/** What a record of each kind says beyond the fields that all have. */
const DETAILS: {
  company: Details<Company>;
  fund: Details<Fund>;
  index: Details<StockIndex>;
  industry: Details<Industry>;
  [stockType: string]: Details<never> | undefined;
} = {
  company: (company, toDate) => ({
    ipoDate: toDate(company.startDay),
    ...(company.isSuspended && { suspensionDate: toDate(getLastDay(company)) }),
  }),
  fund: ({ startDay, secondLevel, flags, abnormalDay }, toDate) => ({
    inceptionDate: toDate(startDay),
    ...(abnormalDay && { tradingAbnormalDate: toDate(abnormalDay) }),
    fundSecondLevel: secondLevel,
    ...Object.fromEntries(flags.map((flag) => [flag, true])),
  }),
  index: (index, toDate) => ({
    pinyin: toInitials(index.shortName),
    source: index.source,
    constituentsMarkets: index.constituentsMarkets,
    stocksNum: getConstituents(index).length,
    ...(index.simulated && { simulate: toSeriesName(index.simulated) }),
    ...(index.quirk !== 'no-launch-date' && { launchDate: toDate(index.startDay) }),
    ...(index.isBlocked && { isBlocked: true }),
  }),
  industry: (industry, toDate) => ({
    source: industry.source,
    level: industry.level,
    stocksNum: getConstituents(industry).length,
    launchDate: toDate(industry.startDay),
  }),
  bond_index: ({ stocksNum, startDay }: { stocksNum: number; startDay: number }, toDate) => ({
    stocksNum,
    launchDate: toDate(startDay),
  }),
};

/** Who lost money left the list of the connect: its share can only be sold. */
const getConnectState = ({ quirk, isSuspended }: Company): SampleRecord =>
  quirk === 'loss'
    ? { mutualMarketSellOnlyFlag: true }
    : { mutualMarkets: ['ha'], ...(isSuspended && { mutualMarketsBuySuspendedFlag: true }) };

/** The security as a row of a table shows it. */
export function toTableStock(security: AnySecurity): SampleRecord & { followedNum: number } {
  const { stockType, areaCode, market } = security;
  const isCompany = stockType === 'company';
  const hasMargin = isCompany ? market === 'a' : stockType === 'fund' && security.flags.includes('etfFundFlag');
  return {
    ...toStockSummary(security),
    followedNum: getFollowedNum(security),
    isFollowed: false,
    ...(hasMargin && { marginTradingAndSecuritiesLendingFlag: true }),
    ...(isCompany && market === 'a' && getConnectState(security)),
    ...(isCompany && areaCode === 'hk' && { mutualMarkets: ['ah'], shortSellingFlag: true }),
  };
}

/** The last trading day's metrics, all or some; an index has its ratios once for each weighting. */
export function toPriceMetrics(security: AnySecurity, codes?: readonly string[]): SampleRecord {
  const last = codes ? getLastRows(security, 1, codes)[0] : getLastRow(security);
  if (!last) return {};
  const { day, ...values } = last;
  const isWeighted = security.stockType === 'index' || security.stockType === 'industry';
  const weighted = isWeighted
    ? WEIGHTED_CODES.flatMap((code) => {
        const value = values[code];
        return value == null ? [] : [[code, weighAll(security, code, value, ['mcw', 'ew', 'avg', 'median'])]];
      })
    : [];
  return { ...values, ...Object.fromEntries(weighted), date: toWireDate(day, security.areaCode) };
}

/** The groups of metrics that the pages of securities show. */
const PAGE_GROUPS = 'tr_dri ple ss mm_ha mm_ah mtasl cp tr_cp bi_info f_nlacan f_as ff fp'.split(' ');

const getPageMetrics = (security: AnySecurity): SampleRecord =>
  Object.fromEntries(
    PAGE_GROUPS.map((group) => [group, getHotMetrics(security, group)] as const).filter(
      ([, metrics]) => Object.keys(metrics).length,
    ),
  );

/** The security as its own page reads it, without what belongs to the signed-in user. */
export const toStockRecord = (security: AnySecurity): SampleRecord & { followedNum: number } => ({
  ...toTableStock(security),
  priceMetrics: toPriceMetrics(security),
  hotMetrics: getPageMetrics(security),
  ...PAGE_DETAILS[security.stockType]?.(security as never),
});

const PAGE_DETAILS: Partial<Record<string, (security: never) => SampleRecord>> = {
  company: describeCompany,
  fund: describeFund,
  index: describeIndex,
  industry: describeIndustry,
  bond_index: () => ({
    description:
      '<p>样本为沪深交易所上市的可转换公司债券，以<b>样本券发行量</b>加权计算。</p><p>每月最后一个交易日调整样本。</p>',
    rebalancingFrequency: 'monthly',
    series: 'Convertible Bond',
  }),
};

/** How much less the twin's share costs today. */
function getDiscount(company: Company, twin: Company): number | undefined {
  const day = getLastDay(company);
  const [price, other] = [company, twin].map((share) => findRow(share, day, ['sp'])?.['sp']);
  return price && other
    ? round(1 - (other * createRateReader(twin.currency, company.currency)(day)) / price)
    : undefined;
}

function describeCompany(company: Company): SampleRecord {
  const { areaCode, quirk } = company;
  const { shortName } = getSeat(company);
  const industry = findIndustry(company);
  const twin = findTwin(company);
  return {
    profile: { website: `www.${getDomain(company)}` },
    ...(areaCode === 'cn' && {
      province: { shortName },
      directControllerName: getMajorHolders(company)[0]?.name,
      actualControllerName: getActualController(company),
      actualControllerTypes: ['state_owned'],
      industry: industry && toStockSummary(industry),
    }),
    ...(areaCode === 'us' && { ceo: 'Ada Norvale' }),
    ...(quirk === 'new-currency' && { trustedDeedShort: `${company.shortName}信托` }),
    ...(twin && {
      differentMarketStocks: [{ ...toStockSummary(twin), discountRate: getDiscount(company, twin) }],
    }),
  };
}

/** Who runs a fund; nobody for other securities. */
export const getFundPeople = (security: AnySecurity): SampleRecord =>
  security.stockType === 'fund'
    ? {
        fundCollection: security.collection,
        managers: security.managers.map((manager) => ({
          ...manager,
          appointmentDate: toWireDate(security.startDay),
        })),
      }
    : {};

function describeFund(fund: Fund): SampleRecord {
  const { index, family, firstLevel } = fund;
  const classes = family ? funds.filter((other) => other.family === family && other !== fund) : [];
  const turnover = getTurnovers(fund).pop();
  return {
    ...(firstLevel && { fundFirstLevel: firstLevel }),
    ...(index && { index: toStockSummary(index), indexId: index._id }),
    ...getFundPeople(fund),
    ...(classes.length && { masterSlaveFunds: classes.map(toStockSummary) }),
    ...(turnover && {
      lastFsMetrics: { latestTurnoverRate: turnover.bs.sh_t_t, latestTurnoverRateDate: toWireDate(turnover.day) },
    }),
  };
}

function describeIndex(index: StockIndex): SampleRecord {
  const { _id, source, shortName, simulated, hasTotalReturn, areaCode } = index;
  const random = createRandom(`details ${_id}`);
  const hasPapers = source === 'csi';
  return {
    ...(hasTotalReturn && { totalReturnIndexId: _id + 500_000_000 }),
    ...(simulated
      ? {
          simulate: {
            ...toSeriesName(simulated),
            description: `${shortName}没有自己的点位，以${simulated.name}的点位代替。`,
          },
        }
      : { description: `${shortName}反映市场中一组代表性证券的整体表现。` }),
    selectionCriteria: '按过去一年的日均成交金额剔除后20%的证券，其余按日均总市值由高到低选取。',
    ...(hasPapers && {
      indexMethodology: 'https://www.index.example/methodology.pdf',
      factsheet: 'https://www.index.example/factsheet.pdf',
    }),
    caculationMethod: index.calculation,
    rebalancingFrequency: pick(random, ['semi-annually', 'quarterly'] as const),
    series: index.series,
    ...(areaCode === 'cn' && { hotSpots: ['high_dividend', 'stock_connect'] }),
  };
}

function describeIndustry(industry: Industry): SampleRecord {
  const toAncestor = (child: Industry): SampleRecord | undefined => {
    const parent = findParent(child);
    return parent && { ...toStockSummary(parent), parent: toAncestor(parent) };
  };
  const children = getChildren(industry);
  return {
    parent: toAncestor(industry),
    ...(children.length && { childIndustryList: children.map(toStockSummary) }),
  };
}
