/*
 * Drives TablePinned with made-up touch events to find out which moves it keeps for scrolling
 * itself and which it lets through to the element around it, as a swipe that goes on past the edge
 * should reach.
 */
import { mount } from '@vue/test-utils';
import { expect, it, vi } from 'vitest';
import { h } from 'vue';

import TablePinned from '@/tables/TablePinned.vue';

/** Moves a finger over a table that lies at `scrollLeft`; answers the places that reached the element around it. */
function swipe(scrollLeft: number, places: number[]): number[] {
  const onMove = vi.fn();
  const wrapper = mount(
    {
      render: () =>
        h(
          'div',
          { onTouchmove: onMove },
          h(TablePinned, () => h('table', { class: 'table' })),
        ),
    },
    { attachTo: document.body },
  );
  const table = wrapper.find('.zov-table-pinned');
  // The right edge is met at 900 − 300 = 600.
  const sizes = { scrollLeft, scrollWidth: 900, clientWidth: 300 };
  for (const [name, value] of Object.entries(sizes)) {
    // scrollWidth and clientWidth have no setter, so they are defined on the element itself.
    Object.defineProperty(wrapper.find('.table-container').element, name, { value });
  }
  places.forEach((clientX, index) => {
    // The first place starts the touch and the others move it; without bubbling none could reach
    // the outer element.
    const event = new Event(index ? 'touchmove' : 'touchstart', { bubbles: true });
    table.element.dispatchEvent(Object.assign(event, { touches: [{ clientX }] }));
  });
  return onMove.mock.calls.map(([event]) => event.touches[0].clientX);
}

// The 30 px count from the first move at the edge, not from the start: after 20, the place 50 is
// exactly 30 away and is kept, while 51 is handed on.
it.each([
  ['keeps a swipe in its middle', 300, [200, 150, 50], []],
  ['hands a swipe on, 30 px after it met the left edge', 0, [10, 20, 50, 51, 90], [51, 90]],
  ['hands a swipe on at the right edge', 600, [200, 190, 150], [150]],
  ['keeps a swipe away from the edge it lies at', 0, [200, 150, 50], []],
])('a table %s', (_, scrollLeft, places, handedOn) => expect(swipe(scrollLeft, places)).toEqual(handedOn));
