/*
 * Performs whole pulls on a mounted PullRefresh and checks how far the page moves, when a refresh
 * is asked for, and how the loading flag shows. The helper runs a touch from start to end and
 * reports the offset during the move together with the number of refresh events.
 */
import { mount } from '@vue/test-utils';
import { expect, it, vi } from 'vitest';
import { nextTick } from 'vue';

import PullRefresh from '@/ui/PullRefresh.vue';

async function pull(distance: number, { sideways = 0, scrollTop = 0 } = {}) {
  const scrollParent = document.createElement('div');
  scrollParent.scrollTo = vi.fn() as never;
  scrollParent.scrollTop = scrollTop;
  const wrapper = mount(PullRefresh, { props: { scrollParent }, global: { stubs: { IonSpinner: true } } });
  const track = wrapper.get('.track');
  const touch = (clientX: number, clientY: number) => ({ touches: [{ clientX, clientY }] });
  await track.trigger('touchstart', touch(100, 100));
  await track.trigger('touchmove', touch(100 + sideways, 100 + distance));
  // Read before the finger is lifted, as the release may change the offset.
  const moved = (track.element as HTMLElement).style.transform;
  await track.trigger('touchend');
  await nextTick();
  return { wrapper, moved, refreshed: wrapper.emitted('refresh')?.length ?? 0 };
}

// The page follows the finger up to 50 px, which is also where a refresh begins, and lags behind
// beyond that: 80 px give 50 + 30 / 2 = 65.
it.each([
  [49, 'translateY(49px)', 0],
  [50, 'translateY(50px)', 1],
  [80, 'translateY(65px)', 1],
  [150, 'translateY(88px)', 1],
])('a pull of %i pixels moves the page by %s', async (distance, moved, refreshed) => {
  expect(await pull(distance)).toMatchObject({ moved, refreshed });
});

it('ignores sideways movements and a page that is scrolled down', async () => {
  // The finger goes 90 px sideways and 80 px down, so the pull isn't taken as vertical.
  expect(await pull(80, { sideways: 90 })).toMatchObject({ moved: '', refreshed: 0 });
  expect(await pull(80, { scrollTop: 10 })).toMatchObject({ moved: '', refreshed: 0 });
});

it('shows its loading look until the flag is cleared, also when it was set from outside', async () => {
  const { wrapper } = await pull(0);
  const getOffset = () => (wrapper.get('.track').element as HTMLElement).style.transform;
  await wrapper.setProps({ modelValue: true });
  // Setting the flag from outside moves the page by the same 50 px but emits no refresh.
  expect([getOffset(), wrapper.emitted('refresh')]).toEqual(['translateY(50px)', undefined]);
  await wrapper.setProps({ modelValue: false });
  expect(getOffset()).toBe('');
});
