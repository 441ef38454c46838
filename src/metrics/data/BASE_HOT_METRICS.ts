import type { HotMetricsDefinition } from '../types';

/** What a hot metric is, wherever it is shown; without a label here, every group that lists it gives one. */
export const BASE_HOT_METRICS: Record<string, HotMetricsDefinition> = {
  // Data dates and daily figures
  last_data_date: { label: 'data date', displayType: 'date' },
  start_date: { label: 'data start date', displayType: 'date' },
  spc: { label: 'Stock Price Change', displayType: 'number_percentage', colorSettings: {} },
  ta: { label: 'Trading Amount', displayType: 'number_large', hasCurrency: true },

  // Holdings
  mm_sh: { displayType: 'number_large' },
  mm_sha: { displayType: 'number_large', hasCurrency: true },
  mm_sh_cap_r: { displayType: 'number_percentage', colorSettings: { lower: 0.05, upper: 0.2 } },
  mm_sha_mc_r: {
    label: 'Shareholdings Amount/Market Cap',
    displayType: 'number_percentage',
    colorSettings: { lower: 0.02, upper: 0.1 },
    days: 1,
  },

  // Holding change to trading volume
  mm_shc_v_r: { label: 'Shareholdings Change/Volume', displayType: 'number_percentage', colorSettings: {}, days: 1 },
  mm_shc_v_r_d5: { displayType: 'number_percentage', colorSettings: {}, days: 5 },
  mm_shc_v_r_d20: { displayType: 'number_percentage', colorSettings: {}, days: 20 },
  mm_shc_v_r_d60: { displayType: 'number_percentage', colorSettings: {}, days: 60 },
  mm_shc_v_r_d120: { displayType: 'number_percentage', colorSettings: {}, days: 120 },
  mm_shc_v_r_d240: { displayType: 'number_percentage', colorSettings: {}, days: 240 },

  // Change of holdings to share capital
  mm_sh_cap_rc_d1: { displayType: 'number_percentage', colorSettings: {}, days: 1 },
  mm_sh_cap_rc_d5: { displayType: 'number_percentage', colorSettings: {}, days: 5 },
  mm_sh_cap_rc_d20: { displayType: 'number_percentage', colorSettings: {}, days: 20 },
  mm_sh_cap_rc_d60: { displayType: 'number_percentage', colorSettings: {}, days: 60 },
  mm_sh_cap_rc_d120: { displayType: 'number_percentage', colorSettings: {}, days: 120 },
  mm_sh_cap_rc_d240: { displayType: 'number_percentage', colorSettings: {}, days: 240 },
  mm_sh_cap_rc_q1: { displayType: 'number_percentage', colorSettings: {}, quarters: 1 },
  mm_sh_cap_rc_q2: { displayType: 'number_percentage', colorSettings: {}, quarters: 2 },
  mm_sh_cap_rc_q3: { displayType: 'number_percentage', colorSettings: {}, quarters: 3 },
  mm_sh_cap_rc_q4: { displayType: 'number_percentage', colorSettings: {}, quarters: 4 },

  // Change of holding amount to market cap
  mm_sha_mc_rc_d1: { displayType: 'number_percentage', colorSettings: {}, days: 1 },
  mm_sha_mc_rc_d5: { displayType: 'number_percentage', colorSettings: {}, days: 5 },
  mm_sha_mc_rc_d20: { displayType: 'number_percentage', colorSettings: {}, days: 20 },
  mm_sha_mc_rc_d60: { displayType: 'number_percentage', colorSettings: {}, days: 60 },
  mm_sha_mc_rc_d120: { displayType: 'number_percentage', colorSettings: {}, days: 120 },
  mm_sha_mc_rc_d240: { displayType: 'number_percentage', colorSettings: {}, days: 240 },
  mm_sha_mc_rc_ys: { displayType: 'number_percentage', colorSettings: {} },
  mm_sha_mc_rc_q1: { displayType: 'number_percentage', colorSettings: {}, quarters: 1 },
  mm_sha_mc_rc_q2: { displayType: 'number_percentage', colorSettings: {}, quarters: 2 },
  mm_sha_mc_rc_q3: { displayType: 'number_percentage', colorSettings: {}, quarters: 3 },
  mm_sha_mc_rc_q4: { displayType: 'number_percentage', colorSettings: {}, quarters: 4 },

  // Net buy amount
  mm_sh_nba_d1: { displayType: 'number_large', hasCurrency: true, colorSettings: {}, days: 1 },
  mm_sh_nba_d5: { displayType: 'number_large', hasCurrency: true, colorSettings: {}, days: 5 },
  mm_sh_nba_d20: { displayType: 'number_large', hasCurrency: true, colorSettings: {}, days: 20 },
  mm_sh_nba_d60: { displayType: 'number_large', hasCurrency: true, colorSettings: {}, days: 60 },
  mm_sh_nba_d120: { displayType: 'number_large', hasCurrency: true, colorSettings: {}, days: 120 },
  mm_sh_nba_d240: { displayType: 'number_large', hasCurrency: true, colorSettings: {}, days: 240 },
  mm_sh_nba_ys: { displayType: 'number_large', hasCurrency: true, colorSettings: {} },
  mm_sh_nba_q1: { displayType: 'number_large', hasCurrency: true, colorSettings: {}, quarters: 1 },
  mm_sh_nba_q2: { displayType: 'number_large', hasCurrency: true, colorSettings: {}, quarters: 2 },
  mm_sh_nba_q3: { displayType: 'number_large', hasCurrency: true, colorSettings: {}, quarters: 3 },
  mm_sh_nba_q4: { displayType: 'number_large', hasCurrency: true, colorSettings: {}, quarters: 4 },

  // Net buy volume
  mm_sh_nbv_d1: { displayType: 'number_large', colorSettings: {}, days: 1 },
  mm_sh_nbv_d5: { displayType: 'number_large', colorSettings: {}, days: 5 },
  mm_sh_nbv_d20: { displayType: 'number_large', colorSettings: {}, days: 20 },
  mm_sh_nbv_d60: { displayType: 'number_large', colorSettings: {}, days: 60 },
  mm_sh_nbv_d120: { displayType: 'number_large', colorSettings: {}, days: 120 },
  mm_sh_nbv_d240: { displayType: 'number_large', colorSettings: {}, days: 240 },

  // Net buy profit
  mm_sh_nbp_d1: { displayType: 'number_large', hasCurrency: true, colorSettings: {}, days: 1 },
  mm_sh_nbp_d5: { displayType: 'number_large', hasCurrency: true, colorSettings: {}, days: 5 },
  mm_sh_nbp_d20: { displayType: 'number_large', hasCurrency: true, colorSettings: {}, days: 20 },
  mm_sh_nbp_d60: { displayType: 'number_large', hasCurrency: true, colorSettings: {}, days: 60 },
  mm_sh_nbp_d120: { displayType: 'number_large', hasCurrency: true, colorSettings: {}, days: 120 },
  mm_sh_nbp_d240: { displayType: 'number_large', hasCurrency: true, colorSettings: {}, days: 240 },

  // Net buy profit ratio
  mm_sh_nbpr_d1: { displayType: 'number_percentage', colorSettings: {}, days: 1 },
  mm_sh_nbpr_d5: { displayType: 'number_percentage', colorSettings: {}, days: 5 },
  mm_sh_nbpr_d20: { displayType: 'number_percentage', colorSettings: {}, days: 20 },
  mm_sh_nbpr_d60: { displayType: 'number_percentage', colorSettings: {}, days: 60 },
  mm_sh_nbpr_d120: { displayType: 'number_percentage', colorSettings: {}, days: 120 },
  mm_sh_nbpr_d240: { displayType: 'number_percentage', colorSettings: {}, days: 240 },

  // Balances
  mtaslb_fb: { label: 'Financing Balance', displayType: 'number_large', hasCurrency: true },
  mtaslb_fbc: { label: 'new Financing Balance', displayType: 'number_large', hasCurrency: true, colorSettings: {} },
  mtaslb_sb: { label: 'Securities Balance', displayType: 'number_large', hasCurrency: true },
  mtaslb_smc: { label: 'new Securities Margin', displayType: 'number_large', colorSettings: {} },
  mtaslb: { label: 'Margin Trading And Securities Lending Balance', displayType: 'number_large', hasCurrency: true },
  mtaslb_mc_r: { displayType: 'number_percentage', colorSettings: { lower: 0.01, upper: 0.05 } },

  // Change of financing balance to market cap
  fb_mc_rc_d1: { displayType: 'number_percentage', colorSettings: {}, days: 1 },
  fb_mc_rc_d5: { displayType: 'number_percentage', colorSettings: {}, days: 5 },
  fb_mc_rc_d20: { displayType: 'number_percentage', colorSettings: {}, days: 20 },
  fb_mc_rc_d60: { displayType: 'number_percentage', colorSettings: {}, days: 60 },
  fb_mc_rc_d120: { displayType: 'number_percentage', colorSettings: {}, days: 120 },
  fb_mc_rc_d240: { displayType: 'number_percentage', colorSettings: {}, days: 240 },
  fb_mc_rc_ys: { displayType: 'number_percentage', colorSettings: {} },

  // Net purchase amount of financing
  npa_o_f_d1: { displayType: 'number_large', hasCurrency: true, colorSettings: {}, days: 1 },
  npa_o_f_d5: { displayType: 'number_large', hasCurrency: true, colorSettings: {}, days: 5 },
  npa_o_f_d20: { displayType: 'number_large', hasCurrency: true, colorSettings: {}, days: 20 },
  npa_o_f_d60: { displayType: 'number_large', hasCurrency: true, colorSettings: {}, days: 60 },
  npa_o_f_d120: { displayType: 'number_large', hasCurrency: true, colorSettings: {}, days: 120 },
  npa_o_f_d240: { displayType: 'number_large', hasCurrency: true, colorSettings: {}, days: 240 },
  npa_o_f_ys: { displayType: 'number_large', hasCurrency: true, colorSettings: {} },

  // Pledges
  pc: { label: 'Pledge Counts', displayType: 'number_small', decimalPlaces: 0 },
  ps: { label: 'Pledge Shares', displayType: 'number_large' },
  ps_mc: { label: 'Pledge Shares Market Cap', displayType: 'number_large', hasCurrency: true },
  ps_sc_r: { label: 'Pledge Shares/Total A Share Capital', displayType: 'number_percentage' },
  ps_shbt10sh_r: { label: 'Top 10 shareholders to pledge ratio', displayType: 'number_percentage', colorSettings: {} },

  // Total return with dividends reinvested
  p_r: { label: 'Rate of return on investment', displayType: 'number_percentage', colorSettings: {} },
  period_date: { label: 'Starting date for calculating investment return rate', displayType: 'date' },
  cagr_p_r_d30: { label: 'Thirty-days rate of return', displayType: 'number_percentage', colorSettings: {}, days: 30 },
  cagr_p_r_d60: { label: 'Sixty-days rate of return', displayType: 'number_percentage', colorSettings: {}, days: 60 },
  cagr_p_r_d90: { label: 'Ninety-days rate of return', displayType: 'number_percentage', colorSettings: {}, days: 90 },
  cagr_p_r_fys: { label: 'Rate of return from year start', displayType: 'number_percentage', colorSettings: {} },
  cagr_p_r_y1: { label: 'One-year rate of return', displayType: 'number_percentage', colorSettings: {}, years: 1 },
  cagr_p_r_y3: {
    label: 'Three-years annualized rate of return',
    displayType: 'number_percentage',
    colorSettings: {},
    years: 3,
  },
  cagr_p_r_y5: {
    label: 'Five-years annualized rate of return',
    displayType: 'number_percentage',
    colorSettings: {},
    years: 5,
  },
  cagr_p_r_y10: {
    label: 'Ten-years annualized rate of return',
    displayType: 'number_percentage',
    colorSettings: {},
    years: 10,
  },
  cagr_p_r_y20: {
    label: 'Twenty-years annualized rate of return',
    displayType: 'number_percentage',
    colorSettings: {},
    years: 20,
  },
  cagr_p_r_fs: { label: 'Annualized rate of total return', displayType: 'number_percentage', colorSettings: {} },
  p_r_fs: { label: 'Total return since IPO', displayType: 'number_percentage', colorSettings: {} },

  // Turnover rate
  tr_d1: {
    label: 'Turnover rate(1d)',
    displayType: 'number_percentage',
    colorSettings: { lower: 0.02, upper: 0.08 },
    days: 1,
  },
  tr_d5: {
    label: 'Turnover rate(5d)',
    displayType: 'number_percentage',
    colorSettings: { lower: 0.1, upper: 0.4 },
    days: 5,
  },
  tr_d10: {
    label: 'Turnover rate(10d)',
    displayType: 'number_percentage',
    colorSettings: { lower: 0.2, upper: 0.8 },
    days: 10,
  },
  tr_d20: {
    label: 'Turnover rate(20d)',
    displayType: 'number_percentage',
    colorSettings: { lower: 0.4, upper: 1.6 },
    days: 20,
  },
  tr_d60: {
    label: 'Turnover rate(60d)',
    displayType: 'number_percentage',
    colorSettings: { lower: 1.2, upper: 4.8 },
    days: 60,
  },
  tr_d120: {
    label: 'Turnover rate(120d)',
    displayType: 'number_percentage',
    colorSettings: { lower: 2.4, upper: 9.6 },
    days: 120,
  },
  tr_d240: {
    label: 'Turnover rate(240d)',
    displayType: 'number_percentage',
    colorSettings: { lower: 4.8, upper: 19.2 },
    days: 240,
  },

  // Volatility
  v_5d: {
    label: 'Volatility(5d)',
    displayType: 'number_percentage',
    colorSettings: { lower: 0.1, upper: 0.5 },
    days: 5,
  },
  v_20d: {
    label: 'Volatility(20d)',
    displayType: 'number_percentage',
    colorSettings: { lower: 0.1, upper: 0.5 },
    days: 20,
  },
  v_60d: {
    label: 'Volatility(60d)',
    displayType: 'number_percentage',
    colorSettings: { lower: 0.1, upper: 0.5 },
    days: 60,
  },
  v_120d: { label: 'Volatility(120d)', displayType: 'number_percentage', days: 120 },
  v_250d: { label: 'Volatility(250d)', displayType: 'number_percentage', days: 250 },

  // Change over trading days
  td_cr_5d: { label: 'Trading days change ratio(5d)', displayType: 'number_percentage', colorSettings: {}, days: 5 },
  td_cr_20d: { label: 'Trading days change ratio(20d)', displayType: 'number_percentage', colorSettings: {}, days: 20 },
  td_cr_60d: { label: 'Trading days change ratio(60d)', displayType: 'number_percentage', colorSettings: {}, days: 60 },
  td_cr_120d: {
    label: 'Trading days change ratio(120d)',
    displayType: 'number_percentage',
    colorSettings: {},
    days: 120,
  },
  td_cr_250d: {
    label: 'Trading days change ratio(250d)',
    displayType: 'number_percentage',
    colorSettings: {},
    days: 250,
  },

  // Aggregated short selling
  ass_s: { label: 'Aggregated Short Selling Shares', displayType: 'number_large' },
  assa: { label: 'Aggregated Short Selling Shares money', displayType: 'number_large', hasCurrency: true },
  ass_s_cap_r: { displayType: 'number_percentage', colorSettings: { lower: 0.02, upper: 0.05 } },
  ass_s_cap_rc_w1: { displayType: 'number_percentage', colorSettings: {}, weeks: 1 },
  ass_s_cap_rc_w4: { displayType: 'number_percentage', colorSettings: {}, weeks: 4 },
  ass_s_cap_rc_w12: { displayType: 'number_percentage', colorSettings: {}, weeks: 12 },
  ass_s_cap_rc_w24: { displayType: 'number_percentage', colorSettings: {}, weeks: 24 },

  // Executive shareholding change to share capital
  esc_cap_rc_last: { displayType: 'number_percentage', colorSettings: {} },
  esc_cap_rc_m1: { displayType: 'number_percentage', colorSettings: {}, months: 1 },
  esc_cap_rc_m3: { displayType: 'number_percentage', colorSettings: {}, months: 3 },
  esc_cap_rc_m6: { displayType: 'number_percentage', colorSettings: {}, months: 6 },
  esc_cap_rc_y1: { displayType: 'number_percentage', colorSettings: {}, years: 1 },
  esc_cap_rc_y2: { displayType: 'number_percentage', colorSettings: {}, years: 2 },
  esc_cap_rc_y3: { displayType: 'number_percentage', colorSettings: {}, years: 3 },

  // Executive shareholding change amount
  escm_last: {
    label: 'Last Executive Changed Shares Amount change',
    displayType: 'number_large',
    hasCurrency: true,
    colorSettings: {},
  },
  escm_m1: {
    label: '(Executive Changed Shares Amount)/(1m) change',
    displayType: 'number_large',
    hasCurrency: true,
    colorSettings: {},
    months: 1,
  },
  escm_m3: {
    label: '(Executive Changed Shares Amount)/(3m) change',
    displayType: 'number_large',
    hasCurrency: true,
    colorSettings: {},
    months: 3,
  },
  escm_m6: {
    label: '(Executive Changed Shares Amount)/(6m) change',
    displayType: 'number_large',
    hasCurrency: true,
    colorSettings: {},
    months: 6,
  },
  escm_y1: {
    label: '(Executive Changed Shares Amount)/(1y) change',
    displayType: 'number_large',
    hasCurrency: true,
    colorSettings: {},
    years: 1,
  },
  escm_y2: {
    label: '(Executive Changed Shares Amount)/(2y) change',
    displayType: 'number_large',
    hasCurrency: true,
    colorSettings: {},
    years: 2,
  },
  escm_y3: {
    label: '(Executive Changed Shares Amount)/(3y) change',
    displayType: 'number_large',
    hasCurrency: true,
    colorSettings: {},
    years: 3,
  },

  // Majority shareholder change to share capital
  mssc_cap_rc_last: { displayType: 'number_percentage', colorSettings: {} },
  mssc_cap_rc_m1: { displayType: 'number_percentage', colorSettings: {}, months: 1 },
  mssc_cap_rc_m3: { displayType: 'number_percentage', colorSettings: {}, months: 3 },
  mssc_cap_rc_m6: { displayType: 'number_percentage', colorSettings: {}, months: 6 },
  mssc_cap_rc_y1: { displayType: 'number_percentage', colorSettings: {}, years: 1 },
  mssc_cap_rc_y2: { displayType: 'number_percentage', colorSettings: {}, years: 2 },
  mssc_cap_rc_y3: { displayType: 'number_percentage', colorSettings: {}, years: 3 },

  // Majority shareholder change amount
  mssca_last: {
    label: 'Last Majority Shareholders Changed Shares Amount change',
    displayType: 'number_large',
    hasCurrency: true,
    colorSettings: {},
  },
  mssca_m1: {
    label: '(Majority Shareholders Changed Shares Amount)/(1m) change',
    displayType: 'number_large',
    hasCurrency: true,
    colorSettings: {},
    months: 1,
  },
  mssca_m3: {
    label: '(Majority Shareholders Changed Shares Amount)/(3m) change',
    displayType: 'number_large',
    hasCurrency: true,
    colorSettings: {},
    months: 3,
  },
  mssca_m6: {
    label: '(Majority Shareholders Changed Shares Amount)/(6m) change',
    displayType: 'number_large',
    hasCurrency: true,
    colorSettings: {},
    months: 6,
  },
  mssca_y1: {
    label: '(Majority Shareholders Changed Shares Amount)/(1y) change',
    displayType: 'number_large',
    hasCurrency: true,
    colorSettings: {},
    years: 1,
  },
  mssca_y2: {
    label: '(Majority Shareholders Changed Shares Amount)/(2y) change',
    displayType: 'number_large',
    hasCurrency: true,
    colorSettings: {},
    years: 2,
  },
  mssca_y3: {
    label: '(Majority Shareholders Changed Shares Amount)/(3y) change',
    displayType: 'number_large',
    hasCurrency: true,
    colorSettings: {},
    years: 3,
  },

  // Director equity change to share capital
  dec_cap_rc_last: { displayType: 'number_percentage', colorSettings: {} },
  dec_cap_rc_m1: { displayType: 'number_percentage', colorSettings: {}, months: 1 },
  dec_cap_rc_m3: { displayType: 'number_percentage', colorSettings: {}, months: 3 },
  dec_cap_rc_m6: { displayType: 'number_percentage', colorSettings: {}, months: 6 },
  dec_cap_rc_y1: { displayType: 'number_percentage', colorSettings: {}, years: 1 },
  dec_cap_rc_y2: { displayType: 'number_percentage', colorSettings: {}, years: 2 },
  dec_cap_rc_y3: { displayType: 'number_percentage', colorSettings: {}, years: 3 },

  // Director equity change amount
  dec_a_last: {
    label: 'Last Director Changed Amount',
    displayType: 'number_medium',
    hasCurrency: true,
    colorSettings: {},
  },
  dec_a_m1: {
    label: 'Director Changed Amount/(1m)',
    displayType: 'number_medium',
    hasCurrency: true,
    colorSettings: {},
    months: 1,
  },
  dec_a_m3: {
    label: 'Director Changed Amount/(3m)',
    displayType: 'number_medium',
    hasCurrency: true,
    colorSettings: {},
    months: 3,
  },
  dec_a_m6: {
    label: 'Director Changed Amount/(6m)',
    displayType: 'number_medium',
    hasCurrency: true,
    colorSettings: {},
    months: 6,
  },
  dec_a_y1: {
    label: 'Director Changed Amount/(1y)',
    displayType: 'number_medium',
    hasCurrency: true,
    colorSettings: {},
    years: 1,
  },
  dec_a_y2: {
    label: 'Director Changed Amount/(2y)',
    displayType: 'number_medium',
    hasCurrency: true,
    colorSettings: {},
    years: 2,
  },
  dec_a_y3: {
    label: 'Director Changed Amount/(3y)',
    displayType: 'number_medium',
    hasCurrency: true,
    colorSettings: {},
    years: 3,
  },

  // Net purchases on the unusual-trading list
  tainpa_last: {
    label: 'latest trading abnormal institution net purchase amount',
    displayType: 'number_medium',
    hasCurrency: true,
    colorSettings: {},
  },
  tainpa_m1: {
    label: 'trading abnormal institution net purchase amount/(1m)',
    displayType: 'number_medium',
    hasCurrency: true,
    colorSettings: {},
    months: 1,
  },
  tainpa_m3: {
    label: 'trading abnormal institution net purchase amount/(3m)',
    displayType: 'number_medium',
    hasCurrency: true,
    colorSettings: {},
    months: 3,
  },
  tainpa_m6: {
    label: 'trading abnormal institution net purchase amount/(6m)',
    displayType: 'number_medium',
    hasCurrency: true,
    colorSettings: {},
    months: 6,
  },
  tainpa_y1: {
    label: 'trading abnormal institution net purchase amount/(1y)',
    displayType: 'number_medium',
    hasCurrency: true,
    colorSettings: {},
    years: 1,
  },
  tatnpa_last: {
    label: 'latest trading abnormal total net purchase amount',
    displayType: 'number_medium',
    hasCurrency: true,
    colorSettings: {},
  },
  tatnpa_m1: {
    label: 'trading abnormal total net purchase amount/(1m)',
    displayType: 'number_medium',
    hasCurrency: true,
    colorSettings: {},
    months: 1,
  },
  tatnpa_m3: {
    label: 'trading abnormal total net purchase amount/(3m)',
    displayType: 'number_medium',
    hasCurrency: true,
    colorSettings: {},
    months: 3,
  },
  tatnpa_m6: {
    label: 'trading abnormal total net purchase amount/(6m)',
    displayType: 'number_medium',
    hasCurrency: true,
    colorSettings: {},
    months: 6,
  },
  tatnpa_y1: {
    label: 'trading abnormal total net purchase amount/(1y)',
    displayType: 'number_medium',
    hasCurrency: true,
    colorSettings: {},
    years: 1,
  },

  // Number of shareholders
  shnc_qld: { label: 'Latest quarter data date', displayType: 'date' },
  shnc_rld: { label: 'Latest data date', displayType: 'date' },
  shnc_qln: { label: 'Latest Shareholders Number Quarterly', displayType: 'number_medium', decimalPlaces: 0 },
  shnc_rln: { label: 'Latest Shareholders Number Recently', displayType: 'number_medium', decimalPlaces: 0 },
  shnc_q1: {
    label: '(Shareholders Number Changed)/(1q) change',
    displayType: 'number_percentage',
    colorSettings: {},
    quarters: 1,
  },
  shnc_q2: {
    label: '(Shareholders Number Changed)/(2q) change',
    displayType: 'number_percentage',
    colorSettings: {},
    quarters: 2,
  },
  shnc_q3: {
    label: '(Shareholders Number Changed)/(3q) change',
    displayType: 'number_percentage',
    colorSettings: {},
    quarters: 3,
  },
  shnc_y1: {
    label: '(Shareholders Number Changed)/(1y) change',
    displayType: 'number_percentage',
    colorSettings: {},
    years: 1,
  },
  shnc_y2: {
    label: '(Shareholders Number Changed)/(2y) change',
    displayType: 'number_percentage',
    colorSettings: {},
    years: 2,
  },
  shnc_d10: {
    label: '(Shareholders Number Changed)/(10d) change',
    displayType: 'number_percentage',
    colorSettings: {},
    days: 10,
  },
  shnc_d20: {
    label: '(Shareholders Number Changed)/(20d) change',
    displayType: 'number_percentage',
    colorSettings: {},
    days: 20,
  },
  shnc_d30: {
    label: '(Shareholders Number Changed)/(30d) change',
    displayType: 'number_percentage',
    colorSettings: {},
    days: 30,
  },
  shnc_d60: {
    label: '(Shareholders Number Changed)/(60d) change',
    displayType: 'number_percentage',
    colorSettings: {},
    days: 60,
  },
  shnc_d90: {
    label: '(Shareholders Number Changed)/(90d) change',
    displayType: 'number_percentage',
    colorSettings: {},
    days: 90,
  },

  // Accumulated repurchase payment
  rsap_last: { label: 'Last Repurchase Paid change', displayType: 'number_large', hasCurrency: true },
  rsap_m1: { label: '(Repurchase Paid)/(1m) change', displayType: 'number_large', hasCurrency: true, months: 1 },
  rsap_m3: { label: '(Repurchase Paid)/(3m) change', displayType: 'number_large', hasCurrency: true, months: 3 },
  rsap_m6: { label: '(Repurchase Paid)/(6m) change', displayType: 'number_large', hasCurrency: true, months: 6 },
  rsap_y1: { label: '(Repurchase Paid)/(1y) change', displayType: 'number_large', hasCurrency: true, years: 1 },
  rsap_y2: { label: '(Repurchase Paid)/(2y) change', displayType: 'number_large', hasCurrency: true, years: 2 },
  rsap_y3: { label: '(Repurchase Paid)/(3y) change', displayType: 'number_large', hasCurrency: true, years: 3 },

  // Repurchased shares
  rs_last: { label: 'Last Repurchase Shares', displayType: 'number_medium', decimalPlaces: 0 },
  rs_m1: { label: '(Repurchase Shares)/(1m) change', displayType: 'number_large', decimalPlaces: 0, months: 1 },
  rs_m3: { label: '(Repurchase Shares)/(3m) change', displayType: 'number_large', decimalPlaces: 0, months: 3 },
  rs_m6: { label: '(Repurchase Shares)/(6m) change', displayType: 'number_large', decimalPlaces: 0, months: 6 },
  rs_y1: { label: '(Repurchase Shares)/(1y) change', displayType: 'number_large', decimalPlaces: 0, years: 1 },
  rs_y3: { label: '(Repurchase Shares)/(3y) change', displayType: 'number_large', decimalPlaces: 0, years: 3 },

  // Repurchased shares to share capital
  rs_cap_r_last: { displayType: 'number_percentage', colorSettings: { lower: 0.02, upper: 0.08 } },
  rs_cap_r_m1: { displayType: 'number_percentage', colorSettings: { lower: 0.02, upper: 0.08 }, months: 1 },
  rs_cap_r_m3: { displayType: 'number_percentage', colorSettings: { lower: 0.02, upper: 0.08 }, months: 3 },
  rs_cap_r_m6: { displayType: 'number_percentage', colorSettings: { lower: 0.02, upper: 0.08 }, months: 6 },
  rs_cap_r_y1: { displayType: 'number_percentage', colorSettings: { lower: 0.02, upper: 0.08 }, years: 1 },
  rs_cap_r_y2: { displayType: 'number_percentage', colorSettings: { lower: 0.02, upper: 0.08 }, years: 2 },
  rs_cap_r_y3: { displayType: 'number_percentage', colorSettings: { lower: 0.02, upper: 0.08 }, years: 3 },

  // Repurchase purpose
  rs_f_t_f: { label: 'Repurchase Shares for cancellation' },

  // Staff
  stn: { label: 'Staff Number', displayType: 'number_small', decimalPlaces: 0 },
  stn_mc_pc: { label: 'Market cap per capita', displayType: 'number_medium', hasCurrency: true },
  stn_toi_pc: { label: 'Total operating income per capita', displayType: 'number_medium', hasCurrency: true },
  stn_np_pc: { label: 'Net profit per capita', displayType: 'number_medium', hasCurrency: true },
  stn_ncffoa_pc: {
    label: 'Net cash flow from operating activities per capita',
    displayType: 'number_medium',
    hasCurrency: true,
  },
  stn_rade_pc: {
    label: 'Research and developement expenses per capita',
    displayType: 'number_medium',
    hasCurrency: true,
  },
  stn_s_pc: { label: 'Salaries per capita', displayType: 'number_medium', hasCurrency: true },

  // Lifting of restricted shares
  srl_last: { label: 'Latest estimated lifting restricted shares', displayType: 'number_large' },
  elr_s_y1: { label: '(Estimated lifting restricted shares)/(1y)', displayType: 'number_large', years: 1 },
  srl_cap_r_last: {
    label: 'Latest stimated lifting restricted shares / capitalization',
    displayType: 'number_percentage',
  },
  elr_s_cap_r_y1: {
    label: '(Estimated lifting restricted shares / capitalization)/(1y)',
    displayType: 'number_percentage',
    years: 1,
  },
  elr_mc_y1: {
    label: '(Estimated lifting restricted market cap)/(1y)',
    displayType: 'number_large',
    hasCurrency: true,
    years: 1,
  },

  // Dividends, financing and ownership
  dfr_fs: { displayType: 'number_percentage', colorSettings: { lower: 1, upper: 1.5 } },
  da_fs: { displayType: 'number_large', hasCurrency: true },
  fa_fs: { displayType: 'number_large', hasCurrency: true },
  tpr_fl: { label: 'total dividend yield from listing', displayType: 'number_percentage', colorSettings: { upper: 1 } },
  tnp_fl: { label: 'total net profit from listing', displayType: 'number_large', hasCurrency: true },
  tda_fl: { label: 'total dividend amount from listing', displayType: 'number_large', hasCurrency: true },
  a_c: { label: 'actual controller' },
  e_n: { label: 'enterprise nature' },

  // Discount between share classes
  ss_cdr: { label: 'same shares current discont', displayType: 'number_percentage', colorSettings: {} },
  ss_dra_w1: { label: 'Same shares discount rate/(1w)', displayType: 'number_percentage', colorSettings: {}, weeks: 1 },
  ss_dra_m1: {
    label: 'Same shares discount rate/(1m)',
    displayType: 'number_percentage',
    colorSettings: {},
    months: 1,
  },
  ss_dra_m3: {
    label: 'Same shares discount rate/(3m)',
    displayType: 'number_percentage',
    colorSettings: {},
    months: 3,
  },
  ss_dra_m6: {
    label: 'Same shares discount rate/(6m)',
    displayType: 'number_percentage',
    colorSettings: {},
    months: 6,
  },
  ss_dra_y1: { label: 'Same shares discount rate/(1y)', displayType: 'number_percentage', colorSettings: {}, years: 1 },
  ss_dra_y2: { label: 'Same shares discount rate/(2y)', displayType: 'number_percentage', colorSettings: {}, years: 2 },
  ss_dra_y3: { label: 'Same shares discount rate/(3y)', displayType: 'number_percentage', colorSettings: {}, years: 3 },

  // Followers
  followedNum: { label: 'Followed number', displayType: 'number_small', decimalPlaces: 0 },
  blackenedNum: { label: 'Blackened number', displayType: 'number_small', decimalPlaces: 0 },

  // Flags
  convertibleBondFlag: {
    label: 'Whether there are convertible bonds',
    displayType: 'boolean',
    colorSettings: { upper: 0 },
  },
  operatingDataFlag: { label: 'Whether there are operating data', displayType: 'boolean', colorSettings: { upper: 0 } },
  financingFlag: {
    label: 'whether there is financing exclude incentive option exercise after listing',
    displayType: 'boolean',
    colorSettings: { upper: 0 },
  },

  // Close point change
  iscpc: { label: 'specified time close point change', displayType: 'number_percentage', colorSettings: {} },
  cpc: { label: 'close point change', displayType: 'number_percentage', colorSettings: {}, days: 1 },
  cpc_fys: { label: 'close point change from year start', displayType: 'number_percentage', colorSettings: {} },
  cpc_m1: { label: 'one-month close point change', displayType: 'number_percentage', colorSettings: {}, months: 1 },
  cpc_m3: { label: 'three-months close point change', displayType: 'number_percentage', colorSettings: {}, months: 3 },
  cpc_m6: { label: 'six-months close point change', displayType: 'number_percentage', colorSettings: {}, months: 6 },
  cpc_y1: { label: 'one-year close point change', displayType: 'number_percentage', colorSettings: {}, years: 1 },

  // Annualised close point change
  cp_cac_y2: {
    label: 'two-years annualized close point change',
    displayType: 'number_percentage',
    colorSettings: {},
    years: 2,
  },
  cp_cac_y3: {
    label: 'three-years annualized close point change',
    displayType: 'number_percentage',
    colorSettings: {},
    years: 3,
  },
  cp_cac_y5: {
    label: 'five-years annualized close point change',
    displayType: 'number_percentage',
    colorSettings: {},
    years: 5,
  },
  cp_cac_y10: {
    label: 'ten-years annualized close point change',
    displayType: 'number_percentage',
    colorSettings: {},
    years: 10,
  },
  cp_cac_fs: {
    label: 'annualized close point change since published',
    displayType: 'number_percentage',
    colorSettings: {},
  },

  // Cumulative close point change
  cp_cuc_y2: {
    label: 'two-years cumulative close point change',
    displayType: 'number_percentage',
    colorSettings: {},
    years: 2,
  },
  cp_cuc_y3: {
    label: 'three-years cumulative close point change',
    displayType: 'number_percentage',
    colorSettings: {},
    years: 3,
  },
  cp_cuc_y5: {
    label: 'five-years cumulative close point change',
    displayType: 'number_percentage',
    colorSettings: {},
    years: 5,
  },
  cp_cuc_y10: {
    label: 'ten-years cumulative close point change',
    displayType: 'number_percentage',
    colorSettings: {},
    years: 10,
  },

  // Total-return close point change
  istrcpc: {
    label: 'specified time total return close point change',
    displayType: 'number_percentage',
    colorSettings: {},
  },
  tr_cpc_fys: {
    label: 'total return close point change from year start',
    displayType: 'number_percentage',
    colorSettings: {},
  },
  tr_cpc_m1: {
    label: 'one-month total return close point change',
    displayType: 'number_percentage',
    colorSettings: {},
    months: 1,
  },
  tr_cpc_m3: {
    label: 'three-months total return close point change',
    displayType: 'number_percentage',
    colorSettings: {},
    months: 3,
  },
  tr_cpc_m6: {
    label: 'six-months total return close point change',
    displayType: 'number_percentage',
    colorSettings: {},
    months: 6,
  },
  tr_cpc_y1: {
    label: 'one-year total return close point change',
    displayType: 'number_percentage',
    colorSettings: {},
    years: 1,
  },

  // Annualised total-return close point change
  tr_cp_cac_y2: {
    label: 'two-years total return annualized close point change',
    displayType: 'number_percentage',
    colorSettings: {},
    years: 2,
  },
  tr_cp_cac_y3: {
    label: 'three-years total return annualized close point change',
    displayType: 'number_percentage',
    colorSettings: {},
    years: 3,
  },
  tr_cp_cac_y5: {
    label: 'five-years annualized total return close point change',
    displayType: 'number_percentage',
    colorSettings: {},
    years: 5,
  },
  tr_cp_cac_y10: {
    label: 'ten-years annualized total return close point change',
    displayType: 'number_percentage',
    colorSettings: {},
    years: 10,
  },
  tr_cp_cac_fs: {
    label: 'annualized total return close point change since data became available',
    displayType: 'number_percentage',
    colorSettings: {},
  },

  // Cumulative total-return close point change
  tr_cp_cuc_y2: {
    label: 'two-years cumulative total return close point change',
    displayType: 'number_percentage',
    colorSettings: {},
    years: 2,
  },
  tr_cp_cuc_y3: {
    label: 'three-years cumulative total return close point change',
    displayType: 'number_percentage',
    colorSettings: {},
    years: 3,
  },
  tr_cp_cuc_y5: {
    label: 'five-years cumulative total return close point change',
    displayType: 'number_percentage',
    colorSettings: {},
    years: 5,
  },
  tr_cp_cuc_y10: {
    label: 'ten-years cumulative total return close point change',
    displayType: 'number_percentage',
    colorSettings: {},
    years: 10,
  },

  // Constituents
  ic_t10_ws: { label: 'Top 10 weighting sum', displayType: 'number_percentage', colorSettings: {} },
  ic_num: { label: 'constituents num', displayType: 'number_small', decimalPlaces: 0 },

  // Exchange-traded index funds
  ifet_sni_ytd: {
    label: 'fund exchange traded subscription net inflow/(ytd)',
    displayType: 'number_medium',
    hasCurrency: true,
    colorSettings: {},
    days: 1,
  },
  ifet_sni_w1: {
    label: 'fund exchange traded subscription net inflow/(1w)',
    displayType: 'number_medium',
    hasCurrency: true,
    colorSettings: {},
    weeks: 1,
  },
  ifet_sni_w2: {
    label: 'fund exchange traded subscription net inflow/(2w)',
    displayType: 'number_medium',
    hasCurrency: true,
    colorSettings: {},
    weeks: 2,
  },
  ifet_ssni_m1: {
    label: 'fund exchange traded subscription net inflow/(1m)',
    displayType: 'number_medium',
    hasCurrency: true,
    colorSettings: {},
    months: 1,
  },
  ifet_sni_m3: {
    label: 'fund exchange traded subscription net inflow/(3m)',
    displayType: 'number_medium',
    hasCurrency: true,
    colorSettings: {},
    months: 3,
  },
  ifet_sni_m6: {
    label: 'fund exchange traded subscription net inflow/(6m)',
    displayType: 'number_medium',
    hasCurrency: true,
    colorSettings: {},
    months: 6,
  },
  ifet_sni_y1: {
    label: 'fund exchange traded subscription net inflow/(1y)',
    displayType: 'number_medium',
    hasCurrency: true,
    colorSettings: {},
    years: 1,
  },
  ifet_sni_y2: {
    label: 'fund exchange traded subscription net inflow/(2y)',
    displayType: 'number_medium',
    hasCurrency: true,
    colorSettings: {},
    years: 2,
  },
  ifet_sni_fys: {
    label: 'fund exchange traded subscription net inflow from year start',
    displayType: 'number_medium',
    hasCurrency: true,
    colorSettings: {},
  },
  ifet_as: { label: 'fund exchange traded asset scale', displayType: 'number_large', hasCurrency: true },

  // Holding market value
  i_mc: { label: 'holding market cap', displayType: 'number_large', hasCurrency: true },
  i_mc_c_d1: { label: '(holding market cap)(1d) change', displayType: 'number_percentage', colorSettings: {}, days: 1 },
  i_mc_c_d5: { label: '(holding market cap)(5d) change', displayType: 'number_percentage', colorSettings: {}, days: 5 },
  i_mc_c_d20: {
    label: '(holding market cap)(20d) change',
    displayType: 'number_percentage',
    colorSettings: {},
    days: 20,
  },
  i_mc_c_d60: {
    label: '(holding market cap)(60d) change',
    displayType: 'number_percentage',
    colorSettings: {},
    days: 60,
  },
  i_mc_c_d120: {
    label: '(holding market cap)(120d) change',
    displayType: 'number_percentage',
    colorSettings: {},
    days: 120,
  },

  // Net purchases
  i_npa_d1: {
    label: '(net buy amount)(d1)',
    displayType: 'number_large',
    hasCurrency: true,
    colorSettings: {},
    days: 1,
  },
  i_npa_d5: {
    label: '(net buy amount)(5d)',
    displayType: 'number_large',
    hasCurrency: true,
    colorSettings: {},
    days: 5,
  },
  i_npa_d20: {
    label: '(net buy amount)(20d)',
    displayType: 'number_large',
    hasCurrency: true,
    colorSettings: {},
    days: 20,
  },
  i_npa_d60: {
    label: '(net buy amount)(60d)',
    displayType: 'number_large',
    hasCurrency: true,
    colorSettings: {},
    days: 60,
  },
  i_npa_d120: {
    label: '(net buy amount)(120d)',
    displayType: 'number_large',
    hasCurrency: true,
    colorSettings: {},
    days: 120,
  },

  // Latest bond figures
  cb_cld: { label: 'Latest Conversion Date', displayType: 'date' },
  cb_p: { label: 'Latest Bond Price', displayType: 'number_small', hasCurrency: true },
  cb_p_cr: { label: 'price change', displayType: 'number_percentage', colorSettings: {} },
  cb_cp: { label: 'Latest Conversion Price', displayType: 'number_large', hasCurrency: true },
  cb_cv: { label: 'Latest Conversion Value', displayType: 'number_small', hasCurrency: true },
  cb_cd: { label: 'Latest Conversion Discount', displayType: 'number_percentage', colorSettings: {} },
  cb_dl: { label: 'Latest Conversion Low', displayType: 'number_small', textId: true },

  // Converted amount
  cb_cnc_m1: { label: '(Total Converted Change Num)/(1m)', displayType: 'number_large', decimalPlaces: 0, months: 1 },
  cb_cnc_m3: { label: '(Total Converted Change Num)/(3m)', displayType: 'number_large', decimalPlaces: 0, months: 3 },
  cb_cnc_m6: { label: '(Total Converted Change Num)/(6m)', displayType: 'number_large', decimalPlaces: 0, months: 6 },
  cb_cnc_y1: { label: '(Total Converted Change Num)/(1y)', displayType: 'number_large', decimalPlaces: 0, years: 1 },
  cb_cnc_y2: { label: '(Total Converted Change Num)/(2y)', displayType: 'number_large', decimalPlaces: 0, years: 2 },

  // Converted ratio
  cb_cnc_r_m1: {
    label: '(Total Converted Change Ratio)/(1m)',
    displayType: 'number_percentage',
    colorSettings: { lower: 0.2, upper: 0.8 },
    months: 1,
  },
  cb_cnc_r_m3: {
    label: '(Total Converted Change Ratio)/(3m)',
    displayType: 'number_percentage',
    colorSettings: { lower: 0.2, upper: 0.8 },
    months: 3,
  },
  cb_cnc_r_m6: {
    label: '(Total Converted Change Ratio)/(6m)',
    displayType: 'number_percentage',
    colorSettings: { lower: 0.2, upper: 0.8 },
    months: 6,
  },
  cb_cnc_r_y1: {
    label: '(Total Converted Change Ratio)/(1y)',
    displayType: 'number_percentage',
    colorSettings: { lower: 0.2, upper: 0.8 },
    years: 1,
  },
  cb_cnc_r_y2: {
    label: '(Total Converted Change Ratio)/(2y)',
    displayType: 'number_percentage',
    colorSettings: { lower: 0.2, upper: 0.8 },
    years: 2,
  },

  // Price and net value
  f_c_d: { label: 'candlestick date', displayType: 'date' },
  f_c_c: { label: 'candlestick close point', displayType: 'number_small', decimalPlaces: 4, hasCurrency: true },
  f_c_cr: { label: 'candlestick change ratio', displayType: 'number_percentage', colorSettings: {} },
  f_c_a: { label: 'candlestick amount', displayType: 'number_large', hasCurrency: true },
  f_nv_d: { label: 'fund net value date', displayType: 'date' },
  f_nv: { label: 'fund net value', displayType: 'number_small', decimalPlaces: 4, hasCurrency: true },
  f_nv_cr: { label: 'fund net value change ratio', displayType: 'number_percentage', colorSettings: {} },
  f_nv_eicpd: { label: 'net value estimated date', displayType: 'date' },
  f_nv_env: { label: 'net value estimated value', displayType: 'number_small', decimalPlaces: 4 },
  f_nv_eicpcr: {
    label: 'fund net value estimated related index close point change',
    displayType: 'number_percentage',
    colorSettings: {},
  },
  f_nv_esnv: { label: 'fund net value estimated start value', displayType: 'number_small', decimalPlaces: 4 },
  f_nv_esvd: { label: 'fund net value estimated start value date', displayType: 'date' },
  f_pnv_pr: { label: 'fund price net value premium rate', displayType: 'number_percentage', colorSettings: {} },
  f_pnv_pr_avg_d5: {
    label: 'five days average premium rate',
    displayType: 'number_percentage',
    colorSettings: {},
    days: 5,
  },
  f_pnv_pr_avg_d10: {
    label: 'ten days average premium rate',
    displayType: 'number_percentage',
    colorSettings: {},
    days: 10,
  },
  f_pnv_pr_avg_d20: {
    label: 'twenty days average premium rate',
    displayType: 'number_percentage',
    colorSettings: {},
    days: 20,
  },

  // Asset scale
  f_tas_d: { label: 'total asset scale date', displayType: 'date' },
  f_tas: { label: 'total asset scale', displayType: 'number_large', hasCurrency: true },
  fet_as: { label: 'exchange traded asset scale', displayType: 'number_large', hasCurrency: true },
  fet_as_d: { label: 'exchange traded asset scale date', displayType: 'date' },

  // Margin trading of exchange-traded funds
  mtaslb_etas_r: { displayType: 'number_percentage', colorSettings: { lower: 0.01, upper: 0.05 } },
  fb_etas_rc_d1: { displayType: 'number_percentage', colorSettings: {}, days: 1 },
  fb_etas_rc_d5: { displayType: 'number_percentage', colorSettings: {}, days: 5 },
  fb_etas_rc_d20: { displayType: 'number_percentage', colorSettings: {}, days: 20 },
  fb_etas_rc_d60: { displayType: 'number_percentage', colorSettings: {}, days: 60 },
  fb_etas_rc_d120: { displayType: 'number_percentage', colorSettings: {}, days: 120 },

  // Fees
  f_fr_d: { label: 'fees rate date', displayType: 'date' },
  f_m_fr: { label: 'management fees rate', displayType: 'number_percentage' },
  f_c_fr: { label: 'custodian fees rate', displayType: 'number_percentage' },
  f_mac_fr: { label: 'management and custodian fees rate', displayType: 'number_percentage' },

  // Holder structure
  f_ins_h_s_r: { label: 'institution holder shares ratio', displayType: 'number_percentage' },
  f_ins_h_s_r_c_hy: {
    label: 'institution holder shares ratio change(half year)',
    displayType: 'number_percentage',
    colorSettings: {},
  },
  f_ins_h_s_r_c_1y: {
    label: 'institution holder shares ratio change(one year)',
    displayType: 'number_percentage',
    colorSettings: {},
  },
  f_ind_h_s_r: { label: 'individual holder shares ratio', displayType: 'number_percentage' },
  f_ind_h_s_r_c_hy: {
    label: 'individual holder shares ratio change(half year)',
    displayType: 'number_percentage',
    colorSettings: {},
  },
  f_ind_h_s_r_c_1y: {
    label: 'individual holder shares ratio change(one year)',
    displayType: 'number_percentage',
    colorSettings: {},
  },
  f_h_a: { label: 'holder account', displayType: 'number_medium', decimalPlaces: 0 },

  // Returns with dividends reinvested
  f_p_r: { label: 'Rate of return on investment', displayType: 'number_percentage', colorSettings: {} },
  f_p_r_m1: {
    label: 'Dividend with revestment return rate(one month)',
    displayType: 'number_percentage',
    colorSettings: {},
    months: 1,
  },
  f_p_r_m3: {
    label: 'Dividend with revestment return rate(three month)',
    displayType: 'number_percentage',
    colorSettings: {},
    months: 3,
  },
  f_p_r_m6: {
    label: 'Dividend with revestment return rate(six month)',
    displayType: 'number_percentage',
    colorSettings: {},
    months: 6,
  },
  f_p_r_y1: {
    label: 'Dividend with revestment return rate(one year)',
    displayType: 'number_percentage',
    colorSettings: {},
    years: 1,
  },
  f_p_r_y2: {
    label: 'Dividend with revestment return rate(two year)',
    displayType: 'number_percentage',
    colorSettings: {},
    years: 2,
  },
  f_p_r_y3: {
    label: 'Dividend with revestment return rate(three year)',
    displayType: 'number_percentage',
    colorSettings: {},
    years: 3,
  },
  f_p_r_y5: {
    label: 'Dividend with revestment return rate(five year)',
    displayType: 'number_percentage',
    colorSettings: {},
    years: 5,
  },
  f_p_r_y10: {
    label: 'Dividend with revestment return rate(ten year)',
    displayType: 'number_percentage',
    colorSettings: {},
    years: 10,
  },
  f_p_r_fys: {
    label: 'Dividend with revestment return rate(from year start)',
    displayType: 'number_percentage',
    colorSettings: {},
  },
  f_cagr_p_r_fs: {
    label: 'Dividend with revestment annualized return rate since published',
    displayType: 'number_percentage',
    colorSettings: {},
  },

  // Rank among funds of the same type
  f_p_r_fys_ssrp: {
    label: 'Same fund type dividend with revestment return rate rank(from year start)',
    displayType: 'number_percentage',
  },
  f_p_r_m1_ssrp: {
    label: 'Same fund type dividend with revestment return rate rank(one month)',
    displayType: 'number_percentage',
  },
  f_p_r_m3_ssrp: {
    label: 'Same fund type dividend with revestment return rate rank(three month)',
    displayType: 'number_percentage',
  },
  f_p_r_m6_ssrp: {
    label: 'Same fund type dividend with revestment return rate rank(six month)',
    displayType: 'number_percentage',
  },
  f_p_r_y1_ssrp: {
    label: 'Same fund type dividend with revestment return rate rank(one year)',
    displayType: 'number_percentage',
  },
  f_p_r_y2_ssrp: {
    label: 'Same fund type dividend with revestment return rate rank(two year)',
    displayType: 'number_percentage',
  },
  f_p_r_y3_ssrp: {
    label: 'Same fund type dividend with revestment return rate rank(three year)',
    displayType: 'number_percentage',
  },
  f_p_r_y5_ssrp: {
    label: 'Same fund type dividend with revestment return rate rank(five year)',
    displayType: 'number_percentage',
  },
  f_p_r_y10_ssrp: {
    label: 'Same fund type dividend with revestment return rate rank(ten year)',
    displayType: 'number_percentage',
  },
  f_cagr_p_r_fs_ssrp: {
    label: 'Same fund type dividend with revestment annualized return rate rank since published',
    displayType: 'number_percentage',
  },

  // Number of funds of the same type
  f_p_r_fys_ssc: {
    label: 'Count of same fund type dividend with revestment return rate(from year start)',
    displayType: 'number_small',
    decimalPlaces: 0,
  },
  f_p_r_m1_ssc: {
    label: 'Count of same fund type count of dividend with revestment return rate(one month)',
    displayType: 'number_small',
    decimalPlaces: 0,
  },
  f_p_r_m3_ssc: {
    label: 'Count of same fund type dividend with revestment return rate(three month)',
    displayType: 'number_small',
    decimalPlaces: 0,
  },
  f_p_r_m6_ssc: {
    label: 'Count of same fund type dividend with revestment return rate(six month)',
    displayType: 'number_small',
    decimalPlaces: 0,
  },
  f_p_r_y1_ssc: {
    label: 'Count of same fund type dividend with revestment return rate(one year)',
    displayType: 'number_small',
    decimalPlaces: 0,
  },
  f_p_r_y2_ssc: {
    label: 'Count of same fund type dividend with revestment return rate(two year)',
    displayType: 'number_small',
    decimalPlaces: 0,
  },
  f_p_r_y3_ssc: {
    label: 'Count of same fund type dividend with revestment return rate(three year)',
    displayType: 'number_small',
    decimalPlaces: 0,
  },
  f_p_r_y5_ssc: {
    label: 'Count of same fund type dividend with revestment return rate(five year)',
    displayType: 'number_small',
    decimalPlaces: 0,
  },
  f_p_r_y10_ssc: {
    label: 'Count of same fund type dividend with revestment return rate(ten year)',
    displayType: 'number_small',
    decimalPlaces: 0,
  },
  f_cagr_p_r_fs_ssc: {
    label: 'Count of same fund type dividend with revestment annualized return rate since published',
    displayType: 'number_small',
    decimalPlaces: 0,
    colorSettings: {},
  },

  // Exchange-traded shares
  fet_s: { label: 'exchange traded shares', displayType: 'number_large' },
  fet_s_d_nv: { label: 'net value', displayType: 'number_small', decimalPlaces: 4, hasCurrency: true },
  fet_s_d_nv_cr: { label: 'net value change', displayType: 'number_percentage', colorSettings: {} },
  fet_s_d_as: { label: 'exchange traded asset scale', displayType: 'number_large', hasCurrency: true },

  // Change of exchange-traded shares
  fet_s_rc_1d: {
    label: '(exchange traded shares change ratio)(d1)',
    displayType: 'number_percentage',
    colorSettings: {},
    days: 1,
  },
  fet_s_rc_5d: {
    label: '(exchange traded shares change ratio)(d5)',
    displayType: 'number_percentage',
    colorSettings: {},
    days: 5,
  },
  fet_s_rc_20d: {
    label: '(exchange traded shares change ratio)(d20)',
    displayType: 'number_percentage',
    colorSettings: {},
    days: 20,
  },
  fet_s_rc_60d: {
    label: '(exchange traded shares change ratio)(d60)',
    displayType: 'number_percentage',
    colorSettings: {},
    days: 60,
  },
  fet_s_rc_120d: {
    label: '(exchange traded shares change ratio)(d120)',
    displayType: 'number_percentage',
    colorSettings: {},
    days: 120,
  },
  fet_s_rc_240d: {
    label: '(exchange traded shares change ratio)(d240)',
    displayType: 'number_percentage',
    colorSettings: {},
    days: 240,
  },

  // Net subscription inflow
  fet_s_ni_1d: {
    label: '(exchange traded subscription net inflow)(d1)',
    displayType: 'number_large',
    hasCurrency: true,
    colorSettings: {},
    days: 1,
  },
  fet_s_ni_5d: {
    label: '(exchange traded subscription net inflow)(d5)',
    displayType: 'number_large',
    hasCurrency: true,
    colorSettings: {},
    days: 5,
  },
  fet_s_ni_20d: {
    label: '(exchange traded subscription net inflow)(d20)',
    displayType: 'number_large',
    hasCurrency: true,
    colorSettings: {},
    days: 20,
  },
  fet_s_ni_60d: {
    label: '(exchange traded subscription net inflow)(d60)',
    displayType: 'number_large',
    hasCurrency: true,
    colorSettings: {},
    days: 60,
  },
  fet_s_ni_120d: {
    label: '(exchange traded subscription net inflow)(d120)',
    displayType: 'number_large',
    hasCurrency: true,
    colorSettings: {},
    days: 120,
  },
  fet_s_ni_240d: {
    label: '(exchange traded subscription net inflow)(d240)',
    displayType: 'number_large',
    hasCurrency: true,
    colorSettings: {},
    days: 240,
  },

  // Manager facts
  fm_my: { label: 'management years', displayType: 'number_small' },
  fm_mfn: { label: 'fund numbers under management', displayType: 'number_small', decimalPlaces: 0 },
  fm_a_mfn: { label: 'all fund numbers under management', displayType: 'number_small', decimalPlaces: 0 },
  fm_as: { label: 'asset scale under management', displayType: 'number_large', hasCurrency: true },
  fm_nb_as: { label: 'non bond asset scale under management', displayType: 'number_large', hasCurrency: true },
  fm_r_fd: { label: 'representative fund id', displayType: 'number_large' },
  fm_p_r_d: { label: 'latest yield date', displayType: 'date' },

  // Yield of managed funds
  fm_p_r_fys: { label: 'from year start yield', displayType: 'number_percentage', colorSettings: {} },
  fm_p_r_m1: { label: 'one month yield', displayType: 'number_percentage', colorSettings: {}, months: 1 },
  fm_p_r_m3: { label: 'three months yield', displayType: 'number_percentage', colorSettings: {}, months: 3 },
  fm_p_r_m6: { label: 'six months yield', displayType: 'number_percentage', colorSettings: {}, months: 6 },
  fm_p_r_y1: { label: 'one year yield', displayType: 'number_percentage', colorSettings: {}, years: 1 },
  fm_p_r_y3: { label: 'three years yield', displayType: 'number_percentage', colorSettings: {}, years: 3 },
  fm_p_r_y5: { label: 'five years yield', displayType: 'number_percentage', colorSettings: {}, years: 5 },
  fm_p_r_y10: { label: 'ten years yield', displayType: 'number_percentage', colorSettings: {}, years: 10 },
  fm_cagr_p_r_fs: {
    label: 'annualized return rate since managed fund',
    displayType: 'number_percentage',
    colorSettings: {},
  },

  // Rank among managers of the same type
  fm_p_r_fys_rp: { label: 'same fund manager type from year start yield rank', displayType: 'number_percentage' },
  fm_p_r_m1_rp: { label: 'same fund manager type one month yield rank', displayType: 'number_percentage' },
  fm_p_r_m3_rp: { label: 'same fund manager type three months yield rank', displayType: 'number_percentage' },
  fm_p_r_m6_rp: { label: 'same fund manager type six months yield rank', displayType: 'number_percentage' },
  fm_p_r_y1_rp: { label: 'same fund manager type one year yield rank', displayType: 'number_percentage' },
  fm_p_r_y3_rp: { label: 'same fund manager type three years yield rank', displayType: 'number_percentage' },
  fm_p_r_y5_rp: { label: 'same fund manager type five years yield rank', displayType: 'number_percentage' },
  fm_p_r_y10_rp: { label: 'same fund manager type ten years yield rank', displayType: 'number_percentage' },
  fm_cagr_p_r_fs_rp: {
    label: 'same fund manager type annualized return rate since managed fund rank',
    displayType: 'number_percentage',
  },

  // Asset scale and rank
  fc_as: { label: 'asset scale', displayType: 'number_large', hasCurrency: true },
  fc_as_d: { label: 'last data date', displayType: 'date' },
  fc_as_r_d: { label: 'last data date', displayType: 'date' },
  fc_as_rp: { label: 'asset scale rank', displayType: 'number_percentage' },
  fc_h_as: { label: 'hybrid asset scale', displayType: 'number_large', hasCurrency: true },
  fc_h_as_rp: { label: 'hybrid asset scale rank', displayType: 'number_percentage' },
  fc_e_as: { label: 'equity asset scale', displayType: 'number_large', hasCurrency: true },
  fc_e_as_rp: { label: 'equity asset scale rank', displayType: 'number_percentage' },
  fc_q_as: { label: 'QDII asset scale', displayType: 'number_large', hasCurrency: true },
  fc_q_as_rp: { label: 'QDII asset scale rank', displayType: 'number_percentage' },
  fc_b_as: { label: 'bond-type asset scale', displayType: 'number_large', hasCurrency: true },
  fc_b_as_rp: { label: 'bond-type asset scale rank', displayType: 'number_percentage' },
  fc_nb_as: { label: 'non bond fund asset scale', displayType: 'number_large', hasCurrency: true },
  fc_nb_as_rp: { label: 'non bond fund asset scale rank', displayType: 'number_percentage' },
  fc_all_fn: { label: 'funds number', displayType: 'number_small', decimalPlaces: 0 },
  fc_all_fn_rp: { label: 'funds number rank', displayType: 'number_percentage', decimalPlaces: 0 },
  fc_all_mn: { label: 'fund managers number', displayType: 'number_small', decimalPlaces: 0 },

  // Bonds of a convertible-bond index
  bii_btmc: { label: 'bonds total market cap', displayType: 'number_large', hasCurrency: true },
  bii_btc_v: { label: 'bonds total conversion value', displayType: 'number_large', hasCurrency: true },
  bii_btc_pr: { label: 'bonds conversion premium rate', displayType: 'number_percentage', colorSettings: {} },
};
