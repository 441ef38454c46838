import type { Granularity } from '@/constants';
import { GRANULARITY } from '@/constants';
import { GRANULARITY_LABELS } from '@/i18n/labels/metrics';

import type { MacroChoice } from './MacroPage';

/** The periods that a page offers, months at first. */
export const granularityChoice = (values: readonly Granularity[], namespace?: string): MacroChoice<Granularity> => ({
  values,
  labels: GRANULARITY_LABELS,
  defaultValue: values.includes(GRANULARITY.MONTH) ? GRANULARITY.MONTH : (values[0] as Granularity),
  namespace,
});
