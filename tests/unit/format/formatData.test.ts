/*
 * Feeds tables of value, options and expected text to the one formatting function. The groups
 * follow the choices it makes: how far a number is scaled for its language, when a ratio turns
 * from a percentage into a multiple, how digits are rounded, and what stands for a missing value.
 * Options are composed by spreading small presets, so a case shows just what differs.
 */
import { describe, expect, it } from 'vitest';

import type { FormatDataOptions } from '@/format/formatData';
import { formatData } from '@/format/formatData';

type Case = [value: unknown, options: FormatDataOptions, text: string];

const large: FormatDataOptions = { displayType: 'number_large' };
const medium: FormatDataOptions = { displayType: 'number_medium' };
const percentage: FormatDataOptions = { displayType: 'number_percentage' };
const en = { lang: 'en' };
const hk = { lang: 'cmn_hant_hk' };

/**
 * Registers one test for each case, so it has to be called directly in a describe body and not
 * inside a test.
 */
const check = (cases: Case[]) =>
  it.each(cases)('%s %o → %s', (value, options, text) => expect(formatData(value, options)).toBe(text));

describe('numbers in Simplified Chinese', () => {
  // Units step at 1e4, 1e8 and 1e12: 12345 / 1e4 gives 1.23万. Zero loses both decimals and unit.
  // decimalPlaces counts only for unscaled numbers, so 0 places give 9,999 but still 1.23万. The
  // default maximum stops the scaling early: 3e12 stays at 30,000.00亿, and a medium number at 万.
  check([
    [0, large, '0'],
    [0, { ...large, unit: '元' }, '0'],
    [9999, large, '9,999.00'],
    [12345, large, '1.23万'],
    [123456789, large, '1.23亿'],
    [12345678900, { ...large, unit: '元' }, '123.46亿元'],
    [1.5e12, large, '1.50万亿'],
    [-12345, large, '-1.23万'],
    [9999, { ...large, decimalPlaces: 0 }, '9,999'],
    [12345, { ...large, decimalPlaces: 0 }, '1.23万'],
    [3e8, { ...medium, useDefaultMaxDisplayValue: true }, '30,000.00万'],
    [3e12, { ...large, useDefaultMaxDisplayValue: true }, '30,000.00亿'],
    [3e8, { displayType: 'number_small', useDefaultMaxDisplayValue: true }, '300,000,000.00'],
  ]);
});

describe('low accuracy', () => {
  // Low accuracy prefers the next larger unit even when the result falls below one: 5e6 is 0.05 of
  // 1e8, and 500 is 0.05 of 1e4. 99 would become too small and stays plain. In English the step to
  // K is left out, so 5e3 stays 5,000.00 while 5e4 becomes 0.05M. The default maximum still wins,
  // giving 500.00亿.
  check([
    [5e6, { ...large, lowAccuracy: true }, '0.05亿'],
    [500, { ...large, lowAccuracy: true }, '0.05万'],
    [99, { ...large, lowAccuracy: true }, '99.00'],
    [5e10, { ...large, lowAccuracy: true }, '0.05万亿'],
    [5e10, { ...large, lowAccuracy: true, useDefaultMaxDisplayValue: true }, '500.00亿'],
    [5e4, { ...large, ...en, lowAccuracy: true }, '0.05M'],
    [5e3, { ...large, ...en, lowAccuracy: true }, '5,000.00'],
    [5e4, { ...medium, ...en, lowAccuracy: true, useDefaultMaxDisplayValue: true }, '50,000.00'],
  ]);
});

describe('numbers in English and Hong Kong Chinese', () => {
  // A language without units of its own, such as 'fr' here, keeps the grouped number unscaled.
  check([
    [999, { ...large, ...en }, '999.00'],
    [1234, { ...large, ...en }, '1.23K'],
    [1234567, { ...large, ...en }, '1.23M'],
    [2.5e9, { ...large, ...en }, '2.50B'],
    [2.5e12, { ...large, ...en, useDefaultMaxDisplayValue: true }, '2,500.00B'],
    [12345, { ...large, ...hk }, '1.23萬'],
    [12345, { ...large, lang: 'fr' }, '12,345.00'],
  ]);
});

describe('percentages', () => {
  // Up to and including 10 a ratio is a percentage, 1000.00%; above that it is a multiple, 10.50倍,
  // which ignores decimalPlaces. Tiny ratios get extra digits until they count as zero: 5e-6 is
  // 0.0005%, 5e-7 is 0%. -1 reads as missing though -0.5 doesn't. English multiples scale only
  // above 1000, so 1000 and 1001 differ.
  check([
    [0, percentage, '0%'],
    [5e-7, percentage, '0%'],
    [5e-6, percentage, '0.0005%'],
    [5e-5, percentage, '0.005%'],
    [0.1234, percentage, '12.34%'],
    [0.1234, { ...percentage, decimalPlaces: 0 }, '12%'],
    [0.1234, { ...percentage, decimalPlaces: 4 }, '12.3400%'],
    [10, percentage, '1000.00%'],
    [10.5, percentage, '10.50倍'],
    [15, { ...percentage, decimalPlaces: 0 }, '15.00倍'],
    [12345, percentage, '1.23万倍'],
    [-1, percentage, '--'],
    [-0.5, percentage, '-50.00%'],
    [1000, { ...percentage, ...en }, '1,000.00x'],
    [1001, { ...percentage, ...en }, '1.00Kx'],
    [2e6, { ...percentage, ...en }, '2.00Mx'],
    [3.2e9, { ...percentage, ...en }, '3.20Bx'],
    [20, { ...percentage, ...hk }, '20.00倍'],
    [2e8, { ...percentage, ...hk }, '2.00億倍'],
  ]);
});

describe('patterns and rounding', () => {
  // 1.005 is stored slightly below its written value, so plain toFixed(2) would give 1.00 here. A
  // negative number that rounds to zero loses its sign. A formatter overrides decimalPlaces, and
  // trimming removes decimals only when they are all zero: 3.1 stays 3.10.
  check([
    [0, {}, '0.00'],
    [1234.5, {}, '1,234.50'],
    [1234.5678, { decimalPlaces: 3 }, '1,234.568'],
    [1234.5678, { formatter: '0.0', decimalPlaces: 3 }, '1234.6'],
    [1.005, {}, '1.01'],
    [0.07005, percentage, '7.01%'],
    [-0.001, {}, '0.00'],
    [123456789012345680, {}, '123,456,789,012,345,680.00'],
    [1e8, { ...large, trimZeroPoints: true }, '1亿'],
    [1.5e8, { ...large, trimZeroPoints: true }, '1.50亿'],
    [0.12, { ...percentage, trimZeroPoints: true }, '12%'],
    [1000, { trimZeroPoints: true }, '1,000'],
    [3.1, { trimZeroPoints: true }, '3.10'],
  ]);
});

describe('missing values, texts and dates', () => {
  // Dates are written in the time zone of their area: 16:30 UTC is already 00:30 of the next day
  // in Hong Kong, and 03:30 UTC is still 23:30 of the previous day in New York. Numeric text is
  // not parsed, so '12' counts as missing.
  check([
    [undefined, {}, '--'],
    [null, { displayType: 'date' }, '--'],
    [NaN, {}, '--'],
    [Infinity, large, '--'],
    ['12', large, '--'],
    [true, { displayType: 'boolean' }, '√'],
    [false, { displayType: 'boolean' }, '无'],
    [false, { displayType: 'boolean', ...hk }, '無'],
    [false, { displayType: 'boolean', ...en }, 'none'],
    ['2024-05-01T16:30:00Z', { displayType: 'date', areaCode: 'hk' }, '2024-05-02'],
    [
      '2024-05-01T03:30:00Z',
      { displayType: 'date', areaCode: 'us', formatter: 'YYYY-MM-DD HH:mm' },
      '2024-04-30 23:30',
    ],
    ['no date', { displayType: 'date', areaCode: 'cn' }, '--'],
  ]);

  it('keeps a value that counts as text', () => {
    // The number itself comes back, not the text '5'.
    expect(formatData(5, { displayType: 'string' })).toBe(5);
  });

  it('refuses a date without an area', () => {
    // 0 is a real point in time and so gets as far as the area check. A missing date returns '--'
    // before that check, as null does above.
    expect(() => formatData(0, { displayType: 'date' })).toThrow('Param areaCode is required when value is a date.');
  });
});
