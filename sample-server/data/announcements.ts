import { memoize } from 'es-toolkit';

import { AREA_ANNOUNCEMENT_TYPES } from '@/constants';

import type { Day } from './calendar';
import { addMonths, getQuarterEnds, getToday, getTradingDayFrom, getTradingDayUpTo, splitDay, toDay } from './calendar';
import type { CapitalChangeKind } from './capital-history';
import { DAYS_TO_LIFTING, getCapitalHistory, getNoticeDay } from './capital-history';
import type { Company } from './companies';
import { getMainShare } from './companies';
import { createDocuments } from './documents';
import { getWildDays } from './event-days';
import type { Fund } from './funds';
import { createRandom, pick } from './random';
import { FORECAST_DAYS, getReports } from './reports';
import type { AnySecurity } from './securities';

const QUARTERS = ['第一季度', '半年度', '第三季度', '年度'];

/** What a company publishes now and then. */
const NOTICES: Partial<Record<string, string>> = {
  bm: '董事会决议公告',
  sm: '监事会决议公告',
  shm: '股东大会决议公告',
  so: '股票期权激励计划（草案）摘要',
  b: '公司债券付息公告',
  c_b: '可转换公司债券转股结果公告',
  eat: '简式权益变动报告书',
  irs: '投资者关系活动记录表',
  i_l: '关于对年报问询函的回复公告',
  srp: '关于回购公司股份的进展公告',
  m_a_v: '股东周年大会投票表决结果',
  ndd_r: '翌日披露报表',
  mr: '股份发行人的证券变动月报表',
  other: '关于获得政府补助的公告',
};

/** What it publishes when it sells shares. */
const ISSUES: Partial<Record<CapitalChangeKind, [type: string, title: string]>> = {
  ipo: ['ipo', '股票上市公告书'],
  spo: ['spo', '发行新股情况报告'],
  allotment: ['sa', '配股发行结果公告'],
};

/** Industries, by their first two digits, whose companies tell every month what they made and sold. */
const MONTHLY_REPORTERS = [34, 41, 64];

export const publishesOperatingData = (security: AnySecurity): boolean =>
  'industryCode' in security && MONTHLY_REPORTERS.includes(Math.floor(security.industryCode / 10_000));

type FilingEvent = [day: Day, type: string, title: string];

/** Beside the listing, which is never too old. */
const MAX_FILINGS = 80;

function toFilings(security: AnySecurity, events: FilingEvent[]) {
  const lastDay = Math.min(getToday(), security.delistedDay ?? Infinity);
  const random = createRandom(`filings ${security._id}`);
  return events
    .filter(([day]) => day >= security.startDay && day <= lastDay)
    .sort(([a], [b]) => b - a)
    .filter(([, type], index) => index < MAX_FILINGS || type === 'ipo')
    .map(([day, type, title]) => ({
      _id: `ann-${security._id}-${day}${type}`,
      day,
      linkText: `${security.shortName}:${title}`,
      linkUrl: `https://filings.example/${security.stockCode}/${day}${type}.pdf`,
      linkType: 'pdf',
      ...(security.areaCode === 'hk'
        ? { linkShortText: '公告及通告', linkFileInfo: `${120 + Math.floor(random() * 900)}KB` }
        : { linkSize: 120 + Math.floor(random() * 2400) }),
      types: [type],
    }));
}

const MONTHS = 24;

/** In the first days of the next month. */
const getOperatingData = (): FilingEvent[] =>
  Array.from({ length: MONTHS }, (_, index) => {
    const { year, month } = splitDay(addMonths(getToday(), -index - 1));
    return [getTradingDayFrom(toDay(year, month + 1, 6)), 'o_d', `${year}年${month}月产销快报`];
  });

/** Its reports, what it paid out and what happened to its shares, and a notice now and then. */
function getCompanyAnnouncements(share: Company) {
  const company = getMainShare(share);
  const { states, dividends } = getCapitalHistory(company);
  const known: readonly string[] = AREA_ANNOUNCEMENT_TYPES[share.areaCode === 'hk' ? 'hk' : 'cn'].company;
  const notices = known.filter((type) => NOTICES[type]);
  const events: FilingEvent[] = [
    ...getReports(company).flatMap(({ day, publishDay, year, quarter }): FilingEvent[] => [
      [publishDay, 'fs', `${year}年${QUARTERS[quarter - 1]}报告`],
      [day + FORECAST_DAYS, 'fsfc', `${year}年${QUARTERS[quarter - 1]}业绩预告`],
    ]),
    ...dividends.flatMap(({ fsEndDay, registerDay }): FilingEvent[] =>
      registerDay ? [[getNoticeDay(registerDay), 'eac', `${splitDay(fsEndDay).year}年年度权益分派实施公告`]] : [],
    ),
    ...states.flatMap(({ day, kind }): FilingEvent[] => {
      const issue = ISSUES[kind];
      if (issue) return [[day, ...issue]];
      return kind === 'lifting' ? [[day - DAYS_TO_LIFTING, 'ntsu', '限售股上市流通公告']] : [];
    }),
    ...getWildDays(company, []).map(({ day }): FilingEvent => [day, 'c_rp', '股票交易异常波动公告']),
    ...(publishesOperatingData(company) ? getOperatingData() : []),
    ...createDocuments(company, 'notices', { count: 40, daysApart: 36 }, (random) => ({
      type: pick(random, notices),
    })).map(({ day, type }): FilingEvent => [day, type, NOTICES[type] ?? '']),
  ];
  return toFilings(
    share,
    events.filter(([, type]) => known.includes(type)),
  );
}

const MONTHS_BETWEEN_NOTICES = 2;
const PUBLICATION_DAYS = 23;

/** Its reports, what it paid out and how it changed, and a notice now and then. */
function getFundAnnouncements(fund: Fund) {
  const { startDay, dividends, splits, delistedDay = Infinity } = fund;
  const lastDay = Math.min(getToday(), delistedDay);
  const events: FilingEvent[] = [
    [startDay, 's_u', '基金合同生效公告'],
    ...dividends.map(({ day }): FilingEvent => [getTradingDayUpTo(day - 3), 'dividend', '分红公告']),
    ...splits.map(({ day }): FilingEvent => [getTradingDayUpTo(day - 3), 'split', '基金份额折算公告']),
  ];
  for (let month = 1; addMonths(startDay, month) <= lastDay; month++) {
    const day = getTradingDayUpTo(addMonths(startDay, month));
    if (month % MONTHS_BETWEEN_NOTICES) events.push([day, 'other', '关于调整大额申购业务的公告']);
  }
  for (const end of getQuarterEnds(startDay, lastDay)) {
    const { year, month } = splitDay(end);
    const title = `${year}年第${'一二三四'.charAt(month / 3 - 1)}季度报告`;
    events.push([getTradingDayFrom(end + PUBLICATION_DAYS), 'fs', title]);
  }
  return toFilings(fund, events);
}

export const getAnnouncements = memoize((security: AnySecurity) => {
  if (security.stockType === 'fund') return getFundAnnouncements(security);
  return security.stockType === 'company' ? getCompanyAnnouncements(security) : [];
});
