import { FilterXSS } from 'xss';

import { OLD_STOCK_TOOLTIP_ATTRIBUTE, TOOLTIP_ATTRIBUTES } from './postReferenceNames';

const LOOK = ['style', 'class'];
const STOCK = ['stock-name', 'area-code', 'stock-type', 'stock-code', 'stock-exchange', 'ticker-id', 'source'];
const TOOLTIPS = [TOOLTIP_ATTRIBUTES.link, TOOLTIP_ATTRIBUTES.stock, OLD_STOCK_TOOLTIP_ATTRIBUTE];
const ATTACHMENT = ['file-id', 'url', 'mime-type', 'upload-type', 'file-name'];
const LOOK_ONLY = 'u i s sup sub svg p pre ol ul li strong em h1 h2 h3 h4 h5 h6 code'.split(' ');

const ATTRIBUTES: Record<string, string[]> = {
  a: ['style', 'id', 'class', 'href', 'target', 'rel', 's', ...STOCK, 'user-id', ...TOOLTIPS],
  img: [...LOOK, 'src', 'alt', 'image-id'],
  div: [...LOOK, 'zov-template-info', 'zov-user-data-id', ...ATTACHMENT],
  span: [...LOOK, 'data-name'],
  br: ['class'],
  hr: [],
  blockquote: [],
  ...Object.fromEntries(LOOK_ONLY.map((tag) => [tag, LOOK])),
};

const filter = new FilterXSS({
  whiteList: ATTRIBUTES,
  stripIgnoreTagBody: true,
  css: {
    whiteList: {
      color: true,
      'background-color': true,
      position: /^fixed|relative$/,
      width: true,
      height: true,
    },
  },
});

const LISTED = Object.keys(ATTRIBUTES).join();

/**
 * The string filter leaves text behind where unlisted elements are nested, so they are
 * taken out of the parsed document first.
 */
function removeUnlistedElements(html: string): string {
  const { body } = new DOMParser().parseFromString(html, 'text/html');
  for (const element of body.querySelectorAll(`:not(${LISTED})`)) element.remove();
  return body.innerHTML;
}

/** Leaves only what a post may hold; elements that aren't listed go with everything inside them. */
export const postHtmlFilter = {
  process: (html: string): string => filter.process(removeUnlistedElements(html)),
};
