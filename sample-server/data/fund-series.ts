import { getLastTradingDay, getWeekdayNumber } from './calendar';
import { createMargin } from './flows';
import type { Fund } from './funds';
import { isListed } from './funds';
import type { Columns, PriceTable, TradingDays } from './PriceTable';
import { getTradingDays, keepAll, keepLast } from './PriceTable';
import { createGaussian, createNoise, createRandom, createWander, round } from './random';

type Read = (index: number) => number;

/** What one unit of the first day would be worth with everything reinvested: its index with a small error, or a way of its own. */
function createGrowth(fund: Fund, days: TradingDays, index: PriceTable | undefined): Read {
  // Classes of one fund own the same.
  const wander = createWander(`prices ${fund.family ?? fund._id}`);
  const points = index && (index.columns['r_cp'] ?? index.columns['cp'] ?? index.columns['ip'] ?? index.columns['mc']);
  const risk = fund.secondLevel === 'bond' ? 0.002 : 0.01;
  const grow = (place: number) => {
    if (!index || !points) return Math.exp(wander(getWeekdayNumber(days.getDay(place))) * risk + place * 2e-4);
    // The index may be younger than its fund.
    const point = points(Math.max(0, index.findIndex(days.getDay(place))));
    return Number(point) * Math.exp(wander(place) * 2e-4 - place * 2e-5);
  };
  const first = grow(0);
  return (place) => grow(place) / first;
}

interface Payout {
  /** The first trading day after it. */
  index: number;
  /** What is left of one unit's worth since the first day, and how many units it has become. */
  kept: number;
  units: number;
  /** In cash since the first day. */
  paid: number;
}

/** Dividends and splits, oldest first. */
function getPayouts({ dividends, splits }: Fund, days: TradingDays, grown: Read): Payout[] {
  const events = [
    ...dividends.map(({ exDay, amount }) => ({ day: exDay, amount, ratio: 1 })),
    ...splits.map(({ day, ratio }) => ({ day, amount: 0, ratio })),
  ].sort((a, b) => a.day - b.day);
  let [kept, units, paid] = [1, 1, 0];
  return events.map(({ day, amount, ratio }) => {
    const index = days.findIndex(day - 1) + 1;
    kept *= (1 - amount / (grown(index) * kept)) / ratio;
    units *= ratio;
    paid += amount;
    return { index, kept, units, paid };
  });
}

const NOTHING_PAID: Payout = { index: 0, kept: 1, units: 1, paid: 0 };

const QUIET_DAYS = 0.4;

/** Units that exist; on some days nobody subscribes or redeems. */
function createShares({ _id }: Fund, getUnits: Read): Read {
  const random = createRandom(`shares ${_id}`);
  // Most are small, a few have nearly all the money.
  const first = 5e7 + random() ** 16 * 2e10;
  const [wander, noise] = [createWander(`shares ${_id}`), createNoise(`quiet days ${_id}`)];
  const findTrade = (index: number): number => (index > 0 && noise(index) < QUIET_DAYS ? findTrade(index - 1) : index);
  return keepLast(
    (index) => Math.round((first * Math.exp(wander(findTrade(index)) * 0.008)) / 1e4) * 1e4 * getUnits(index),
  );
}

/** What buyers pay above the net value; a day's mood fades within a week. */
function createPremium({ _id }: Fund): Read {
  const gaussian = createGaussian(`premium ${_id}`);
  return (index) => [1, 0.6, 0.36, 0.2].reduce((sum, part, past) => sum + gaussian(index - past) * part * 0.0015, 0);
}

export function createFundTable(fund: Fund, index?: PriceTable): PriceTable {
  const days = getTradingDays(fund.startDay, fund.delistedDay ?? getLastTradingDay(fund.areaCode), fund.areaCode);
  const grown = createGrowth(fund, days, index);
  const payouts = getPayouts(fund, days, grown);
  const getPayout = (place: number) => payouts.findLast((payout) => payout.index <= place) ?? NOTHING_PAID;
  const { kept } = getPayout(days.length - 1);
  const netValue = keepLast((place) => round(grown(place) * getPayout(place).kept));
  const shares = createShares(fund, (place) => getPayout(place).units);
  const scale = keepLast((place) => Math.round(shares(place) * netValue(place)));
  const getInflow = (place: number) => {
    if (!place) return 0;
    const units = getPayout(place).units / getPayout(place - 1).units;
    return Math.round((shares(place) - shares(place - 1) * units) * netValue(place));
  };

  const premium = createPremium(fund);
  const price = keepLast((place) => round(netValue(place) * (1 + premium(place)), 3));
  const trade = createGaussian(`trade ${fund._id}`);
  const volume = keepLast((place) => Math.round(shares(place) * 0.03 * Math.exp(trade(place) * 0.5)));
  const hasNetValue = fund.quirk !== 'no-net-value';
  const netValues: Columns = {
    nv: netValue,
    tnv: (place) => round(netValue(place) + getPayout(place).paid),
    zov_nv_fc: (place) => round(grown(place) * kept, 5),
    shares,
    as: scale,
  };
  const trades: Columns = {
    fp: price,
    fpc: (place) => {
      if (!place) return 0;
      const left = getPayout(place).kept / getPayout(place - 1).kept;
      return round(price(place) / (price(place - 1) * left) - 1);
    },
    et_v: volume,
    et_a: (place) => Math.round(volume(place) * price(place)),
    et_shares: shares,
    et_as: scale,
    et_snif: keepAll(getInflow),
    ...(hasNetValue && { p_nv_pr: (place) => round(price(place) / netValue(place) - 1, 5) }),
    ...(fund.flags.includes('etfFundFlag') && createMargin(String(fund._id), scale)),
  };
  return { ...days, columns: { ...(hasNetValue && netValues), ...(isListed(fund) && trades) } };
}
