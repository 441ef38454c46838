import type { PageComponent, ViewRouteConfig } from '@/router/types';

const pagesLevelThree = () => import('@/pages/PagesLevelThree.vue');
const pagesLevelFour = () => import('@/pages/PagesLevelFour.vue');

const createMarketPages = (component: PageComponent, markets: readonly string[]): ViewRouteConfig[] =>
  markets.map((name) => ({ name, component }));

/** A page for each market, as the tabs of its group. */
const createGroup = (name: string, component: PageComponent, ...markets: string[]): ViewRouteConfig => ({
  name,
  component: pagesLevelThree,
  children: createMarketPages(component, markets),
});

/** The same below another tab. */
const createSubGroup = (name: string, component: PageComponent, ...markets: string[]): ViewRouteConfig => ({
  name,
  component: pagesLevelFour,
  children: createMarketPages(component, markets),
});

/** What ranks and lists the companies of whole markets; the navigation tree gives order and names. */
export const companyDashboardRouteTree: ViewRouteConfig = {
  name: 'dashboard',
  component: () => import('@/pages/PagesSwiper.vue'),
  children: [
    {
      name: 'dividendFinancing',
      component: pagesLevelThree,
      children: [
        createSubGroup('dividendFinancingRatioRank', () => import('./DividendFinancingRatioDashboard'), 'a'),
        createSubGroup('dividendYieldRanking', () => import('./DividendYieldRankingDashboard'), 'a', 'h'),
      ],
    },
    {
      name: 'tradingAbnormal',
      component: pagesLevelThree,
      children: [createSubGroup('accumulatedTradingAbnormal', () => import('./TradingAbnormalStatistics'), 'a')],
    },
    createGroup('pledge', () => import('./PledgeDashboard'), 'a'),
    {
      name: 'shareholdersNumChangeRank',
      component: pagesLevelThree,
      children: [
        createSubGroup('recently', () => import('./ShareholdersNumChangeRecentlyDashboard'), 'a'),
        createSubGroup('quarterly', () => import('./ShareholdersNumChangeQuarterlyDashboard'), 'a'),
      ],
    },
    createGroup('rateOfReturnRank', () => import('./RateOfReturnRankDashboard'), 'a', 'b', 'h', 'us'),
    createGroup('turnoverRate', () => import('./TurnoverRateDashboard'), 'a', 'h'),
    createGroup('volatility', () => import('./VolatilityDashboard'), 'a', 'b', 'h', 'us'),
  ],
};
