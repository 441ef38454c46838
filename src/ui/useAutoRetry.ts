import type { Ref } from 'vue';
import { nextTick, shallowRef, watch } from 'vue';

import { isConnectionLost } from '@/api/connection';

let turn = Promise.resolve();

/** Tries again what has failed for want of a connection, once there is one and the element is in view. */
export function useAutoRetry(
  element: Readonly<Ref<Element | null>>,
  hasFailed: () => boolean,
  retry: () => unknown,
): void {
  const isCutOff = shallowRef(false);
  watch(hasFailed, (failed) => (isCutOff.value = failed && isConnectionLost.value), { immediate: true });

  /** One after the other: when several share a loader, the first one's retry is that of all. */
  function takeTurn(): void {
    turn = turn.then(async () => {
      if (hasFailed()) retry();
      await nextTick();
    });
  }

  watch(
    () => isCutOff.value && !isConnectionLost.value,
    (isDue, _, onCleanup) => {
      if (!isDue || !element.value) return;
      const observer = new IntersectionObserver((entries) => {
        if (!entries.some(({ isIntersecting }) => isIntersecting)) return;
        observer.disconnect();
        takeTurn();
      });
      observer.observe(element.value);
      onCleanup(() => observer.disconnect());
    },
    { flush: 'post' },
  );
}
