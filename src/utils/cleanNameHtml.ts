import { FilterXSS } from 'xss';

import type { SafeHtml } from '@/i18n/SafeHtml';

const filter = new FilterXSS({
  whiteList: { em: [], b: [], strong: [], i: [], mark: [], span: [] },
  stripIgnoreTag: true,
  stripIgnoreTagBody: ['script', 'style'],
});

/** Names from the search may mark what was found; nothing else of their markup counts. */
export const cleanNameHtml = (name = ''): SafeHtml => filter.process(name) as SafeHtml;
