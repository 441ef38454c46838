import type { Day } from './calendar';
import { funds } from './funds';
import type { StockIndex } from './indices';
import { getExchangeRates } from './market-series';
import type { PriceRow } from './PriceRow';
import { readPriceSeries } from './price-series';

interface Flow {
  fet_as_ma: number;
  fet_snif_ma: number;
}

const cache = new Map<number, Map<Day, Flow>>();

/** What the exchange-traded funds of an index hold, and what came into them, for each day in the index's currency. */
function getFundFlows(index: StockIndex): Map<Day, Flow> {
  const known = cache.get(index._id);
  if (known) return known;
  const flows = new Map<Day, Flow>();
  for (const fund of funds.filter((other) => other.index === index && other.exchange !== 'jj')) {
    for (const row of readPriceSeries(fund)) {
      const flow = flows.get(row.day) ?? { fet_as_ma: 0, fet_snif_ma: 0 };
      flow.fet_as_ma += row['et_as'] ?? 0;
      flow.fet_snif_ma += row['et_snif'] ?? 0;
      flows.set(row.day, flow);
    }
  }
  const { currency } = index;
  const rates = currency === 'CNY' ? [] : getExchangeRates('CNY', currency);
  for (const { day, value } of rates) {
    const flow = flows.get(day);
    if (!flow) continue;
    flow.fet_as_ma = Math.round(flow.fet_as_ma * value);
    flow.fet_snif_ma = Math.round(flow.fet_snif_ma * value);
  }
  cache.set(index._id, flows);
  return flows;
}

/** The index's own days with those of its funds. */
export function withFundFlows(index: StockIndex, rows: PriceRow[]): PriceRow[] {
  const flows = getFundFlows(index);
  return rows.map((row) => ({ ...row, ...flows.get(row.day) }));
}
