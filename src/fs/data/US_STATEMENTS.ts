import type { PackedStatements } from '../types';

export const US_STATEMENTS: PackedStatements = {
  ps: {
    items: {
      toi: { label: 'Total operating income', prefix: 'Ⅰ.', rowType: 'et' },
      oi: 'Operating income',
      oc: { label: 'Operating cost', item: { defaultValues: { all: 'NaN' } } },
      gp_m: {
        label: 'Gross profit margin',
        rowType: 'ef',
        displayType: 'number_percentage',
        item: { expression: '(1-ps.oc.q4/ps.oi.q4)' },
        display: {
          expressions: {
            t: '1-[@End].[Operating cost]/[@End].[Operating income]',
            c: '1-([@End].[Operating cost]-[@Last].[Operating cost])/([@End].[Operating income]-[@Last].[Operating income])',
            ttm: '1-([@End].[Operating cost]+[@StartFullYear].[Operating cost]-[@Start].[Operating cost])/([@End].[Operating income]+[@StartFullYear].[Operating income]-[@Start].[Operating income])',
          },
        },
      },
      sgnae: 'Selling, general and administrative expenses',
      rade: 'Research and developement expenses',
      rade_r: {
        label: 'Research and developement expenses ratio',
        rowType: 'ef',
        displayType: 'number_percentage',
        item: { expression: '(ps.rade.q4/ps.oi.q4)' },
        display: {
          expressions: {
            t: '[@End].[Research and developement expenses]/[@End].[Operating income]',
            c: '([@End].[Research and developement expenses]-[@Last].[Research and developement expenses])/([@End].[Operating income]-[@Last].[Operating income])',
            ttm: '([@End].[Research and developement expenses]+[@StartFullYear].[Research and developement expenses]-[@Start].[Research and developement expenses])/([@End].[Operating income]+[@StartFullYear].[Operating income]-[@Start].[Operating income])',
          },
        },
      },
      ieife: { label: 'Interest expenses', display: { contextLabel: 'Financial expenses' } },
      tp: { label: 'Total profit', prefix: 'Ⅱ.', rowType: 'et', item: { defaultValues: { all: 'NaN' } } },
      ite: 'Income tax expense',
      ite_tp_r: {
        label: 'Tax to total profit ratio',
        rowType: 'ef',
        displayType: 'number_percentage',
        item: { expression: '(ps.ite.q4/ps.tp.q4)' },
        display: {
          expressions: {
            t: '[@End].[Income tax expense]/[@End].[Total profit]',
            c: '([@End].[Income tax expense]-[@Last].[Income tax expense])/([@End].[Total profit]-[@Last].[Total profit])',
            ttm: '([@End].[Income tax expense]+[@StartFullYear].[Income tax expense]-[@Start].[Income tax expense])/([@End].[Total profit]+[@StartFullYear].[Total profit]-[@Start].[Total profit])',
          },
        },
      },
      rade_tp_r: {
        label: 'Research and developement expenses to total profit ratio',
        rowType: 'ef',
        displayType: 'number_percentage',
        item: { expression: '(ps.rade.q4/ps.tp.q4)' },
        display: {
          expressions: {
            t: '[@End].[Research and developement expenses]/[@End].[Total profit]',
            c: '([@End].[Research and developement expenses]-[@Last].[Research and developement expenses])/([@End].[Total profit]-[@Last].[Total profit])',
            ttm: '([@End].[Research and developement expenses]+[@StartFullYear].[Research and developement expenses]-[@Start].[Research and developement expenses])/([@End].[Total profit]+[@StartFullYear].[Total profit]-[@Start].[Total profit])',
          },
        },
      },
      np: {
        label: 'Net profit',
        prefix: 'Ⅲ.',
        rowType: 'et',
        item: { defaultValues: { all: 'NaN' } },
        display: { colorSettings: { lower: 0 } },
      },
      np_s_r: {
        label: 'Net profit margin on sales',
        rowType: 'ef',
        displayType: 'number_percentage',
        item: { expression: '(ps.np.q4/ps.toi.q4)' },
        display: {
          expressions: {
            t: '[@End].[Net profit]/[@End].[Total operating income]',
            c: '([@End].[Net profit]-[@Last].[Net profit])/([@End].[Total operating income]-[@Last].[Total operating income])',
            ttm: '([@End].[Net profit]+[@StartFullYear].[Net profit]-[@Start].[Net profit])/([@End].[Total operating income]+[@StartFullYear].[Total operating income]-[@Start].[Total operating income])',
          },
        },
      },
      npatshaoehopc: {
        label: 'Net profit attributable to shareholders and other equity holders of parent company',
        item: { defaultValues: { all: 'NaN' } },
        display: { colorSettings: { lower: 0 } },
      },
      npatoshopc: {
        label: 'Net profit attributable to ordinary shareholders of parent company',
        item: { defaultValues: { all: 'NaN' } },
        display: { colorSettings: { lower: 0 } },
      },
      npatmsh: { label: 'Net profit attributable to minority shareholders', display: { colorSettings: { lower: 0 } } },
      eps: { label: 'Earnings per share', prefix: 'Ⅳ.', rowType: 't', stockTypes: ['company'] },
      beps: {
        label: 'Basic earnings per share',
        displayType: 'number_small',
        hasCurrency: 1,
        stockTypes: ['company'],
        item: { defaultValues: { all: 'NaN' } },
        display: { colorSettings: { lower: 0 } },
      },
      deps: {
        label: 'Diluted earnings per share',
        displayType: 'number_small',
        hasCurrency: 1,
        stockTypes: ['company'],
        item: { defaultValues: { all: 'NaN' } },
        display: { colorSettings: { lower: 0 } },
      },
      t_d_spc_c: { label: 'Dividend and stock price change', prefix: 'Ⅴ.', rowType: 't' },
      da: {
        label: 'Dividend amount',
        item: { defaultValues: { nonAnnuals: 'NaN' }, source: 'zov_task' },
        display: { availableQuarters: [4] },
      },
      d_np_r: {
        label: 'Dividend ratio',
        displayType: 'number_percentage',
        stockTypes: ['company'],
        item: { defaultValues: { all: 'NaN' }, source: 'zov_task' },
        display: { colorSettings: { upper: 0.6, lower: 0.3 }, availableQuarters: [4] },
      },
      spc_a: {
        label: 'Stock price change annually',
        displayType: 'number_percentage',
        stockTypes: ['company'],
        item: { defaultValues: { all: 'NaN' }, source: 'zov_task' },
        display: { availableQuarters: [4] },
      },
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
      ta: { label: 'Total Assets', prefix: 'Ⅰ.', rowType: 'et', item: { defaultValues: { all: 'NaN' } } },
      tca: { label: 'Total current assets', rowType: 'ei', item: { defaultValues: { all: 'NaN' } } },
      tca_ta_r: {
        label: 'Total current assets to total assets ratio',
        rowType: 'ef',
        displayType: 'number_percentage',
        item: { expression: '(bs.tca.q4/bs.ta.q4)' },
        display: { expressions: { t: '[@End].[Total current assets]/[@End].[Total Assets]' } },
      },
      cabb: 'Cash and bank balances',
      cabb_ta_r: {
        label: 'Cash and bank balances to total assets ratio',
        rowType: 'ef',
        displayType: 'number_percentage',
        item: { expression: '(bs.cabb.q4/bs.ta.q4)' },
        display: { expressions: { t: '[@End].[Cash and bank balances]/[@End].[Total Assets]' } },
      },
      cafsfa: 'Current available-for-sale financial assets',
      ar: 'Accounts receivable',
      i: 'Inventories',
      tnca: { label: 'Total non-current assets', rowType: 'ei', item: { defaultValues: { all: 'NaN' } } },
      tnca_ta_r: {
        label: 'Total non-current assets to total assets ratio',
        rowType: 'ef',
        displayType: 'number_percentage',
        item: { expression: '(bs.tnca.q4/bs.ta.q4)' },
        display: { expressions: { t: '[@End].[Total non-current assets]/[@End].[Total Assets]' } },
      },
      ncafsfa: 'Non-current available-for-sale financial assets',
      ppe: { label: 'Property, plant and equipment', item: { defaultValues: { all: 'NaN' } } },
      gwaia: 'Goodwill and intangible assets',
      tl: { label: 'Total liabilities', prefix: 'Ⅱ.', rowType: 'et', item: { defaultValues: { all: 'NaN' } } },
      tl_ta_r: {
        label: 'Debt-to-asset ratio',
        rowType: 'ef',
        displayType: 'number_percentage',
        item: { expression: '(bs.tl.q4/bs.ta.q4)' },
        display: { expressions: { t: '[@End].[Total liabilities]/[@End].[Total Assets]' } },
      },
      tcl: { label: 'Total Current Liabilities', rowType: 'ei', item: { defaultValues: { all: 'NaN' } } },
      tcl_tl_r: {
        label: 'Total current liabilities to total liabilities ratio',
        rowType: 'ef',
        displayType: 'number_percentage',
        item: { expression: '(bs.tcl.q4/bs.tl.q4)' },
        display: { expressions: { t: '[@End].[Total Current Liabilities]/[@End].[Total liabilities]' } },
      },
      ap: 'Accounts payable',
      drev: 'Deferred revenue',
      tncl: { label: 'Total non-current liabilities', rowType: 'ei' },
      tncl_tl_r: {
        label: 'Total non-current liabilities to total liabilities ratio',
        rowType: 'ef',
        displayType: 'number_percentage',
        item: { expression: '(bs.tncl.q4/bs.tl.q4)' },
        display: { expressions: { t: '[@End].[Total non-current liabilities]/[@End].[Total liabilities]' } },
      },
      ditl: 'Deferred income tax liabilities',
      toe: { label: "Total owners' equity", prefix: 'Ⅲ.', rowType: 'et', item: { defaultValues: { all: 'NaN' } } },
      toe_ta_r: {
        label: 'Equity to assets ratio',
        rowType: 'ef',
        displayType: 'number_percentage',
        item: { expression: '(bs.toe.q4/bs.ta.q4)' },
        display: { expressions: { t: "[@End].[Total owners' equity]/[@End].[Total Assets]" } },
      },
      rtp: 'Retained profits',
      oci: 'Other comprehensive income',
      tetoshopc: {
        label: 'Total equity to ordinary shareholders of parent company',
        item: { defaultValues: { all: 'NaN' } },
      },
      t_c_sh_v: { label: 'Capitalization, shareholders and valuation', prefix: 'Ⅳ.', rowType: 't' },
      mc: {
        label: 'Market Cap',
        displayType: 'number_large',
        hasCurrency: 0,
        fixedCurrencyToMarket: 1,
        expressionType: 'number_status',
        item: { source: 'zov_task' },
      },
      tsc: {
        label: 'Total Share Capital',
        displayType: 'number_large',
        hasCurrency: 0,
        expressionType: 'number_status',
        item: { source: 'zov_task' },
      },
      pe_ttm: {
        label: 'PE-TTM',
        displayType: 'number_small',
        hasCurrency: 0,
        stockTypes: ['company'],
        expressionType: 'number_status',
        item: { source: 'zov_task' },
      },
      pb: {
        label: 'PB',
        displayType: 'number_small',
        hasCurrency: 0,
        stockTypes: ['company'],
        expressionType: 'number_status',
        item: { source: 'zov_task' },
        display: { decimalPlaces: 3 },
      },
      ps_ttm: {
        label: 'PS-TTM',
        displayType: 'number_small',
        hasCurrency: 0,
        stockTypes: ['company'],
        expressionType: 'number_status',
        item: { source: 'zov_task' },
      },
      dyr: {
        label: 'Dividend Yield Ratio',
        displayType: 'number_percentage',
        stockTypes: ['company'],
        expressionType: 'number_status',
        item: { defaultValues: { all: 'NaN' }, source: 'zov_task' },
        display: { colorSettings: { upper: 0.05, lower: 0.02 } },
      },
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
      iocacedtfier: 'Influences on cash and cash equivalents due to fluctutation in exchange rate',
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
      tsc: {
        label: 'Total Share Capital',
        displayType: 'number_large',
        hasCurrency: 0,
        item: { expression: '(bs.tsc.q4)' },
        display: { expressionType: 'number_abc', tableNames: ['bs'] },
      },
      npatoshopc_ps: {
        label: 'Net profit attributable to ordinary shareholders of parent company per share',
        displayType: 'number_small',
        hasCurrency: 1,
        item: { expression: '(ps.npatoshopc.q4/bs.tsc.q4)' },
        display: {
          expressions: {
            t: '[@End].[Net profit attributable to ordinary shareholders of parent company]/[@End].[Total Share Capital]',
            c: '([@End].[Net profit attributable to ordinary shareholders of parent company]-[@Last].[Net profit attributable to ordinary shareholders of parent company])/[@End].[Total Share Capital]',
            ttm: '([@End].[Net profit attributable to ordinary shareholders of parent company]+[@StartFullYear].[Net profit attributable to ordinary shareholders of parent company]-[@Start].[Net profit attributable to ordinary shareholders of parent company])/[@End].[Total Share Capital]',
          },
          tableNames: ['ps', 'bs'],
        },
      },
      tetoshopc_ps: {
        label: 'Total equity to ordinary shareholders of parent company per share',
        displayType: 'number_small',
        hasCurrency: 1,
        item: { expression: '(bs.tetoshopc.q4/bs.tsc.q4)' },
        display: {
          expressionType: 'number_status',
          expressions: {
            t: '[@End].[Total equity to ordinary shareholders of parent company]/[@End].[Total Share Capital]',
          },
          tableNames: ['bs'],
        },
      },
      rp_ps: {
        label: 'Retained profits per share',
        displayType: 'number_small',
        hasCurrency: 1,
        item: { expression: '(bs.rtp.q4/bs.tsc.q4)' },
        display: {
          expressionType: 'number_status',
          expressions: { t: '[@End].[Retained profits]/[@End].[Total Share Capital]' },
          tableNames: ['bs'],
        },
      },
      da_ps: {
        label: 'Dividend amount per share',
        displayType: 'number_small',
        hasCurrency: 1,
        item: { expression: '(ps.da.q4/bs.tsc.q4)' },
        display: {
          expressions: {
            t: '[@End].[Dividend amount]/[@End].[Total Share Capital]',
            c: '([@End].[Dividend amount]-[@Last].[Dividend amount])/[@End].[Total Share Capital]',
            ttm: '([@End].[Dividend amount]+[@StartFullYear].[Dividend amount]-[@Start].[Dividend amount])/[@End].[Total Share Capital]',
          },
          tableNames: ['ps', 'bs'],
          availableQuarters: [4],
        },
      },
      ncffoa_ps: {
        label: 'Net cash flow from operating activities per share',
        displayType: 'number_small',
        hasCurrency: 1,
        item: { expression: '(cfs.ncffoa.q4/bs.tsc.q4)' },
        display: {
          expressions: {
            t: '[@End].[Net cash flow from operating activities]/[@End].[Total Share Capital]',
            c: '([@End].[Net cash flow from operating activities]-[@Last].[Net cash flow from operating activities])/[@End].[Total Share Capital]',
            ttm: '([@End].[Net cash flow from operating activities]+[@StartFullYear].[Net cash flow from operating activities]-[@Start].[Net cash flow from operating activities])/[@End].[Total Share Capital]',
          },
          tableNames: ['cfs', 'bs'],
        },
      },
      profitability: { label: 'profitability', prefix: 'Ⅱ.', rowType: 't' },
      roe_atoshaopc: {
        label: 'ROE attributable to ordinary shareholders of parent company',
        displayType: 'number_percentage',
        item: { expression: '(ps.npatoshopc.q4/abs(((bs.tetoshopc.q4+bs.tetoshopc.FQ)/2)))' },
        display: {
          expressions: {
            t: '[@End].[Net profit attributable to ordinary shareholders of parent company]/abs((([@End].[Total equity to ordinary shareholders of parent company]+[@Start].[Total equity to ordinary shareholders of parent company])/2))',
            c: '([@End].[Net profit attributable to ordinary shareholders of parent company]-[@Last].[Net profit attributable to ordinary shareholders of parent company])/abs((([@End].[Total equity to ordinary shareholders of parent company]+[@Start].[Total equity to ordinary shareholders of parent company])/2))',
            ttm: '([@End].[Net profit attributable to ordinary shareholders of parent company]+[@StartFullYear].[Net profit attributable to ordinary shareholders of parent company]-[@Start].[Net profit attributable to ordinary shareholders of parent company])/abs((([@End].[Total equity to ordinary shareholders of parent company]+[@Start].[Total equity to ordinary shareholders of parent company])/2))',
          },
          tableNames: ['ps', 'bs'],
          colorSettings: { lower: 0 },
        },
      },
      roe: {
        label: 'ROE',
        displayType: 'number_percentage',
        item: { expression: '(ps.np.q4/abs(((bs.toe.q4+bs.toe.FQ)/2)))' },
        display: {
          expressions: {
            t: "[@End].[Net profit]/abs((([@End].[Total owners' equity]+[@Start].[Total owners' equity])/2))",
            c: "([@End].[Net profit]-[@Last].[Net profit])/abs((([@End].[Total owners' equity]+[@Start].[Total owners' equity])/2))",
            ttm: "([@End].[Net profit]+[@StartFullYear].[Net profit]-[@Start].[Net profit])/abs((([@End].[Total owners' equity]+[@Start].[Total owners' equity])/2))",
          },
          tableNames: ['ps', 'bs'],
          colorSettings: { lower: 0 },
        },
      },
      l: {
        label: 'Leverage',
        displayType: 'number_small',
        hasCurrency: 0,
        item: { expression: '(bs.ta.q4/bs.toe.q4)' },
        display: {
          expressionType: 'number_status',
          expressions: { t: "[@End].[Total Assets]/[@End].[Total owners' equity]" },
          tableNames: ['bs'],
        },
      },
      roa: {
        label: 'ROA',
        displayType: 'number_percentage',
        item: { expression: '(ps.np.q4/abs(((bs.ta.q4+bs.ta.FQ)/2)))' },
        display: {
          expressions: {
            t: '[@End].[Net profit]/abs((([@End].[Total Assets]+[@Start].[Total Assets])/2))',
            c: '([@End].[Net profit]-[@Last].[Net profit])/abs((([@End].[Total Assets]+[@Start].[Total Assets])/2))',
            ttm: '([@End].[Net profit]+[@StartFullYear].[Net profit]-[@Start].[Net profit])/abs((([@End].[Total Assets]+[@Start].[Total Assets])/2))',
          },
          tableNames: ['ps', 'bs'],
        },
      },
      ta_to: {
        label: 'Asset turnover',
        displayType: 'number_percentage',
        item: { expression: '(ps.toi.q4/((bs.ta.q4+bs.ta.FQ)/2))' },
        display: {
          expressions: {
            t: '[@End].[Total operating income]/(([@End].[Total Assets]+[@Start].[Total Assets])/2)',
            c: '([@End].[Total operating income]-[@Last].[Total operating income])/(([@End].[Total Assets]+[@Start].[Total Assets])/2)',
            ttm: '([@End].[Total operating income]+[@StartFullYear].[Total operating income]-[@Start].[Total operating income])/(([@End].[Total Assets]+[@Start].[Total Assets])/2)',
          },
          tableNames: ['ps', 'bs'],
        },
      },
      np_s_r: {
        label: 'Net profit margin on sales',
        displayType: 'number_percentage',
        item: { expression: '(ps.np.q4/ps.toi.q4)' },
        display: {
          expressions: {
            t: '[@End].[Net profit]/[@End].[Total operating income]',
            c: '([@End].[Net profit]-[@Last].[Net profit])/([@End].[Total operating income]-[@Last].[Total operating income])',
            ttm: '([@End].[Net profit]+[@StartFullYear].[Net profit]-[@Start].[Net profit])/([@End].[Total operating income]+[@StartFullYear].[Total operating income]-[@Start].[Total operating income])',
          },
          tableNames: ['ps'],
        },
      },
      gp_m: {
        label: 'Gross profit margin',
        displayType: 'number_percentage',
        item: { expression: '(1-ps.oc.q4/ps.oi.q4)' },
        display: {
          expressions: {
            t: '1-[@End].[Operating cost]/[@End].[Operating income]',
            c: '1-([@End].[Operating cost]-[@Last].[Operating cost])/([@End].[Operating income]-[@Last].[Operating income])',
            ttm: '1-([@End].[Operating cost]+[@StartFullYear].[Operating cost]-[@Start].[Operating cost])/([@End].[Operating income]+[@StartFullYear].[Operating income]-[@Start].[Operating income])',
          },
          tableNames: ['ps'],
        },
      },
      'Operational capability(turnover rate)': {
        label: 'Operational capability(turnover rate)',
        prefix: 'Ⅲ.',
        rowType: 't',
      },
      i_tor: {
        label: 'Inventory turnover rate',
        displayType: 'number_percentage',
        item: { expression: '(ps.oc.q4/((bs.i.q4+bs.i.FQ)/2))' },
        display: {
          expressions: {
            t: '[@End].[Operating cost]/(([@End].[Inventories]+[@Start].[Inventories])/2)',
            c: '([@End].[Operating cost]-[@Last].[Operating cost])/(([@End].[Inventories]+[@Start].[Inventories])/2)',
            ttm: '([@End].[Operating cost]+[@StartFullYear].[Operating cost]-[@Start].[Operating cost])/(([@End].[Inventories]+[@Start].[Inventories])/2)',
          },
          tableNames: ['ps', 'bs'],
        },
      },
      ar_tor: {
        label: 'Accounts receivable turnover rate',
        displayType: 'number_percentage',
        item: { expression: '(ps.oi.q4/((bs.ar.q4+bs.ar.FQ)/2))' },
        display: {
          expressions: {
            t: '[@End].[Operating income]/(([@End].[Accounts receivable]+[@Start].[Accounts receivable])/2)',
            c: '([@End].[Operating income]-[@Last].[Operating income])/(([@End].[Accounts receivable]+[@Start].[Accounts receivable])/2)',
            ttm: '([@End].[Operating income]+[@StartFullYear].[Operating income]-[@Start].[Operating income])/(([@End].[Accounts receivable]+[@Start].[Accounts receivable])/2)',
          },
          tableNames: ['ps', 'bs'],
        },
      },
      ap_tor: {
        label: 'Accounts payable turnover rate',
        displayType: 'number_percentage',
        item: { expression: '((ps.oc.q4+bs.i.q4-bs.i.FQ)/((bs.ap.q4+bs.ap.FQ)/2))' },
        display: {
          expressions: {
            t: '([@End].[Operating cost]+[@End].[Inventories]-[@Start].[Inventories])/(([@End].[Accounts payable]+[@Start].[Accounts payable])/2)',
            c: '(([@End].[Operating cost]-[@Last].[Operating cost])+[@End].[Inventories]-[@Start].[Inventories])/(([@End].[Accounts payable]+[@Start].[Accounts payable])/2)',
            ttm: '(([@End].[Operating cost]+[@StartFullYear].[Operating cost]-[@Start].[Operating cost])+[@End].[Inventories]-[@Start].[Inventories])/(([@End].[Accounts payable]+[@Start].[Accounts payable])/2)',
          },
          tableNames: ['ps', 'bs'],
        },
      },
      ppe_tor: {
        label: 'Property, plant and equipment turnover rate',
        displayType: 'number_percentage',
        item: { expression: '(ps.toi.q4/((bs.ppe.q4+bs.ppe.FQ)/2 ))' },
        display: {
          expressions: {
            t: '[@End].[Total operating income]/(([@End].[Property, plant and equipment]+[@Start].[Property, plant and equipment])/2 )',
            c: '([@End].[Total operating income]-[@Last].[Total operating income])/(([@End].[Property, plant and equipment]+[@Start].[Property, plant and equipment])/2 )',
            ttm: '([@End].[Total operating income]+[@StartFullYear].[Total operating income]-[@Start].[Total operating income])/(([@End].[Property, plant and equipment]+[@Start].[Property, plant and equipment])/2 )',
          },
          tableNames: ['ps', 'bs'],
        },
      },
      'Operational capability(days sales)': { label: 'Operational capability(days sales)', prefix: 'Ⅳ.', rowType: 't' },
      i_ds: {
        label: 'Days sales of inventory',
        displayType: 'number_small',
        hasCurrency: 0,
        expressionType: 'number_cbc',
        item: { expression: '(360/(ps.oc.q4/((bs.i.q4+bs.i.FQ)/2)))', dividedByQuarter: 1 },
        display: {
          expressions: {
            t: '360/([@End].[Operating cost]/(([@End].[Inventories]+[@Start].[Inventories])/2))',
            c: '360/(([@End].[Operating cost]-[@Last].[Operating cost])/(([@End].[Inventories]+[@Start].[Inventories])/2))',
            ttm: '360/(([@End].[Operating cost]+[@StartFullYear].[Operating cost]-[@Start].[Operating cost])/(([@End].[Inventories]+[@Start].[Inventories])/2))',
          },
          tableNames: ['ps', 'bs'],
        },
      },
      ar_ds: {
        label: 'Days sales of accounts receivable',
        displayType: 'number_small',
        hasCurrency: 0,
        expressionType: 'number_cbc',
        item: { expression: '(360/(ps.oi.q4/((bs.ar.q4+bs.ar.FQ)/2)))', dividedByQuarter: 1 },
        display: {
          expressions: {
            t: '360/([@End].[Operating income]/(([@End].[Accounts receivable]+[@Start].[Accounts receivable])/2))',
            c: '360/(([@End].[Operating income]-[@Last].[Operating income])/(([@End].[Accounts receivable]+[@Start].[Accounts receivable])/2))',
            ttm: '360/(([@End].[Operating income]+[@StartFullYear].[Operating income]-[@Start].[Operating income])/(([@End].[Accounts receivable]+[@Start].[Accounts receivable])/2))',
          },
          tableNames: ['ps', 'bs'],
        },
      },
      ap_ds: {
        label: 'Days sales of accounts payable',
        displayType: 'number_small',
        hasCurrency: 0,
        expressionType: 'number_cbc',
        item: { expression: '(360/((ps.oc.q4+bs.i.q4-bs.i.FQ)/((bs.ap.q4+bs.ap.FQ)/2)))', dividedByQuarter: 1 },
        display: {
          expressions: {
            t: '360/(([@End].[Operating cost]+[@End].[Inventories]-[@Start].[Inventories])/(([@End].[Accounts payable]+[@Start].[Accounts payable])/2))',
            c: '360/((([@End].[Operating cost]-[@Last].[Operating cost])+[@End].[Inventories]-[@Start].[Inventories])/(([@End].[Accounts payable]+[@Start].[Accounts payable])/2))',
            ttm: '360/((([@End].[Operating cost]+[@StartFullYear].[Operating cost]-[@Start].[Operating cost])+[@End].[Inventories]-[@Start].[Inventories])/(([@End].[Accounts payable]+[@Start].[Accounts payable])/2))',
          },
          tableNames: ['ps', 'bs'],
        },
      },
      ppe_ds: {
        label: 'Days sales of property, plant and equipment',
        displayType: 'number_small',
        hasCurrency: 0,
        expressionType: 'number_cbc',
        item: { expression: '(360/(ps.toi.q4/((bs.ppe.q4+bs.ppe.FQ)/2 )))', dividedByQuarter: 1 },
        display: {
          expressions: {
            t: '360/([@End].[Total operating income]/(([@End].[Property, plant and equipment]+[@Start].[Property, plant and equipment])/2 ))',
            c: '360/(([@End].[Total operating income]-[@Last].[Total operating income])/(([@End].[Property, plant and equipment]+[@Start].[Property, plant and equipment])/2 ))',
            ttm: '360/(([@End].[Total operating income]+[@StartFullYear].[Total operating income]-[@Start].[Total operating income])/(([@End].[Property, plant and equipment]+[@Start].[Property, plant and equipment])/2 ))',
          },
          tableNames: ['ps', 'bs'],
        },
      },
      tca_ds: {
        label: 'Days sales of total current assets',
        displayType: 'number_small',
        hasCurrency: 0,
        expressionType: 'number_cbc',
        item: { expression: '(360/(ps.toi.q4/((bs.tca.q4+bs.tca.FQ)/2 )))', dividedByQuarter: 1 },
        display: {
          expressions: {
            t: '360/([@End].[Total operating income]/(([@End].[Total current assets]+[@Start].[Total current assets])/2 ))',
            c: '360/(([@End].[Total operating income]-[@Last].[Total operating income])/(([@End].[Total current assets]+[@Start].[Total current assets])/2 ))',
            ttm: '360/(([@End].[Total operating income]+[@StartFullYear].[Total operating income]-[@Start].[Total operating income])/(([@End].[Total current assets]+[@Start].[Total current assets])/2 ))',
          },
          tableNames: ['ps', 'bs'],
        },
      },
      toe_ds: {
        label: "Days sales of total owners' equity",
        displayType: 'number_small',
        hasCurrency: 0,
        expressionType: 'number_cbc',
        item: { expression: '(360/(ps.toi.q4/((bs.toe.q4+bs.toe.FQ)/2)))', dividedByQuarter: 1 },
        display: {
          expressions: {
            t: "360/([@End].[Total operating income]/(([@End].[Total owners' equity]+[@Start].[Total owners' equity])/2))",
            c: "360/(([@End].[Total operating income]-[@Last].[Total operating income])/(([@End].[Total owners' equity]+[@Start].[Total owners' equity])/2))",
            ttm: "360/(([@End].[Total operating income]+[@StartFullYear].[Total operating income]-[@Start].[Total operating income])/(([@End].[Total owners' equity]+[@Start].[Total owners' equity])/2))",
          },
          tableNames: ['ps', 'bs'],
        },
      },
      'Debt and capital structure': { label: 'Debt and capital structure', prefix: 'Ⅴ.', rowType: 't' },
      tl_ta_r: {
        label: 'Debt-to-asset ratio',
        displayType: 'number_percentage',
        item: { expression: '(bs.tl.q4/bs.ta.q4)' },
        display: {
          expressionType: 'percentage_status',
          expressions: { t: '[@End].[Total liabilities]/[@End].[Total Assets]' },
          tableNames: ['bs'],
        },
      },
      cabb_tcl_r: {
        label: 'Cash and bank balances to total current liabilities ratio',
        displayType: 'number_percentage',
        item: { expression: '(bs.cabb.q4/bs.tcl.q4)' },
        display: {
          expressionType: 'percentage_status',
          expressions: { t: '[@End].[Cash and bank balances]/[@End].[Total Current Liabilities]' },
          tableNames: ['bs'],
        },
      },
      c_r: {
        label: 'Current ratio',
        displayType: 'number_small',
        hasCurrency: 0,
        item: { expression: '(bs.tca.q4/bs.tcl.q4)' },
        display: {
          expressionType: 'number_status',
          expressions: { t: '[@End].[Total current assets]/[@End].[Total Current Liabilities]' },
          tableNames: ['bs'],
        },
      },
      ppe_ta_r: {
        label: 'Property, plant and equipment to total assets ratio',
        displayType: 'number_percentage',
        item: { expression: '(bs.ppe.q4/bs.ta.q4)' },
        display: {
          expressionType: 'percentage_status',
          expressions: { t: '[@End].[Property, plant and equipment]/[@End].[Total Assets]' },
          tableNames: ['bs'],
        },
      },
      'Cash flow': { label: 'Cash flow', prefix: 'Ⅵ.', rowType: 't' },
      ncffoaiafa: {
        label: 'Net cash flow from operating activities and investing activities and financing activities',
        item: { expression: '(cfs.ncffoa.q4+cfs.ncffia.q4+cfs.ncfffa.q4)' },
        display: {
          expressions: {
            t: '[@End].[Net cash flow from operating activities]+[@End].[Net cash flows from investing activities]+[@End].[Net cash flow from financing activities]',
            c: '([@End].[Net cash flow from operating activities]-[@Last].[Net cash flow from operating activities])+([@End].[Net cash flows from investing activities]-[@Last].[Net cash flows from investing activities])+([@End].[Net cash flow from financing activities]-[@Last].[Net cash flow from financing activities])',
            ttm: '([@End].[Net cash flow from operating activities]+[@StartFullYear].[Net cash flow from operating activities]-[@Start].[Net cash flow from operating activities])+([@End].[Net cash flows from investing activities]+[@StartFullYear].[Net cash flows from investing activities]-[@Start].[Net cash flows from investing activities])+([@End].[Net cash flow from financing activities]+[@StartFullYear].[Net cash flow from financing activities]-[@Start].[Net cash flow from financing activities])',
          },
          tableNames: ['cfs'],
        },
      },
      ncffoa_np_r: {
        label: 'Net cash flow from operating activities to net profit ratio',
        displayType: 'number_percentage',
        item: { expression: '(cfs.ncffoa.q4/ps.np.q4)' },
        display: {
          expressions: {
            t: '[@End].[Net cash flow from operating activities]/[@End].[Net profit]',
            c: '([@End].[Net cash flow from operating activities]-[@Last].[Net cash flow from operating activities])/([@End].[Net profit]-[@Last].[Net profit])',
            ttm: '([@End].[Net cash flow from operating activities]+[@StartFullYear].[Net cash flow from operating activities]-[@Start].[Net cash flow from operating activities])/([@End].[Net profit]+[@StartFullYear].[Net profit]-[@Start].[Net profit])',
          },
          tableNames: ['cfs', 'ps'],
        },
      },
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
    items: {
      pe_ttm: {
        displayType: 'number_small',
        hasCurrency: 0,
        item: {
          expression: "(<%= marketCap %>/(ps.npatoshopc.q4+ps.npatoshopc.Q'4-ps.npatoshopc.q'4))",
          hasStatistics: true,
        },
        display: {
          expressions: {
            t: '[marketCap]/([@End].[Net profit attributable to ordinary shareholders of parent company]+[@StartFullYear].[Net profit attributable to ordinary shareholders of parent company]-[@Start].[Net profit attributable to ordinary shareholders of parent company])',
          },
          colorSettings: { lower: 0, isOppsite: true },
        },
      },
      pb: {
        displayType: 'number_small',
        hasCurrency: 0,
        item: { expression: '(<%= marketCap %>/(bs.tetoshopc.q4+<%= netAssetsChange %>))', hasStatistics: true },
        display: {
          expressions: {
            t: '[marketCap]/([@End].[Total equity to ordinary shareholders of parent company]+[netAssetsChange])',
          },
          colorSettings: { lower: 0, isOppsite: true },
          decimalPlaces: 3,
        },
      },
      ps_ttm: {
        displayType: 'number_small',
        hasCurrency: 0,
        item: { expression: "(<%= marketCap %>/(ps.toi.q4+ps.toi.Q'4-ps.toi.q'4))", hasStatistics: true },
        display: {
          expressions: {
            t: '[marketCap]/([@End].[Total operating income]+[@StartFullYear].[Total operating income]-[@Start].[Total operating income])',
          },
          colorSettings: { lower: 0, isOppsite: true },
        },
      },
      dyr: {
        displayType: 'number_percentage',
        item: { hasStatistics: true },
        display: { colorSettings: { upper: 0.05, lower: 0.02 } },
      },
      pcf_ttm: {
        displayType: 'number_small',
        hasCurrency: 0,
        stockTypes: ['company'],
        item: { expression: "(<%= marketCap %>/(cfs.ncffoa.q4+cfs.ncffoa.Q'4-cfs.ncffoa.q'4))", hasStatistics: true },
        display: {
          expressions: {
            t: '[marketCap]/([@End].[Net cash flow from operating activities]+[@StartFullYear].[Net cash flow from operating activities]-[@Start].[Net cash flow from operating activities])',
          },
          colorSettings: { lower: 0, isOppsite: true },
        },
      },
      sp: { displayType: 'number_small', hasCurrency: 1, stockTypes: ['company'] },
      spc: { displayType: 'number_percentage', stockTypes: ['company'], display: { colorSettings: {} } },
      spa: {
        displayType: 'number_percentage',
        stockTypes: ['company'],
        display: { colorSettings: { upper: 0.8, lower: 0.2 } },
      },
      cp: { displayType: 'number_small', hasCurrency: 0, stockTypes: ['index'] },
      cpc: { displayType: 'number_percentage', stockTypes: ['index'], display: { colorSettings: {} } },
      cpa: {
        displayType: 'number_percentage',
        stockTypes: ['index'],
        display: { colorSettings: { upper: 0.8, lower: 0.2 } },
      },
      tv: { displayType: 'number_medium', hasCurrency: 0, stockTypes: ['company', 'index'] },
      fc_rights: { displayType: 'number_small', hasCurrency: 1, stockTypes: ['company'] },
      bc_rights: { displayType: 'number_small', hasCurrency: 1, stockTypes: ['company'] },
      zov_fc_rights: { displayType: 'number_small', hasCurrency: 1, stockTypes: ['company'] },
      mc: {},
      peg: { displayType: 'number_small', hasCurrency: 0, stockTypes: ['company'], item: { unsupportHistory: true } },
      fet_as_ma: { stockTypes: ['index'] },
      fet_snif_ma: { stockTypes: ['index'] },
      ipoDate: { displayType: 'date', stockTypes: ['company'], item: { unsupportHistory: true } },
      launchDate: { displayType: 'date', stockTypes: ['index', 'industry'], item: { unsupportHistory: true } },
    },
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
