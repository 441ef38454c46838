/*
 * Types into a mounted NumberInput and compares the shown text with the value passed on.
 */
import { mount } from '@vue/test-utils';
import { expect, it } from 'vitest';

import type { DisplayType } from '@/constants';
import NumberInput from '@/ui/NumberInput.vue';

it('takes and shows values in the unit of the metric, and leaves a number alone while it is corrected', async () => {
  const wrapper = mount(NumberInput, {
    props: {
      displayType: 'number_large' as DisplayType,
      value: 2.5e8,
      // Hands the value back as a parent would. Shown afresh, '1.0' would turn into '1' and the
      // user could not go on to '1.06'.
      onChange: (value) => wrapper.setProps({ value }),
    },
  });
  const field = wrapper.find('input');
  expect([field.element.value, wrapper.text()]).toEqual(['2.5', '亿']);
  for (const [entry, value] of [
    ['1.05', 1.05e8],
    ['1.0', 1e8],
    ['1.06', 1.06e8],
    ['', undefined],
  ] as const) {
    await field.setValue(entry);
    expect([field.element.value, wrapper.props('value')]).toEqual([entry, value]);
  }
  await wrapper.setProps({ displayType: 'number_percentage', value: 0.123456789 });
  // 12.3456789 percent is rounded to five decimals.
  expect(field.element.value).toBe('12.34568');
});
