import { describe, expect, it } from 'vitest';

import { cleanPostHtml } from '@/utils/cleanPostHtml';
import { formatPlainTextContent } from '@/utils/formatPlainTextContent';

const CDN = 'https://img.zoviana.example';

describe('cleanPostHtml', () => {
  it.each([
    ['a mention', '<span class="zov-stock-reference">\uFEFF<a href="/analytics/x" ticker-id="1">a</a>\uFEFF</span>'],
    ['a picture', `<img class="d-block zov-image-block" src="${CDN}/a.png" image-id="a">`],
    ['an embed', '<div class="zov-metrics-compare-chart" zov-template-info="a|b"></div>'],
    ['a file', `<div class="zov-attachment" file-name="a" url="${CDN}/a.pdf"><svg class="icon"></svg></div>`],
    ['a list of older posts', '<ul><li class="ql-indent-2">a</li></ul>'],
    ['colours', '<p style="color:red;">a</p>'],
  ])('changes nothing in %s', (_, html) => expect(cleanPostHtml(html)).toBe(html));

  it.each([
    ['classes of the app', '<div class="modal d-block">a</div>', '<div class="d-block">a</div>'],
    ['classes that cover the screen', '<div class="fixed-top vh-100">a</div>', '<div>a</div>'],
    ['positions', '<p style="position:fixed;color:red">a</p>', '<p style="color: red;">a</p>'],
    ['ids of links', '<a id="pageData" href="/analytics">a</a>', '<a href="/analytics">a</a>'],
    ['drawings', '<svg class="icon"><a href="/x">a</a></svg>', '<svg class="icon"></svg>'],
    ['handlers of pictures', '<img src="x" onerror="alert(1)">', '<img>'],
  ])('removes %s', (_, html, expected) => {
    expect(cleanPostHtml(html).replace(/ style=""| class=""/g, '')).toBe(expected);
  });

  it.each([
    ['https://a.example/b?c=1', true],
    ['/profile/center/my-followed', true],
    ['//evil.example', false],
    ['/\\evil.example', false],
    ['javascript:alert(1)', false],
    ['mailto:a@b.example', false],
    ['page.html', false],
  ])('of a link to %j it keeps the address: %s', (address, isKept) => {
    const link = new DOMParser().parseFromString(cleanPostHtml(`<a href="${address}">a</a>`), 'text/html').links[0];
    expect(link?.getAttribute('href') || undefined).toBe(isKept ? address : undefined);
  });
});

it.each([
  ['a\nb&#10;c', 'a<br/>b<br/>c'],
  ['<b>x</b> 1 < 2<!-- y -->', '&lt;b&gt;x&lt;/b&gt; 1 &lt; 2'],
  ['<a href="https://a.example" onclick="x()">a</a>', '<a href="https://a.example">a</a>'],
  ['<a href="javascript:alert(1)">a</a>', '<a href>a</a>'],
  ['<a href="//evil.example">a</a>', '<a href>a</a>'],
  ['<span class="hidden-content d-inline">a</span>', '<span class="hidden-content d-inline">a</span>'],
  ['<span class="modal fixed-top">a</span>', '<span class>a</span>'],
  [undefined, ''],
])('shows the plain text %j as %j', (text, expected) => expect(formatPlainTextContent(text)).toBe(expected));
