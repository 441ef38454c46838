/*
 * Renders the number formatter as a bare element and inside the app, and checks the function that
 * turns a value into a colour direction. The bare one is compared by its exact markup, the wrapper
 * by the language it takes from local storage.
 */
import { mount } from '@vue/test-utils';
import { afterEach, describe, expect, it } from 'vitest';

import DataFormatterCe from '@/format/DataFormatter.ce.vue';
import DataFormatter from '@/format/DataFormatter.vue';
import { getColorSign } from '@/format/getColorSign';
import { registerMessages } from '@/i18n/catalogue';

const show = (props: InstanceType<typeof DataFormatterCe>['$props']) => mount(DataFormatterCe, { props }).html();

describe('DataFormatter.ce', () => {
  // Runs while the cases are being collected, so the unit has its translation before the first of
  // them renders.
  registerMessages({ CNY: '元' });

  // Colour follows colorValue when it is given: 10 with -3 reads +10.00 but is marked down. Zero
  // gets no colour, a percentage drops its unit, and a fixed width replaces the unit's own class.
  it.each([
    [{ value: 1234567, displayType: 'number_large' }, '123.46万'],
    [{ value: undefined, unit: 'CNY' }, '--'],
    [{ value: 0.12, displayType: 'number_percentage', hasColor: true }, '<span class="color up">12.00%</span>'],
    [{ value: 0, displayType: 'number_percentage', hasColor: true }, '0%'],
    [{ value: 10, hasColor: true, colorValue: -3, needOperator: true }, '<span class="color down">+10.00</span>'],
    [{ value: 1, isLink: true }, '<span class="text-decoration-underline">1.00</span>'],
    [{ value: 1, unit: 'CNY' }, '1.00<span class="text-muted unit CNY">元</span>'],
    [{ value: 1, unit: 'CNY', unitIsTranslated: true }, '1.00<span class="text-muted unit CNY">CNY</span>'],
    [
      { value: 1, unit: 'CNY', fixedCharacters: 2 },
      '1.00<span class="text-muted unit d-inline-block fixed-2">元</span>',
    ],
    [{ value: 0.5, unit: 'CNY', displayType: 'number_percentage' }, '50.00%'],
  ] as const)('%o', (props, content) => {
    // Vue's placeholder comments and the line breaks with indentation that html() adds are
    // removed, leaving one line to compare.
    const html = show(props).replace(/<!--.*?-->|\n\s*/g, '');
    expect(html).toBe(`<span class="zov-d cmn_hans_cn">${content}</span>`);
  });
});

describe('DataFormatter', () => {
  // The stored language would otherwise reach later tests.
  afterEach(() => localStorage.clear());

  it("writes numbers in the app's locale", () => {
    localStorage.setItem('lang', 'en');
    const wrapper = mount(DataFormatter, { attrs: { value: 1234567, displayType: 'number_large' } });
    expect(wrapper.text()).toBe('1.23M');
    expect(wrapper.classes()).toEqual(['zov-d', 'en']);
  });
});

describe('getColorSign', () => {
  const range = { lower: 0.02, upper: 0.08 };

  // The upper bound itself counts as above: 0.08 gives 1, and 0 against an upper bound of 0 does
  // too. A missing bound is never crossed, so -5 with only an upper bound gives 0. Without
  // settings the value comes back unreduced, 10 and not 1, so only its sign is meaningful; a
  // colorValue of NaN gives way to the value.
  it.each([
    [{ value: 0.01, colorSettings: range }, -1],
    [{ value: 0.05, colorSettings: range }, 0],
    [{ value: 0.08, colorSettings: range }, 1],
    [{ value: 0.08, colorSettings: { ...range, isOppsite: true } }, -1],
    [{ value: 0, colorSettings: { upper: 0 } }, 1],
    [{ value: -5, colorSettings: { upper: 0 } }, 0],
    [{ value: 5, colorSettings: { isOppsite: true } }, -1],
    [{ value: undefined, colorSettings: range }, 0],
    [{ value: 10, colorValue: NaN }, 10],
  ])('%o → %i', (input, sign) => expect(getColorSign(input)).toBe(sign));
});
