import type { AreaCode, FsTableType, INDUSTRY_LEVEL, INDUSTRY_SOURCE, ValueOf } from '@/constants';
import { getStockId } from '@/utils/stockId';

import { toDay } from './calendar';
import type { Company } from './companies';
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
  [640000, '机械设备'],
  [640200, '工程机械'],
  [640203, '工程机械整机'],
  [640204, '工程机械器件'],
  [370000, '医药生物'],
  [370100, '化学制药'],
  [370101, '化学制剂'],
  [220000, '基础化工'],
  [220800, '新材料'],
  [220801, '电子化学品'],
  [270000, '电子'],
  [270300, '光学光电子'],
  [270301, '面板'],
  [340000, '食品饮料'],
  [340400, '食品加工'],
  [340401, '肉制品'],
  [410000, '公用事业'],
  [410100, '电力'],
  [410101, '火力发电'],
  [420000, '交通运输'],
  [420800, '物流'],
  [420801, '原材料供应链服务'],
  [710000, '计算机'],
  [710400, '软件开发'],
  [710401, '垂直应用软件'],
  [760000, '环保'],
  [760100, '环境治理'],
  [760101, '水务及水治理'],
  [350000, '纺织服饰'],
  [350200, '纺织制造'],
  [350201, '棉纺'],
  [480000, '银行'],
  [480300, '股份制银行'],
  [480301, '股份制银行Ⅲ'],
  [490000, '非银金融'],
  [490100, '证券'],
  [490101, '证券Ⅲ'],
  [490300, '保险'],
  [490301, '保险Ⅲ'],
] as const;

const HONG_KONG = [
  [230000, '工业'],
  [230100, '工业工程'],
  [230101, '重型机械'],
  [500000, '金融业'],
  [500100, '银行'],
  [500101, '银行Ⅲ'],
  [700000, '资讯科技业'],
  [800000, '医疗保健业'],
] as const;

type Row = readonly [code: number, name: string];

function getFamily(name: string): FsTableType {
  if (name.includes('银行')) return 'bank';
  if (name.startsWith('证券')) return 'security';
  return name.startsWith('保险') ? 'insurance' : 'non_financial';
}

function createIndustries(source: Industry['source'], rows: readonly Row[], areaCode: AreaCode = 'cn'): Industry[] {
  return rows.map(([tickerId, shortName]) => {
    const [isFirst, isSecond] = [tickerId % 10_000 === 0, tickerId % 100 === 0];
    return {
      _id: getStockId(areaCode, tickerId, 'industry', { industrySource: source }) ?? 0,
      stockType: 'industry',
      tickerId,
      stockCode: String(tickerId),
      name: shortName,
      shortName,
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

/** The one that a company's page names. */
export const findIndustry = ({ areaCode, industryCode }: Company): Industry | undefined =>
  industries.find(
    ({ source, tickerId }) => source === (areaCode === 'hk' ? 'hsi' : 'sw_2021') && tickerId === industryCode,
  );

export const findParent = ({ source, parentCode }: Industry): Industry | undefined =>
  industries.find((other) => other.source === source && other.tickerId === parentCode);

export const getChildren = ({ source, tickerId }: Industry): Industry[] =>
  industries.filter((other) => other.source === source && other.parentCode === tickerId);
