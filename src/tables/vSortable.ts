import type { ObjectDirective } from 'vue';

import './vSortable.css';

export interface SortableValue {
  /** The sort name of the column. */
  name: string;
  /** The table's current sort. */
  sortName?: string;
  sortOrder?: string;
  /** The side of the arrows; by default they follow the content. */
  placement?: 'head';
}

function createArrows(placement: SortableValue['placement']): HTMLElement {
  const block = document.createElement('span');
  block.className = placement === 'head' ? 'arrow-cta is-head' : 'arrow-cta';
  for (const direction of ['up', 'down']) {
    const arrow = document.createElement('i');
    arrow.className = `arrow ${direction}`;
    block.append(arrow);
  }
  return block;
}

/** A new header text takes the arrows with it. */
function mark(element: HTMLElement, { name, sortName, sortOrder, placement }: SortableValue): void {
  if (!element.querySelector('.arrow-cta')) {
    element[placement === 'head' ? 'prepend' : 'append'](createArrows(placement));
  }
  element.classList.add('v-zov-sortable');
  element.classList.toggle('active', name === sortName);
  element.classList.toggle('desc', sortOrder === 'desc');
}

/** Marks a header cell that sorts its table; the table itself binds the tap. */
export const vSortable: ObjectDirective<HTMLElement, SortableValue> = {
  mounted: (element, { value }) => mark(element, value),
  updated: (element, { value }) => mark(element, value),
  beforeUnmount: (element) => element.querySelector('.arrow-cta')?.remove(),
};
