import type { RouteConfig } from '../types';

import { forRoles, isLocalBoss } from './conditions';

export const SCREENER_ROUTE_CONFIG: RouteConfig = {
  name: 'screener',
  path: '/',
  defaultRedirect: 'companyFundamental',
  search: ':screenerId',
  meta: { text: 'screener' },
  children: [
    {
      name: 'companyDashboard',
      meta: { text: 'my company screener', type: 'company' },
      children: [
        { name: 'mine', meta: { text: 'my screeners', type: 'company' } },
        { name: 'followed', meta: { text: 'my followed', type: 'company' } },
      ],
    },
    {
      name: 'companyFundamental',
      meta: { text: 'Begin company screener', type: 'company' },
      children: [
        { name: 'cn', meta: { text: 'CN MKT', type: 'company' } },
        { name: 'hk', meta: { text: 'HK MKT', type: 'company' } },
        { name: 'us', meta: { text: 'US MKT', type: 'company' } },
      ],
    },
    {
      name: 'companyHotAndLatest',
      meta: { text: 'company hot and latest screeners', type: 'company' },
      displayCallback: () => 'invisible',
      children: [
        { name: 'cn', meta: { text: 'CN MKT', type: 'company' } },
        { name: 'hk', meta: { text: 'HK MKT', type: 'company' } },
        { name: 'us', meta: { text: 'US MKT', type: 'company' } },
      ],
    },
    { name: 'companyUsers', meta: { text: 'screener users', type: 'company' }, displayCallback: () => 'invisible' },
    {
      name: 'fundDashboard',
      meta: { text: 'My fund screener', type: 'fund' },
      children: [
        { name: 'mine', meta: { text: 'my screeners', type: 'fund' } },
        { name: 'followed', meta: { text: 'my followed', type: 'fund' } },
      ],
    },
    {
      name: 'fundFundamental',
      meta: { text: 'begin Fund screener', type: 'fund' },
      children: [{ name: 'cn', meta: { text: 'CN fund', type: 'fund' } }],
    },
    {
      name: 'fundHotAndLatest',
      meta: { text: 'hot and latest screeners', type: 'fund' },
      displayCallback: () => 'invisible',
    },
    { name: 'fundUsers', meta: { text: 'screener users', type: 'fund' }, displayCallback: () => 'invisible' },
    {
      name: 'fundManagerDashboard',
      meta: { text: 'My fund manager screener', type: 'fund_manager' },
      children: [
        { name: 'mine', meta: { text: 'my screeners', type: 'fund_manager' } },
        { name: 'followed', meta: { text: 'my followed', type: 'fund_manager' } },
      ],
    },
    {
      name: 'fundManagerFundamental',
      meta: { text: 'Begin fund manager screener', type: 'fund_manager' },
      children: [{ name: 'cn', meta: { text: 'CN fund manager', type: 'fund_manager' } }],
    },
    {
      name: 'fundManagerHotAndLatest',
      meta: { text: 'hot and latest screeners', type: 'fund_manager' },
      displayCallback: () => 'invisible',
    },
    {
      name: 'fundManagerUsers',
      meta: { text: 'screener users', type: 'fund_manager' },
      displayCallback: () => 'invisible',
    },
    {
      name: 'indexDashboard',
      meta: { text: 'My index screener', type: 'index' },
      children: [
        { name: 'mine', meta: { text: 'my screeners', type: 'index' } },
        { name: 'followed', meta: { text: 'my followed', type: 'index' } },
      ],
    },
    {
      name: 'indexFundamental',
      meta: { text: 'Begin index screener', type: 'index' },
      children: [
        { name: 'cn', meta: { text: 'CN index', type: 'index' } },
        { name: 'hk', meta: { text: 'HK index', type: 'index' } },
      ],
    },
    {
      name: 'indexHotAndLatest',
      meta: { text: 'hot and latest screeners', type: 'index' },
      displayCallback: () => 'invisible',
    },
    { name: 'indexUsers', meta: { text: 'screener users', type: 'index' }, displayCallback: () => 'invisible' },
  ],
};

export const CHART_MAKER_ROUTE_CONFIG: RouteConfig = {
  name: 'chartMaker',
  path: '/',
  defaultRedirect: 'custom',
  meta: { text: 'chart maker' },
  children: [
    { name: 'custom', search: ':templateId', meta: { text: 'custom' } },
    { name: 'myTemplates', meta: { text: 'my templates' } },
    { name: 'my_followed', meta: { text: 'my followed' } },
    {
      name: 'publicTemplates',
      meta: { text: 'public templates' },
      children: [
        { name: 'latest', meta: { text: 'latest' } },
        { name: 'hottest', meta: { text: 'hottest' } },
      ],
    },
    {
      name: 'templateHotAndLatest',
      meta: { text: 'hot and latest drawing templates' },
      displayCallback: () => 'invisible',
    },
  ],
};

export const MODEL_ROUTE_CONFIG: RouteConfig = {
  name: 'model',
  path: '/',
  defaultRedirect: 'marketValues',
  meta: { text: 'model' },
  children: [
    {
      name: 'marketValues',
      meta: { text: 'market values' },
      children: [
        {
          name: 'pe_ttm',
          meta: { text: 'PE-TTM' },
          children: [
            { name: 'a', meta: { text: 'A stock', market: 'a', metricsName: 'pe_ttm' } },
            { name: 'h', meta: { text: 'H stock', market: 'h', metricsName: 'pe_ttm' } },
          ],
        },
        {
          name: 'pb',
          meta: { text: 'PB' },
          children: [
            { name: 'a', meta: { text: 'A stock', market: 'a', metricsName: 'pb' } },
            { name: 'h', meta: { text: 'H stock', market: 'h', metricsName: 'pb' } },
          ],
        },
      ],
    },
    {
      name: 'marketSentiment',
      meta: { text: 'market sentiment' },
      children: [
        {
          name: 'tradeAmount',
          meta: { text: 'trade amount' },
          children: [
            { name: 'a', meta: { text: 'A stock', market: 'a', metricsName: 'amount' } },
            { name: 'h', meta: { text: 'H stock', market: 'h', metricsName: 'amount' } },
          ],
        },
        {
          name: 'profitRatio',
          meta: { text: 'Market strength trend chart' },
          children: [
            { name: 'a', meta: { text: 'A stock', market: 'a' } },
            { name: 'h', meta: { text: 'H stock', market: 'h' } },
          ],
        },
        {
          name: 'companyPriceChange',
          meta: { text: 'Advance-Decline Ratio' },
          children: [
            { name: 'a', meta: { text: 'A stock', market: 'a', metricsName: 'change' } },
            { name: 'h', meta: { text: 'H stock', market: 'h', metricsName: 'change' } },
          ],
        },
      ],
    },
    {
      name: 'fundSetUpStatistics',
      meta: { text: 'new fund set up statistic' },
      children: [{ name: 'a', meta: { text: 'A stock', market: 'a', metricsName: 'fundSetUpStatistics' } }],
    },
    { name: 'userAccess', meta: { text: 'new user accesses' } },
  ],
};

export const OPEN_API_ROUTE_CONFIG: RouteConfig = {
  name: 'openApi',
  path: '/',
  defaultRedirect: 'doc',
  meta: { text: 'open api' },
  children: [
    { name: 'doc', search: ':apiKey', meta: { text: 'api doc' } },
    { name: 'precaution', meta: { text: 'api precaution' } },
    { name: 'token', meta: { text: 'my token' } },
    { name: 'mySettings', meta: { text: 'my settings' } },
    { name: 'myApis', meta: { text: 'my apis' } },
    { name: 'openSourceProjects', meta: { text: 'open source projects' } },
    { name: 'updateLog', meta: { text: 'update log' } },
  ],
};

export const FEEDBACK_ROUTE_CONFIG: RouteConfig = {
  name: 'feedback',
  path: '/',
  defaultRedirect: 'dashboard',
  meta: { text: 'feedback' },
  children: [
    {
      name: 'dashboard',
      meta: { text: 'feedback' },
      children: [
        { name: 'list', meta: { text: 'feedback', sourceType: 'all' } },
        { name: 'mine', meta: { text: 'mine', sourceType: 'mine' } },
        { name: 'rank', meta: { text: 'rank' } },
      ],
    },
    { name: 'detail', path: 'detail/:_id', children: [{ name: 'post', meta: { text: 'feedback detail' } }] },
  ],
};

export const ADMIN_ROUTE_CONFIG: RouteConfig = {
  name: 'admin',
  path: '/',
  defaultRedirect: 'user',
  meta: { text: 'admin' },
  children: [
    {
      name: 'user',
      meta: { text: 'users' },
      displayCallback: forRoles('boss', 'administrator'),
      children: [{ name: 'users', meta: { text: 'users' } }],
    },
    {
      name: 'open',
      meta: { text: 'open api' },
      displayCallback: forRoles('boss', 'administrator'),
      children: [
        {
          name: 'apis',
          meta: { text: 'apis' },
          children: [
            { name: 'date_range', meta: { text: 'date range' } },
            { name: 'access_time', meta: { text: 'access time' } },
          ],
        },
      ],
    },
    {
      name: 'social',
      meta: { text: 'social' },
      displayCallback: forRoles('boss', 'administrator'),
      children: [
        { name: 'groups', search: ':groupId&:userId', meta: { text: 'groups' } },
        { name: 'members', search: ':groupId', meta: { text: 'members' } },
        {
          name: 'posts',
          search: ':userId',
          meta: { text: 'posts' },
          children: [
            { name: 'state', meta: { text: 'state' } },
            { name: 'article', meta: { text: 'article' } },
            { name: 'comment', meta: { text: 'comment' } },
          ],
        },
        { name: 'audit', meta: { text: 'audit' } },
      ],
    },
    {
      name: 'memo',
      meta: { text: 'memo' },
      displayCallback: forRoles('boss', 'administrator'),
      children: [
        { name: 'all', meta: { text: 'all' } },
        { name: 'aStock', meta: { text: 'A stock' } },
        { name: 'bStock', meta: { text: 'B stock' } },
        { name: 'hStock', meta: { text: 'H stock' } },
        { name: 'usStock', meta: { text: 'US stock' } },
        { name: 'index', meta: { text: 'index' } },
        { name: 'industry', meta: { text: 'industry' } },
        { name: 'fund', meta: { text: 'fund' } },
        { name: 'bond', meta: { text: 'bond' } },
      ],
    },
    { name: 'userData', meta: { text: 'user data' }, displayCallback: forRoles('boss', 'administrator') },
    {
      name: 'feedback',
      meta: { text: 'feedbacks' },
      displayCallback: forRoles('boss', 'administrator'),
      children: [
        { name: 'posts', search: ':userId', meta: { text: 'posts' } },
        { name: 'comments', search: ':postId', meta: { text: 'comments' } },
      ],
    },
    {
      name: 'company',
      path: 'companies',
      meta: { text: 'companies' },
      children: [
        { name: 'list', meta: { text: 'companies' }, displayCallback: forRoles('boss', 'administrator') },
        {
          name: 'a',
          meta: { text: 'A stock', market: 'a' },
          children: [
            { name: 'profile', meta: { text: 'profile' } },
            { name: 'announcements', search: ':stockId&:selectedAnnouncementType', meta: { text: 'announcements' } },
            {
              name: 'fs',
              path: 'stock',
              meta: { text: 'financial statement' },
              children: [
                { name: 'bs', search: ':stockId', meta: { text: 'balance sheet', tableName: 'bs' } },
                { name: 'ps', meta: { text: 'profit statement', tableName: 'ps' } },
                { name: 'cfs', meta: { text: 'cash flow statement', tableName: 'cfs' } },
              ],
            },
            { name: 'operationRevenueConstitution', meta: { text: 'operation revenue constitution' } },
            { name: 'customersAndSuppliers', meta: { text: 'customers and suppliers' } },
            { name: 'employee', meta: { text: 'employee' } },
            {
              name: 'shareholders',
              meta: { text: 'shareholders' },
              children: [
                { name: 'majority', meta: { text: 'top 10 shareholders' } },
                { name: 'nolimit', meta: { text: 'top 10 nolimit shareholders' } },
              ],
            },
            {
              name: 'shareholdersNum',
              meta: { text: 'shareholders number' },
              displayCallback: forRoles('boss', 'administrator'),
              children: [
                { name: 'exceptionList', path: 'list', meta: { text: 'exception list' } },
                {
                  name: 'edit',
                  path: 'edit-shareholders-num',
                  search: ':stockId&:exceptionId',
                  meta: { text: 'edit' },
                },
              ],
            },
            { name: 'operatingData', meta: { text: 'operating data' } },
            { name: 'actualController', meta: { text: 'actual controller' } },
            { name: 'spo', meta: { text: 'SPO' } },
            { name: 'period', meta: { text: 'stock code history' } },
          ],
        },
        {
          name: 'h',
          meta: { text: 'H stock', market: 'h' },
          children: [
            { name: 'profile', meta: { text: 'profile' } },
            { name: 'capitalStructure', meta: { text: 'capital structure' } },
            { name: 'announcements', search: ':stockId&:selectedAnnouncementType', meta: { text: 'announcements' } },
            {
              name: 'fs',
              path: 'stock',
              meta: { text: 'financial statement' },
              children: [
                { name: 'bs', search: ':stockId', meta: { text: 'balance sheet', tableName: 'bs' } },
                { name: 'ps', meta: { text: 'profit statement', tableName: 'ps' } },
                { name: 'cfs', meta: { text: 'cash flow statement', tableName: 'cfs' } },
              ],
            },
            { name: 'operationRevenueConstitution', meta: { text: 'operation revenue constitution' } },
            { name: 'employee', meta: { text: 'employee' } },
            { name: 'seniorExecutive', meta: { text: 'senior executive' } },
            { name: 'period', meta: { text: 'stock code history' } },
          ],
        },
        {
          name: 'us',
          meta: { text: 'US stock', market: 'us' },
          children: [
            {
              name: 'fs',
              path: 'stock',
              meta: { text: 'financial statement' },
              children: [
                { name: 'bs', search: ':stockId', meta: { text: 'balance sheet', tableName: 'bs' } },
                { name: 'ps', meta: { text: 'profit statement', tableName: 'ps' } },
                { name: 'cfs', meta: { text: 'cash flow statement', tableName: 'cfs' } },
              ],
            },
          ],
        },
      ],
    },
    {
      name: 'fund',
      meta: { text: 'funds' },
      children: [
        { name: 'announcements', search: ':stockId', meta: { text: 'announcements' } },
        { name: 'shareholdings', search: ':fsDate&:fundId', meta: { text: 'shareholdings' } },
        { name: 'bondHoldings', search: ':fsDate&:fundId', meta: { text: 'bond holdings' } },
        { name: 'dividend', search: ':fundId&:exceptionId', meta: { text: 'dividend' } },
        { name: 'split', search: ':fundId&:exceptionId', meta: { text: 'fund split' } },
        { name: 'shares', search: ':fundId&:exceptionId', meta: { text: 'fund shares' } },
        { name: 'setUpShares', search: ':fundId&:exceptionId', meta: { text: 'fund set up shares' } },
        { name: 'summaryFeesRate', search: ':fundId&:exceptionId', meta: { text: 'summary fees rate' } },
        { name: 'feederFundTarget', search: ':fundId&:exceptionId', meta: { text: 'feeder fund target' } },
        { name: 'strategyAndOperation', search: ':fundId&:exceptionId', meta: { text: 'strategy and operation' } },
        { name: 'macroOutlook', search: ':fundId&:exceptionId', meta: { text: 'macro outlook' } },
        { name: 'assetCombination', search: ':fundId&:exceptionId', meta: { text: 'asset combination' } },
        { name: 'shareholdersStructure', search: ':fundId&:exceptionId', meta: { text: 'shareholders structure' } },
        { name: 'managementCompensation', search: ':fundId&:exceptionId', meta: { text: 'management compensation' } },
        {
          name: 'shareholdingsTradingAmount',
          search: ':fundId&:exceptionId',
          meta: { text: 'shareholdings trading amount' },
        },
        { name: 'fsAbnormalFund', meta: { text: 'fs abnormal fund' } },
      ],
    },
    {
      name: 'indices',
      meta: { text: 'indices' },
      displayCallback: forRoles('boss', 'administrator'),
      children: [
        { name: 'list', meta: { text: 'indices' } },
        { name: 'bondIndices', meta: { text: 'bond index' } },
        {
          name: 'fundList',
          path: ':stockType/:exchange/:stockCode/:tickerId/funds',
          meta: { text: 'fund list' },
          displayCallback: () => 'invisible',
        },
        {
          name: 'constituentsList',
          path: ':stockType/:exchange/:stockCode/:tickerId/constituents',
          meta: { text: 'constituents list' },
          displayCallback: () => 'invisible',
        },
      ],
    },
    {
      name: 'industries',
      meta: { text: 'industries' },
      displayCallback: forRoles('boss', 'administrator'),
      children: [
        { name: 'list', meta: { text: 'industries' } },
        {
          name: 'constituentsList',
          path: ':stockType/:exchange/:stockCode/:tickerId/constituents',
          meta: { text: 'industry constituents list' },
          displayCallback: () => 'invisible',
        },
      ],
    },
    {
      name: 'macro',
      meta: { text: 'Macro' },
      displayCallback: forRoles('boss', 'administrator', 'ds_ops'),
      children: [
        { name: 'requiredReserves', meta: { text: 'required reserves' } },
        { name: 'mlf', meta: { text: 'MLF' } },
      ],
    },
    {
      name: 'dsTask',
      meta: { text: 'ds task' },
      children: [
        {
          name: 'pdfExceptions',
          meta: { text: 'pdf exceptions' },
          children: [
            {
              name: 'company',
              path: 'companies',
              meta: { text: 'companies' },
              children: [
                {
                  name: 'fs',
                  path: 'three-fs',
                  meta: { text: 'financial statement' },
                  children: [
                    { name: 'a', meta: { text: 'A stock', market: 'a' } },
                    { name: 'h', meta: { text: 'H stock', market: 'h' } },
                  ],
                },
              ],
            },
            {
              name: 'fund',
              meta: { text: 'fund' },
              children: [
                {
                  name: 'pdf',
                  meta: { text: 'pdf' },
                  children: [
                    { name: 'split', meta: { text: 'fund split' } },
                    { name: 'shareholdings', meta: { text: 'shareholdings' } },
                  ],
                },
                {
                  name: 'xbrl',
                  meta: { text: 'xbrl' },
                  children: [
                    { name: 'f_xbrl_p_e', path: 'cn-f_xbrl_p_e', meta: { text: 'fund profile' } },
                    { name: 'f_xbrl_m_fs_e', path: 'cn-f_xbrl_m_fs_e', meta: { text: 'main fs' } },
                    { name: 'f_xbrl_m_e', path: 'cn-f_xbrl_m_e', meta: { text: 'fund manager' } },
                    { name: 'f_xbrl_sao_e', path: 'cn-f_xbrl_sao_e', meta: { text: 'fund strategy and operation' } },
                    { name: 'f_xbrl_mo_e', path: 'cn-f_xbrl_mo_e', meta: { text: 'macro outlook' } },
                    { name: 'f_xbrl_ac_e', path: 'cn-f_xbrl_ac_e', meta: { text: 'asset combination' } },
                    { name: 'f_xbrl_aic_e', path: 'cn-f_xbrl_aic_e', meta: { text: 'asset industry combination' } },
                    { name: 'f_xbrl_s_sh_e', path: 'cn-f_xbrl_s_sh_e', meta: { text: 'stock shareholdings' } },
                    { name: 'f_xbrl_b_sh_e', path: 'cn-f_xbrl_b_sh_e', meta: { text: 'bond holdings' } },
                    { name: 'f_xbrl_sh_s_e', path: 'cn-f_xbrl_sh_s_e', meta: { text: 'shareholdings structure' } },
                    { name: 'f_xbrl_m_c_e', path: 'cn-f_xbrl_m_c_e', meta: { text: 'management compensation' } },
                    { name: 'f_xbrl_d_e', path: 'cn-f_xbrl_d_e', meta: { text: 'fund dividend' } },
                    { name: 'f_xbrl_s_t_s_e', path: 'cn-f_xbrl_s_t_s_e', meta: { text: 'set up shares' } },
                    { name: 'f_xbrl_s_u_e', path: 'cn-f_xbrl_s_u_e', meta: { text: 'fund summary' } },
                    { name: 'f_xbrl_fft_e', path: 'cn-f_xbrl_fft_e', meta: { text: 'feeder fund target' } },
                    { name: 'f_xbrl_sh_t_a', path: 'cn-f_xbrl_sh_t_a', meta: { text: 'shareholdings trading amount' } },
                  ],
                },
              ],
            },
          ],
        },
        {
          name: 'announcement',
          meta: { text: 'announcement' },
          children: [
            {
              name: 'company',
              search: ':stockId',
              meta: { text: 'company' },
              children: [
                {
                  name: 'fs',
                  meta: { text: 'financial statement' },
                  children: [
                    { name: 'a', meta: { text: 'A stock', market: 'a' } },
                    { name: 'h', meta: { text: 'H stock', market: 'h' } },
                    { name: 'hipo', meta: { text: 'h stock ipo' } },
                  ],
                },
                {
                  name: 'fsExtend',
                  meta: { text: 'fs extend' },
                  children: [
                    { name: 'a', meta: { text: 'A stock', market: 'a' } },
                    { name: 'h', meta: { text: 'H stock', market: 'h' } },
                  ],
                },
                {
                  name: 'operationRevenueConstitution',
                  meta: { text: 'operation revenue constitution' },
                  children: [
                    { name: 'a', meta: { text: 'A stock', market: 'a' } },
                    { name: 'hfs', meta: { text: 'h stock fs' } },
                    { name: 'hipo', meta: { text: 'h stock ipo' } },
                  ],
                },
                {
                  name: 'customerAndSupplier',
                  meta: { text: 'customer and supplier' },
                  children: [{ name: 'a', meta: { text: 'A stock', market: 'a' } }],
                },
                {
                  name: 'employee',
                  meta: { text: 'employee' },
                  children: [{ name: 'h', meta: { text: 'H stock', market: 'h' } }],
                },
                {
                  name: 'operatingData',
                  meta: { text: 'operating data' },
                  children: [{ name: 'a', meta: { text: 'A stock', market: 'a' } }],
                },
                {
                  name: 'capitalStructure',
                  meta: { text: 'capital structure' },
                  children: [
                    {
                      name: 'h',
                      meta: { text: 'H stock', market: 'h' },
                      children: [
                        { name: 'list', meta: { text: 'annoncement task list' } },
                        { name: 'specialStocksList', meta: { text: 'special stocks list' } },
                        { name: 'sharesAllotment', meta: { text: 'shares rights issue' } },
                      ],
                    },
                  ],
                },
                {
                  name: 'seniorExecutive',
                  meta: { text: 'senior executive' },
                  children: [{ name: 'h', meta: { text: 'H stock', market: 'h' } }],
                },
                { name: 'ignoreList', search: ':market&:type', meta: { text: 'ignore list' } },
              ],
            },
          ],
        },
        { name: 'spos', path: 'spo', meta: { text: 'spo list' } },
        {
          name: 'aiExtract',
          meta: { text: 'ai extract' },
          children: [
            {
              name: 'sourceFile',
              meta: { text: 'source file' },
              children: [
                {
                  name: 'fsPdf',
                  meta: { text: 'stock fs pdf' },
                  children: [{ name: 'a', meta: { text: 'a stock', market: 'a' } }],
                },
              ],
            },
            {
              name: 'targetFile',
              meta: { text: 'target file' },
              children: [
                {
                  name: 'fsPdf',
                  meta: { text: 'stock Fs Pdf target file' },
                  children: [{ name: 'a', meta: { text: 'a stock', market: 'a' } }],
                },
                { name: 'externalTxt', meta: { text: 'external txt target file' } },
                { name: 'internalTxt', meta: { text: 'internal txt target file' } },
              ],
            },
            {
              name: 'extractTask',
              meta: { text: 'extract task' },
              children: [
                {
                  name: 'fsPdf',
                  meta: { text: 'fs pdf extract' },
                  children: [{ name: 'a', meta: { text: 'a stock', market: 'a' } }],
                },
                { name: 'externalTxt', meta: { text: 'external txt extract' } },
                { name: 'internalTxt', meta: { text: 'internal txt extract' } },
              ],
            },
          ],
        },
      ],
    },
    {
      name: 'site',
      meta: { text: 'site' },
      displayCallback: forRoles('boss', 'administrator'),
      children: [
        { name: 'notifications', path: 'list', meta: { text: 'notifications' } },
        { name: 'messages', meta: { text: 'messages' } },
        { name: 'sysSubscribedNotification', meta: { text: 'sys subscribed notification' } },
        { name: 'subscribedNotificationTask', meta: { text: 'subscribed notification task' } },
        { name: 'SubscribedTestNotification', meta: { text: 'subscribed test notification' } },
        { name: 'AppVersion', meta: { text: 'app version list' } },
        { name: 'CdnManagement', meta: { text: 'CDN management' } },
        { name: 'WxOpen', meta: { text: 'Wechat Open Service' } },
      ],
    },
    {
      name: 'sys',
      meta: { text: 'sys' },
      displayCallback: forRoles('boss', 'administrator'),
      children: [
        { name: 'thesaurus', meta: { text: 'thesaurus' } },
        { name: 'mongoRsStatus', meta: { text: 'mongo rs status' } },
        { name: 'job', meta: { text: 'sys job' } },
        {
          name: 'upload',
          search: ':ids',
          meta: { text: 'upload' },
          children: [{ name: 'image', meta: { text: 'image' } }],
        },
      ],
    },
    {
      name: 'bussinessOperation',
      meta: { text: 'bussiness operation' },
      displayCallback: forRoles('boss', 'administrator'),
      children: [
        {
          name: 'sms',
          meta: { text: 'sms' },
          children: [
            { name: 'users', meta: { text: 'users' } },
            { name: 'content', meta: { text: 'sms content' } },
            { name: 'sentList', meta: { text: 'sent list' } },
          ],
        },
      ],
    },
    {
      name: 'acl',
      meta: { text: 'acl' },
      displayCallback: forRoles('boss', 'administrator', 'ds_ops'),
      children: [
        { name: 'access', search: ':userId&:ip&:route', meta: { text: 'access record' } },
        { name: 'stats', meta: { text: 'access stats' } },
        { name: 'userRegister', meta: { text: 'user register' } },
        {
          name: 'activityAccess',
          meta: { text: 'activity access' },
          displayCallback: forRoles('boss', 'administrator'),
        },
      ],
    },
    {
      name: 'blacklist',
      meta: { text: 'black list' },
      displayCallback: forRoles('boss', 'administrator', 'ds_ops'),
      children: [
        { name: 'manual', search: ':userId&:ip&:phoneNumber', meta: { text: 'manual blacklisted' } },
        {
          name: 'auto',
          search: ':userId&:ip&:phoneNumber',
          meta: { text: 'auto blacklisted' },
          displayCallback: forRoles('boss', 'administrator'),
        },
      ],
    },
    {
      name: 'ai',
      meta: { text: 'ai' },
      children: [
        { name: 'fsPdfExtractConfig', meta: { text: 'fs pdf extract config' } },
        { name: 'externalTxtExtractConfig', meta: { text: 'external txt extract config' } },
        { name: 'internalTxtExtractConfig', meta: { text: 'internal txt extract config' } },
      ],
    },
    {
      name: 'dataCheck',
      meta: { text: 'data check' },
      children: [
        { name: 'settings', meta: { text: 'settings' } },
        { name: 'abnormal', meta: { text: 'abnormal list' } },
      ],
    },
    {
      name: 'syncData',
      meta: { text: 'sync data' },
      displayCallback: isLocalBoss,
      children: [
        { name: 'stock', meta: { text: 'stock' } },
        { name: 'table', meta: { text: 'table collection' } },
        { name: 'aiFsFile', meta: { text: 'ai fs file' } },
      ],
    },
  ],
};
