import { onMounted } from 'vue';
import type { ShallowRef } from 'vue';

type Part = HTMLElement | { $el: HTMLElement };

/** The sheet that a part of a component lies in. It alone is closed: nothing happens once it is gone. */
export function useOwnSheet(part: Readonly<ShallowRef<Part | null>>) {
  const getSheet = (): HTMLIonModalElement | null | undefined => {
    const element = part.value && '$el' in part.value ? part.value.$el : part.value;
    return element?.closest('ion-modal');
  };
  const shown = new Promise<void>((resolve) => {
    onMounted(() => getSheet()?.addEventListener('ionModalDidPresent', () => resolve(), { once: true }));
  });
  return { getSheet, shown, close: (data: unknown, role: string) => getSheet()?.dismiss(data, role) };
}
