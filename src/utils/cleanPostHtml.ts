/*
 * Filters stored markup as a string first, then parses the result and corrects classes, positions
 * and addresses element by element, before it is written back as HTML. The second pass works on
 * attributes as the parser read them.
 */
import type { SafeHtml } from '@/i18n/SafeHtml';

import { postHtmlFilter } from './postHtmlFilter';
import { isInAppPath, isWebAddress, keepKnownClasses } from './safeHtml';

function checkAddress(element: Element, name: string, isAllowed: (address: string) => boolean): void {
  const address = element.getAttribute(name);
  if (address !== null && !isAllowed(address)) element.removeAttribute(name);
}

function checkClasses(element: Element): void {
  const names = element.getAttribute('class');
  if (names === null) return;
  const known = keepKnownClasses(names);
  if (known === names) return;
  if (known) element.setAttribute('class', known);
  else element.removeAttribute('class');
}

function checkStyle({ style }: HTMLElement): void {
  if (style?.position) style.removeProperty('position');
}

/** What anybody stored as a post, fit to be shown: in an inert document nothing loads and no handler runs. */
export function cleanPostHtml(html: string | undefined): SafeHtml {
  const { body } = new DOMParser().parseFromString(postHtmlFilter.process(html ?? ''), 'text/html');
  // querySelectorAll returns a fixed list, so emptying an svg does not disturb the loop. Links may
  // lead into the app or to web addresses, while src and url must be web addresses; a refused
  // attribute is removed and its element stays.
  for (const element of body.querySelectorAll<HTMLElement>('*')) {
    checkClasses(element);
    checkStyle(element);
    if (element.localName === 'a') {
      element.removeAttribute('id');
      checkAddress(element, 'href', (address) => isInAppPath(address) || isWebAddress(address));
    } else if (element.localName === 'svg') {
      element.replaceChildren();
    } else {
      checkAddress(element, 'src', isWebAddress);
      checkAddress(element, 'url', isWebAddress);
    }
  }
  return body.innerHTML as SafeHtml;
}
