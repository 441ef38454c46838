import type { PackedStatements } from '../types';

export const US_STATEMENTS: PackedStatements = {
  ps: {
    items: {
      sgnae: 'Selling, general and administrative expenses',
      ieife: { label: 'Interest expenses', display: { contextLabel: 'Financial expenses' } },
      ite: 'Income tax expense',
      eps: { label: 'Earnings per share', prefix: 'Ⅳ.', rowType: 't', stockTypes: ['company'] },
      beps: {
        label: 'Basic earnings per share',
        displayType: 'number_small',
        hasCurrency: 1,
        stockTypes: ['company'],
        item: { defaultValues: { all: 'NaN' } },
        display: { colorSettings: { lower: 0 } },
      },
      t_d_spc_c: { label: 'Dividend and stock price change', prefix: 'Ⅴ.', rowType: 't' },
    },
    families: {
      non_financial: `
      toi, oi, oc, gp_m, sgnae, rade, rade_r, ieife, tp, ite, ite_tp_r, rade_tp_r, np, np_s_r, npatshaoehopc,
      npatoshopc, npatmsh, eps, beps, deps, t_d_spc_c, da, d_np_r, spc_a`,
      hybrid: `
      toi, oi, oc, gp_m, sgnae, rade, rade_r, ieife, tp, ite, ite_tp_r, rade_tp_r, np, np_s_r, npatshaoehopc,
      npatoshopc, npatmsh, eps, beps, deps, t_d_spc_c, da, d_np_r, spc_a`,
    },
  },
  bs: {
    items: {
      tca: { label: 'Total current assets', rowType: 'ei', item: { defaultValues: { all: 'NaN' } } },
      cafsfa: 'Current available-for-sale financial assets',
      ar: 'Accounts receivable',
      tnca: { label: 'Total non-current assets', rowType: 'ei', item: { defaultValues: { all: 'NaN' } } },
      ncafsfa: 'Non-current available-for-sale financial assets',
      ap: 'Accounts payable',
      drev: 'Deferred revenue',
      t_c_sh_v: { label: 'Capitalization, shareholders and valuation', prefix: 'Ⅳ.', rowType: 't' },
    },
    families: {
      non_financial: `
      ta, tca, tca_ta_r, cabb, cabb_ta_r, cafsfa, ar, i, tnca, tnca_ta_r, ncafsfa, ppe, gwaia, tl, tl_ta_r, tcl,
      tcl_tl_r, ap, drev, tncl, tncl_tl_r, ditl, toe, toe_ta_r, rtp, oci, tetoshopc, t_c_sh_v, mc, tsc, pe_ttm, pb,
      ps_ttm, dyr`,
      hybrid: `
      ta, tca, tca_ta_r, cabb, cabb_ta_r, cafsfa, ar, i, tnca, tnca_ta_r, ncafsfa, ppe, gwaia, tl, tl_ta_r, tcl,
      tcl_tl_r, ap, drev, tncl, tncl_tl_r, ditl, toe, toe_ta_r, rtp, oci, tetoshopc, t_c_sh_v, mc, tsc, pe_ttm, pb,
      ps_ttm, dyr`,
    },
  },
  cfs: {
    items: {
      ncffoa: {
        label: 'Net cash flow from operating activities',
        prefix: 'Ⅰ.',
        rowType: 'et',
        item: { defaultValues: { all: 'NaN' } },
      },
      ncpicwba: 'Net cash paid in connection with business acquisitions',
      ncffia: { label: 'Net cash flows from investing activities', prefix: 'Ⅱ.', rowType: 'et' },
      ncfffa: { label: 'Net cash flow from financing activities', prefix: 'Ⅲ.', rowType: 'et' },
      cpfd: 'Cash paid for dividends',
      niicace: { label: 'Net increase in cash and cash equivalents', prefix: 'Ⅳ.', rowType: 'et' },
      'Explanatory note': { label: 'Explanatory note', prefix: 'Ⅴ.', rowType: 't' },
      sbce: 'Share-based compensation expenses',
      daa: 'Depreciation and amortization',
    },
    families: {
      non_financial: `
      ncffoa, ncpicwba, ncffia, ncfffa, cpfd, niicace, iocacedtfier, Explanatory note, sbce, daa`,
      hybrid: `
      ncffoa, ncpicwba, ncffia, ncfffa, cpfd, niicace, iocacedtfier, Explanatory note, sbce, daa`,
    },
  },
  m: {
    items: {
      t_m_ps: { label: 'Metrics per stock', prefix: 'Ⅰ.', rowType: 't' },
      profitability: { label: 'profitability', prefix: 'Ⅱ.', rowType: 't' },
      'Operational capability(turnover rate)': {
        label: 'Operational capability(turnover rate)',
        prefix: 'Ⅲ.',
        rowType: 't',
      },
      'Operational capability(days sales)': { label: 'Operational capability(days sales)', prefix: 'Ⅳ.', rowType: 't' },
      'Debt and capital structure': { label: 'Debt and capital structure', prefix: 'Ⅴ.', rowType: 't' },
      ppe_ta_r: {
        label: 'Property, plant and equipment to total assets ratio',
        displayType: 'number_percentage',
        item: { expression: '(bs.ppe.q4/bs.ta.q4)' },
        display: {
          formula: '[@End].[Property, plant and equipment]/[@End].[Total Assets]',
          expressionType: 'percentage_status',
          tableNames: ['bs'],
        },
      },
      'Cash flow': { label: 'Cash flow', prefix: 'Ⅵ.', rowType: 't' },
    },
    families: {
      non_financial: `
      t_m_ps, tsc, npatoshopc_ps, tetoshopc_ps, rp_ps, da_ps, ncffoa_ps, profitability, roe_atoshaopc, roe, l, roa,
      ta_to, np_s_r, gp_m, Operational capability(turnover rate), i_tor, ar_tor, ap_tor, ppe_tor,
      Operational capability(days sales), i_ds, ar_ds, ap_ds, ppe_ds, tca_ds, toe_ds, Debt and capital structure,
      tl_ta_r, cabb_tcl_r, c_r, ppe_ta_r, Cash flow, ncffoaiafa, ncffoa_np_r`,
      hybrid: `
      t_m_ps, tsc, npatoshopc_ps, tetoshopc_ps, rp_ps, da_ps, ncffoa_ps, profitability, roe_atoshaopc, roe, l, roa,
      ta_to, np_s_r, gp_m, Operational capability(turnover rate), i_tor, ar_tor, ap_tor, ppe_tor,
      Operational capability(days sales), i_ds, ar_ds, ap_ds, ppe_ds, tca_ds, toe_ds, Debt and capital structure,
      tl_ta_r, cabb_tcl_r, c_r, ppe_ta_r, Cash flow, ncffoaiafa, ncffoa_np_r`,
    },
  },
  pm: {
    items: {},
    families: {
      non_financial: `
      pe_ttm, pb, ps_ttm, dyr, pcf_ttm, sp, spc, spa, cp, cpc, cpa, tv, fc_rights, bc_rights, zov_fc_rights, mc, peg,
      fet_as_ma, fet_snif_ma, ipoDate, launchDate`,
      hybrid: `
      pe_ttm, pb, ps_ttm, dyr, pcf_ttm, sp, spc, spa, cp, cpc, cpa, tv, fc_rights, bc_rights, zov_fc_rights, mc, peg,
      fet_as_ma, fet_snif_ma, ipoDate, launchDate`,
    },
  },
};
