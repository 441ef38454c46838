import type { Day } from './calendar';
import { addMonths, getLastTradingDay, getToday, toWireDate } from './calendar';
import type { Company } from './companies';
import { companies } from './companies';
import { getConstituentChanges } from './constituent-history';
import { indices } from './indices';
import type { Report } from './notification-reports';
import { NOTIFICATION_REPORTS } from './notification-reports';
import { findRow } from './price-series';
import type { AnySecurity } from './securities';
import { findSecurity } from './securities';
import type { SampleUser } from './users';
import { findUser } from './users';

/** What the server reported about a security, or about the market as a whole. */
export interface SampleNotification {
  /** The model's id; behind a "-" the security and the receiver, or the special case. */
  _id: string;
  modelId: string;
  day: Day;
  stock?: AnySecurity | undefined;
  data: object;
  priceMetrics?: object;
  dataFixed?: boolean;
  href?: string;
  userId?: string;
}

const HOSTILE = '<img src=x onerror=alert(1)>';
const today = getLastTradingDay('cn');
const MARKET_NEWS = 'sys.icc_d.icc';

const TRADE_CODES = ['sp', 'spc', 'spa', 'cp', 'cpc', 'ta', 'to_r', 'tv'];

/** The trade of a day. */
function getTrade(stock: AnySecurity, traded: Day): object {
  const { day: _, ...trade } = findRow(stock, traded, TRADE_CODES) ?? { day: traded };
  return trade;
}

function create(
  _id: string,
  stock: AnySecurity | undefined,
  { day = today, ...data }: Report,
  rest: Partial<SampleNotification> = {},
): SampleNotification {
  const known = Math.min(day, getToday());
  return {
    _id,
    modelId: _id.split('-')[0] as string,
    day: known,
    stock,
    data,
    // One without the figures of its day.
    ...(stock && !_id.includes('.od') && { priceMetrics: getTrade(stock, known) }),
    ...rest,
  };
}

const describeMarket = (): [Report, Partial<SampleNotification>] => {
  // All are reviewed on the same days.
  const [index] = indices;
  const changedDay = index && getConstituentChanges(index).at(-1)?.day;
  return [{ day: changedDay, changedDay }, { href: 'https://www.index.example/changes' }];
};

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

/** Cases that a card must stand as well. */
const VARIANTS: Partial<Record<string, [data: Report, rest?: Partial<SampleNotification>]>> = {
  'company.cn.ta_d.ta-shenzhen': [
    createDisclosure(JSON.stringify({ buyList: createBranches('buy'), sellList: createBranches('sell') })),
  ],
  'company.cn.ta_d.ta-shares': [createDisclosure({ buyList: createBranches('buy', true) })],
  'company.cn.mm_d.ttn-total': [
    {
      detailList: ['sh', 'sz'].map((exchange) => ({
        ...{ mutualMarketType: 'ha', exchange, totalTurnover: 8.2e8, currency: 'CNY' },
        ...{ buyTurnover: 0, sellTurnover: 0 },
      })),
    },
  ],
  'company.cn.pm_d.pm-corrected': [
    {
      matchedSettingsGroup: {
        name: '估值偏低',
        stockGroup: { name: HOSTILE },
        settingsList: [
          {
            metricsName: 'pm.pe_ttm.y10.cvpos',
            durationDays: 3,
            values: [0.081, 0.078, 0.075],
            dates: [today - 7, today - 6, today - 5].map((day) => toWireDate(day)),
            oldValues: [0.09, 0.088, 0.086],
            minValue: 0.1,
          },
          { metricsName: 'pm.gone.long.ago', durationDays: 1, values: [12.3], minValue: 13 },
        ],
      },
    },
    { dataFixed: true },
  ],
  'company.cn.pf_d.pf-bare': [
    { fsEndDay: addMonths(today, 1), performanceType: 'unsure', minProfit: 0, content: HOSTILE },
  ],
};

const isPlain = ({ delistedDay, quirk }: Company): boolean => !delistedDay && !quirk;

/** One for each model, and the special cases. */
function findExample(id: string): SampleNotification | undefined {
  if (id === MARKET_NEWS) return create(id, undefined, ...describeMarket());
  const [modelId = '', variant] = id.split('-');
  const [stockType, areaCode] = modelId.split('.');
  const exchange = variant === 'shenzhen' ? 'sz' : undefined;
  const candidates = stockType === 'index' ? indices : companies.filter(isPlain);
  for (const stock of candidates) {
    if (stock.areaCode !== areaCode || (exchange && stock.exchange !== exchange)) continue;
    const [report, rest] = VARIANTS[id] ?? [NOTIFICATION_REPORTS.get(id)?.(stock as never)];
    if (report) return create(id, stock, report, rest);
  }
  return undefined;
}

export const modelIds: readonly string[] = [...NOTIFICATION_REPORTS.keys(), MARKET_NEWS];

/** What a model reports to a user; nothing when it has nothing to tell about the security. */
export function createNotification(
  modelId: string,
  receiver: SampleUser,
  stock?: AnySecurity,
): SampleNotification | undefined {
  const [report, rest] = stock ? [NOTIFICATION_REPORTS.get(modelId)?.(stock as never, receiver)] : describeMarket();
  const { _id: userId } = receiver;
  return report && create(`${modelId}-${stock?._id ?? ''}-${userId}`, stock, report, { ...rest, userId });
}

/** One that a user has received, or an example. */
export function findNotification(id: string): SampleNotification | undefined {
  const [, modelId = '', stockId, userId] = /^([\w.]+)-(\d*)-(.+)$/.exec(id) ?? [];
  const receiver = findUser(({ _id }) => _id === userId);
  return receiver ? createNotification(modelId, receiver, findSecurity(stockId)) : findExample(id);
}

/** Those that their receivers have removed from their feeds. */
const deletedIds = new Set<string>();
export const deleteNotification = (id: string): unknown => deletedIds.add(id);
export const isDeleted = (id: string): boolean => deletedIds.has(id);
