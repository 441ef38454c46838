import { HOT_METRICS_NAMES_RANK_CONFIG } from '@/constants';

import type { Fund } from './funds';
import { funds } from './funds';
import type { RankedMetrics } from './RankedMetrics';

/** The returns of all funds of a kind by metric, the best first. */
const ranked = new Map<string, number[]>();

function getRanked(fund: Fund, name: string, getReturns: (fund: Fund) => RankedMetrics): number[] {
  const key = `${fund.secondLevel} ${name}`;
  const known =
    ranked.get(key) ??
    funds
      .filter(({ secondLevel, delistedDay }) => secondLevel === fund.secondLevel && !delistedDay)
      .flatMap((other) => {
        const value = getReturns(other)[name];
        return typeof value === 'number' ? value : [];
      })
      .sort((a, b) => b - a);
  ranked.set(key, known);
  return known;
}

/** The places of a fund's returns among those of its kind, from 0 for the best to 1; none for one that was wound up. */
export function rankReturns(fund: Fund, getReturns: (fund: Fund) => RankedMetrics): RankedMetrics {
  if (fund.delistedDay) return {};
  const returns = getReturns(fund);
  const ranks = Object.entries(HOT_METRICS_NAMES_RANK_CONFIG).flatMap(([name, { countKey, rankPosKey }]) => {
    const value = returns[name];
    if (typeof value !== 'number') return [];
    const values = getRanked(fund, name, getReturns);
    return [
      [countKey, values.length],
      [rankPosKey, values.length > 1 ? values.indexOf(value) / (values.length - 1) : 0],
    ];
  });
  return { last_data_date: returns['last_data_date'] ?? null, ...Object.fromEntries(ranks) };
}
