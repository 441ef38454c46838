import type { Granularity } from '@/constants';
import { GRANULARITY } from '@/constants';
import { labelMap } from '@/i18n/labels/labelMap';
import { GRANULARITY_LABELS } from '@/i18n/labels/metrics';
import { I18nMarker } from '@/i18n/translate';

import type { MacroChoice } from './MacroPage';
import './macroTexts';

const { MONTH, QUARTER } = GRANULARITY;

/** The periods that a page offers: at first the month, else the quarter. */
export const granularityChoice = (values: readonly Granularity[], namespace?: string): MacroChoice<Granularity> => ({
  values,
  labels: GRANULARITY_LABELS,
  defaultValue: [MONTH, QUARTER].find((value) => values.includes(value)) ?? (values[0] as Granularity),
  namespace,
});

/** The same where a month or a quarter stands for all since the start of its year. */
export const totalGranularityChoice = (values: readonly Granularity[]): MacroChoice<Granularity> => ({
  ...granularityChoice(values),
  labels: labelMap({
    ...GRANULARITY_LABELS,
    [MONTH]: I18nMarker('month(Total)'),
    [QUARTER]: I18nMarker('quarter(Total)'),
  }),
});
