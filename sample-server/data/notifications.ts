import { INDEXES_TYPE } from '@/constants';

import type { Day } from './calendar';
import { addMonths, getLastTradingDay, getToday, toWireDate } from './calendar';
import type { Company } from './companies';
import { companies } from './companies';
import { indices } from './indices';
import type { Report } from './notification-reports';
import { alert, createAlert, NOTIFICATION_REPORTS } from './notification-reports';
import { findRow } from './price-series';
import type { AnySecurity } from './securities';
import { findSecurity } from './securities';
import { toTableStock } from './stock-records';

/** What the server reported about a security, or about the market as a whole. */
export interface SampleNotification {
  /** The model's id; behind a "-" the security or the special case that it is about. */
  _id: string;
  modelId: string;
  date: string;
  stock?: AnySecurity;
  data: object;
  priceMetrics?: object;
  dataFixed?: boolean;
  href?: string;
}

const HOSTILE = '<img src=x onerror=alert(1)>';
const day = getLastTradingDay('cn');
const toWire = (value: Day): string => toWireDate(value);

const TRADE_CODES = ['sp', 'spc', 'spa', 'cp', 'cpc', 'ta', 'to_r', 'tv'];

/** The trade of a day. */
function getTrade(stock: AnySecurity, traded: Day): object {
  const { day: _, ...trade } = findRow(stock, traded, TRADE_CODES) ?? { day: traded };
  return trade;
}

function create(
  _id: string,
  stock: AnySecurity | undefined,
  { day: reported = day, ...data }: Report,
  rest: Partial<SampleNotification> = {},
): SampleNotification {
  const known = Math.min(reported, getToday());
  const hasFigures = stock && !_id.includes('.od');
  const at = (time: string) => `${toWire(known).slice(0, 10)}T${time}:00+08:00`;
  return {
    _id,
    modelId: _id.split('-')[0] as string,
    date: at(`18:${10 + (_id.length % 50)}`),
    stock,
    // An announcement tells its time.
    data: { dataDate: 'linkUrl' in data ? at('17:30') : toWire(known), ...data },
    ...(hasFigures && { priceMetrics: getTrade(stock, known) }),
    ...rest,
  };
}

/** What a model reports about a security; nothing when there is none of its kind. */
export function createNotification(modelId: string, stock: AnySecurity): SampleNotification | undefined {
  const report = NOTIFICATION_REPORTS.get(modelId)?.(stock as never);
  return report && create(`${modelId}-${stock._id}`, stock, report);
}

const isPlain = ({ delistedDay, quirk }: Company): boolean => !delistedDay && !quirk;
const findExample = (modelId: string, isWanted = isPlain): AnySecurity | undefined => {
  const [stockType, areaCode] = modelId.split('.');
  if (stockType === 'index') return indices.find((index) => index.areaCode === areaCode);
  return companies.find(
    (company) =>
      company.areaCode === areaCode && isWanted(company) && NOTIFICATION_REPORTS.get(modelId)?.(company as never),
  );
};

const MARKET_NEWS = 'sys.icc_d.icc';

const BRANCHES = ['华岭证券上海浦东大道营业部', '云杉证券深圳深南大道营业部', '机构专用', '深股通专用'];

const createDisclosure = (detail: unknown): Report => ({
  tradingAbnormalList: [
    {
      reasonForDisclosure: '日涨幅偏离值达到7%的前5只证券',
      totalNetPurchaseAmount: 86_400_000,
      institutionBuyList: [{ buyAmount: 52_000_000 }, { buyAmount: 9_000_000 }],
      institutionSellList: [{ sellAmount: 88_000_000 }],
      detail,
    },
  ],
});

const createBranches = (kind: 'buy' | 'sell', withShares = false): object[] =>
  BRANCHES.map((name, index) => {
    const [large, small] = [(90 - index * 12) * 1e6, index % 2 ? 0 : 7e6];
    return {
      branchName: withShares ? `<em>${name.slice(0, 2)}</em>${name.slice(2)}` : name,
      buyAmount: kind === 'buy' ? large : small,
      sellAmount: kind === 'buy' ? small : large,
      ...(withShares && { buyMarketShare: 0.02 * (6 - index), sellMarketShare: 0.01 * index }),
    };
  });

const [lastWeek, ...earlier] = [day - 7, day - 6, day - 5].map(toWire);

/** Cases that a card must stand as well. */
const VARIANTS: Partial<Record<string, [data: Report, rest?: Partial<SampleNotification>]>> = {
  'company.cn.ta_d.ta-shenzhen': [
    createDisclosure(JSON.stringify({ buyList: createBranches('buy'), sellList: createBranches('sell') })),
  ],
  'company.cn.ta_d.ta-shares': [createDisclosure({ buyList: createBranches('buy', true) })],
  'company.cn.ta_d.ta-broken': [createDisclosure('{"buyList": [')],
  'company.cn.mm_d.ttn-total': [
    {
      detailList: ['sh', 'sz'].map((exchange) => ({
        ...{ mutualMarketType: 'ha', exchange, totalTurnover: 8.2e8, currency: 'CNY' },
        ...{ buyTurnover: 0, sellTurnover: 0 },
      })),
    },
  ],
  'company.cn.pm_d.pm-corrected': [
    alert(
      [
        {
          metricsName: 'pm.pe_ttm.y10.cvpos',
          durationDays: 3,
          values: [0.081, 0.078, 0.075],
          dates: [lastWeek, ...earlier],
          oldValues: [0.09, 0.088, 0.086],
          maxValue: 0.1,
        },
        createAlert('pm.gone.long.ago', 12.3, { maxValue: 13 }),
      ],
      { name: HOSTILE },
    ),
    { dataFixed: true },
  ],
  'company.cn.pf_d.pf-bare': [
    { fsEndDate: toWire(addMonths(day, 1)), performanceType: 'unsure', minProfit: 0, content: HOSTILE },
  ],
  'company.cn.nd_d.new': [{}],
};

/** One for each model, and the special cases. */
export function findExampleNotification(id: string): SampleNotification | undefined {
  if (id === MARKET_NEWS) {
    return create(id, undefined, { changedDate: toWire(day) }, { href: 'https://www.index.example/changes' });
  }
  const variant = VARIANTS[id];
  const exchange = id.endsWith('-shenzhen') ? 'sz' : 'sh';
  if (variant) {
    const stock = companies.find((company) => company.exchange === exchange && isPlain(company));
    return create(id, stock, ...variant);
  }
  const stock = findExample(id);
  const report = stock && NOTIFICATION_REPORTS.get(id)?.(stock as never);
  return report && create(id, stock, report);
}

export const modelIds: readonly string[] = [...NOTIFICATION_REPORTS.keys(), MARKET_NEWS];

export function findNotification(id: string): SampleNotification | undefined {
  const [, modelId = '', stockId] = /^(.+)-(\d+)$/.exec(id) ?? [];
  const stock = findSecurity(stockId);
  return stock ? createNotification(modelId, stock) : findExampleNotification(id);
}

/** Those that their receiver has removed from his feed. */
const deletedIds = new Set<string>();
export const deleteNotification = (id: string): unknown => deletedIds.add(id);
export const isDeleted = (id: string): boolean => deletedIds.has(id);

/** As the feeds send them. */
export const toNotificationPost = ({ stock, ...notification }: SampleNotification): object => ({
  ...notification,
  indexesType: INDEXES_TYPE.USER_SUBSCRIBED_NOTIFICATION,
  ...(stock && { stockId: stock._id, stock: toTableStock(stock) }),
});
