import type { ObjectDirective } from 'vue';

/** Calls its handler once when the entry of a field is committed: by Enter, or on leaving after a change. */
export const vInputCommit: ObjectDirective<HTMLElement, (value: string) => void> = {
  mounted(element, binding) {
    const field = element.matches('input') ? element : element.querySelector('input');
    const commit = (event: Event) => binding.value((event.target as HTMLInputElement).value);
    field?.addEventListener('change', commit);
    field?.addEventListener('keydown', (event) => {
      if (event.key === 'Enter') field.blur();
    });
  },
};
