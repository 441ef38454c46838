import type { Day } from './calendar';
import { addMonths, getToday, toWireDate } from './calendar';
import { countShares } from './capital-history';
import type { Company } from './companies';
import { getHolderReports } from './holders';
import { getPledges } from './holding-changes';
import { getLastRow } from './price-series';
import { round } from './random';
import type { RankedMetrics } from './RankedMetrics';
import { getExchangeRepurchases } from './repurchases';
import { getRestrictedShares } from './restricted-shares';
import type { ShareTrade } from './share-trades';
import { getDirectorTrades, getExecutiveTrades, getMajorTrades } from './share-trades';
import { getShortPositions, getShortSales } from './short-selling';
import { getTradingAbnormals } from './trading-events';

/** Null for an event that doesn't tell it. */
type Read<T> = (event: T) => number | null;
/** Spans end on a day: that of today unless another one is given. */
type Create = (company: Company, day?: Day) => RankedMetrics | undefined;

const SPANS = { m1: 1, m3: 3, m6: 6, y1: 12, y2: 24, y3: 36 };

function sum<T>(events: T[], read: Read<T>): number | null {
  const values = events.flatMap((event) => read(event) ?? []);
  const total = values.reduce((subtotal, value) => subtotal + value, 0);
  return values.length ? round(total, 6) : null;
}

/** What happened on the newest day, and since so many months, under the stem of each sum. */
function sumBySpans<T extends { day: Day }>(
  { areaCode }: Company,
  events: T[],
  stems: Record<string, Read<T>>,
  day = getToday(),
): RankedMetrics | undefined {
  if (!events.length) return undefined;
  const newest = Math.max(...events.map(({ day }) => day));
  const spans = Object.entries(SPANS).map(([span, months]) => [span, addMonths(day, -months) + 1] as const);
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

function getRepurchaseMetrics(company: Company, day?: Day): RankedMetrics | undefined {
  const shares = countShares(company);
  const onExchange = getExchangeRepurchases(company);
  const sums = sumBySpans(
    company,
    onExchange,
    {
      rs: ({ num }) => num,
      rsap: ({ totalPaid }) => totalPaid,
      rs_cap_r: ({ num }) => num / shares,
    },
    day,
  );
  return sums && { ...sums, rs_f_t_f: onExchange[onExchange.length - 1]?.totalSharesForTreasury !== undefined };
}

/** Under the stem of the amounts and that of the parts of all shares. */
const sumTrades =
  (getTrades: (company: Company) => ShareTrade[], amountStem: string, ratioStem: string): Create =>
  (company, day) => {
    const stems = { [amountStem]: ({ amount }: ShareTrade) => amount, [ratioStem]: ({ ratio }: ShareTrade) => ratio };
    return sumBySpans(company, getTrades(company), stems, day);
  };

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
    assa: getShortPositions(company).pop()?.amount ?? null,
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
  const shares = Math.round(countShares(company) * ratio);
  const [holders] = getHolderReports(company, 'majority', 1);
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

const ofAShares =
  (create: Create): Create =>
  (company, day) =>
    company.market === 'a' ? create(company, day) : undefined;

/** Groups that sum up the events that the pages of a company list; nothing for a company without any. */
export const EVENT_GROUPS: Partial<Record<string, Create>> = {
  rep: getRepurchaseMetrics,
  mssc: ofAShares(sumTrades(getMajorTrades, 'mssca', 'mssc_cap_rc')),
  esc: sumTrades(getExecutiveTrades, 'escm', 'esc_cap_rc'),
  director_equity_change: sumTrades(getDirectorTrades, 'dec_a', 'dec_cap_rc'),
  t_a: ofAShares(getTradingAbnormalMetrics),
  elr: ofAShares(getLiftingMetrics),
  ss: getShortSellingMetrics,
  ple: ofAShares(getPledgeMetrics),
};
