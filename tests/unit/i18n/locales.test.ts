import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';

const KEY = '{GRANULARITY, select, q{quarter} hy{half year} other{chain}} YoY';

async function startWith(lang?: string) {
  if (lang) localStorage.setItem('lang', lang);
  const { $t } = await import('@/i18n/translate');
  const { LocaleDisplayTypeUtil } = await import('@/format/LocaleDisplayTypeUtil');
  return { $t, getDisplayTypeInfo: LocaleDisplayTypeUtil.getDisplayTypeInfo };
}

describe('the locale of the start', () => {
  beforeEach(() => vi.resetModules());
  afterEach(() => localStorage.clear());

  it.each([
    [undefined, '半年同比', { label: '亿', unitValue: 1e8 }],
    ['en', 'half year YoY', { label: 'B', unitValue: 1e9 }],
    ['cmn_hant_hk', '半年同比', { label: '億', unitValue: 1e8 }],
    ['fr', '半年同比', {}],
  ])('%s', async (lang, text, unit) => {
    const { $t, getDisplayTypeInfo } = await startWith(lang);
    expect($t(KEY, { GRANULARITY: 'hy' })).toBe(text);
    expect(getDisplayTypeInfo('number_large')).toEqual(unit);
    expect(getDisplayTypeInfo('date')).toEqual({});
  });

  it('shows unknown keys as written in English too', async () => {
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => undefined);
    const { $t } = await startWith('en');
    expect($t('{n} unknown', { n: 1 })).toBe('{n} unknown');
    expect(warn).toHaveBeenCalledOnce();
  });
});
