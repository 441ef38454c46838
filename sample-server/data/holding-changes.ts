import { sumBy } from 'es-toolkit';

import type { Day } from './calendar';
import { getToday } from './calendar';
import type { Company } from './companies';
import { getCapitalHistory } from './capital-history';
import { pickEventDays, remember } from './event-days';
import { PLACES } from './names';
import { createRandom, pick, round } from './random';
import { findLastIndex } from './series';

interface Change {
  day: Day;
  [field: string]: unknown;
}

const getShares = (company: Company, day: Day): number => {
  const { states } = getCapitalHistory(company);
  return states[Math.max(0, findLastIndex(states, day))]?.total ?? 1e9;
};
const toLots = (shares: number): number => Math.round(shares / 100) * 100;

/** Changes that the major holders of an A share declared. */
export const getMajorChanges = (company: Company) =>
  remember(company, 'major changes', () => {
    const random = createRandom(`major changes of ${company._id}`);
    const names = ['周明远', `${company.shortName}(集团)有限公司`, `${PLACES[3]?.[0]}资本有限公司`];
    const held = names.map((_, index) => toLots(getShares(company, company.startDay) * (0.04 + index * 0.05)));
    return pickEventDays(company, 'major changes', 6).map((row, index) => {
      const who = Math.floor(random() * names.length);
      const total = getShares(company, row.day);
      const sign = random() < 0.55 ? -1 : 1;
      const changeQuantity = sign * Math.max(100, toLots(total * (0.0005 + random() * 0.006)));
      held[who] = Math.max(0, (held[who] ?? 0) + changeQuantity);
      const price = Number(row['sp']);
      return {
        day: row.day,
        declarationDay: Math.min(row.day + 2, getToday()),
        shareholderName: names[who],
        changeQuantity,
        sharesChangeRatio: round(Math.abs(changeQuantity) / total, 6),
        ...(index % 3 && { averagePrice: round(price * (0.99 + random() * 0.02), 2) }),
        ...(index % 3 === 0 && { candlestickAveragePrice: price }),
        ...(index % 4 === 0 && { priceFloor: round(price * 0.97, 2), priceCeiling: round(price * 1.02, 2) }),
        quantityHeldAfterChange: held[who],
        sharesHeldAfterChange: round((held[who] ?? 0) / total, 5),
      };
    });
  });

const EXECUTIVES = [
  ['林知远', '董事长'],
  ['陈若川', '董事、总经理'],
  ['吴静怡', '财务总监'],
  ['郑思齐', '监事'],
] as const;
const CHANGE_REASONS = ['竞价交易', '大宗交易', '股权激励实施', '二级市场买卖'];

export const getExecutiveChanges = (company: Company) =>
  remember(company, 'executive changes', () => {
    const random = createRandom(`executive changes of ${company._id}`);
    const held = new Map<string, number>();
    return pickEventDays(company, 'executive changes', 7).flatMap((row, index) =>
      Array.from({ length: index % 6 === 0 ? 7 : 1 }, (_, place) => {
        const [executiveName, duty] = pick(random, EXECUTIVES);
        const isSpouse = random() < 0.15;
        const beforeChangeShares = held.get(executiveName) ?? 100_000 + toLots(random() * 900_000);
        const changedShares =
          random() < 0.45 ? -toLots(beforeChangeShares * random() * 0.25) : toLots(2000 + random() * 90_000);
        held.set(executiveName, beforeChangeShares + changedShares);
        const avgPrice = round(Number(row['sp']) * (0.99 + place * 0.002), 2);
        return {
          day: row.day,
          shareholderName: isSpouse ? `${executiveName.charAt(0)}佩兰` : executiveName,
          duty,
          relationBetweenES: isSpouse ? '配偶' : '本人',
          executiveName,
          changeReason: pick(random, CHANGE_REASONS),
          avgPrice,
          beforeChangeShares,
          changedShares,
          changedValue: Math.round(avgPrice * changedShares),
          afterChangeShares: beforeChangeShares + changedShares,
        };
      }),
    );
  });

const HK_HOLDERS = [
  { name: '林知远', type: 'director', share: 0.32 },
  { name: '陈若川', type: 'director', share: 0.08 },
  { name: 'Norvale Capital Limited', type: 'non_director', share: 0.11 },
  { name: '海澜江投资有限公司', type: 'non_director', share: 0.32 },
] as const;

const HK_REASONS = [
  { code: 1101, value: '购买了股份' },
  { code: 1201, value: '出售了股份' },
  { code: 11031, value: '行使权利取得相关股份' },
  { code: 1113, value: '借入股份' },
];

const toSerial = (company: Company, day: Day, index: number) => ({
  serialNumber: `CS${day}E${String(index).padStart(5, '0')}`,
  serialNumberUrl: `https://reports.example/di/${company.stockCode}/${day}.pdf`,
});

/** Disclosures of interests in a Hong Kong company, with the kind of holder that the filter asks for. */
export const getEquityChanges = (company: Company) =>
  remember(company, 'equity changes', () => {
    const random = createRandom(`equity changes of ${company._id}`);
    return pickEventDays(company, 'equity changes', 22).map((row, index) => {
      const holder = pick(random, HK_HOLDERS);
      const reasons = random() < 0.85 ? [pick(random, HK_REASONS)] : HK_REASONS.slice(1, 3);
      const total = getShares(company, row.day);
      const after = holder.share + random() * 0.01;
      const lent = holder.type === 'non_director' && index % 5 === 0 ? 0.003 : 0;
      return {
        day: row.day,
        name: holder.name,
        type: holder.type,
        disclosureReasons: reasons,
        numOfSharesInvolvedList: reasons.map(() => ({ value: toLots(total * random() * 0.001), sharesType: 'L' })),
        ...(index % 7 && { averagePricePerShare: { value: Number(row['sp']), currency: 'HKD' } }),
        numOfSharesInterestedList: [
          { value: toLots(total * after), sharesType: 'L' },
          { value: toLots(total * lent), sharesType: 'P' },
        ],
        percentageOfIssuedVotingShares: [
          { value: round(after), sharesType: 'L' },
          { value: lent, sharesType: 'P' },
        ],
        ...(index % 9 === 0 && { remark: '因信托安排而持有的权益' }),
        ...(index % 8 === 0 && { concatDirectorName: '林知远' }),
        ...toSerial(company, row.day, index),
      };
    });
  });

/** What the newest disclosure of each holder says. */
export const getLatestHolders = (company: Company): Change[] =>
  HK_HOLDERS.map(({ name, type, share }, index) => {
    const last = getEquityChanges(company)
      .filter((change) => change.name === name)
      .pop();
    const day = last?.day ?? company.startDay;
    const total = getShares(company, day);
    return {
      day,
      name,
      type,
      ...(index === 3 && { concatDirectorName: '林知远' }),
      numOfSharesInterestedList: last?.['numOfSharesInterestedList'] ?? [
        { value: toLots(total * share), sharesType: 'L' },
      ],
      percentageOfIssuedVotingShares: last?.['percentageOfIssuedVotingShares'] ?? [{ value: share, sharesType: 'L' }],
      capitalStructureRatio: share,
      ...toSerial(company, day, index),
    };
  });

interface Pledge {
  pledgor: string;
  pledgee: string;
  shares: number;
}

/** Each is released as a whole, the oldest first. */
export const getPledges = (company: Company) =>
  remember(company, 'pledges', () => {
    const random = createRandom(`pledges of ${company._id}`);
    const pledgors = ['周明远', `${company.shortName}(集团)有限公司`];
    const open: Pledge[] = [];
    return pickEventDays(company, 'pledges', 4).map((row, index) => {
      const total = getShares(company, row.day);
      // One in nine replaces an old pledge in the same announcement.
      const isBoth = index % 9 === 4;
      const released = isBoth || random() < 0.55 ? open.shift() : undefined;
      const pledge: Pledge = released ?? {
        pledgor: pick(random, pledgors),
        pledgee: `${pick(random, PLACES)[0]}证券股份有限公司`,
        shares: toLots(total * (0.004 + random() * 0.02)),
      };
      const isNew = isBoth || !released;
      if (isNew) open.push(pledge);
      const { pledgor, pledgee, shares } = pledge;
      return {
        day: row.day,
        pledgor,
        pledgee,
        pledgeMatters: `${pledgor}将所持公司股份${isNew ? `质押给${pledgee}` : '解除质押'}`,
        ...(index % 3 === 0 && { pledgeSharesNature: '无限售流通股' }),
        ...(isNew && { pledgeAmount: shares, pledgeStartDay: row.day - 2, pledgeEndDay: row.day + 363 }),
        ...(released && { pledgeDischargeAmount: shares, pledgeDischargeDay: row.day - 1 }),
        pledgePercentageOfTotalEquity: round(shares / total),
        ...(index % 4 && { isPledgeRepurchaseTransactions: index % 2 === 0 }),
        accumulatedPledgePercentageOfTotalEquity: round(sumBy(open, (held) => held.shares) / total),
      };
    });
  });
