import { defineComponent, h } from 'vue';

import FollowedIiList from './FollowedIiList.vue';

export default defineComponent({
  name: 'MyIndices',
  props: { componentName: { type: String, required: true } },
  setup:
    ({ componentName }) =>
    () =>
      h(FollowedIiList, { componentName, stockType: 'index' }),
});
