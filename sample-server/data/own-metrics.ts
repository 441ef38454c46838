import { mapValues, sumBy } from 'es-toolkit';

import { getToday, toWireDate } from './calendar';
import { countClass, getCapitalHistory } from './capital-history';
import type { Company } from './companies';
import { getActualController } from './company-profiles';
import { getConstituents } from './constituents';
import { convertibleBonds } from './convertible-bonds';
import { publishesOperatingData } from './announcements';
import { EVENT_GROUPS } from './event-metrics';
import { getBlackenedNum, getFollowedNum } from './followers';
import { FUND_GROUPS } from './fund-metrics';
import { getWeightings } from './index-points';
import type { StockIndex } from './indices';
import type { PriceRow } from './PriceRow';
import { round } from './random';
import { getIssues } from './offerings';
import type { RankedMetrics } from './RankedMetrics';
import { getReports } from './reports';
import { getTwinMetrics } from './same-shares';
import type { AnySecurity } from './securities';
import type { ShareholderNumber } from './shareholder-numbers';
import { getShareholderNumbers } from './shareholder-numbers';
import { getYearFigures, KNOWN_FIGURES } from './statement-figures';

/** Groups whose values say something together; nothing for a company that the group doesn't list. */
const COMPANY_GROUPS: Partial<Record<string, (company: Company, last: PriceRow) => RankedMetrics | undefined>> = {
  ...mapValues(EVENT_GROUPS, (create) => (company: Company) => create?.(company)),
  df: getPayout,
  npd: getPayout,
  shnc: getShareholdersChange,
  capita: getStaff,
  ss_ba: getTwinMetrics,
  ss_ha: getTwinMetrics,
  o: (company) => ({
    followedNum: getFollowedNum(company),
    blackenedNum: getBlackenedNum(company),
    convertibleBondFlag: convertibleBonds.some((bond) => bond.company === company),
    operatingDataFlag: publishesOperatingData(company),
    a_c: getActualController(company),
    e_n: 'state_owned',
  }),
  // B shares are traded by neither.
  mm_ha: (_, last) => (last['ha_sh'] === undefined ? undefined : {}),
  mtasl: (_, last) => (last['fb'] === undefined ? undefined : {}),
};

/** What no rule over the daily series can tell; false when the group doesn't list the security at all. */
export function getOwnMetrics(security: AnySecurity, group: string, last: PriceRow): RankedMetrics | false {
  if (security.stockType === 'company') {
    const create = COMPANY_GROUPS[group];
    return create ? (create(security, last) ?? false) : {};
  }
  if (group === 'o') return { followedNum: getFollowedNum(security), blackenedNum: getBlackenedNum(security) };
  if (security.stockType === 'fund') return FUND_GROUPS[group]?.(security) ?? {};
  if (security.stockType === 'index' && group === 'ic') return getMembers(security);
  return {};
}

const getMembers = (index: StockIndex): RankedMetrics => ({
  ic_num: getConstituents(index).length,
  ic_t10_ws: round(sumBy(getWeightings(index, getToday()).slice(0, 10), ({ weighting }) => weighting)),
});

/** What the newest annual report says for each member of the staff. */
function getStaff(company: Company, last: PriceRow): RankedMetrics | undefined {
  const reports = getReports(company);
  const figures = getYearFigures(
    reports,
    reports.findLastIndex(({ quarter }) => quarter === 4),
  );
  if (!figures) return undefined;
  const convert = (amount = 0) => Math.round(amount * figures.exchangeRate);
  const read = (name: string) => convert(KNOWN_FIGURES[name]?.(figures));
  return {
    last_data_date: toWireDate(figures.day, company.areaCode),
    stn: figures.staff,
    stn_mc_pc: Math.round(Number(last['mc']) / figures.staff),
    stn_toi_pc: read('m.toi_pc'),
    stn_np_pc: read('m.np_pc'),
    stn_s_pc: read('m.s_pc'),
    stn_rade_pc: Math.round(read('ps.rade') / figures.staff),
    stn_ncffoa_pc: convert(figures.operatingCash / figures.staff),
  };
}

/** Dividends since the listing against net profit, and those on the shares of this kind against the money raised. */
function getPayout(company: Company): RankedMetrics {
  const { dividends, states } = getCapitalHistory(company);
  const capital = states[states.length - 1];
  const part = capital ? countClass(company, capital).all / capital.total : 1;
  const profit = getReports(company)
    .filter(({ publishDay }) => publishDay > company.startDay)
    .reduce((total, report) => total + report.profit * report.exchangeRate, 0);
  const dividend = sumBy(dividends, ({ amount, exchangeRate, exDay }) => (exDay ? amount * exchangeRate : 0));
  const issues = getIssues(company);
  const financing = sumBy(issues, ({ amount }) => amount);
  return {
    dfr_fs: financing ? round((dividend * part) / financing) : null,
    da_fs: Math.round(dividend * part),
    fa_fs: financing,
    // The first one is the listing.
    financingFlag: issues.length > 1,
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
