/*
 * Declares the macroeconomic pages as an array of route trees, with no common root entry, so
 * whoever mounts them supplies the parent. Topics are either single pages or groups, and groups
 * split by area, by period or by subject, up to three levels deep. The entries are pure data:
 * there are no imported conditions and no displayCallback, so what is listed does not depend on a
 * stock. What a page shows is described by its meta, chiefly areaCode and, on many pages, a list
 * of indexes.
 */
import type { RouteConfig } from '../types';

/**
 * Each leaf sets its own areaCode, even below a 'cn' or 'us' group, because the groups by area do
 * not carry it; a new leaf must set it too. Names such as 'cn' and 'cpi' recur, so only the chain
 * identifies a page: priceIndex redirects to cn and then cpi, while interestRates goes to cn and
 * then lpr. Redirects need not be the first child: securityMarket opens stampDuty, its third. Four
 * interest rate pages pair hasPc: false with hasPcSeo: true, beside a combined page that leaves
 * hasPcSeo unset. Under realEstate, chartNames is a list since one page can need two charts.
 */
export const MACRO_ROUTE_CONFIG: RouteConfig[] = [
  {
    name: 'securityMarket',
    defaultRedirect: 'stampDuty',
    meta: { text: 'security market' },
    children: [
      {
        name: 'investor',
        meta: {
          text: 'investor',
          areaCode: 'cn',
          hasPcSeo: true,
          indexes: [
            'investor',
            'New Natural Investors',
            'New Non-natural Investors',
            'Natural Investors',
            'Non-natural Investors',
          ],
        },
      },
      {
        name: 'creditSecuritiesAccount',
        meta: {
          text: 'credit securities account',
          areaCode: 'cn',
          hasPcSeo: true,
          indexes: [
            'credit securities account',
            'Individual Credit Securities Accounts',
            'Organisation Credit Securities Accounts',
            'New Organisation Credit Securities Accounts',
            'New Individual Credit Securities Accounts',
            'Deactived Organisation Credit Securities Accounts',
            'Deactived Individual Credit Securities Accounts',
          ],
        },
      },
      { name: 'stampDuty', meta: { text: 'stamp duty', areaCode: 'cn', hasPcSeo: true } },
    ],
  },
  {
    name: 'priceIndex',
    defaultRedirect: 'cn',
    meta: { text: 'price index', hasChildMenus: true },
    children: [
      {
        name: 'cn',
        defaultRedirect: 'cpi',
        meta: { text: 'CN', hasChildMenus: true },
        children: [
          {
            name: 'cpi',
            meta: {
              text: 'consumer price index',
              areaCode: 'cn',
              hasPcSeo: true,
              indexes: ['price index', 'CPI', 'Consumer price index'],
            },
          },
          {
            name: 'ppi',
            meta: {
              text: 'producer price index',
              areaCode: 'cn',
              hasPcSeo: true,
              indexes: [
                'price index',
                'PPI',
                'PPPI',
                'Industrial product price index',
                'Industrial producer purchase price index',
              ],
            },
          },
          {
            name: 'pmi',
            meta: {
              text: 'purchasing managers index',
              areaCode: 'cn',
              hasPcSeo: true,
              indexes: [
                'price index',
                'PMI',
                'Manufacturing industry PMI',
                'Non-Manufacturing industry PMI',
                'Composite PMI',
              ],
            },
          },
        ],
      },
      {
        name: 'us',
        defaultRedirect: 'cpi',
        meta: { text: 'US', hasChildMenus: true },
        children: [
          {
            name: 'cpi',
            meta: {
              text: 'consumer price index',
              areaCode: 'us',
              hasPcSeo: true,
              indexes: ['price index', 'CPI', 'Consumer price index'],
            },
          },
          {
            name: 'ppi',
            meta: {
              text: 'producer price index',
              areaCode: 'us',
              hasPcSeo: true,
              indexes: ['price index', 'PPI', 'Producer price index'],
            },
          },
          {
            name: 'pmi',
            meta: {
              text: 'purchasing managers index',
              areaCode: 'us',
              hasPcSeo: true,
              indexes: ['price index', 'PMI', 'Manufacturing industry PMI'],
            },
          },
        ],
      },
    ],
  },
  {
    name: 'requiredReserves',
    meta: { text: 'required reserves', areaCode: 'cn', hasPcSeo: true, indexes: ['required reserves'] },
  },
  {
    name: 'moneySupply',
    defaultRedirect: 'cn',
    meta: { text: 'money supply', hasChildMenus: true },
    children: [
      { name: 'cn', meta: { text: 'CN', areaCode: 'cn', hasPcSeo: true, indexes: ['money supply', 'M0', 'M1', 'M2'] } },
      {
        name: 'hk',
        meta: { text: 'HK', areaCode: 'hk', isNew: true, hasPcSeo: true, indexes: ['money supply', 'M1', 'M2', 'M3'] },
      },
      {
        name: 'us',
        meta: { text: 'US', areaCode: 'us', isNew: true, hasPcSeo: true, indexes: ['money supply', 'M1', 'M2'] },
      },
    ],
  },
  {
    name: 'nationalDebt',
    defaultRedirect: 'cn',
    meta: { text: 'national debt', hasChildMenus: true },
    children: [
      { name: 'cn', meta: { text: 'china bound national debt', areaCode: 'cn', hasPcSeo: true } },
      { name: 'us', meta: { text: 'us federal national debt', areaCode: 'us', hasPcSeo: true } },
    ],
  },
  {
    name: 'interestRates',
    defaultRedirect: 'cn',
    meta: { text: 'Interest rates', isNew: true, hasChildMenus: true },
    children: [
      {
        name: 'cn',
        defaultRedirect: 'lpr',
        meta: { text: 'CN', isNew: true, indexes: ['Interest rates'] },
        children: [
          {
            name: 'shibor',
            meta: { text: 'Shanghai Interbank Offered Rate', areaCode: 'cn', isNew: true, hasPcSeo: true },
          },
          {
            name: 'certificatesOfDeposit',
            meta: {
              text: 'Chinabond Commercial Bank Interbank Deposit Certificate Yield',
              areaCode: 'cn',
              isNew: true,
              hasPcSeo: true,
            },
          },
          { name: 'mlf', meta: { text: 'medium-term lending facility', areaCode: 'cn', hasPcSeo: true } },
          { name: 'lpr', meta: { text: 'loan prime rate', areaCode: 'cn', hasPcSeo: true } },
          { name: 'fixingRepoRate', meta: { text: 'fixing repo rate', areaCode: 'cn', isNew: true, hasPcSeo: true } },
          { name: 'bank', meta: { text: 'Deposit and loan interest rates', areaCode: 'cn' } },
          { name: 'lendingRates', meta: { text: 'lending rates', areaCode: 'cn', hasPcSeo: true, hasPc: false } },
          {
            name: 'depositInterestRate',
            meta: { text: 'deposit interest rate', areaCode: 'cn', hasPcSeo: true, hasPc: false },
          },
        ],
      },
      {
        name: 'hk',
        defaultRedirect: 'shibor',
        meta: { text: 'HK', isNew: true, indexes: ['Interest rates'] },
        children: [
          {
            name: 'shibor',
            meta: { text: 'Hong Kong Interbank Offered Rate', areaCode: 'hk', isNew: true, hasPcSeo: true },
          },
        ],
      },
      {
        name: 'us',
        defaultRedirect: 'eff',
        meta: { text: 'US', indexes: ['Interest rates'] },
        children: [
          {
            name: 'eff',
            meta: {
              text: 'federal funds effective rate',
              areaCode: 'us',
              hasPcSeo: true,
              indexes: ['Interest rates', 'federal funds effective rate'],
            },
          },
          {
            name: 'cp',
            meta: {
              text: 'Commercial paper',
              areaCode: 'us',
              indexes: ['Commercial paper', 'Nonfinancial commercial paper'],
            },
          },
          { name: 'fcp', meta: { text: 'financial commercial paper', areaCode: 'us', hasPcSeo: true, hasPc: false } },
          {
            name: 'nfcp',
            meta: { text: 'non-financial commercial paper', areaCode: 'us', hasPcSeo: true, hasPc: false },
          },
          { name: 'bpl', meta: { text: 'Bank prime loan', areaCode: 'us', hasPcSeo: true } },
          { name: 'dwpc', meta: { text: 'Discount window primary credit', areaCode: 'us', hasPcSeo: true } },
          { name: 'smtb', meta: { text: 'Treasury bills (secondary market)', areaCode: 'us', hasPcSeo: true } },
          { name: 'ii', meta: { text: 'Inflation indexed', areaCode: 'us', hasPcSeo: true } },
        ],
      },
    ],
  },
  {
    name: 'socialFinancing',
    meta: { text: 'social financing', areaCode: 'cn', hasPcSeo: true, indexes: ['social financing'] },
  },
  {
    name: 'rmbLoansAndDeposits',
    defaultRedirect: 'rmbLoans',
    meta: { text: 'Rmb loans and deposits', areaCode: 'cn' },
    children: [
      { name: 'rmbLoans', meta: { text: 'Rmb Loans', areaCode: 'cn', hasPcSeo: true } },
      { name: 'rmbDeposits', meta: { text: 'Rmb deposits', areaCode: 'cn', hasPcSeo: true } },
    ],
  },
  {
    name: 'centralBankBalanceSheet',
    meta: { text: 'central bank balance sheet', areaCode: 'cn', isNew: true, hasPcSeo: true },
  },
  {
    name: 'officialReserveAssets',
    meta: { text: 'official reserve assets', areaCode: 'cn', isNew: true, hasPcSeo: true },
  },
  { name: 'foreignAssets', meta: { text: 'Foreign Assets', areaCode: 'cn', hasPcSeo: true } },
  {
    name: 'variousDomesticDebtSecurities',
    meta: {
      text: 'various domestic debt securities',
      areaCode: 'cn',
      hasPcSeo: true,
      indexes: [
        'various domestic debt securities',
        'government securities',
        'financial bonds',
        'corporate debenture bonds',
        'international institution bonds',
      ],
    },
  },
  {
    name: 'finance',
    defaultRedirect: 'yearly',
    meta: { text: 'finance', hasChildMenus: true },
    children: [
      {
        name: 'yearly',
        meta: {
          text: 'yearly data',
          areaCode: 'cn',
          hasPcSeo: true,
          indexes: [
            'finance',
            'national government revenue',
            'national government expenditure',
            'central government revenue',
            'central government expenditure',
            'local governments expenditure',
            'local governments revenue',
            'increase rates of expenditure',
            'increase rates of revenue',
            'taxes',
            'domestic value-added tax',
            'domestic consumption tax',
            'individual income tax',
            'tariffs',
            'corporate income tax',
          ],
        },
      },
      {
        name: 'monthly',
        meta: {
          text: 'monthly data',
          areaCode: 'cn',
          hasPcSeo: true,
          indexes: [
            'finance',
            'Government Revenue',
            'Government Expenditure',
            'Government Revenue, Accumulated Growth Rate',
            'Government Expenditure , Accumulated Growth Rate',
          ],
        },
      },
    ],
  },
  { name: 'treasury', meta: { text: 'treasury', areaCode: 'cn', isNew: true, hasPcSeo: true } },
  { name: 'levrageRatio', meta: { text: 'leverage ratio', areaCode: 'cn', hasPcSeo: true } },
  { name: 'population', meta: { text: 'population', areaCode: 'cn', hasPcSeo: true } },
  {
    name: 'gdp',
    defaultRedirect: 'cn',
    meta: { text: 'GDP', hasChildMenus: true },
    children: [
      {
        name: 'cn',
        defaultRedirect: 'currentPrices',
        meta: { text: 'CN', isNew: true, hasChildMenus: true },
        children: [
          {
            name: 'currentPrices',
            meta: {
              text: 'current prices',
              areaCode: 'cn',
              hasPcSeo: true,
              indexes: ['GDP', 'GDP Growth Rate', 'GDP Growth Rate, Accumulated Growth Rate'],
            },
          },
          { name: 'constantPrices', meta: { text: 'constant prices', areaCode: 'cn', hasPcSeo: true } },
        ],
      },
      { name: 'us', meta: { text: 'US', areaCode: 'us', isNew: true, hasPcSeo: true, indexes: ['GDP'] } },
    ],
  },
  {
    name: 'unemploymentRate',
    defaultRedirect: 'us',
    meta: { text: 'unemployment rate', isNew: true, hasChildMenus: true },
    children: [{ name: 'us', meta: { text: 'US', areaCode: 'us', hasPcSeo: true, indexes: ['unemployment rate'] } }],
  },
  { name: 'socialRetailConsumer', meta: { text: 'social retail consumer', areaCode: 'cn', hasPcSeo: true } },
  {
    name: 'foreignTrade',
    meta: {
      text: 'foreign trade',
      areaCode: 'cn',
      hasPcSeo: true,
      indexes: [
        'foreign trade',
        'Total exports(rmb)',
        'Total imports(rmb)',
        'Total exports(usd)',
        'Total imports(usd)',
      ],
    },
  },
  { name: 'balanceOfPayments', meta: { text: 'Balance of payments', areaCode: 'cn', isNew: true, hasPcSeo: true } },
  {
    name: 'trafficTransportation',
    meta: {
      text: 'traffic transportation',
      areaCode: 'cn',
      hasPcSeo: true,
      indexes: ['railway freight volume', 'traffic transportation'],
    },
  },
  {
    name: 'investmentInFixedAssets',
    meta: {
      text: 'investment in fixed assets',
      areaCode: 'cn',
      hasPcSeo: true,
      indexes: [
        'investment in fixed assets',
        'state budgetary funds',
        'domestic loans',
        'introducing foreign investment',
        'self funds',
        'other funds',
        'building installation engineering',
        'purchase equipment and instruments',
        'other expenses',
      ],
    },
  },
  {
    name: 'realEstate',
    defaultRedirect: 'investmentAmount',
    meta: { text: 'real estate', hasChildMenus: true },
    children: [
      {
        name: 'investmentAmount',
        meta: {
          text: 'investment amount',
          areaCode: 'cn',
          hasPcSeo: true,
          chartNames: ['investment-amount'],
          indexes: ['real estate', 'total of real estate investment'],
        },
      },
      {
        name: 'constructionAndCompletion',
        meta: {
          text: 'construction and completion',
          areaCode: 'cn',
          hasPcSeo: true,
          chartNames: ['construction-and-completion'],
          indexes: ['real estate', 'real estate construction and completed area'],
        },
      },
      {
        name: 'landPurchase',
        meta: {
          text: 'land purchase',
          areaCode: 'cn',
          hasPcSeo: true,
          chartNames: ['land-purchase'],
          indexes: ['land purchase area', 'land transaction price'],
        },
      },
      {
        name: 'salesOfCommercialHousing',
        meta: {
          text: 'sales of commercial housing',
          areaCode: 'cn',
          hasPcSeo: true,
          chartNames: ['commercial-housing', 'commercial-residential-housing'],
          indexes: [
            'land purchase area',
            'sales area of commercial housing',
            'sales total of commercial housing',
            'sales area of commercial residential buildings',
            'sales total of commercial residential buildings',
          ],
        },
      },
    ],
  },
  {
    name: 'energy',
    meta: {
      text: 'energy',
      areaCode: 'cn',
      hasPcSeo: true,
      indexes: [
        'energy',
        'Total electricity consumption',
        'Elasticity coefficient of electricity production',
        'Elasticity coefficient of electricity consumption',
        'Thermal power production',
        'Hydro power production',
        'Wind power production',
        'Nuclear power production',
        'Solar power production',
      ],
    },
  },
  {
    name: 'bulkCommodity',
    defaultRedirect: 'crudeOil',
    meta: { text: 'bulk commodity', hasChildMenus: true },
    children: [
      { name: 'crudeOil', meta: { text: 'crude oil', areaCode: 'us', hasPcSeo: true } },
      { name: 'naturalGas', meta: { text: 'natural gas', areaCode: 'us', hasPcSeo: true } },
      { name: 'gold', search: ':metricsName', meta: { text: 'gold', areaCode: 'us', hasPcSeo: true } },
      { name: 'silver', search: ':metricsName', meta: { text: 'silver', areaCode: 'us', hasPcSeo: true } },
      { name: 'platinum', search: ':metricsName', meta: { text: 'platinum', areaCode: 'us', hasPcSeo: true } },
      {
        name: 'nonFerrousMetals',
        search: ':metricsName',
        meta: {
          text: 'non ferrous metals',
          areaCode: 'us',
          hasPcSeo: true,
          indexes: ['non ferrous metals', 'copper', 'zinc', 'lead', 'aluminium', 'nickel', 'tin'],
        },
      },
    ],
  },
  {
    name: 'currencyExchangeRate',
    meta: { text: 'currency exchange rate', areaCode: 'cn', indexes: ['currency exchange rate', 'usdx'] },
  },
  { name: 'futures', meta: { text: 'futures', areaCode: 'cn', isNew: true, hasPcSeo: true, indexes: ['futures'] } },
  {
    name: 'industrialization',
    defaultRedirect: 'aboveDesignatedScaleEnterprisesTotalProfit',
    meta: { text: 'industrialization', isNew: true, hasChildMenus: true },
    children: [
      {
        name: 'industrialEnterprisesOperatingIncome',
        meta: {
          text: 'Industrial enterprises operating income',
          areaCode: 'cn',
          hasPcSeo: true,
          indexes: ['Industrial enterprises operating income', 'industrialization'],
        },
      },
      {
        name: 'aboveDesignatedScaleEnterprisesTotalProfit',
        meta: {
          text: 'Total profits of industrial enterprises',
          areaCode: 'cn',
          hasPcSeo: true,
          indexes: ['Total profits of industrial enterprises', 'industrialization'],
        },
      },
      {
        name: 'industrialEnterprisesProduction',
        meta: {
          text: 'Industrial enterprises production',
          areaCode: 'cn',
          hasPcSeo: true,
          indexes: ['Industrial enterprises production', 'industrialization'],
        },
      },
      {
        name: 'industrialEnterprisesInventories',
        meta: {
          text: 'Industrial enterprises inventories',
          areaCode: 'cn',
          hasPcSeo: true,
          indexes: ['Industrial enterprises inventories', 'industrialization'],
        },
      },
      {
        name: 'industrialEnterprisesNumber',
        meta: {
          text: 'Industrial enterprises number',
          areaCode: 'cn',
          hasPcSeo: true,
          indexes: ['Industrial enterprises number', 'industrialization'],
        },
      },
      {
        name: 'industrialEnterprisesAverageWorkers',
        meta: {
          text: 'Industrial enterprises average workers',
          areaCode: 'cn',
          hasPcSeo: true,
          indexes: ['Industrial enterprises average workers', 'industrialization'],
        },
      },
    ],
  },
];
