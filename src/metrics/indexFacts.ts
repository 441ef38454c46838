/*
 * Maps the name of each fact to a function that turns a security record into a labelled header
 * row. A function returns undefined where the area does not have the fact, while a value that is
 * merely missing still gives a row.
 */
import type { StockRecord } from '@/api/types';
import { INDEX_CATEGORY_LABELS, REBALANCING_FREQUENCY_LABELS } from '@/i18n/labels/securities';

import './metricsTexts';
import type { HeaderFact } from './headerMetrics';

/** The facts that stock indices, industries and bond indices have in common. */
export const INDEX_FACTS = {
  launchDate: ({ launchDate }) => ({ label: 'launch date', displayType: 'date', value: launchDate }),
  stocksNum: ({ stocksNum }) => ({
    label: 'constituents number',
    displayType: 'number_small',
    decimalPlaces: 0,
    value: stocksNum,
  }),
  // The guard on the value keeps a missing frequency from being looked up and translated.
  rebalancingFrequency: ({ areaCode, rebalancingFrequency: value }, t) =>
    areaCode === 'cn'
      ? {
          label: 'rebalancing frequency',
          displayType: 'string',
          value: value && t(REBALANCING_FREQUENCY_LABELS[value]),
        }
      : undefined,
  // A missing series leaves the row in place without a text.
  series: ({ areaCode, series }, t) =>
    areaCode === 'us'
      ? undefined
      : { label: 'series', displayType: 'string', value: series && t(INDEX_CATEGORY_LABELS[series]) },
} satisfies Record<string, HeaderFact<StockRecord>>;
