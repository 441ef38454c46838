import { expect, it, vi } from 'vitest';
import { defineComponent, h, inject, onUnmounted } from 'vue';

import { createEmbeddedApp, releaseEmbeddedApps } from '@/ui/embeddedApps';

it('embedded apps end with the content that holds them, and their failures stay inside', () => {
  const ended: string[] = [];
  const Chart = defineComponent({
    props: { name: { type: String, required: true } },
    setup({ name }) {
      onUnmounted(() => ended.push(name));
      return () => h('b', `${name} ${inject('unit', '')}`);
    },
  });
  document.body.innerHTML = '<article><i></i><i></i></article><aside></aside>';
  const [first, second, outside] = document.querySelectorAll('i, aside');
  createEmbeddedApp(Chart, { name: 'first' }, (app) => app.provide('unit', 'CNY')).mount(first as Element);
  createEmbeddedApp(Chart, { name: 'second' }).mount(second as Element);
  const other = createEmbeddedApp(Chart, { name: 'other' });
  other.mount(outside as Element);
  expect(document.body.textContent).toBe('first CNYsecond other ');

  releaseEmbeddedApps(document.querySelector('article') as Element);
  expect(ended).toEqual(['first', 'second']);
  other.unmount();
  releaseEmbeddedApps(document.body);
  expect(ended).toEqual(['first', 'second', 'other']);

  const report = vi.spyOn(console, 'error').mockImplementation(() => undefined);
  const failure = new Error('broken');
  createEmbeddedApp(
    defineComponent(() => {
      throw failure;
    }),
    {},
  ).mount(outside as Element);
  expect(report).toHaveBeenCalledWith(failure);
});
