import type { AreaCode } from '@/constants';
import { getStockId } from '@/utils/stockId';

import { addMonths, getToday, getTradingDayFrom, getTradingDayUpTo, toDay } from './calendar';
import { PLACES } from './names';
import { createRandom, pick } from './random';
import type { Security, SecurityInput } from './security';

export interface Company extends Security {
  stockType: 'company';
  /** Ticker of its industry: of the third level on the mainland (SW 2021), of the lowest known one in Hong Kong. */
  industryCode: number;
  isSuspended?: boolean;
  /** Its share capital changed several times of late. */
  isEventful?: boolean;
  /** The share of the same company in another market. */
  twinCode?: string;
  /** Such a share beside the A share stands for this part of the company's capital. */
  classPart?: number;
  /** Hard cases on purpose. */
  quirk?: 'loss' | 'no-dividend' | 'no-data' | 'half-yearly' | 'new-currency';
}

type CompanyInput = SecurityInput & Partial<Omit<Company, keyof Security>>;

const TRADES = [
  ['机械', 640203],
  ['药业', 370101],
  ['新材', 220801],
  ['电子', 270301],
  ['食品', 340401],
  ['能源', 410101],
  ['物流', 420801],
  ['智能', 710401],
  ['水务', 760101],
  ['纺织', 350201],
] as const;

const FINANCIAL_INDUSTRIES: Partial<Record<string, number>> = { bank: 480301, insurance: 490301, security: 490101 };

const MARKETS = {
  cn: { market: 'a', exchange: 'sh', currency: 'CNY', codeLength: 6 },
  hk: { market: 'h', exchange: 'hk', currency: 'HKD', codeLength: 5 },
  us: { market: 'us', exchange: 'nasdaq', currency: 'USD', codeLength: 0 },
} as const satisfies Record<AreaCode, object>;

const getMainlandIndustry = ({ fsTableType }: CompanyInput): number =>
  FINANCIAL_INDUSTRIES[fsTableType ?? ''] ?? 640203;

const HONG_KONG_INDUSTRIES = [230101, 700000, 800000] as const;
const getHongKongIndustry = ({ fsTableType, tickerId }: CompanyInput): number =>
  fsTableType === 'bank' ? 500101 : (HONG_KONG_INDUSTRIES[tickerId % 3] ?? 230101);

function createCompany(input: CompanyInput): Company {
  const areaCode = input.areaCode ?? 'cn';
  const { codeLength, ...place } = MARKETS[areaCode];
  return {
    _id: getStockId(areaCode, input.tickerId) ?? 0,
    stockType: 'company',
    stockCode: String(input.tickerId).padStart(codeLength, '0'),
    name: input.shortName,
    areaCode,
    ...place,
    fsTableType: 'non_financial',
    industryCode: areaCode === 'hk' ? getHongKongIndustry(input) : getMainlandIndustry(input),
    ...input,
    startDay: getTradingDayFrom(input.startDay ?? toDay(2001, 3, 12), areaCode),
    ...(input.delistedDay && { delistedDay: getTradingDayUpTo(input.delistedDay, areaCode) }),
  };
}

const today = getToday();

const SPECIAL: CompanyInput[] = [
  { tickerId: 699001, shortName: '华岭重工', isEventful: true, twinCode: '900931' },
  { tickerId: 9001, shortName: '东川银行', exchange: 'sz', fsTableType: 'bank', twinCode: '200002' },
  { tickerId: 699003, shortName: '星野保险', fsTableType: 'insurance', startDay: toDay(2007, 1, 9) },
  { tickerId: 9004, shortName: '云杉证券', exchange: 'sz', fsTableType: 'security' },
  { tickerId: 699005, shortName: '江右水能', industryCode: 410101, quirk: 'loss' },
  { tickerId: 699006, shortName: '南屿科技', industryCode: 710401 },
  { tickerId: 9007, shortName: '鹿鸣生物', exchange: 'sz', industryCode: 370101, quirk: 'no-dividend' },
  { tickerId: 9008, shortName: '青禾数据', exchange: 'sz', industryCode: 710401, startDay: addMonths(today, -37) },
  { tickerId: 699009, shortName: '西塘退市', delistedDay: addMonths(today, -20) },
  { tickerId: 699010, shortName: '北辰湾控', isSuspended: true },
  { tickerId: 699011, shortName: '长汀新股', startDay: today - 2, quirk: 'no-data' },
  { tickerId: 900931, shortName: '华岭B股', market: 'b', currency: 'USD', twinCode: '699001', classPart: 0.08 },
  {
    tickerId: 200002,
    shortName: '东川B股',
    exchange: 'sz',
    market: 'b',
    currency: 'HKD',
    fsTableType: 'bank',
    twinCode: '009001',
    classPart: 0.05,
  },
  { tickerId: 600775, shortName: '鹿鸣通信', industryCode: 270301, twinCode: '00553' },
  { tickerId: 553, shortName: '鹿鸣通信股份', areaCode: 'hk', twinCode: '600775', classPart: 0.24 },
  { tickerId: 9901, shortName: '海澜江集团', areaCode: 'hk', startDay: toDay(2004, 6, 16), isEventful: true },
  { tickerId: 9902, shortName: '江右药业控股', areaCode: 'hk', quirk: 'half-yearly' },
  { tickerId: 9903, shortName: '西塘港务', areaCode: 'hk', quirk: 'new-currency' },
  { tickerId: 9904, shortName: '南屿银行', areaCode: 'hk', fsTableType: 'bank' },
  {
    tickerId: 990101,
    stockCode: 'ZVNA',
    shortName: 'Norvale',
    name: 'Norvale Instruments Inc.',
    areaCode: 'us',
    startDay: toDay(2003, 9, 4),
    isEventful: true,
  },
];

const GENERATED: CompanyInput[] = PLACES.flatMap((place, row) =>
  TRADES.map(([trade, industryCode], column) => {
    const index = row * TRADES.length + column;
    const random = createRandom(`company ${index}`);
    const isShanghai = index % 2 === 0;
    // Some build machines, others their parts.
    const isPartsMaker = trade === '机械' && row % 3 === 2;
    return {
      tickerId: isShanghai ? 698000 + index : 8000 + index,
      shortName: place + trade,
      exchange: isShanghai ? 'sh' : 'sz',
      industryCode: isPartsMaker ? 640204 : industryCode,
      startDay: toDay(1998 + Math.floor(random() * 24), 1 + Math.floor(random() * 12), 8),
      quirk: pick(random, [undefined, undefined, undefined, undefined, 'loss', 'no-dividend'] as const),
    };
  }),
);

const HONG_KONG: CompanyInput[] = PLACES.flatMap((place, row) =>
  ['控股', '国际'].map((kind, column) => ({
    tickerId: 9910 + row * 2 + column,
    shortName: place + kind,
    areaCode: 'hk',
    startDay: toDay(2001 + row, 5 + column, 8),
  })),
);

const AMERICAN: CompanyInput[] = [
  'Ashwick',
  'Brennfield',
  'Calderon Bay',
  'Dunmarrow',
  'Elmhollow',
  'Farrowgate',
  'Glenvarn',
  'Halbrook',
].map((name, index) => ({
  tickerId: 990110 + index,
  stockCode: `ZV${name.slice(0, 3).toUpperCase()}`,
  shortName: name,
  name: `${name} Inc.`,
  areaCode: 'us',
  exchange: index % 2 ? 'nyse' : 'nasdaq',
  startDay: toDay(1998 + 2 * index, 4, 8),
}));

const BANKS: CompanyInput[] = PLACES.slice(2, 7).map((place, position) => ({
  tickerId: 698201 + position,
  shortName: `${place}银行`,
  fsTableType: 'bank',
  startDay: toDay(2003 + 2 * position, 9, 8),
}));

export const companies: Company[] = [...SPECIAL, ...GENERATED, ...HONG_KONG, ...AMERICAN, ...BANKS].map(createCompany);

const companiesById = new Map(companies.map((company) => [company._id, company]));

/** The share of the same company in another market. */
export const findTwin = ({ twinCode }: Company): Company | undefined =>
  twinCode ? companies.find(({ stockCode }) => stockCode === twinCode) : undefined;

/** The share that a company reports under; its people and its capital are those of the other one, too. */
export const getMainShare = (company: Company): Company =>
  company.classPart ? (findTwin(company) ?? company) : company;

export const findCompany = (stockId: unknown): Company | undefined => companiesById.get(Number(stockId));
