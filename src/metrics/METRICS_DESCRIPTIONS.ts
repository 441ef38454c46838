import { registerMessages } from '@/i18n/catalogue';
import help from '@/i18n/messages/zh/late/help';

import type { MetricsDescription } from './types';

registerMessages(help);

const AVAILABLE_FOR_SALE_REMOVED =
  'Under Document No. 15 of 2018 of the Ministry of Finance, this item was <span class="text-danger">removed</span> from the statements; debt instruments moved to other debt investments, equity instruments to other equity instrument investments.';
const HALF_YEARS_ONLY = 'Only Q2 and Q4 has data.';
const FULL_SHAREHOLDINGS_HALF_YEARLY =
  'Only Q2 and Q4 had all sharehoings data, Q1 and Q3 only has Only top ten Shareholdings.';
const INDUSTRY_SHAREHOLDINGS_HALF_YEARLY =
  'Only Q2 and Q4 had all sharehoings data, Q1 and Q3 only has Only top ten Shareholdings. This industry is one level sw industry.';
const DOMESTIC_DEFINITION = 'Different companies may have different definitions of domestic and foreign.';
const DIVIDENDS_REINVESTED =
  'Returns are computed with all dividends <strong>reinvested</strong> on the ex-dividend day.';
const SHARES_PUBLISHED_NEXT_DAY =
  'The exchanges publish these data at about 8:00 of the next trading day, so the latest day may be missing.';

const SHARED_METRICS_DESCRIPTIONS = {
  WROE: {
    description:
      'Compared to ROE, Weighted ROE is more accurate for it considered all the changes of net assets during operation.',
    showFormula: true,
    urls: ['roe'],
    titles: ['Detail of ROE'],
  },
  WDROE: {
    description:
      'Most companies publish this value <strong>only in annual statements</strong>, and it is complete for the annual statements <strong>from 2019 on</strong>.',
  },
  CHANGES_OF_ASSETS_IMPIARMENT_LOSS: {
    description:
      'From 2019 on, the statements list this item <strong>after the total operating costs</strong> and write a loss as a negative number. To keep all years comparable, losses are still shown here as <strong>positive</strong> numbers.',
    showFormula: false,
  },
  LIABILITIES_WITH_INTEREST_TO_TOTAL_ASSETS_RATIO: {
    description:
      'The share of total assets that is paid for with debts that bear interest. The higher it is, the greater the pressure of repayment and interest.<br><br><small>Formula explanation:</small><br>Liabilities with interest = total liabilities - operating liabilities without interest, such as accounts payable, advances from customers, wages and taxes payable.',
    showFormula: true,
    urls: ['lwi'],
    titles: ['Liabilities with interest'],
  },
  ROE: { urls: ['roe'], titles: ['Detail of ROE'] },
};

const BANK_METRICS_DESCRIPTIONS = {
  CAPITAL_ADEQUACY_RATIO: {
    description:
      'Capital adequacy ratio = net capital of the bank / its risk-weighted assets. It shows how far the bank can bear losses with its own capital.',
    showFormula: false,
  },
  NET_INTEREST_MARGIN: {
    description:
      'Net interest margin = net interest income / average interest-earning assets. It shows what the bank earns on each unit of its interest-earning assets.',
    showFormula: false,
  },
  NET_INTEREST_SPREAD: {
    description:
      'Net interest spread = average yield of interest-earning assets - average cost of interest-bearing liabilities.',
    showFormula: false,
  },
};

const describeAll = (fields: string[], description: string): Record<string, MetricsDescription> =>
  Object.fromEntries(fields.map((field) => [field, { description, showFormula: false }]));

/** Help texts by table and field. */
export const METRICS_DESCRIPTIONS: Partial<Record<string, Record<string, MetricsDescription | undefined>>> = {
  ps: {
    wroe: SHARED_METRICS_DESCRIPTIONS.WROE,
    wdroe: SHARED_METRICS_DESCRIPTIONS.WDROE,
    cilor: SHARED_METRICS_DESCRIPTIONS.CHANGES_OF_ASSETS_IMPIARMENT_LOSS,
    ailor: SHARED_METRICS_DESCRIPTIONS.CHANGES_OF_ASSETS_IMPIARMENT_LOSS,
    oail: SHARED_METRICS_DESCRIPTIONS.CHANGES_OF_ASSETS_IMPIARMENT_LOSS,
    d_oi_r: { description: DOMESTIC_DEFINITION, showFormula: false },
    o_oi_r: { description: DOMESTIC_DEFINITION, showFormula: false },
    d_np_r: {
      description:
        'Only <strong>annual reports</strong> have this value. The dividend rate of a year is the sum of all dividends for that year divided by its net profit attributable to ordinary shareholders.<br><br>Example: a company pays an interim dividend of 100 million and a final dividend of 200 million for 2020 and earns 1 billion in 2020: the dividend rate of 2020 is 30%.',
      showFormula: false,
    },
    da: {
      description:
        'Only <strong>annual reports</strong> have this value. The dividend amount of a year is the sum of all dividends for that year, whenever they are paid.<br><br>Example: the interim dividend of 2020, paid in September 2020, and the final dividend of 2020, paid in June 2021, both count for 2020.',
      showFormula: false,
    },
    ra: {
      description:
        'The repurchase amount of a year is the sum of what the company paid for its own shares from the first to the last day of that year.<br><br>Example: for 2020, all repurchases between 2020-01-01 and 2020-12-31 are added up.',
      showFormula: false,
    },
  },
  bs: {
    fa: {
      description:
        'From 2018Q3, this item was changed to be the sum of the item itself and <strong>disposal of fixed assets</strong>. Earlier values were restated in the same way.',
      showFormula: false,
    },
    cip: {
      description:
        'From 2018Q3, this item was changed to be the sum of the item itself and <strong>engineering substance</strong>. Earlier values were restated in the same way.',
      showFormula: false,
    },
    ltap: {
      description:
        'From 2018Q3, this item was changed to be the sum of the item itself and <strong>special accounts payable</strong>. Earlier values were restated in the same way.',
      showFormula: false,
    },
    or: {
      description:
        'From 2018Q3, this item was changed to be the sum of the item itself and <strong>interest receivable and dividends receivable</strong>. Earlier values were restated in the same way.',
      showFormula: false,
    },
    oap: {
      description:
        'From 2018Q3, this item was changed to be the sum of the item itself and <strong>interest payable and dividends payable</strong>. Earlier values were restated in the same way.',
      showFormula: false,
    },
    lwi: {
      description:
        'Debts on which the company has to pay interest: borrowings, bonds and leases.<br><br><small>Formula explanation:</small><br>Total liabilities less the operating liabilities without interest: notes and accounts payable, advances from customers, contract liabilities, wages and taxes payable, other payables, and the non-current liabilities that are neither loans nor bonds nor leases.',
      showFormula: true,
      urls: ['lwi'],
      titles: ['Liabilities with Interest'],
    },
    lwi_ta_r: SHARED_METRICS_DESCRIPTIONS.LIABILITIES_WITH_INTEREST_TO_TOTAL_ASSETS_RATIO,
    nwc: {
      description:
        'The money that the company itself has to put into its daily business: what customers and suppliers owe it and its inventories, less what it owes to them. The idea comes from the <a href="https://en.wikipedia.org/wiki/Magic_formula_investing" target="_blank">magic formula</a>.<br><br>A <strong>negative</strong> value means that the company runs its business with the money of its customers and suppliers.',
      showFormula: true,
    },
    afsfa: { description: AVAILABLE_FOR_SALE_REMOVED, showFormula: false },
    cafsfa: { description: AVAILABLE_FOR_SALE_REMOVED, showFormula: false },
    ncafsfa: { description: AVAILABLE_FOR_SALE_REMOVED, showFormula: false },
    htmi: {
      description:
        'Under Document No. 15 of 2018 of the Ministry of Finance, this item was <span class="text-danger">removed</span> from the statements; its content moved to debt investments.',
      showFormula: false,
    },
    ri: {
      description:
        'Under Document No. 15 of 2018 of the Ministry of Finance, this item was <span class="text-danger">removed</span> from the statements; its content moved to financial investments at amortised cost.',
      showFormula: false,
    },
    dofa: {
      description:
        'Under Document No. 15 of 2018 of the Ministry of Finance, this item is no longer shown on its own; it was <span class="text-danger">merged into fixed assets</span>.',
      showFormula: false,
    },
    es: {
      description:
        'Under Document No. 15 of 2018 of the Ministry of Finance, this item is no longer shown on its own; it was <span class="text-danger">merged into construction in progress</span>.',
      showFormula: false,
    },
    sap: {
      description:
        'Under Document No. 15 of 2018 of the Ministry of Finance, this item is no longer shown on its own; it was <span class="text-danger">merged into long-term accounts payable</span>.',
      showFormula: false,
    },
    fiafvtpol: {
      description:
        'This item was <span class="text-info">added</span> under Document No. 15 of 2018 of the Ministry of Finance. It replaces financial assets at fair value through profit or loss.',
      showFormula: false,
    },
    fiaac: {
      description:
        'This item was <span class="text-info">added</span> under Document No. 15 of 2018 of the Ministry of Finance. It replaces held-to-maturity investments and receivables investments.',
      showFormula: false,
    },
    diafvtoci: {
      description:
        'This item was <span class="text-info">added</span> under Document No. 15 of 2018 of the Ministry of Finance. It replaces the debt instruments among the available-for-sale financial assets.',
      showFormula: false,
    },
    deiafvtoci: {
      description:
        'This item was <span class="text-info">added</span> under Document No. 15 of 2018 of the Ministry of Finance. It replaces the equity instruments among the available-for-sale financial assets that are not held for trading.',
      showFormula: false,
    },
    flafvtpol: {
      description:
        'This item was <span class="text-info">added</span> under Document No. 15 of 2018 of the Ministry of Finance. It replaces trading financial liabilities and those designated at fair value.',
      showFormula: false,
    },
    car: BANK_METRICS_DESCRIPTIONS.CAPITAL_ADEQUACY_RATIO,
    nim: BANK_METRICS_DESCRIPTIONS.NET_INTEREST_MARGIN,
    nis: BANK_METRICS_DESCRIPTIONS.NET_INTEREST_SPREAD,
    shbeosh_poof_ecsc_r: {
      description:
        'Public fund only provides top 10 holding stocks in Q1 and Q3, The holding ratio is lower than holding ratio of Q2 and Q4.',
      showFormula: false,
    },
    ins_h_s_r: { description: HALF_YEARS_ONLY, showFormula: false },
    ind_h_s_r: { description: HALF_YEARS_ONLY, showFormula: false },
    ind_h_as_a: { description: HALF_YEARS_ONLY, showFormula: false },
    sh_m: { description: FULL_SHAREHOLDINGS_HALF_YEARLY, showFormula: false },
    sh_m_r: { description: FULL_SHAREHOLDINGS_HALF_YEARLY, showFormula: false },
    i_sh_m: { description: INDUSTRY_SHAREHOLDINGS_HALF_YEARLY, showFormula: false },
    i_sh_m_r: { description: INDUSTRY_SHAREHOLDINGS_HALF_YEARLY, showFormula: false },
  },
  cfs: {
    ncrfdoafsfaioa: { description: AVAILABLE_FOR_SALE_REMOVED, showFormula: false },
    ncpfbafsfaioa: { description: AVAILABLE_FOR_SALE_REMOVED, showFormula: false },
  },
  m: {
    fcf: {
      description:
        'The cash that is left from operations after the company has paid for its fixed assets, intangible assets and other long-term assets. It can be used for dividends, repurchases and repayments.',
      showFormula: true,
    },
    npatoshopc_ps: {
      description:
        'Computed by this platform from the formula above with the share capital at the end of the period. The earnings per share that the company <strong>reports</strong> use the weighted share capital and may differ.',
      showFormula: true,
    },
    tetoshopc_ps: {
      description:
        'Computed by this platform from the formula above. The value in the <strong>balance sheet</strong> is the one that the company reports and may differ.',
      showFormula: true,
    },
    lwi_ta_r: SHARED_METRICS_DESCRIPTIONS.LIABILITIES_WITH_INTEREST_TO_TOTAL_ASSETS_RATIO,
    roe: SHARED_METRICS_DESCRIPTIONS.ROE,
    roe_atoshaopc: SHARED_METRICS_DESCRIPTIONS.ROE,
    roe_adnrpatoshaopc: SHARED_METRICS_DESCRIPTIONS.ROE,
    wroe: SHARED_METRICS_DESCRIPTIONS.WROE,
    rota: {
      description:
        'What the company earns on its tangible assets, whatever its taxes and its way of financing.<br><br><small>Formula explanation:</small><br>EBIT = net profit + income tax + interest expenses - interest income.<br>Tangible assets = total assets - intangible assets - goodwill.',
      showFormula: true,
      urls: ['ebit'],
      titles: ['Earnings before interest and tax'],
    },
    roic: {
      description:
        'What the company earns on all capital that investors put in, equity and debt alike. A company creates value when this return is above the cost of its capital.<br><br><small>Formula explanation:</small><br>EBIT = net profit + income tax + interest expenses - interest income.<br>Invested capital = equity + liabilities with interest.',
      showFormula: true,
      urls: ['ebit', 'lwi'],
      titles: ['Earnings before interest and tax', 'Liabilities with interest'],
    },
    roc: {
      description:
        'What the company earns on the capital that its business really needs. The idea comes from the <a href="https://en.wikipedia.org/wiki/Magic_formula_investing" target="_blank">magic formula</a>.<br><br><small>Formula explanation:</small><br>EBIT = net profit + income tax + interest expenses - interest income.<br>The capital in use is the net working capital and the fixed assets; surplus cash and goodwill are left out.',
      showFormula: true,
      urls: ['ebit', 'lwi'],
      titles: ['Earnings before interest and tax', 'Liabilities with interest'],
    },
    b_ds: {
      description:
        'From the purchase of goods to the money of the customer: the sum of the days sales of receivables, prepayments and inventories.',
      showFormula: true,
    },
    m_ds: {
      description:
        'How long the own money of the company is tied up: the days sales of business less those of payables and of advances from customers. A negative value means that customers and suppliers pay for the business.',
      showFormula: true,
    },
    car: BANK_METRICS_DESCRIPTIONS.CAPITAL_ADEQUACY_RATIO,
    nim: BANK_METRICS_DESCRIPTIONS.NET_INTEREST_MARGIN,
    nis: BANK_METRICS_DESCRIPTIONS.NET_INTEREST_SPREAD,
  },
  pm: {
    ecmc: {
      description:
        'The market value of the shares that are really traded: restricted shares and the shares of holders with 5% or more are left out.',
      showFormula: false,
    },
    ecmc_psh: {
      description:
        'The free-float market value divided by the number of shareholders. A rising value means that the shares are gathering in fewer hands.',
      showFormula: false,
    },
    pe_ttm: {
      description:
        'How many years of the current profit the market pays for the company. It suits companies with <strong>stable profits</strong>; for losses and strongly cyclical profits it says little. More in <a href="/wiki/pe-ttm" target="_blank">PE-TTM</a>.',
      showFormula: true,
    },
    d_pe_ttm: {
      description:
        'As PE-TTM, with the profit <strong>after deducting non-recurring items</strong>, such as subsidies and the sale of assets, so that it shows the valuation of the main business. More in <a href="/wiki/pe-ttm" target="_blank">PE-TTM</a>.',
      showFormula: true,
    },
    pb: {
      description:
        'What the market pays for each unit of net assets. It suits companies with <strong>many tangible assets</strong>, such as banks and cyclical industries, and less those that live on brands or research. More in <a href="/wiki/pb" target="_blank">PB</a>.',
      showFormula: true,
    },
    pb_wo_gw: {
      description:
        'As PB, with net assets <strong>without goodwill</strong>, which may lose its value in an impairment. More in <a href="/wiki/pb" target="_blank">PB</a>.',
      showFormula: true,
    },
    ps_ttm: {
      description:
        'What the market pays for each unit of revenue. It suits companies that <strong>grow fast and do not earn a profit yet</strong>; it does not show whether the revenue leaves a profit.',
      showFormula: true,
    },
    dyr: {
      description:
        'The dividends of the last twelve months relative to the price. A high value predicts a good cash return only if the company can <strong>keep up</strong> its dividends. More in <a href="/wiki/dividend-yield-ratio" target="_blank">dividend yield ratio</a>.',
      showFormula: false,
    },
    pcf_ttm: {
      description:
        'What the market pays for each unit of operating cash flow, which is harder to embellish than the profit. It suits companies with <strong>stable cash flows</strong>.',
      showFormula: true,
    },
    ey: {
      description:
        'What the business earns on the price of the whole company, debts included. It can be compared with interest rates and between companies with different debts and taxes.<br><br><small>Formula explanation:</small><br>EBIT = net profit + income tax + interest expenses - interest income.<br>Enterprise value = market capitalisation + liabilities with interest + minority interests - cash.',
      showFormula: true,
      urls: ['ebit', 'lwi'],
      titles: ['Earnings before interest and tax', 'Liabilities with Interest'],
    },
    ev_ebit_r: {
      description:
        'How many years of earnings before interest and tax the whole company costs, debts included. Unlike PE it does not depend on how the company is financed.<br><br><small>Formula explanation:</small><br>EBIT = net profit + income tax + interest expenses - interest income.<br>Enterprise value = market capitalisation + liabilities with interest + minority interests - cash.',
      showFormula: true,
      urls: ['ebit', 'lwi'],
      titles: ['Earnings before interest and tax', 'Liabilities with Interest'],
    },
    ev_ebitda_r: {
      description:
        'As EV/EBIT, with depreciation and amortisation added to the earnings. It suits companies with <strong>high depreciation</strong>.<br><br><small>Formula explanation:</small><br>EBIT = net profit + income tax + interest expenses - interest income.<br>EBITDA = EBIT + depreciation + amortisation.<br>Enterprise value = market capitalisation + liabilities with interest + minority interests - cash.',
      showFormula: true,
      urls: ['ebit', 'lwi'],
      titles: ['Earnings before interest and tax', 'Liabilities with Interest'],
    },
    r_cp: { description: 'Currently, only CNI indices has total return close point.', showFormula: false },
    r_cpc: { description: 'Currently, only CNI indices has total return close point change.', showFormula: false },
    et_shares: { description: SHARES_PUBLISHED_NEXT_DAY, showFormula: false },
    et_as: { description: SHARES_PUBLISHED_NEXT_DAY, showFormula: false },
  },
  hm: {
    p_r: {
      description: DIVIDENDS_REINVESTED,
      showFormula: false,
      urls: ['cagr-profit'],
      titles: ['Dividend and reinvest ratio of return on investment'],
    },
    cagr_p_r_fs: {
      description: DIVIDENDS_REINVESTED,
      showFormula: false,
      urls: ['cagr-profit'],
      titles: ['Dividend and reinvest ratio of return on investment'],
    },
    dfr_fs: {
      description:
        'Dividends and financing count only the <strong>market where the stock is listed</strong>: for an A share, the dividends paid on A shares and the money raised with A shares.',
      showFormula: false,
    },
    ...describeAll(
      [
        'f_p_r_fys_ssrp',
        'f_p_r_m1_ssrp',
        'f_p_r_m3_ssrp',
        'f_p_r_m6_ssrp',
        'f_p_r_y1_ssrp',
        'f_p_r_y3_ssrp',
        'f_p_r_y5_ssrp',
        'f_p_r_y10_ssrp',
        'f_cagr_p_r_fs_ssrp',
      ],
      'Same fund type means: equity、hybrid、bond-type、QDII、REIT、FOF、commodity fund',
    ),
  },
  fs_a: {},
  fm_hm: describeAll(
    [
      'fm_p_r_d',
      'fm_p_r_fys_rp',
      'fm_p_r_m1_rp',
      'fm_p_r_m3_rp',
      'fm_p_r_m6_rp',
      'fm_p_r_y1_rp',
      'fm_p_r_y3_rp',
      'fm_p_r_y5_rp',
      'fm_p_r_y10_rp',
      'fm_cagr_p_r_fs_rp',
    ],
    'Same fund manager type means: equity、hybrid、bond-type、QDII、REIT、FOF、commodity fund',
  ),
  fc_hm: {},
};
