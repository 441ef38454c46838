import { mount } from '@vue/test-utils';
import { range } from 'es-toolkit';
import { createPinia, setActivePinia } from 'pinia';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { defineComponent, h, ref } from 'vue';

import { sharedClient } from '@/api/clients';
import { EMPTY_CONTENT } from '@/posts/content/EMPTY_CONTENT';
import { postPool } from '@/posts/model/postPool';
import type { SentPost } from '@/posts/model/findSentPost';
import { UserPost } from '@/posts/model/UserPost';
import { useArticleSaving } from '@/posts/publish/useArticleSaving';
import { PATIENCE_MS } from '@/utils/inTurn';

vi.mock('@/api/loading', () => ({ whileLoading: (work: () => unknown) => work() }));
vi.mock('@/api/toasts');
vi.mock('@/ui/dialogs');

beforeEach(() => {
  setActivePinia(createPinia());
  postPool.clear();
  vi.spyOn(console, 'error').mockReturnValue();
  vi.useFakeTimers();
});
afterEach(() => void vi.useRealTimers());

/** The same numbers again for the same seed. */
function createRandom(seed: number): (count: number) => number {
  let state = seed;
  return (count) => {
    state = (state * 48271 + 11) % 2147483647;
    return Math.floor((state / 2147483647) * count);
  };
}

/** A server whose line loses requests and answers, or holds them for longer than anybody waits. */
function serveBadLine(random: (count: number) => number) {
  const posts: (SentPost & { _id: string; date: Date })[] = [];
  let isGood = false;
  const answers: Record<string, (body: SentPost, id: string) => unknown> = {
    discussions: () => ({ postList: posts }),
    create(body) {
      const post = { ...body, _id: `a${posts.length}`, date: new Date() };
      posts.push(post);
      return post;
    },
    update: (body, id) => Object.assign(posts.find(({ _id }) => _id === id) as object, body, { _id: id }),
  };
  const travel = async (signal: AbortSignal | null | undefined): Promise<void> => {
    const fate = isGood ? 9 : random(10);
    await new Promise((resolve) => setTimeout(resolve, fate ? random(PATIENCE_MS / 2) : PATIENCE_MS * 3));
    signal?.throwIfAborted();
    if (fate === 1) throw new TypeError('Failed to fetch');
  };
  sharedClient.sendThrough(async (input, init) => {
    const [, name = '', id = ''] = /posts\/(\w+)\/?(\w*)/.exec(String(input)) ?? [];
    await travel(init?.signal);
    const answer = answers[name]?.(JSON.parse((init?.body as string | undefined) ?? '{}') as SentPost, id) ?? {};
    const body = JSON.stringify(answer);
    await travel(init?.signal);
    return new Response(body);
  });
  return { posts, recover: () => (isGood = true) };
}

/** Writes in one editor after another. Says what each article should be in the end. */
function openEditor(articles: string[]) {
  const content = ref(EMPTY_CONTENT);
  let saving!: ReturnType<typeof useArticleSaving>;
  const wrapper = mount(
    defineComponent(() => {
      const editor = {
        getContent: () => content.value,
        initContent: (html: string) => void (content.value = html || EMPTY_CONTENT),
      };
      const post = ref(new UserPost({ type: 'article' })) as never;
      saving = useArticleSaving(post, { brief: '', useBrief: false }, () => editor);
      return () => h('div');
    }),
  );
  void saving.open();
  return {
    saving,
    write(text: string) {
      if (!saving.isReady.value) return;
      // An empty one is new: all of the one before has arrived.
      if (content.value !== EMPTY_CONTENT) articles.pop();
      articles.push(text);
      content.value = text;
      saving.saveLater();
    },
    leave(isFinished: boolean) {
      if (!isFinished) void saving.mayLeave();
      else if (saving.isReady.value && content.value !== EMPTY_CONTENT) saving.publish().catch(() => undefined);
    },
    close: () => wrapper.unmount(),
  };
}

it.each(range(40))('each article arrives once, and as it was written last (%i)', async (seed) => {
  const random = createRandom(seed * 7919 + 1);
  const { posts, recover } = serveBadLine(random);
  const articles: string[] = [];
  let editor = openEditor(articles);
  for (let step = 0; step < 20; step++) {
    if (random(4)) {
      editor.write(`<p>${step}</p>`);
    } else {
      editor.leave(random(2) === 0);
      await vi.advanceTimersByTimeAsync(random(PATIENCE_MS));
      editor.close();
      editor = openEditor(articles);
    }
    await vi.advanceTimersByTimeAsync(random(PATIENCE_MS));
  }
  recover();
  await vi.advanceTimersByTimeAsync(PATIENCE_MS * 4);
  editor.write('<p>完</p>');
  await vi.advanceTimersByTimeAsync(PATIENCE_MS * 4);
  // One that came out without an answer stays beside what its author made of it since.
  const expected = posts.filter(({ content, status }) => status !== 'published' || articles.includes(content));
  expect(expected.map(({ content }) => content)).toEqual(articles);
  editor.close();
});
