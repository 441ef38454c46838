import { defineComponent, h, shallowRef } from 'vue';

import type { MacroPage } from './MacroPage';
import MacroPageView from './MacroPageView.vue';

/** A page of macro-economic series: what it has of its own, in the frame that all of them share. */
export const defineMacroPage = <C extends object>(name: string, page: MacroPage<C>) =>
  defineComponent({
    name,
    props: { componentName: { type: String, required: true } },
    setup({ componentName }, { expose }) {
      const view = shallowRef<InstanceType<typeof MacroPageView>>();
      expose({ onActive: () => view.value?.load(), onEnter: () => view.value?.onEnter() });
      return () => h(MacroPageView, { ref: view, componentName, page: page as unknown as MacroPage });
    },
  });
