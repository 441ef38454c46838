import { showConfirm } from './dialogs';
import type { Option } from './Option';
import WheelPicker from './WheelPicker.vue';

interface Wheels {
  /** One list of options for each wheel. */
  columns: readonly Option<string>[][];
  values: readonly string[];
  title?: string;
  cssClass?: string;
}

/** Lets the user choose on a sheet with wheels; nothing unless the choice was confirmed. */
export async function pickFromWheels({ cssClass = '', ...inputs }: Wheels): Promise<string[] | undefined> {
  const { confirmed, data } = await showConfirm<string[]>({
    component: WheelPicker,
    setAnimation: false,
    cssClass: `zov-bottom-sheet ${cssClass}`.trim(),
    ...inputs,
  });
  return confirmed ? data : undefined;
}
