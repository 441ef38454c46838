import { weighAll, WEIGHTED_CODES } from '../data/series';
import { answerSeries } from '../dated-lists';
import type { Routes } from '../http';

type Weightings = Parameters<typeof weighAll>[2];

const answerPrices = answerSeries();

/** What indices and industries were worth; their ratios by weighting where the request names some. */
export const indexPriceRoutes: Routes = {
  'POST ii/price-metrics': (request) => {
    const rows = answerPrices(request);
    const weightings = request.body.metricsTypes as Weightings | undefined;
    if (!Array.isArray(rows) || !weightings?.length) return rows;
    return rows.map((row: Record<string, unknown>) => {
      const weighted = WEIGHTED_CODES.filter((code) => typeof row[code] === 'number').map((code) => [
        code,
        weighAll(code, row[code] as number, weightings),
      ]);
      return { ...row, ...Object.fromEntries(weighted) };
    });
  },
};
