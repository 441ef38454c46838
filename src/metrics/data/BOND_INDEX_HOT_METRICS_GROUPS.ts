import type { AreaCode } from '@/constants';

import type { HotMetricsGroupTable } from '../types';

export const BOND_INDEX_HOT_METRICS_GROUPS: Partial<Record<AreaCode, HotMetricsGroupTable>> = {
  cn: {
    bi_info: {
      prefix: 'Ⅰ.',
      rowType: 't',
      metrics: {
        last_data_date: {},
        bii_btmc: {},
        bii_btc_v: {},
        bii_btc_pr: {},
      },
    },
    cp: {
      prefix: 'Ⅱ.',
      label: 'close point yield',
      rowType: 't',
      metrics: {
        last_data_date: { addParentLabel: true },
        cpc: {},
        cpc_fys: {},
        cpc_m1: {},
        cpc_m3: {},
        cpc_m6: {},
        cpc_y1: {},
        cp_cac_y2: {},
        cp_cac_y3: {},
        cp_cac_y5: {},
        cp_cac_y10: {},
        cp_cuc_y2: {},
        cp_cuc_y3: {},
        cp_cuc_y5: {},
        cp_cuc_y10: {},
        cp_cac_fs: {},
      },
    },
  },
};
