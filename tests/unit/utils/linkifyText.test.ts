/*
 * Checks that addresses become links, both in existing markup and in plain text typed by a user.
 * Markup keeps its tags, and an address already inside a link isn't wrapped again.
 */
import { expect, it } from 'vitest';

import { linkifyText, plainTextToHtml } from '@/utils/linkifyText';

const link = (href: string, text = href) => `<a href="${href}" target="_blank" rel="noopener noreferrer">${text}</a>`;

it.each([
  ['no address & <b>bold</b>', 'no address & <b>bold</b>'],
  ['see <b>https://a.example/x?a=1&amp;b=2</b>.', `see <b>${link('https://a.example/x?a=1&amp;b=2')}</b>.`],
  ['<a href="https://a.example">https://a.example</a>', '<a href="https://a.example">https://a.example</a>'],
])('links the addresses of markup: %s', (html, expected) => {
  expect(linkifyText(html)).toBe(expected);
});

it('shows what a user typed as text', () => {
  // The text is escaped, so the tag shows as characters, and the line break becomes an element.
  expect(plainTextToHtml('"https://a.example/x"\n<img src=x onerror=alert(1)>')).toBe(
    `"${link('https://a.example/x')}"<br>&lt;img src=x onerror=alert(1)&gt;`,
  );
  expect(plainTextToHtml('javascript:alert(1)')).toBe('javascript:alert(1)');
});
