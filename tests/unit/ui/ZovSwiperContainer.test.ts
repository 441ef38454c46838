/*
 * Checks which slides ZovSwiperContainer keeps in the document, how far it is shifted to show the
 * active one, and which changes it reports. Animations end at once through a stub that also counts
 * them.
 */
import { mount } from '@vue/test-utils';
import { beforeEach, expect, it, vi } from 'vitest';
import { h } from 'vue';

import ZovSwiperContainer from '@/ui/ZovSwiperContainer.vue';
import ZovSwiperSlide from '@/ui/ZovSwiperSlide.vue';

const animate = vi.fn(() => ({ finished: Promise.resolve(), finish: vi.fn() }));

beforeEach(() => {
  animate.mockClear();
  HTMLElement.prototype.animate = animate as never;
});

function open(count: number, initialIndex = 0) {
  const wrapper = mount(ZovSwiperContainer, {
    props: { initialIndex },
    slots: { default: () => Array.from({ length: count }, (_, index) => h(ZovSwiperSlide, () => String(index))) },
  });
  const element = wrapper.vm.getElement() as HTMLElement;
  // Reads the state afresh at each call. The offset is the first whole number in the transform, so
  // -33.33 gives -33.
  const getState = () => ({
    slides: [...element.children].map((slide) => slide.textContent).join(''),
    active: element.querySelector('.slide-active')?.textContent,
    offset: parseInt(/-?\d+/.exec(element.style.transform)?.[0] ?? '', 10),
  });
  return { wrapper, getState };
}

// Only the active slide and its direct neighbours are present. The shift is a share of their
// number: the second of three stands at -33, the second of two at -50. An index past the end opens
// the first slide.
it.each([
  [1, 0, '0', 0],
  [4, 0, '01', 0],
  [4, 1, '012', -33],
  [4, 3, '23', -50],
  [4, 9, '01', 0],
])('of %i slides with number %i active the document holds %s', (count, index, slides, offset) => {
  // closeTo accepts -0 as well, which a comparison with 0 would not.
  expect(open(count, index).getState()).toMatchObject({ slides, offset: offset || expect.closeTo(0) });
});

it('goes to any slide and tells it afterwards', async () => {
  const { wrapper, getState } = open(4);
  await wrapper.vm.slideTo(3);
  expect(getState()).toEqual({ slides: '23', active: '3', offset: -50 });
  // Both calls are made without waiting in between, and both are carried out: 2 and then 0 are
  // reported.
  await Promise.all([wrapper.vm.slidToPrevious(), wrapper.vm.slideTo(0)]);
  expect(getState()).toEqual({ slides: '01', active: '0', offset: expect.closeTo(0) });
  // The slide already shown and places outside the list cause neither an event nor an animation,
  // so the count stays at three.
  for (const index of [0, -1, 4]) await wrapper.vm.slideTo(index);
  expect(wrapper.emitted('slide-index-change')).toEqual([[3], [2], [0]]);
  expect(animate).toHaveBeenCalledTimes(3);
});
