import { escapeAttrValue, FilterXSS, friendlyAttrValue } from 'xss';

import type { SafeHtml } from '@/i18n/SafeHtml';

import { isInAppPath, isWebAddress, keepKnownClasses } from './safeHtml';

const ATTRIBUTE_CHECKS: Record<string, (value: string) => string> = {
  href: (value) => (isWebAddress(value) || isInAppPath(value) ? value : ''),
  class: keepKnownClasses,
};

const filter = new FilterXSS({
  whiteList: { a: ['href', 'title', 'target'], br: [], span: ['class'] },
  safeAttrValue: (_, name, value) => {
    const text = friendlyAttrValue(value);
    return escapeAttrValue(ATTRIBUTE_CHECKS[name]?.(text) ?? text);
  },
});

/** The server's plain texts as markup: links and the text of hidden content live on, all other tags are words. */
export const formatPlainTextContent = (text: string | undefined): SafeHtml =>
  filter.process(text ?? '').replace(/\n|&#10;/g, '<br/>') as SafeHtml;
