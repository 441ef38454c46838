/*
 * Declares four route trees as plain data: the fund detail page, the fund dashboard, and the
 * detail pages of a fund manager and a fund collection. Pages nest through children, and each
 * entry that has children names one of its own direct children in defaultRedirect, so renaming a
 * child means changing its parent too. The exchange conditions are built by calls to isExchange
 * and every while the module loads, but the resulting callbacks run later, when a consumer passes
 * in a stock. The trees share no objects: entries that look alike, such as strategyAndOperation,
 * are separate literals and have to be edited one by one.
 */
import type { RouteConfig } from '../types';

import { every, isExchange } from './conditions';

/**
 * The three path parameters identify the fund, while search adds two optional-looking flags that
 * the two other detail trees here repeat. Landing on this route leads through defaultRedirect
 * twice: detail to valuation, then valuation to fitting. The redirect follows the name and not the
 * position, so multipleHoldings opens companyMerge although companyCompare is listed first. In the
 * margin trading condition, Boolean(stock?.etfFundFlag) turns a missing stock or an unset flag
 * into false instead of throwing. The followedUsers callback returns the string 'invisible', which
 * is truthy, so a consumer has to compare the value and not just test it for truth.
 */
export const FUND_DETAIL_ROUTE_CONFIG: RouteConfig = {
  name: 'detail',
  path: 'detail/:exchange/:stockCode/:tickerId',
  defaultRedirect: 'valuation',
  search: ':fromMyFollowed&:fromScreener',
  children: [
    {
      name: 'valuation',
      defaultRedirect: 'fitting',
      meta: { text: 'valuation', hasChildMenus: true },
      children: [
        { name: 'fitting', meta: { text: 'degree of fitting', hasPcSeo: true } },
        { name: 'discount', meta: { text: 'net value discount' }, displayCallback: isExchange('sh', 'sz') },
      ],
    },
    { name: 'netValues', meta: { text: 'net value & fund close price', hasPcSeo: true } },
    { name: 'drawdown', meta: { text: 'drawdown', hasPcSeo: true } },
    { name: 'volatility', meta: { text: 'volatility', hasPcSeo: true, isNew: true } },
    { name: 'shares', meta: { text: 'fund shares', hasPcSeo: true, isNew: true } },
    { name: 'shareholdersStructure', meta: { text: 'shareholders structure', hasPcSeo: true } },
    { name: 'fees', meta: { text: 'fees', hasPcSeo: true } },
    { name: 'assetCombination', meta: { text: 'asset combination', hasPcSeo: true } },
    { name: 'shareholdingsConstituentsScatter', meta: { text: 'shareholdings scatter analytics' } },
    {
      name: 'holdings',
      defaultRedirect: 'companyShareholdings',
      meta: { text: 'holdings analytics', hasChildMenus: true },
      children: [
        { name: 'companyShareholdings', meta: { text: 'company shareholdings' } },
        { name: 'bondHoldings', meta: { text: 'bond holdings' } },
      ],
    },
    {
      name: 'multipleHoldings',
      defaultRedirect: 'companyMerge',
      meta: { text: 'multiple funds shareholdings analysis', hasChildMenus: true },
      children: [
        { name: 'companyCompare', meta: { text: 'company shareholdings compare analysis' } },
        { name: 'companyMerge', meta: { text: 'company shareholdings merge analysis' } },
        { name: 'bondCompare', meta: { text: 'bond holdings compare analysis' } },
        { name: 'bondMerge', meta: { text: 'bond holdings merge analysis' } },
      ],
    },
    { name: 'shareholdingsTurnoverRate', meta: { text: 'shareholdings turnover rate', hasPcSeo: true } },
    {
      name: 'fundCompare',
      search: ':compareStockIds&:startDate&:endDate',
      meta: { text: 'fund compare', hasPcSeo: true },
    },
    { name: 'monthlyChange', meta: { text: 'monthly change', hasPcSeo: true } },
    { name: 'dividendSplit', meta: { text: 'dividend & split', hasPcSeo: true } },
    {
      name: 'marginTradingAndSecuritiesLending',
      meta: { text: 'margin trading and securities lending', isNew: true },
      displayCallback: every((stock) => Boolean(stock?.etfFundFlag), isExchange('sh', 'sz')),
    },
    { name: 'manager', meta: { text: 'fund manager', hasPcSeo: true, isNew: true } },
    { name: 'strategyAndOperation', meta: { text: 'strategy and operation', hasPcSeo: true, isNew: true } },
    { name: 'profile', meta: { text: 'profile', hasPcSeo: true } },
    { name: 'announcement', search: ':searchKey', meta: { text: 'announcement', hasPcSeo: true } },
    { name: 'discussions', meta: { text: 'discussions' } },
    { name: 'memo', meta: { text: 'memo' } },
    { name: 'followedUsers', meta: { text: 'followed users', type: 'followed' }, displayCallback: () => 'invisible' },
  ],
};

/**
 * Names are unique only among siblings: 'all' occurs under both stock and fundCollection, so an
 * entry must be looked up together with its parents. Opening fundAggregation leads to
 * stockAndHybrid with fundCollectionId 4000500000007, while choosing stock goes one level deeper
 * to its 'all' child with 4000500000001. These ids exceed 32 bits but stay below
 * Number.MAX_SAFE_INTEGER, so they are exact as numbers, though bitwise operators would cut them.
 * Under fundCollection, fundCompanyType repeats the entry's name and both must change together.
 * Two entries set a path that differs from their name: latestAnnouncements and fundManagers.
 */
export const FUND_DASHBOARD_ROUTE_CONFIG: RouteConfig = {
  name: 'dashboard',
  defaultRedirect: 'fundList',
  meta: { text: 'fund' },
  children: [
    { name: 'myFunds', meta: { text: 'my funds' } },
    { name: 'fundList', meta: { text: 'fund list' } },
    { name: 'activeFundRankings', meta: { text: 'active fund rankings' } },
    { name: 'exchangeTradedFundDiscount', meta: { text: 'exchange traded fund discount', isNew: true } },
    { name: 'exchangeTradedFundSharesList', meta: { text: 'exchange traded fund shares list', isNew: true } },
    { name: 'shareholdersStructureList', meta: { text: 'shareholders structure list' } },
    { name: 'indexFundExpectedHoldingsChange', meta: { text: 'index funds expected holdings change' } },
    { name: 'correlation', meta: { text: 'correction coefficient' } },
    { name: 'fundSetUpStatistics', meta: { text: 'new fund set up statistic', isNew: true } },
    { name: 'strategyAndOperation', meta: { text: 'strategy and operation', isNew: true } },
    {
      name: 'fundAggregation',
      defaultRedirect: 'stockAndHybrid',
      meta: { text: 'fund aggregation shareholdings' },
      children: [
        { name: 'stockAndHybrid', meta: { text: 'stock and hybrid', fundCollectionId: 4000500000007 } },
        {
          name: 'stock',
          defaultRedirect: 'all',
          meta: { text: 'equity' },
          children: [
            { name: 'all', meta: { text: 'all', fundCollectionId: 4000500000001 } },
            { name: 'index', meta: { text: 'index fund', fundCollectionId: 4000500000101 } },
            { name: 'active', meta: { text: 'active stock fund', fundCollectionId: 4000500000201 } },
          ],
        },
        { name: 'hybrid', meta: { text: 'hybrid', fundCollectionId: 4000500000002 } },
      ],
    },
    {
      name: 'marginTradingAndSecuritiesLending',
      meta: { text: 'margin trading and securities lending', market: 'a', isNew: true },
    },
    { name: 'volatility', meta: { text: 'volatility', market: 'a', isNew: true } },
    {
      name: 'latestAnnouncements',
      path: 'latest-announcement',
      search: ':searchKey',
      meta: { text: 'latest announcements' },
    },
    { name: 'latestMemo', meta: { text: 'latest memo' } },
    {
      name: 'fundCollection',
      defaultRedirect: 'all',
      meta: { text: 'fund company' },
      children: [
        { name: 'all', meta: { text: 'all', fundCompanyType: 'all' } },
        { name: 'fund_company', meta: { text: 'fund company', fundCompanyType: 'fund_company' } },
        { name: 'securities_company', meta: { text: 'securities company', fundCompanyType: 'securities_company' } },
        {
          name: 'securities_company_amsc',
          meta: { text: 'securities company asset management sub company', fundCompanyType: 'securities_company_amsc' },
        },
        {
          name: 'insurance_am_company',
          meta: { text: 'insurance asset management company', fundCompanyType: 'insurance_am_company' },
        },
      ],
    },
    { name: 'fundManagers', path: 'my-fund-managers', meta: { text: 'my fund managers' } },
    { name: 'fundManager', meta: { text: 'fund manager', isNew: true } },
  ],
};

/**
 * The path starts with its own fund-manager segment because the parameters after it are the same
 * three as in the fund detail path; without the prefix the two patterns would be identical. The
 * defaultRedirect 'fundList' means the child declared here, not the dashboard page of the same
 * name. Discussions and memo sit one level down under content, unlike in the fund detail tree
 * where they are direct children, so content needs a redirect of its own. Apart from
 * followedUsers, whose callback returns 'invisible' whatever the stock, no page here depends on
 * the stock.
 */
export const FUND_MANAGER_DETAIL_ROUTE_CONFIG: RouteConfig = {
  name: 'fundManager.detail',
  path: 'fund-manager/detail/:exchange/:stockCode/:tickerId',
  defaultRedirect: 'fundList',
  search: ':fromMyFollowed&:fromScreener',
  meta: { text: 'fund manager' },
  children: [
    { name: 'fundList', meta: { text: 'management funds', hasPcSeo: true } },
    { name: 'resume', meta: { text: 'resume', hasPcSeo: true, isNew: true } },
    { name: 'experience', meta: { text: 'management experience', hasPcSeo: true } },
    { name: 'profit', meta: { text: 'manager profit', hasPcSeo: true } },
    { name: 'drawdown', meta: { text: 'manager drawdown', hasPcSeo: true } },
    { name: 'shareholdings', meta: { text: 'holdings analytics' } },
    { name: 'constituentsScatter', meta: { text: 'shareholdings scatter analytics' } },
    { name: 'strategyAndOperation', meta: { text: 'strategy and operation', hasPcSeo: true, isNew: true } },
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
  ],
};

/**
 * This tree is a single level deep and has no displayCallback, so nothing in it varies with the
 * stock that is opened. The fund-collection prefix keeps the pattern apart from the fund and
 * manager detail paths, which end in the same three parameters. Each child except shareholdings
 * sets hasPcSeo; a new page has to set the flag itself, since nothing here copies it down from the
 * parent.
 */
export const FUND_COLLECTION_DETAIL_ROUTE_CONFIG: RouteConfig = {
  name: 'fundCollection.detail',
  path: 'fund-collection/detail/:exchange/:stockCode/:tickerId',
  defaultRedirect: 'fundList',
  search: ':fromMyFollowed&:fromScreener',
  children: [
    { name: 'fundList', meta: { text: 'fund list', hasPcSeo: true } },
    { name: 'managerList', meta: { text: 'fund manager list', hasPcSeo: true } },
    { name: 'shareholdings', meta: { text: 'holdings analytics' } },
    { name: 'assetScaleAnalytics', meta: { text: 'asset scale analytics', hasPcSeo: true } },
    { name: 'shareholders', meta: { text: 'shareholders analytics', hasPcSeo: true } },
    { name: 'strategyAndOperation', meta: { text: 'strategy and operation', hasPcSeo: true, isNew: true } },
    { name: 'announcementList', meta: { text: 'announcement', hasPcSeo: true, isNew: true } },
  ],
};
