import { inject, onBeforeUnmount, onMounted, watch } from 'vue';
import type { WatchCallback, WatchHandle, WatchOptions, WatchSource } from 'vue';

import { watcherActivated } from './injectionKeys';

// eslint-disable-next-line @typescript-eslint/no-explicit-any -- each entry has a source of its own type
type Watcher = [source: WatchSource<any>, callback: WatchCallback, options?: WatchOptions];

/** Watches from mounting to removal; a page that provides `watcherActivated` can pause it. */
export function usePausableWatchers(watchers: Watcher[]): void {
  const isActivated = inject(watcherActivated, undefined);
  let handles: WatchHandle[] = [];
  onMounted(() => (handles = watchers.map(([source, callback, options]) => watch(source, callback, options))));
  onBeforeUnmount(() => handles.forEach((handle) => handle.stop()));
  if (isActivated) {
    watch(isActivated, (isActive) => handles.forEach((handle) => (isActive ? handle.resume() : handle.pause())));
  }
}
