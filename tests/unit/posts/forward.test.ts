import { flushPromises, shallowMount } from '@vue/test-utils';
import { createPinia, setActivePinia } from 'pinia';
import { expect, it, vi } from 'vitest';

import type { UserGroupRecord } from '@/community/groups/UserGroupRecord';
import { ensurePostInPool } from '@/posts/model/postPool';
import ForwardSheet from '@/posts/publish/ForwardSheet.vue';
import PublishButton from '@/posts/publish/PublishButton.vue';

import { serveRequests } from '../../support/serveRequests';

vi.mock('@/api/toasts');

it.each([
  ['of what the server takes', 3],
  ['also when the post has loaded anew before the answer', 4],
])('a forward counts once, %s', async (_, loaded) => {
  setActivePinia(createPinia());
  const replyPost = ensurePostInPool({ _id: `p${loaded}`, indexesType: 'user_post', forwardsNum: 3 });
  serveRequests({
    'POST user-post/posts/create'() {
      replyPost.forwardsNum = loaded;
      return { _id: `f${loaded}` };
    },
  });
  const editor = { template: '<i />', methods: { getContent: () => '<p>a</p>' } };
  const wrapper = shallowMount(ForwardSheet, {
    props: { replyPost, group: { _id: 'g' } as UserGroupRecord },
    global: { renderStubDefaultSlot: true, stubs: { MobileTinyEditor: editor } },
  });
  await flushPromises();
  await (wrapper.getComponent(PublishButton).props('publish') as () => Promise<void>)();
  expect(replyPost.forwardsNum).toBe(4);
});
