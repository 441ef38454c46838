/*
 * Declares the pages of a single security, and a second, smaller tree for a brokerage. The path
 * carries the exchange, stock code and ticker id, and the nested children form the menus below it.
 * Entries that do not suit every security have a displayCallback, mostly built from the helpers in
 * conditions. Those helpers are called at load time but only return functions; the checks
 * themselves run later, when a callback receives a stock. SHAREHOLDERS_TYPE_INFO supplies the
 * settings that the shareholder pages carry in their meta.
 */
import { SHAREHOLDERS_TYPE_INFO } from '@/constants';

import type { RouteConfig } from '../types';

import { every, isArea, isExchange, isFamily, isMarket } from './conditions';

/**
 * Conditions sit on groups as well as on leaves, so a child's own check only has to narrow its
 * parent's: seniorExecutive accepts "cn" and "hk", then sharesChange accepts "cn" and directors
 * "hk". For a stock with areaCode "cn" and fsTableType "bank", the bankMetrics callback gives
 * true, while ev_ebit_r, costs and asset give false. Seven valuation entries, from pe_ttm to
 * ev_ebitda_r, combine hasPc false with hasPcSeo true. The fund, fundCollection and fundManager
 * type infos each serve two pages, one for market "a" and one for "h", so editing one affects
 * both.
 */
export const COMPANY_DETAIL_ROUTE_CONFIG: RouteConfig = {
  name: 'detail',
  path: 'detail/:exchange/:stockCode/:tickerId',
  defaultRedirect: 'fundamental',
  search: ':fromMyFollowed&:fromScreener&:fromIiConstituents',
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
            { name: 'other', meta: { text: 'PCF-TTM & EV/EBIT & EV/EBITDA', metricsType: 'other' } },
            { name: 'band', meta: { text: 'PE-TTM & PB & PS-TTM Band' } },
            { name: 'pe_ttm', meta: { text: 'PE-TTM', hasPc: false, hasPcSeo: true } },
            { name: 'pb', meta: { text: 'PB', hasPc: false, hasPcSeo: true } },
            { name: 'ps_ttm', meta: { text: 'PS-TTM', hasPc: false, hasPcSeo: true } },
            { name: 'dyr', meta: { text: 'Dividend Yield Ratio', hasPc: false, hasPcSeo: true } },
            { name: 'pcf_ttm', meta: { text: 'PCF-TTM', hasPc: false, hasPcSeo: true } },
            {
              name: 'ev_ebit_r',
              meta: { text: 'EV/EBIT', hasPc: false, hasPcSeo: true },
              displayCallback: every(isArea('cn'), isFamily('non_financial')),
            },
            {
              name: 'ev_ebitda_r',
              meta: { text: 'EV/EBITDA', hasPc: false, hasPcSeo: true },
              displayCallback: every(isArea('cn'), isFamily('non_financial')),
            },
          ],
        },
        { name: 'customChart', meta: { text: 'custom chart', isNew: true } },
        { name: 'safety', meta: { text: 'safety analytics', type: 'safety', hasPcSeo: true } },
        { name: 'profit', meta: { text: 'profit analytics', type: 'profit', hasPcSeo: true } },
        { name: 'growth', meta: { text: 'growth analytics', type: 'growth', hasPcSeo: true } },
        { name: 'cashflow', meta: { text: 'cashflow analytics', type: 'cashflow', hasPcSeo: true } },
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
          displayCallback: isArea('cn', 'hk'),
        },
        {
          name: 'bankMetrics',
          meta: { text: 'bank metrics', type: 'bankMetrics', hasPcSeo: true },
          displayCallback: every(isArea('cn'), isFamily('bank')),
        },
        {
          name: 'securityMetrics',
          meta: { text: 'security metrics', type: 'securityMetrics', hasPcSeo: true },
          displayCallback: every(isArea('cn'), isFamily('security')),
        },
        {
          name: 'insuranceMetrics',
          meta: { text: 'insurance metrics', type: 'insuranceMetrics', hasPcSeo: true },
          displayCallback: every(isArea('cn'), isFamily('insurance')),
        },
        {
          name: 'asset',
          meta: { text: 'asset analytics', type: 'asset' },
          displayCallback: every(isArea('cn', 'hk'), isFamily('non_financial')),
        },
        {
          name: 'debt',
          meta: { text: 'debt analytics', type: 'debt' },
          displayCallback: every(isArea('cn', 'hk'), isFamily('non_financial')),
        },
        { name: 'surplusReinvestmentRate', meta: { text: 'surplus reinvestment rate' }, displayCallback: isArea('cn') },
        { name: 'peg', meta: { text: 'PEG' } },
        { name: 'dcf', meta: { text: 'DCF' } },
      ],
    },
    { name: 'custom', meta: { text: 'custom fs', tableName: 'custom', isNew: true } },
    {
      name: 'customMetricsExpend',
      search: ':selectedCustomFsMetricsId&:compareStockIds',
      meta: { text: 'custom metrics expand', tableName: 'custom', isNew: true },
      // The result is the string "invisible", not false. As a non-empty string it is truthy, so
      // code that reads a displayCallback has to compare with this value before it treats the
      // result as a yes or no. The entry stays in the tree with its own search template, whose
      // names selectedCustomFsMetricsId and compareStockIds would become
      // "selected-custom-fs-metrics-id" and "compare-stock-ids" in buildRouteQuery.
      displayCallback: () => 'invisible',
    },
    { name: 'bs', meta: { text: 'balance sheet', tableName: 'bs' } },
    { name: 'ps', meta: { text: 'profit statement', tableName: 'ps' } },
    { name: 'cfs', meta: { text: 'cash flow statement', tableName: 'cfs' } },
    { name: 'm', meta: { text: 'FS metrics', tableName: 'm' } },
    {
      name: 'operationRevenueConstitution',
      meta: { text: 'operation revenue constitution', hasPcSeo: true },
      displayCallback: isMarket('a', 'h'),
    },
    {
      name: 'operatingData',
      meta: { text: 'operating data', hasPcSeo: true, isNew: true },
      displayCallback: isMarket('a'),
    },
    {
      name: 'majorCustomersAndSuppliers',
      defaultRedirect: 'customer',
      meta: { text: 'customers & suppliers', hasChildMenus: true },
      displayCallback: isArea('cn'),
      children: [
        { name: 'customer', meta: { text: 'customer', type: 'customer', hasPcSeo: true } },
        { name: 'supplier', meta: { text: 'supplier', type: 'supplier', hasPcSeo: true } },
      ],
    },
    { name: 'employee', meta: { text: 'employee', hasPcSeo: true }, displayCallback: isArea('cn', 'hk') },
    {
      name: 'seniorExecutive',
      defaultRedirect: 'sharesChange',
      meta: { text: 'senior executive', isNew: true, hasChildMenus: true },
      displayCallback: isArea('cn', 'hk'),
      children: [
        { name: 'resume', meta: { text: 'resume', hasPcSeo: true } },
        { name: 'sharesChange', meta: { text: 'shares change', hasPcSeo: true }, displayCallback: isArea('cn') },
        { name: 'directors', meta: { text: 'list of directors', hasPcSeo: true }, displayCallback: isArea('hk') },
      ],
    },
    {
      name: 'capitalStructure',
      defaultRedirect: 'changesInEquity',
      meta: { text: 'capital structure', hasChildMenus: true },
      children: [
        { name: 'changesInEquity', meta: { text: 'changes in equity', hasPcSeo: true } },
        {
          name: 'restrictedSharesLifted',
          meta: { text: 'restricted shares lifted', hasPcSeo: true, isNew: true },
          displayCallback: isMarket('a'),
        },
      ],
    },
    {
      name: 'shareholders',
      defaultRedirect: 'number',
      meta: { text: 'shareholders', isNew: true, hasChildMenus: true },
      displayCallback: isArea('cn', 'hk'),
      children: [
        {
          name: 'number',
          meta: { text: 'shareholders number', hasPcSeo: true, hasMobileSeo: true },
          displayCallback: isArea('cn'),
        },
        {
          name: 'majority',
          meta: { text: 'top 10 shareholders', typeInfo: SHAREHOLDERS_TYPE_INFO.majority },
          displayCallback: isArea('cn'),
        },
        {
          name: 'nolimit',
          meta: { text: 'top 10 nolimit shareholders', typeInfo: SHAREHOLDERS_TYPE_INFO.nolimit },
          displayCallback: isArea('cn'),
        },
        {
          name: 'fund',
          meta: { text: 'fund positions', typeInfo: SHAREHOLDERS_TYPE_INFO.fund },
          displayCallback: isMarket('a'),
        },
        {
          name: 'fundNolimit',
          meta: { text: 'fund & free circulation shareholders', typeInfo: SHAREHOLDERS_TYPE_INFO.fundNolimit },
          displayCallback: isMarket('a'),
        },
        {
          name: 'fundCollection',
          meta: { text: 'public fund company holdings', typeInfo: SHAREHOLDERS_TYPE_INFO.fundCollection },
          displayCallback: isMarket('a'),
        },
        {
          name: 'fundManager',
          meta: { text: 'fund manager holdings', typeInfo: SHAREHOLDERS_TYPE_INFO.fundManager, isNew: true },
          displayCallback: isMarket('a'),
        },
        {
          name: 'institution',
          meta: { text: 'institution holdings', typeInfo: SHAREHOLDERS_TYPE_INFO.institution },
          displayCallback: isMarket('a'),
        },
        {
          name: 'cnMarjorShareholdersChange',
          meta: { text: 'marjor shareholders holdings increase/descrease', hasPcSeo: true },
          displayCallback: isMarket('a'),
        },
        {
          name: 'hkLatestShareholders',
          meta: { text: 'latest shareholders', hasPcSeo: true, isNew: true },
          displayCallback: isMarket('h'),
        },
        {
          name: 'hkShareholdersEquityChange',
          meta: { text: 'shareholders equity change', hasPcSeo: true, isNew: true },
          displayCallback: isMarket('h'),
        },
        {
          name: 'cnFund',
          meta: { text: 'cn fund positions', typeInfo: SHAREHOLDERS_TYPE_INFO.fund },
          displayCallback: isMarket('h'),
        },
        {
          name: 'cnFundCollection',
          meta: { text: 'cn fund company positions', typeInfo: SHAREHOLDERS_TYPE_INFO.fundCollection },
          displayCallback: isMarket('h'),
        },
        {
          name: 'cnFundManager',
          meta: { text: 'cn fund manager positions', typeInfo: SHAREHOLDERS_TYPE_INFO.fundManager, isNew: true },
          displayCallback: isMarket('h'),
        },
        { name: 'pledge', meta: { text: 'pledge', hasPcSeo: true }, displayCallback: isMarket('a') },
        { name: 'equityFreezing', meta: { text: 'equity freezing', hasPcSeo: true }, displayCallback: isMarket('a') },
      ],
    },
    {
      name: 'dividendFinancing',
      defaultRedirect: 'dividend',
      meta: { text: 'dividend & financing', hasChildMenus: true },
      children: [
        { name: 'dividend', meta: { text: 'dividend analytics', hasPcSeo: true } },
        { name: 'financing', meta: { text: 'financing analytics', hasPcSeo: true }, displayCallback: isArea('cn') },
      ],
    },
    {
      name: 'capitalFlow',
      defaultRedirect: 'mutualMarket',
      meta: { text: 'capital flow', hasChildMenus: true },
      children: [
        { name: 'mutualMarket', meta: { text: 'mutual market', hasPcSeo: true }, displayCallback: isArea('cn', 'hk') },
        { name: 'intermediaries', meta: { text: 'brokerage holdings', hasPcSeo: true }, displayCallback: isArea('hk') },
        {
          name: 'marginTradingAndSecuritiesLending',
          meta: { text: 'margin trading and securities lending', hasPcSeo: true },
          displayCallback: isArea('cn'),
        },
        {
          name: 'tradingAbnormal',
          meta: { text: 'trading abnormal list', hasPcSeo: true },
          displayCallback: isArea('cn'),
        },
        { name: 'blockDeal', meta: { text: 'block deal', hasPcSeo: true }, displayCallback: isArea('cn') },
        { name: 'indicesInOut', meta: { text: 'indices in & out' } },
      ],
    },
    { name: 'repurchase', meta: { text: 'repurchase', hasPcSeo: true }, displayCallback: isArea('hk') },
    { name: 'shortSelling', meta: { text: 'short selling', hasPcSeo: true }, displayCallback: isArea('hk') },
    {
      name: 'majorIssues',
      defaultRedirect: 'investmentProjectPlan',
      meta: { text: 'major issues', hasChildMenus: true },
      displayCallback: isArea('cn'),
      children: [
        { name: 'investmentProjectPlan', meta: { text: 'investment project plan', hasPcSeo: true } },
        { name: 'relatedTransaction', meta: { text: 'related transaction', hasPcSeo: true } },
        { name: 'externalGuarantee', meta: { text: 'external guarantee', hasPcSeo: true } },
        { name: 'arbitration', meta: { text: 'arbitration', hasPcSeo: true } },
        { name: 'assetFreeze', meta: { text: 'asset freeze', hasPcSeo: true } },
        { name: 'entrustedFinancial', meta: { text: 'entrusted financial', hasPcSeo: true } },
        { name: 'investmentAnnouncement', meta: { text: 'investment announcement', hasPcSeo: true } },
        {
          name: 'largeShareholderCapitalOccupation',
          meta: { text: 'large shareholder capital occupation', hasPcSeo: true },
        },
        { name: 'litigation', meta: { text: 'litigation', hasPcSeo: true } },
        { name: 'penalty', meta: { text: 'penalty', hasPcSeo: true } },
      ],
    },
    {
      name: 'profile',
      meta: { text: 'company profile', hasPcSeo: true, hasMobileSeo: true },
      displayCallback: isArea('cn', 'hk'),
    },
    {
      name: 'intermediary',
      meta: { text: 'HK brokerage', isNew: true },
      // Tests whether a field is present rather than comparing it with a list, so the helpers from
      // conditions do not fit. A missing stock and an empty intermediary both give false, and
      // Boolean keeps the field's own value from leaking out as the result.
      displayCallback: (stock) => Boolean(stock?.intermediary),
    },
    {
      name: 'supervision',
      defaultRedirect: 'measures',
      meta: { text: 'supervision', hasChildMenus: true },
      displayCallback: isExchange('sz', 'sh'),
      children: [
        { name: 'measures', meta: { text: 'supervision measures', type: 'measures', hasPcSeo: true } },
        { name: 'inquiry', meta: { text: 'supervision inquiry', type: 'inquiry', hasPcSeo: true } },
      ],
    },
    {
      name: 'announcement',
      search: ':announcementType&searchKey',
      meta: { text: 'announcement', hasPcSeo: true },
      displayCallback: isArea('cn', 'hk'),
    },
    {
      name: 'shareholdersInteractions',
      search: ':searchKey',
      meta: { text: 'shareholders interactions', hasPcSeo: true },
      displayCallback: isMarket('a'),
    },
    {
      name: 'chartMaker',
      defaultRedirect: 'fsMetrics',
      meta: { text: 'chart maker', hasChildMenus: true },
      children: [
        { name: 'fsMetrics', meta: { text: 'FS metrics chart maker' } },
        { name: 'priceMetrics', meta: { text: 'price metrics chart maker' } },
      ],
    },
    { name: 'volatility', meta: { text: 'volatility', hasPcSeo: true, isNew: true } },
    { name: 'sharedResources', meta: { text: 'shared resources', isNew: true } },
    {
      name: 'content',
      defaultRedirect: 'discussions',
      meta: { text: 'discussions', hasChildMenus: true },
      children: [
        { name: 'discussions', meta: { text: 'discussions' } },
        { name: 'memo', meta: { text: 'memo' } },
      ],
    },
    { name: 'followedUsers', meta: { text: 'followed users', type: 'followed' }, displayCallback: () => 'invisible' },
    {
      name: 'blacklistUsers',
      meta: { text: 'blacklist users', type: 'blacklist' },
      // Same marker as for followedUsers: the answer does not depend on the stock. The two entries
      // differ in meta.type, "followed" against "blacklist", which lets a shared page tell them
      // apart.
      displayCallback: () => 'invisible',
    },
  ],
};

/**
 * This tree sits beside COMPANY_DETAIL_ROUTE_CONFIG in the company area, where the name "detail"
 * is already taken; the dotted name and the "intermediary/" prefix in the path keep the two apart.
 * The path parameters are the same three as for a company. It declares no search template and no
 * displayCallback, so its three pages do not vary with the security, and the redirect to
 * shareholdings holds for each brokerage.
 */
export const INTERMEDIARY_DETAIL_ROUTE_CONFIG: RouteConfig = {
  name: 'intermediary.detail',
  path: 'intermediary/detail/:exchange/:stockCode/:tickerId',
  defaultRedirect: 'shareholdings',
  children: [
    { name: 'shareholdings', meta: { text: 'holdings' } },
    { name: 'aggregation', meta: { text: 'holding market cap', hasPcSeo: true } },
    { name: 'compare', meta: { text: 'brokerage compare' } },
  ],
};
