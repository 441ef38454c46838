/*
 * Flattens a post's HTML into inline tags and line breaks, and cuts its beginning during the same
 * walk. Starting at the parsed root, add sends text to addText and elements to addElement, which
 * calls add for the children. They share the growing text, the character count, the lines left and
 * the stack of open elements. The brief is fixed once, at the first text that doesn't fit, while
 * the full text grows to the end.
 */
import { USER_POST_CONSTANTS } from '@/constants';
import { escapeHtml } from '@/i18n/escapeHtml';
import type { SafeHtml } from '@/i18n/SafeHtml';

import { parseInert } from './parseInert';
import { POST_REFERENCE_CONFIG } from './POST_REFERENCE_CONFIG';

interface BriefOptions {
  charLimit?: number;
  lineLimit?: number;
  remainImages?: boolean;
}

/**
 * Tags in neither list lose their markup, but the text inside them is kept.
 */
const INLINE_TAGS = ['A', 'STRONG', 'EM', 'SPAN'];
const LINE_TAGS = ['P', 'H1', 'H2', 'H3', 'DIV'];
/** Their texts stand in the brief whole or not at all. */
const WHOLE_PARTS = (['stock', 'user', 'tag', 'attachment'] as const)
  .map((type) => `.${POST_REFERENCE_CONFIG[type].className}`)
  .join();
const BRIEF_IMAGE_CLASSES = ['d-block', 'minified-img', 'm-2'];
const LINE_BREAK = '<br>';

const trimLineBreaks = (html: string): string => html.replace(/(<br>)+$/, '');

/**
 * Looks at the text's parent and two levels above it, so a mention is recognised only if its text
 * lies no deeper than that.
 */
function isInWholePart(text: Text): boolean {
  let element = text.parentElement;
  for (let level = 0; element && level < 3; level++, element = element.parentElement) {
    if (element.matches(WHOLE_PARTS)) return true;
  }
  return false;
}

/**
 * The DOM hands out attribute values decoded, so they must be escaped again.
 */
function openTag(element: Element): string {
  const attributes = [...element.attributes].map(({ name, value }) => ` ${name}="${escapeHtml(value)}"`);
  return `<${element.localName}${attributes.join('')}>`;
}

/** A body in a light form, and its beginning: a number of characters or lines that never cuts a mention in two. */
export function getTextAndBrief(
  html: SafeHtml,
  {
    charLimit = USER_POST_CONSTANTS.BRIEF_LENGTH,
    lineLimit = USER_POST_CONSTANTS.BRIEF_LINES,
    remainImages = true,
  }: BriefOptions = {},
): { textHtml: SafeHtml; briefHtml: SafeHtml } {
  const inlineTags = remainImages ? [...INLINE_TAGS, 'IMG'] : INLINE_TAGS;
  // The ancestors of the node being visited, outermost first.
  const open: Element[] = [];
  let text = '';
  let count = 0;
  let linesLeft = lineLimit;
  let brief: string | undefined;

  const endLine = (html: string): string => (html.endsWith(LINE_BREAK) ? html : html + LINE_BREAK);

  /** What is open where the text is cut must be closed. */
  function closeOpen(html: string): string {
    // Innermost first: a cut after 'ab' inside a STRONG in a P gives 'ab</strong><br>', and the
    // final break is trimmed at the end.
    return [...open].reverse().reduce((result, element) => {
      if (inlineTags.includes(element.tagName)) return `${result}</${element.localName}>`;
      return LINE_TAGS.includes(element.tagName) ? endLine(result) : result;
    }, html);
  }

  function addText(node: Text): void {
    const words = node.data.trim();
    const room = charLimit - count;
    count += words.length;
    // With a limit of 10, 'Hello' leaves room for 5, so a following 'world!' is cut to 'world'.
    // Inside a mention all 6 characters stay, and the brief may exceed the limit.
    if (brief === undefined && words && (words.length > room || linesLeft <= 0)) {
      const kept = isInWholePart(node) ? words : words.slice(0, Math.max(room, 0));
      brief = closeOpen(text + escapeHtml(kept));
    }
    text += escapeHtml(words);
  }

  function addElement(element: Element): void {
    const isInline = inlineTags.includes(element.tagName);
    if (isInline) text += openTag(element);
    open.push(element);
    element.childNodes.forEach(add);
    open.pop();
    if (isInline && element.tagName !== 'IMG') text += `</${element.localName}>`;
    // Nested blocks end one line, not two: a P in a DIV has already written the break when the DIV
    // closes.
    if (!LINE_TAGS.includes(element.tagName) || text.endsWith(LINE_BREAK)) return;
    text += LINE_BREAK;
    linesLeft--;
  }

  function add(node: Node): void {
    if (node instanceof Text) addText(node);
    else if (node instanceof Element) addElement(node);
  }

  const root = parseInert(html);
  // Must come before the walk, because openTag copies the attributes as it finds them.
  for (const image of root.querySelectorAll('img')) image.classList.add(...BRIEF_IMAGE_CLASSES);
  root.childNodes.forEach(add);

  const textHtml = trimLineBreaks(text) as SafeHtml;
  // Where nothing was cut, both results are the same text, without dots.
  return { textHtml, briefHtml: brief ? (`${trimLineBreaks(brief)}...` as SafeHtml) : textHtml };
}
