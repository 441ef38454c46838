import type { AreaCode } from '@/constants';

import type { FsConfig } from '../types';

export const CONVERTIBLE_BOND_TOTAL_CONFIG: FsConfig = {
  fake: {
    pm: {
      bp: { label: 'Bond Price', displayType: 'number_small', hasCurrency: true },
      tv: { label: 'Trading Volume', displayType: 'number_medium' },
      cv_d: { label: 'Discount of conversion', displayType: 'number_percentage' },
      cv_v: { label: 'Value of conversion', displayType: 'number_small', hasCurrency: true },
      cv_p: { label: 'Price of conversion', displayType: 'number_small', hasCurrency: true },
      t_c_n: { label: 'Total converted number', displayType: 'number_large' },
      t_c_r: { label: 'Total converted ratio', displayType: 'number_percentage' },
      r_c_a: { label: 'Remained circulation amount', displayType: 'number_large', hasCurrency: true },
      ipoDate: { label: 'IPO Date', displayType: 'date', unsupportHistory: true },
    },
  },
};

export const CONVERTIBLE_BOND_MARKET_CONFIG: Partial<Record<AreaCode, FsConfig>> = {
  cn: {
    fake: { pm: { bp: {}, tv: {}, cv_d: {}, cv_v: {}, cv_p: {}, t_c_n: {}, t_c_r: {}, r_c_a: {}, ipoDate: {} } },
  },
};
