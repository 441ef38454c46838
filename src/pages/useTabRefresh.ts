import { onScopeDispose } from 'vue';

import { PageStateUtil } from './PageStateUtil';

type Refresh = () => unknown;

const refreshes = new Map<string, Refresh>();

/** Lets a tap on the active tab load the page on screen anew, for as long as the calling component lives. */
export function useTabRefresh(name?: string, refresh?: Refresh): { emitRefresh: (name?: string) => void } {
  if (name && refresh) {
    refreshes.set(name, refresh);
    onScopeDispose(() => {
      if (refreshes.get(name) === refresh) refreshes.delete(name);
    });
  }
  return {
    /** By default the page that the address shows. */
    emitRefresh(target = PageStateUtil.getFinalRedirectRouteName()) {
      const registered = target && refreshes.get(target);
      if (registered) void registered();
      else console.warn(`useTabRefresh event: ${target} not exists`);
    },
  };
}
