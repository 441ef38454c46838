/*
 * Writes translated names and pinyin into the definitions of a price table, changing them in
 * place. The price metrics are handled first; then each statistic without a name gets one composed
 * from the label of its target metric and from its own settings. Companies and indices or
 * industries differ in whether the weighting is part of the name.
 */
import { GRANULARITY_LABELS, STATISTICS_DATA_TYPE_LABELS, WEIGHTING_TYPE_LABELS } from '@/i18n/labels/metrics';
import { $t } from '@/i18n/translate';

import { PINYIN_MAP } from './data/PINYIN_MAP';
import { fillPriceMetricsLabels } from './fillPriceMetricsLabels';
import type { FsConfigTable, MetricsDefinition } from './types';

const STATISTICS_VALUE = 'statistics value';

type Translate = (label: string) => string;
type NameParts = Record<'target' | 'weighting' | 'granularity' | 'statistic', string>;

/** A catalogue repeats the same few words thousands of times: each is translated once. */
function createTranslate(): Translate {
  const texts = new Map<string, string>();
  return (label) => {
    // An empty label is returned without a translation call. An empty translation is kept too,
    // since only null and undefined pass the `??`.
    const text = texts.get(label) ?? (label && $t(label));
    texts.set(label, text);
    return text;
  };
}

/**
 * The parts stay untranslated because the pinyin is looked up by the original label. A setting or
 * target that is missing gives an empty string.
 */
function getNameParts(table: FsConfigTable, definition: MetricsDefinition): NameParts {
  const { targetFieldName = '', metricsType, granularity, statisticsDataType } = definition;
  return {
    target: table[targetFieldName]?.label ?? '',
    weighting: metricsType ? WEIGHTING_TYPE_LABELS[metricsType] : '',
    granularity: granularity ? GRANULARITY_LABELS[granularity] : '',
    statistic: statisticsDataType ? STATISTICS_DATA_TYPE_LABELS[statisticsDataType] : '',
  };
}

/**
 * A label that the map does not know adds nothing.
 */
const joinPinyin = (labels: string[]): string => labels.map((label) => PINYIN_MAP[label] ?? '').join('');

/**
 * Names a company price table: the metrics, and each statistic after its metric, span and kind.
 * Statistics that another family shares are named already.
 */
export function fillStatisticsLabels(table: FsConfigTable): void {
  fillPriceMetricsLabels(table);
  const t = createTranslate();
  for (const definition of Object.values(table)) {
    if (!definition.isValueStatistics || definition.displayLabel) continue;
    const { target, granularity, statistic } = getNameParts(table, definition);
    // With the texts `PE`, `10 years` and `max`, and the fixed words left as they are, this gives
    // `PEstatistics value(10 years)·max`.
    definition.displayLabel = `${t(target)}${t(STATISTICS_VALUE)}(${t(granularity)})·${t(statistic)}`;
    definition.pinyin = joinPinyin([target, STATISTICS_VALUE, granularity, statistic]);
  }
}

/** The same for indices and industries, whose statistics also name their weighting. */
export function fillIiStatisticsLabels(table: FsConfigTable): void {
  fillPriceMetricsLabels(table);
  const t = createTranslate();
  for (const definition of Object.values(table)) {
    if (definition.displayLabel) continue;
    const { target, weighting, granularity, statistic } = getNameParts(table, definition);
    // Tested first, so a definition with both flags gets the short name, for instance `PE(equal)`,
    // without span or kind.
    if (definition.hasOnlyMetricsType) {
      definition.displayLabel = `${t(target)}(${t(weighting)})`;
      definition.pinyin = joinPinyin([target, weighting]);
    } else if (definition.isValueStatistics) {
      const span = `${t(weighting)}·${t(granularity)}`;
      definition.displayLabel = `${t(target)}${t(STATISTICS_VALUE)}(${span})·${t(statistic)}`;
      definition.pinyin = joinPinyin([target, STATISTICS_VALUE, weighting, granularity, statistic]);
    }
  }
}
