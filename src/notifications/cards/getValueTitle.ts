import { $t, I18nMarker } from '@/i18n/translate';

const SPANS: Partial<Record<string, string>> = {
  days: I18nMarker('last {n} days'),
  weeks: I18nMarker('last {n} weeks'),
  months: I18nMarker('last {n} months'),
  years: I18nMarker('last {n} years'),
};

/** The caption of figures about a span of time; the span may be the latest change. */
export function getValueTitle(number: number | string, unit?: string): string {
  if (number === 'latest') return $t('latest');
  const message = unit && SPANS[unit];
  return message ? $t(message, { n: number }) : '';
}
