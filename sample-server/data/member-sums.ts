import type { Company } from './companies';
import { getConstituents } from './constituents';
import type { StockIndex } from './indices';
import type { Industry } from './industries';
import { getExchangeRates } from './market-series';
import type { PriceRow } from './PriceRow';
import type { Column, PriceTable } from './PriceTable';
import { getLastRow } from './price-series';
import { round } from './random';

/** Balances, each with the flows that lead to it. */
const AMOUNTS: Record<string, readonly string[]> = {
  mc: [],
  mc_om: [],
  cmc: [],
  ecmc: [],
  ha_shm: ['ha_sh', 'mm_nba'],
  ah_shm: ['ah_sh', 'mm_nba'],
  fb: ['fpa', 'fra', 'fnpa'],
  sb: ['ssa', 'sra', 'snsa'],
};
const MULTIPLES = ['pe_ttm', 'd_pe_ttm', 'pb', 'pb_wo_gw', 'ps_ttm', 'pcf_ttm'];

const getRate = ({ currency }: Company, target: string): number =>
  currency === target ? 1 : (getExchangeRates(currency, target).slice(-1)[0]?.value ?? 1);

/** What the members of an index or industry add up to on the last day, in its currency. */
function sumUp(collection: StockIndex | Industry): Map<string, number> {
  const rows = getConstituents(collection).flatMap((company) => {
    const row = getLastRow(company);
    return row ? [{ row, rate: getRate(company, collection.currency) }] : [];
  });
  const add = (read: (row: PriceRow) => number) => rows.reduce((sum, { row, rate }) => sum + read(row) * rate, 0);
  const amounts = [...Object.keys(AMOUNTS), 'ta'].map((code) => [code, add((row) => Number(row[code] ?? 0))] as const);
  const marketCap = add((row) => Number(row['mc']));
  const worth = (code: string) => add((row) => (row[code] ? Number(row['mc']) / row[code] : 0));
  return new Map([
    ...amounts,
    ...MULTIPLES.map((code) => [code, marketCap / worth(code)] as const),
    ['dyr', add((row) => Number(row['mc']) * (row['dyr'] ?? 0)) / marketCap],
  ]);
}

const scale =
  (column: Column, factor: number, decimals: number): Column =>
  (index) => {
    const value = column(index);
    return value === null ? null : round(value * factor, decimals);
  };

/**
 * The days of an index or industry so that they end with what its members add up to. One that stands for a whole market
 * keeps its size: most companies of the market aren't here.
 */
export function scaleToMembers(collection: StockIndex | Industry, table: PriceTable): PriceTable {
  const sums = sumUp(collection);
  const last = table.length - 1;
  if (last < 0 || !sums.get('mc')) return table;
  const columns = { ...table.columns };
  const scaleCode = (code: string, decimals: number, followers: readonly string[] = []) => {
    const factor = (sums.get(code) ?? 0) / (table.columns[code]?.(last) ?? 0);
    if (!factor || !Number.isFinite(factor)) return;
    for (const name of [code, ...followers]) {
      const column = table.columns[name];
      if (column) columns[name] = scale(column, factor, decimals);
    }
  };
  for (const code of MULTIPLES) scaleCode(code, 4);
  scaleCode('dyr', 5);
  if (collection.stockType === 'index' && collection.simulated) return { ...table, columns };
  for (const [code, flows] of Object.entries(AMOUNTS)) scaleCode(code, 0, flows);
  const getTurnover = (index: number) => table.columns['to_r']?.(index) ?? 0;
  const traded = sums.get('ta') ?? 0;
  columns['ta'] = (index) =>
    index === last ? Math.round(traded) : Math.round((columns['cmc']?.(index) ?? 0) * getTurnover(index));
  columns['to_r'] = (index) => (index === last ? round(traded / (sums.get('cmc') ?? 1), 6) : getTurnover(index));
  return { ...table, columns };
}
