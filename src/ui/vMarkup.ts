import type { ObjectDirective } from 'vue';

import type { SafeHtml } from '@/i18n/SafeHtml';

/** The one way in which markup of foreign origin reaches the page. */
export function writeMarkup(element: Element, html: SafeHtml): void {
  element.innerHTML = html;
}

/**
 * Fills an element with cleaned markup. What was changed in it stays until the markup itself changes. It is written while
 * the component is drawn, so watchers that run after that find the new one.
 */
export const vMarkup: ObjectDirective<Element, SafeHtml> = {
  created: (element, { value }) => writeMarkup(element, value),
  beforeUpdate: (element, { value, oldValue }) => {
    if (value !== oldValue) writeMarkup(element, value);
  },
};
