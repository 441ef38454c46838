import type { RouteConfig } from '../types';

export const MACRO_ROUTE_CONFIG: RouteConfig[] = [
  {
    name: 'securityMarket',
    defaultRedirect: 'stampDuty',
    meta: { text: 'security market' },
    children: [
      { name: 'investor', meta: { text: 'investor', areaCode: 'cn', hasPcSeo: true } },
      { name: 'creditSecuritiesAccount', meta: { text: 'credit securities account', areaCode: 'cn', hasPcSeo: true } },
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
          { name: 'cpi', meta: { text: 'consumer price index', areaCode: 'cn', hasPcSeo: true } },
          { name: 'ppi', meta: { text: 'producer price index', areaCode: 'cn', hasPcSeo: true } },
          { name: 'pmi', meta: { text: 'purchasing managers index', areaCode: 'cn', hasPcSeo: true } },
        ],
      },
      {
        name: 'us',
        defaultRedirect: 'cpi',
        meta: { text: 'US', hasChildMenus: true },
        children: [
          { name: 'cpi', meta: { text: 'consumer price index', areaCode: 'us', hasPcSeo: true } },
          { name: 'ppi', meta: { text: 'producer price index', areaCode: 'us', hasPcSeo: true } },
          { name: 'pmi', meta: { text: 'purchasing managers index', areaCode: 'us', hasPcSeo: true } },
        ],
      },
    ],
  },
  { name: 'requiredReserves', meta: { text: 'required reserves', areaCode: 'cn', hasPcSeo: true } },
  {
    name: 'moneySupply',
    defaultRedirect: 'cn',
    meta: { text: 'money supply', hasChildMenus: true },
    children: [
      { name: 'cn', meta: { text: 'CN', areaCode: 'cn', hasPcSeo: true } },
      { name: 'hk', meta: { text: 'HK', areaCode: 'hk', isNew: true, hasPcSeo: true } },
      { name: 'us', meta: { text: 'US', areaCode: 'us', isNew: true, hasPcSeo: true } },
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
        meta: { text: 'CN', isNew: true },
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
        meta: { text: 'HK', isNew: true },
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
        meta: { text: 'US' },
        children: [
          { name: 'eff', meta: { text: 'federal funds effective rate', areaCode: 'us', hasPcSeo: true } },
          { name: 'cp', meta: { text: 'Commercial paper', areaCode: 'us' } },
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
  { name: 'socialFinancing', meta: { text: 'social financing', areaCode: 'cn', hasPcSeo: true } },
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
    meta: { text: 'various domestic debt securities', areaCode: 'cn', hasPcSeo: true },
  },
  {
    name: 'finance',
    defaultRedirect: 'yearly',
    meta: { text: 'finance', hasChildMenus: true },
    children: [
      { name: 'yearly', meta: { text: 'yearly data', areaCode: 'cn', hasPcSeo: true } },
      { name: 'monthly', meta: { text: 'monthly data', areaCode: 'cn', hasPcSeo: true } },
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
          { name: 'currentPrices', meta: { text: 'current prices', areaCode: 'cn', hasPcSeo: true } },
          { name: 'constantPrices', meta: { text: 'constant prices', areaCode: 'cn', hasPcSeo: true } },
        ],
      },
      { name: 'us', meta: { text: 'US', areaCode: 'us', isNew: true, hasPcSeo: true } },
    ],
  },
  {
    name: 'unemploymentRate',
    defaultRedirect: 'us',
    meta: { text: 'unemployment rate', isNew: true, hasChildMenus: true },
    children: [{ name: 'us', meta: { text: 'US', areaCode: 'us', hasPcSeo: true } }],
  },
  { name: 'socialRetailConsumer', meta: { text: 'social retail consumer', areaCode: 'cn', hasPcSeo: true } },
  { name: 'foreignTrade', meta: { text: 'foreign trade', areaCode: 'cn', hasPcSeo: true } },
  { name: 'balanceOfPayments', meta: { text: 'Balance of payments', areaCode: 'cn', isNew: true, hasPcSeo: true } },
  { name: 'trafficTransportation', meta: { text: 'traffic transportation', areaCode: 'cn', hasPcSeo: true } },
  { name: 'investmentInFixedAssets', meta: { text: 'investment in fixed assets', areaCode: 'cn', hasPcSeo: true } },
  {
    name: 'realEstate',
    defaultRedirect: 'investmentAmount',
    meta: { text: 'real estate', hasChildMenus: true },
    children: [
      {
        name: 'investmentAmount',
        meta: { text: 'investment amount', areaCode: 'cn', hasPcSeo: true, chartNames: ['investment-amount'] },
      },
      {
        name: 'constructionAndCompletion',
        meta: {
          text: 'construction and completion',
          areaCode: 'cn',
          hasPcSeo: true,
          chartNames: ['construction-and-completion'],
        },
      },
      {
        name: 'landPurchase',
        meta: { text: 'land purchase', areaCode: 'cn', hasPcSeo: true, chartNames: ['land-purchase'] },
      },
      {
        name: 'salesOfCommercialHousing',
        meta: {
          text: 'sales of commercial housing',
          areaCode: 'cn',
          hasPcSeo: true,
          chartNames: ['commercial-housing', 'commercial-residential-housing'],
        },
      },
    ],
  },
  { name: 'energy', meta: { text: 'energy', areaCode: 'cn', hasPcSeo: true } },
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
        meta: { text: 'non ferrous metals', areaCode: 'us', hasPcSeo: true },
      },
    ],
  },
  { name: 'currencyExchangeRate', meta: { text: 'currency exchange rate', areaCode: 'cn' } },
  { name: 'futures', meta: { text: 'futures', areaCode: 'cn', isNew: true, hasPcSeo: true } },
  {
    name: 'industrialization',
    defaultRedirect: 'aboveDesignatedScaleEnterprisesTotalProfit',
    meta: { text: 'industrialization', isNew: true, hasChildMenus: true },
    children: [
      {
        name: 'industrialEnterprisesOperatingIncome',
        meta: { text: 'Industrial enterprises operating income', areaCode: 'cn', hasPcSeo: true },
      },
      {
        name: 'aboveDesignatedScaleEnterprisesTotalProfit',
        meta: { text: 'Total profits of industrial enterprises', areaCode: 'cn', hasPcSeo: true },
      },
      {
        name: 'industrialEnterprisesProduction',
        meta: { text: 'Industrial enterprises production', areaCode: 'cn', hasPcSeo: true },
      },
      {
        name: 'industrialEnterprisesInventories',
        meta: { text: 'Industrial enterprises inventories', areaCode: 'cn', hasPcSeo: true },
      },
      {
        name: 'industrialEnterprisesNumber',
        meta: { text: 'Industrial enterprises number', areaCode: 'cn', hasPcSeo: true },
      },
      {
        name: 'industrialEnterprisesAverageWorkers',
        meta: { text: 'Industrial enterprises average workers', areaCode: 'cn', hasPcSeo: true },
      },
    ],
  },
];
