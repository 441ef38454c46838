import type { Ref } from 'vue';
import { computed, shallowRef, watch } from 'vue';

/** As many rows as a phone's screen shows. */
const FIRST_ROWS = 14;

/** What comes into an empty table: the rows in sight are painted before the others are worked out. */
export function useFirstRowsFirst<Row>(getRows: () => readonly Row[]): Readonly<Ref<readonly Row[]>> {
  const isPainted = shallowRef(false);
  const afterPaint = (run: () => void) => requestAnimationFrame(() => setTimeout(run));

  watch(
    () => getRows().length > 0,
    (hasRows) => {
      if (hasRows) afterPaint(() => (isPainted.value = true));
      else isPainted.value = false;
    },
    { immediate: true },
  );
  return computed(() => (isPainted.value ? getRows() : getRows().slice(0, FIRST_ROWS)));
}
