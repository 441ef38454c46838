import type { AreaCode } from '@/constants';

import type { FsConfig, MetricsDefinition } from '../types';

export const FUND_ITEMS_TOTAL_CONFIG: FsConfig = {
  fake: {
    pm: {
      nv: { label: 'Fund Net Value', displayType: 'number_small', decimalPlaces: 4, hasCurrency: true },
      tnv: { label: 'Total Fund Net Value', displayType: 'number_small', decimalPlaces: 4, hasCurrency: true },
      fp: { label: 'Close Price', displayType: 'number_small', decimalPlaces: 4, hasCurrency: true },
      fpc: { label: 'Close Price Change', displayType: 'number_percentage' },
      et_v: { label: 'Exchange Traded Volume', displayType: 'number_large', decimalPlaces: 0 },
      et_a: { label: 'Exchange Traded Amount', displayType: 'number_large', hasCurrency: true },
      d_w_rrr: { label: 'Dividend With Reinvestment Return Rate', displayType: 'number_percentage' },
      et_shares: { label: 'Exchange Traded Fund Shares', displayType: 'number_large', decimalPlaces: 0 },
      et_shares_f: { label: 'Forward Adjusted Stock Price Exchange Traded Fund Shares', displayType: 'number_large' },
      et_as: { label: 'Exchange Traded Asset Scale', displayType: 'number_large', hasCurrency: true },
      et_snif: { label: 'Exchange traded subscription net inflow', displayType: 'number_large', hasCurrency: true },
      p_nv_pr: { label: 'Premium Rate', displayType: 'number_percentage' },
      inceptionDate: { label: 'inception date', displayType: 'date' },
    },
    bs: {
      h_a: { label: 'sharehodlers account', displayType: 'number_medium', decimalPlaces: 0, availableQuarters: [2, 4] },
      ins_h_s_r: {
        label: 'institution holder shares ratio',
        displayType: 'number_percentage',
        availableQuarters: [2, 4],
      },
      ind_h_s_r: {
        label: 'individual holder shares ratio',
        displayType: 'number_percentage',
        availableQuarters: [2, 4],
      },
      ind_h_as_a: {
        label: 'individual holder average asset scale',
        displayType: 'number_medium',
        hasCurrency: true,
        availableQuarters: [2, 4],
      },
      ei_c: { label: 'equity investment(stock)', displayType: 'number_large', hasCurrency: true },
      ei_c_r: { label: 'equity investment(stock) ratio', displayType: 'number_percentage' },
      fii_b: { label: 'fixed income investment(bond)', displayType: 'number_large', hasCurrency: true },
      fii_b_r: { label: 'fixed income investment(bond) ratio', displayType: 'number_percentage' },
      sh_m: { label: 'company shareholdings money', displayType: 'number_large', hasCurrency: true },
      sh_m_r: { label: 'company shareholdings money ratio', displayType: 'number_percentage' },
      i_sh_m: { label: 'industry shareholdings money', displayType: 'number_large', hasCurrency: true },
      i_sh_m_r: { label: 'industry shareholdings money ratio', displayType: 'number_percentage' },
      t10_sh_r: { label: 'top 10 shareholdings ratio', displayType: 'number_percentage' },
      sh_t_t: { label: 'shareholdings turnover rate', displayType: 'number_percentage', availableQuarters: [2, 4] },
      sh_b_a: { label: 'shareholdings buy amount', displayType: 'number_percentage', availableQuarters: [2, 4] },
      sh_s_a: { label: 'shareholdings sell amount', displayType: 'number_percentage', availableQuarters: [2, 4] },
      m_f: { label: 'management fees', displayType: 'number_large', hasCurrency: true, availableQuarters: [2, 4] },
      m_f_r: { label: 'management fees rate', displayType: 'number_percentage', availableQuarters: [2, 4] },
      c_f: { label: 'custodian fees', displayType: 'number_large', hasCurrency: true, availableQuarters: [2, 4] },
      c_f_r: { label: 'custodian fees rate', displayType: 'number_percentage', availableQuarters: [2, 4] },
      m_a_c_f: {
        label: 'management and custodian fees',
        displayType: 'number_large',
        hasCurrency: true,
        availableQuarters: [2, 4],
      },
      m_a_c_f_r: {
        label: 'management and custodian fees rate',
        displayType: 'number_percentage',
        availableQuarters: [2, 4],
      },
      d_r: { label: 'dividend rate', displayType: 'number_percentage', availableQuarters: [4] },
    },
  },
};

/** Only funds of these exchanges have a price beside their net value. */
const exchangeTraded: MetricsDefinition = { exchanges: ['sz', 'sh'] };

export const FUND_ITEMS_MARKET_CONFIG: Partial<Record<AreaCode, FsConfig>> = {
  cn: {
    fake: {
      pm: {
        d_w_rrr: {},
        nv: {},
        tnv: {},
        p_nv_pr: { ...exchangeTraded, colorSettings: {} },
        fp: exchangeTraded,
        fpc: { ...exchangeTraded, colorSettings: {} },
        et_v: exchangeTraded,
        et_a: exchangeTraded,
        et_shares: exchangeTraded,
        et_shares_f: exchangeTraded,
        et_as: exchangeTraded,
        et_snif: exchangeTraded,
        inceptionDate: {},
      },
      bs: {
        hi: { rowType: 't', label: 'holder info', prefix: 'Ⅰ.' },
        h_a: {},
        ins_h_s_r: {},
        ind_h_s_r: {},
        ind_h_as_a: {},
        ii: { rowType: 't', label: 'investment info', prefix: 'Ⅱ.' },
        ei_c: {},
        ei_c_r: {},
        fii_b: {},
        fii_b_r: {},
        si: { rowType: 't', label: 'shareholding info', prefix: 'Ⅲ.' },
        sh_m: {},
        sh_m_r: {},
        i_sh_m: {},
        i_sh_m_r: {},
        t10_sh_r: {},
        sh_t_t: {},
        fi: { rowType: 't', label: 'fees info', prefix: 'Ⅳ.' },
        m_f_r: {},
        c_f_r: {},
        m_a_c_f_r: {},
        m_f: {},
        c_f: {},
        m_a_c_f: {},
        di: { rowType: 't', label: 'dividend info', prefix: 'Ⅴ.' },
        d_r: {},
      },
    },
  },
};
