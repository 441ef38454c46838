import type { AreaCode } from '@/constants';

import { BOND_INDEX_HOT_METRICS_GROUPS } from './data/BOND_INDEX_HOT_METRICS_GROUPS';
import { COMPANY_HOT_METRICS_GROUPS } from './data/COMPANY_HOT_METRICS_GROUPS';
import { CONVERTIBLE_BOND_HOT_METRICS_GROUPS } from './data/CONVERTIBLE_BOND_HOT_METRICS_GROUPS';
import { FUND_HOT_METRICS_GROUPS } from './data/FUND_HOT_METRICS_GROUPS';
import { INDEX_HOT_METRICS_GROUPS } from './data/INDEX_HOT_METRICS_GROUPS';
import { INDUSTRY_HOT_METRICS_GROUPS } from './data/INDUSTRY_HOT_METRICS_GROUPS';
import type { HotMetricsGroupTable } from './types';

export const HOT_METRICS_CONFIG = {
  company: COMPANY_HOT_METRICS_GROUPS,
  index: INDEX_HOT_METRICS_GROUPS,
  industry: INDUSTRY_HOT_METRICS_GROUPS,
  fund: FUND_HOT_METRICS_GROUPS,
  convertible_bond: CONVERTIBLE_BOND_HOT_METRICS_GROUPS,
  bond_index: BOND_INDEX_HOT_METRICS_GROUPS,
} satisfies Record<string, Partial<Record<AreaCode, HotMetricsGroupTable>>>;
