import { memoize, sortBy } from 'es-toolkit';

import type { MarketType } from '@/constants';

import { getLastTradingDay, getToday, splitDay } from './calendar';
import type { Company } from './companies';
import { companies } from './companies';
import { getCompanyTable } from './company-series';
import { getConstituentsOn, getFirstDay, getReviewDays } from './constituent-history';
import { getConstituents } from './constituents';
import { readPoints } from './index-points';
import type { StockIndex } from './indices';
import type { Industry } from './industries';
import { getLastRate } from './market-series';
import type { Column, Columns, PriceTable, TradingDays } from './PriceTable';
import { getTradingDays, keepAll, keepRuns } from './PriceTable';
import { createNoise, round } from './random';
import { getReportDays } from './reports';
import { createFinder } from './series';

const MULTIPLES = ['pe_ttm', 'd_pe_ttm', 'pb', 'pb_wo_gw', 'ps_ttm', 'pcf_ttm'];

/** What the connect and borrowing investors do with the shares of a market: balances and flows. */
const INVESTORS: Partial<Record<MarketType, { balances: string[]; flows: string[] }>> = {
  a: {
    balances: ['ha_sh', 'ha_shm', 'fb', 'sb'],
    flows: ['mm_nba', 'fpa', 'fra', 'fnpa', 'ssa', 'sra', 'snsa'],
  },
  h: { balances: ['ah_sh', 'ah_shm'], flows: ['mm_nba'] },
};

type Read = (columns: Columns, index: number) => number;

/** Many collections are asked for the same days: what each company has on one stands side by side for all of them. */
interface SharedValues {
  read: Read;
  byDay: Float64Array[];
}

const shareDays = (read: Read): SharedValues => ({ read, byDay: [] });

const MARKET_CAPS = shareDays(({ mc }, index) => mc?.(index) ?? 0);

/** What a company earns, owns or pays out, told by what that is to its market cap. */
const getBases = memoize((code: string) =>
  shareDays(({ mc, [code]: getRatio }, index) => {
    const [worth, ratio] = [mc?.(index) ?? 0, getRatio?.(index) ?? 0];
    return code === 'dyr' ? worth * ratio : ratio && worth / ratio;
  }),
);

const places = new Map(companies.map((company, place) => [company, place]));

/** Adds up what the members have, in the currency of the collection. */
function createSums(collection: StockIndex | Industry, days: TradingDays) {
  const getMembers = memoize((members: Company[]) =>
    members.map((company) => ({
      table: getCompanyTable(company),
      place: places.get(company) ?? 0,
      rate: getLastRate(company.currency, collection.currency),
    })),
  );
  const getMembersOn = (index: number) => getMembers(getConstituentsOn(collection, days.getDay(index)));

  const addShared = ({ read, byDay }: SharedValues) =>
    keepAll((index) => {
      const day = days.getDay(index);
      const values = (byDay[day] ??= new Float64Array(companies.length).fill(NaN));
      let sum = 0;
      for (const { table, place, rate } of getMembersOn(index)) {
        if (Number.isNaN(values[place])) {
          const last = table.findIndex(day);
          values[place] = last < 0 ? 0 : read(table.columns, last);
        }
        sum += (values[place] as number) * rate;
      }
      return sum;
    });

  /** A flow is nothing on a day without trade. */
  const add = (code: string, isFlow = false) =>
    keepRuns((first, end) => {
      const sums = new Float64Array(end - first);
      for (let start = first, next = first; start < end; start = next) {
        const members = getMembersOn(start);
        while (next < end && getMembersOn(next) === members) next++;
        // Each company's days lie side by side in memory.
        for (const { table, rate } of members) {
          const column = table.columns[code];
          for (let index = start; column && index < next; index++) {
            const day = days.getDay(index);
            const last = table.findIndex(day);
            if (last >= 0 && !(isFlow && table.getDay(last) !== day))
              sums[index - first]! += Number(column(last)) * rate;
          }
        }
      }
      return sums;
    });
  return { add, addShared };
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
  const findChange = createFinder(sorted);
  return (place) => Math.max(0, days.findIndex(sorted[findChange(days.getDay(place))]?.day ?? 0));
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
  const { add, addShared } = createSums(collection, days);
  const scale = (sum: (place: number) => number) => (place: number) => Math.round(marketScale * sum(place));
  const [addBalance, addFlow] = [(code: string) => scale(add(code)), (code: string) => scale(add(code, true))];
  const [marketCap, circulating, traded] = [scale(addShared(MARKET_CAPS)), addBalance('cmc'), addFlow('ta')];
  const findChange = createChangeFinder(collection, days);
  const addBasis = (code: string) => {
    const sum = addShared(getBases(code));
    return (place: number) => marketScale * sum(findChange(place));
  };
  const getMultiple = (code: string): Column => {
    const basis = addBasis(code);
    return (place) => round(marketCap(place) / basis(place));
  };
  const dividends = addBasis('dyr');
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
      ...toColumns(['mc_om', 'ecmc', ...balances], addBalance),
      ...toColumns(flows, addFlow),
      ...toColumns(MULTIPLES, getMultiple),
      dyr: (place) => (index?.quirk === 'no-dividend' ? null : round(dividends(place) / marketCap(place), 5) || null),
      ...(index && createPoints(simulated ?? index, days)),
    },
  };
}
