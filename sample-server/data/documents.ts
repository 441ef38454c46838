import { AREA_ANNOUNCEMENT_TYPES } from '@/constants';

import type { Day } from './calendar';
import { getToday } from './calendar';
import type { AnySecurity } from './securities';
import { createRandom, pick } from './random';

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

const COMPANY_TITLES: Partial<Record<string, string>> = {
  fs: '2026年第三季度报告',
  fsfc: '2026年度业绩预告',
  o_d: '2026年11月产销快报',
  eac: '2025年年度权益分派实施公告',
  bm: '第八届董事会第十二次会议决议公告',
  sm: '第八届监事会第九次会议决议公告',
  shm: '2026年第二次临时股东大会决议公告',
  so: '股票期权激励计划（草案）摘要',
  ntsu: '首次公开发行限售股上市流通公告',
  c_rp: '股票交易异常波动公告',
  irs: '投资者关系活动记录表',
  i_l: '关于对年报问询函的回复公告',
  srp: '关于回购公司股份的进展公告',
  m_a_v: '股东周年大会投票表决结果',
  ndd_r: '翌日披露报表',
  mr: '股份发行人的证券变动月报表',
  s_u: '基金合同生效公告',
  dividend: '分红公告',
  split: '基金份额折算公告',
};

const QUESTIONS = [
  ['请问公司三季度新签订单情况如何？', '感谢您的关注。公司经营情况请以定期报告披露的内容为准，目前在手订单充足。'],
  ['截至本月底，公司股东人数是多少？', '您好，截至月末，公司股东人数为 52,318 户。'],
  ['原材料涨价对毛利率有多大影响？<img src=x onerror=alert(1)>', '公司通过长协采购与套期保值控制成本，影响可控。'],
  ['公司是否考虑提高分红比例？', '公司高度重视股东回报，将综合考虑盈利情况与资金需求后制定分红方案。'],
] as const;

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

/** Dated items, newest first, with a rhythm of their own for each security. */
function createDocuments<T extends object>(
  security: AnySecurity,
  kind: string,
  count: number,
  create: (random: () => number, index: number) => T,
): (T & Document)[] {
  if ('quirk' in security && security.quirk === 'no-data') return [];
  const random = createRandom(`${kind} ${security._id}`);
  let day = getToday() - Math.floor(random() * 3);
  return Array.from({ length: count }, (_, index) => {
    const item = { _id: `${kind}-${security._id}-${index}`, day, ...create(random, index) };
    day -= 1 + Math.floor(random() * 9);
    return item;
  });
}

export const getAnnouncements = (security: AnySecurity): Filing[] => {
  const isHongKong = security.areaCode === 'hk';
  const isFund = security.stockType === 'fund';
  const known = isFund ? AREA_ANNOUNCEMENT_TYPES.cn.fund : AREA_ANNOUNCEMENT_TYPES[isHongKong ? 'hk' : 'cn'].company;
  const types = known.filter((type) => COMPANY_TITLES[type]);
  return createDocuments(security, 'ann', isFund ? 24 : 64, (random, index) => {
    const type = pick(random, types);
    return {
      linkText: `${security.shortName}:${COMPANY_TITLES[type]}`,
      linkShortText: isHongKong ? '公告及通告' : undefined,
      linkUrl: `https://filings.example/${security.stockCode}/${index}.pdf`,
      linkType: 'pdf',
      linkSize: isHongKong ? undefined : 120 + Math.floor(random() * 2400),
      linkFileInfo: isHongKong ? `${120 + Math.floor(random() * 900)}KB` : undefined,
      types: [type],
    };
  });
};

const createLetters = (security: AnySecurity, kind: string, types: readonly string[]): Letter[] =>
  createDocuments(security, kind, 6, (random, index) => {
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

export const getInteractions = (security: AnySecurity): Interaction[] =>
  createDocuments(security, 'qa', 56, (random, index) => {
    const [publishContent, replyContent] = pick(random, QUESTIONS);
    const isVoice = security.exchange === 'sz' && index % 9 === 4;
    return {
      source: security.exchange === 'sh' ? 'sse' : isVoice ? 'szse_cv' : 'szse',
      metaId: `qa-${index}`,
      publishUser: pick(random, USERS),
      publishContent,
      replyContent,
      declarationDay: getToday() - index * 5 - 4,
    } as const;
  });
