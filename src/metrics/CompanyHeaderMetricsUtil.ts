import type { StockRecord } from '@/api/types';
import { $t } from '@/i18n/translate';

import { getCompanyFsConfig } from './getCompanyFsConfig';
import { getCompanyHotMetricsTree } from './getCompanyHotMetricsTree';
import { getConvertibleBondPriceMetrics } from './getConvertibleBondPriceMetrics';
import type { HeaderFact, HeaderMetrics, HotMetricsRequest, HotMetricsStock } from './headerMetrics';
import { buildHotMetricsList } from './headerMetrics';
import { metricsTooltip } from './metricsTooltip';

const isAShare = ({ areaCode, market }: StockRecord) => areaCode === 'cn' && market === 'a';
const isBShare = ({ areaCode, market }: StockRecord) => areaCode === 'cn' && market === 'b';

/** A number of shares: their market cap divided by the price of one. */
function countShares({ priceMetrics }: StockRecord, marketCap: string, label: string): ReturnType<HeaderFact<never>> {
  const shares = Number(priceMetrics?.[marketCap]) / Number(priceMetrics?.['sp']);
  return { label, displayType: 'number_large', decimalPlaces: 0, value: Number.isFinite(shares) ? shares : undefined };
}

const FACTS: Record<string, HeaderFact<StockRecord> | undefined> = {
  seperator: () => ({}),
  ipoDate: ({ areaCode, ipoDate }) => ({
    label: areaCode === 'us' ? 'first trading date' : 'IPO Date',
    displayType: 'date',
    value: ipoDate,
  }),
  ceo: ({ areaCode, ceo }) => (areaCode === 'us' ? { label: 'CEO', displayType: 'string', value: ceo } : undefined),
  totalCapitalization: (stock) => countShares(stock, 'mc', 'total capitalization'),
  outstandSharesA: (stock) => (isAShare(stock) ? countShares(stock, 'cmc', 'outstanding shares A') : undefined),
  outstandSharesB: (stock) => (isBShare(stock) ? countShares(stock, 'cmc', 'Outstanding Shares B') : undefined),
  sharesH: (stock) => (stock.areaCode === 'hk' ? countShares(stock, 'mc_om', 'shares H') : undefined),
  sharesPerLot: ({ areaCode, sharesPerLot }) =>
    areaCode === 'hk'
      ? { label: 'shares per lot', displayType: 'number_small', decimalPlaces: 0, value: sharesPerLot }
      : undefined,
};

/** Header panels of companies and convertible bonds. */
export class CompanyHeaderMetricsUtil {
  static getPriceMetricsList(
    stock: StockRecord,
    names: readonly string[],
    { $t: t = $t }: { $t?: typeof $t } = {},
  ): HeaderMetrics[] {
    const { areaCode, fsTableType, priceMetrics, stockType } = stock;
    const definitions =
      stockType === 'convertible_bond'
        ? getConvertibleBondPriceMetrics(areaCode)
        : getCompanyFsConfig(areaCode)[fsTableType]?.pm;

    return names.flatMap((name) => {
      const getFact = FACTS[name];
      if (getFact) {
        const fact = getFact(stock, t);
        return fact ? [{ name, ...fact }] : [];
      }
      const value = priceMetrics?.[name];
      if (name === 'mc_om' && isBShare(stock)) {
        return [
          { name, value, label: 'Market Cap B', displayType: 'number_large', hasCurrency: true, decimalPlaces: 0 },
        ];
      }
      const definition = definitions?.[name];
      if (!definition) return [];
      const description = metricsTooltip.getTooltip('pm', name, definition.expressions?.t, undefined, { $t: t });
      return [{ ...definition, name, value, description }];
    });
  }

  static getHotMetricsList(stock: HotMetricsStock, requests: readonly HotMetricsRequest[]): HeaderMetrics[] {
    return buildHotMetricsList(stock, requests, getCompanyHotMetricsTree(stock.areaCode));
  }
}
