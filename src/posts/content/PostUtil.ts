/*
 * Makes the HTML that is stored for a post and reads from a document its brief and its references.
 * There are two ways to the HTML: getHtml works on a copy of the editor's element, getHtmlBackEnd
 * on the document itself. Both take out editor helpers, trim if asked, empty the embeds, drop
 * refused addresses and end in postHtmlFilter. Trimming has to come before emptying, because a
 * plain block around an embed may count as filled only through the embed's text.
 */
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

/**
 * Charts and user data only. Attachments are left out because their inner icon and name must
 * survive emptyEmbeds; initContent looks for them later.
 */
const EMBEDS = [chart, userData].map(({ className }) => `.${className}`).join();
/**
 * Bare names without a dot, as they are compared with class attributes and not used as selectors.
 */
const KEPT_BLOCKS = [stock, user, tag, userData, chart].map(({ className }) => className);

function removeAll(root: ParentNode, selector: string): void {
  // querySelectorAll returns a fixed list, so removing elements during the loop skips none.
  for (const element of root.querySelectorAll(selector)) element.remove();
}

function emptyEmbeds(root: ParentNode): void {
  // The element and its attributes stay, and they hold the ids that extractReferences reads.
  for (const embed of root.querySelectorAll(EMBEDS)) embed.replaceChildren();
}

/** Removes empty blocks at both ends, but never the last one. The list follows what is removed. */
function trimBlocks<T extends ChildNode>(blocks: ArrayLike<T>, isKept: (block: T) => boolean): void {
  // A copy to walk over, while blocks itself is live and shrinks with each removal.
  const all = Array.from(blocks);
  const isEmpty = (block: T) => PostUtil._isNodeEmpty(block);
  // The right-hand run is reversed to work inwards from the end. If all blocks are empty, both
  // runs hold all of them: of three empty paragraphs the first two go, then the length is 1 and
  // the third stays. A kept block doesn't end a run, so empty ones behind it are removed too.
  for (const block of [...takeWhile(all, isEmpty), ...takeRightWhile(all, isEmpty).reverse()]) {
    if (blocks.length === 1) return;
    if (!isKept(block)) block.remove();
  }
}

/** The elements of a kind whose address the rules refuse. */
function findInvalid(root: ParentNode, tagName: string, attribute: string, rules?: AddressRules): Element[] {
  // Without rules nothing is checked and the addresses stay as they are.
  if (!rules) return [];
  return [...root.querySelectorAll(tagName)].filter((element) => {
    const address = element.getAttribute(attribute);
    // A missing or empty address is not reported, as there is nothing to take away.
    return address && validateUrl(address, rules) !== true;
  });
}

/** Writes, cuts and reads the bodies of posts. */
export const PostUtil = {
  /** The body that is stored for what the editor shows; the editor's own elements stay as they are. */
  getHtml(root: Element, isTrimmed: boolean, linkRules?: AddressRules, imageRules?: AddressRules): string {
    // The changes below must not reach the live editor, so they are made on a deep copy.
    const copy = root.cloneNode(true) as Element;
    removeAll(copy, `${SEPARATOR_IMAGES}, ${TRAILING_BREAKS}`);
    for (const element of copy.querySelectorAll(`.${SELECTED_NODE_CLASS}`)) {
      element.classList.remove(SELECTED_NODE_CLASS);
      // Keeps an empty class attribute out of the stored HTML.
      if (!element.className) element.removeAttribute('class');
    }
    if (isTrimmed) PostUtil._trimContent(copy);
    emptyEmbeds(copy);
    PostUtil.resetInvalidSource('A', copy, 'href', linkRules);
    PostUtil.resetInvalidSource('IMG', copy, 'src', imageRules);
    return postHtmlFilter.process(copy.innerHTML);
  },

  /** The same for a whole document, which it changes. */
  getHtmlBackEnd(document: Document, isTrimmed: boolean, linkRules?: AddressRules, imageRules?: AddressRules): string {
    removeAll(document, SEPARATOR_IMAGES);
    if (isTrimmed) PostUtil._trimContentBackEnd(document);
    emptyEmbeds(document);
    PostUtil.resetInvalidSourceBackEnd(document, 'A', 'href', linkRules);
    PostUtil.resetInvalidSourceBackEnd(document, 'IMG', 'src', imageRules);
    return postHtmlFilter.process(document.body.innerHTML);
  },

  _isNodeEmpty(node: ChildNode): boolean {
    // A picture has no text, so it has to be looked for before the text decides.
    if (node instanceof Element && (node.tagName === 'IMG' || node.querySelector('img'))) return false;
    return !node.textContent?.trim();
  },

  // Goes over childNodes, so loose text between elements counts as a block and goes when blank.
  // Names are matched as parts of the whole class attribute.
  _trimContent: (root: Element): void =>
    trimBlocks(root.childNodes, (node) => {
      const names = node instanceof Element ? node.getAttribute('class') : undefined;
      return KEPT_BLOCKS.some((name) => names?.includes(name));
    }),

  // Goes over elements only: loose text in the body is neither removed nor counted as the last
  // block.
  _trimContentBackEnd: ({ body }: Document): void =>
    trimBlocks(body.children, ({ classList }) => KEPT_BLOCKS.some((name) => classList.contains(name))),

  /** Takes away the addresses below a node that the rules refuse. */
  resetInvalidSource(tagName: 'A' | 'IMG', node: ParentNode, attribute: string, rules?: AddressRules): void {
    for (const element of findInvalid(node, tagName, attribute, rules)) element.removeAttribute(attribute);
  },

  /** In a document they only become empty. */
  resetInvalidSourceBackEnd(document: Document, tagName: 'A' | 'IMG', attribute: string, rules?: AddressRules): void {
    for (const element of findInvalid(document, tagName, attribute, rules)) element.setAttribute(attribute, '');
  },

  validateUrl,
  getTextAndBrief,

  // With true it gives the whole text. A number counts top-level elements, one line each, and
  // BRIEF_LINES caps it: a limit of 2 gives at most two lines.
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
