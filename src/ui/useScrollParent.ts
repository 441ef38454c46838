import type { Ref, ShallowRef } from 'vue';
import { onMounted, shallowRef } from 'vue';

import { getScrollParent } from './getScrollParent';

/** What scrolls around an element of the calling component, found once when that is mounted. */
export function useScrollParent(
  element: Readonly<Ref<Element | null | undefined>>,
  root: Element | Window = window,
): Readonly<ShallowRef<Element | Window | undefined>> {
  const parent = shallowRef<Element | Window>();
  onMounted(() => {
    if (element.value) parent.value = getScrollParent(element.value as HTMLElement, root);
  });
  return parent;
}
