import type { DateFlag } from '@/constants';
import { DATE_FLAG_GRANULARITY } from '@/constants';
import { GRANULARITY_LABELS } from '@/i18n/labels/metrics';
import { $t } from '@/i18n/translate';

/** "Week" for figures that were added up by the week. */
export const getPeriodText = (dateFlag: DateFlag): string =>
  $t(GRANULARITY_LABELS[DATE_FLAG_GRANULARITY[dateFlag as keyof typeof DATE_FLAG_GRANULARITY]] ?? '');
