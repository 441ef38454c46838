import { HOT_METRICS_TYPE } from '@/constants';

import type { Routes } from '../http';
import type { Ranking } from '../ranking';
import { isDatedBetween, rank } from '../ranking';

type IsListed = Ranking['isListed'];

const reachesMinimum =
  (code: string): IsListed =>
  (metrics, { minDividend }) =>
    typeof minDividend !== 'number' || Number(metrics[code]) >= minDividend;

const RANKINGS: Record<string, [group: string, isListed?: IsListed]> = {
  'rate-of-return-rank': [HOT_METRICS_TYPE.TOTAL_RETURN_OF_DIVIDEND_REINVESTMENT],
  pledge: [HOT_METRICS_TYPE.PLEDGE],
  'turnover-rate': [HOT_METRICS_TYPE.TURNOVER_RATE],
  volatility: [HOT_METRICS_TYPE.VOLATILITY],
  'dividend-financing': [HOT_METRICS_TYPE.DIVIDEND_FINANCING, reachesMinimum('da_fs')],
  'net-profit-dividend': [HOT_METRICS_TYPE.NET_PROFIT_DIVIDEND, reachesMinimum('tda_fl')],
  'trading-abnormal': [HOT_METRICS_TYPE.TRADING_ABNORMAL],
  'shareholders-num-quarterly-change': [HOT_METRICS_TYPE.SHAREHOLDERS_NUM_CHANGE],
  'shareholders-num-recently-change': [HOT_METRICS_TYPE.SHAREHOLDERS_NUM_CHANGE, isDatedBetween('shnc_rld')],
};

export const companyDashboardRoutes: Routes = Object.fromEntries(
  Object.entries(RANKINGS).map(([name, [group, isListed]]) => [
    `POST company/hot-metrics/${name}-dashboard`,
    rank({ stockType: 'company', groups: [group], isListed }),
  ]),
);
