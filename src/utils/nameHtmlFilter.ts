import { FilterXSS } from 'xss';

/** Names from the search may mark what was found; nothing else of their markup counts. */
export const nameHtmlFilter = new FilterXSS({
  whiteList: { em: [], b: [], strong: [], i: [], mark: [], span: [] },
  stripIgnoreTag: true,
  stripIgnoreTagBody: ['script', 'style'],
});
