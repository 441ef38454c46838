import type { AreaCode, FsTableType, INDUSTRY_LEVEL, INDUSTRY_SOURCE, ValueOf } from '@/constants';
import { getStockId } from '@/utils/stockId';

import { toDay } from './calendar';
import type { Security } from './security';

export interface Industry extends Security {
  stockType: 'industry';
  source: ValueOf<typeof INDUSTRY_SOURCE>;
  level: ValueOf<typeof INDUSTRY_LEVEL>;
  /** Ticker of the industry above it. */
  parentCode?: number;
}

/** Codes of two digits a level: those of its parent, then its own. */
const MAINLAND = [
  [640000, '机械设备', 'jxsb'],
  [640200, '工程机械', 'gcjx'],
  [640203, '工程机械整机', 'gcjxzj'],
  [640204, '工程机械器件', 'gcjxqj'],
  [370000, '医药生物', 'yysw'],
  [370100, '化学制药', 'hxzy'],
  [370101, '化学制剂', 'hxzj'],
  [220000, '基础化工', 'jchg'],
  [220800, '新材料', 'xcl'],
  [220801, '电子化学品', 'dzhxp'],
  [270000, '电子', 'dz'],
  [270300, '光学光电子', 'gxgdz'],
  [270301, '面板', 'mb'],
  [340000, '食品饮料', 'spyl'],
  [340400, '食品加工', 'spjg'],
  [340401, '肉制品', 'rzp'],
  [410000, '公用事业', 'gysy'],
  [410100, '电力', 'dl'],
  [410101, '火力发电', 'hlfd'],
  [420000, '交通运输', 'jtys'],
  [420800, '物流', 'wl'],
  [420801, '原材料供应链服务', 'yclgylfw'],
  [710000, '计算机', 'jsj'],
  [710400, '软件开发', 'rjkf'],
  [710401, '垂直应用软件', 'czyyrj'],
  [760000, '环保', 'hb'],
  [760100, '环境治理', 'hjzl'],
  [760101, '水务及水治理', 'swjszl'],
  [350000, '纺织服饰', 'fzfs'],
  [350200, '纺织制造', 'fzzz'],
  [350201, '棉纺', 'mf'],
  [480000, '银行', 'yh'],
  [480300, '股份制银行', 'gfzyh'],
  [480301, '股份制银行Ⅲ', 'gfzyh'],
  [490000, '非银金融', 'fyjr'],
  [490100, '证券', 'zq'],
  [490101, '证券Ⅲ', 'zq'],
  [490300, '保险', 'bx'],
  [490301, '保险Ⅲ', 'bx'],
] as const;

const HONG_KONG = [
  [230000, '工业', 'gy'],
  [230100, '工业工程', 'gygc'],
  [230101, '重型机械', 'zxjx'],
  [500000, '金融业', 'jry'],
  [500100, '银行', 'yh'],
  [500101, '银行Ⅲ', 'yh'],
  [700000, '资讯科技业', 'zxkjy'],
  [800000, '医疗保健业', 'ylbjy'],
] as const;

type Row = readonly [code: number, name: string, pinyin: string];

function getFamily(name: string): FsTableType {
  if (name.includes('银行')) return 'bank';
  if (name.startsWith('证券')) return 'security';
  return name.startsWith('保险') ? 'insurance' : 'non_financial';
}

function createIndustries(source: Industry['source'], rows: readonly Row[], areaCode: AreaCode = 'cn'): Industry[] {
  return rows.map(([tickerId, shortName, pinyin]) => {
    const [isFirst, isSecond] = [tickerId % 10_000 === 0, tickerId % 100 === 0];
    return {
      _id: getStockId(areaCode, tickerId, 'industry', { industrySource: source }) ?? 0,
      stockType: 'industry',
      tickerId,
      stockCode: String(tickerId),
      name: shortName,
      shortName,
      pinyin,
      areaCode,
      market: areaCode === 'hk' ? 'h' : 'a',
      exchange: source === 'hsi' ? 'hk' : source === 'cni' ? 'sz' : source,
      currency: areaCode === 'hk' ? 'HKD' : 'CNY',
      fsTableType: getFamily(shortName),
      startDay: toDay(2004, 12, 31),
      source,
      level: isFirst ? 'one' : isSecond ? 'two' : 'three',
      ...(!isFirst && { parentCode: tickerId - (tickerId % (isSecond ? 10_000 : 100)) }),
    };
  });
}

export const industries: Industry[] = [
  ...createIndustries('sw_2021', MAINLAND),
  ...createIndustries('hsi', HONG_KONG, 'hk'),
  ...createIndustries('sw', MAINLAND),
  ...createIndustries('cni', MAINLAND),
];

export const findParent = ({ source, parentCode }: Industry): Industry | undefined =>
  industries.find((other) => other.source === source && other.tickerId === parentCode);

export const getChildren = ({ source, tickerId }: Industry): Industry[] =>
  industries.filter((other) => other.source === source && other.parentCode === tickerId);
