import type { IWhiteList } from 'xss';
import { FilterXSS, safeAttrValue } from 'xss';

import type { SafeHtml } from '@/i18n/SafeHtml';

const PLAIN_TAGS = 'b strong i em u s del sub sup small mark p div br ul ol li'.split(' ');

const COLORS = new Set(
  'text-danger text-success text-primary text-warning text-info text-muted text-up text-down'.split(' '),
);

/** Web pages, and paths of the app; "//" and "/\" would lead to another host. */
const LINK = /^(?:https?:\/\/|\/(?![/\\]))/i;

const ATTRIBUTES: IWhiteList = {
  a: ['href', 'class', 'group-id', 'show-apply'],
  span: ['class'],
  ...Object.fromEntries(PLAIN_TAGS.map((tag) => [tag, ['class']])),
};

const filter = new FilterXSS({
  whiteList: ATTRIBUTES,
  stripIgnoreTag: true,
  stripIgnoreTagBody: ['script', 'style'],
  onTagAttr(tag, name, value, isListed) {
    if (!isListed) return '';
    const safeValue = safeAttrValue(tag, name, value, false as never);
    if (name === 'class') {
      const colors = safeValue.split(/\s+/).filter((color) => COLORS.has(color));
      return colors.length ? `class="${colors.join(' ')}"` : '';
    }
    if (name !== 'href') return `${name}="${safeValue}"`;
    if (!LINK.test(safeValue)) return '';
    const isOutside = !safeValue.startsWith('/');
    return `href="${safeValue}"${isOutside ? ' target="_blank" rel="noopener noreferrer"' : ''}`;
  },
});

/** Markup that the server composes: text with its colours, lists and links. Other elements leave their text behind. */
export const cleanServerHtml = (html: string | undefined): SafeHtml => filter.process(html ?? '') as SafeHtml;
