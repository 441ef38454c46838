import { mount } from '@vue/test-utils';
import { expect, it, vi } from 'vitest';
import { nextTick, shallowRef } from 'vue';

import PagesSwiper from '@/pages/PagesSwiper.vue';
import { mobileRouteMap } from '@/router/mobileRouteMap';

const address = vi.hoisted(() => ({ getTab: vi.fn(), hasTabsIn: () => false }));
vi.mock('@/pages/usePageStack', () => ({
  usePageStack: () => ({ controller: { set: vi.fn(), activate: vi.fn(), remove: vi.fn() }, address }),
}));

it('of two quick steps back to other tabs the last one counts; a tap isn’t undone when the tab before is noted', async () => {
  mobileRouteMap.initViewRoutes([
    { name: 'analytics', children: ['company', 'fund', 'macro'].map((name) => ({ name })) },
  ]);
  const tab = shallowRef('company');
  address.getTab.mockImplementation(() => tab.value);
  const slideTo = vi.fn();
  const activeIndex = shallowRef(0);
  const ZovSwiperContainer = {
    emits: ['slide-index-change'],
    setup: (_: object, { expose }: { expose: (exposed: object) => void }) => {
      expose({ activeIndex, slideTo, getElement: () => undefined });
      return () => undefined;
    },
  };
  const page = mount(PagesSwiper, {
    props: { componentName: 'analytics', allowTouchMove: false },
    global: { stubs: { ZovSwiperContainer } },
  });
  const nameInAddress = async (name: string) => {
    tab.value = name;
    await nextTick();
  };
  const arrive = (index: number) => {
    activeIndex.value = index;
    page.getComponent(ZovSwiperContainer).vm.$emit('slide-index-change', index);
  };
  await nameInAddress('fund');
  await nameInAddress('company');
  expect(slideTo.mock.calls).toEqual([[1], [0]]);
  arrive(1);
  arrive(0);

  const [, fund, macro] = page.findAll('button');
  await fund?.trigger('click');
  arrive(1);
  await macro?.trigger('click');
  await nameInAddress('fund');
  expect(slideTo.mock.calls).toEqual([[1], [0], [1], [2]]);
});
