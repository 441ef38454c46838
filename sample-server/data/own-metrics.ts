import type { Day } from './calendar';
import { addMonths, getToday, toWireDate } from './calendar';
import type { CapitalState } from './capital-history';
import { getCapitalHistory } from './capital-history';
import type { Company } from './companies';
import { getConstituents } from './constituents';
import type { Fund } from './funds';
import type { PriceRow } from './PriceRow';
import { createRandom, nextGaussian, round } from './random';
import { getReports } from './reports';
import type { AnySecurity } from './securities';
import type { ShareholderNumber } from './shareholder-numbers';
import { getShareholderNumbers } from './shareholder-numbers';

/** Values of hot metrics by their codes. */
export type RankedMetrics = Record<string, string | number | boolean | null>;

type Create<T> = (security: T, last: PriceRow) => RankedMetrics | undefined;

/** Groups whose values say something together; nothing for a company that the group doesn't list. */
const COMPANY_GROUPS: Partial<Record<string, Create<Company>>> = {
  ple: getPledge,
  df: getPayout,
  npd: getPayout,
  shnc: getShareholdersChange,
  t_a: getTradingAbnormal,
  // B shares are traded by neither.
  mm_ha: (_, last) => (last['ha_sh'] === undefined ? undefined : {}),
  mtasl: (_, last) => (last['fb'] === undefined ? undefined : {}),
};

const FUND_GROUPS: Partial<Record<string, Create<Fund>>> = {
  ff: ({ feeRates: { management, custodian } }) => ({
    f_m_fr: management,
    f_c_fr: custodian,
    f_mac_fr: round(management + custodian),
  }),
  fss: ({ _id }) => {
    const institutions = round(createRandom(`holders ${_id}`)() * 0.9);
    return { f_ins_h_s_r: institutions, f_ind_h_s_r: round(1 - institutions) };
  },
};

/** What no rule over the daily series can tell; false when the group doesn't list the security at all. */
export function getOwnMetrics(security: AnySecurity, group: string, last: PriceRow): RankedMetrics | false {
  if (security.stockType === 'company') {
    const create = COMPANY_GROUPS[group];
    return create ? (create(security, last) ?? false) : {};
  }
  if (security.stockType === 'fund') return FUND_GROUPS[group]?.(security, last) ?? {};
  if (security.stockType === 'index' && group === 'ic') return { ic_num: getConstituents(security).length };
  return {};
}

function getPledge({ _id }: Company, last: PriceRow): RankedMetrics | undefined {
  const random = createRandom(`pledge ${_id}`);
  if (random() < 0.35) return undefined;
  const ratio = round(random() ** 2 * 0.55);
  const shares = Math.round((Number(last['mc']) / Number(last['sp'])) * ratio);
  return {
    ps_sc_r: ratio,
    pc: Math.ceil(random() * 24),
    ps: shares,
    ps_mc: Math.round(shares * Number(last['sp'])),
    ps_shbt10sh_r: round(Math.min(0.98, ratio * 1.7)),
  };
}

const isFinancing = ({ kind }: CapitalState): boolean => ['ipo', 'spo', 'allotment'].includes(kind);

/** Dividends since the listing against net profit and against the money raised. */
function getPayout(company: Company, last: PriceRow): RankedMetrics {
  const { states, dividends } = getCapitalHistory(company);
  const profit = getReports(company)
    .filter(({ publishDay }) => publishDay > company.startDay)
    .reduce((total, report) => total + report.profit, 0);
  const dividend = dividends.reduce((total, { amount, exDay }) => total + (exDay ? amount : 0), 0);
  const hasRaised = createRandom(`financing ${company._id}`)() > 0.15;
  const issued = states.filter(isFinancing).reduce((total, { added }) => total + added, 0);
  const financing = hasRaised ? Math.round(issued * Number(last['sp'])) : 0;
  return {
    dfr_fs: financing ? round(dividend / financing) : null,
    da_fs: dividend,
    fa_fs: financing,
    financingFlag: hasRaised,
    tpr_fl: profit > 0 ? round(dividend / profit) : null,
    tnp_fl: profit,
    tda_fl: dividend,
  };
}

function getShareholdersChange(company: Company): RankedMetrics | undefined {
  const getChange = (last: ShareholderNumber, base: ShareholderNumber | undefined) =>
    base ? round(last.total / base.total - 1) : null;
  const all = getShareholderNumbers(company);
  const reported = all.filter(({ isInterim }) => !isInterim);
  const [latest, quarter] = [all[all.length - 1], reported[reported.length - 1]];
  if (!latest || !quarter) return undefined;
  const getDaysChange = (days: number) =>
    getChange(
      latest,
      [...all].reverse().find(({ day }) => day <= latest.day - days),
    );
  const getQuartersChange = (count: number) => getChange(quarter, reported[reported.length - 1 - count]);
  return {
    shnc_rld: toWireDate(latest.day, company.areaCode),
    shnc_rln: latest.total,
    ...Object.fromEntries([10, 20, 30, 60, 90].map((days) => [`shnc_d${days}`, getDaysChange(days)])),
    shnc_qld: toWireDate(quarter.day, company.areaCode),
    shnc_qln: quarter.total,
    shnc_q1: getQuartersChange(1),
    shnc_q2: getQuartersChange(2),
    shnc_q3: getQuartersChange(3),
    shnc_y1: getQuartersChange(4),
    shnc_y2: getQuartersChange(8),
  };
}

/** A day on the exchange's list of unusual trading, with what was bought there less what was sold. */
export interface TradingAbnormalDay {
  day: Day;
  total: number;
  institution: number;
}

/** Newest first; only some companies were on the list in the last year. */
function getTradingAbnormalDays(company: Company, last: PriceRow): TradingAbnormalDay[] {
  const random = createRandom(`abnormal ${company._id}`);
  if (random() < 0.45) return [];
  return Array.from({ length: 1 + Math.floor(random() * 6) }, () => {
    const total = Math.round(nextGaussian(random) * Number(last['ta']) * 0.2);
    return { day: last.day - Math.floor(random() ** 2 * 360), total, institution: Math.round(total * random()) };
  }).sort((a, b) => b.day - a.day);
}

function getTradingAbnormal(company: Company, last: PriceRow): RankedMetrics | undefined {
  const events = getTradingAbnormalDays(company, last);
  const [newest] = events;
  if (!newest) return undefined;
  const months = { m1: 1, m3: 3, m6: 6, y1: 12 };
  const sums = Object.entries(months).flatMap(([code, count]) => {
    const recent = events.filter(({ day }) => day > addMonths(getToday(), -count));
    const sum = (field: 'total' | 'institution') =>
      recent.length ? recent.reduce((total, event) => total + event[field], 0) : null;
    return [
      [`tatnpa_${code}`, sum('total')],
      [`tainpa_${code}`, sum('institution')],
    ];
  });
  return {
    last_data_date: toWireDate(newest.day, company.areaCode),
    tatnpa_last: newest.total,
    tainpa_last: newest.institution,
    ...Object.fromEntries(sums),
  };
}
