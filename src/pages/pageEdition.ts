import { readonly, shallowRef, watch } from 'vue';

const edition = shallowRef(0);

/** Goes up when everything that the pages show is out of date: what is on screen loads anew, the rest is forgotten. */
export const pageEdition = readonly(edition);

export const outdatePages = (): void => void edition.value++;

/** Loads a page anew once it is out of date, for as long as the calling component lives. */
export function useFreshData(load: () => unknown): void {
  // Pages that are forgotten are gone by then.
  watch(edition, () => void load(), { flush: 'post' });
}
