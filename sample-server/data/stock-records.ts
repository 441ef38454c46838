import { toWireDate } from './calendar';
import type { Company } from './companies';
import { companies } from './companies';
import { getPriceSeries } from './price-series';
import { createRandom, round } from './random';

type SampleRecord = Record<string, unknown>;

/** Enough to show a security's name and to open its page. */
export function toStockSummary(company: Company): SampleRecord {
  const { _id, tickerId, stockCode, name, shortName, areaCode, market, exchange, fsTableType, currency } = company;
  return {
    _id,
    tickerId,
    stockCode,
    name,
    shortName,
    areaCode,
    market,
    exchange,
    fsTableType,
    currency,
    stockType: 'company',
    ipoDate: toWireDate(company.ipoDay, areaCode),
    ...(company.delistedDay && { delistedDate: toWireDate(company.delistedDay, areaCode) }),
    ...(company.isSuspended && { suspensionDate: toWireDate(getLastDay(company), areaCode) }),
  };
}

const getLastDay = (company: Company): number => {
  const rows = getPriceSeries(company);
  return rows[rows.length - 1]?.day ?? company.ipoDay;
};

function createHotMetrics(company: Company): SampleRecord {
  const random = createRandom(`hot ${company._id}`);
  const last = getPriceSeries(company).slice(-1)[0];
  if (!last) return {};
  const last_data_date = toWireDate(last.day, company.areaCode);
  const mc = Number(last['mc']);
  const holdings = {
    last_data_date,
    mm_sh_cap_r: round(0.01 + random() * 0.09),
    mm_sha: Math.round(mc * (0.01 + random() * 0.09)),
  };
  return {
    tr_dri: { last_data_date, cagr_p_r_fys: round(random() * 0.3 - 0.05) },
    ...(company.areaCode === 'cn' && {
      mm_ha: holdings,
      mtasl: { last_data_date, mtaslb_mc_r: round(Number(last['fb']) / mc), mtaslb_fb: last['fb'] },
      ple: { last_data_date, ps_shbt10sh_r: round(random() * 0.4), ps_mc: Math.round(mc * random() * 0.1) },
    }),
    ...(company.areaCode === 'hk' && {
      mm_ah: holdings,
      ss: { last_data_date, ass_s_cap_r: round(random() * 0.03), assa: Math.round(mc * random() * 0.02) },
    }),
  };
}

function toPriceMetrics(company: Company): SampleRecord {
  const last = getPriceSeries(company).slice(-1)[0];
  if (!last) return {};
  const { day, ...values } = last;
  return { ...values, date: toWireDate(day, company.areaCode) };
}

const getFollowedNum = ({ _id }: Company): number => Math.floor(createRandom(`record ${_id}`)() * 9000);

/** The security as a row of a table shows it. */
export function toTableStock(company: Company): SampleRecord & { followedNum: number } {
  const { areaCode, market } = company;
  return {
    ...toStockSummary(company),
    followedNum: getFollowedNum(company),
    isFollowed: false,
    ...(areaCode === 'cn' && market === 'a' && { mutualMarkets: ['ha'], marginTradingAndSecuritiesLendingFlag: true }),
    ...(areaCode === 'hk' && { mutualMarkets: ['ah'], shortSellingFlag: true }),
  };
}

const INDUSTRY: SampleRecord = {
  _id: 30640203,
  tickerId: 640203,
  stockCode: '640203',
  stockType: 'industry',
  areaCode: 'cn',
  exchange: 'sw_2021',
  source: 'sw_2021',
  level: 'three',
  name: '工程机械整机',
  shortName: '工程机械整机',
};

/** The security as its own page reads it, without what belongs to the signed-in user. */
export function toStockRecord(company: Company): SampleRecord {
  const random = createRandom(`record ${company._id}`);
  const { areaCode, market } = company;
  const twin = market === 'b' ? companies[0] : market === 'a' && company === companies[0] ? findBShare() : undefined;
  return {
    ...toTableStock(company),
    priceMetrics: toPriceMetrics(company),
    hotMetrics: createHotMetrics(company),
    profile: { website: areaCode === 'us' ? 'www.norvale.example' : 'www.company.example' },
    ...(areaCode === 'cn' && {
      province: { shortName: random() > 0.5 ? '沪' : '浙' },
      directControllerName: '华岭控股集团有限公司',
      actualControllerName: '浙江省国有资产监督管理委员会',
      actualControllerTypes: ['state_owned'],
      industry: INDUSTRY,
    }),
    ...(areaCode === 'us' && { ceo: 'Ada Norvale' }),
    ...(twin && { differentMarketStocks: [{ ...toStockSummary(twin), discountRate: -0.31 }] }),
  };
}

const findBShare = (): Company | undefined => companies.find(({ market }) => market === 'b');
