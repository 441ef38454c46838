import type { Component, VNode } from 'vue';
import { defineComponent, h, shallowRef } from 'vue';

interface DataPageView {
  load: () => unknown;
  enter: () => unknown;
}

type Statement = Record<string, unknown>;

/** A page of its own that shows what it states in a view that many pages share; a security's tab hands that on too. */
export const defineDataPage = (
  name: string,
  view: Component,
  statement: Statement | ((componentName: string) => Statement),
  slots?: Record<string, (scope: never) => VNode>,
) =>
  defineComponent({
    name,
    props: { componentName: { type: String, required: true } },
    setup({ componentName }, { expose }) {
      const shown = shallowRef<DataPageView>();
      const stated = typeof statement === 'function' ? statement(componentName) : statement;
      expose({ onActive: () => shown.value?.load(), onEnter: () => shown.value?.enter() });
      return () => h(view, { ref: shown, componentName, ...stated }, slots);
    },
  });
