import type { StockRecord } from '@/api/types';
import { INDEX_CALCULATION_METHOD_LABELS, INDEX_HOT_SPOT_LABELS } from '@/i18n/labels/securities';
import { $t } from '@/i18n/translate';

import { getIndexFsConfig } from './getIndexFsConfig';
import { getIndexHotMetricsTree } from './getIndexHotMetricsTree';
import { getIndustryFsConfig } from './getIndustryFsConfig';
import type { HeaderFact, HeaderMetrics, HotMetricsRequest, HotMetricsStock } from './headerMetrics';
import { buildHotMetricsList } from './headerMetrics';
import { INDEX_FACTS } from './indexFacts';

/** Held once per weighting; the header shows the one weighted by market cap. */
const WEIGHTED_HEADER_METRICS = ['pe_ttm', 'pb', 'ps_ttm', 'dyr'];

const FACTS: Record<string, HeaderFact<StockRecord> | undefined> = {
  ...INDEX_FACTS,
  seperator: () => ({}),
  stocksNum: (stock) => ({
    ...INDEX_FACTS.stocksNum(stock),
    routeName: `${stock.stockType === 'industry' ? 'industry' : 'index'}.detail.constituents.list`,
  }),
  caculationMethod: ({ areaCode, caculationMethod: value }, t) =>
    areaCode === 'hk'
      ? undefined
      : {
          label: 'caculation method',
          displayType: 'string',
          value: value && t(INDEX_CALCULATION_METHOD_LABELS[value]),
        },
  hotSpots: ({ areaCode, hotSpots }, t) =>
    areaCode === 'cn'
      ? {
          label: 'hot spot',
          displayType: 'string',
          value: hotSpots?.map((spot) => t(INDEX_HOT_SPOT_LABELS[spot])).join(', '),
        }
      : undefined,
};

/** Header panels of indices and industries. */
export class IiHeaderMetricsUtil {
  static getPriceMetricsList(
    stock: StockRecord,
    names: readonly string[],
    { $t: t = $t }: { $t?: typeof $t } = {},
  ): HeaderMetrics[] {
    const { areaCode, priceMetrics, stockType } = stock;
    const getFsConfig = stockType === 'industry' ? getIndustryFsConfig : getIndexFsConfig;
    const definitions = getFsConfig(areaCode).non_financial?.pm;

    return names.flatMap((name): HeaderMetrics[] => {
      const getFact = FACTS[name];
      if (getFact) {
        const fact = getFact(stock, t);
        return fact ? [{ name, ...fact }] : [];
      }
      const definition = definitions?.[name];
      if (!definition) return [];
      const value = priceMetrics?.[name];
      return [
        {
          ...definition,
          name,
          value: WEIGHTED_HEADER_METRICS.includes(name) ? (value as { mcw?: number } | undefined)?.mcw : value,
          ...(name === 'fet_as_ma' && { routeName: 'index.detail.exchangeTradedFundSharesList' }),
          ...(name === 'cp' && { useDefaultMaxDisplayValue: true }),
        },
      ];
    });
  }

  static getHotMetricsList(stock: HotMetricsStock, requests: readonly HotMetricsRequest[]): HeaderMetrics[] {
    return buildHotMetricsList(stock, requests, getIndexHotMetricsTree(stock.areaCode));
  }
}
