import { LANG_KEY, LOCALE } from '@/constants';

/** The stored locale. The text is kept raw, as the server's pages write it. */
export const langSetting = {
  get(): string {
    return localStorage.getItem(LANG_KEY) ?? LOCALE.CMN_HANS_CN;
  },
  set(value: string): void {
    localStorage.setItem(LANG_KEY, value);
  },
};
