/*
 * Turns price metric names into translated texts and definitions. createPriceMetricsReader picks
 * the catalogue by stock type and area, takes the pm table for the stock's fsTableType once, and
 * returns a function that looks names up in it. The two smaller helpers translate a title or a
 * variant name without a catalogue.
 */
import type { StockRecord } from '@/api/types';
import { DISPLAY_TYPE, PRICE_METRICS_NAME, STOCK_TYPE } from '@/constants';
import { PRICE_METRICS_NAME_LABELS } from '@/i18n/labels/metrics';
import { $t, I18nMarker } from '@/i18n/translate';
import { getCompanyFsConfig } from '@/metrics/getCompanyFsConfig';
import { getIndexFsConfig } from '@/metrics/getIndexFsConfig';
import { getIndustryFsConfig } from '@/metrics/getIndustryFsConfig';
import type { FsConfig, MetricsDefinition } from '@/metrics/types';

const { PE_TTM, DEDUTION_PE_TTM, PB, PB_WITHOUT_GOODWILL, INDUSTRY_MEDIAN_VALUE } = PRICE_METRICS_NAME;

const CHOICE_LABELS: Partial<Record<string, string>> = {
  [PE_TTM]: I18nMarker('Non-deduction'),
  [DEDUTION_PE_TTM]: I18nMarker('deduction'),
  [PB]: I18nMarker('with goodwill'),
  [PB_WITHOUT_GOODWILL]: I18nMarker('without goodwill'),
};

type ValuationStock = Pick<StockRecord, 'areaCode' | 'stockType' | 'fsTableType'>;

export type LabelledMetrics = MetricsDefinition & { displayLabel: string };

function getCatalogue({ areaCode, stockType }: ValuationStock): FsConfig {
  if (stockType === STOCK_TYPE.INDEX) return getIndexFsConfig(areaCode);
  return stockType === STOCK_TYPE.INDUSTRY ? getIndustryFsConfig(areaCode) : getCompanyFsConfig(areaCode);
}

/** Reads the definition of a price metric of a security, with its translated name. */
export function createPriceMetricsReader(stock: ValuationStock): (name: string) => LabelledMetrics {
  // A table type without pm metrics gives an empty table, so the reader still answers, with the
  // name as the label.
  const table = getCatalogue(stock)[stock.fsTableType]?.pm ?? {};
  return (name) => {
    // For companies this name is answered before the table is consulted.
    if (name === INDUSTRY_MEDIAN_VALUE && stock.stockType === STOCK_TYPE.COMPANY) {
      return { displayLabel: $t('industry median value'), displayType: DISPLAY_TYPE.NUMBER_SMALL };
    }
    const definition = table[name];
    // The label falls back from displayLabel to the translated label, then to the translated name
    // itself.
    return { ...definition, displayLabel: definition?.displayLabel ?? $t(definition?.label ?? name) };
  };
}

export const getPriceMetricsTitle = (name: string): string => $t(PRICE_METRICS_NAME_LABELS[name] ?? name);

/** Short texts for variants of one metric that stand side by side. */
export const getVariantText = (name: string): string | undefined => {
  // Names without a variant label give undefined, not the name.
  const label = CHOICE_LABELS[name];
  return label && $t(label);
};
