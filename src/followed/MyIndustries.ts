import { defineComponent, h } from 'vue';

import FollowedIiList from './FollowedIiList.vue';

export default defineComponent({
  name: 'MyIndustries',
  props: { componentName: { type: String, required: true } },
  setup:
    ({ componentName }) =>
    () =>
      h(FollowedIiList, { componentName, stockType: 'industry' }),
});
