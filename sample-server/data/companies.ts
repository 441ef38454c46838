import type { AreaCode, ExchangeType, FsTableType, MarketType } from '@/constants';

import type { Day } from './calendar';
import { addMonths, getToday, toDay } from './calendar';
import { createRandom, pick } from './random';

/** What the data of a company grow from; everything else follows from the seed (its stock id). */
export interface Company {
  _id: number;
  tickerId: number;
  stockCode: string;
  name: string;
  shortName: string;
  /** Initials of the short name, for the search. */
  pinyin: string;
  areaCode: AreaCode;
  market: MarketType;
  exchange: ExchangeType;
  fsTableType: FsTableType;
  currency: string;
  ipoDay: Day;
  delistedDay?: Day;
  isSuspended?: boolean;
  /** Hard cases on purpose. */
  quirk?: 'loss' | 'spike' | 'no-dividend' | 'no-data';
}

const PLACES = [
  ['华岭', 'hl'],
  ['东川', 'dc'],
  ['海澜江', 'hlj'],
  ['云杉', 'ys'],
  ['北辰湾', 'bcw'],
  ['江右', 'jy'],
  ['青禾', 'qh'],
  ['南屿', 'ny'],
  ['星野', 'xy'],
  ['西塘', 'xt'],
  ['鹿鸣', 'lm'],
  ['长汀谷', 'ctg'],
] as const;

const TRADES = [
  ['机械', 'jx'],
  ['药业', 'yy'],
  ['新材', 'xc'],
  ['电子', 'dz'],
  ['食品', 'sp'],
  ['能源', 'ny'],
  ['物流', 'wl'],
  ['智能', 'zn'],
  ['水务', 'sw'],
  ['纺织', 'fz'],
] as const;

const AREA_ID_BASE: Record<AreaCode, number> = { cn: 0, us: 1e14, hk: 1e15 } as Record<AreaCode, number>;

type CompanyInput = Partial<Company> & Pick<Company, 'tickerId' | 'shortName' | 'pinyin'>;

function createCompany(input: CompanyInput): Company {
  const areaCode = input.areaCode ?? 'cn';
  const stockCode = input.stockCode ?? String(input.tickerId).padStart(areaCode === 'hk' ? 5 : 6, '0');
  return {
    _id: AREA_ID_BASE[areaCode] + input.tickerId,
    stockCode,
    name: input.shortName,
    areaCode,
    market: 'a',
    exchange: 'sh',
    fsTableType: 'non_financial',
    currency: 'CNY',
    ipoDay: toDay(2001, 3, 12),
    ...input,
  };
}

const today = getToday();

const SPECIAL: CompanyInput[] = [
  { tickerId: 699001, shortName: '华岭重工', pinyin: 'hlzg' },
  { tickerId: 9001, shortName: '东川银行', pinyin: 'dcyh', exchange: 'sz', fsTableType: 'bank' },
  { tickerId: 699003, shortName: '星野保险', pinyin: 'xybx', fsTableType: 'insurance', ipoDay: toDay(2007, 1, 9) },
  { tickerId: 9004, shortName: '云杉证券', pinyin: 'yszq', exchange: 'sz', fsTableType: 'security' },
  { tickerId: 699005, shortName: '江右能源', pinyin: 'jyny', quirk: 'loss' },
  { tickerId: 699006, shortName: '南屿科技', pinyin: 'nykj', quirk: 'spike' },
  { tickerId: 9007, shortName: '鹿鸣生物', pinyin: 'lmsw', exchange: 'sz', quirk: 'no-dividend' },
  { tickerId: 9008, shortName: '青禾数据', pinyin: 'qhsj', exchange: 'sz', ipoDay: addMonths(today, -37) },
  { tickerId: 699009, shortName: '西塘退市', pinyin: 'xtts', delistedDay: addMonths(today, -20) },
  { tickerId: 699010, shortName: '北辰湾控', pinyin: 'bcwk', isSuspended: true },
  { tickerId: 699011, shortName: '长汀新股', pinyin: 'ctxg', ipoDay: today - 2, quirk: 'no-data' },
  { tickerId: 900990, shortName: '华岭B股', pinyin: 'hlbg', market: 'b', currency: 'USD' },
  {
    tickerId: 9901,
    shortName: '海澜江集团',
    pinyin: 'hljjt',
    areaCode: 'hk',
    market: 'h',
    exchange: 'hk',
    currency: 'HKD',
    ipoDay: toDay(2004, 6, 16),
  },
  {
    tickerId: 990101,
    stockCode: 'ZVNA',
    shortName: 'Norvale',
    name: 'Norvale Instruments Inc.',
    pinyin: 'norvale',
    areaCode: 'us',
    market: 'us',
    exchange: 'nasdaq',
    currency: 'USD',
    ipoDay: toDay(2003, 9, 4),
  },
];

const GENERATED: CompanyInput[] = PLACES.flatMap(([place, placeKey], row) =>
  TRADES.map(([trade, tradeKey], column) => {
    const index = row * TRADES.length + column;
    const random = createRandom(`company ${index}`);
    const isShanghai = index % 2 === 0;
    return {
      tickerId: isShanghai ? 698000 + index : 8000 + index,
      shortName: place + trade,
      pinyin: placeKey + tradeKey,
      exchange: isShanghai ? 'sh' : 'sz',
      ipoDay: toDay(1998 + Math.floor(random() * 24), 1 + Math.floor(random() * 12), 8),
      quirk: pick(random, [undefined, undefined, undefined, undefined, 'loss', 'no-dividend'] as const),
    };
  }),
);

const HONG_KONG: CompanyInput[] = PLACES.flatMap(([place, placeKey], row) =>
  (
    [
      ['控股', 'kg'],
      ['国际', 'gj'],
    ] as const
  ).map(([kind, kindKey], column) => ({
    tickerId: 9910 + row * 2 + column,
    shortName: place + kind,
    pinyin: placeKey + kindKey,
    areaCode: 'hk',
    market: 'h',
    exchange: 'hk',
    currency: 'HKD',
    ipoDay: toDay(2001 + row, 5 + column, 8),
  })),
);

export const companies: Company[] = [...SPECIAL, ...GENERATED, ...HONG_KONG].map(createCompany);

const companiesById = new Map(companies.map((company) => [company._id, company]));

export const findCompany = (stockId: unknown): Company | undefined => companiesById.get(Number(stockId));
