import type { ExchangeType, INDEX_SOURCE, MarketType, ValueOf } from '@/constants';
import { INDEX_ID } from '@/constants';
import { getStockId, parseStockId } from '@/utils/stockId';

import { addMonths, getToday, getTradingDayFrom, toDay } from './calendar';
import { createRandom, pick } from './random';
import type { Security } from './security';

const SERIES = ['size', 'composite', 'sector', 'style', 'thematic', 'strategy'] as const;
/** How the members count. */
const CALCULATIONS = ['paasche', 'grading_weighted', 'equal'] as const;

export interface StockIndex extends Security {
  stockType: 'index';
  source: ValueOf<typeof INDEX_SOURCE>;
  constituentsMarkets: MarketType[];
  /** It takes companies of one exchange alone. */
  constituentsExchange?: ExchangeType;
  /** Beginnings of the industries that it takes companies from, two digits each. */
  branches?: readonly number[];
  /** So many companies at most. */
  maxStocksNum: number;
  /** Takes companies by their size, after this part of them; others have other tastes. */
  sizeRank?: number;
  calculation: (typeof CALCULATIONS)[number];
  series: (typeof SERIES)[number];
  hasTotalReturn: boolean;
  /** Its points on the first day. */
  firstPoint: number;
  /** One that stands for a whole market is worth so many times its members: most companies of the market aren't here. */
  marketScale?: number;
  /** Another publisher's series that stands in for the close points that it lacks itself. */
  simulated?: StockIndex;
  isBlocked?: boolean;
  /** Hard cases on purpose. */
  quirk?: 'no-dividend' | 'no-close-point' | 'no-launch-date' | 'yearly-statements';
}

const PUBLISHERS = {
  csi: { areaCode: 'cn', market: 'a', exchange: 'csi', currency: 'CNY' },
  cni: { areaCode: 'cn', market: 'a', exchange: 'sz', currency: 'CNY' },
  zovi: { areaCode: 'cn', market: 'a', exchange: 'zov', currency: 'CNY' },
  hsi: { areaCode: 'hk', market: 'h', exchange: 'hk', currency: 'HKD' },
  usi: { areaCode: 'us', market: 'us', exchange: 'nyse', currency: 'USD' },
} as const satisfies Record<StockIndex['source'], object>;

type IndexInput = Partial<StockIndex> & Pick<StockIndex, 'tickerId' | 'source' | 'shortName'>;

function createIndex(input: IndexInput): StockIndex {
  const place = PUBLISHERS[input.source];
  const random = createRandom(`index ${input.source} ${input.tickerId}`);
  return {
    ...place,
    _id: getStockId(input.areaCode ?? place.areaCode, input.tickerId, 'index') ?? 0,
    stockType: 'index',
    stockCode: String(input.tickerId).padStart(6, '0'),
    name: input.shortName,
    fsTableType: 'non_financial',
    constituentsMarkets: [input.market ?? place.market],
    maxStocksNum: 20 + Math.floor(random() * 80),
    // Funds that follow an index in equal parts would own too much of its small companies.
    calculation: pick(random, CALCULATIONS.slice(0, 2)),
    series: pick(random, SERIES),
    hasTotalReturn: input.source === 'csi' || input.source === 'cni',
    firstPoint: 1000,
    ...input,
    startDay: getTradingDayFrom(
      input.startDay ?? addMonths(getToday(), -24 - Math.floor(random() * 200)),
      place.areaCode,
    ),
  };
}

/** An index that the app knows by its id. */
const createKnown = (
  _id: number,
  source: StockIndex['source'],
  shortName: string,
  details: Partial<StockIndex>,
): StockIndex => createIndex({ _id, tickerId: parseStockId(_id).tickerId, source, shortName, ...details });

const HS300 = createKnown(INDEX_ID.HS300, 'csi', '沪深300', {
  sizeRank: 0,
  maxStocksNum: 300,
  calculation: 'grading_weighted',
  startDay: toDay(2005, 4, 8),
});
const HSI = createKnown(INDEX_ID.HSI, 'hsi', '恒生指数', {
  stockCode: 'HSI',
  sizeRank: 0,
  maxStocksNum: 80,
  firstPoint: 9000,
  startDay: toDay(1999, 11, 24),
});
const HONG_KONG_PLACE = { areaCode: 'hk', market: 'h', currency: 'HKD' } as const;

const SPECIAL: StockIndex[] = [
  HS300,
  createKnown(INDEX_ID.ZZQZ, 'zovi', 'A股全指', { simulated: HS300, marketScale: 11, startDay: toDay(2005, 1, 4) }),
  HSI,
  createKnown(INDEX_ID.BP500, 'usi', '标普500', {
    stockCode: 'SPX',
    sizeRank: 0,
    maxStocksNum: 500,
    exchange: 'indexsp',
    firstPoint: 1300,
    startDay: toDay(2000, 1, 4),
  }),
  createKnown(INDEX_ID.GGQZ, 'zovi', '港股全指', { ...HONG_KONG_PLACE, simulated: HSI, marketScale: 25 }),
  createKnown(INDEX_ID.SZ50, 'csi', '上证50', { sizeRank: 0, maxStocksNum: 50, constituentsExchange: 'sh' }),
  createKnown(INDEX_ID.ZZ500, 'csi', '中证500', { sizeRank: 0.3, maxStocksNum: 500 }),
  createKnown(INDEX_ID.HLZS, 'csi', '中证红利', { maxStocksNum: 100 }),
  createKnown(INDEX_ID.ZZ1000, 'csi', '中证1000', { sizeRank: 0.5, maxStocksNum: 1000 }),
  createKnown(INDEX_ID.SZZS, 'csi', '上证指数', {
    sizeRank: 0,
    maxStocksNum: 2260,
    exchange: 'sh',
    constituentsExchange: 'sh',
    firstPoint: 2800,
  }),
  createKnown(INDEX_ID.ZZYH, 'cni', '中证银行', { fsTableType: 'bank', branches: [48] }),
  createKnown(INDEX_ID.US_NDX, 'usi', '纳斯达克100', {
    stockCode: 'NDX',
    sizeRank: 0,
    maxStocksNum: 100,
    exchange: 'nasdaq',
    firstPoint: 20_000,
  }),
  createIndex({ tickerId: 399901, source: 'cni', shortName: '国证大盘', sizeRank: 0, startDay: toDay(2008, 1, 2) }),
  createIndex({
    tickerId: 1000031,
    source: 'zovi',
    shortName: '小市值等权',
    sizeRank: 0.6,
    calculation: 'equal',
    quirk: 'no-close-point',
  }),
  createIndex({ tickerId: 932901, source: 'csi', shortName: '未授权指数', isBlocked: true }),
  createIndex({ tickerId: 932902, source: 'csi', shortName: '沪港深精选', constituentsMarkets: ['a', 'h'] }),
  createIndex({ tickerId: 932903, source: 'csi', shortName: '科技先锋', quirk: 'no-dividend' }),
  createIndex({ tickerId: 932904, source: 'csi', shortName: '专精特新', quirk: 'no-launch-date' }),
  createIndex({ tickerId: 932905, source: 'csi', shortName: '半年报精选', quirk: 'yearly-statements' }),
];

const THEMES: readonly (readonly [theme: string, branches?: readonly number[], sizeRank?: number])[] = [
  ['大盘100', undefined, 0],
  ['中盘300', undefined, 0.3],
  ['小盘500', undefined, 0.5],
  ['红利'],
  ['价值'],
  ['成长'],
  ['医药', [37, 80]],
  ['消费', [34, 35]],
  ['信息技术', [27, 71]],
  ['金融地产', [48, 49]],
  ['工业', [64, 42, 76]],
  ['能源', [41]],
];

const GENERATED: StockIndex[] = (
  [
    ['csi', 935000, '', THEMES],
    ['cni', 399800, '', THEMES.slice(0, 8)],
    ['zovi', 1000100, '', THEMES.slice(3)],
    ['hsi', 5000, '港股', THEMES.slice(0, 7)],
    ['usi', 7000, '美股', THEMES.slice(0, 5)],
  ] as const
).flatMap(([source, firstTicker, prefix, themes]) =>
  themes.map(([theme, branches, sizeRank], position) =>
    createIndex({
      tickerId: firstTicker + position,
      source,
      shortName: prefix + theme,
      ...(branches && { branches }),
      ...(sizeRank !== undefined && { sizeRank }),
    }),
  ),
);

export const indices: StockIndex[] = [...SPECIAL, ...GENERATED];
