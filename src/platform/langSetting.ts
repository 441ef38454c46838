import { LANG_KEY, LOCALE } from '@/constants';

function readStored(): string | null | undefined {
  try {
    return globalThis.localStorage?.getItem(LANG_KEY);
  } catch {
    return undefined; // blocked by the browser
  }
}

/** The stored locale. The text is kept raw, as the server's pages write it. */
export const langSetting = {
  get(): string {
    return readStored() ?? LOCALE.CMN_HANS_CN;
  },
  set(value: string): void {
    localStorage.setItem(LANG_KEY, value);
  },
};
