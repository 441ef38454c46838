import { EQUITY_CHANGE_CODE } from '@/constants';

import type { Day } from './calendar';
import { addMonths, getToday, toWireDate } from './calendar';
import { getCapitalHistory } from './capital-history';
import type { Company } from './companies';
import { getHolderReports } from './holders';
import { getEquityChanges, getExecutiveChanges, getMajorChanges, getPledges } from './holding-changes';
import { findRow, getLastRow } from './price-series';
import { round } from './random';
import type { RankedMetrics } from './RankedMetrics';
import { getRepurchases } from './repurchases';
import { getRestrictedShares } from './restricted-shares';
import { getShortSales } from './short-selling';
import { getTradingAbnormals } from './trading-events';

type Read<T> = (event: T) => number;

const SPANS = { m1: 1, m3: 3, m6: 6, y1: 12, y2: 24, y3: 36 };

const sum = <T>(events: T[], read: Read<T>): number | null =>
  events.length
    ? round(
        events.reduce((total, event) => total + read(event), 0),
        6,
      )
    : null;

/** What happened on the newest day, and since so many months, under the stem of each sum. */
function sumBySpans<T extends { day: Day }>(
  { areaCode }: Company,
  events: T[],
  stems: Record<string, Read<T>>,
): RankedMetrics | undefined {
  if (!events.length) return undefined;
  const newest = Math.max(...events.map(({ day }) => day));
  const spans = Object.entries(SPANS).map(([span, months]) => [span, addMonths(getToday(), -months) + 1] as const);
  return {
    last_data_date: toWireDate(newest, areaCode),
    ...Object.fromEntries(
      [['last', newest] as const, ...spans].flatMap(([span, start]) => {
        const recent = events.filter(({ day }) => day >= start);
        return Object.entries(stems).map(([stem, read]) => [`${stem}_${span}`, sum(recent, read)]);
      }),
    ),
  };
}

const getShares = (company: Company): number => getCapitalHistory(company).states.slice(-1)[0]?.total ?? 1;

function getRepurchaseMetrics(company: Company): RankedMetrics | undefined {
  const shares = getShares(company);
  const onExchange = getRepurchases(company).filter(({ methodOfPurchase }) => methodOfPurchase === 'exchange');
  const sums = sumBySpans(company, onExchange, {
    rs: ({ num }) => num,
    rsap: ({ totalPaid }) => totalPaid,
    rs_cap_r: ({ num }) => num / shares,
  });
  return sums && { ...sums, rs_f_t_f: onExchange[onExchange.length - 1]?.totalSharesForTreasury !== undefined };
}

const getMajorChangeMetrics = (company: Company): RankedMetrics | undefined =>
  sumBySpans(company, getMajorChanges(company), {
    mssca: ({ changeQuantity, averagePrice, candlestickAveragePrice }) =>
      changeQuantity * (averagePrice ?? candlestickAveragePrice ?? 0),
    mssc_cap_rc: ({ changeQuantity, sharesChangeRatio }) => Math.sign(changeQuantity) * sharesChangeRatio,
  });

function getExecutiveChangeMetrics(company: Company): RankedMetrics | undefined {
  const shares = getShares(company);
  return sumBySpans(company, getExecutiveChanges(company), {
    escm: ({ changedValue }) => changedValue,
    esc_cap_rc: ({ changedShares }) => changedShares / shares,
  });
}

const SIGNS: Partial<Record<number, number>> = { [EQUITY_CHANGE_CODE.REPURCHASE]: 1, [EQUITY_CHANGE_CODE.SALE]: -1 };

/** Purchases and sales of directors; what they exercise or lend is no trade. */
function getDirectorChangeMetrics(company: Company): RankedMetrics | undefined {
  const shares = getShares(company);
  const trades = getEquityChanges(company)
    .filter(({ type }) => type === 'director')
    .flatMap(({ day, disclosureReasons, numOfSharesInvolvedList, averagePricePerShare }) =>
      disclosureReasons.flatMap(({ code }, index) => {
        const sign = SIGNS[code];
        const traded = sign && sign * (numOfSharesInvolvedList[index]?.value ?? 0);
        return traded
          ? [{ day, traded, amount: traded * (averagePricePerShare ? averagePricePerShare.value : 0) }]
          : [];
      }),
    );
  return sumBySpans(company, trades, {
    dec_a: ({ amount }) => amount,
    dec_cap_rc: ({ traded }) => traded / shares,
  });
}

const getTradingAbnormalMetrics = (company: Company): RankedMetrics | undefined =>
  sumBySpans(company, getTradingAbnormals(company), {
    tatnpa: ({ totalNetPurchaseAmount }) => totalNetPurchaseAmount,
    tainpa: ({ institutionNetPurchaseAmount }) => institutionNetPurchaseAmount,
  });

/** The next lifting and those of the coming year. */
function getLiftingMetrics(company: Company): RankedMetrics | undefined {
  const liftings = getRestrictedShares(company).expected.sort((a, b) => a.day - b.day);
  const [next] = liftings;
  if (!next) return undefined;
  const ofYear = liftings.filter(({ day }) => day <= addMonths(getToday(), 12));
  const shares = sum(ofYear, ({ liftingShares }) => liftingShares);
  return {
    last_data_date: toWireDate(next.day, company.areaCode),
    srl_last: next.liftingShares,
    srl_cap_r_last: round(next.liftingRatio, 6),
    elr_s_y1: shares,
    elr_s_cap_r_y1: sum(ofYear, ({ liftingRatio }) => liftingRatio),
    elr_mc_y1: shares && Math.round(shares * Number(getLastRow(company)?.['sp'])),
  };
}

const WEEKS = [1, 4, 12, 24];

function getShortSellingMetrics(company: Company): RankedMetrics | undefined {
  const reports = getShortSales(company).aggregated;
  const last = reports[reports.length - 1];
  if (!last) return undefined;
  const changes = WEEKS.map((weeks) => {
    const base = reports[reports.length - 1 - weeks];
    return [`ass_s_cap_rc_w${weeks}`, base ? round(last.sharesToCapRation - base.sharesToCapRation, 6) : null];
  });
  return {
    last_data_date: toWireDate(last.day, company.areaCode),
    assa: Math.round(last.shares * Number(findRow(company, last.day, ['sp'])?.['sp'])),
    ass_s: last.shares,
    ass_s_cap_r: last.sharesToCapRation,
    ...Object.fromEntries(changes),
  };
}

/** What is pledged after the newest announcement. */
function getPledgeMetrics(company: Company): RankedMetrics | undefined {
  const pledges = getPledges(company);
  const last = pledges[pledges.length - 1];
  const ratio = last?.accumulatedPledgePercentageOfTotalEquity;
  if (!last || !ratio) return undefined;
  const shares = Math.round(getShares(company) * ratio);
  const holders = getHolderReports(company, 'majority').pop();
  return {
    last_data_date: toWireDate(last.day, company.areaCode),
    ps_sc_r: ratio,
    pc: pledges.reduce((count, { pledgeAmount, pledgeDischargeAmount }) => {
      return count + (pledgeAmount ? 1 : 0) - (pledgeDischargeAmount ? 1 : 0);
    }, 0),
    ps: shares,
    ps_mc: Math.round(shares * Number(getLastRow(company)?.['sp'])),
    ps_shbt10sh_r: holders ? round(shares / holders.topTenShareholdingsHoldings) : null,
  };
}

type Create = (company: Company) => RankedMetrics | undefined;

const ofAShares =
  (create: Create): Create =>
  (company) =>
    company.market === 'a' ? create(company) : undefined;

/** Groups that sum up the events that the pages of a company list; nothing for a company without any. */
export const EVENT_GROUPS: Partial<Record<string, Create>> = {
  rep: getRepurchaseMetrics,
  mssc: ofAShares(getMajorChangeMetrics),
  esc: getExecutiveChangeMetrics,
  director_equity_change: getDirectorChangeMetrics,
  t_a: ofAShares(getTradingAbnormalMetrics),
  elr: ofAShares(getLiftingMetrics),
  ss: getShortSellingMetrics,
  ple: ofAShares(getPledgeMetrics),
};
