/*
 * Checks which markup cleanServerHtml lets through. Unlisted tags lose their markup but keep their
 * text, whereas scripts and styles vanish with their content. Links keep an address only in some
 * forms, and outside ones open in a new tab.
 */
import { expect, it } from 'vitest';

import { cleanServerHtml } from '@/utils/cleanServerHtml';

it.each([
  [
    '<p class="lead text-danger" style="color: red">up <b>3%</b><br></p>',
    '<p class="text-danger">up <b>3%</b><br></p>',
  ],
  ['<table><tr><td onclick="x()">kept</td></tr></table>', 'kept'],
  ['a<script>alert(1)</script><style>b{}</style>c', 'ac'],
  [
    '<a href="/profile/group" group-id="7" show-apply>join</a>',
    '<a href="/profile/group" group-id="7" show-apply="">join</a>',
  ],
  [
    '<a href="https://a.example/?q=1" target="_top">a</a>',
    '<a href="https://a.example/?q=1" target="_blank" rel="noopener noreferrer">a</a>',
  ],
  [
    '<a href="javascript:alert(1)">a</a><a href="//b.example">b</a><a href="/&#92;c.example">c</a>',
    '<a>a</a><a>b</a><a>c</a>',
  ],
  ['<a group-id="&quot; onclick=&quot;x()">a</a>', '<a group-id="&quot; onclick=&quot;x()">a</a>'],
])('leaves of %s only what the server may say', (html, safe) => {
  const element = document.createElement('div');
  element.innerHTML = cleanServerHtml(html);
  // The expected markup also passes through an element, so differences in how the browser writes
  // it out don't matter.
  const expected = document.createElement('div');
  expected.innerHTML = safe;
  expect(element.innerHTML).toBe(expected.innerHTML);
});
