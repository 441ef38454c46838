import type { Day } from './calendar';
import { getLastWeekday, getToday, isWeekday, splitDay } from './calendar';
import type { Company } from './companies';
import { createRandom, nextGaussian, round } from './random';
import type { QuarterReport } from './reports';
import { getReports, getTrailing } from './reports';

/** One trading day of a company: the codes of price metrics with their values, null where there is none. */
export interface PriceRow {
  day: Day;
  [code: string]: number | null;
}

/** The series last used; those of all companies would fill the memory. */
const cache = new Map<number, PriceRow[]>();
const MAX_CACHED = 40;

/** Every trading day since the listing, oldest first. */
export function getPriceSeries(company: Company): PriceRow[] {
  const known = cache.get(company._id);
  if (known) return known;
  const rows = company.quirk === 'no-data' ? [] : createPriceSeries(company);
  const [oldest] = cache.keys();
  if (oldest !== undefined && cache.size >= MAX_CACHED) cache.delete(oldest);
  cache.set(company._id, rows);
  return rows;
}

interface Fundamentals {
  profit: number;
  deductedProfit: number;
  revenue: number;
  cash: number;
  equity: number;
  goodwill: number;
  dividend: number;
}

function getFundamentals(reports: QuarterReport[], index: number): Fundamentals {
  const report = reports[index] as QuarterReport;
  const annual = reports.slice(0, index + 1).filter(({ quarter }) => quarter === 4);
  return {
    profit: getTrailing(reports, index, 'profit'),
    deductedProfit: getTrailing(reports, index, 'deductedProfit'),
    revenue: getTrailing(reports, index, 'revenue'),
    cash: getTrailing(reports, index, 'operatingCash'),
    equity: report.equity,
    goodwill: report.goodwill,
    dividend: annual[annual.length - 1]?.dividend ?? 0,
  };
}

function createPriceSeries(company: Company): PriceRow[] {
  const random = createRandom(`prices ${company._id}`);
  const reports = getReports(company);
  const last = getLastWeekday(company.delistedDay ?? getToday() - (company.isSuspended ? 30 : 0));
  const spikeYear = company.quirk === 'spike' ? splitDay(last).year - 4 : undefined;
  let reportIndex = Math.max(0, reports.findIndex(({ publishDay }) => publishDay > company.ipoDay) - 1);
  let basis = getFundamentals(reports, reportIndex);
  // Shares are chosen so that the first price is an ordinary one.
  const shares = Math.round((Math.abs(basis.profit) * 22) / (8 + random() * 22) / 1e4) * 1e4;
  const circulating = Math.round(shares * 0.86);
  let multiple = 22;
  let adjustment = 1;
  let previousPrice = 0;
  const rows: PriceRow[] = [];
  for (let day = company.ipoDay; day <= last; day++) {
    if (!isWeekday(day)) continue;
    while ((reports[reportIndex + 1]?.publishDay ?? Infinity) <= day) {
      const { quarter, dividend } = reports[reportIndex + 1] as QuarterReport;
      reportIndex++;
      basis = getFundamentals(reports, reportIndex);
      if (quarter === 4 && previousPrice) adjustment *= 1 + dividend / shares / previousPrice;
    }
    multiple *= Math.exp(nextGaussian(random) * 0.018 - Math.log(multiple / 24) * 0.002);
    const worth = Math.max(basis.profit, basis.equity * 0.03);
    const price = round((worth * multiple) / shares, 2) || 0.01;
    const isSpike = splitDay(day).year === spikeYear;
    const mc = Math.round(price * shares);
    const turnover = Math.exp(nextGaussian(random) * 0.5) * 0.009;
    const volume = Math.round(circulating * turnover);
    const ratio = (value: number) => (value ? round(mc / value) : null);
    rows.push({
      day,
      sp: price,
      spc: previousPrice ? round(price / previousPrice - 1) : 0,
      spa: round(0.01 + random() * 0.03),
      tv: volume,
      ta: Math.round(volume * price),
      to_r: round(turnover),
      fc_rights: price,
      bc_rights: round(price * adjustment, 2),
      zov_fc_rights: adjustment,
      mc,
      mc_om: mc,
      cmc: Math.round(price * circulating),
      ecmc: Math.round(price * circulating * 0.6),
      pe_ttm: ratio(isSpike ? basis.profit / 40 : basis.profit),
      d_pe_ttm: ratio(isSpike ? basis.deductedProfit / 40 : basis.deductedProfit),
      pb: ratio(basis.equity),
      pb_wo_gw: ratio(basis.equity - basis.goodwill),
      ps_ttm: ratio(basis.revenue),
      pcf_ttm: ratio(basis.cash),
      pev: ratio(basis.equity * 1.4),
      ev_ebit_r: ratio(basis.profit * 1.25),
      ev_ebitda_r: ratio(basis.profit * 1.6),
      ey: round(basis.profit / mc),
      dyr: basis.dividend ? round(basis.dividend / mc, 5) : null,
      ...createHoldings(random, mc, price, shares),
    });
    previousPrice = price;
  }
  adjustPrices(rows, adjustment);
  return rows;
}

function createHoldings(random: () => number, mc: number, price: number, shares: number): Omit<PriceRow, 'day'> {
  const purchase = Math.round(mc * 0.002 * (0.6 + random()));
  const repayment = Math.round(mc * 0.002 * (0.6 + random()));
  const holders = Math.round(28_000 + random() * 600);
  return {
    shn: holders,
    ecmc_psh: Math.round((mc * 0.5) / holders),
    fpa: purchase,
    fra: repayment,
    fnpa: purchase - repayment,
    fb: Math.round(mc * (0.021 + random() * 0.002)),
    ssa: Math.round(mc * 4e-5 * random()),
    sra: Math.round(mc * 4e-5 * random()),
    sb: Math.round(mc * (0.0006 + random() * 0.0001)),
    ha_sh: Math.round(shares * (0.031 + random() * 0.001)),
    ha_shm: Math.round(shares * 0.031 * price),
  };
}

/** Turns the factors collected on the way into prices that end at today's. */
function adjustPrices(rows: PriceRow[], total: number): void {
  for (const row of rows) {
    const factor = Number(row['zov_fc_rights']) / total;
    row['zov_fc_rights'] = round(Number(row['sp']) * factor, 3);
    row['fc_rights'] = row['zov_fc_rights'];
  }
}
