import { omit } from 'es-toolkit';

import { PLAN_STATUS } from '@/constants';

import type { Day } from './calendar';
import { readWireDate } from './calendar';
import { getNoticeDay } from './capital-history';
import type { Company } from './companies';
import { findTopTrades, getConnectWindows } from './connect';
import { getAnnouncements } from './announcements';
import { EVENT_GROUPS } from './event-metrics';
import { getEquityChanges, getExecutiveChanges } from './holding-changes';
import { getHotMetrics } from './hot-metrics';
import type { StockIndex } from './indices';
import { getMajorChanges } from './major-holders';
import { createExampleAlerts, findMatchedAlerts } from './matched-alerts';
import { getDividends } from './offerings';
import { findRow, getLastRow } from './price-series';
import { round } from './random';
import { FORECAST_DAYS, getReports } from './reports';
import { getExchangeRepurchases } from './repurchases';
import { getShareholderNumbers } from './shareholder-numbers';
import { getShortSales } from './short-selling';
import { getBlockDeals, getTradingAbnormals } from './trading-events';
import type { SampleUser } from './users';

/** What there is to report, when, and the day that it is about: the last one of trade unless it says another. */
export type Report = {
  day?: Day | undefined;
  dataDay?: Day;
  dataFixed?: boolean | undefined;
  href?: string;
} & Record<string, unknown>;

/** Only alerts depend on who receives them; without a receiver an example is asked for. */
type Describe<T> = (stock: T, receiver?: SampleUser) => Report | undefined;

/** Whatever a list has of its newest day. */
function ofNewestDay<T extends { day: Day }>(events: T[], describe: (newest: T[], day: Day) => object | undefined) {
  const day = Math.max(...events.map((event) => event.day));
  const newest = events.filter((event) => event.day === day);
  return newest.length ? { ...describe(newest, day), day } : undefined;
}

/** The sums of a group of metrics; nothing for a security that it doesn't list. */
const ofMetrics =
  (group: string): Describe<Company> =>
  (company) => {
    const metrics = getHotMetrics(company, group);
    const day = readWireDate(metrics['last_data_date'], company.areaCode);
    return day ? { ...metrics, day } : undefined;
  };

/** The newest announcement of a type. */
const announce =
  (wanted: string): Describe<Company> =>
  (company) => {
    const newest = getAnnouncements(company).find(({ types }) => types.includes(wanted));
    return newest && { ...newest };
  };

/** The newest dividend plan in a phase. Any plan was once in an earlier one, and is an example of that. */
const describeDividend =
  (phase: string): Describe<Company> =>
  (company, receiver) => {
    const isImplemented = phase === PLAN_STATUS.IMPLEMENTED;
    const isAnyPlan = !receiver && !isImplemented;
    const plan = getDividends(company).findLast(({ status }) => isAnyPlan || status === phase);
    if (!plan || !isImplemented) return plan && omit(plan, ['registerDay', 'exDay', 'paymentDay']);
    return { ...plan, dataDay: plan.day, day: getNoticeDay(Number(plan['registerDay'])) };
  };

const inHundredMillions = (amount: number): string => `${round(amount / 1e8, 2)}亿元`;
const inPercent = (ratio: number): string => `${round(ratio * 100, 0)}%`;

/** Announced some weeks before the report, within a few percent of what that says. */
const forecastProfit: Describe<Company> = (company) => {
  const reports = getReports(company);
  const last = reports.slice(-1)[0];
  if (!last) return undefined;
  const sumUp = (year: number) =>
    reports
      .filter((report) => report.year === year && report.quarter <= last.quarter)
      .reduce((sum, { profit }) => sum + profit, 0);
  const [profit, before] = [sumUp(last.year), sumUp(last.year - 1)];
  if (profit <= 0 || before <= 0) return undefined;
  const toLimit = (part: number) => Math.round((profit * part) / 1e6) * 1e6;
  const [minProfit, maxProfit] = [toLimit(0.95), toLimit(1.05)];
  const [minProfitChangeRatio, maxProfitChangeRatio] = [round(minProfit / before - 1), round(maxProfit / before - 1)];
  const change = profit / before - 1;
  return {
    day: last.day + FORECAST_DAYS,
    fsEndDay: last.day,
    performanceType: `${Math.abs(change) > 0.5 ? 'sharply' : 'mildly'}_${change < 0 ? 'decrease' : 'increase'}`,
    minProfit,
    maxProfit,
    minProfitChangeRatio,
    maxProfitChangeRatio,
    content: `<p>预计净利润为<b>${inHundredMillions(minProfit)}至${inHundredMillions(maxProfit)}</b>，同比变动${inPercent(minProfitChangeRatio)}至${inPercent(maxProfitChangeRatio)}。</p>`,
    reason: `<p>${change < 0 ? '原材料价格上涨，海外订单减少。' : '海外订单增加，原材料价格回落。'}</p>`,
  };
};

const countShareholders: Describe<Company> = (company) => {
  const numbers = getShareholderNumbers(company).slice(-6);
  const last = numbers[numbers.length - 1];
  return (
    last && {
      day: last.isInterim ? last.day : getReports(company).slice(-1)[0]?.publishDay,
      fiveRecentData: numbers
        .map(({ day: known, total }, index) => ({
          day: known,
          total,
          change: total / (numbers[index - 1]?.total ?? total) - 1,
          zovForwardAdjusted: findRow(company, known, ['zov_fc_rights'])?.['zov_fc_rights'],
        }))
        .slice(1)
        .reverse(),
    }
  );
};

const listExecutiveChanges: Describe<Company> = (company) =>
  ofNewestDay(getExecutiveChanges(company), (changeDetails, day) => ({
    ...EVENT_GROUPS['esc']?.(company, day),
    changeDetails,
  }));

const listMajorChanges: Describe<Company> = (company) =>
  ofNewestDay(getMajorChanges(company), (changes, day) => ({
    ...EVENT_GROUPS['mssc']?.(company, day),
    changeDetails: changes.map((change) => {
      const price = change['averagePrice'] ?? change['candlestickAveragePrice'];
      return { ...change, priceFloor: change['priceFloor'] ?? price, priceCeiling: change['priceCeiling'] ?? price };
    }),
  }));

const listBranches: Describe<Company> = (company) =>
  ofNewestDay(getTradingAbnormals(company), (disclosures) => ({
    tradingAbnormalList: disclosures.map((disclosure) => ({
      ...disclosure,
      institutionBuyList: [{ buyAmount: disclosure['institutionBuyAmount'] }],
      institutionSellList: [{ sellAmount: disclosure['institutionSellAmount'] }],
    })),
  }));

const describeConnect =
  (direction: 'ha' | 'ah'): Describe<Company> =>
  (company) => {
    const windows = getConnectWindows(company, direction).flatMap(({ count, ...window }) => [
      [`mm_sh_nbv_d${count}`, window.netBuyShares],
      [`mm_sh_nba_d${count}`, window.netBuyAmount],
      [`mm_sh_cap_rc_d${count}`, window.netBuySharesRatio],
    ]);
    return windows.length
      ? { ...getHotMetrics(company, `mm_${direction}`), ...Object.fromEntries(windows) }
      : undefined;
  };

/** Only of shares that were among the most traded ones. */
const listTurnovers =
  (direction: 'ha' | 'ah'): Describe<Company> =>
  (company) => {
    const day = getLastRow(company)?.day ?? 0;
    const trades = findTopTrades(company, direction, day);
    const detailList = trades.map(({ company: _, row: __, buyTurnover, sellTurnover, ...trade }) => ({
      ...trade,
      // Northbound trades are told as a whole only.
      ...(direction === 'ah' && { buyTurnover, sellTurnover }),
      currency: company.currency,
    }));
    return detailList.length ? { detailList } : undefined;
  };

const reportAlerts: Describe<Company | StockIndex> = (security, receiver) => {
  const matchedSettingsGroup = receiver ? findMatchedAlerts(security, receiver) : createExampleAlerts(security);
  const dataFixed = matchedSettingsGroup?.settingsList.some(({ oldValues }) => oldValues);
  return matchedSettingsGroup && { matchedSettingsGroup, dataFixed };
};

const MAINLAND: Record<string, Describe<Company>> = {
  'a_d.fr': announce('fs'),
  'a_d.od': announce('o_d'),
  'a_d.ea': announce('eac'),
  'a_d.frf': announce('fsfc'),
  'a_d.spo': announce('spo'),
  'd_d.bdp': describeDividend(PLAN_STATUS.BOARD_DIRECTOR_PLAN),
  'd_d.shmp': describeDividend(PLAN_STATUS.SHAREHOLDERS_MEETING_PLAN),
  'd_d.cp': describeDividend(PLAN_STATUS.COMPANY_PLAN),
  'd_d.i': describeDividend(PLAN_STATUS.IMPLEMENTED),
  'd_d.c': describeDividend(PLAN_STATUS.CANCELLED),
  'd_d.di': describeDividend(PLAN_STATUS.DELAY_IMPLEMENTATION),
  'd_d.t': describeDividend(PLAN_STATUS.TERMINATED),
  'pf_d.pf': forecastProfit,
  'shn_d.shn': countShareholders,
  'es_d.es': listExecutiveChanges,
  'msec_d.msec': listMajorChanges,
  'bd_d.bd': (company) => ofNewestDay(getBlockDeals(company), (blockDealList) => ({ blockDealList })),
  'ta_d.ta': listBranches,
  'mm_d.ss': describeConnect('ha'),
  'mm_d.ttn': listTurnovers('ha'),
  'mtasl_d.ss': ofMetrics('mtasl'),
  'pm_d.pm': reportAlerts,
};

const listDirectorChanges: Describe<Company> = (company) =>
  ofNewestDay(
    getEquityChanges(company).filter(({ type }) => type === 'director'),
    (changes, day) => ({
      ...EVENT_GROUPS['director_equity_change']?.(company, day),
      changeDetails: changes.map(({ disclosureReasons, ...change }) => ({
        ...change,
        disclosureReasonCodes: (disclosureReasons as { code: number }[]).map(({ code }) => code),
      })),
    }),
  );

const describeShortSales: Describe<Company> = (company) => {
  const sales = getShortSales(company).trading.slice(-1)[0];
  const row = sales && findRow(company, sales.day, ['sp', 'tv']);
  if (!row) return undefined;
  return { day: row.day, shares: sales.shares, amount: Math.round(sales.shares * Number(row['sp'])), tv: row['tv'] };
};

const HONG_KONG: Record<string, Describe<Company>> = {
  'a_d.fr': announce('fs'),
  'a_d.srp': announce('srp'),
  'dec_d.dec': listDirectorChanges,
  'ass_d.ss': ofMetrics('ss'),
  'tss_d.ss': describeShortSales,
  'r_d.r': (company) => ofNewestDay(getExchangeRepurchases(company), (_, day) => EVENT_GROUPS['rep']?.(company, day)),
  'mm_d.ss': describeConnect('ah'),
  'mm_d.ttn': listTurnovers('ah'),
  'pm_d.pm': reportAlerts,
};

const keyed = <T extends object>(prefix: string, models: Record<string, Describe<T>>): [string, Describe<never>][] =>
  Object.entries(models).map(([id, describe]) => [`${prefix}.${id}`, describe as Describe<never>]);

/** What each model says about a security. */
export const NOTIFICATION_REPORTS = new Map([
  ...keyed('company.cn', MAINLAND),
  ...keyed('company.hk', HONG_KONG),
  ...keyed('index.cn', { 'pm_d.pm': reportAlerts }),
  ...keyed('index.hk', { 'pm_d.pm': reportAlerts }),
]);
