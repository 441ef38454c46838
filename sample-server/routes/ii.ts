import { answerSecurity } from '../asked-securities';
import { getValuation } from '../data/valuation';
import { getConnectCodes, getMutualMarketInfo, withHeldParts } from '../data/mutual-market';
import { writeDates } from '../dated-lists';
import type { Routes } from '../http';
import { answerMargin, readSampledRows } from '../series-answers';

/** Valuation, connect and margin trading of indices and industries. */
export const iiRoutes: Routes = {
  'POST ii/price-metrics/get-price-metrics-chart-info': answerSecurity(getValuation),

  'POST ii/price-metrics/margin-trading-and-securities-lending': answerMargin({ cp: 'cp', mc: 'mc' }),

  'POST ii/mutual-market/list': answerSecurity((security, { mutualMarketType, ...body }) => {
    const rows = readSampledRows(security, getConnectCodes(mutualMarketType), body);
    return writeDates(withHeldParts(rows, mutualMarketType), security.areaCode);
  }),

  'POST ii/mutual-market': answerSecurity((security, body) =>
    writeDates(getMutualMarketInfo(security, body.mutualMarketType), security.areaCode),
  ),
};
