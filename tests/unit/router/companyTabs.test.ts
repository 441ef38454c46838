import { expect, it } from 'vitest';

import { ANALYTICS_ROOT } from '@/router/config/analytics';
import { MobileRouteMap } from '@/router/mobileRouteMap';
import type { DisplayedStock, ViewRouteConfig } from '@/router/types';

const PAGE = {};
const DETAIL = 'analytics.company.detail';

/** All pages of a company, in an order of their own. */
const PAGES = {
  content: 'memo discussions',
  fundamental:
    'valuation profit growth cashflow operationCapability costs safety perCapita bankMetrics securityMetrics insuranceMetrics',
  seniorExecutive: 'resume sharesChange directors',
  shareholders:
    'number majority nolimit fund fundCollection institution hkLatestShareholders cnMarjorShareholdersChange hkShareholdersEquityChange pledge',
  dividendFinancing: 'financing dividend',
  capitalStructure: 'changesInEquity restrictedSharesLifted',
  capitalFlow: 'mutualMarket marginTradingAndSecuritiesLending tradingAbnormal blockDeal indicesInOut',
  repurchase: '',
  shortSelling: '',
  profile: '',
  supervision: 'inquiry measures',
  announcement: '',
  shareholdersInteractions: '',
  volatility: '',
  employee: '',
};

const toViews = (names: string): ViewRouteConfig[] =>
  names.split(' ').flatMap((name) => (name ? [{ name, component: PAGE }] : []));

const map = new MobileRouteMap({ nodes: [ANALYTICS_ROOT], basePath: '/' });
const children = Object.entries(PAGES).map(([name, pages]) => ({ name, component: PAGE, children: toViews(pages) }));
map.initViewRoutes([{ name: 'analytics', children: [{ name: 'company', children: [{ name: 'detail', children }] }] }]);

function getTabs(parent: string, stock: object): string {
  const routes = map.getChildViewRoutes(parent, stock as DisplayedStock);
  return routes.map(({ name }) => name.split('.').pop()).join(' ');
}

const A = { areaCode: 'cn', market: 'a', exchange: 'sh', fsTableType: 'non_financial' };
const H = { ...A, areaCode: 'hk', market: 'h', exchange: 'hk' };
const US = { ...A, areaCode: 'us', market: 'us', exchange: 'nyse' };

const A_TABS =
  'fundamental employee seniorExecutive capitalStructure shareholders dividendFinancing capitalFlow profile supervision announcement shareholdersInteractions volatility content';

it.each([
  ['A share', A, A_TABS],
  ['Beijing', { ...A, exchange: 'bj' }, A_TABS.replace(' supervision', '')],
  ['B share', { ...A, market: 'b' }, A_TABS.replace(' shareholdersInteractions', '')],
  [
    'H share',
    H,
    'fundamental employee seniorExecutive capitalStructure shareholders dividendFinancing capitalFlow repurchase shortSelling profile announcement volatility content',
  ],
  ['US share', US, 'fundamental capitalStructure dividendFinancing capitalFlow volatility content'],
])('the tabs of a company: %s', (_, stock, tabs) => {
  expect(getTabs(DETAIL, stock)).toBe(tabs);
});

it.each([
  ['fundamental', A, 'valuation safety profit growth cashflow operationCapability costs perCapita'],
  ['fundamental', { ...A, fsTableType: 'bank' }, 'valuation safety profit growth cashflow perCapita bankMetrics'],
  ['fundamental', { ...US, fsTableType: 'insurance' }, 'valuation safety profit growth cashflow'],
  ['seniorExecutive', H, 'resume directors'],
  ['shareholders', { ...A, market: 'b' }, 'number majority nolimit'],
  ['shareholders', A, 'number majority nolimit fund fundCollection institution cnMarjorShareholdersChange pledge'],
  ['shareholders', H, 'hkLatestShareholders hkShareholdersEquityChange'],
  ['dividendFinancing', H, 'dividend'],
  ['capitalFlow', H, 'mutualMarket indicesInOut'],
  ['supervision', A, 'measures inquiry'],
  ['content', A, 'discussions memo'],
])('the pages below %s for %o', (tab, stock, pages) => {
  expect(getTabs(`${DETAIL}.${tab}`, stock)).toBe(pages);
});
