import type { ShallowRef } from 'vue';

type Part = HTMLElement | { $el: HTMLElement };

/** Closes the sheet that a part of a component lies in, and no other one: nothing happens once that is gone. */
export function useOwnSheet(part: Readonly<ShallowRef<Part | null>>) {
  const getSheet = (): HTMLIonModalElement | null | undefined => {
    const element = part.value && '$el' in part.value ? part.value.$el : part.value;
    return element?.closest('ion-modal');
  };
  return { getSheet, close: (data: unknown, role: string) => getSheet()?.dismiss(data, role) };
}
