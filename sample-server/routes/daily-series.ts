import { answerSecurity } from '../asked-securities';
import { getDrawdowns } from '../data/drawdowns';
import { toDatedRows } from '../data/series';
import { getVolatilities } from '../data/volatility';
import { writeDates } from '../dated-lists';
import type { Handler, Routes } from '../http';
import { answerSeries } from '../series-answers';

const volatility = answerSecurity((security, body) =>
  toDatedRows(getVolatilities(security, body), ['value'], security.areaCode),
);
const drawdown = answerSecurity((security, body) => writeDates(getDrawdowns(security, body), security.areaCode));

/** Index points; a bond index has them under a name of its own, whatever is asked for. */
const answerPoints = answerSeries();
const indexPoints: Handler = (request) => {
  const { metricsNames = [] } = request.body;
  return answerPoints({ ...request, body: { ...request.body, metricsNames: [...metricsNames, 'ip'] } });
};

/** What pages draw of the daily series of funds and indices, and how much every kind of security moves. */
export const dailySeriesRoutes: Routes = {
  'POST company/volatility/list': volatility,
  'POST fund/volatility/list': volatility,
  'POST ii/volatility/list': volatility,
  'POST bond-index/price-metrics/volatility-list': volatility,
  'POST fund/net-values/drawdown-list': drawdown,
  'POST ii/price-metrics/index-drawdown-list': drawdown,
  'POST bond-index/price-metrics/drawdown-list': drawdown,
  'POST ii/price-metrics': indexPoints,
  'POST ii/price-metrics/with-date-flag': answerSeries(),
  'POST fund/net-values/zov-forward-adjusted-list': answerSeries(['zov_nv_fc']),
  'POST bond-index/price-metrics/list': answerSeries(['ip', 'ic', 'ia', 'bt_mc', 'bt_cv', 'bp_median', 'bcd_median']),
};
