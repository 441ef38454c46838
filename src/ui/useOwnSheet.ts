import { onMounted } from 'vue';
import type { ShallowRef } from 'vue';

import type { Sheet } from '@/router/kitInternals';

type Part = HTMLElement | { $el: HTMLElement };
type Modal = HTMLIonModalElement & Sheet;

/** The sheet that a part of a component lies in. It alone is closed: nothing happens once it is gone. */
export function useOwnSheet(part: Readonly<ShallowRef<Part | null>>) {
  const getSheet = (): Modal | null | undefined => {
    const element = part.value && '$el' in part.value ? part.value.$el : part.value;
    return element?.closest('ion-modal') as Modal | null | undefined;
  };
  const shown = new Promise<void>((resolve) => {
    onMounted(() => getSheet()?.addEventListener('ionModalDidPresent', () => resolve(), { once: true }));
  });
  return {
    getSheet,
    shown,
    isOpen: () => Boolean(getSheet()?.presented),
    /** Answers whether the opener gets the data: not when the sheet was closed in another way. */
    close: async (data: unknown, role: string): Promise<boolean> => Boolean(await getSheet()?.dismiss(data, role)),
  };
}
