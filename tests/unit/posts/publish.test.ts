import { flushPromises, mount } from '@vue/test-utils';
import { createPinia, setActivePinia } from 'pinia';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { SetupContext } from 'vue';
import { defineComponent, h, ref } from 'vue';

import { currentUserHolder } from '@/api/currentUserHolder';
import { showErrorMessage, showUnknownError, showWarningMessage } from '@/api/toasts';
import { ensurePostInPool, postPool } from '@/posts/model/postPool';
import type { PostStatus } from '@/posts/model/UserPost';
import { UserPost } from '@/posts/model/UserPost';
import ArticleEditor from '@/posts/publish/ArticleEditor.vue';
import PublishCommentModal from '@/posts/publish/PublishCommentModal.vue';
import StateEditor from '@/posts/publish/StateEditor.vue';
import { useArticleSaving } from '@/posts/publish/useArticleSaving';
import { showConfirmMessage } from '@/ui/dialogs';
import { globalEvents } from '@/ui/GlobalEvents';
import { loadCurrentUser } from '@/user/currentUser';
import { KEEP_MS } from '@/user/useUnsentText';
import { PATIENCE_MS } from '@/utils/inTurn';

import { Refusal, serveRequests } from '../../support/serveRequests';

vi.mock('@/api/loading', () => ({
  showLoading: vi.fn(),
  hideLoading: vi.fn(),
  whileLoading: (work: () => unknown) => work(),
}));
vi.mock('@/api/toasts');
vi.mock('@/ui/dialogs');

const CREATE = 'POST user-post/posts/create';
const UPDATE = 'PUT user-post/posts/update/a1';

beforeEach(() => {
  setActivePinia(createPinia());
  postPool.clear();
  vi.clearAllMocks();
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
  currentUserHolder.setData(undefined);
});

/** An answer that takes a moment. */
const later = (answer: object) => new Promise((resolve) => setTimeout(() => resolve(answer), PATIENCE_MS / 2));

/** What stands in the editor. */
let text: string | undefined;

const EditorStub = defineComponent({
  props: { post: Object },
  emits: ['content-change', 'content-length-change'],
  setup(props, { expose }) {
    text = (props.post as UserPost).content;
    expose({
      getContent: () => text,
      initContent: (html: string) => void (text = html),
      prependStocks: (stocks: { name: string }[]) =>
        void (text = stocks.map(({ name }) => `$${name}$`).join('') + text),
      focus: vi.fn(),
    });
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
  setup(_: object, { expose, slots }: SetupContext) {
    expose({ toolbar: document.body });
    return () => h('div', slots['default']?.());
  },
};
const createSheet = () => Object.assign(document.createElement('ion-modal'), { dismiss: vi.fn() });
const PublishButton = { props: ['publish', 'disabled'], render: () => h('button') };
const stubs = {
  MobileTinyEditor: EditorStub,
  StatusWrapper: Frame,
  EditorFooter,
  PublishButton,
  IonContent: Frame,
  UserGroupSelector: true,
};

async function type(wrapper: ReturnType<typeof mount>, typed: string): Promise<void> {
  text = typed;
  wrapper.getComponent(EditorStub).vm.$emit('content-change');
  await flushPromises();
}

describe('an article', () => {
  async function write(status?: PostStatus) {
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
    const opening = saving.open();
    // Whoever waits for a text on its way gives it up in the end.
    await vi.advanceTimersByTimeAsync(PATIENCE_MS + 100);
    await opening;
    return { wrapper, saving, content, record: (post as { value: UserPost }).value };
  }

  it('becomes one draft, however fast it is written and however slow the server is', async () => {
    let answer: (value: object) => void = () => undefined;
    const requests = serveRequests({
      [CREATE]: () => new Promise((resolve) => (answer = resolve)),
      [UPDATE]: 'ok',
    });
    const { saving, content } = await write();
    await vi.advanceTimersByTimeAsync(KEEP_MS);
    expect(requests).toEqual([]);
    for (const title of ['一', '一二', '一二三']) {
      saving.settings.title = title;
      await vi.advanceTimersByTimeAsync(KEEP_MS);
    }
    content.value = '<p>四</p>';
    saving.saveLater();
    await vi.advanceTimersByTimeAsync(KEEP_MS);
    answer({ _id: 'a1', status: 'draft' });
    await flushPromises();
    expect(requests.map((request) => request.split(' ').slice(0, 2).join(' '))).toEqual([CREATE, UPDATE]);
    expect(requests[1]).toContain('四');
  });

  it('that is emptied while its draft is on the way is empty on the server, too', async () => {
    let answer: (value: object) => void = () => undefined;
    const requests = serveRequests({
      [CREATE]: () => new Promise((resolve) => (answer = resolve)),
      [UPDATE]: 'ok',
    });
    const { saving } = await write();
    for (const title of ['一', '']) {
      saving.settings.title = title;
      await vi.advanceTimersByTimeAsync(KEEP_MS);
    }
    answer({ _id: 'a1', status: 'draft' });
    await flushPromises();
    expect(requests[1]).toContain('"title":""');
  });

  it('stays published while its edits are saved, and gets no draft after it is out', async () => {
    const requests = serveRequests({ [UPDATE]: 'ok' });
    const { wrapper, saving, record } = await write('published');
    saving.settings.title = '改';
    await vi.advanceTimersByTimeAsync(KEEP_MS);
    expect(requests[0]).toContain('"status":"draft"');
    expect([record.status, saving.storedStatus.value]).toEqual(['published', 'published']);

    saving.settings.title = '再改';
    await saving.publish();
    await vi.advanceTimersByTimeAsync(KEEP_MS);
    wrapper.unmount();
    await flushPromises();
    expect(requests).toHaveLength(2);
    expect(requests[1]).toContain('"status":"published"');
  });

  it('that the server refuses comes back when it opens next, until it is saved', async () => {
    vi.spyOn(console, 'error').mockReturnValue();
    serveRequests({ [CREATE]: new Refusal(401) });
    const first = await write();
    first.saving.settings.title = '一';
    first.content.value = '<p>二</p>';
    expect([await first.saving.finish(), await first.saving.mayLeave()]).toEqual([false, true]);
    expect(showWarningMessage).toHaveBeenCalledOnce();
    first.wrapper.unmount();

    const requests = serveRequests({ [CREATE]: { _id: 'a1', status: 'draft' } });
    const second = await write();
    expect([second.saving.settings.title, second.content.value]).toEqual(['一', '<p>二</p>']);
    await vi.advanceTimersByTimeAsync(KEEP_MS);
    expect(requests).toEqual([]);
    expect([await second.saving.mayLeave(), (await write()).saving.settings.title]).toEqual([true, undefined]);
    expect(requests.pop()).toContain('二');
  });

  it('that neither the server nor the phone takes is asked about before it is lost', async () => {
    vi.spyOn(console, 'error').mockReturnValue();
    serveRequests({ [CREATE]: new Refusal(401) });
    const full = vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
      throw new DOMException('full', 'QuotaExceededError');
    });
    const { saving } = await write();
    saving.settings.title = '一';
    vi.mocked(showConfirmMessage).mockResolvedValueOnce(false);
    expect(await Promise.all([saving.mayLeave(), saving.mayLeave()])).toEqual([false, false]);
    expect(showConfirmMessage).toHaveBeenCalledOnce();
    vi.mocked(showConfirmMessage).mockResolvedValueOnce(true);
    expect(await saving.mayLeave()).toBe(true);
    expect((await write()).saving.settings.title).toBeUndefined();
    full.mockRestore();
  });

  it('is left after a moment on a dead line, and isn’t created again when it has arrived', async () => {
    const requests = serveRequests({
      [CREATE]: () => new Promise(() => undefined),
      'POST user-post/posts/discussions': () => ({
        postList: [{ _id: 'a1', status: 'draft', title: '一', content: '', date: new Date() }],
      }),
    });
    const { saving, wrapper } = await write();
    saving.settings.title = '一';
    const leaving = saving.mayLeave();
    await vi.advanceTimersByTimeAsync(PATIENCE_MS);
    expect(await leaving).toBe(true);
    wrapper.unmount();
    const second = await write();
    expect([second.saving.settings.title, await second.saving.mayLeave()]).toEqual(['一', true]);
    expect((await write()).saving.settings.title).toBeUndefined();
    expect(requests.filter((request) => request.startsWith(CREATE))).toHaveLength(1);
  });

  it('whose answer got lost stays as it came out beside the next one, however long it took to write', async () => {
    vi.spyOn(console, 'error').mockReturnValue();
    const article = { _id: 'a1', status: 'draft', title: '一', content: '', date: new Date() };
    const requests = serveRequests({
      [CREATE]: article,
      [UPDATE]: () => {
        Object.assign(article, { status: 'published', title: '一二', publishDate: new Date() });
        throw new TypeError('Failed to fetch');
      },
      'POST user-post/posts/discussions': () => ({ postList: [article] }),
    });
    const first = await write();
    first.saving.settings.title = '一';
    await vi.advanceTimersByTimeAsync(60_000);
    first.saving.settings.title = '一二';
    await expect(first.saving.publish()).rejects.toThrow();
    first.wrapper.unmount();
    const { saving } = await write();
    expect(saving.settings.title).toBeUndefined();
    saving.settings.title = '三';
    await vi.advanceTimersByTimeAsync(KEEP_MS);
    expect(requests.pop()).toEqual(expect.stringMatching(`^${CREATE}.*三`));
  });

  it('that was deleted elsewhere goes on as a new draft', async () => {
    const requests = serveRequests({ [UPDATE]: new Refusal(404), [CREATE]: { _id: 'a2', status: 'draft' } });
    const { saving, record } = await write('draft');
    saving.settings.title = '一';
    expect([await saving.mayLeave(), record._id, record.title]).toEqual([true, 'a2', '一']);
    expect(requests).toEqual([expect.stringContaining(UPDATE), expect.stringContaining(CREATE)]);
    expect(requests[1]).not.toContain('"_id"');
  });

  it('comes out soon when its draft got stuck on a dead line', async () => {
    const requests = serveRequests({ [UPDATE]: () => (requests.length > 1 ? 'ok' : new Promise(() => {})) });
    const { saving, record } = await write('draft');
    saving.settings.title = '一';
    await vi.advanceTimersByTimeAsync(KEEP_MS);
    const publishing = saving.publish();
    await vi.advanceTimersByTimeAsync(10_000);
    await publishing;
    expect(requests.map((request) => /"status":"(\w+)"/.exec(request)?.[1])).toEqual(['draft', 'published']);
    expect(record.status).toBe('published');
  });

  it('that comes out after its editor was closed isn’t what the next one goes on with', async () => {
    serveRequests({ [CREATE]: () => later({ _id: 'a1', status: 'published' }) });
    const first = await write();
    first.saving.settings.title = '一';
    const publishing = first.saving.publish();
    first.wrapper.unmount();
    const second = await write();
    await publishing;
    expect([second.saving.settings.title, second.content.value]).toEqual([undefined, '']);
  });

  it('keeps what is set beside its text until the server has it', async () => {
    vi.spyOn(console, 'error').mockReturnValue();
    serveRequests({ [UPDATE]: new Refusal(401) });
    const { saving, wrapper } = await write('draft');
    Object.assign(saving.settings, { useBrief: true, brief: '摘要' });
    wrapper.unmount();
    await flushPromises();
    expect((await write('draft')).saving.settings).toMatchObject({ useBrief: true, brief: '摘要' });
  });
});

describe('the circle of an article that is opened', () => {
  const PUBLIC = { _id: 'public', name: 'public', isPublic: true };

  it.each([
    ['a draft without one', 'draft', undefined, 'public'],
    ['a draft in one that its author has left', 'draft', 'left', 'public'],
    ['an article that is out in one that its author has left', 'published', 'left', 'left'],
  ])('%s is sent with its text, and not before that changes', async (_, status, userGroupId, sent) => {
    const article = { _id: 'a1', type: 'article', title: '一', content: '<p>二</p>', status, userGroupId };
    const requests = serveRequests({
      'GET user/users/current': { _id: 'u', publicUserGroupId: PUBLIC._id },
      'GET user-group/groups/own-list': [PUBLIC],
      'GET user-post/posts/a1': article,
      [UPDATE]: 'ok',
    });
    await loadCurrentUser();
    const wrapper = mount(ArticleEditor, {
      props: { postId: 'a1' },
      global: { stubs: { ...stubs, UserGroupSelector: false, IonModal: true, ArticleEditorOptionsModal: true } },
    });
    const getUpdates = () => requests.filter((request) => request.startsWith(UPDATE));
    await flushPromises();
    await vi.advanceTimersByTimeAsync(KEEP_MS);
    expect([await wrapper.vm.mayLeave(), getUpdates()]).toEqual([true, []]);
    await type(wrapper, '<p>三</p>');
    await vi.advanceTimersByTimeAsync(KEEP_MS);
    expect(getUpdates()).toEqual([expect.stringContaining(`"userGroupId":"${sent}"`)]);
  });
});

describe('a state', () => {
  const KEY = 'zov-app.publish-state.new-state';
  const sheet = createSheet();
  const open = (defaultUserGroupId = 'g') =>
    mount(StateEditor, {
      attachTo: sheet,
      props: { defaultUserGroupId },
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
    await vi.advanceTimersByTimeAsync(KEEP_MS);
    expect(sheet.dismiss).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ _id: 's' }), 'confirm');
    second.unmount();
    expect(localStorage.getItem(KEY)).toBe('{}');
  });

  it.each([
    ['nothing', '', '<p>未发</p>'],
    ['something', '好', '$甲$<p>未发</p>好'],
  ])('keeps what it is about with the text when its author adds %s', async (_, typed, kept) => {
    const first = open();
    await flushPromises();
    await type(first, '<p>未发</p>');
    first.unmount();
    const second = open();
    await flushPromises();
    second.vm.prependStocks([{ name: '甲' }] as never);
    expect(text).toBe('$甲$<p>未发</p>');
    await type(second, text + typed);
    second.unmount();
    expect(JSON.parse(localStorage.getItem(KEY) as string)).toMatchObject({ content: kept });
  });

  it('that arrives after its sheet was closed isn’t what the next one begins with', async () => {
    serveRequests({ [CREATE]: () => later({ _id: 's', status: 'published' }) });
    const first = open();
    await flushPromises();
    await type(first, '<p>未发</p>');
    const publishing = first.vm.publish();
    first.unmount();
    const second = open();
    second.vm.prependStocks([{ name: '甲' }] as never);
    await vi.advanceTimersByTimeAsync(PATIENCE_MS);
    await publishing;
    expect(text).toBe('$甲$');
    second.unmount();
    expect(localStorage.getItem(KEY)).not.toContain('未发');
  });

  it('that was deleted elsewhere can’t be edited', async () => {
    serveRequests({ 'GET user-post/posts/s': { _id: 's', type: 'state', status: 'deleted', content: '--' } });
    const wrapper = mount(StateEditor, { attachTo: sheet, props: { postId: 's' }, global: { stubs } });
    sheet.dispatchEvent(new Event('ionModalDidPresent'));
    await flushPromises();
    expect(showErrorMessage).toHaveBeenCalledWith('内容已删除');
    expect(sheet.dismiss).toHaveBeenCalledExactlyOnceWith(undefined, 'cancel');
    expect(wrapper.findComponent(EditorStub).exists()).toBe(false);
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

  it('whose answer got lost is out, and a sheet that is opened later is empty, also in another circle', async () => {
    vi.spyOn(console, 'error').mockReturnValue();
    const postList: object[] = [];
    const isInItsCircle = () => requests[requests.length - 1]?.includes('"userGroupId":"g"');
    const requests = serveRequests({
      [CREATE]: () => {
        postList.push({ _id: 's', type: 'state', content: '<p>一</p>', date: new Date() });
        throw new TypeError('Failed to fetch');
      },
      'POST user-post/posts/discussions': () => ({ postList: isInItsCircle() ? postList : [] }),
    });
    const first = open();
    await flushPromises();
    await type(first, '<p>一</p>');
    await first.vm.publish();
    first.unmount();
    const second = open('other');
    await flushPromises();
    expect(text).toBe('');
    await type(second, '<p>二</p>');
    await second.vm.publish();
    expect(requests.filter((request) => !request.includes('discussions'))).toEqual([
      expect.stringContaining('一'),
      expect.stringMatching(`^${CREATE}.*二`),
    ]);
    second.unmount();
  });

  it('with other words than one that may be out is another one', async () => {
    vi.spyOn(console, 'error').mockReturnValue();
    const requests = serveRequests({
      [CREATE]: () => Promise.reject(new TypeError('Failed to fetch')),
      'POST user-post/posts/discussions': { postList: [{ _id: 's', type: 'state', content: '<p>一</p>' }] },
    });
    const wrapper = open();
    await flushPromises();
    await type(wrapper, '<p>一</p>');
    await wrapper.vm.publish();
    await type(wrapper, '<p>二</p>');
    await wrapper.vm.publish();
    expect(requests.filter((request) => !request.includes('discussions'))).toEqual([
      expect.stringContaining('一'),
      expect.stringMatching(`^${CREATE}.*二`),
    ]);
    wrapper.unmount();
  });

  it('stays in the editor when it can’t be sent', async () => {
    vi.spyOn(console, 'error').mockReturnValue();
    serveRequests({ [CREATE]: new Refusal(500) });
    const wrapper = open();
    await flushPromises();
    await type(wrapper, '<p>a</p>');
    await wrapper.vm.publish();
    await vi.advanceTimersByTimeAsync(KEEP_MS);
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
    await vi.advanceTimersByTimeAsync(KEEP_MS);
    wrapper.unmount();
    expect(replyPost.comments?.map(({ _id }) => _id)).toEqual(ids);
    expect(replyPost.comments?.[0]?.content).toMatch(/^<p.*>b<\/p>$/);
    expect([root.commentsNum, replyPost.commentsNum]).toEqual(counts);
    expect(replyPost.forwardsNum).toBe(forwards);
    expect(Object.values(localStorage).join()).not.toContain('<p>b</p>');
    expect(sheet.dismiss).toHaveBeenCalledWith(expect.objectContaining({ content: '<p>b</p>' }), 'confirm');
  });
});
