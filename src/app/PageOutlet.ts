import { defineCustomElement } from '@ionic/core/components/ion-router-outlet.js';
import type { AnimationBuilder } from '@ionic/vue';
import { remove } from 'es-toolkit';
import { defineComponent, h, inject, nextTick, onMounted, provide, shallowReactive, shallowRef, watch } from 'vue';
import type { Component, InjectionKey, PropType, VNode } from 'vue';
import type { RouteRecordNormalized } from 'vue-router';
import { useRouter } from 'vue-router';

import { useWayBack } from '@/router/createPageRouter';
import type { Place } from '@/router/createWayBack';
import { isOtherTab } from '@/router/createWayBack';

/** A page that is built. */
interface Page {
  key: string;
  component: Component;
  props: object;
  element: HTMLElement;
}

interface View {
  page: Page;
  place: Place;
}

const DEPTH: InjectionKey<number> = Symbol('depth');

/** Tabs change at once. */
function getDirection(from: Place, to: Place): 'forward' | 'back' | undefined {
  if (isOtherTab(from, to)) return undefined;
  return to.position > from.position ? 'forward' : 'back';
}

/** Of which outlet a step back moves the page. */
const getDepth = (from: Place, to: Place): number => (from.pageKeys[0] === to.pageKeys[0] ? to.pageKeys.length - 1 : 0);

function hide({ element }: Page): void {
  element.classList.add('ion-page-hidden');
  element.setAttribute('aria-hidden', 'true');
  // After a step back the kit takes the page for one that goes.
  element.style.removeProperty('display');
}

/**
 * Shows the page of the address. It moves one page at a time, and then goes on to where the address leads by now. A page
 * stays built as long as a step back leads to it.
 */
export const PageOutlet = defineComponent({
  name: 'PageOutlet',
  props: { animation: Function as PropType<AnimationBuilder> },
  setup(props) {
    defineCustomElement();
    const router = useRouter();
    const wayBack = useWayBack();
    /** The page of the tabs has an outlet of its own. */
    const depth = inject(DEPTH, 0);
    provide(DEPTH, depth + 1);

    const outlet = shallowRef<HTMLIonRouterOutletElement>();
    const pages = shallowReactive<Page[]>([]);
    let shown: View | undefined;
    let isMoving = false;

    const findPage = (place?: Place): Page | undefined => pages.find(({ key }) => key === place?.pageKeys[depth]);

    async function buildPage({ pageKeys, route }: Place): Promise<Page> {
      const { components, props } = route.matched[depth] as RouteRecordNormalized;
      const page = {
        key: pageKeys[depth],
        component: components?.['default'],
        props: props['default'] === true ? route.params : props['default'],
      } as Page;
      pages.push(page);
      await nextTick();
      return page;
    }

    async function show(place: Place): Promise<void> {
      const page = findPage(place) ?? (await buildPage(place));
      const left = shown;
      if (outlet.value && left?.page !== page) {
        page.element.classList.add('ion-page-invisible');
        const isCovered = outlet.value.closest('.ion-page-hidden');
        const direction = left && !isCovered ? getDirection(left.place, place) : undefined;
        await outlet.value.commit(page.element, left?.page.element, { direction, duration: direction ? undefined : 0 });
        if (left) hide(left.page);
      }
      shown = { page, place };
    }

    function getNextPlace(): Place | undefined {
      const place = wayBack.current.value;
      return place?.pageKeys[depth] && place !== shown?.place ? place : undefined;
    }

    async function follow(): Promise<void> {
      if (isMoving) return;
      isMoving = true;
      try {
        for (let place = getNextPlace(); place && outlet.value; place = getNextPlace()) await show(place);
        remove(pages, (page) => page !== shown?.page && !wayBack.leadsTo(page.key));
      } finally {
        isMoving = false;
      }
    }
    watch(wayBack.current, follow);
    onMounted(follow);

    /** Whether a finger has moved the page away. */
    let isMovedAway = false;
    const swipeHandler = {
      canStart() {
        const target = wayBack.getTarget();
        return !isMoving && shown !== undefined && target !== undefined && getDepth(shown.place, target) === depth;
      },
      async onStart() {
        const place = wayBack.getTarget();
        const page = findPage(place);
        const left = shown;
        // There is nothing to uncover, such as after a reload, or where an address was opened over itself.
        if (!place || !page || !left || page === left.page) return wayBack.stepBack();
        isMoving = true;
        isMovedAway = false;
        // Nothing in the page follows the finger, too. The kit gives it back at the end.
        left.page.element.style.pointerEvents = 'none';
        await outlet.value?.commit(page.element, left.page.element, { direction: 'back', progressAnimation: true });
        hide(isMovedAway ? left.page : page);
        if (isMovedAway) shown = { page, place };
        isMoving = false;
        // A link may have opened a page meanwhile. Another step back counts besides.
        const isOpened = Number(wayBack.getPlace()?.position) > left.place.position;
        if (isMovedAway && !isOpened) router.back();
        else void follow();
      },
      onEnd: (isBack: boolean) => void (isMovedAway = isBack),
    };

    return () =>
      h(
        'ion-router-outlet',
        { ref: outlet, animation: props.animation, swipeHandler },
        pages.map((page) =>
          h(page.component, {
            ...page.props,
            key: page.key,
            onVnodeMounted: ({ el }: VNode) => void (page.element = el as HTMLElement),
          }),
        ),
      );
  },
});
