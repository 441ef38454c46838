import { flushPromises, shallowMount } from '@vue/test-utils';
import { createPinia, setActivePinia } from 'pinia';
import { expect, it, vi } from 'vitest';

import PostDetail from '@/community/detail/PostDetail.vue';
import { outdatePages } from '@/pages/pageEdition';
import { ensurePostInPool } from '@/posts/model/postPool';
import { PublishCommentModalService } from '@/posts/publish/PublishCommentModalService';

import { serveRequests } from '../../support/serveRequests';

vi.mock('vue-router', async (load) => ({
  ...(await load<object>()),
  useRoute: () => ({ params: { postId: 'p' }, query: { action: 'comment', 'indexes-type': 'user_post' } }),
  useRouter: () => ({}),
}));
vi.mock('@/posts/publish/PublishCommentModalService', () => ({ PublishCommentModalService: { show: vi.fn() } }));

it('a post that was opened to be commented on asks for a comment once, not on the next day, too', async () => {
  setActivePinia(createPinia());
  const requests = serveRequests({ 'GET user-post/posts/p': { _id: 'p', type: 'state', status: 'published' } });
  const ReplyContainer = { template: '<p/>', methods: { scrollToComments: () => undefined } };
  shallowMount(PostDetail, { global: { renderStubDefaultSlot: true, stubs: { ReplyContainer } } });
  await flushPromises();
  outdatePages();
  await flushPromises();
  expect(requests).toHaveLength(2);
  expect(PublishCommentModalService.show).toHaveBeenCalledOnce();
});

it('a post that was left before it came stays as the user has marked it since', async () => {
  setActivePinia(createPinia());
  const post = { _id: 'p', indexesType: 'user_post', type: 'state', status: 'published' };
  const pooled = ensurePostInPool({ ...post, isThumbsUpByMe: true }, { updateFields: '*' });
  let answer: (value: unknown) => void = () => undefined;
  serveRequests({ 'GET user-post/posts/p': () => new Promise((resolve) => (answer = resolve)) });
  const wrapper = shallowMount(PostDetail);
  wrapper.unmount();
  answer(post);
  await flushPromises();
  expect(pooled.isThumbsUpByMe).toBe(true);
});
