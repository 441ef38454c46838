import { faAngleDown, faAngleUp } from '@fortawesome/free-solid-svg-icons';
import type { ComponentPublicInstance } from 'vue';

import type { SafeHtml } from '@/i18n/SafeHtml';
import { $t } from '@/i18n/translate';
import { createIcon } from '@/ui/createIcon';
import type { PageHeader } from '@/ui/injectionKeys';
import { writeMarkup } from '@/ui/vMarkup';
import { preventEvent } from '@/utils/preventEvent';

import '../postTexts';

import { getTextAndBrief } from './getTextAndBrief';

export interface FoldContext {
  /** The whole text, cleaned and not yet live. */
  content: SafeHtml;
  /** The page's scrolling content component and its header, where there are such. */
  scrollParent?: ComponentPublicInstance | null;
  refHeader?: PageHeader | null;
  initContent?: () => unknown;
}

const CONTROL = 'zov-brief-content-btn';
const REPLY = '.reply-comments';
const MAX_SCREEN_PART = 0.48;
const SCROLL_MS = 300;

/** Whether a post is so high that a list folds it; the answered comment that it quotes counts as one line. */
export function isPostContentTooHigh(element: HTMLElement): boolean {
  const quoted = element.querySelector<HTMLElement>(REPLY)?.offsetHeight ?? 0;
  const line = quoted && Number.parseInt(getComputedStyle(element).lineHeight, 10);
  return (element.offsetHeight - quoted + line) / window.innerHeight >= MAX_SCREEN_PART;
}

function createControl(text: string, icon: SVGElement, act: () => void): HTMLElement {
  const control = document.createElement('small');
  control.className = `${CONTROL} text-primary text-nowrap ms-1`;
  control.setAttribute('role', 'button');
  control.append(`${text} `, icon);
  control.addEventListener('click', (event) => {
    preventEvent(event, true);
    act();
  });
  return control;
}

/** The quoted reply belongs to the page: it is taken out, and put back after the control. */
function rewrite(element: HTMLElement, html: SafeHtml, { initContent }: FoldContext, control: HTMLElement): void {
  const reply = element.querySelector(REPLY);
  reply?.remove();
  writeMarkup(element, html);
  initContent?.();
  element.append(control, ...(reply ? [reply] : []));
}

/** To just below what stays at the top: the header, and the tabs for which the post's own style leaves room. */
async function scrollToPost(element: HTMLElement, { scrollParent, refHeader }: FoldContext): Promise<void> {
  const content = scrollParent?.$el as HTMLIonContentElement | undefined;
  const post = element.closest('.post-item');
  if (!content || !post) return;
  const { scrollTop } = await content.getScrollElement();
  const header = refHeader?.getHeight?.() ?? (refHeader?.$el as HTMLElement | undefined)?.offsetHeight ?? 0;
  const covered =
    Math.max(header, content.getBoundingClientRect().top) + Number.parseFloat(getComputedStyle(post).scrollMarginTop);
  await content.scrollToPoint(0, scrollTop + post.getBoundingClientRect().top - covered, SCROLL_MS);
}

/** Shows the beginning of a post with a control for the rest. */
export function collapsePostBrief(element: HTMLElement, context: FoldContext, scrollIntoView = false): void {
  const expand = createControl($t('expand'), createIcon(faAngleDown), () => expandPostBrief(element, context));
  rewrite(element, getTextAndBrief(context.content).briefHtml, context, expand);
  if (scrollIntoView) void scrollToPost(element, context);
}

export function expandPostBrief(element: HTMLElement, context: FoldContext): void {
  const collapse = createControl($t('collapse'), createIcon(faAngleUp), () =>
    collapsePostBrief(element, context, true),
  );
  rewrite(element, context.content, context, collapse);
}
