import type { AreaCode } from '@/constants';

import type { HotMetricsGroupTable } from '../types';

export const CONVERTIBLE_BOND_HOT_METRICS_GROUPS: Partial<Record<AreaCode, HotMetricsGroupTable>> = {
  cn: {
    conv: {
      prefix: 'Ⅰ.',
      rowType: 't',
      metrics: {
        cb_cld: {},
        cb_p: {},
        cb_p_cr: {},
        cb_dl: {},
        cb_cd: {},
        cb_cp: {},
        cb_cv: {},
        cb_cnc_m1: {},
        cb_cnc_m3: {},
        cb_cnc_m6: {},
        cb_cnc_y1: {},
        cb_cnc_y2: {},
        cb_cnc_r_m1: {},
        cb_cnc_r_m3: {},
        cb_cnc_r_m6: {},
        cb_cnc_r_y1: {},
        cb_cnc_r_y2: {},
      },
    },
  },
};
