/*
 * Requests chart data on margin trading and on mutual markets, and exports a ready instance. The
 * margin trading methods take the same four positional arguments and differ only in their address.
 */
import type { DateFlag, MarketType } from '@/constants';

import { ApiBase } from './ApiBase';
import type { DateValue } from './requestFields';

export class MarketApi extends ApiBase {
  /**
   * Market, start, end and dateFlag go into the body under their own names; the two dates share a
   * type, so a swap compiles.
   */
  getBalanceTrendDashboardChartInfo<T = unknown>(
    market: MarketType,
    startDate: DateValue,
    endDate: DateValue,
    dateFlag: DateFlag,
  ) {
    return this.client.post<T>('market/margin-trading-and-securities-lending/balance-trend-dashboard-chart-info', {
      market,
      startDate,
      endDate,
      dateFlag,
    });
  }

  getSecuritiesCompaniesConductBusinessDashboardChartInfo<T = unknown>(
    market: MarketType,
    startDate: DateValue,
    endDate: DateValue,
    dateFlag: DateFlag,
  ) {
    return this.client.post<T>(
      'market/margin-trading-and-securities-lending/securities-companies-conduct-business-dashboard-chart-info',
      { market, startDate, endDate, dateFlag },
    );
  }

  getCollateralDashboardChartInfo<T = unknown>(
    market: MarketType,
    startDate: DateValue,
    endDate: DateValue,
    dateFlag: DateFlag,
  ) {
    return this.client.post<T>('market/margin-trading-and-securities-lending/collateral-chart-info', {
      market,
      startDate,
      endDate,
      dateFlag,
    });
  }

  /**
   * Declared by field names, so callers pass one object here and not a row of arguments.
   */
  getMarketMutualMarketCompanyDashboardChartInfo = this.posts('market/mutual-market/company-dashboard-chart-info', [
    'mutualMarketType',
    'startDate',
    'endDate',
    'dateFlag',
  ]);

  /**
   * Takes no market, so the start date comes first, unlike in the margin trading methods.
   */
  getMutualMarketTransactionTrendChartInfo<T = unknown>(startDate: DateValue, endDate: DateValue, dateFlag: DateFlag) {
    return this.client.post<T>('market/mutual-market/transaction-trend-chart-info', { startDate, endDate, dateFlag });
  }
}

export const marketApi = new MarketApi();
