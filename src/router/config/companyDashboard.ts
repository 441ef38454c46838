/*
 * Declares the company dashboard as a nested tree of plain data: lists, rankings and statistics,
 * many of them split by market. Groups name the child to open through defaultRedirect, and their
 * leaves either stand in the tree directly or come from createMarketTabs, which receives the
 * market codes of that page. The calls run while the module loads, so the tree is complete before
 * the analytics config places it in the company area. No entry carries a displayCallback, so
 * nothing in this tree depends on a selected security, unlike the company detail tree.
 */
import type { RouteConfig } from '../types';

import { createMarketTabs } from './createMarketTabs';

/**
 * A defaultRedirect must match the name of a direct child, and redirects chain: the dashboard
 * leads to mutualMarket and from there to "ah". For market tabs it is the first code in the list
 * given to createMarketTabs, so change both together; memo, for example, starts with "all". Names
 * need to be unique only among siblings: "ha" occurs under both mutualMarket and sameShares, with
 * different meta. Four entries, such as followedDashboard with "followed", set a path that differs
 * from their name, so renaming one leaves its path alone. Under supervision and rank, the second
 * argument of createMarketTabs tells otherwise equal tabs apart.
 */
export const COMPANY_DASHBOARD_ROUTE_CONFIG: RouteConfig = {
  name: 'dashboard',
  defaultRedirect: 'mutualMarket',
  meta: { text: 'company' },
  children: [
    { name: 'myCompanies', meta: { text: 'my companies', hasMobile: true } },
    {
      name: 'mutualMarket',
      defaultRedirect: 'ah',
      meta: { text: 'mutual market', isNew: true },
      children: [
        { name: 'ha', search: ':sortOrder&:sortName', meta: { text: 'northbound', mutualMarketType: 'ha' } },
        { name: 'ah', search: ':sortOrder&:sortName', meta: { text: 'southbound', mutualMarketType: 'ah' } },
        { name: 'transactionTrend', meta: { text: 'transaction trend', isNew: true } },
        { name: 'topTen', search: ':date', meta: { text: 'latest top 10 traded stocks', isNew: true } },
      ],
    },
    {
      name: 'marginTradingAndSecuritiesLending',
      defaultRedirect: 'balanceTrend',
      meta: { text: 'margin trading and secruties lending', hasChildMenus: true },
      children: [
        {
          name: 'balanceTrend',
          defaultRedirect: 'a',
          meta: { text: 'balance trend' },
          children: createMarketTabs(['a']),
        },
        {
          name: 'securitiesCompaniesConductBusiness',
          defaultRedirect: 'a',
          meta: { text: 'securities companies conduct business' },
          children: createMarketTabs(['a']),
        },
        { name: 'collateral', defaultRedirect: 'a', meta: { text: 'collateral' }, children: createMarketTabs(['a']) },
      ],
    },
    {
      name: 'dividendFinancing',
      defaultRedirect: 'dividend',
      meta: { text: 'dividend & financing', hasChildMenus: true },
      children: [
        {
          name: 'dividend',
          defaultRedirect: 'a',
          meta: { text: 'dividend', isNew: true },
          children: createMarketTabs(['a']),
        },
        {
          name: 'financing',
          defaultRedirect: 'a',
          meta: { text: 'financing', isNew: true },
          children: createMarketTabs(['a']),
        },
        {
          name: 'dividendFinancingRatioRank',
          defaultRedirect: 'a',
          meta: { text: 'Dividend financing ratio ranking', isNew: true },
          children: createMarketTabs(['a']),
        },
        {
          name: 'dividendYieldRanking',
          defaultRedirect: 'a',
          meta: { text: 'Dividend yield ranking', isNew: true },
          children: createMarketTabs(['a', 'h']),
        },
      ],
    },
    { name: 'repurchase', defaultRedirect: 'h', meta: { text: 'repurchase' }, children: createMarketTabs(['h']) },
    { name: 'shortSelling', defaultRedirect: 'h', meta: { text: 'short selling' }, children: createMarketTabs(['h']) },
    {
      name: 'sharesIncreaseDecrease',
      defaultRedirect: 'executiveShareholdingsChangeStatistics',
      meta: { text: 'shares increase/decrase', isNew: true, hasChildMenus: true },
      children: [
        {
          name: 'executiveShareholdingsChangeStatistics',
          defaultRedirect: 'a',
          meta: { text: 'executive shareholdings change statistics' },
          children: createMarketTabs(['a']),
        },
        {
          name: 'latestExecutiveShareholdingsChange',
          defaultRedirect: 'a',
          meta: { text: 'latest executive shares change' },
          children: createMarketTabs(['a']),
        },
        {
          name: 'majorShareholdersEquityChangeStatistics',
          defaultRedirect: 'a',
          meta: { text: 'major shareholders equity change statistics' },
          children: createMarketTabs(['a']),
        },
        {
          name: 'latestMajorShareholdersEquityChange',
          defaultRedirect: 'a',
          meta: { text: 'latest major shareholders decrease/increase' },
          children: createMarketTabs(['a']),
        },
        {
          name: 'directorEquityChangeStatistics',
          defaultRedirect: 'h',
          meta: { text: 'directors equity change statistics', isNew: true },
          children: createMarketTabs(['h']),
        },
        {
          name: 'hkLatestShareholdersEquityChange',
          defaultRedirect: 'h',
          meta: { text: 'hk latest shareholders equity change', isNew: true },
          children: createMarketTabs(['h']),
        },
      ],
    },
    {
      name: 'institutionHoldings',
      defaultRedirect: 'a',
      meta: { text: 'institution holdings' },
      children: createMarketTabs(['a', 'h']),
    },
    {
      name: 'tradingAbnormal',
      defaultRedirect: 'accumulatedTradingAbnormal',
      meta: { text: 'trading abnormal list', hasChildMenus: true },
      children: [
        {
          name: 'accumulatedTradingAbnormal',
          defaultRedirect: 'a',
          meta: { text: 'trading abnormal statistics', isNew: true },
          children: createMarketTabs(['a']),
        },
        {
          name: 'latestTradingAbnormal',
          defaultRedirect: 'a',
          meta: { text: 'latest trading abnormal' },
          children: createMarketTabs(['a']),
        },
      ],
    },
    { name: 'blockDeal', defaultRedirect: 'a', meta: { text: 'block deal' }, children: createMarketTabs(['a']) },
    {
      name: 'restrictedSharesLifted',
      defaultRedirect: 'a',
      meta: { text: 'restricted shares lifted' },
      children: createMarketTabs(['a']),
    },
    { name: 'pledge', defaultRedirect: 'a', meta: { text: 'pledge' }, children: createMarketTabs(['a']) },
    {
      name: 'financialReportAndForecast',
      defaultRedirect: 'performanceForecast',
      meta: { text: 'financial report and forecast', hasChildMenus: true },
      children: [
        {
          name: 'performanceForecast',
          defaultRedirect: 'a',
          meta: { text: 'performance forecast' },
          children: createMarketTabs(['a']),
        },
        {
          name: 'performanceBulletin',
          defaultRedirect: 'a',
          meta: { text: 'performance bulletin' },
          children: createMarketTabs(['a']),
        },
        {
          name: 'latestFs',
          defaultRedirect: 'a',
          meta: { text: 'latest financial statements' },
          children: createMarketTabs(['a', 'h', 'us']),
        },
        {
          name: 'fsPrebook',
          defaultRedirect: 'a',
          meta: { text: 'financial statement prebook timeline' },
          children: createMarketTabs(['a']),
        },
      ],
    },
    {
      name: 'sameShares',
      path: 'same-shares-ba',
      defaultRedirect: 'ha',
      meta: { text: 'cross market discount' },
      children: [
        { name: 'ha', meta: { text: 'HA discount', stockPairType: 'ha' } },
        { name: 'ba', meta: { text: 'BA discount', stockPairType: 'ba' } },
      ],
    },
    { name: 'hkReits', meta: { text: 'HK reits' } },
    { name: 'intermediary', meta: { text: 'HK brokerage holdings' } },
    {
      name: 'specialTreatmentDashboard',
      path: 'special-treatment',
      defaultRedirect: 'a',
      meta: { text: 'special treatment' },
      children: createMarketTabs(['a']),
    },
    { name: 'bseSelectionDashboard', path: 'bse-selection', meta: { text: 'bse selection' } },
    {
      name: 'supervision',
      defaultRedirect: 'measures',
      meta: { text: 'supervision', hasChildMenus: true },
      children: [
        {
          name: 'measures',
          defaultRedirect: 'a',
          meta: { text: 'supervision measures' },
          children: createMarketTabs(['a'], { type: 'measures' }),
        },
        {
          name: 'inquiry',
          defaultRedirect: 'a',
          meta: { text: 'supervision inquiry' },
          children: createMarketTabs(['a'], { type: 'inquiry' }),
        },
      ],
    },
    {
      name: 'announcements',
      defaultRedirect: 'a',
      search: ':searchKey',
      meta: { text: 'announcements' },
      children: createMarketTabs(['a', 'b', 'h']),
    },
    {
      name: 'shareholdersInteractions',
      defaultRedirect: 'a',
      meta: { text: 'shareholders interactions' },
      children: createMarketTabs(['a']),
    },
    {
      name: 'memo',
      defaultRedirect: 'all',
      meta: { text: 'memo' },
      children: createMarketTabs(['all', 'a', 'h', 'us']),
    },
    {
      name: 'followedDashboard',
      path: 'followed',
      defaultRedirect: 'a',
      meta: { text: 'followed rank' },
      children: createMarketTabs(['a', 'b', 'h', 'us']),
    },
    { name: 'capita', defaultRedirect: 'a', meta: { text: 'capita rank' }, children: createMarketTabs(['a', 'h']) },
    {
      name: 'shareholdersNumChangeRank',
      defaultRedirect: 'recently',
      meta: { text: 'shareholder num change rank', hasChildMenus: true },
      children: [
        {
          name: 'recently',
          defaultRedirect: 'a',
          meta: { text: 'recently change rank' },
          children: createMarketTabs(['a']),
        },
        {
          name: 'quarterly',
          defaultRedirect: 'a',
          meta: { text: 'quarterly change rank' },
          children: createMarketTabs(['a']),
        },
      ],
    },
    {
      name: 'rateOfReturnRank',
      defaultRedirect: 'a',
      meta: { text: 'rate of return rank' },
      children: createMarketTabs(['a', 'b', 'h', 'us']),
    },
    {
      name: 'turnoverRate',
      defaultRedirect: 'a',
      meta: { text: 'turnover rate', isNew: true },
      children: createMarketTabs(['a', 'h']),
    },
    {
      name: 'volatility',
      defaultRedirect: 'a',
      meta: { text: 'volatility', isNew: true },
      children: createMarketTabs(['a', 'b', 'h', 'us']),
    },
    {
      name: 'magicFormula',
      defaultRedirect: 'a',
      meta: { text: 'magic formula rank' },
      children: createMarketTabs(['a']),
    },
    {
      name: 'rank',
      defaultRedirect: 'stockConcentration',
      meta: { text: 'other ranks', hasChildMenus: true },
      children: [
        {
          name: 'stockConcentration',
          defaultRedirect: 'a',
          meta: { text: 'Stock concentration ratio' },
          children: createMarketTabs(['a'], { rankMetricsName: 'ecmc_psh' }),
        },
        {
          name: 'lowPe',
          defaultRedirect: 'a',
          meta: { text: 'Low PE' },
          children: createMarketTabs(['a', 'b', 'h', 'us'], { rankMetricsName: 'pe_ttm' }),
        },
        {
          name: 'lowPb',
          defaultRedirect: 'a',
          meta: { text: 'Low PB' },
          children: createMarketTabs(['a', 'b', 'h', 'us'], { rankMetricsName: 'pb' }),
        },
        {
          name: 'dividendRatio',
          defaultRedirect: 'a',
          meta: { text: 'Dividend Ratio' },
          children: createMarketTabs(['a', 'b', 'h', 'us'], { rankMetricsName: 'dyr' }),
        },
      ],
    },
  ],
};
