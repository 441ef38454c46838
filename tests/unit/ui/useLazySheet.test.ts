import { flushPromises, mount } from '@vue/test-utils';
import { expect, it, vi } from 'vitest';
import type { Component } from 'vue';
import { defineComponent, h } from 'vue';

import { useLazySheet } from '@/ui/useLazySheet';

it.each([
  ['in turn', [0, 1]],
  ['the last one first', [1, 0]],
])('several taps while its code loads open the sheet once; they get their answers %s', async (_, order) => {
  const answers: ((content: { default: Component }) => void)[] = [];
  const show = vi.fn();
  const Sheet = defineComponent({ setup: (_props, { expose }) => (expose({ show }), () => h('p', 'sheet')) });
  const page = mount(
    defineComponent(() => {
      const { component, open } = useLazySheet<{ show: () => void }>(
        'sheet',
        () => new Promise((resolve) => answers.push(resolve)),
      );
      return () => [
        h('button', { onClick: () => open((sheet) => sheet.show()) }),
        component.value && h(component.value, { ref: 'sheet' }),
      ];
    }),
  );
  await page.find('button').trigger('click');
  await page.find('button').trigger('click');
  for (const index of order) {
    answers[index]?.({ default: Sheet });
    await flushPromises();
  }
  expect(page.text()).toBe('sheet');
  expect(show).toHaveBeenCalledOnce();
  page.unmount();
});
