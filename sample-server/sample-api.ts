import type { Connect } from 'vite';

import { applyFaults } from './faults';
import { compileRoutes, matchRoute, readBody, readCookie, readQuery, refuse, send } from './http';
import { prepareMarkets } from './prepared-markets';
import { accountRoutes } from './routes/account';
import { capitalFlowRoutes } from './routes/capital-flow';
import { communityRoutes } from './routes/community';
import { companyDashboardRoutes } from './routes/company-dashboards';
import { companyOverviewRoutes } from './routes/company-overview';
import { compareRoutes } from './routes/compare';
import { dailySeriesRoutes } from './routes/daily-series';
import { documentRoutes } from './routes/documents';
import { constituentRoutes } from './routes/constituents';
import { followedRoutes } from './routes/followed';
import { fundMarketRoutes } from './routes/fund-markets';
import { iiRoutes } from './routes/ii';
import { feedbackRoutes } from './routes/feedback';
import { fundPagesRoutes } from './routes/fund-pages';
import { indexFundRoutes } from './routes/index-funds';
import { dividendRoutes } from './routes/dividends';
import { macroRoutes } from './routes/macro';
import { ownersRoutes } from './routes/owners';
import { marketSumRoutes } from './routes/market-sums';
import { pictureRoutes } from './routes/pictures';
import { notificationRoutes } from './routes/notifications';
import { postRoutes } from './routes/posts';
import { securityRankingRoutes } from './routes/security-rankings';
import { shareholdersRoutes } from './routes/shareholders';
import { siteRoutes } from './routes/site';
import { statementRoutes } from './routes/statements';
import { stockRoutes } from './routes/stock';
import { userDataRoutes } from './routes/user-data';
import { userNotificationRoutes } from './routes/user-notifications';
import { userGroupRoutes } from './routes/user-groups';

export { renderHostPage } from './host-pages';

/** Answers the app's requests from generated data; what users change lives in memory. */
export function createSampleApi(): Connect.NextHandleFunction {
  const routes = compileRoutes([
    accountRoutes,
    capitalFlowRoutes,
    communityRoutes,
    companyDashboardRoutes,
    companyOverviewRoutes,
    compareRoutes,
    dailySeriesRoutes,
    documentRoutes,
    constituentRoutes,
    followedRoutes,
    fundMarketRoutes,
    iiRoutes,
    indexFundRoutes,
    feedbackRoutes,
    fundPagesRoutes,
    dividendRoutes,
    macroRoutes,
    ownersRoutes,
    marketSumRoutes,
    pictureRoutes,
    notificationRoutes,
    postRoutes,
    securityRankingRoutes,
    shareholdersRoutes,
    siteRoutes,
    statementRoutes,
    stockRoutes,
    userDataRoutes,
    userNotificationRoutes,
    userGroupRoutes,
  ]);
  prepareMarkets().catch(console.error);
  return (request, response) => {
    const answer = async () => {
      const { pathname, searchParams } = new URL(request.url ?? '/', 'http://sample');
      const path = pathname.replace(/^\/+/, '');
      const body = await readBody(request);
      const fault = await applyFaults(request, path);
      if (fault) return fault;
      const match = matchRoute(routes, request.method ?? 'GET', path);
      if (!match) return refuse(404, `No such path: ${path}`);
      return match.handler({
        params: match.params,
        query: readQuery(searchParams),
        body,
        token: readCookie(request, 'jwt'),
        host: request.headers.host,
      });
    };
    answer().then(
      (result) => send(response, result),
      (error: unknown) => {
        console.error(error);
        send(response, refuse(500, 'Internal Server Error'));
      },
    );
  };
}
