import { takeRightWhile, takeWhile } from 'es-toolkit';

import { USER_POST_CONSTANTS } from '@/constants';
import { postHtmlFilter } from '@/utils/postHtmlFilter';

import {
  getChartMakerTemplateIds,
  getImageIds,
  getLinks,
  getPostTags,
  getStockMentions,
  getUserDataIds,
  getUserMentions,
} from './extractReferences';
import { getTextAndBrief } from './getTextAndBrief';
import { POST_REFERENCE_CONFIG } from './POST_REFERENCE_CONFIG';
import type { AddressRules } from './validateUrl';
import { validateUrl } from './validateUrl';

const { BRIEF_LENGTH, BRIEF_LINES, MAX_STOCK_MENTIONS, MAX_USER_MENTIONS, MAX_POST_TAGS } = USER_POST_CONSTANTS;
const { stock, user, tag, user_data: userData, metrics_compare: chart } = POST_REFERENCE_CONFIG;

/** What the editor's toolkit adds to its element tree. */
const SEPARATOR_IMAGES = 'img.ProseMirror-separator';
const TRAILING_BREAKS = 'br.ProseMirror-trailingBreak';
const SELECTED_NODE_CLASS = 'ProseMirror-selectednode';

const EMBEDS = [chart, userData].map(({ className }) => `.${className}`).join();
const KEPT_BLOCKS = [stock, user, tag, userData, chart].map(({ className }) => className);

const isKept = (node: ChildNode): boolean =>
  node instanceof Element && KEPT_BLOCKS.some((name) => node.className.includes(name));

function isNodeEmpty(node: ChildNode): boolean {
  if (node instanceof Element && (node.tagName === 'IMG' || node.querySelector('img'))) return false;
  return !node.textContent?.trim();
}

/** Removes empty blocks at both ends, but never an embed and never the last block. */
function trimContent(root: Element): void {
  const nodes = [...root.childNodes];
  for (const node of [...takeWhile(nodes, isNodeEmpty), ...takeRightWhile(nodes, isNodeEmpty).reverse()]) {
    if (root.childNodes.length === 1) return;
    if (!isKept(node)) node.remove();
  }
}

function resetInvalidSource(tagName: 'A' | 'IMG', root: Element, attribute: string, rules?: AddressRules): void {
  if (!rules) return;
  for (const element of root.querySelectorAll(tagName)) {
    const address = element.getAttribute(attribute);
    if (address && validateUrl(address, rules) !== true) element.removeAttribute(attribute);
  }
}

function prepare(root: Element, isTrimmed: boolean, linkRules?: AddressRules, imageRules?: AddressRules): string {
  for (const element of root.querySelectorAll(`${SEPARATOR_IMAGES}, ${TRAILING_BREAKS}`)) element.remove();
  for (const element of root.querySelectorAll(`.${SELECTED_NODE_CLASS}`)) {
    element.classList.remove(SELECTED_NODE_CLASS);
    if (!element.className) element.removeAttribute('class');
  }
  if (isTrimmed) trimContent(root);
  for (const embed of root.querySelectorAll(EMBEDS)) embed.replaceChildren();
  resetInvalidSource('A', root, 'href', linkRules);
  resetInvalidSource('IMG', root, 'src', imageRules);
  return postHtmlFilter.process(root.innerHTML);
}

/** Writes, cuts and reads the bodies of posts. */
export const PostUtil = {
  /** The body that is stored for what the editor shows; the editor's own elements stay as they are. */
  getHtml: (root: Element, isTrimmed: boolean, linkRules?: AddressRules, imageRules?: AddressRules): string =>
    prepare(root.cloneNode(true) as Element, isTrimmed, linkRules, imageRules),

  /** The same for a whole document, which it changes. */
  getHtmlBackEnd: (
    { body }: Document,
    isTrimmed: boolean,
    linkRules?: AddressRules,
    imageRules?: AddressRules,
  ): string => prepare(body, isTrimmed, linkRules, imageRules),

  validateUrl,
  getTextAndBrief,

  getBrief({ body }: Document, limit: number | true = BRIEF_LENGTH): string {
    if (limit === true) return body.textContent ?? '';
    const lines = [...body.children].slice(0, BRIEF_LINES).slice(0, limit);
    return lines.map(({ textContent }) => textContent).join('\n');
  },

  getImageCount: (root: ParentNode, suffix = ''): number => root.querySelectorAll(`img${suffix}`).length,

  getImageIds,
  getUserDataIds,
  getChartMakerTemplateIds,
  getLinks,
  getStockMentions,
  getUserMentions,
  getPostTags,

  /** The lists that a post keeps beside its body. */
  getPostMentions: (document: Document, briefLimit?: number | true) => ({
    brief: PostUtil.getBrief(document, briefLimit),
    stockIdMentions: getStockMentions(document).slice(0, MAX_STOCK_MENTIONS),
    userIdMentions: getUserMentions(document).slice(0, MAX_USER_MENTIONS),
    tags: getPostTags(document).slice(0, MAX_POST_TAGS),
    imageIds: getImageIds(document),
    links: getLinks(document),
    userDataIds: getUserDataIds(document),
    chartMakerTemplateIds: getChartMakerTemplateIds(document),
  }),
};
