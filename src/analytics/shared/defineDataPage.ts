import type { Component } from 'vue';
import { defineComponent, h, shallowRef } from 'vue';

interface DataPageView {
  load: () => unknown;
  enter: () => unknown;
}

/** A page of its own that shows what it states in a view that many pages share. */
export const defineDataPage = (name: string, view: Component, statement: Record<string, unknown>) =>
  defineComponent({
    name,
    props: { componentName: { type: String, required: true } },
    setup({ componentName }, { expose }) {
      const shown = shallowRef<DataPageView>();
      expose({ onActive: () => shown.value?.load(), onEnter: () => shown.value?.enter() });
      return () => h(view, { ref: shown, componentName, ...statement });
    },
  });
