import { enableAutoUnmount, mount } from '@vue/test-utils';
import { createPinia, setActivePinia } from 'pinia';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';

import { parseInert } from '@/posts/content/parseInert';
import MobileTinyEditor from '@/posts/editor/MobileTinyEditor.vue';
import type { PostType } from '@/posts/model/UserPost';
import { cleanPostHtml } from '@/utils/cleanPostHtml';

vi.mock('@/api/toasts');

beforeEach(() => setActivePinia(createPinia()));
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
