import type { HotMetricsGroup } from '../types';

export const VOLATILITY_METRICS: HotMetricsGroup['metrics'] = {
  last_data_date: { addParentLabel: true },
  v_5d: {},
  v_20d: {},
  v_60d: {},
  v_120d: {},
  v_250d: {},
  td_cr_5d: {},
  td_cr_20d: {},
  td_cr_60d: {},
  td_cr_120d: {},
  td_cr_250d: {},
};

export const TURNOVER_METRICS: HotMetricsGroup['metrics'] = {
  last_data_date: { addParentLabel: true },
  spc: { hideInList: true },
  ta: { hideInList: true },
  tr_d1: {},
  tr_d5: {},
  tr_d10: {},
  tr_d20: {},
  tr_d60: {},
  tr_d120: {},
  tr_d240: {},
};

export const DIVIDEND_YIELD_METRICS: HotMetricsGroup['metrics'] = {
  last_data_date: { addParentLabel: true },
  tpr_fl: {},
  tnp_fl: {},
  tda_fl: {},
};

export const SAME_SHARES_METRICS: HotMetricsGroup['metrics'] = {
  last_data_date: {},
  ss_cdr: {},
  ss_dra_w1: {},
  ss_dra_m1: {},
  ss_dra_m3: {},
  ss_dra_m6: {},
  ss_dra_y1: {},
  ss_dra_y2: {},
  ss_dra_y3: {},
};

export const FOLLOWERS_METRICS: HotMetricsGroup['metrics'] = {
  followedNum: {},
  blackenedNum: {},
};

export const FUND_INFLOW_METRICS: HotMetricsGroup['metrics'] = {
  last_data_date: { addParentLabel: true },
  cpc: { hideInList: true },
  ifet_as: {},
  ifet_sni_ytd: {},
  ifet_sni_w1: {},
  ifet_sni_w2: {},
  ifet_ssni_m1: {},
  ifet_sni_m3: {},
  ifet_sni_m6: {},
  ifet_sni_y1: {},
  ifet_sni_y2: {},
  ifet_sni_fys: {},
};

export const CONSTITUENTS_METRICS: HotMetricsGroup['metrics'] = {
  ic_t10_ws: {},
  ic_num: {},
};

export const FOLLOWED_METRICS: HotMetricsGroup['metrics'] = {
  followedNum: {},
};
