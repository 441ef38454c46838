import { inject, onBeforeUnmount, provide, watch } from 'vue';
import type { InjectionKey } from 'vue';

import { pageEdition } from './pageEdition';
import { PageStateUtil } from './PageStateUtil';
import type { StateController } from './StateController';
import type { PageAddress } from './usePageAddress';
import { usePageAddress } from './usePageAddress';
import { useStateControllerStore } from './useStateControllerStore';

interface PageStack {
  controller: StateController;
  address: PageAddress;
}

const pageStack: InjectionKey<PageStack> = Symbol('stateController');

/** The page stack of the calling container; the outermost one opens it and closes it. */
export function usePageStack(): PageStack {
  const outer = inject(pageStack, undefined);
  if (outer) return outer;

  const { addStateController, removeStateController } = useStateControllerStore();
  const address = usePageAddress();
  const controller = addStateController((name) => {
    // A company's page opened from the fund tab must not turn that tab into the company tab.
    PageStateUtil.storeParentPagesState(name, address.rootName);
    address.writeTabs(name, (parentName) => controller.hasContainer(parentName));
  });
  onBeforeUnmount(() => removeStateController(controller));
  // The others load when they are shown again.
  watch(pageEdition, () => controller.minimumPageCache());
  const stack = { controller, address };
  provide(pageStack, stack);
  return stack;
}
