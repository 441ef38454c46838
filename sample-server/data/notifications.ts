import { INDEXES_TYPE } from '@/constants';

import type { Day } from './calendar';
import { addMonths, getLastWeekday, getToday, toWireDate } from './calendar';
import type { Company } from './companies';
import { companies } from './companies';
import { getHotMetrics } from './hot-metrics';
import { indices } from './indices';
import { getPriceSeries } from './price-series';
import { createRandom, pick } from './random';
import type { AnySecurity } from './securities';
import { getShareholderNumbers } from './shareholder-numbers';
import { toTableStock } from './stock-records';

/** What the server reported about a security, or about the market as a whole. */
export interface SampleNotification {
  /** The model's id; variants of a model have more behind a "-". */
  _id: string;
  modelId: string;
  date: string;
  stock?: AnySecurity;
  data: object;
  priceMetrics?: object;
  dataFixed?: boolean;
  href?: string;
  /** Its receiver has removed it from his feed. */
  isDeleted?: boolean;
}

const HOSTILE = '<img src=x onerror=alert(1)>';

const day = getLastWeekday(getToday());

const findCompany = (isWanted: (company: Company) => boolean): Company =>
  companies.find((company) => isWanted(company) && !company.delistedDay && !company.quirk) as Company;
const shanghai = findCompany(({ market, exchange }) => market === 'a' && exchange === 'sh');
const shenzhen = findCompany(({ market, exchange }) => market === 'a' && exchange === 'sz');
const hongKong = findCompany(({ areaCode }) => areaCode === 'hk');
const [mainlandIndex, hongKongIndex] = ['cn', 'hk'].map((area) => indices.find(({ areaCode }) => areaCode === area));

/** Changes of both directions for the given ends of a code. */
function createChanges(code: string, ends: string[], size: number): object {
  const random = createRandom(`changes ${code}`);
  return Object.fromEntries(ends.map((end) => [`${code}_${end}`, (random() - 0.4) * size]));
}

const BRANCHES = [
  '华岭证券上海浦东大道营业部',
  '云杉证券深圳深南大道营业部',
  '机构专用',
  '深股通专用',
  '东川证券杭州延安路营业部',
];

function createBranches(kind: 'buy' | 'sell', withShares = false): object[] {
  const random = createRandom(`branches ${kind}`);
  return BRANCHES.map((name, index) => {
    const [large, small] = [(90 - index * 12) * 1e6 * (1 + random()), index % 2 ? 0 : random() * 9e6];
    return {
      branchName: withShares ? `<em>${name.slice(0, 2)}</em>${name.slice(2)}` : name,
      buyAmount: kind === 'buy' ? large : small,
      sellAmount: kind === 'buy' ? small : large,
      ...(withShares && { buyMarketShare: 0.02 * (6 - index), sellMarketShare: 0.01 * index }),
    };
  });
}

const createDisclosure = (detail: unknown) => ({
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

const createAnnouncement = (types: string[], linkText: string) => ({
  linkText,
  linkShortText: '公告及通告 - [须予披露的交易]',
  linkUrl: 'https://www.exchange.example/announcement.pdf',
  linkType: 'pdf',
  linkSize: 1832,
  linkFileInfo: '412KB',
  types,
});

const createDividend = (wire: (day: Day) => string, isPaid: boolean) => ({
  dividend: isPaid ? 0.35 : 0,
  bonusSharesFromProfit: 0,
  bonusSharesFromCapitalReserve: isPaid ? 0.4 : 0,
  ...(isPaid && { registerDate: wire(day + 6), exDate: wire(day + 7), paymentDate: wire(day + 7) }),
});

const toWire = (value: Day): string => toWireDate(value);

const createAlert = (settingsList: object[], stockGroup?: object) => ({
  matchedSettingsGroup: { name: '估值偏低', stockGroup, settingsList },
});
const ALERT = { metricsName: 'pm.pe_ttm', durationDays: 1, values: [12.3], dates: [toWire(day)], maxValue: 13 };

const MAINLAND: Record<string, object> = {
  'a_d.fr': createAnnouncement(['fs_full'], '2025年年度报告'),
  'a_d.od': createAnnouncement(['o_d'], '关于主要经营数据的公告'),
  'a_d.ea': createAnnouncement(['eac'], '年度权益分派实施公告'),
  'a_d.frf': createAnnouncement(['fsfc'], '年度业绩预告'),
  'a_d.spo': createAnnouncement(['spo'], '向特定对象发行A股股票预案'),
  ...Object.fromEntries(
    ['bdp', 'shmp', 'cp', 'i', 'di'].map((phase) => [`d_d.${phase}`, createDividend(toWire, true)]),
  ),
  ...Object.fromEntries(['c', 't'].map((phase) => [`d_d.${phase}`, createDividend(toWire, false)])),
  'pf_d.pf': {
    fsEndDate: '2024-06-29T16:00:00.000Z',
    performanceType: 'sharply_increase',
    minProfit: 520_000_000,
    maxProfit: 610_000_000,
    minProfitChangeRatio: 0.52,
    maxProfitChangeRatio: 0.78,
    content: `<p>预计净利润为<b>5.2亿元至6.1亿元</b>，同比增长52%至78%。</p>${HOSTILE}`,
    reason: '<p>海外订单增加，原材料价格回落。</p>',
  },
  'shn_d.shn': {
    fiveRecentData: getShareholderNumbers(shanghai)
      .slice(-6)
      .map(({ day: reportDay, total }, index, all) => ({
        date: toWire(reportDay),
        total,
        change: index ? total / (all[index - 1]?.total ?? total) - 1 : undefined,
        zovForwardAdjusted: 10 + index,
      }))
      .slice(1)
      .reverse(),
  },
  'es_d.es': {
    ...getHotMetrics(shanghai, 'esc'),
    changeDetails: [
      { shareholderName: '周宁', duty: '董事、总经理', changedShares: 120_000, changeReason: '竞价交易' },
      { shareholderName: HOSTILE, duty: '监事', changedShares: -36_000, changeReason: '大宗交易' },
    ],
  },
  'msec_d.msec': {
    ...getHotMetrics(shanghai, 'mssc'),
    changeDetails: [
      {
        shareholderName: '华岭控股集团有限公司',
        changeQuantity: 3_200_000,
        sharesChangeRatio: 0.0042,
        priceFloor: 10.5,
        priceCeiling: 10.5,
        quantityHeldAfterChange: 286_000_000,
        sharesHeldAfterChange: 0.312,
      },
      {
        shareholderName: '东川投资合伙企业',
        changeQuantity: -12_000,
        sharesChangeRatio: -0.0001,
        priceFloor: 10.1,
        priceCeiling: 10.5,
        quantityHeldAfterChange: 41_000_000,
        sharesHeldAfterChange: 0.0448,
      },
    ],
  },
  'bd_d.bd': {
    blockDealList: [
      { buyBranch: BRANCHES[0], sellBranch: BRANCHES[1], tradingPrice: 9.86, discountRate: -0.062 },
      { buyBranch: BRANCHES[2], sellBranch: HOSTILE, tradingPrice: 10.62, discountRate: 0.011 },
    ].map((deal) => ({ ...deal, tradingVolume: 1_200_000, tradingAmount: deal.tradingPrice * 1_200_000 })),
  },
  'ta_d.ta': createDisclosure({ buyList: createBranches('buy'), sellList: createBranches('sell') }),
  'mm_d.ss': {
    ...getHotMetrics(shanghai, 'mm_ha'),
    ...createChanges('mm_sh_nbv', ['d1', 'd5', 'd20', 'd60'], 4e7),
    ...createChanges('mm_sh_nba', ['d1', 'd5', 'd20', 'd60'], 5e8),
    ...createChanges('mm_sh_cap_rc', ['d1', 'd5', 'd20', 'd60'], 0.02),
  },
  'mm_d.ttn': {
    detailList: [
      { mutualMarketType: 'ha', exchange: 'sh', buyTurnover: 4.2e8, sellTurnover: 3.1e8, currency: 'CNY' },
      { mutualMarketType: 'ha', exchange: 'sz', buyTurnover: 1.2e8, sellTurnover: 1.2e8, currency: 'CNY' },
    ],
  },
  'mtasl_d.ss': getHotMetrics(shanghai, 'mtasl'),
  'pm_d.pm': createAlert([ALERT]),
};

const HONG_KONG: Record<string, object> = {
  'a_d.fr': createAnnouncement(['fs_full'], '2025 年度报告'),
  'a_d.srp': createAnnouncement(['srp'], '翌日披露报表'),
  'dec_d.dec': {
    ...getHotMetrics(hongKong, 'director_equity_change'),
    changeDetails: [
      {
        name: '周宁',
        numOfSharesInvolvedList: [{ value: 200_000, sharesType: '好仓' }],
        averagePricePerShare: { value: 32.5, currency: 'HKD' },
        disclosureReasonCodes: [1101],
        concatDirectorName: '林知远',
        modified: true,
        serialNumberUrl: 'https://www.exchange.example/filing/1',
      },
      {
        name: HOSTILE,
        numOfSharesInvolvedList: [],
        disclosureReasonCodes: [1201],
        serialNumberUrl: 'javascript:alert(1)',
      },
      {
        name: '沈原',
        disclosureReasonCodes: [1112],
        modified: true,
        serialNumberUrl: 'https://www.exchange.example/3',
      },
    ],
  },
  'ass_d.ss': getHotMetrics(hongKong, 'ss'),
  'tss_d.ss': { shares: 1_260_000, amount: 41_000_000, tv: 18_300_000 },
  'r_d.r': getHotMetrics(hongKong, 'rep'),
  'mm_d.ss': getHotMetrics(hongKong, 'mm_ah'),
  'mm_d.ttn': {
    detailList: [
      {
        mutualMarketType: 'ah',
        exchange: 'sz',
        totalTurnover: 9.1e8,
        buyTurnover: 5.6e8,
        sellTurnover: 3.5e8,
        currency: 'HKD',
      },
    ],
  },
  'pm_d.pm': createAlert([{ ...ALERT, metricsName: 'pm.dyr', values: [0.0612], minValue: 0.06, maxValue: undefined }]),
};

const WEIGHTED_ALERT = createAlert([{ ...ALERT, metricsName: 'pm.pe_ttm.ew' }], { name: '宽基' });

const [lastWeek, ...earlier] = [day - 7, day - 6, day - 5].map(toWire);

/** Cases that a card must stand as well. */
const VARIANTS: [id: string, stock: AnySecurity | undefined, data: object, rest?: Partial<SampleNotification>][] = [
  [
    'company.cn.ta_d.ta-shenzhen',
    shenzhen,
    createDisclosure(JSON.stringify({ buyList: createBranches('buy'), sellList: createBranches('sell') })),
  ],
  ['company.cn.ta_d.ta-shares', shanghai, createDisclosure({ buyList: createBranches('buy', true) })],
  ['company.cn.ta_d.ta-broken', shanghai, createDisclosure('{"buyList": [')],
  [
    'company.cn.mm_d.ttn-total',
    shanghai,
    {
      detailList: ['sh', 'sz'].map((exchange) => ({
        ...{ mutualMarketType: 'ha', exchange, totalTurnover: 8.2e8, currency: 'CNY' },
        ...{ buyTurnover: 0, sellTurnover: 0 },
      })),
    },
  ],
  [
    'company.cn.pm_d.pm-corrected',
    shanghai,
    createAlert(
      [
        {
          metricsName: 'pm.pe_ttm.y10.cvpos',
          durationDays: 3,
          values: [0.081, 0.078, 0.075],
          dates: [lastWeek, ...earlier],
          oldValues: [0.09, 0.088, 0.086],
          maxValue: 0.1,
        },
        { ...ALERT, metricsName: 'pm.gone.long.ago' },
      ],
      { name: HOSTILE },
    ),
    { dataFixed: true },
  ],
  [
    'company.cn.pf_d.pf-bare',
    shanghai,
    { fsEndDate: toWire(addMonths(day, 1)), performanceType: 'unsure', minProfit: 0 },
  ],
  ['company.cn.nd_d.new', shanghai, {}],
];

function getPriceMetrics(stock: AnySecurity): object {
  const random = createRandom(`day ${stock._id}`);
  const last = getPriceSeries(stock).slice(-1)[0];
  return { ...last, ta: 8e8 * (1 + random()), to_r: pick(random, [0.0123, 0.0456] as const), spa: 0.0345 };
}

function create(
  _id: string,
  stock: AnySecurity | undefined,
  data: object,
  rest: Partial<SampleNotification> = {},
): SampleNotification {
  const hasFigures = stock && !_id.includes('.od');
  return {
    _id,
    modelId: _id.split('-')[0] as string,
    date: `${toWire(day).slice(0, 10)}T18:${String(10 + (_id.length % 50))}:00+08:00`,
    stock,
    data: { dataDate: toWire(day), ...data },
    ...(hasFigures && { priceMetrics: getPriceMetrics(stock) }),
    ...rest,
  };
}

/** One for each model, then the special cases. */
export const notifications: SampleNotification[] = [
  ...Object.entries(MAINLAND).map(([id, data]) => create(`company.cn.${id}`, shanghai, data)),
  ...Object.entries(HONG_KONG).map(([id, data]) => create(`company.hk.${id}`, hongKong, data)),
  create('index.cn.pm_d.pm', mainlandIndex, WEIGHTED_ALERT),
  create('index.hk.pm_d.pm', hongKongIndex, WEIGHTED_ALERT),
  create('sys.icc_d.icc', undefined, { changedDate: toWire(day) }, { href: 'https://www.index.example/changes' }),
  ...VARIANTS.map((variant) => create(...variant)),
];

/** As the feeds send them. */
export const toNotificationPost = ({ stock, ...notification }: SampleNotification): object => ({
  ...notification,
  indexesType: INDEXES_TYPE.USER_SUBSCRIBED_NOTIFICATION,
  ...(stock && { stockId: stock._id, stock: toTableStock(stock) }),
});
