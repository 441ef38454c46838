import '@/analytics/company/companyTexts';
import { $t } from '@/i18n/translate';

const SUM_TYPE = { CURRENT_MONTH: 'current_month', ACCUMULATED_BY_YEAR: 'accumulated_by_year' } as const;

/** What a point of a monthly chart holds: the month alone, or all since January. The first one is chosen at first. */
export const SUM_CHOICES = { showType: [SUM_TYPE.ACCUMULATED_BY_YEAR, SUM_TYPE.CURRENT_MONTH] as readonly string[] };

export const isAccumulated = (showType: string): boolean => showType === SUM_TYPE.ACCUMULATED_BY_YEAR;

export const getSumOptions = () => [
  { value: SUM_TYPE.CURRENT_MONTH as string, text: $t('current month') },
  { value: SUM_TYPE.ACCUMULATED_BY_YEAR as string, text: $t('accumulated by year') },
];
