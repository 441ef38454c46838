import { nextTick, ref, shallowRef } from 'vue';
import type { Component, Ref } from 'vue';

import type { PageSlot } from './StateController';

/** What a page may expose. */
export interface PageHooks {
  /** Shown for the first time: it loads its data. */
  onActive?: () => unknown;
  /** Shown again. */
  onEnter?: () => unknown;
  /** Left. */
  onDeactive?: () => unknown;
}

type State = 'empty' | 'creating' | 'shown' | 'hidden';

interface CreatedPage extends PageSlot {
  component: Readonly<Ref<Component | undefined>>;
  hasFailed: Readonly<Ref<boolean>>;
  fail: () => void;
}

/** Creates a page when it is first shown, and tells it once each time it comes and goes. */
export function usePageSlot(
  loadComponent: () => Promise<Component>,
  page: Readonly<Ref<PageHooks | null | undefined>>,
): CreatedPage {
  const component = shallowRef<Component>();
  const hasFailed = ref(false);
  let state: State = 'empty';
  let attempts = 0;
  let creation = Promise.resolve(false);

  /** A page's own failure must not stop the change of pages. */
  const tell = async (hook: keyof PageHooks): Promise<unknown> => page.value?.[hook]?.();

  /** Leaves no page, but the offer to load it again. */
  function fail(): void {
    attempts++;
    state = 'empty';
    component.value = undefined;
    hasFailed.value = true;
  }

  async function create(): Promise<boolean> {
    const attempt = ++attempts;
    state = 'creating';
    hasFailed.value = false;
    try {
      const loaded = await loadComponent();
      if (attempt !== attempts) return false;
      component.value = loaded;
    } catch (error) {
      console.error(error);
      if (attempt === attempts) fail();
      return false;
    }
    // Then the page is mounted with all that is in it.
    await nextTick();
    if (attempt !== attempts) return false;
    state = 'shown';
    void tell('onActive');
    return true;
  }

  async function load(): Promise<boolean> {
    if (state === 'creating') return creation;
    if (state === 'empty') return (creation = create());
    state = 'shown';
    void tell('onEnter');
    return true;
  }

  function deactive(isKept: boolean): void {
    if (state === 'empty') return;
    if (state === 'shown') {
      state = 'hidden';
      void tell('onDeactive');
    }
    if (isKept && state === 'hidden') return;
    attempts++;
    state = 'empty';
    component.value = undefined;
  }

  return { component, hasFailed, load, deactive, fail };
}
