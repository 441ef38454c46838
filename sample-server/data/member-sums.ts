import { once } from 'es-toolkit';

import type { Company } from './companies';
import { getConstituents } from './constituents';
import type { StockIndex } from './indices';
import type { Industry } from './industries';
import { getExchangeRates } from './market-series';
import type { PriceRow } from './PriceRow';
import type { Columns, PriceTable } from './PriceTable';
import { scaleToEnd } from './PriceTable';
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

type ReadLastDay = (company: Company) => PriceRow | undefined;

const getRate = ({ currency }: Company, target: string): number =>
  currency === target ? 1 : (getExchangeRates(currency, target).slice(-1)[0]?.value ?? 1);

/** What the members of an index or industry add up to on the last day, in its currency. */
function sumUp(collection: StockIndex | Industry, readLastDay: ReadLastDay): Map<string, number> {
  const rows = getConstituents(collection).flatMap((company) => {
    const row = readLastDay(company);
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

/**
 * The days of an index or industry so that they end with what its members add up to. One that stands for a whole market
 * keeps its size: most companies of the market aren't here.
 */
export function scaleToMembers(
  collection: StockIndex | Industry,
  table: PriceTable,
  readLastDay: ReadLastDay,
): PriceTable {
  const last = table.length - 1;
  if (last < 0 || !getConstituents(collection).length) return table;
  const getSums = once(() => sumUp(collection, readLastDay));
  const getSum = (code: string) => () => getSums().get(code) ?? 0;
  const isWholeMarket = collection.stockType === 'index' && collection.simulated;
  const columns = Object.assign(
    { ...table.columns },
    ...MULTIPLES.map((code) => scaleToEnd(table, code, getSum(code), { decimals: 4 })),
    scaleToEnd(table, 'dyr', getSum('dyr'), { decimals: 5 }),
    ...Object.entries(isWholeMarket ? {} : AMOUNTS).map(([code, followers]) =>
      scaleToEnd(table, code, getSum(code), { followers }),
    ),
  ) as Columns;
  if (isWholeMarket) return { ...table, columns };
  const getTurnover = (index: number) => table.columns['to_r']?.(index) ?? 0;
  const getTraded = getSum('ta');
  columns['ta'] = (index) =>
    index === last ? Math.round(getTraded()) : Math.round((columns['cmc']?.(index) ?? 0) * getTurnover(index));
  columns['to_r'] = (index) =>
    index === last ? round(getTraded() / (getSums().get('cmc') ?? 1), 6) : getTurnover(index);
  return { ...table, columns };
}
