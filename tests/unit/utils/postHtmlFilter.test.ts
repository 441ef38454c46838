/*
 * Checks which HTML of a post survives postHtmlFilter: first what must come back unchanged, then
 * what is removed, then the permitted positions.
 */
import { describe, expect, it } from 'vitest';

import { postHtmlFilter } from '@/utils/postHtmlFilter';

/**
 * The invisible characters around the link belong to the mention and must survive as well.
 */
const mention =
  '<span class="zov-stock-reference">\uFEFF<a href="/analytics/company/detail/sh/600000/600000" target="_blank" ' +
  'wuz-yb-stock-tooltip stock-name="浦发" stock-exchange="sh" ticker-id="600000" area-code="cn" source="sw"> $浦发$ </a>\uFEFF</span>';

describe('postHtmlFilter', () => {
  // The doubly escaped text must not be decoded along the way, or it would turn into a different
  // text.
  it.each([
    ['a whole stock mention', mention, mention],
    ['attributes of older posts', '<a vue-yb-stock-tooltip>x</a>', '<a vue-yb-stock-tooltip>x</a>'],
    ['an embedded chart', '<div zov-template-info="a|b"></div>', '<div zov-template-info="a|b"></div>'],
    ['text that looks like markup', '<p>1 &lt; 2 &amp;lt; 3</p>', '<p>1 &lt; 2 &amp;lt; 3</p>'],
  ])('keeps %s', (_, html, expected) => expect(postHtmlFilter.process(html)).toBe(expected));

  // An unlisted element inside a table takes the whole table with it. A refused address leaves an
  // empty href, and a refused style drops only its own declaration, so the colour stays.
  it.each([
    ['event handlers', '<p onclick="x()" contenteditable>a</p>', '<p>a</p>'],
    ['comments', '<p>a<!-- b -->c</p>', '<p>ac</p>'],
    ['scripts', '<p>a</p><script>b</script><iframe src="/c">d</iframe><input>e', '<p>a</p>e'],
    ['nested unlisted elements', '<table><caption>t</caption><tr><td>x<input>y</td></tr></table><p>z</p>', '<p>z</p>'],
    ['drawings inside an icon', '<svg class="icon"><path d="M0"/></svg>', '<svg class="icon"></svg>'],
    [
      'all attributes of a rule',
      '<hr class="a"><blockquote class="a">b</blockquote>',
      '<hr><blockquote>b</blockquote>',
    ],
    ['script addresses', '<a href="java\tscript:alert(1)">a</a>', '<a href>a</a>'],
    ['other styles', '<p style="color:red;font-size:9px;position:absolute">a</p>', '<p style="color:red;">a</p>'],
  ])('removes %s', (_, html, expected) => expect(postHtmlFilter.process(html)).toBe(expected));

  // Only the value is looked for, so spacing in the style is free.
  it.each(['fixed', 'relative'])('keeps the position %s', (position) => {
    expect(postHtmlFilter.process(`<p style="position:${position}">a</p>`)).toContain(position);
  });
});
