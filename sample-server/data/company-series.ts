import type { Day } from './calendar';
import { getLastTradingDay, getLastWeekday, isWeekday, splitDay } from './calendar';
import { getCapitalHistory } from './capital-history';
import type { Company } from './companies';
import { createFlows } from './flows';
import type { PriceRow } from './PriceRow';
import { createRandom, nextGaussian, round } from './random';
import type { QuarterReport } from './reports';
import { getReports, getTrailing } from './reports';
import { getShareholderNumbers } from './shareholder-numbers';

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

/** Reads the newest entry up to a day; the days come in ascending order. */
function createPointer<T>(list: T[], getDay: (item: T) => Day): (day: Day) => { item: T | undefined; isNew: boolean } {
  let index = -1;
  return (day) => {
    const start = index;
    for (let next = list[index + 1]; next !== undefined && getDay(next) <= day; next = list[index + 1]) index++;
    return { item: list[index], isNew: index > start };
  };
}

export function createCompanySeries(company: Company): PriceRow[] {
  if (company.quirk === 'no-data') return [];
  const random = createRandom(`prices ${company._id}`);
  const reports = getReports(company);
  const { states, dividends } = getCapitalHistory(company);
  const newest = getLastTradingDay(company.areaCode);
  const last = getLastWeekday(company.delistedDay ?? newest - (company.isSuspended ? 30 : 0));
  const idleDay = getLastWeekday(last - 12);
  const spikeYear = company.quirk === 'spike' ? splitDay(last).year - 4 : undefined;
  const getReport = createPointer([...reports.entries()], ([, { publishDay }]) => publishDay);
  const getCapital = createPointer(states, ({ day }) => day);
  const getDividend = createPointer(
    dividends.filter(({ exDay }) => exDay),
    ({ exDay }) => exDay as Day,
  );
  const getHolders = createPointer(getShareholderNumbers(company), ({ day }) => day);
  const addFlows = createFlows(random, company.market);
  let basis = getFundamentals(reports, 0);
  let multiple = 22;
  /** What one share of the first day has become, with all that was paid on it. */
  let adjustment = 1;
  let previous = 0;
  const rows: PriceRow[] = [];
  for (let day = company.startDay; day <= last; day++) {
    if (!isWeekday(day)) continue;
    const report = getReport(day);
    if (report.isNew && report.item) basis = getFundamentals(reports, report.item[0]);
    const capital = getCapital(day);
    const shares = capital.item?.total ?? 0;
    const dividend = getDividend(day);
    // The price before today's trade: without what left the company, shared among more shares.
    let reference = previous;
    if (previous && dividend.isNew && dividend.item) {
      const { perShare, transferRatio } = dividend.item;
      reference = (previous - perShare) / (1 + transferRatio);
      adjustment *= previous / reference;
      multiple *= (previous - perShare) / previous;
    }
    // New shareholders pay for what they get.
    if (capital.isNew && capital.item && capital.item.kind !== 'transfer') {
      multiple *= shares / (shares - capital.item.added || shares);
    }
    multiple *= Math.exp(nextGaussian(random) * 0.018 - Math.log(multiple / 24) * 0.002);
    const worth = Math.max(basis.profit, basis.equity * 0.03);
    const price = round((worth * multiple) / shares, 2) || 0.01;
    const isSpike = splitDay(day).year === spikeYear;
    const mc = Math.round(price * shares);
    const circulating = capital.item?.outstanding ?? shares;
    const turnover = Math.exp(nextGaussian(random) * 0.5) * 0.009;
    // One day without any trade.
    const volume =
      company.isEventful && company.market === 'h' && day === idleDay ? 0 : Math.round(circulating * turnover);
    const holders = getHolders(day).item?.total ?? null;
    const ecmc = Math.round(price * circulating * 0.7);
    const ratio = (value: number) => (value ? round(mc / value) : null);
    const row: PriceRow = {
      day,
      sp: price,
      spc: reference ? round(price / reference - 1) : 0,
      spa: round(0.01 + random() * 0.03),
      tv: volume,
      ta: Math.round(volume * price),
      to_r: round(turnover),
      bc_rights: round(price * adjustment, 2),
      zov_fc_rights: adjustment,
      mc,
      mc_om: mc,
      cmc: Math.round(price * circulating),
      ecmc,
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
      shn: holders,
      ecmc_psh: holders && Math.round(ecmc / holders),
    };
    addFlows(row, { marketCap: mc, price });
    rows.push(row);
    previous = price;
  }
  adjustPrices(rows, adjustment);
  return rows;
}

/** Turns the factors collected on the way into prices that end at today's. */
function adjustPrices(rows: PriceRow[], total: number): void {
  for (const row of rows) {
    const factor = Number(row['zov_fc_rights']) / total;
    row['zov_fc_rights'] = round(Number(row['sp']) * factor, 3);
    row['fc_rights'] = row['zov_fc_rights'];
  }
}
