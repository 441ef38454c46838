import type { AreaCode, FsTableType } from '@/constants';
import { FS_FORMULA_ITEMS_CONFIG } from '@/fs/trees';
import { mapNestedConfig } from '@/utils/mapNestedConfig';

import { fillPinyin } from './fillPinyin';
import './metricsTexts';
import { orderTables } from './orderTables';
import type { FsConfig, FsConfigFamily, FsConfigTable, MetricsDefinition } from './types';

interface BuildOptions {
  isIncluded: (definition: MetricsDefinition, field: string, table: string) => boolean;
  /** Adds the statistics of the valuation metrics to a price table. */
  expand: (table: FsConfigTable) => FsConfigTable;
  fillLabels: (table: FsConfigTable) => void;
  /** Tables that every family shares. */
  sharedTables?: FsConfigFamily;
}

/** The frame that the catalogues of companies, indices and industries share. */
export function buildFsConfig(
  areaCode: AreaCode,
  { isIncluded, expand, fillLabels, sharedTables }: BuildOptions,
): FsConfig {
  const config: FsConfig = mapNestedConfig(FS_FORMULA_ITEMS_CONFIG[areaCode] ?? {}, isIncluded);
  for (const [type, family] of Object.entries(config) as [FsTableType, FsConfigFamily][]) {
    const pm = expand(family.pm ?? {});
    fillLabels(pm);
    config[type] = orderTables({ ...family, ...sharedTables, pm });
  }
  fillPinyin(config);
  return config;
}
