import { memoize, sortBy, sumBy } from 'es-toolkit';

import type { MarketType } from '@/constants';

import { getLastTradingDay, getToday, splitDay } from './calendar';
import type { Company } from './companies';
import { getCompanyTable } from './company-series';
import { getConstituentsOn, getFirstDay, getReviewDays } from './constituent-history';
import { getConstituents } from './constituents';
import { readPoints } from './index-points';
import type { StockIndex } from './indices';
import type { Industry } from './industries';
import { getLastRate } from './market-series';
import type { Column, Columns, PriceTable, TradingDays } from './PriceTable';
import { getTradingDays, keepAll } from './PriceTable';
import { createNoise, round } from './random';
import { getReportDays } from './reports';
import { findLastIndex } from './series';

const MULTIPLES = ['pe_ttm', 'd_pe_ttm', 'pb', 'pb_wo_gw', 'ps_ttm', 'pcf_ttm'];

/** What the connect and borrowing investors do with the shares of a market: balances and flows. */
const INVESTORS: Partial<Record<MarketType, { balances: string[]; flows: string[] }>> = {
  a: {
    balances: ['ha_sh', 'ha_shm', 'fb', 'sb'],
    flows: ['mm_nba', 'fpa', 'fra', 'fnpa', 'ssa', 'sra', 'snsa'],
  },
  h: { balances: ['ah_sh', 'ah_shm'], flows: ['mm_nba'] },
};

interface Member {
  table: PriceTable;
  /** What a unit of its currency is worth in that of the collection. */
  rate: number;
}

/** Adds a value up over the members that are listed on a day, or over those that are traded on it. */
type Add = (read: (columns: Columns, index: number) => number, isFlow?: boolean) => (place: number) => number;

function createSums(collection: StockIndex | Industry, days: TradingDays): Add {
  const getMembers = memoize((companies: Company[]): Member[] =>
    companies.map((company) => ({
      table: getCompanyTable(company),
      rate: getLastRate(company.currency, collection.currency),
    })),
  );
  return (read, isFlow) => (place) => {
    const day = days.getDay(place);
    return sumBy(getMembers(getConstituentsOn(collection, day)), ({ table, rate }) => {
      const index = table.findIndex(day);
      return index < 0 || (isFlow && table.getDay(index) !== day) ? 0 : read(table.columns, index) * rate;
    });
  };
}

/** Finds the last day on which the members changed or reported: what they earn is the same since. */
function createChangeFinder(collection: StockIndex | Industry, days: TradingDays): (place: number) => number {
  const { startDay } = collection;
  const members = [...getConstituentsOn(collection, startDay), ...getConstituents(collection)];
  const changes = [
    ...getReviewDays(startDay),
    ...getReportDays(splitDay(startDay).year, getToday()).map(({ publishDay }) => publishDay),
    ...members.map((company) => company.startDay),
  ].map((day) => ({ day }));
  const sorted = sortBy(changes, ['day']);
  return (place) => Math.max(0, days.findIndex(sorted[findLastIndex(sorted, days.getDay(place))]?.day ?? 0));
}

/** Close points, with dividends and without. */
function createPoints(index: StockIndex, days: TradingDays): Columns {
  const range = createNoise(`ranges ${index._id}`);
  const points = (place: number) => readPoints(index, days.getDay(place));
  const getChange = (place: number) => (place ? points(place) / points(place - 1) - 1 : 0);
  return {
    ...(index.quirk !== 'no-close-point' && {
      cp: (place) => round(points(place), 2),
      cpc: (place) => round(getChange(place), 6),
      cpa: (place) => round(Math.abs(getChange(place)) + range(place) * 0.012),
    }),
    ...(index.hasTotalReturn && { r_cp: (place) => round(readPoints(index, days.getDay(place), true), 2) }),
  };
}

/** An index or industry is worth, earns and trades what its members do together. */
export function createIndexTable(collection: StockIndex | Industry): PriceTable {
  const { areaCode, market } = collection;
  const index = collection.stockType === 'index' ? collection : undefined;
  const { marketScale = 1, simulated } = index ?? {};
  const firstDay = Math.max(getFirstDay(collection), simulated ? getFirstDay(simulated) : 0);
  const days = getTradingDays(firstDay, getLastTradingDay(areaCode), areaCode);
  const add = createSums(collection, days);
  const sum = (code: string, isFlow?: boolean) => {
    const addUp = add((columns, place) => columns[code]?.(place) ?? 0, isFlow);
    return (place: number) => Math.round(marketScale * addUp(place));
  };
  const marketCap = keepAll(sum('mc'));
  const [circulating, traded] = [keepAll(sum('cmc')), keepAll(sum('ta', true))];
  const findChange = createChangeFinder(collection, days);
  /** What the members earn, own or pay out, told by what that is to their market caps. */
  const addBasis = (toBasis: (marketCap: number, ratio: number) => number, code: string) => {
    const addUp = keepAll(add(({ mc, [code]: ratio }, place) => toBasis(mc?.(place) ?? 0, ratio?.(place) ?? 0)));
    return (place: number) => marketScale * addUp(findChange(place));
  };
  const getMultiple = (code: string): Column => {
    const basis = addBasis((worth, multiple) => (multiple ? worth / multiple : 0), code);
    return (place) => round(marketCap(place) / basis(place));
  };
  const dividends = addBasis((worth, ratio) => worth * ratio, 'dyr');
  const { balances = [], flows = [] } = INVESTORS[market] ?? {};
  const toColumns = (codes: string[], create: (code: string) => Column): Columns =>
    Object.fromEntries(codes.map((code) => [code, create(code)]));
  return {
    ...days,
    columns: {
      mc: marketCap,
      cmc: circulating,
      ta: traded,
      to_r: (place) => round(traded(place) / circulating(place), 6),
      ...toColumns(['mc_om', 'ecmc', ...balances], sum),
      ...toColumns(flows, (code) => sum(code, true)),
      ...toColumns(MULTIPLES, getMultiple),
      dyr: (place) => (index?.quirk === 'no-dividend' ? null : round(dividends(place) / marketCap(place), 5) || null),
      ...(index && createPoints(simulated ?? index, days)),
    },
  };
}
