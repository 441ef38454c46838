import type { Locale } from '@/constants';
import { LOCALE } from '@/constants';
import { langSetting } from '@/platform/langSetting';

const LOCALES: readonly string[] = Object.values(LOCALE);

let current: Locale | undefined;

function readLocale(): Locale {
  const stored = langSetting.get();
  return LOCALES.includes(stored) ? (stored as Locale) : LOCALE.CMN_HANS_CN;
}

/** The locale of texts, read once: a change counts from the next start. */
export const LanguageConfig = {
  getCurrent(): Locale {
    return (current ??= readLocale());
  },
};
