import { LANG_KEY, LOCALE } from '@/constants';

function readStored(): string | null | undefined {
  try {
    return globalThis.localStorage?.getItem(LANG_KEY);
  } catch {
    return undefined; // blocked by the browser
  }
}

/** The locale of this run after a wipe of the storage. */
let kept: string | undefined;

/** The stored locale. The text is kept raw, as the server's pages write it. */
export const langSetting = {
  get(): string {
    return readStored() ?? kept ?? LOCALE.CMN_HANS_CN;
  },
  /** Before a wipe: the texts on the screen don't change their language half-way. */
  keep(): void {
    kept = langSetting.get();
  },
  set(value: string): void {
    localStorage.setItem(LANG_KEY, value);
  },
};
