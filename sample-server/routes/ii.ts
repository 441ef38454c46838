import { cutRange } from '../data/calendar';
import { getIiValuation } from '../data/ii-valuation';
import { getMutualMarketDays, getMutualMarketInfo } from '../data/mutual-market';
import { getPriceSeries } from '../data/price-series';
import type { AnySecurity } from '../data/securities';
import { sampleRows, toDatedRows } from '../data/series';
import { findAskedSecurities, writeDates } from '../dated-lists';
import type { Handler, Routes } from '../http';
import { refuse } from '../http';

const answerOne =
  // eslint-disable-next-line @typescript-eslint/no-explicit-any -- each answer names the body that it reads
  (answer: (security: AnySecurity, body: any) => unknown): Handler =>
    ({ body }) => {
      const [security] = findAskedSecurities(body) ?? [];
      return security ? answer(security, body) : refuse(404, 'Stock not found.');
    };

/** What pages call the figures that the daily series has under codes. */
const MARGIN_FIELDS = {
  fpa: 'financingPurchaseAmount',
  fra: 'financingRepaymentAmount',
  fnpa: 'financingNetPurchaseAmount',
  fb: 'financingBalance',
  ssa: 'securitiesSellAmount',
  sra: 'securitiesRepaymentAmount',
  snsa: 'securitiesNetSellAmount',
  sb: 'securitiesBalance',
};

/** Valuation, connect and margin trading of indices and industries. */
export const iiRoutes: Routes = {
  'POST ii/price-metrics/get-price-metrics-chart-info': answerOne((security, body) => getIiValuation(security, body)),

  'POST ii/price-metrics/margin-trading-and-securities-lending': answerOne((security, body) => {
    const rows = sampleRows(cutRange(getPriceSeries(security), body, security.areaCode), body.dateFlag);
    return toDatedRows(rows, ['cp', 'mc', ...Object.keys(MARGIN_FIELDS)], security.areaCode).map((row) =>
      Object.fromEntries(
        Object.entries(row).map(([code, value]) => [MARGIN_FIELDS[code as keyof typeof MARGIN_FIELDS] ?? code, value]),
      ),
    );
  }),

  'POST ii/mutual-market/list': answerOne((security, body) => {
    const days = cutRange(getMutualMarketDays(security, body.mutualMarketType), body, security.areaCode);
    const codes = ['cp', 'mc', 'mm_nba', 'shareholdingsAmountToMarketCapRatio', `${body.mutualMarketType}_shm`];
    return toDatedRows(sampleRows(days, body.dateFlag), codes, security.areaCode);
  }),

  'POST ii/mutual-market': answerOne((security, body) =>
    writeDates(getMutualMarketInfo(security, body.mutualMarketType), security.areaCode),
  ),
};
