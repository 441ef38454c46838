import { describe, expect, it, vi } from 'vitest';

import type { SafeHtml } from '@/i18n/SafeHtml';
import { parseInert } from '@/posts/content/parseInert';
import { POST_REFERENCE_CONFIG } from '@/posts/content/POST_REFERENCE_CONFIG';
import { PostContentUtil } from '@/posts/content/PostContentUtil';
import { PostUtil } from '@/posts/content/PostUtil';
import { validateUrl } from '@/posts/content/validateUrl';
import { cleanPostHtml } from '@/utils/cleanPostHtml';

const { link, image } = POST_REFERENCE_CONFIG;

const mention = (id: number, name = '安浦科技') =>
  `<span class="zov-stock-reference">\uFEFF<a stock-type="company" ticker-id="${id}" area-code="cn"> $${name}(${id}.sh)$ </a>\uFEFF</span>`;
const save = (html: string) => PostUtil.getHtml(parseInert(html), true, link, { ...image, allowHosts: '*' });
const saveDocument = (html: string) =>
  PostUtil.getHtmlBackEnd(parseInert(html).ownerDocument, true, link, { ...image, allowHosts: '*' });
const getBrief = (html: string) => PostUtil.getTextAndBrief(html as SafeHtml);

describe('saving', () => {
  it.each([
    ['seven empty paragraphs', '<p></p>'.repeat(7), '<p></p>'],
    ['empty edges', '<p> </p><p>a</p><p></p><p>b</p><p>\uFEFF</p>', '<p>a</p><p></p><p>b</p>'],
    ['an embed at the edge', '<div class="zov-embed-user-data" zov-user-data-id="1">x</div><p>a</p><p></p>', undefined],
    [
      'marks of the editor',
      '<p class="ProseMirror-selectednode">a<br class="ProseMirror-trailingBreak"></p>',
      '<p>a</p>',
    ],
    ['a link with a port', '<p><a href="https://a.example:8080/">a</a></p>', '<p><a>a</a></p>'],
    ['a link into the app', '<p><a href="/profile/center/my-followed">a</a></p>', undefined],
    [
      'a picture that is still local',
      '<img class="zov-image-block" src="data:image/png;base64,aa">',
      '<img class="zov-image-block">',
    ],
  ])('%s', (_, html, expected) => {
    const saved = save(html);
    expect(saved).toBe(expected ?? html.replace('>x<', '><').replace('<p></p>', ''));
    expect(parseInert(cleanPostHtml(saved)).isEqualNode(parseInert(saved))).toBe(true);
  });

  it.each([
    ['empty edges, whatever text stands beside them', '<p> </p>a<p></p><p>b</p><p></p>', 'a<p>b</p>'],
    [
      'an embed at the edge',
      '<div class="zov-embed-user-data">x</div><p></p>',
      '<div class="zov-embed-user-data"></div>',
    ],
    [
      'invalid addresses',
      '<p><a href="https://a.example:8080/">a</a><img src="data:,"></p>',
      '<p><a href>a</a><img src></p>',
    ],
  ])('of a whole document: %s', (_, html, expected) => expect(saveDocument(html)).toBe(expected));
});

describe('validateUrl', () => {
  const { errors } = link;
  const long = (length: number) => `https://a.example/`.padEnd(length, 'x');
  it.each([
    [long(2048), undefined],
    [long(2049), errors.LENGTH_EXCEED],
    ['https://a.example:443/', undefined],
    ['https://a.example:444/', errors.PORTS_NOT_ALLOWED],
    ['ftp://a.example/', errors.PROTOCOLS_NOT_ALLOWED],
    ['a.example', errors.RELATIVE_NOT_ALLOWED],
    ['/analytics/company/1', undefined],
    ['https://', errors.PROTOCOLS_NOT_ALLOWED],
  ])('%#', (address, code) => {
    const result = validateUrl(address, link);
    expect(result === true ? undefined : result.message).toBe(code);
  });
});

describe('getTextAndBrief', () => {
  const words = (count: number) => '字'.repeat(count);

  it('cuts plain text at 95 characters, but never inside a mention', () => {
    expect(getBrief(`<p>${words(200)}</p>`).briefHtml).toBe(`${words(95)}...`);
    const { briefHtml } = getBrief(`<p>${words(90)}${mention(600000)}${words(9)}</p>`);
    expect(parseInert(briefHtml).textContent).toBe(`${words(90)}$安浦科技(600000.sh)$...`);
  });

  it('cuts after six lines at the next text', () => {
    const lines = (count: number) => '<p>a</p>'.repeat(count);
    expect(getBrief(lines(6)).briefHtml).toBe('a<br>a<br>a<br>a<br>a<br>a');
    expect(getBrief(lines(7)).briefHtml).toBe('a<br>a<br>a<br>a<br>a<br>a<br>a...');
  });

  it('writes text as text', () => expect(getBrief('<p>&lt;b&gt;</p>').textHtml).toBe('&lt;b&gt;'));
});

it('lists what a body refers to', () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const mentions = [1, 2, 1, 3, 4, 5, 6, 7].map((id) => mention(id)).join('');
  const html = `<p>${mentions}<span class="zov-stock-reference"><a s="9" ticker-id="1">x</a></span></p>
    <p><span class="zov-post-tag">\uFEFF<span class="text-primary"> #增长# </span>\uFEFF</span>
    <span class="zov-user-reference">\uFEFF<a user-id="u1"> @Ann </a>\uFEFF</span><a href="https://a.example">a</a></p>
    <img class="zov-image-block" image-id="i1"><img class="zov-image-block" image-id="">
    <div class="zov-metrics-compare-chart" zov-template-info="t1|a|b|q"></div>`;
  const document = new DOMParser().parseFromString(html, 'text/html');
  expect(PostUtil.getStockMentions(document)).toEqual([1, 2, 3, 4, 5, 6, 7, 9]);
  expect(PostUtil.getPostMentions(document)).toMatchObject({
    stockIdMentions: [1, 2, 3, 4, 5],
    userIdMentions: ['u1'],
    tags: ['增长'],
    imageIds: ['i1'],
    links: ['https://a.example'],
    chartMakerTemplateIds: ['t1'],
  });
});

it('nests the lists of older posts, whose items only tell their depth', () => {
  const item = (text: string, depth: number) => `<li class="ql-indent-${depth}">${text}</li>`;
  const nested = parseInert(
    PostContentUtil.hackQuillContent(`<ul><li>a</li>${item('b', 1)}${item('c', 1)}<li>d</li></ul><ol><li>e</li></ol>`),
  );
  const list = nested.querySelector('ul > ul');
  expect([...(list?.children ?? [])].map(({ textContent }) => textContent)).toEqual(['abc', 'd']);
  expect(list?.querySelectorAll('li > ul > li')).toHaveLength(2);
  expect(nested.querySelector('ol')?.innerHTML).toBe('<li>e</li>');
});

it('a file comes back from its data URL as it was', async () => {
  const dataUrl = await PostContentUtil.fileToBase64(new File(['abc'], 'a.png', { type: 'image/png' }));
  const copy = PostContentUtil.base64ToFile(dataUrl);
  expect(copy.name).toMatch(/^file-.{32}$/);
  expect([dataUrl, await PostContentUtil.fileToBase64(copy)]).toEqual(Array(2).fill('data:image/png;base64,YWJj'));
});

it.each([
  [`https://a.example/${'x'.repeat(2048)}`, '网址过长'],
  ['ftp://a.example/', '不支持该网址的协议'],
  ['/analytics', '请输入完整的网址'],
  ['https://a.example:8080/', '网址不能带端口号'],
])('says what is wrong with an address', (address, message) => {
  expect(PostContentUtil.validateUrl(address)).toEqual(new Error(message));
});
