import type { Ref } from 'vue';
import { shallowRef, watch } from 'vue';

import { isConnectionLost } from '@/api/connection';

/** Tries again what has failed for want of a connection, once there is one and the element is in view. */
export function useAutoRetry(
  element: Readonly<Ref<Element | null>>,
  hasFailed: () => boolean,
  retry: () => unknown,
): void {
  const isCutOff = shallowRef(false);
  watch(hasFailed, (failed) => (isCutOff.value = failed && isConnectionLost.value), { immediate: true });
  watch(
    () => isCutOff.value && !isConnectionLost.value,
    (isDue, _, onCleanup) => {
      if (!isDue || !element.value) return;
      const observer = new IntersectionObserver((entries) => {
        if (!entries.some(({ isIntersecting }) => isIntersecting)) return;
        observer.disconnect();
        // Another block may have tried again what they share.
        if (hasFailed()) retry();
      });
      observer.observe(element.value);
      onCleanup(() => observer.disconnect());
    },
    { flush: 'post' },
  );
}
