import type { Granularity } from '@/constants';

import type { StatisticsDataType, WeightingType } from './types';

/** The picker entry that groups the statistics of a valuation metric. */
export const VALUATION_FICTIVE_FIELDS: Record<string, { name: string; label: string } | undefined> = {
  pe_ttm: { name: 'pe_ttm_pos_statistics', label: 'PE-TTM statistics' },
  d_pe_ttm: { name: 'd_pe_ttm_pos_statistics', label: 'Deduction of PE-TTM statistics' },
  pb: { name: 'pb_pos_statistics', label: 'PB statistics' },
  pb_wo_gw: { name: 'pb_wo_gw_pos_statistics', label: 'PB without goodwill statistics' },
  ps_ttm: { name: 'ps_ttm_pos_statistics', label: 'PS-TTM statistics' },
  pev: { name: 'pev_pos_statistics', label: 'PEV statistics' },
  dyr: { name: 'dyr_pos', label: 'Dividend Yield Ratio statistics' },
};

export const STATISTICS_GRANULARITIES: readonly Granularity[] = ['y1', 'y3', 'y5', 'y10', 'y20', 'fs'];

/** How the statistics of indices and industries weigh their constituents. */
export const II_WEIGHTING_TYPES: readonly WeightingType[] = ['mcw', 'ew', 'ewpvo', 'avg', 'median'];

export const DEFAULT_STATISTICS_DATA_TYPES: readonly StatisticsDataType[] = [
  'cvpos',
  'q2v',
  'q5v',
  'q8v',
  'minv',
  'maxv',
  'maxpv',
  'avgv',
];

export const NOTIFICATION_STATISTICS_DATA_TYPES: readonly StatisticsDataType[] = ['cvpos', 'q2v', 'q5v', 'q8v'];

export const ALL_STATISTICS_DATA_TYPES: readonly StatisticsDataType[] = [
  'cv',
  'minv',
  'maxv',
  'maxpv',
  'q8v',
  'q5v',
  'q2v',
  'avgv',
  'cvpos',
];

/** A dividend yield is never negative, so it has no greatest positive value of its own. */
export const getMetricsStatistics = (field: string, types: readonly StatisticsDataType[]) =>
  field === 'dyr' ? types.filter((type) => type !== 'maxpv') : types;
