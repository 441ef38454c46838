import type { Component } from 'vue';
import { nextTick, shallowRef, useTemplateRef } from 'vue';

import { loadForSheet } from './loadForSheet';

/** A sheet that most visits never open: its code loads with the first tap. `name` is that of its template ref. */
export function useLazySheet<Sheet>(name: string, load: () => Promise<{ default: Component }>) {
  const component = shallowRef<Component>();
  const sheet = useTemplateRef<Sheet>(name);

  async function open(show: (sheet: Sheet) => void | Promise<void>): Promise<void> {
    if (!component.value) {
      const content = await loadForSheet(load);
      // Of several taps the last one counts, whichever gets its answer first.
      if (!content) return;
      component.value = content.default;
    }
    await nextTick();
    if (sheet.value) await show(sheet.value);
  }

  return { component, sheet, open };
}
