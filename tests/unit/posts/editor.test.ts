import { enableAutoUnmount, flushPromises, mount } from '@vue/test-utils';
import { createPinia, setActivePinia } from 'pinia';
import { EditorState } from 'prosemirror-state';
import { EditorView } from 'prosemirror-view';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';

import { uploadApi } from '@/api/uploadApi';
import { pickPhoto } from '@/platform/photoLibrary';
import { parseInert } from '@/posts/content/parseInert';
import { buildEditorSchema } from '@/posts/editor/buildEditorSchema';
import { mentionInputPlugin } from '@/posts/editor/mentionInputPlugin';
import MobileTinyEditor from '@/posts/editor/MobileTinyEditor.vue';
import type { PostType } from '@/posts/model/UserPost';
import PublishButton from '@/posts/publish/PublishButton.vue';
import { cleanPostHtml } from '@/utils/cleanPostHtml';

vi.mock('@/api/toasts');
vi.mock('@/platform/photoLibrary');

beforeEach(() => setActivePinia(createPinia()));
// Nothing is laid out here, so a caret has no place to scroll to.
Object.assign(Range.prototype, { getClientRects: () => [{ top: 0, bottom: 1, left: 0, right: 1 }] });
// Nor does anything load.
vi.stubGlobal(
  'Image',
  class {
    onload = (): void => {};
    set src(_: string) {
      this.onload();
    }
  },
);
// An editor that stays looks after its selection until the document is gone.
enableAutoUnmount(afterEach);

const CDN = 'https://img.zoviana.example';

const mention = (attributes: string) =>
  `<span class="zov-stock-reference">\uFEFF<a href="/analytics/company/detail/sh/600000/600000" target="_blank" wuz-yb-stock-tooltip="" ${attributes}> $浦发(600000.sh)$ </a>\uFEFF</span>`;
const stock = mention(
  'stock-name="浦发" stock-exchange="sh" stock-code="600000" stock-type="company" ticker-id="600000" area-code="cn"',
);
const user =
  '<span class="zov-user-reference">\uFEFF<a href="/profile/user/u1" target="_blank" user-id="u1"> @Ann </a>\uFEFF</span>';
const tag = '<span class="zov-post-tag">\uFEFF<span class="text-primary"> #growth# </span>\uFEFF</span>';
const image = `<img class="d-block zov-image-block" src="${CDN}/a.png" image-id="a">`;

function edit(postType: PostType, html: string) {
  const menuBar = document.body.appendChild(document.createElement('div'));
  const stubs = { MentionSearchModal: true, EditorMenu: true };
  const wrapper = mount(MobileTinyEditor, { attachTo: document.body, props: { menuBar, postType }, global: { stubs } });
  wrapper.vm.initContent(html);
  return { wrapper, saved: parseInert(wrapper.vm.getContent()) };
}

it.each([
  ['mentions', `<p>a${stock}b${user}${tag}</p>`],
  ['a mention that only has an id', `<p>a${mention('s="600000"')}b</p>`],
  ['lists and pictures', `<ul><li><p>a</p></li></ul>${image}<p>b</p>`],
  ['headings, quotations and marked words', '<h2>a</h2><blockquote><p>b</p></blockquote><p><strong>c</strong></p>'],
  [
    'charts and tables',
    '<div class="zov-metrics-compare-chart" zov-template-info="t|a|b|q"></div><p>a</p>' +
      '<div class="zov-embed-user-data" zov-user-data-id="d"></div>',
  ],
])('an article that is opened and saved keeps %s', (_, html) => {
  const { wrapper, saved } = edit('article', html);
  expect(saved.innerHTML).toBe(parseInert(html).innerHTML);
  expect(cleanPostHtml(saved.innerHTML)).toBe(saved.innerHTML);
  expect([wrapper.emitted('content-change'), wrapper.emitted('content-length-change')?.length]).toEqual([undefined, 1]);
});

it.each([
  ['headings become paragraphs', '<h2>a</h2><blockquote><p><em>b</em></p></blockquote>', '<p>a</p><p>b</p>'],
  [
    'pictures of old posts move',
    '<img class="zov-image-block" src="https://img-old.zoviana.example/a.png" image-id="a">',
    image,
  ],
  ['the older form of a picture', `<div class="zov-image-block"><img src="${CDN}/a.png" image-id="a"></div>`, image],
  ['a picture that was never stored goes', '<p>a</p><img class="zov-image-block" image-id="">', '<p>a</p>'],
  [
    'hostile markup stays out',
    '<p>a</p><img src=x onerror=alert(1)><div class="modal"><p>b</p></div>',
    '<p>a</p><p>b</p>',
  ],
])('in a state %s', (_, html, expected) => expect(edit('state', html).saved.innerHTML).toBe(expected));

it.each([
  ['pictures', `${image}${image}`, `${image}${image}<p>a</p>`],
  ['a quoted picture', `<blockquote>${image}</blockquote>`, `<blockquote>${image}</blockquote><p>a</p>`],
  ['a list', '<ul><li><p>b</p></li></ul>', '<ul><li><p>ba</p></li></ul>'],
])('who goes on writing after %s loses nothing, nor by an undo', (_, html, expected) => {
  const { wrapper } = edit('article', html);
  const field = wrapper.get('.ProseMirror');
  const clipboardData = { getData: (type: string) => (type === 'text/plain' ? 'a' : ''), files: [] };
  field.element.dispatchEvent(Object.assign(new Event('paste'), { clipboardData }));
  expect(wrapper.vm.getContent()).toBe(expected);
  for (let i = 0; i < 2; i++) void field.trigger('keydown', { key: 'z', ctrlKey: true });
  expect(wrapper.vm.getContent()).toBe(html);
});

it.each([
  ['picked', { name: 'growth' }, 'a#growth#b', 3],
  ['given up', undefined, 'a#grb', 5],
])('a mention that is typed and then %s', async (_, picked, expected, caret) => {
  const search = { pick: vi.fn().mockResolvedValue(picked), searchKeyword: vi.fn(), hide: vi.fn() };
  const schema = buildEditorSchema('state');
  const doc = schema.node('doc', null, schema.node('paragraph', null, schema.text('a#grb')));
  const view = new EditorView(null, { state: EditorState.create({ doc, plugins: [mentionInputPlugin(search)] }) });
  const query = { mentionType: 'tag', text: 'gr', from: 3, to: 5 };
  expect(() => view.dispatch(view.state.tr.setMeta('mentionInput', query))).toThrow('coordinate empty');
  view.dispatch(view.state.tr.setMeta('mentionInput', { ...query, coordinate: { left: 0, top: 0 } }));
  await flushPromises();
  expect([search.searchKeyword.mock.lastCall, search.pick.mock.lastCall]).toEqual([['gr'], ['tag']]);
  expect([view.state.doc.textContent, view.state.selection.from, search.hide.mock.calls.length]).toEqual([
    expected,
    caret,
    1,
  ]);
  view.destroy();
});

describe('no post goes out while a picture in it is on its way', () => {
  const STORED = { id: 'a', url: `${CDN}/a.png` };
  const WAITING = ['<p>a</p><img class="d-block zov-image-block" image-id>', false];
  afterEach(() => vi.restoreAllMocks());

  /** Each upload ends when the test says so: with the stored picture, or without one. */
  function editWithPictures() {
    const ends: ((stored?: object) => void)[] = [];
    vi.mocked(pickPhoto).mockResolvedValue({ dataUrl: 'data:image/png;base64,YQ==', format: 'png' });
    vi.spyOn(uploadApi, 'qiniuUpload').mockImplementation(async () => {
      const data = await new Promise<object | undefined>((resolve) => ends.push(resolve));
      if (!data) throw new Error('no connection');
      return { data } as never;
    });
    // What is done at once is undone at once.
    let time = 0;
    vi.spyOn(Date, 'now').mockImplementation(() => (time += 1000));
    const { wrapper } = edit('state', '<p>a</p>');
    const button = mount(PublishButton, { props: { publish: vi.fn() } });
    const field = wrapper.get('.ProseMirror');
    return {
      wrapper,
      field,
      press: (key: string, ctrlKey = false) => field.trigger('keydown', { key, ctrlKey }),
      async add() {
        wrapper.getComponent({ name: 'EditorMenu' }).vm.$emit('photo');
        await flushPromises();
      },
      async end(index: number, stored?: object) {
        ends[index]?.(stored);
        await flushPromises();
      },
      /** The text, and whether it may go out. */
      read: () => [wrapper.vm.getContent(), button.attributes('disabled') === undefined],
    };
  }

  it('nor while one of several is', async () => {
    const { add, end, read } = editWithPictures();
    await add();
    await add();
    await end(1, STORED);
    expect(read()).toEqual([`${WAITING[0]}${image}`, false]);
    await end(0);
    expect(read()).toEqual([`<p>a</p>${image}`, true]);
  });

  it('nor while one is being read after its choice, unless nothing comes of it', async () => {
    const { wrapper, add, end, read } = editWithPictures();
    let fail = () => {};
    const addLarge = () => {
      vi.mocked(pickPhoto).mockImplementationOnce((onChoice) => {
        onChoice?.();
        return new Promise((_, reject) => (fail = () => reject(new Error('unreadable'))));
      });
      return add();
    };
    await addLarge();
    await add();
    await end(0, STORED);
    expect(read()).toEqual([`<p>a</p>${image}`, false]);
    fail();
    await flushPromises();
    expect(read()).toEqual([`<p>a</p>${image}`, true]);
    await addLarge();
    expect(read()).toEqual([`<p>a</p>${image}`, false]);
    wrapper.unmount();
    await flushPromises();
    expect(read()[1]).toBe(true);
  });

  it.each([
    ['is stored', STORED, `<p>a</p>${image}`],
    ['has failed', undefined, '<p>a</p>'],
  ])('but once it is taken out; an undo brings back what %s', async (_, stored, expected) => {
    const { add, end, press, read } = editWithPictures();
    await add();
    await press('Backspace');
    expect(read()).toEqual(['<p>a</p>', true]);
    await press('z', true);
    expect(read()).toEqual(WAITING);
    await press('Backspace');
    await end(0, stored);
    expect(read()).toEqual(['<p>a</p>', true]);
    await press('z', true);
    expect(read()).toEqual([expected, true]);
  });

  it('also when it is cut and pasted', async () => {
    const { field, add, end, press, read } = editWithPictures();
    const data = new Map<string, string>();
    const clipboardData = {
      clearData: () => data.clear(),
      setData: (type: string, value: string) => data.set(type, value),
      getData: (type: string) => data.get(type),
      files: [],
    };
    await add();
    await press('a', true);
    field.element.dispatchEvent(Object.assign(new Event('cut'), { clipboardData }));
    field.element.dispatchEvent(Object.assign(new Event('paste'), { clipboardData }));
    expect(read()).toEqual(WAITING);
    await end(0, STORED);
    expect(read()).toEqual([`<p>a</p>${image}`, true]);
  });
});

const row = (...cells: string[]) => `<tr>${cells.map((cell) => `<td>${cell}</td>`).join('\n')}</tr>`;

it.each([
  [
    'keeps its rows and cells apart',
    `<table><caption>估值</caption><thead>${row('名称', 'PE', 'PB')}</thead>${row(' <p>华岭 重工</p> ', '19.84<br><div>+2%</div>', '<a href="/analytics/company/1">2.245</a>')}</table>`,
    '<p>估值</p><p>名称\u3000PE\u3000PB</p><p>华岭 重工\u300019.84 +2%\u3000<a href="/analytics/company/1">2.245</a></p>',
  ],
  [
    'that frames a text leaves it as it is',
    `<p>a</p><table>${row(`<h2>b</h2><p><strong>c</strong></p><table>${row('1', '2')}</table>`)}${row('d')}</table>`,
    '<p>a</p><h2>b</h2><p><strong>c</strong></p><p>1\u30002</p><p>d</p>',
  ],
  [
    'that lays out a page puts its texts one below the other',
    `<table>${row('<ul><li>a</li></ul>', `<p>b</p><table>${row('1')}${row('2')}</table>`, '<a href="/analytics/fund/1">c</a>')}</table>`,
    '<ul><li><p>a</p></li></ul><p>b</p><p>1</p><p>2</p><p><a href="/analytics/fund/1">c</a></p>',
  ],
])('a pasted table %s', (_, html, expected) => {
  const { wrapper } = edit('article', '<p></p>');
  const clipboardData = { getData: (type: string) => (type === 'text/html' ? html : ''), files: [] };
  wrapper.get('.ProseMirror').element.dispatchEvent(Object.assign(new Event('paste'), { clipboardData }));
  expect(wrapper.vm.getContent()).toBe(expected);
});

const OTHER = {
  _id: 2,
  areaCode: 'cn',
  stockType: 'company',
  exchange: 'sz',
  stockCode: '000002',
  tickerId: 2,
  name: '万合',
};
const SAME = { ...OTHER, _id: 1, exchange: 'sh', stockCode: '600000', tickerId: 600000, name: '浦发' };

it.each([
  ['an empty text begins with it', '', [OTHER], '$万合(000002.sz)$', 0],
  ['what was written stays behind it', `<p>毛利率回升</p>${image}`, [OTHER], '$万合(000002.sz)$ 毛利率回升', 1],
  ['a text that has it gets no second one', `<p>看好${stock}</p>`, [SAME], '看好 $浦发(600000.sh)$', 0],
  ['other mentions alone make room for it', `<p>${stock} </p>`, [OTHER], '$万合(000002.sz)$', 0],
])('a security that a text is about: %s', (_, html, stocks, text, images) => {
  const { wrapper } = edit('state', html);
  wrapper.vm.prependStocks(stocks as never);
  const shown = parseInert(wrapper.vm.getContent());
  expect(shown.textContent.replaceAll('\uFEFF', '').replace(/\s+/g, ' ').trim()).toBe(text);
  expect(shown.querySelectorAll('img')).toHaveLength(images);
});
