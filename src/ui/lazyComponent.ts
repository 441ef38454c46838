import type { Component } from 'vue';
import { defineAsyncComponent, watch } from 'vue';

import { isConnectionLost } from '@/api/connection';

/** Its code loads when it is first shown; what a lost connection keeps back comes once that is there again. */
export const lazyComponent = (loader: () => Promise<{ default: Component }>): Component =>
  defineAsyncComponent({
    loader,
    onError(_, retry, fail) {
      if (isConnectionLost.value) watch(isConnectionLost, retry, { once: true });
      else fail();
    },
  });
