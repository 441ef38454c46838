/*
 * Declares the route trees for an industry detail page and the industry dashboard. The detail tree
 * filters its pages with two predicate factories, isFamily and isArea, which are called at load
 * time and leave behind callbacks that later receive the industry being shown. The dashboard has
 * no conditions and varies by market or by source through its child entries, with market tabs
 * built by createMarketTabs and source tabs written out by hand. Much of the detail tree resembles
 * the index one, but no objects are shared, so a change to a common page has to be made in both
 * places.
 */
import type { RouteConfig } from '../types';

import { isArea, isFamily } from './conditions';
import { createMarketTabs } from './createMarketTabs';

/**
 * Two redirects in a row lead a visitor from detail to fundamental, then to valuation, and a third
 * from there to primary. Under fundamental, operationCapability and costs use
 * isFamily('non_financial') while bankMetrics uses isFamily('bank'), so these pages follow the
 * kind of company; profit, safety and perCapita have no condition. Pages tied to isArea('cn')
 * carry it on the parent when the whole group depends on it, as in dividendFinancing, and on the
 * child when only one page does, as with margin trading under capitalFlow, which leaves
 * mutualMarket unconditional. A child added to a conditioned group needs no condition of its own
 * for the area.
 */
export const INDUSTRY_DETAIL_ROUTE_CONFIG: RouteConfig = {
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
          children: [
            { name: 'primary', meta: { text: 'primary metrics', metricsType: 'primary' } },
            { name: 'pe_ttm', meta: { text: 'PE-TTM', hasPc: false, hasPcSeo: true } },
            { name: 'pb', meta: { text: 'PB', hasPc: false, hasPcSeo: true } },
            { name: 'ps_ttm', meta: { text: 'PS-TTM', hasPc: false, hasPcSeo: true } },
            { name: 'dyr', meta: { text: 'Dividend Yield Ratio', hasPc: false, hasPcSeo: true } },
          ],
        },
        { name: 'customChart', meta: { text: 'custom chart', isNew: true } },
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
        { name: 'safety', meta: { text: 'safety analytics', type: 'safety', hasPcSeo: true } },
        { name: 'perCapita', meta: { text: 'per capita analytics', type: 'perCapita', hasPcSeo: true } },
        { name: 'bankMetrics', meta: { text: 'bank metrics', type: 'bankMetrics' }, displayCallback: isFamily('bank') },
      ],
    },
    {
      name: 'constituents',
      defaultRedirect: 'list',
      meta: { text: 'constituents', isNew: true, hasChildMenus: true },
      children: [
        { name: 'list', meta: { text: 'constituents list', hasPcSeo: true } },
        { name: 'changeHistory', meta: { text: 'change history', hasPcSeo: true } },
        { name: 'scastter', meta: { text: 'constituents scatter analytics', isNew: true } },
      ],
    },
    { name: 'tendency', meta: { text: 'tendency analytics' } },
    { name: 'shareholdersNum', meta: { text: 'shareholders anlytics', hasPcSeo: true }, displayCallback: isArea('cn') },
    {
      name: 'capitalFlow',
      defaultRedirect: 'mutualMarket',
      meta: { text: 'capital flow', hasChildMenus: true },
      children: [
        { name: 'mutualMarket', meta: { text: 'mutual market', hasPcSeo: true } },
        {
          name: 'marginTradingAndSecuritiesLending',
          meta: { text: 'margin trading and securities lending', hasPcSeo: true },
          displayCallback: isArea('cn'),
        },
      ],
    },
    {
      name: 'dividendFinancing',
      defaultRedirect: 'dividend',
      meta: { text: 'dividend & financing', hasChildMenus: true },
      displayCallback: isArea('cn'),
      children: [
        { name: 'dividend', meta: { text: 'dividend analytics', hasPcSeo: true } },
        { name: 'financing', meta: { text: 'financing analytics', hasPcSeo: true } },
      ],
    },
    {
      name: 'sharesIncreaseDecrease',
      defaultRedirect: 'executiveShareholdingsChangeStatistics',
      meta: { text: 'shares increase/decrase', isNew: true, hasChildMenus: true },
      displayCallback: isArea('cn'),
      children: [
        { name: 'executiveShareholdingsChangeStatistics', meta: { text: 'executive shareholdings change statistics' } },
        {
          name: 'majorShareholdersEquityChangeStatistics',
          meta: { text: 'major shareholders equity change statistics' },
        },
      ],
    },
    {
      name: 'chartMaker',
      defaultRedirect: 'fsMetrics',
      meta: { text: 'chart maker', hasChildMenus: true },
      children: [
        { name: 'fsMetrics', meta: { text: 'FS metrics chart maker' }, displayCallback: isArea('cn') },
        {
          name: 'priceMetrics',
          search: ':compareStockIds&:startDate&:endDate&:selectedMetricsIds',
          meta: { text: 'price metrics chart maker' },
        },
      ],
    },
    { name: 'discussions', meta: { text: 'discussions' } },
    { name: 'followedUsers', meta: { text: 'followed users', type: 'followed' }, displayCallback: () => 'invisible' },
  ],
};

/**
 * The market lists differ by page: fs passes ['a', 'h'] and so gets two tabs with no 'us' tab, and
 * margin trading passes ['a'] and gets a single one. Both redirect to 'a', which therefore has to
 * stay in each list. The congestion and tradingHeat pages hold equal but separate lists of
 * sources, so a source added to one does not appear in the other. Within them meta.source repeats
 * the name, and both open on 'sw_2021', the second entry; a newer default means changing
 * defaultRedirect, not the order.
 */
export const INDUSTRY_DASHBOARD_ROUTE_CONFIG: RouteConfig = {
  name: 'dashboard',
  defaultRedirect: 'value',
  meta: { text: 'industry' },
  children: [
    { name: 'myIndustries', meta: { text: 'my industries' } },
    { name: 'value', meta: { text: 'value dashboard' } },
    {
      name: 'fs',
      defaultRedirect: 'a',
      meta: { text: 'financial statement dashboard' },
      children: createMarketTabs(['a', 'h']),
    },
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
    {
      name: 'congestion',
      defaultRedirect: 'sw_2021',
      meta: { text: 'congestion dashboard', isNew: true },
      children: [
        { name: 'sw', meta: { text: 'SW', source: 'sw' } },
        { name: 'sw_2021', meta: { text: 'SW 2021', source: 'sw_2021' } },
        { name: 'cni', meta: { text: 'CNI', source: 'cni' } },
        { name: 'hsi', meta: { text: 'HSI', source: 'hsi' } },
      ],
    },
    {
      name: 'tradingHeat',
      defaultRedirect: 'sw_2021',
      meta: { text: 'trading heat dashboard', isNew: true },
      children: [
        { name: 'sw', meta: { text: 'SW', source: 'sw' } },
        { name: 'sw_2021', meta: { text: 'SW 2021', source: 'sw_2021' } },
        { name: 'cni', meta: { text: 'CNI', source: 'cni' } },
        { name: 'hsi', meta: { text: 'HSI', source: 'hsi' } },
      ],
    },
  ],
};
