import { memoize, sumBy, uniqBy } from 'es-toolkit';

import { getTradingDayUpTo } from './calendar';
import type { Company } from './companies';
import { countOwnShares, countShares, toLots } from './capital-history';
import { pickEventDays } from './event-days';
import { findOfficers, getHkDirectors } from './executives';
import { getMajorHolders } from './major-holders';
import { PLACES } from './names';
import { createRandom, pick, round } from './random';

/** The chairman declares his changes with the major holders. */
const DUTIES = ['董事、总经理', '副总经理', '财务总监', '监事'];
const SALE_REASONS = ['竞价交易', '二级市场买卖'];
const PURCHASE_REASONS = [...SALE_REASONS, '股权激励实施'];

export const getExecutiveChanges = memoize((company: Company) => {
  const random = createRandom(`executive changes of ${company._id}`);
  const held = new Map<string, number>();
  return pickEventDays(company, 'executive changes', 7).flatMap((row, index) =>
    Array.from({ length: index % 6 === 0 ? 7 : 1 }, (_, place) => {
      const duty = pick(random, DUTIES);
      const [executiveName = ''] = findOfficers(company, duty, row.day);
      const isSpouse = random() < 0.15;
      const shareholderName = isSpouse ? `${executiveName.charAt(0)}佩兰` : executiveName;
      const beforeChangeShares = held.get(shareholderName) ?? 100_000 + toLots(random() * 900_000);
      const changedShares =
        random() < 0.45 ? -toLots(beforeChangeShares * random() * 0.25) : toLots(2000 + random() * 90_000);
      held.set(shareholderName, beforeChangeShares + changedShares);
      const avgPrice = round(Number(row['sp']) * (0.99 + place * 0.002), 2);
      return {
        day: row.day,
        shareholderName,
        duty,
        relationBetweenES: isSpouse ? '配偶' : '本人',
        executiveName,
        changeReason: pick(random, changedShares < 0 ? SALE_REASONS : PURCHASE_REASONS),
        avgPrice,
        beforeChangeShares,
        changedShares,
        changedValue: Math.round(avgPrice * changedShares),
        afterChangeShares: beforeChangeShares + changedShares,
      };
    }),
  );
});

interface HkHolder {
  name: string;
  type: 'director' | 'non_director';
  share: number;
  /** Who holds his own shares through it. */
  director?: string;
}

const getHkHolders = (company: Company): HkHolder[] => {
  const [chairman = '', director = ''] = getHkDirectors(company).map(({ name }) => name);
  const investor: HkHolder = { name: 'Norvale Capital Limited', type: 'non_director', share: 0.11 };
  // Who leads a mainland company holds its A shares.
  if (company.classPart) return [investor];
  return [
    { name: chairman, type: 'director', share: 0.32 },
    { name: director, type: 'director', share: 0.08 },
    investor,
    { name: `${company.shortName.slice(0, 2)}投资有限公司`, type: 'non_director', share: 0.32, director: chairman },
  ];
};

const SALE = { code: 1201, value: '出售了股份' };
const HK_REASONS = [
  { code: 1101, value: '购买了股份' },
  SALE,
  { code: 11031, value: '行使权利取得相关股份' },
  { code: 1113, value: '借入股份' },
];

/** Disclosures of interests in a Hong Kong company, with the kind of holder that the filter asks for. */
export const getEquityChanges = memoize((company: Company) => {
  const random = createRandom(`equity changes of ${company._id}`);
  const holders = getHkHolders(company);
  return pickEventDays(company, 'equity changes', 22).map((row, index) => {
    const holder = pick(random, holders);
    const reasons = random() < 0.85 ? [pick(random, HK_REASONS)] : HK_REASONS.slice(1, 3);
    const total = countOwnShares(company, row.day);
    const involved = reasons.map(() => toLots(total * random() * 0.001));
    holder.share += sumBy(involved, (shares) => shares * (reasons[involved.indexOf(shares)] === SALE ? -1 : 1)) / total;
    const lent = holder.type === 'non_director' && index % 5 === 0 ? 0.003 : 0;
    return {
      day: row.day,
      name: holder.name,
      type: holder.type,
      disclosureReasons: reasons,
      numOfSharesInvolvedList: involved.map((value) => ({ value, sharesType: 'L' })),
      ...(index % 7 && { averagePricePerShare: { value: Number(row['sp']), currency: 'HKD' } }),
      numOfSharesInterestedList: [
        { value: toLots(total * holder.share), sharesType: 'L' },
        { value: toLots(total * lent), sharesType: 'P' },
      ],
      percentageOfIssuedVotingShares: [
        { value: round(holder.share), sharesType: 'L' },
        { value: lent, sharesType: 'P' },
      ],
      ...(index % 9 === 0 && { remark: '因信托安排而持有的权益' }),
      ...(index % 5 === 0 && { modified: true }),
      ...(holder.director && { concatDirectorName: holder.director }),
      serialNumber: `CS${row.day}E${String(index).padStart(5, '0')}`,
      serialNumberUrl: `https://reports.example/di/${company.stockCode}/${row.day}.pdf`,
    };
  });
});

/** The newest disclosure of each holder. */
export const getLatestHolders = (company: Company) =>
  uniqBy(getEquityChanges(company).toReversed(), ({ name }) => name).map((change) => ({
    ...change,
    capitalStructureRatio: round(
      (Number(change.percentageOfIssuedVotingShares[0]?.value) * countOwnShares(company, change.day)) /
        countShares(company, change.day),
    ),
  }));

interface Pledge {
  pledgor: string;
  pledgee: string;
  shares: number;
}

/** Each is released as a whole, the oldest first. */
export const getPledges = memoize((company: Company) => {
  const random = createRandom(`pledges of ${company._id}`);
  const [parent, chairman] = getMajorHolders(company).map(({ name }) => name);
  const open: Pledge[] = [];
  return pickEventDays(company, 'pledges', 4).map((row, index) => {
    const total = countShares(company, row.day);
    // One in nine replaces an old pledge in the same announcement.
    const isBoth = index % 9 === 4;
    const released = isBoth || random() < 0.55 ? open.shift() : undefined;
    const pledge: Pledge = released ?? {
      pledgor: (random() < 0.25 ? chairman : parent) ?? '',
      pledgee: `${pick(random, PLACES)}证券股份有限公司`,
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
      ...(isNew && {
        pledgeAmount: shares,
        pledgeStartDay: getTradingDayUpTo(row.day - 1),
        pledgeEndDay: row.day + 363,
      }),
      ...(released && { pledgeDischargeAmount: shares, pledgeDischargeDay: getTradingDayUpTo(row.day - 1) }),
      pledgePercentageOfTotalEquity: round(shares / total),
      ...(index % 4 && { isPledgeRepurchaseTransactions: index % 2 === 0 }),
      accumulatedPledgePercentageOfTotalEquity: round(sumBy(open, (held) => held.shares) / total),
    };
  });
});
