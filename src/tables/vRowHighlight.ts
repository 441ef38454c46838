import type { ObjectDirective } from 'vue';

interface HighlightElement extends HTMLElement {
  __zov_row_touches?: TouchEvent[];
}

const HIGHLIGHT = 'highlight';

function onTouch(this: HighlightElement, event: TouchEvent): void {
  const table = this.querySelector('table');
  if (event.type === 'touchstart' && !table) throw new Error('this directive must use to table');
  const touches = (this.__zov_row_touches ??= []);
  touches.push(event);
  if (event.type !== 'touchend') return;
  this.__zov_row_touches = [];
  if (!touches.some(({ type }) => type === 'touchmove')) toggleRow(this, event.target as Element);
}

function toggleRow(element: HTMLElement, target: Element): void {
  const row = target.closest('tr');
  // Pinned cells hold links and cells of the head sort: neither marks a row.
  if (!row || row.querySelector('th') || target.closest('[fixed-columns-left]')) return;
  const current = element.querySelector(`tr.${HIGHLIGHT}`);
  current?.classList.remove(HIGHLIGHT);
  if (current !== row) row.classList.add(HIGHLIGHT);
}

const EVENTS = ['touchstart', 'touchmove', 'touchend'] as const;

/** A tap marks a row of the table inside the element, a second tap clears it. */
export const vRowHighlight: ObjectDirective<HighlightElement> = {
  mounted: (element) => EVENTS.forEach((name) => element.addEventListener(name, onTouch, { passive: true })),
  unmounted: (element) => EVENTS.forEach((name) => element.removeEventListener(name, onTouch)),
};
