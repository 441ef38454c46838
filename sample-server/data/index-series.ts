import { getLastTradingDay, isWeekday } from './calendar';
import { createFlows, getTurnover } from './flows';
import type { StockIndex } from './indices';
import type { Industry } from './industries';
import type { PriceRow } from './PriceRow';
import { createRandom, nextGaussian, round } from './random';

const BASE_POINT = 1000;
const TRADING_DAYS = 250;

/** Ratios are those weighted by market cap; `weigh` gives the others. */
export function createIndexSeries(security: StockIndex | Industry): PriceRow[] {
  const random = createRandom(`prices ${security._id}`);
  const isIndex = security.stockType === 'index';
  const quirk = isIndex ? security.quirk : undefined;
  const hasClosePoint = isIndex && quirk !== 'no-close-point';
  const hasTotalReturn = isIndex && security.hasTotalReturn;
  const meanPayout = quirk === 'no-dividend' ? 0 : 0.25 + random() * 0.2;
  const meanMultiple = 10 + random() * 25;
  const growth = 0.04 + random() * 0.08;
  const meanReturn = 0.07 + random() * 0.09;
  const meanMargin = 0.05 + random() * 0.12;
  const stocks = isIndex ? security.maxStocksNum : 40;
  const phase = random() * 6;
  const addFlows = createFlows(random, security.market);
  let multiple = meanMultiple * (0.7 + random() * 0.6);
  let profit = stocks * 8e8 * (0.5 + random());
  let previous = 0;
  let [point, totalReturn] = [BASE_POINT, BASE_POINT];
  const rows: PriceRow[] = [];
  const last = getLastTradingDay(security.areaCode);
  for (let day = security.startDay; day <= last; day++) {
    if (!isWeekday(day)) continue;
    profit *= 1 + growth / TRADING_DAYS;
    // Good and bad years follow one another.
    const wave = (years: number) => 1 + 0.14 * Math.sin((day / 365.25 / years) * 2 * Math.PI + phase);
    const [payout, returnOnEquity, margin] = [meanPayout * wave(3.7), meanReturn * wave(7), meanMargin * wave(5)];
    multiple *= Math.exp(nextGaussian(random) * 0.012 - Math.log(multiple / meanMultiple) * 0.0025);
    const mc = Math.round(profit * multiple);
    const change = previous ? mc / previous - 1 : 0;
    const dyr = payout / multiple;
    point *= 1 + change;
    totalReturn *= 1 + change + (previous ? dyr / TRADING_DAYS : 0);
    const equity = profit / returnOnEquity;
    const circulating = Math.round(mc * 0.78);
    const turnover = getTurnover(random, 0.008);
    const row: PriceRow = {
      day,
      mc,
      mc_om: Math.round(mc * 0.94),
      cmc: circulating,
      ecmc: Math.round(mc * 0.46),
      pe_ttm: round(multiple),
      d_pe_ttm: round(multiple * 1.08),
      pb: round(mc / equity),
      pb_wo_gw: round(mc / (equity * 0.95)),
      ps_ttm: round(multiple * margin),
      pcf_ttm: round(multiple * 0.8),
      dyr: payout ? round(dyr, 5) : null,
      to_r: turnover,
      ta: Math.round(circulating * turnover),
    };
    if (hasClosePoint) {
      row['cp'] = round(point, 2);
      row['cpc'] = round(change, 6);
      row['cpa'] = round(Math.abs(change) + random() * 0.012);
    }
    if (hasTotalReturn) row['r_cp'] = round(totalReturn, 2);
    addFlows(row, { marketCap: mc, price: point / 100 });
    rows.push(row);
    previous = mc;
  }
  return rows;
}
