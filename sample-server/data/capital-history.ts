import { memoize, sumBy } from 'es-toolkit';

import type { AreaCode } from '@/constants';

import type { Day } from './calendar';
import { addMonths, getToday, getTradingDayFrom, getTradingDayUpTo } from './calendar';
import { getBusinessModel } from './business-models';
import type { Company } from './companies';
import { findTwin, getMainShare } from './companies';
import { createRateReader } from './market-series';
import { createRandom, pick } from './random';
import type { QuarterReport } from './reports';
import { getReports } from './reports';
import { findLastIndex } from './series';

/** Why the number of shares, or of those that may be traded, changed. */
export type CapitalChangeKind = 'ipo' | 'lifting' | 'transfer' | 'spo' | 'allotment' | 'cancellation';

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

/** What a company pays for a year. */
interface DividendPlan {
  /** The end of the year that it pays for. */
  fsEndDay: Day;
  /** Announced with the annual report. */
  day: Day;
  /** The last day to hold the share; nothing while the plan is still to be carried out. */
  registerDay?: Day;
  exDay?: Day;
  /** Cash for each share, in the currency of the reports, and what that is worth in the share's. */
  perShare: number;
  amount: number;
  exchangeRate: number;
  /** New shares for each share, out of the capital reserve. */
  transferRatio: number;
}

/** Limited shares that may be traded from a later day on. */
interface PlannedLifting {
  day: Day;
  shares: number;
}

interface CapitalHistory {
  states: CapitalState[];
  dividends: DividendPlan[];
  liftings: PlannedLifting[];
}

const MONTHS_TO_EX_DAY = 2;
/** Limited shares become free so many days after their notice. */
export const DAYS_TO_LIFTING = 4;

/** When shareholders learn on which day they have to hold the share. */
export const getNoticeDay = (registerDay: Day): Day => getTradingDayUpTo(registerDay - 7);

/** The share capital and the dividends of a company since its listing, and the liftings to come, all oldest first. */
export const getCapitalHistory: (company: Company) => CapitalHistory = memoize((company) => {
  if (company.quirk === 'no-data') return { states: [], dividends: [], liftings: [] };
  const main = getMainShare(company);
  if (main === company) return createHistory(company);
  const getRate = createRateReader(main.currency, company.currency);
  const { dividends, ...history } = getCapitalHistory(main);
  return {
    ...history,
    dividends: dividends.map((plan) => {
      const exDay = plan.exDay && getTradingDayFrom(plan.exDay, company.areaCode);
      return { ...plan, ...(exDay && { exDay }), exchangeRate: getRate(exDay ?? plan.day) };
    }),
  };
});

/** Shares change hands by the hundred. */
export const toLots = (shares: number): number => Math.round(shares / 100) * 100;

function findState(company: Company, day: Day): CapitalState | undefined {
  const { states } = getCapitalHistory(company);
  return states[Math.max(0, findLastIndex(states, day))];
}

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

const getLast = (states: CapitalState[]): CapitalState => states[states.length - 1] as CapitalState;
const countLimited = (states: CapitalState[]): number => getLast(states).total - getLast(states).outstanding;

/** New shares, and how many more may be traded from then on. */
interface CapitalChange {
  day: Day;
  kind: CapitalChangeKind;
  added: number;
  released: number;
}

function addChange(states: CapitalState[], { day, kind, added, released }: CapitalChange): void {
  const last = getLast(states);
  const total = last.total + added;
  states.push({
    day,
    kind,
    total,
    outstanding: Math.min(total, last.outstanding + released),
    elsewhere: kind === 'transfer' ? Math.round((last.elsewhere * total) / last.total) : last.elsewhere,
    added,
  });
}

const TRANSFER_RATIOS = [0.2, 0.3, 0.4, 0.5, 1];

function createHistory(company: Company): CapitalHistory {
  const random = createRandom(`capital ${company._id}`);
  const { startDay, delistedDay, areaCode } = company;
  const getTradingDay = (day: Day) => getTradingDayFrom(day, areaCode);
  const lastDay = delistedDay ?? getToday();
  const reports = getReports(company);
  const listed = reports.filter(({ publishDay }) => publishDay <= startDay);
  const yearProfit = sumBy(listed.slice(-4), ({ profit }) => profit);
  // So many shares that the first price is an ordinary one.
  const first =
    Math.round((Math.abs(yearProfit || 1e8) * getBusinessModel(company).multiple) / (8 + random() * 22) / 1e4) * 1e4;
  const elsewhere = Math.round(first * (findTwin(company)?.classPart ?? 0));
  const states: CapitalState[] = [
    {
      day: getTradingDay(startDay),
      kind: 'ipo',
      total: first,
      outstanding: elsewhere + Math.round((first - elsewhere) * 0.25),
      elsewhere,
      added: first / 4,
    },
  ];
  const plans: Plan[] = [];

  const change = (day: Day, kind: CapitalChangeKind, added: number, released: number): void => {
    if (day <= lastDay && day > getLast(states).day) addChange(states, { day, kind, added, released });
  };

  const liftings = [12, 36].map((months) => getTradingDay(addMonths(startDay, months)));
  const liftBefore = (day: Day): void => {
    while ((liftings[0] ?? Infinity) <= day) {
      const next = liftings.shift() as Day;
      const limited = countLimited(states);
      change(next, 'lifting', 0, liftings.length ? Math.round(limited * 0.3) : limited);
    }
  };

  for (const report of reports) {
    if (report.quarter !== 4 || report.publishDay <= startDay) continue;
    const { publishDay } = report;
    liftBefore(publishDay);
    const exDay = getTradingDay(addMonths(publishDay, MONTHS_TO_EX_DAY) + Math.floor(random() * 20));
    const isDone = exDay <= lastDay;
    const transferRatio = random() < 0.12 ? pick(random, TRANSFER_RATIOS) : 0;
    if (report.dividend || transferRatio) plans.push({ report, transferRatio, ...(isDone && { exDay }) });
    liftBefore(exDay);
    if (transferRatio) {
      const { total, outstanding } = getLast(states);
      change(exDay, 'transfer', Math.round(total * transferRatio), Math.round(outstanding * transferRatio));
    }
    const chance = random();
    const laterDay = getTradingDay(exDay + 40 + Math.floor(random() * 90));
    liftBefore(laterDay);
    const { total } = getLast(states);
    if (chance < 0.08) {
      change(laterDay, 'spo', toLots(total * (0.05 + random() * 0.1)), 0);
      liftings.push(getTradingDay(addMonths(laterDay, 12)));
      liftings.sort((a, b) => a - b);
    } else if (chance < 0.11) {
      const added = Math.round(total * 0.2);
      change(laterDay, 'allotment', added, added);
    } else if (chance < 0.16) {
      const cancelled = Math.round(total * 0.006);
      change(laterDay, 'cancellation', -cancelled, -cancelled);
    }
  }
  liftBefore(lastDay);
  if (company.isEventful) {
    addRecentChanges(states, areaCode);
    liftings.splice(0, Infinity, ...[3, 14, 26].map((months) => getTradingDay(addMonths(getToday(), months))));
  }
  const dividends = plans.map((plan) => toDividend(plan, states, areaCode));
  return { states, dividends, liftings: delistedDay ? [] : planLiftings(liftings, countLimited(states)) };
}

interface Plan {
  report: QuarterReport;
  transferRatio: number;
  exDay?: Day;
}

function toDividend({ report, transferRatio, exDay }: Plan, states: CapitalState[], areaCode: AreaCode): DividendPlan {
  const { day: fsEndDay, publishDay: day, dividend } = report;
  const shares = states[Math.max(0, findLastIndex(states, day))]?.total ?? 0;
  const perShare = Math.round((dividend / shares) * 1000) / 1000;
  return {
    fsEndDay,
    day,
    ...(exDay && { registerDay: getTradingDayUpTo(exDay - 1, areaCode), exDay }),
    perShare,
    amount: Math.round(perShare * shares),
    exchangeRate: 1,
    transferRatio,
  };
}

/** The last one frees all that is left. */
function planLiftings(days: Day[], limited: number): PlannedLifting[] {
  let left = limited;
  return days
    .map((day, index) => {
      const shares = index === days.length - 1 ? left : Math.round(left * 0.3);
      left -= shares;
      return { day, shares };
    })
    .filter(({ shares }) => shares > 0);
}

/** Changes of every kind within the last three years, for pages that start with such a range. */
function addRecentChanges(states: CapitalState[], areaCode: AreaCode): void {
  const today = getToday();
  const recent = [
    { months: 33, kind: 'spo', rate: 0.06 },
    { months: 21, kind: 'lifting', rate: 0 },
    { months: 15, kind: 'allotment', rate: 0.1 },
    { months: 4, kind: 'cancellation', rate: -0.004 },
  ] as const;
  const isOld = ({ day }: CapitalState) => day < addMonths(today, -34);
  states.splice(states.filter(isOld).length);
  for (const { months, kind, rate } of recent) {
    const day = getTradingDayFrom(addMonths(today, -months), areaCode);
    const added = Math.round(getLast(states).total * rate);
    // What is sold to some investors is limited at first.
    const released = { spo: 0, lifting: Math.round(countLimited(states) * 0.3) }[kind as string] ?? added;
    addChange(states, { day, kind, added, released });
  }
}
