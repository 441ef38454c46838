/*
 * Lays out, area by area, the metric tables offered for industries, as plain data without logic.
 * An area maps to groups, and a group holds its heading, its row type and a `metrics` map from
 * metric code to display settings, often just a label. Groups with an `apiKeyConfig` give one API
 * key per code, such as `cni` or `hsi`, while the closing `o` group has none and takes its metrics
 * from `FOLLOWED_METRICS`. That one object is shared by the `cn`, `hk` and `us` tables, so a
 * change made to it in place shows up in all three.
 */
import type { AreaCode } from '@/constants';

import type { HotMetricsGroupTable } from '../types';
import { FOLLOWED_METRICS } from './sharedHotMetrics';

/**
 * `Record` over `AreaCode` makes the compiler demand a table for each area code. The Roman numeral
 * in `prefix` is typed by hand and not taken from position: the `o` group is Ⅲ. in `cn`, Ⅱ. in
 * `hk` and Ⅰ. in `us`, so a group put before it means renumbering. An API key repeats its place in
 * the table, as in `hk/industry/hot/mm_ah/hsi` for area, group and code. Periods differ by area:
 * Mutual Market counts quarters `q1` to `q4` in `cn`, but days `d1` to `d240` plus `ys` in `hk`.
 * An empty object, as for `mtaslb_fb`, lists a metric without setting a label here.
 */
export const INDUSTRY_HOT_METRICS_GROUPS: Record<AreaCode, HotMetricsGroupTable> = {
  cn: {
    mm_ha: {
      prefix: 'Ⅰ.',
      label: 'Mutual Market',
      rowType: 't',
      apiKeyConfig: {
        cni: 'cn/industry/hot/mm_ha/cni',
        sw: 'cn/industry/hot/mm_ha/sw',
        sw_2021: 'cn/industry/hot/mm_ha/sw_2021',
      },
      metrics: {
        last_data_date: { hideInList: true },
        mm_sha: { label: 'Northbound Shareholdings Amount' },
        mm_sha_mc_r: { label: 'Northbound Shareholdings Amount/Market Cap' },
        mm_sh_nba_q1: { label: 'Northbound Net Buy Amount(1q)' },
        mm_sh_nba_q2: { label: 'Northbound Net Buy Amount(2q)' },
        mm_sh_nba_q3: { label: 'Northbound Net Buy Amount(3q)' },
        mm_sh_nba_q4: { label: 'Northbound Net Buy Amount(4q)' },
        mm_sha_mc_rc_q1: { label: '(Northbound Shareholdings Amount/Market Cap)(1q) change' },
        mm_sha_mc_rc_q2: { label: '(Northbound Shareholdings Amount/Market Cap)(2q) change' },
        mm_sha_mc_rc_q3: { label: '(Northbound Shareholdings Amount/Market Cap)(3q) change' },
        mm_sha_mc_rc_q4: { label: '(Northbound Shareholdings Amount/Market Cap)(4q) change' },
      },
    },
    mtasl: {
      prefix: 'Ⅱ.',
      label: 'margin trading and securities lending',
      rowType: 't',
      apiKeyConfig: {
        cni: 'cn/industry/hot/mtasl/cni',
        sw: 'cn/industry/hot/mtasl/sw',
        sw_2021: 'cn/industry/hot/mtasl/sw_2021',
      },
      metrics: {
        last_data_date: { hideInList: true },
        mtaslb_fb: {},
        mtaslb_sb: {},
        mtaslb: {},
        mtaslb_mc_r: { label: 'Margin Trading and Securities Lending Balance/Market Cap' },
        npa_o_f_d1: { label: 'Net purchase amount of financing (1d)' },
        npa_o_f_d5: { label: 'Net purchase amount of financing (5d)' },
        npa_o_f_d20: { label: 'Net purchase amount of financing (20d)' },
        npa_o_f_d60: { label: 'Net purchase amount of financing (60d)' },
        npa_o_f_d120: { label: 'Net purchase amount of financing (120d)' },
        npa_o_f_d240: { label: 'Net purchase amount of financing (240d)' },
        npa_o_f_ys: { label: 'Net purchase amount of financing from Year Start' },
        fb_mc_rc_d1: { label: '(Financing Balance/Market Cap)(1d) change' },
        fb_mc_rc_d5: { label: '(Financing Balance/Market Cap)(5d) change' },
        fb_mc_rc_d20: { label: '(Financing Balance/Market Cap)(20d) change' },
        fb_mc_rc_d60: { label: '(Financing Balance/Market Cap)(60d) change' },
        fb_mc_rc_d120: { label: '(Financing Balance/Market Cap)(120d) change' },
        fb_mc_rc_d240: { label: '(Financing Balance/Market Cap)(240d) change' },
        fb_mc_rc_ys: { label: '(Financing Balance/Market Cap) from Year Start change' },
      },
    },
    o: {
      prefix: 'Ⅲ.',
      label: 'others',
      rowType: 't',
      metrics: FOLLOWED_METRICS,
    },
  },
  hk: {
    mm_ah: {
      prefix: 'Ⅰ.',
      label: 'Mutual Market',
      rowType: 't',
      apiKeyConfig: {
        hsi: 'hk/industry/hot/mm_ah/hsi',
      },
      metrics: {
        last_data_date: { addParentLabel: true },
        mm_sha: { label: 'Southbound Shareholdings Amount' },
        mm_sha_mc_r: { label: 'Southbound Shareholdings Amount/Market Cap' },
        mm_sh_nba_d1: { label: 'Southbound Net Buy Amount(1d)' },
        mm_sh_nba_d5: { label: 'Southbound Net Buy Amount(5d)' },
        mm_sh_nba_d20: { label: 'Southbound Net Buy Amount(20d)' },
        mm_sh_nba_d60: { label: 'Southbound Net Buy Amount(60d)' },
        mm_sh_nba_d120: { label: 'Southbound Net Buy Amount(120d)' },
        mm_sh_nba_d240: { label: 'Southbound Net Buy Amount(240d)' },
        mm_sh_nba_ys: { label: 'Southbound Net Buy Amount from Year Start' },
        mm_sha_mc_rc_d1: { label: '(Southbound Shareholdings Amount/Market Cap)(1d) change' },
        mm_sha_mc_rc_d5: { label: '(Southbound Shareholdings Amount/Market Cap)(5d) change' },
        mm_sha_mc_rc_d20: { label: '(Southbound Shareholdings Amount/Market Cap)(20d) change' },
        mm_sha_mc_rc_d60: { label: '(Southbound Shareholdings Amount/Market Cap)(60d) change' },
        mm_sha_mc_rc_d120: { label: '(Southbound Shareholdings Amount/Market Cap)(120d) change' },
        mm_sha_mc_rc_d240: { label: '(Southbound Shareholdings Amount/Market Cap)(240d) change' },
        mm_sha_mc_rc_ys: { label: '(Southbound Shareholdings Amount/Market Cap) from Year Start change' },
      },
    },
    o: {
      prefix: 'Ⅱ.',
      label: 'others',
      rowType: 't',
      metrics: FOLLOWED_METRICS,
    },
  },
  us: {
    o: {
      prefix: 'Ⅰ.',
      label: 'others',
      rowType: 't',
      metrics: FOLLOWED_METRICS,
    },
  },
};
