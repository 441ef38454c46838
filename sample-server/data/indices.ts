import type { AreaCode, ExchangeType, MarketType } from '@/constants';

import { addMonths, getToday, toWireDate } from './calendar';
import { createRandom } from './random';

interface Publisher {
  source: string;
  areaCode: AreaCode;
  market: MarketType;
  exchange: ExchangeType;
  currency: string;
  themes: readonly (readonly [name: string, pinyin: string])[];
}

const THEMES = [
  ['大盘100', 'dp100'],
  ['中盘300', 'zp300'],
  ['小盘500', 'xp500'],
  ['红利', 'hl'],
  ['价值', 'jz'],
  ['成长', 'cz'],
  ['医药', 'yy'],
  ['消费', 'xf'],
  ['信息技术', 'xxjs'],
  ['金融地产', 'jrdc'],
  ['工业', 'gy'],
  ['能源', 'ny'],
] as const;

const PUBLISHERS: readonly Publisher[] = [
  { source: 'csi', areaCode: 'cn', market: 'a', exchange: 'csi', currency: 'CNY', themes: THEMES },
  { source: 'cni', areaCode: 'cn', market: 'a', exchange: 'sz', currency: 'CNY', themes: THEMES.slice(0, 8) },
  { source: 'zovi', areaCode: 'cn', market: 'a', exchange: 'zov', currency: 'CNY', themes: THEMES.slice(3) },
  { source: 'hsi', areaCode: 'hk', market: 'h', exchange: 'hk', currency: 'HKD', themes: THEMES.slice(0, 7) },
  { source: 'usi', areaCode: 'us', market: 'us', exchange: 'nyse', currency: 'USD', themes: THEMES.slice(0, 5) },
];

const AREA_NAMES: Partial<Record<AreaCode, string>> = { cn: '', hk: '港股', us: '美股' };

/** The indices of all publishers, as a list to choose from shows them. */
export const indices = PUBLISHERS.flatMap(({ source, themes, ...place }, publisher) =>
  themes.map(([theme, pinyin], position) => {
    const stockCode = String(1000 * (publisher + 1) + position).padStart(6, '0');
    const random = createRandom(`index ${stockCode}`);
    const name = `${AREA_NAMES[place.areaCode] ?? ''}${theme}`;
    return {
      ...place,
      _id: 1e9 + Number(stockCode),
      tickerId: Number(stockCode),
      stockCode,
      stockType: 'index',
      fsTableType: 'non_financial',
      name,
      shortName: name,
      pinyin,
      source,
      constituentsMarkets: [place.market],
      stocksNum: 20 + Math.floor(random() * 480),
      followedNum: Math.floor(random() * 5000),
      isFollowed: source === 'csi' && position < 2,
      launchDate: toWireDate(addMonths(getToday(), -12 - Math.floor(random() * 200)), place.areaCode),
    };
  }),
);
