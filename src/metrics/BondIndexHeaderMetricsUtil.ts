import type { StockRecord } from '@/api/types';
import { BOND_INDEX_METRICS_LABELS } from '@/i18n/labels/metrics';
import { $t } from '@/i18n/translate';

import type { HeaderFact, HeaderMetrics } from './headerMetrics';
import { INDEX_FACTS } from './indexFacts';

const FACTS: Record<string, HeaderFact<StockRecord> | undefined> = {
  ...INDEX_FACTS,
  stocksNum: (stock) => ({
    ...INDEX_FACTS.stocksNum(stock),
    routeName: 'index.bondIndex.detail.constituents.constituentList',
  }),
  ip: ({ priceMetrics }) => ({
    label: BOND_INDEX_METRICS_LABELS.ip,
    displayType: 'number_small',
    value: priceMetrics?.['ip'],
  }),
  ic: ({ priceMetrics }) => ({
    label: 'close point change',
    displayType: 'number_percentage',
    value: priceMetrics?.['ic'],
  }),
  bt_mc: ({ priceMetrics }) => ({
    label: 'bonds total market cap',
    displayType: 'number_large',
    hasCurrency: true,
    value: priceMetrics?.['bt_mc'],
  }),
  bt_cv: ({ priceMetrics }) => ({
    label: 'bonds total conversion value',
    displayType: 'number_large',
    hasCurrency: true,
    value: priceMetrics?.['bt_cv'],
  }),
};

/** Header panels of bond indices. */
export class BondIndexHeaderMetricsUtil {
  static getPriceMetricsList(
    stock: StockRecord,
    names: readonly string[],
    { $t: t = $t }: { $t?: typeof $t } = {},
  ): HeaderMetrics[] {
    return names.flatMap((name) => {
      const fact = FACTS[name]?.(stock, t);
      return fact ? [{ name, ...fact }] : [];
    });
  }
}
