import type { Locale } from '@/constants';
import { LANG_KEY, LOCALE } from '@/constants';

const LOCALES: readonly string[] = Object.values(LOCALE);

let current: Locale | undefined;

function readLocale(): Locale {
  const stored = typeof localStorage === 'undefined' ? null : localStorage.getItem(LANG_KEY);
  return LOCALES.includes(stored ?? '') ? (stored as Locale) : LOCALE.CMN_HANS_CN;
}

/** The locale of texts and units, read once: a change counts from the next start. */
export const LanguageConfig = {
  getCurrent(): Locale {
    return (current ??= readLocale());
  },
};
