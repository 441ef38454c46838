import type { Day } from './calendar';
import { addMonths, getToday, splitDay, toDay, toWireDate } from './calendar';
import type { Company } from './companies';
import type { PriceRow } from './price-series';
import { getPriceSeries } from './price-series';
import { createRandom, nextGaussian, round } from './random';
import { getReports } from './reports';
import type { ShareholderNumber } from './shareholder-numbers';
import { getShareholderNumbers } from './shareholder-numbers';

/** Values of hot metrics by their codes. */
export type RankedMetrics = Record<string, string | number | boolean | null>;

interface CompanyMetrics {
  /** All groups but the one below. */
  ranked: RankedMetrics;
  /** Nothing for a company that was on no list of unusual trading. */
  tradingAbnormal?: RankedMetrics;
}

const cache = new Map<number, CompanyMetrics>();

/** What the rankings show of a company. */
export function getCompanyMetrics(company: Company): CompanyMetrics {
  const known = cache.get(company._id);
  if (known) return known;
  const rows = getPriceSeries(company);
  const last = rows[rows.length - 1];
  const metrics = last
    ? { ranked: createMetrics(company, rows, last), tradingAbnormal: getTradingAbnormal(company, last) }
    : { ranked: {} };
  cache.set(company._id, metrics);
  return metrics;
}

/** Works out one company's figures a turn, so that the first ranking needn't wait for those of all. */
export function prepareMetrics([company, ...others]: readonly Company[]): void {
  if (!company) return;
  getCompanyMetrics(company);
  setTimeout(() => prepareMetrics(others), 5).unref();
}

function createMetrics(company: Company, rows: PriceRow[], last: PriceRow): RankedMetrics {
  return {
    last_data_date: toWireDate(last.day, company.areaCode),
    ...getReturns(company, rows, last),
    ...getTurnover(rows, last),
    ...getVolatility(rows),
    ...getPledge(company, last),
    ...getPayout(company),
    ...getShareholdersChange(company),
  };
}

const read = (row: PriceRow | undefined, code: string): number => Number(row?.[code] ?? 0);

function getReturns(company: Company, rows: PriceRow[], last: PriceRow): RankedMetrics {
  const price = read(last, 'zov_fc_rights');
  const getTotal = (start: Day): number | null => {
    if (start < company.ipoDay) return null;
    const base = [...rows].reverse().find(({ day }) => day <= start);
    return base ? price / read(base, 'zov_fc_rights') - 1 : null;
  };
  const getAnnual = (start: Day): number | null => {
    const total = getTotal(start);
    return total === null ? null : round((1 + total) ** (365.25 / (last.day - start)) - 1);
  };
  const getYears = (years: number) => getAnnual(addMonths(last.day, -12 * years));
  const total = price / read(rows[0], 'zov_fc_rights') - 1;
  const yearStart = toDay(splitDay(last.day).year, 1, 1) - 1;
  const roundTotal = (days: number) => round(getTotal(last.day - days) ?? 0);
  return {
    cagr_p_r_fys: round(getTotal(yearStart) ?? total),
    cagr_p_r_d30: roundTotal(30),
    cagr_p_r_d60: roundTotal(60),
    cagr_p_r_d90: roundTotal(90),
    cagr_p_r_y1: getYears(1),
    cagr_p_r_y3: getYears(3),
    cagr_p_r_y5: getYears(5),
    cagr_p_r_y10: getYears(10),
    cagr_p_r_y20: getYears(20),
    cagr_p_r_fs: getAnnual(company.ipoDay),
    p_r_fs: round(total),
    period_date: toWireDate(company.ipoDay, company.areaCode),
  };
}

function getTurnover(rows: PriceRow[], last: PriceRow): RankedMetrics {
  const sum = (days: number) => round(rows.slice(-days).reduce((total, row) => total + read(row, 'to_r'), 0));
  return {
    spc: read(last, 'spc'),
    ta: read(last, 'ta'),
    ...Object.fromEntries([1, 5, 10, 20, 60, 120, 240].map((days) => [`tr_d${days}`, sum(days)])),
  };
}

function getVolatility(rows: PriceRow[]): RankedMetrics {
  const getDeviation = (days: number): number => {
    const changes = rows.slice(-days).map((row) => Math.log(1 + read(row, 'spc')));
    const mean = changes.reduce((sum, change) => sum + change, 0) / changes.length;
    const variance = changes.reduce((sum, change) => sum + (change - mean) ** 2, 0) / changes.length;
    return round(Math.sqrt(variance * 250));
  };
  const getChange = (days: number): number | null => {
    const base = rows[rows.length - 1 - days];
    return base ? round(read(rows[rows.length - 1], 'zov_fc_rights') / read(base, 'zov_fc_rights') - 1) : null;
  };
  return Object.fromEntries(
    [5, 20, 60, 120, 250].flatMap((days) => [
      [`v_${days}d`, getDeviation(days)],
      [`td_cr_${days}d`, getChange(days)],
    ]),
  );
}

function getPledge(company: Company, last: PriceRow): RankedMetrics {
  const random = createRandom(`pledge ${company._id}`);
  if (random() < 0.35) return {};
  const ratio = round(random() ** 2 * 0.55);
  const shares = Math.round((read(last, 'mc') / read(last, 'sp')) * ratio);
  return {
    ps_sc_r: ratio,
    pc: Math.ceil(random() * 24),
    ps: shares,
    ps_mc: Math.round(shares * read(last, 'sp')),
    ps_shbt10sh_r: round(Math.min(0.98, ratio * 1.7)),
  };
}

/** Dividends since the listing against net profit and against the money raised. */
function getPayout(company: Company): RankedMetrics {
  const random = createRandom(`financing ${company._id}`);
  const listed = getReports(company).filter(({ publishDay }) => publishDay > company.ipoDay);
  const sum = (field: 'profit' | 'dividend') => listed.reduce((total, report) => total + report[field], 0);
  const [profit, dividend] = [sum('profit'), sum('dividend')];
  const hasRaised = random() > 0.15;
  const financing = hasRaised ? Math.round((listed[0]?.equity ?? 0) * (0.4 + random() * 2.4)) : 0;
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

function getShareholdersChange(company: Company): RankedMetrics {
  const getChange = (last: ShareholderNumber, base: ShareholderNumber | undefined) =>
    base ? round(last.total / base.total - 1) : null;
  const all = getShareholderNumbers(company);
  const reported = all.filter(({ isInterim }) => !isInterim);
  const [latest, quarter] = [all[all.length - 1], reported[reported.length - 1]];
  if (!latest || !quarter) return {};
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

/** Net purchases on the exchange's lists of unusual trading; only some companies were on one in the last year. */
function getTradingAbnormal(company: Company, last: PriceRow): RankedMetrics | undefined {
  const random = createRandom(`abnormal ${company._id}`);
  if (random() < 0.45) return undefined;
  const events = Array.from({ length: 1 + Math.floor(random() * 6) }, () => {
    const total = Math.round(nextGaussian(random) * read(last, 'ta') * 0.2);
    return { day: last.day - Math.floor(random() ** 2 * 360), total, institution: Math.round(total * random()) };
  }).sort((a, b) => b.day - a.day);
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
