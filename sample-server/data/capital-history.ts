import { memoize, sortBy, sumBy, uniqBy } from 'es-toolkit';

import type { Day } from './calendar';
import { addMonths, getToday, getTradingDayFrom, getTradingDayUpTo } from './calendar';
import { getBusinessModel } from './business-models';
import type { Company } from './companies';
import { findTwin, getMainShare } from './companies';
import { createRateReader } from './market-series';
import { createRandom, pick } from './random';
import { getReports } from './reports';
import { findInForce } from './series';

/** Why the number of shares, or of those that may be traded, changed. */
export type CapitalChangeKind = 'founding' | 'ipo' | 'lifting' | 'transfer' | 'spo' | 'allotment' | 'cancellation';

/** The share capital from a day on. */
export interface CapitalState {
  day: Day;
  kind: CapitalChangeKind;
  total: number;
  /** Those that may be traded; the others are limited. */
  outstanding: number;
  /** Those of its share in another market, all sold at the listing. */
  elsewhere: number;
  /** New shares, negative when they were cancelled. */
  added: number;
}

/** Limited shares that may be traded from a later day on. */
interface PlannedLifting {
  day: Day;
  shares: number;
}

const MONTHS_TO_EX_DAY = 2;
/** Limited shares become free so many days after their notice. */
export const DAYS_TO_LIFTING = 4;

/** When shareholders learn on which day they have to hold the share. */
export const getNoticeDay = (registerDay: Day): Day => getTradingDayUpTo(registerDay - 7);

const getMainHistory = memoize(createHistory);

/** The share capital and the dividends of a company since its listing, and the liftings to come, all oldest first. */
export const getCapitalHistory = memoize((company: Company) => {
  const main = getMainShare(company);
  const getRate = createRateReader(main.currency, company.currency);
  const { dividends, ...history } = getMainHistory(main);
  return {
    ...history,
    dividends: dividends.map((plan) => {
      const exDay = plan.exDay && getTradingDayFrom(plan.exDay, company.areaCode);
      return { ...plan, exDay, exchangeRate: getRate(exDay ?? plan.day) };
    }),
  };
});

/** Shares change hands by the hundred. */
export const toLots = (shares: number): number => Math.round(shares / 100) * 100;

const findState = (company: Company, day: Day) => findInForce(getCapitalHistory(company).states, day);

/** How many shares a company has on a day, or after its newest change. */
export const countShares = (company: Company, day: Day = Infinity): number => findState(company, day)?.total ?? 0;

/** Those of them that are of the kind of this share. */
export function countOwnShares(company: Company, day: Day): number {
  const state = findState(company, day);
  return state ? countClass(company, state).all : 0;
}

/** The shares of one kind, and those of them that may be traded: what is listed elsewhere isn't limited. */
export const countClass = ({ classPart }: Company, { total, outstanding, elsewhere }: CapitalState) =>
  classPart ? { all: elsewhere, free: elsewhere } : { all: total - elsewhere, free: outstanding - elsewhere };

/** New shares for each old one from a day on, below 0 when they are cancelled. */
interface CapitalChange {
  day: Day;
  kind: CapitalChangeKind;
  rate: number;
}

const TRANSFER_RATIOS = [0.2, 0.3, 0.4, 0.5, 1];
/** New shares come out of the reserve: each share keeps so much equity. */
const MIN_WORTH = 2.5;

/** The part of its shares that a company buys each year to cancel it. */
export const REPURCHASED_PART = 0.004;

/** Changes within the last three years, for pages that start with such a range. */
const RECENT_MONTHS = 34;
const RECENT_CHANGES = [
  { months: 33, kind: 'spo', rate: 0.06 },
  { months: 22, kind: 'spo', rate: 0.03 },
  { months: 15, kind: 'allotment', rate: 0.1 },
  { months: 4, kind: 'cancellation', rate: -REPURCHASED_PART },
] as const;

/** What is sold to some investors, or was theirs before the listing, is limited for so many months. */
const LIMITS = [
  { months: 12, part: 0.4 },
  { months: 36, part: 0.6 },
];

/** Some companies of Hong Kong do. */
export const buysOwnShares = ({ _id, market, classPart, quirk }: Company): boolean =>
  market === 'h' && !classPart && quirk !== 'new-currency' && _id % 3 !== 1;

function createHistory(company: Company) {
  const random = createRandom(`capital ${company._id}`);
  const { startDay, delistedDay, areaCode, isEventful } = company;
  const getTradingDay = (day: Day) => getTradingDayFrom(day, areaCode);
  const lastDay = delistedDay ?? getToday();
  const reports = getReports(company);
  const listed = reports.filter(({ publishDay }) => publishDay <= startDay);
  const yearProfit = sumBy(listed.slice(-4), ({ profit }) => profit);
  // So many shares that the first price is an ordinary one.
  const first =
    Math.round((Math.abs(yearProfit || 1e8) * getBusinessModel(company).multiple) / (8 + random() * 22) / 1e4) * 1e4;

  let changes: CapitalChange[] = [];
  let shares = first;
  const change = (day: Day, kind: CapitalChangeKind, rate: number): void => {
    changes.push({ day, kind, rate });
    shares *= 1 + rate;
  };
  const plans = reports
    .filter(({ quarter, publishDay }) => quarter === 4 && publishDay > startDay)
    .map((report) => {
      const exDay = getTradingDay(addMonths(report.publishDay, MONTHS_TO_EX_DAY) + Math.floor(random() * 20));
      const ratio = random() < 0.12 ? pick(random, TRANSFER_RATIOS) : 0;
      if (ratio && report.equity > shares * (1 + ratio) * MIN_WORTH) change(exDay, 'transfer', ratio);
      const chance = random();
      const laterDay = getTradingDay(exDay + 40 + Math.floor(random() * 200));
      if (chance < 0.08) change(laterDay, 'spo', 0.05 + random() * 0.1);
      else if (chance < 0.11) change(laterDay, 'allotment', 0.2);
      else if (buysOwnShares(company)) change(laterDay, 'cancellation', -REPURCHASED_PART);
      else if (chance < 0.16 && areaCode !== 'hk') change(laterDay, 'cancellation', -0.006);
      return { report, exDay };
    });
  if (isEventful) {
    const isOld = ({ day }: CapitalChange) => day < addMonths(getToday(), -RECENT_MONTHS);
    const recent = RECENT_CHANGES.map(({ months, ...rest }) => ({
      day: getTradingDay(addMonths(getToday(), -months)),
      ...rest,
    }));
    changes = [...changes.filter(isOld), ...recent];
  }

  const ipo = { day: startDay, kind: 'ipo', rate: 0 } as const;
  const { states, liftings } = followChanges(company, first, [ipo, ...changes]);
  return {
    states,
    liftings,
    dividends: plans.flatMap(({ report, exDay }) => {
      const transferRatio = changes.find(({ day, kind }) => kind === 'transfer' && day === exDay)?.rate ?? 0;
      if (!report.dividend && !transferRatio) return [];
      const total = findInForce(states, report.publishDay)?.total ?? 0;
      const perShare = Math.round((report.dividend / total) * 1000) / 1000;
      return {
        fsEndDay: report.day,
        day: report.publishDay,
        // Nothing while the plan is still to be carried out.
        ...(exDay <= lastDay && { registerDay: getTradingDayUpTo(exDay - 1, areaCode), exDay }),
        /** Cash for each share, in the currency of the reports. */
        perShare,
        total,
        amount: Math.round(perShare * total),
        /** New shares for each share, out of the capital reserve. */
        transferRatio,
      };
    }),
  };
}

/** The share capital after each change, and after each day that frees limited shares. */
function followChanges(company: Company, first: number, changes: CapitalChange[]) {
  const elsewhere = Math.round(first * (findTwin(company)?.classPart ?? 0));
  const lastDay = company.quirk === 'no-data' ? 0 : (company.delistedDay ?? getToday());
  const liftings = changes
    .filter(({ kind }) => kind === 'ipo' || kind === 'spo')
    .flatMap((sale) =>
      LIMITS.map(({ months, part }) => {
        const day = getTradingDayFrom(addMonths(sale.day, months), company.areaCode);
        return { day, kind: 'lifting', rate: 0, part, sale } as const;
      }),
    );
  /** How many limited shares each sale left, counted as on the first day. */
  const sold = new Map<CapitalChange, number>();
  let [total, split] = [first, 1];
  const countLimited = (since: Day): PlannedLifting[] =>
    liftings.flatMap(({ day, part, sale }) => {
      const shares = Math.round((sold.get(sale) ?? 0) * part * split);
      return day > since && shares ? { day, shares } : [];
    });
  const states = uniqBy(sortBy([...changes, ...liftings], ['day']), ({ day }) => day)
    .filter(({ day }) => day <= lastDay)
    .map((change): CapitalState => {
      const { day, kind, rate } = change;
      const added = kind === 'ipo' ? first / 4 : toLots(total * rate);
      if (kind !== 'ipo') total += added;
      if (kind === 'transfer') split *= 1 + rate;
      sold.set(change, kind === 'ipo' ? (first - elsewhere) * 0.75 : added / split);
      const outstanding = total - sumBy(countLimited(day), ({ shares }) => shares);
      return { day, kind, total, outstanding, elsewhere: Math.round(elsewhere * split), added };
    });
  return { states, liftings: company.delistedDay ? [] : countLimited(lastDay) };
}
