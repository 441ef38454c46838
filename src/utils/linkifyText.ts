import { find } from 'linkifyjs';

import { escapeHtml } from '@/i18n/escapeHtml';
import type { SafeHtml } from '@/i18n/SafeHtml';

function createLinks(text: string, target: string): (string | HTMLAnchorElement)[] {
  const parts: (string | HTMLAnchorElement)[] = [];
  let end = 0;
  for (const link of find(text, 'url')) {
    if (!/^https?:/i.test(link.href)) continue;
    const anchor = document.createElement('a');
    Object.assign(anchor, { href: link.href, target, rel: 'noopener noreferrer', textContent: link.value });
    parts.push(text.slice(end, link.start), anchor);
    end = link.end;
  }
  return end ? [...parts, text.slice(end)] : [];
}

/** Makes links of the web addresses in markup that is already safe to show. */
export function linkifyText(html: string, { target = '_blank' } = {}): string {
  const template = document.createElement('template');
  template.innerHTML = html;
  const walker = document.createTreeWalker(template.content, NodeFilter.SHOW_TEXT);
  const texts: Text[] = [];
  while (walker.nextNode()) texts.push(walker.currentNode as Text);

  let hasLinks = false;
  for (const node of texts) {
    const parts = node.parentElement?.closest('a') ? [] : createLinks(node.data, target);
    if (!parts.length) continue;
    node.replaceWith(...parts);
    hasLinks = true;
  }
  return hasLinks ? template.innerHTML : html;
}

/** What a user typed, as markup: nothing of it is markup itself, its lines break and its addresses are links. */
export const plainTextToHtml = (text: string, options?: { target?: string }): SafeHtml =>
  linkifyText(escapeHtml(text).replace(/\r?\n/g, '<br />'), options) as SafeHtml;
