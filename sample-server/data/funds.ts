import type { ExchangeType, FUND_FLAG, FUND_SECOND_LEVEL, FUND_SPECIAL_TYPE, ValueOf } from '@/constants';
import { getStockId } from '@/utils/stockId';

import type { BondIndex } from './bond-indices';
import { bondIndices } from './bond-indices';
import type { Day } from './calendar';
import { addMonths, getToday, getTradingDayFrom, getTradingDayUpTo, toDay } from './calendar';
import type { StockIndex } from './indices';
import { indices } from './indices';
import { PLACES } from './names';
import { createRandom, pick } from './random';
import type { Security } from './security';

export interface Fund extends Security {
  stockType: 'fund';
  /** Of the few that Hong Kong sells to the mainland. */
  firstLevel?: ValueOf<typeof FUND_SPECIAL_TYPE>;
  secondLevel: ValueOf<typeof FUND_SECOND_LEVEL>;
  flags: ValueOf<typeof FUND_FLAG>[];
  /** The index that it follows. */
  index?: StockIndex | BondIndex;
  /** The company that runs it. */
  collection: FundPerson;
  managers: FundPerson[];
  /** Classes of one fund share this name. */
  family?: string;
  feeRates: { management: number; custodian: number };
  /** Each paid to who held the fund on a day, and gone from its worth on the next one of trade. */
  dividends: { day: Day; exDay: Day; amount: number }[];
  splits: { day: Day; ratio: number }[];
  /** Its net value moved far more than what it holds. */
  abnormalDay?: Day;
  /** Hard cases on purpose. */
  quirk?: 'no-net-value' | 'feeder-holders';
}

/** Whether an exchange trades it. */
export const isListed = ({ exchange }: Fund): boolean => exchange !== 'jj';

/** A fund company or a manager: it has no page in the app. */
export interface FundPerson {
  _id: number;
  stockType: 'fund_collection' | 'fund_manager';
  tickerId: number;
  stockCode: string;
  name: string;
  areaCode: 'cn';
  exchange: ExchangeType;
}

const createPerson = (
  stockType: FundPerson['stockType'],
  exchange: ExchangeType,
  tickerId: number,
  name: string,
): FundPerson => ({
  _id: getStockId('cn', tickerId, stockType) ?? 0,
  stockType,
  tickerId,
  stockCode: String(tickerId),
  name,
  areaCode: 'cn',
  exchange,
});

export const fundCollections = PLACES.map((place, index) =>
  createPerson('fund_collection', 'jjgs', 50900001 + index, `${place}基金`),
);

const fundManagers = [...'陈林周吴郑王'].flatMap((family, row) =>
  ['思齐', '若川', '明远', '静怡'].map((given, column) =>
    createPerson('fund_manager', 'fm', 9000001 + row * 4 + column, family + given),
  ),
);

type FundInput = Partial<Fund> & Pick<Fund, 'tickerId' | 'shortName' | 'exchange'>;

/** More are founded each year; none is older than its index. */
const getStartDay = (random: () => number, index: FundInput['index']): Day =>
  Math.max(getToday() - 30 - Math.floor((1 - Math.sqrt(random())) * 6000), (index?.startDay ?? 0) + 30);

function createFund(input: FundInput): Fund {
  const random = createRandom(`fund ${input.family ?? input.tickerId}`);
  const place = PLACES.findIndex((name) => input.shortName.startsWith(name));
  return {
    _id: getStockId('cn', input.tickerId, 'fund') ?? 0,
    stockType: 'fund',
    stockCode: String(input.tickerId).padStart(6, '0'),
    name: `${input.shortName}证券投资基金`,
    areaCode: 'cn',
    market: 'a',
    currency: 'CNY',
    fsTableType: 'fake',
    secondLevel: 'company',
    flags: input.index ? ['indexFundFlag'] : ['activeFundFlag'],
    collection: fundCollections[Math.max(0, place)] as FundPerson,
    managers: [pick(random, fundManagers)],
    feeRates: input.index ? { management: 0.005, custodian: 0.001 } : { management: 0.012, custodian: 0.002 },
    dividends: [],
    splits: [],
    ...input,
    startDay: getTradingDayFrom(input.startDay ?? getStartDay(random, input.index)),
    ...(input.delistedDay && { delistedDay: getTradingDayUpTo(input.delistedDay) }),
  };
}

const findIndex = (shortName: string): StockIndex | undefined => indices.find((index) => index.shortName === shortName);
const today = getToday();
const HS300 = findIndex('沪深300');
const ETF_FLAGS: Fund['flags'] = ['indexFundFlag', 'etfFundFlag'];

const CLASSES = ['A', 'C', 'E'].map((name, index): FundInput => ({
  tickerId: 19001 + index,
  shortName: `东川价值成长${name}`,
  exchange: 'jj',
  secondLevel: 'hybrid',
  family: '东川价值成长',
  startDay: toDay(2016 + 2 * index, 3, 15),
}));

const SPECIAL: FundInput[] = [
  {
    tickerId: 519901,
    shortName: '华岭沪深300ETF',
    exchange: 'sh',
    index: HS300,
    flags: ETF_FLAGS,
    startDay: addMonths(today, -12 * 12),
    dividends: [30, 24, 18, 12, 6].map((months) => {
      const day = getTradingDayUpTo(addMonths(today, -months));
      return { day, exDay: getTradingDayFrom(day + 1), amount: 0.01 };
    }),
    splits: [{ day: getTradingDayUpTo(addMonths(today, -50)), ratio: 2 }],
    managers: fundManagers.slice(0, 2),
  },
  {
    tickerId: 159901,
    shortName: '东川国证大盘ETF',
    exchange: 'sz',
    index: findIndex('国证大盘'),
    flags: ETF_FLAGS,
    startDay: toDay(2015, 6, 10),
  },
  {
    tickerId: 169901,
    shortName: '海澜江优选LOF',
    exchange: 'sz',
    secondLevel: 'hybrid',
    flags: ['activeFundFlag', 'lofFundFlag'],
    startDay: toDay(2014, 9, 2),
    abnormalDay: getTradingDayUpTo(addMonths(today, -2)),
  },
  {
    tickerId: 509901,
    shortName: '云杉高速封闭',
    exchange: 'sh',
    secondLevel: 'reit',
    flags: ['closedEnd'],
    startDay: toDay(2021, 6, 21),
  },
  ...CLASSES,
  {
    tickerId: 19011,
    shortName: '江右中证500联接',
    exchange: 'jj',
    index: findIndex('中证500'),
    flags: ['indexFundFlag', 'feederFundFlag'],
    startDay: toDay(2017, 2, 8),
    quirk: 'feeder-holders',
  },
  {
    tickerId: 509902,
    shortName: '北辰湾产业园',
    exchange: 'sh',
    secondLevel: 'reit',
    flags: ['closedEnd'],
    startDay: toDay(2022, 5, 9),
    quirk: 'no-net-value',
  },
  {
    tickerId: 169907,
    shortName: '青禾养老LOF',
    exchange: 'sz',
    secondLevel: 'fof',
    flags: ['activeFundFlag', 'lofFundFlag'],
    family: '青禾养老',
    startDay: toDay(2022, 3, 8),
  },
  {
    tickerId: 19014,
    shortName: '青禾养老C',
    exchange: 'jj',
    secondLevel: 'fof',
    family: '青禾养老',
    startDay: toDay(2022, 3, 8),
  },
  { tickerId: 19021, shortName: '青禾新启航', exchange: 'jj', secondLevel: 'hybrid', startDay: addMonths(today, -1) },
  {
    tickerId: 519931,
    shortName: '星野退市ETF',
    exchange: 'sh',
    index: HS300,
    flags: ETF_FLAGS,
    startDay: toDay(2015, 4, 7),
    delistedDay: addMonths(today, -14),
  },
];

/** Several funds of each company follow this index: enough for a second page. */
const HS300_KINDS = ['沪深300ETF', '沪深300增强ETF', '沪深300价值ETF', '沪深300成长ETF', '沪深300低波ETF'] as const;
const HS300_FUNDS = 51;

const ON_HS300 = HS300_KINDS.flatMap((kind) => PLACES.map((place) => place + kind))
  .filter((name) => !SPECIAL.some(({ shortName }) => shortName === name))
  .slice(0, HS300_FUNDS - 1)
  .map((shortName, index): FundInput => ({
    tickerId: 515001 + index,
    shortName,
    exchange: 'sh',
    index: HS300,
    flags: ETF_FLAGS,
  }));

const ON_OTHERS = indices
  .filter((index) => index !== HS300 && !index.isBlocked && !index.quirk)
  .flatMap((index) => PLACES.slice(0, 6).map((place) => ({ index, place })))
  .slice(0, 200)
  .map(({ index, place }, position): FundInput => ({
    tickerId: (position % 2 ? 159001 : 516001) + position,
    shortName: `${place}${index.shortName}ETF`,
    exchange: position % 2 ? 'sz' : 'sh',
    index,
    flags: ETF_FLAGS,
    secondLevel: index.areaCode === 'cn' ? 'company' : 'QDII',
  }));

/** They hold the exchange-traded fund of their company. */
const FEEDERS = PLACES.map((place, position): FundInput => ({
  tickerId: 19201 + position,
  shortName: `${place}沪深300联接`,
  exchange: 'jj',
  index: HS300,
  flags: ['indexFundFlag', 'feederFundFlag'],
}));

const ON_BONDS = PLACES.slice(2, 6).map((place, position): FundInput => ({
  tickerId: 511901 + position,
  shortName: `${place}可转债ETF`,
  exchange: 'sh',
  index: bondIndices[0],
  secondLevel: 'bond',
  flags: ETF_FLAGS,
}));

/** Funds of managers that an exchange trades, too. */
const ACTIVE_LISTED = PLACES.slice(0, 6).map((place, position): FundInput => ({
  tickerId: 169911 + position,
  shortName: `${place}优选股票LOF`,
  exchange: 'sz',
  flags: ['activeFundFlag', 'lofFundFlag'],
}));

const ON_GOLD = PLACES.slice(0, 4).map((place, position): FundInput => ({
  tickerId: 518907 + position,
  shortName: `${place}黄金ETF`,
  exchange: 'sh',
  secondLevel: 'commodity',
  flags: ['etfFundFlag'],
  feeRates: { management: 0.005, custodian: 0.001 },
}));

const FROM_HONG_KONG = PLACES.slice(4, 7).map((place, position): FundInput => ({
  tickerId: 968001 + position,
  shortName: `${place}环球债券`,
  exchange: 'jj',
  firstLevel: 'mutual_recognition',
  secondLevel: 'bond',
}));

const STYLES = [
  ['稳健债券', 'bond'],
  ['均衡混合', 'hybrid'],
  ['先锋股票', 'company'],
  ['养老目标FOF', 'fof'],
  ['全球精选', 'QDII'],
] as const;

const OTC = PLACES.flatMap((place, row) =>
  STYLES.map(([style, secondLevel], column): FundInput => ({
    tickerId: 19101 + row * STYLES.length + column,
    shortName: place + style,
    exchange: 'jj',
    secondLevel,
    flags: secondLevel === 'fof' ? ['activeFundFlag', 'pensionTargetFlag'] : ['activeFundFlag'],
  })),
);

export const funds: Fund[] = [
  ...SPECIAL,
  ...ON_HS300,
  ...ON_OTHERS,
  ...FEEDERS,
  ...ON_BONDS,
  ...ACTIVE_LISTED,
  ...ON_GOLD,
  ...FROM_HONG_KONG,
  ...OTC,
].map(createFund);
