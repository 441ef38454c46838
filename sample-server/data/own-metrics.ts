import { mapValues, sumBy } from 'es-toolkit';

import { ACTUAL_CONTROLLER_NATURE } from '@/constants';

import { toWireDate } from './calendar';
import { countClass, getCapitalHistory } from './capital-history';
import type { Company } from './companies';
import { getActualController } from './company-profiles';
import { convertibleBonds } from './convertible-bonds';
import { EVENT_GROUPS } from './event-metrics';
import { FUND_GROUPS } from './fund-metrics';
import type { PriceRow } from './PriceRow';
import { round } from './random';
import { getIssues } from './offerings';
import type { RankedMetrics } from './RankedMetrics';
import { getReports } from './reports';
import type { AnySecurity } from './securities';
import type { ShareholderNumber } from './shareholder-numbers';
import { getShareholderNumbers } from './shareholder-numbers';

/** Groups whose values say something together; nothing for a company that the group doesn't list. */
const COMPANY_GROUPS: Partial<Record<string, (company: Company, last: PriceRow) => RankedMetrics | undefined>> = {
  ...mapValues(EVENT_GROUPS, (create) => (company: Company) => create?.(company)),
  df: getPayout,
  npd: getPayout,
  shnc: getShareholdersChange,
  o: (company) => ({
    a_c: getActualController(company),
    e_n: ACTUAL_CONTROLLER_NATURE.STATE_OWNED,
    convertibleBondFlag: convertibleBonds.some((bond) => bond.company === company),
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
  return security.stockType === 'fund' ? (FUND_GROUPS[group]?.(security) ?? {}) : {};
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

const QUARTERS = { q1: 1, q2: 2, q3: 3, y1: 4, y2: 8 };

function getShareholdersChange(company: Company): RankedMetrics | undefined {
  const all = getShareholderNumbers(company);
  const reported = all.filter(({ isInterim }) => !isInterim);
  const [latest, quarter] = [all.at(-1), reported.at(-1)];
  if (!latest || !quarter) return undefined;
  const compare = (last: ShareholderNumber, base?: ShareholderNumber) =>
    base ? round(last.total / base.total - 1) : null;
  const changes = [10, 20, 30, 60, 90].map((days) => {
    const base = all.findLast(({ day }) => day <= latest.day - days);
    return [`shnc_d${days}`, compare(latest, base)];
  });
  const quarterly = Object.entries(QUARTERS).map(([span, count]) => [
    `shnc_${span}`,
    compare(quarter, reported.at(-1 - count)),
  ]);
  return {
    shnc_rld: toWireDate(latest.day, company.areaCode),
    shnc_rln: latest.total,
    shnc_qld: toWireDate(quarter.day, company.areaCode),
    shnc_qln: quarter.total,
    ...Object.fromEntries([...changes, ...quarterly]),
  };
}
