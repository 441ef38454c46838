import { reportFailure } from '@/api/reportFailure';
import { showToast } from '@/api/toasts';
import { $t } from '@/i18n/translate';
import { onSheetOpening } from '@/router/kitInternals';

/** A tap may seem to do nothing for so long. */
const PATIENCE_MS = 400;

/** The last tap on something that opens a sheet, until one is there. */
let lastTap: symbol | undefined;
onSheetOpening(() => (lastTap = undefined));

let loadings = 0;
let notice: Promise<HTMLIonToastElement> | undefined;

/** Says it once, however often the user taps. */
export async function sayWhenSlow<T>(loading: Promise<T>): Promise<T> {
  loadings++;
  const impatience = setTimeout(() => (notice ??= showToast($t('loading...'), { duration: 0 })), PATIENCE_MS);
  try {
    return await loading;
  } finally {
    clearTimeout(impatience);
    if (!--loadings) {
      void notice?.then((toast) => toast.dismiss());
      notice = undefined;
    }
  }
}

/**
 * Loads what a sheet needs before a tap can open it. There is no answer when it can't be had, nor when the user has gone on
 * meanwhile: to another page, or to another sheet.
 */
export async function loadForSheet<T>(load: () => Promise<T>): Promise<T | undefined> {
  const tap = Symbol();
  lastTap = tap;
  const { pathname } = window.location;
  try {
    const loaded = await sayWhenSlow(load());
    return tap === lastTap && window.location.pathname === pathname ? loaded : undefined;
  } catch (error) {
    reportFailure(error);
    return undefined;
  }
}
