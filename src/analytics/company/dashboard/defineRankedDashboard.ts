import { defineComponent, h, shallowRef } from 'vue';

import RankedDashboard from './RankedDashboard.vue';
import type { RankedDashboardSettings } from './rankedDashboardSettings';

/** A page that ranks the companies of its market by one group of metrics. */
export const defineRankedDashboard = (name: string, settings: RankedDashboardSettings) =>
  defineComponent({
    name,
    props: { componentName: { type: String, required: true } },
    setup({ componentName }, { expose }) {
      const page = shallowRef<InstanceType<typeof RankedDashboard>>();
      expose({ onActive: () => page.value?.load(), onEnter: () => page.value?.enter() });
      return () => h(RankedDashboard, { ref: page, componentName, settings });
    },
  });
