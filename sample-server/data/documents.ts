import { AREA_ANNOUNCEMENT_TYPES } from '@/constants';

import type { Day } from './calendar';
import { addMonths, getToday, getTradingDayFrom, getTradingDayUpTo, splitDay, toDay } from './calendar';
import type { Fund } from './funds';
import type { AnySecurity } from './securities';
import { createRandom, pick } from './random';
import { findLastIndex } from './series';
import { getShareholderNumbers } from './shareholder-numbers';

/** Something that was published about a security. */
interface Document {
  _id: string;
  day: Day;
}

interface Filing extends Document {
  linkText: string;
  linkShortText?: string;
  linkUrl: string;
  linkType: string;
  linkSize?: number;
  linkFileInfo?: string;
  types: string[];
}

interface Letter extends Document {
  type: string;
  linkText: string;
  linkUrl: string;
  linkType: string;
  linkSize?: number;
}

interface Interaction extends Document {
  source: 'sse' | 'szse' | 'szse_cv';
  metaId: string;
  publishUser: string;
  publishContent: string;
  replyContent: string;
  declarationDay: Day;
}

const QUARTERS = ['第一季度', '半年度', '第三季度', '年度'];

/** The newest report that is out on a day. */
function getReportName(day: Day): string {
  const { year, month } = splitDay(day - PUBLICATION_DAYS);
  const quarter = Math.floor((month - 1) / 3);
  return quarter ? `${year}年${QUARTERS[quarter - 1]}报告` : `${year - 1}年${QUARTERS[3]}报告`;
}

const PUBLICATION_DAYS = 22;

const TITLES: Partial<Record<string, string | ((day: Day) => string)>> = {
  fs: getReportName,
  fsfc: (day) => `${splitDay(day).year}年度业绩预告`,
  o_d: (day) => `${splitDay(addMonths(day, -1)).year}年${splitDay(addMonths(day, -1)).month}月产销快报`,
  eac: (day) => `${splitDay(day).year - 1}年年度权益分派实施公告`,
  bm: '董事会决议公告',
  sm: '监事会决议公告',
  shm: '股东大会决议公告',
  so: '股票期权激励计划（草案）摘要',
  ntsu: '限售股上市流通公告',
  c_rp: '股票交易异常波动公告',
  irs: '投资者关系活动记录表',
  i_l: '关于对年报问询函的回复公告',
  srp: '关于回购公司股份的进展公告',
  m_a_v: '股东周年大会投票表决结果',
  ndd_r: '翌日披露报表',
  mr: '股份发行人的证券变动月报表',
};

/** What a company publishes once about a period. */
const ONCE = ['fs', 'fsfc', 'o_d', 'eac'];

const getTitle = (type: string, day: Day): string => {
  const title = TITLES[type];
  return typeof title === 'function' ? title(day) : (title ?? '');
};

const QUESTIONS = [
  ['请问公司三季度新签订单情况如何？', '感谢您的关注。公司经营情况请以定期报告披露的内容为准，目前在手订单充足。'],
  ['截至本月底，公司股东人数是多少？', '您好，截至月末，公司股东人数为 {count} 户。'],
  ['原材料涨价对毛利率有多大影响？', '公司通过长协采购与套期保值控制成本，影响可控。'],
  ['公司是否考虑提高分红比例？', '公司高度重视股东回报，将综合考虑盈利情况与资金需求后制定分红方案。'],
] as const;

/** What somebody sends who tries the page. */
const HOSTILE_QUESTION = '请问<img src=x onerror=alert(1)>公司明年有没有扩产计划？';

const USERS = ['guest_k2Vx', '行稳致远2018', '小散老王', 'irm3095522'];
const MEASURES = ['sl', 'sw', 'bc', 'pcar'];
const INQUIRIES = ['il', 'olo_prpa', 'olo_romarp'];
const LETTER_TITLES: Partial<Record<string, string>> = {
  sl: '监管函',
  sw: '监管警示决定书',
  bc: '通报批评决定',
  pcar: '公开谴责及公开认定决定',
  il: '年报问询函',
  olo_prpa: '关于定期报告事后审核意见函',
  olo_romarp: '关于重大资产重组预案的审核意见函',
};

/** Dated items, newest first, with a rhythm of their own for each security: so many days apart at most. */
function createDocuments<T extends object>(
  security: AnySecurity,
  kind: string,
  { count, daysApart = 9 }: { count: number; daysApart?: number },
  create: (random: () => number, index: number, day: Day) => T,
): (T & Document)[] {
  if ('quirk' in security && security.quirk === 'no-data') return [];
  const random = createRandom(`${kind} ${security._id}`);
  let day = getToday() - Math.floor((random() * daysApart) / 3);
  return Array.from({ length: count }, (_, index) => {
    const item = { _id: `${kind}-${security._id}-${index}`, day, ...create(random, index, day) };
    day -= 1 + Math.floor(random() * daysApart);
    return item;
  });
}

const toFiling = (security: AnySecurity, name: string, title: string, random: () => number) => {
  const isHongKong = security.areaCode === 'hk';
  return {
    linkText: `${security.shortName}:${title}`,
    linkShortText: isHongKong ? '公告及通告' : undefined,
    linkUrl: `https://filings.example/${security.stockCode}/${name}.pdf`,
    linkType: 'pdf',
    linkSize: isHongKong ? undefined : 120 + Math.floor(random() * 2400),
    linkFileInfo: isHongKong ? `${120 + Math.floor(random() * 900)}KB` : undefined,
  };
};

/** Industries, by their first two digits, whose companies tell every month what they made and sold. */
const MONTHLY_REPORTERS = [34, 41, 64];

export const publishesOperatingData = (security: AnySecurity): boolean =>
  'industryCode' in security && MONTHLY_REPORTERS.includes(Math.floor(security.industryCode / 10_000));

function getCompanyAnnouncements(company: AnySecurity): Filing[] {
  const known = AREA_ANNOUNCEMENT_TYPES[company.areaCode === 'hk' ? 'hk' : 'cn'].company.filter(
    (type) => type !== 'o_d' || publishesOperatingData(company),
  );
  const published = new Set<string>();
  return createDocuments(company, 'ann', { count: 64 }, (random, index, day) => {
    const types = known.filter((type) => TITLES[type] && !published.has(getTitle(type, day)));
    const type = pick(random, types);
    const title = getTitle(type, day);
    if (ONCE.includes(type)) published.add(title);
    return { ...toFiling(company, String(index), title, random), types: [type] };
  });
}

const MAX_OF_FUND = 40;
const MONTHS_BETWEEN_NOTICES = 2;

/** Its reports, what it paid out and how it changed, and a notice now and then. */
function getFundAnnouncements(fund: Fund): Filing[] {
  const { _id, startDay, dividends, splits, delistedDay = Infinity } = fund;
  const lastDay = Math.min(getToday(), delistedDay);
  const events: [day: Day, type: string, title: string][] = [
    [startDay, 's_u', '基金合同生效公告'],
    ...dividends.map(({ day }): [Day, string, string] => [getTradingDayUpTo(day - 3), 'dividend', '分红公告']),
    ...splits.map(({ day }): [Day, string, string] => [getTradingDayUpTo(day - 3), 'split', '基金份额折算公告']),
  ];
  for (let month = 1; addMonths(startDay, month) <= lastDay; month++) {
    const day = getTradingDayUpTo(addMonths(startDay, month));
    if (month % MONTHS_BETWEEN_NOTICES) events.push([day, 'other', '关于调整大额申购业务的公告']);
  }
  for (let { year } = splitDay(startDay); year <= splitDay(lastDay).year; year++) {
    for (const end of [3, 6, 9, 12]) {
      const day = getTradingDayFrom(addMonths(toDay(year, end, 1), 1) + PUBLICATION_DAYS);
      if (day > startDay) events.push([day, 'fs', `${year}年第${'一二三四'.charAt(end / 3 - 1)}季度报告`]);
    }
  }
  const random = createRandom(`ann ${_id}`);
  return events
    .filter(([day]) => day <= lastDay)
    .sort(([a], [b]) => b - a)
    .slice(0, MAX_OF_FUND)
    .map(([day, type, title]) => ({
      _id: `ann-${_id}-${day}${type}`,
      day,
      ...toFiling(fund, `${day}${type}`, title, random),
      types: [type],
    }));
}

export const getAnnouncements = (security: AnySecurity): Filing[] =>
  security.stockType === 'fund' ? getFundAnnouncements(security) : getCompanyAnnouncements(security);

const createLetters = (security: AnySecurity, kind: string, types: readonly string[]): Letter[] =>
  createDocuments(security, kind, { count: 6, daysApart: 500 }, (random, index) => {
    const type = pick(random, types);
    return {
      type,
      linkText: `关于对${security.shortName}的${LETTER_TITLES[type]}`,
      linkUrl: `https://filings.example/${security.stockCode}/${kind}-${index}.pdf`,
      linkType: 'pdf',
      linkSize: index === 2 ? undefined : 1024 * (40 + Math.floor(random() * 400)),
    };
  });

export const getSupervisionMeasures = (security: AnySecurity): Letter[] =>
  createLetters(security, 'measure', security.exchange === 'sz' ? MEASURES.filter((type) => type !== 'sw') : MEASURES);

export const getSupervisionInquiries = (security: AnySecurity): Letter[] =>
  createLetters(security, 'inquiry', INQUIRIES);

function countShareholders(security: AnySecurity, day: Day): string {
  const numbers = security.stockType === 'company' ? getShareholderNumbers(security) : [];
  return (numbers[Math.max(0, findLastIndex(numbers, day))]?.total ?? 0).toLocaleString('en');
}

export const getInteractions = (security: AnySecurity): Interaction[] =>
  createDocuments(security, 'qa', { count: 56 }, (random, index, day) => {
    const [publishContent, replyContent] = pick(random, QUESTIONS);
    const isVoice = security.exchange === 'sz' && index % 9 === 4;
    return {
      source: security.exchange === 'sh' ? 'sse' : isVoice ? 'szse_cv' : 'szse',
      metaId: `qa-${index}`,
      publishUser: pick(random, USERS),
      publishContent: index === 20 ? HOSTILE_QUESTION : publishContent,
      replyContent: replyContent.replace('{count}', () => countShareholders(security, day)),
      declarationDay: day - 1 - (index % 4),
    } as const;
  });
