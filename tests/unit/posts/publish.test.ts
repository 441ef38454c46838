import { flushPromises, mount } from '@vue/test-utils';
import { createPinia, setActivePinia } from 'pinia';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { SetupContext } from 'vue';
import { defineComponent, h, ref } from 'vue';

import { showUnknownError } from '@/api/toasts';
import { ensurePostInPool, postPool } from '@/posts/model/postPool';
import type { PostStatus } from '@/posts/model/UserPost';
import { UserPost } from '@/posts/model/UserPost';
import PublishCommentModal from '@/posts/publish/PublishCommentModal.vue';
import StateEditor from '@/posts/publish/StateEditor.vue';
import { useArticleSaving } from '@/posts/publish/useArticleSaving';
import { showConfirmMessage } from '@/ui/dialogs';
import { globalEvents } from '@/ui/GlobalEvents';

import { Refusal, serveRequests } from '../../support/serveRequests';

vi.mock('@/api/loading', () => ({ whileLoading: (work: () => unknown) => work() }));
vi.mock('@/api/toasts');
vi.mock('@/ui/dialogs');

const CREATE = 'POST user-post/posts/create';
const UPDATE = 'PUT user-post/posts/update/a1';
const SAVE_MS = 400;

beforeEach(() => {
  setActivePinia(createPinia());
  postPool.clear();
  vi.clearAllMocks();
  vi.useFakeTimers();
});
afterEach(() => vi.useRealTimers());

/** What stands in the editor. */
let text: string | undefined;

const EditorStub = defineComponent({
  props: { post: Object },
  emits: ['content-change', 'content-length-change'],
  setup(props, { expose }) {
    text = (props.post as UserPost).content;
    expose({ getContent: () => text, prependStocks: vi.fn(), initContent: vi.fn(), focus: vi.fn() });
    return () => h('div');
  },
});
const Frame = {
  setup:
    (_: object, { slots }: SetupContext) =>
    () =>
      h('div', slots['default']?.()),
};
const EditorFooter = {
  setup(_: object, { expose }: SetupContext) {
    expose({ toolbar: document.body });
    return () => h('div');
  },
};
const createSheet = () => Object.assign(document.createElement('ion-modal'), { dismiss: vi.fn() });
const PublishButton = { props: ['publish', 'disabled'], render: () => h('button') };
const stubs = { MobileTinyEditor: EditorStub, StatusWrapper: Frame, EditorFooter, PublishButton, IonContent: Frame };

async function type(wrapper: ReturnType<typeof mount>, typed: string): Promise<void> {
  text = typed;
  wrapper.getComponent(EditorStub).vm.$emit('content-change');
  await flushPromises();
}

describe('an article', () => {
  function write(status?: PostStatus) {
    const post = ref(new UserPost({ _id: status && 'a1', type: 'article', status })) as never;
    const content = ref('<p></p>');
    let saving!: ReturnType<typeof useArticleSaving>;
    const wrapper = mount(
      defineComponent(() => {
        const editor = { getContent: () => content.value, initContent: (html: string) => void (content.value = html) };
        saving = useArticleSaving(post, { brief: '', useBrief: false }, () => editor);
        return () => h('div');
      }),
    );
    saving.open((post as { value: UserPost }).value);
    return { wrapper, saving, content, record: (post as { value: UserPost }).value };
  }

  it('becomes one draft, however fast it is written and however slow the server is', async () => {
    let answer: (value: object) => void = () => undefined;
    const requests = serveRequests({
      [CREATE]: () => new Promise((resolve) => (answer = resolve)),
      [UPDATE]: 'ok',
    });
    const { saving, content } = write();
    await vi.advanceTimersByTimeAsync(SAVE_MS);
    expect(requests).toEqual([]);
    for (const title of ['一', '一二', '一二三']) {
      saving.settings.title = title;
      await vi.advanceTimersByTimeAsync(SAVE_MS);
    }
    content.value = '<p>四</p>';
    saving.saveLater();
    await vi.advanceTimersByTimeAsync(SAVE_MS);
    answer({ _id: 'a1', status: 'draft' });
    await flushPromises();
    expect(requests.map((request) => request.split(' ').slice(0, 2).join(' '))).toEqual([CREATE, UPDATE]);
    expect(requests[1]).toContain('四');
  });

  it('stays published while its edits are saved, and gets no draft after it is out', async () => {
    const requests = serveRequests({ [UPDATE]: 'ok' });
    const { wrapper, saving, record } = write('published');
    saving.settings.title = '改';
    await vi.advanceTimersByTimeAsync(SAVE_MS);
    expect(requests[0]).toContain('"status":"draft"');
    expect([record.status, saving.storedStatus.value]).toEqual(['published', 'published']);

    saving.settings.title = '再改';
    await saving.publish();
    saving.end();
    await vi.advanceTimersByTimeAsync(SAVE_MS);
    wrapper.unmount();
    await flushPromises();
    expect(requests).toHaveLength(2);
    expect(requests[1]).toContain('"status":"published"');
  });

  it('that the server refuses is asked about, and comes back when it opens next, until it is saved or given up', async () => {
    vi.spyOn(console, 'error').mockReturnValue();
    serveRequests({ [CREATE]: new Refusal(401) });
    const first = write();
    first.saving.settings.title = '一';
    first.content.value = '<p>二</p>';
    expect(await first.saving.finish()).toBe(false);
    vi.mocked(showConfirmMessage).mockResolvedValueOnce(false);
    expect(await Promise.all([first.saving.mayLeave(), first.saving.mayLeave()])).toEqual([false, false]);
    expect(showConfirmMessage).toHaveBeenCalledOnce();

    const second = write();
    expect([second.saving.settings.title, second.content.value]).toEqual(['一', '<p>二</p>']);
    vi.mocked(showConfirmMessage).mockResolvedValueOnce(true);
    expect(await second.saving.mayLeave()).toBe(true);
    expect(write().saving.settings.title).toBeUndefined();

    second.saving.settings.title = '三';
    expect(await second.saving.finish()).toBe(false);
    const requests = serveRequests({ [CREATE]: { _id: 'a1', status: 'draft' } });
    const third = write();
    await vi.advanceTimersByTimeAsync(SAVE_MS);
    expect(requests).toEqual([]);
    expect([await third.saving.mayLeave(), write().saving.settings.title]).toEqual([true, undefined]);
    expect(requests[0]).toContain('三');
  });

  it('keeps what is set beside its text until the server has it', async () => {
    vi.spyOn(console, 'error').mockReturnValue();
    serveRequests({ [UPDATE]: new Refusal(401) });
    const { saving, wrapper } = write('draft');
    Object.assign(saving.settings, { useBrief: true, brief: '摘要' });
    wrapper.unmount();
    await flushPromises();
    expect(write('draft').saving.settings).toMatchObject({ useBrief: true, brief: '摘要' });
  });
});

describe('a state', () => {
  const KEY = 'zov-app.publish-state.new-state';
  const sheet = createSheet();
  const open = () =>
    mount(StateEditor, {
      attachTo: sheet,
      props: { defaultUserGroupId: 'g' },
      global: { stubs, renderStubDefaultSlot: true },
    });

  it('keeps its text when the sheet closes, also without a pause before, and drops it once it is out', async () => {
    serveRequests({ [CREATE]: { _id: 's', status: 'published' } });
    const first = open();
    await flushPromises();
    await type(first, '<p>写到一半</p>');
    first.unmount();
    expect(localStorage.getItem(KEY)).toContain('写到一半');

    const second = open();
    await flushPromises();
    expect(second.getComponent(EditorStub).props('post')).toMatchObject({ content: '<p>写到一半</p>' });
    await type(second, '<p>写完了</p>');
    await second.vm.publish();
    await vi.advanceTimersByTimeAsync(SAVE_MS);
    expect(sheet.dismiss).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ _id: 's' }), 'confirm');
    second.unmount();
    expect(localStorage.getItem(KEY)).toBe('{}');
  });

  it.each([
    ['opener', true, 0],
    ['lists, when the sheet was closed before it arrived', false, 1],
  ])('is told to the %s', async (_, isPassedOn, announcements) => {
    serveRequests({ [CREATE]: { _id: 's', status: 'published' } });
    const onInserted = vi.fn();
    globalEvents.on('post-list-container:insert', onInserted);
    sheet.dismiss.mockResolvedValueOnce(isPassedOn);
    const wrapper = open();
    await flushPromises();
    await type(wrapper, '<p>a</p>');
    await wrapper.vm.publish();
    wrapper.unmount();
    globalEvents.removeEventListener('post-list-container:insert', onInserted);
    expect(onInserted).toHaveBeenCalledTimes(announcements);
  });

  it('stays in the editor when it can’t be sent', async () => {
    vi.spyOn(console, 'error').mockReturnValue();
    serveRequests({ [CREATE]: new Refusal(500) });
    const wrapper = open();
    await flushPromises();
    await type(wrapper, '<p>a</p>');
    await wrapper.vm.publish();
    await vi.advanceTimersByTimeAsync(SAVE_MS);
    expect(sheet.dismiss).not.toHaveBeenCalled();
    expect(localStorage.getItem(KEY)).toContain('<p>a</p>');
    expect(showUnknownError).toHaveBeenCalledTimes(1);
  });
});

describe('a comment', () => {
  const thread = { indexesType: 'user_post', userGroupId: 'g', status: 'published' };

  it.each([
    ['new', undefined, ['new', 'c1', 'c2'], [2, 2], 1],
    ['edited', { ...thread, _id: 'c1', type: 'comment', content: '<p>a</p>' }, ['c1', 'c2', 'c3'], [1, 1], 0],
  ])('that is %s shows below the answered post and counts above it once', async (_, edited, ids, counts, forwards) => {
    serveRequests({
      [CREATE]: { _id: 'new', userGroupId: 'g', status: 'published' },
      'PUT user-post/posts/update/c1': 'ok',
    });
    const root = ensurePostInPool({ ...thread, _id: 'root', commentsNum: 1 });
    const comments = ['c1', 'c2', 'c3'].map((_id) => ({ ...thread, _id, type: 'comment' }));
    const replyPost = ensurePostInPool({
      ...thread,
      _id: 'p',
      commentsNum: 1,
      ancestorPostIds: ['root'],
      comments,
    }) as UserPost;
    const sheet = createSheet();
    const wrapper = mount(PublishCommentModal, {
      attachTo: sheet,
      props: { replyPost, editComment: edited && new UserPost(edited) },
      global: { stubs: { ...stubs, IonHeader: Frame, IonToolbar: Frame, IonCheckbox: true } },
    });
    await flushPromises();
    (wrapper.vm as unknown as { comment: UserPost }).comment.createForward = !edited;
    await type(wrapper, '<p>b</p>');
    await (wrapper.getComponent(PublishButton).props('publish') as () => Promise<void>)();
    await vi.advanceTimersByTimeAsync(SAVE_MS);
    wrapper.unmount();
    expect(replyPost.comments?.map(({ _id }) => _id)).toEqual(ids);
    expect(replyPost.comments?.[0]?.content).toMatch(/^<p.*>b<\/p>$/);
    expect([root.commentsNum, replyPost.commentsNum]).toEqual(counts);
    expect(replyPost.forwardsNum).toBe(forwards);
    expect(Object.values(localStorage).join()).not.toContain('<p>b</p>');
    expect(sheet.dismiss).toHaveBeenCalledWith(expect.objectContaining({ content: '<p>b</p>' }), 'confirm');
  });
});
