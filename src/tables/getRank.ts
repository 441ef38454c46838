/*
 * Turns the relative rank and the peer count in a row of hot metrics into a place counted from
 * one, with label keys for the peer group. The configuration names the two row fields for each
 * ranked metric; isRankedMetric tests only for that entry, while getRank also needs the values.
 */
import { HOT_METRICS_NAMES_RANK_CONFIG, STOCK_TYPE } from '@/constants';
import { FUND_SECOND_LEVEL_LABELS, STOCK_TYPE_LABELS } from '@/i18n/labels/securities';
import { I18nMarker } from '@/i18n/translate';

import type { HotMetricsRow } from './HotMetricsRow';
import type { TableStock } from './TableStock';

interface RankKeys {
  countKey: string;
  rankPosKey: string;
}

interface Rank {
  position: number;
  count: number;
  /** Message keys that together name the peer group. */
  scopeLabels: (string | undefined)[];
}

const RANK_KEYS: Partial<Record<string, RankKeys>> = HOT_METRICS_NAMES_RANK_CONFIG;

export const isRankedMetric = (name: string): boolean => Boolean(RANK_KEYS[name]);

function getScopeLabels({ stockType, fundSecondLevel, fundManagerSecondLevel }: TableStock): (string | undefined)[] {
  const rank = I18nMarker('rank');
  if (stockType === STOCK_TYPE.FUND_COLLECTION) return [rank];
  const level = stockType === STOCK_TYPE.FUND ? fundSecondLevel : fundManagerSecondLevel;
  return [...(level ? [FUND_SECOND_LEVEL_LABELS[level]] : []), STOCK_TYPE_LABELS[stockType], rank];
}

/** The place among its peers that a metric gives a security; nothing where the server ranks none. */
export function getRank(name: string, row: HotMetricsRow, stock: TableStock): Rank | undefined {
  const keys = RANK_KEYS[name];
  // A metric value of 0 counts as absent too and gets no rank.
  if (!keys || !row[name]) return undefined;
  const count = row[keys.countKey] as number | undefined;
  const relative = row[keys.rankPosKey] as number | null | undefined;
  // A relative rank of 0 is valid, hence the null check.
  if (!count || relative == null) return undefined;
  // With a count of 101, 0.25 gives 0.25 * 100 + 1 = 26; 0 gives 1 and 1 gives 101.
  return { position: Math.round(relative * (count - 1) + 1), count, scopeLabels: getScopeLabels(stock) };
}
