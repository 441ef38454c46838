import { getIiValuation } from '../data/ii-valuation';
import { getConnectCodes, getMutualMarketInfo, withHeldParts } from '../data/mutual-market';
import type { AnySecurity } from '../data/securities';
import { answerMargin, findAskedSecurities, readSampledRows, writeDates } from '../dated-lists';
import type { Handler, Routes } from '../http';
import { refuse } from '../http';

const answerOne =
  // eslint-disable-next-line @typescript-eslint/no-explicit-any -- each answer names the body that it reads
  (answer: (security: AnySecurity, body: any) => unknown): Handler =>
    ({ body }) => {
      const [security] = findAskedSecurities(body) ?? [];
      return security ? answer(security, body) : refuse(404, 'Stock not found.');
    };

/** Valuation, connect and margin trading of indices and industries. */
export const iiRoutes: Routes = {
  'POST ii/price-metrics/get-price-metrics-chart-info': answerOne((security, body) => getIiValuation(security, body)),

  'POST ii/price-metrics/margin-trading-and-securities-lending': answerMargin({ cp: 'cp', mc: 'mc' }),

  'POST ii/mutual-market/list': answerOne((security, { mutualMarketType, ...body }) => {
    const rows = readSampledRows(security, getConnectCodes(mutualMarketType), body);
    return writeDates(withHeldParts(rows, mutualMarketType), security.areaCode);
  }),

  'POST ii/mutual-market': answerOne((security, body) =>
    writeDates(getMutualMarketInfo(security, body.mutualMarketType), security.areaCode),
  ),
};
