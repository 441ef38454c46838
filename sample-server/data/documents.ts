import { omit } from 'es-toolkit';

import type { Day } from './calendar';
import { getToday, getTradingDayUpTo } from './calendar';
import { getMainShare } from './companies';
import { createRandom, pick } from './random';
import type { AnySecurity } from './securities';
import { findInForce } from './series';
import { getShareholderNumbers } from './shareholder-numbers';

/** Something that was published about a security. */
export interface Document {
  _id: string;
  day: Day;
}

const QUESTIONS = [
  ['请问公司三季度新签订单情况如何？', '感谢您的关注。公司经营情况请以定期报告披露的内容为准，目前在手订单充足。'],
  ['截至本月底，公司股东人数是多少？', '您好，截至月末，公司股东人数为 {count} 户。'],
  ['原材料涨价对毛利率有多大影响？', '公司通过长协采购与套期保值控制成本，影响可控。'],
  ['公司是否考虑提高分红比例？', '公司高度重视股东回报，将综合考虑盈利情况与资金需求后制定分红方案。'],
] as const;

/** What somebody sends who tries the page. */
const HOSTILE_QUESTION = '请问<img src=x onerror=alert(1)>公司明年有没有扩产计划？';

const USERS = ['guest_k2Vx', '行稳致远2018', '小散老王', 'irm3095522'];
const MEASURES = { sl: '监管函', sw: '监管警示决定书', bc: '通报批评决定', pcar: '公开谴责及公开认定决定' };
const INQUIRIES = {
  il: '年报问询函',
  olo_prpa: '关于定期报告事后审核意见函',
  olo_romarp: '关于重大资产重组预案的审核意见函',
};

/** Dated items, newest first, with a rhythm of their own for each security: so many days apart at most. */
export function createDocuments<T extends object>(
  security: AnySecurity,
  kind: string,
  { count, daysApart }: { count: number; daysApart: number },
  create: (random: () => number, index: number, day: Day) => T,
): (T & Document)[] {
  if ('quirk' in security && security.quirk === 'no-data') return [];
  const { _id } = security.stockType === 'company' ? getMainShare(security) : security;
  const random = createRandom(`${kind} ${_id}`);
  const lastDay = Math.min(getToday(), security.delistedDay ?? Infinity);
  let day = getTradingDayUpTo(lastDay - Math.floor((random() * daysApart) / 3));
  return Array.from({ length: count }, (_, index) => {
    const item = { _id: `${kind}-${security._id}-${index}`, day, ...create(random, index, day) };
    day = getTradingDayUpTo(day - 1 - Math.floor(random() * daysApart));
    return item;
  }).filter((item) => item.day >= security.startDay);
}

const createLetters = (security: AnySecurity, kind: string, titles: Record<string, string>) =>
  createDocuments(security, kind, { count: 6, daysApart: 500 }, (random, index) => {
    const [type, title] = pick(random, Object.entries(titles));
    return {
      type,
      linkText: `关于对${security.shortName}的${title}`,
      linkUrl: `https://filings.example/${security.stockCode}/${kind}-${index}.pdf`,
      linkType: 'pdf',
      linkSize: index === 2 ? undefined : 1024 * (40 + Math.floor(random() * 400)),
    };
  });

export const getSupervisionMeasures = (security: AnySecurity) =>
  createLetters(security, 'measure', security.exchange === 'sz' ? omit(MEASURES, ['sw']) : MEASURES);

export const getSupervisionInquiries = (security: AnySecurity) => createLetters(security, 'inquiry', INQUIRIES);

function countShareholders(security: AnySecurity, day: Day): string {
  const numbers = security.stockType === 'company' ? getShareholderNumbers(security) : [];
  return (findInForce(numbers, day)?.total ?? 0).toLocaleString('en');
}

export const getInteractions = (security: AnySecurity) =>
  createDocuments(security, 'qa', { count: 56, daysApart: 9 }, (random, index, day) => {
    const [publishContent, replyContent] = pick(random, QUESTIONS);
    const isVoice = security.exchange === 'sz' && index % 9 === 4;
    return {
      source: security.exchange === 'sh' ? 'sse' : isVoice ? 'szse_cv' : 'szse',
      metaId: `qa-${index}`,
      publishUser: pick(random, USERS),
      publishContent: index === 20 ? HOSTILE_QUESTION : publishContent,
      replyContent: replyContent.replace('{count}', () => countShareholders(security, day)),
      declarationDay: day - 1 - (index % 4),
    };
  });
