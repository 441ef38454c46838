import { memoize } from 'es-toolkit';

import { HOT_METRICS_NAMES_RANK_CONFIG } from '@/constants';

import type { Fund } from './funds';
import { funds } from './funds';
import { getHotMetrics } from './hot-metrics';
import type { AnySecurity } from './securities';

const GROUP = 'fp';
const isNumber = (value: unknown): value is number => typeof value === 'number';

/** Where its returns place a fund among those of its kind, 0 the first and 1 the last, and how many these are. */
export const getFundPlaces = memoize((fund: AnySecurity): Record<string, number> => {
  const own = getHotMetrics(fund, GROUP);
  const peers = funds.filter(
    ({ secondLevel, delistedDay }) => secondLevel === (fund as Fund).secondLevel && !delistedDay,
  );
  const places = Object.entries(HOT_METRICS_NAMES_RANK_CONFIG).flatMap(([code, { countKey, rankPosKey }]) => {
    const value = own[code];
    if (!isNumber(value)) return [];
    const values = peers.map((peer) => getHotMetrics(peer, GROUP)[code]).filter(isNumber);
    const better = values.filter((other) => other > value).length;
    return [
      [countKey, values.length],
      [rankPosKey, better / Math.max(values.length - 1, 1)],
    ];
  });
  return Object.fromEntries(places) as Record<string, number>;
});
