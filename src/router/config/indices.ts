/*
 * Declares the route trees for an index detail page, the index dashboard and a bond index detail
 * page. The index detail tree depends heavily on the stock: its displayCallback entries are
 * predicates from ./conditions, some used directly, some made by a factory call such as
 * isArea('cn'), and some joined through every. The dashboard has no such conditions and instead
 * gets its per-market children from createMarketTabs. All of this is assembled once, when the
 * module loads; the predicates themselves wait until a consumer calls them with a stock.
 */
import type { RouteConfig } from '../types';

import {
  every,
  hasNoUsConstituents,
  hasOneMarket,
  hasOnlyAShares,
  holdsOnlyOwnMarket,
  isArea,
  isFamily,
  isMarket,
  isOpen,
  isSource,
} from './conditions';
import { createMarketTabs } from './createMarketTabs';

/**
 * Conditions sit at two levels. For dividendFinancing and sharesIncreaseDecrease the parent
 * carries the condition and the children have none; for capitalFlow each child has its own and the
 * parent has none, so a new child there needs its own condition. In monthlyChange the order inside
 * the || matters: a missing stock gives undefined !== 'zovi', which is true, so stock.simulate is
 * read only when a stock exists. A stock with source 'zovi' and no simulate yields false, while
 * source 'csi' yields true. The single-metric valuation pages pair hasPc: false with hasPcSeo:
 * true, and those flags belong together.
 */
export const INDEX_DETAIL_ROUTE_CONFIG: RouteConfig = {
  name: 'detail',
  path: 'detail/:exchange/:stockCode/:tickerId',
  defaultRedirect: 'fundamental',
  search: ':fromMyFollowed&:fromScreener',
  children: [
    {
      name: 'fundamental',
      defaultRedirect: 'valuation',
      meta: { text: 'fundamental', hasChildMenus: true },
      children: [
        {
          name: 'valuation',
          defaultRedirect: 'primary',
          meta: { text: 'valuation', hasChildMenus: true },
          displayCallback: isOpen,
          children: [
            { name: 'primary', meta: { text: 'primary metrics' } },
            {
              name: 'band',
              meta: { text: 'PE-TTM & PB & PS-TTM Band' },
              // Both tests must hold. With no stock, the first is true because undefined differs
              // from 'zov', but the second reads undefined and Boolean makes it false, so the
              // result is false without an exception. For exchange 'sh', a 'cp' value of 3200
              // gives true, while 0 or a missing priceMetrics gives false. For exchange 'zov' the
              // metric is not looked at. Boolean also keeps the raw number from leaking out as the
              // callback's result.
              displayCallback: (stock) => stock?.exchange !== 'zov' && Boolean(stock?.priceMetrics?.['cp']),
            },
            { name: 'pe_ttm', meta: { text: 'PE-TTM', hasPc: false, hasPcSeo: true } },
            { name: 'pb', meta: { text: 'PB', hasPc: false, hasPcSeo: true } },
            { name: 'ps_ttm', meta: { text: 'PS-TTM', hasPc: false, hasPcSeo: true } },
            { name: 'dyr', meta: { text: 'Dividend Yield Ratio', hasPc: false, hasPcSeo: true } },
          ],
        },
        { name: 'customChart', meta: { text: 'custom chart', isNew: true } },
        { name: 'safety', meta: { text: 'safety analytics', type: 'safety', hasPcSeo: true } },
        { name: 'profit', meta: { text: 'profit analytics', type: 'profit', hasPcSeo: true } },
        {
          name: 'operationCapability',
          meta: { text: 'operation capability analytics', type: 'operationCapability', hasPcSeo: true },
          displayCallback: isFamily('non_financial'),
        },
        {
          name: 'costs',
          meta: { text: 'costs analytics', type: 'costs', hasPcSeo: true },
          displayCallback: isFamily('non_financial'),
        },
        {
          name: 'perCapita',
          meta: { text: 'per capita analytics', type: 'perCapita', hasPcSeo: true },
          displayCallback: hasNoUsConstituents,
        },
        { name: 'bankMetrics', meta: { text: 'bank metrics', type: 'bankMetrics' }, displayCallback: isFamily('bank') },
      ],
    },
    { name: 'fundList', search: ':fundTradingType', meta: { text: 'fund list', hasPcSeo: true } },
    { name: 'exchangeTradedFundDiscount', meta: { text: 'exchange traded fund discount' } },
    {
      name: 'exchangeTradedFundSharesList',
      meta: { text: 'exchange traded fund shares list', hasPcSeo: true, isNew: true },
    },
    {
      name: 'monthlyChange',
      meta: { text: 'monthly change', hasPcSeo: true },
      displayCallback: every(isOpen, (stock) => stock?.source !== 'zovi' || Boolean(stock.simulate?.stockCode)),
    },
    { name: 'drawdown', meta: { text: 'drawdown', hasPcSeo: true }, displayCallback: isOpen },
    { name: 'volatility', meta: { text: 'volatility', hasPcSeo: true }, displayCallback: isOpen },
    {
      name: 'constituents',
      defaultRedirect: 'list',
      meta: { text: 'constituents', hasPcSeo: true, isNew: true, hasChildMenus: true },
      children: [
        { name: 'list', search: ':indexId&:selectedStockId', meta: { text: 'constituents list', hasPcSeo: true } },
        { name: 'changeHistory', meta: { text: 'constituents change history' }, displayCallback: isOpen },
        {
          name: 'proposedEffectConstituents',
          search: ':type',
          meta: { text: 'proposed effect constituents', isNew: true },
          displayCallback: isSource('cni', 'csi'),
        },
        {
          name: 'weightings',
          search: ':stockId',
          meta: { text: 'constituents weightings', hasPcSeo: true },
          displayCallback: isSource('cni', 'csi', 'hsi'),
        },
        { name: 'scatter', meta: { text: 'constituents scatter analytics', isNew: true } },
        { name: 'diff', meta: { text: 'constituents diff' } },
      ],
    },
    {
      name: 'industryDistribution',
      meta: { text: 'industry distribution' },
      displayCallback: every(isArea('cn', 'hk'), hasNoUsConstituents),
    },
    {
      name: 'shareholdersNum',
      meta: { text: 'shareholders anlytics', hasPcSeo: true },
      displayCallback: every(isArea('cn'), hasOnlyAShares),
    },
    {
      name: 'capitalFlow',
      defaultRedirect: 'mutualMarket',
      meta: { text: 'capital flow', isNew: true, hasChildMenus: true },
      children: [
        {
          name: 'mutualMarket',
          meta: { text: 'mutual market', hasPcSeo: true },
          displayCallback: every(isMarket('a', 'h'), holdsOnlyOwnMarket),
        },
        {
          name: 'marginTradingAndSecuritiesLending',
          meta: { text: 'constituents margin trading and securities lending', hasPcSeo: true },
          displayCallback: every(isMarket('a'), hasOneMarket),
        },
        {
          name: 'exchangeTradedFundMarginTradingAndSecuritiesLending',
          meta: { text: 'exchange traded fund margin trading and securities lending', isNew: true },
          displayCallback: every(isMarket('a'), hasOneMarket),
        },
      ],
    },
    {
      name: 'dividendFinancing',
      defaultRedirect: 'dividend',
      meta: { text: 'dividend & financing', hasChildMenus: true },
      displayCallback: every(isArea('cn'), hasOnlyAShares),
      children: [
        { name: 'dividend', meta: { text: 'dividend analytics', hasPcSeo: true } },
        { name: 'financing', meta: { text: 'financing analytics', hasPcSeo: true } },
      ],
    },
    { name: 'repurchase', meta: { text: 'repurchase' }, displayCallback: isArea('hk') },
    {
      name: 'sharesIncreaseDecrease',
      defaultRedirect: 'executiveShareholdingsChangeStatistics',
      meta: { text: 'shares increase/decrase', hasChildMenus: true },
      displayCallback: every(isArea('cn'), hasOnlyAShares),
      children: [
        { name: 'executiveShareholdingsChangeStatistics', meta: { text: 'executive shareholdings change statistics' } },
        {
          name: 'majorShareholdersEquityChangeStatistics',
          meta: { text: 'major shareholders equity change statistics' },
        },
      ],
    },
    { name: 'followedUsers', meta: { text: 'followed users', type: 'followed' }, displayCallback: () => 'invisible' },
    {
      name: 'chartMaker',
      defaultRedirect: 'fsMetrics',
      meta: { text: 'chart maker', hasChildMenus: true },
      children: [
        { name: 'fsMetrics', meta: { text: 'FS metrics chart maker' } },
        {
          name: 'priceMetrics',
          search: ':compareStockIds&:startDate&:endDate&:selectedMetricsIds',
          meta: { text: 'price metrics chart maker' },
          displayCallback: isOpen,
        },
      ],
    },
    { name: 'discussions', meta: { text: 'discussions' } },
    { name: 'memo', meta: { text: 'memo' } },
  ],
};

/**
 * A defaultRedirect beside createMarketTabs must be one of the markets passed in, since the helper
 * uses the market key as the child's name. For example, 'h' in the fs list becomes { name: 'h',
 * meta: { text: 'H stock', market: 'h' } }, and the redirect 'a' matches the first tab. Dropping
 * 'a' from a list would leave that redirect without a target. In historyChange the redirect is
 * 'cp', the name, although that child's path is 'normal'; its meta.type repeats the path and not
 * the name. In mutualMarket, mutualMarketType repeats the name, so keep the two equal.
 */
export const INDEX_DASHBOARD_ROUTE_CONFIG: RouteConfig = {
  name: 'dashboard',
  defaultRedirect: 'value',
  meta: { text: 'indices' },
  children: [
    { name: 'myIndices', meta: { text: 'my indices' } },
    { name: 'value', meta: { text: 'value dashboard' } },
    {
      name: 'fs',
      defaultRedirect: 'a',
      meta: { text: 'financial statement dashboard' },
      children: createMarketTabs(['a', 'h', 'us']),
    },
    { name: 'hotEtfPremiumRateList', meta: { text: 'Hot ETF premium rate list', isNew: true } },
    { name: 'fundsSubscriptionNetInflow', meta: { text: 'fund exchange traded subscription net inflow', isNew: true } },
    {
      name: 'historyChange',
      defaultRedirect: 'cp',
      meta: { text: 'history change dashboard' },
      children: [
        { name: 'cp', path: 'normal', meta: { text: 'Close Point', type: 'normal' } },
        { name: 'rcp', path: 'total_return', meta: { text: 'Total Return Close Point', type: 'total_return' } },
      ],
    },
    { name: 'yieldRanking', meta: { text: 'yield ranking', isNew: true } },
    { name: 'correctionCoefficient', meta: { text: 'correction coefficient' } },
    {
      name: 'mutualMarket',
      defaultRedirect: 'ha',
      meta: { text: 'mutual market' },
      children: [
        { name: 'ha', search: ':sortName&:sortOrder', meta: { text: 'northbound', mutualMarketType: 'ha' } },
        { name: 'ah', search: ':sortName&:sortOrder', meta: { text: 'southbound', mutualMarketType: 'ah' } },
      ],
    },
    {
      name: 'marginTradingAndSecuritiesLending',
      defaultRedirect: 'a',
      meta: { text: 'margin trading and securities lending' },
      children: createMarketTabs(['a']),
    },
    { name: 'turnoverRate', meta: { text: 'turnover rate' } },
    {
      name: 'volatility',
      defaultRedirect: 'a',
      meta: { text: 'volatility', isNew: true },
      children: createMarketTabs(['a', 'h', 'us']),
    },
    {
      name: 'proposedEffectConstituents',
      defaultRedirect: 'a',
      meta: { text: 'proposed effect constituents', isNew: true },
      children: createMarketTabs(['a']),
    },
    { name: 'myBondIndices', meta: { text: 'my bond indices' } },
    { name: 'bondIndex', meta: { text: 'bond index', isNew: true } },
  ],
};

/**
 * The bond-index prefix keeps this pattern distinct from the index detail path, which takes the
 * same three parameters. Unlike that tree, this one declares no search parameters, and its
 * history, volatility and drawdown pages carry no isOpen condition. The landing page is
 * pointAnalysis, the second child, so the order of the list and the redirect can be changed
 * independently. The constituentList page fixes market 'a' directly in its meta instead of
 * offering market tabs. Only followedUsers has a displayCallback, and it ignores the stock.
 */
export const BOND_INDEX_DETAIL_ROUTE_CONFIG: RouteConfig = {
  name: 'bondIndex.detail',
  path: 'bond-index/detail/:exchange/:stockCode/:tickerId',
  defaultRedirect: 'pointAnalysis',
  children: [
    { name: 'valuationAnalysis', meta: { text: 'valuation analytics' } },
    { name: 'pointAnalysis', meta: { text: 'close ponit analytics' } },
    { name: 'fundList', meta: { text: 'fund list' } },
    {
      name: 'constituents',
      defaultRedirect: 'constituentList',
      meta: { text: 'constituents', hasChildMenus: true },
      children: [
        { name: 'constituentList', meta: { text: 'constituent list', market: 'a' } },
        { name: 'changeHistory', meta: { text: 'constituents change history' } },
      ],
    },
    { name: 'yieldRateAnalysis', meta: { text: 'yield rate analysis' } },
    { name: 'conversionAnalysis', meta: { text: 'conversion analysis' } },
    { name: 'volatility', meta: { text: 'volatility' } },
    { name: 'drawdown', meta: { text: 'drawdown' } },
    { name: 'followedUsers', meta: { text: 'followed users', type: 'followed' }, displayCallback: () => 'invisible' },
  ],
};
