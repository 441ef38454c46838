import { onBeforeUnmount, onMounted } from 'vue';

import type { GlobalEvents } from './GlobalEvents';
import { globalEvents } from './GlobalEvents';

type Register = GlobalEvents['on'];

/** Listens for as long as the calling component is shown. */
export function useGlobalEvents(): { emitter: GlobalEvents; on: Register; once: Register } {
  const listen =
    (method: 'on' | 'once'): Register =>
    (name, listener) => {
      onMounted(() => globalEvents[method](name, listener));
      onBeforeUnmount(() => globalEvents.removeEventListener(name, listener));
    };
  return { emitter: globalEvents, on: listen('on'), once: listen('once') };
}
