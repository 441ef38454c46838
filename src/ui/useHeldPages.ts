import { computed, ref } from 'vue';

/** A list that is here as a whole, shown page by page. */
export function useHeldPages<T>(getList: () => readonly T[], pageSize = Number.MAX_SAFE_INTEGER) {
  const chosenIndex = ref(0);
  /** The chosen page may be gone after a deletion. */
  const pageIndex = computed({
    get: () => Math.min(chosenIndex.value, Math.max(Math.ceil(getList().length / pageSize) - 1, 0)),
    set: (index: number) => void (chosenIndex.value = index),
  });
  const pageRows = computed(() => getList().slice(pageIndex.value * pageSize, (pageIndex.value + 1) * pageSize));
  return { pageIndex, pageRows };
}
