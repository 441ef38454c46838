import type { ModalOptions } from '@ionic/vue';
import type { Component } from 'vue';

import { openSheet } from '@/ui/openSheet';
import { checkSignedIn } from '@/user/currentUser';

import type { UserPost } from '../model/UserPost';

/** Hears how a sheet was closed; with "confirm" comes the post that was written. */
export type DismissCallback = (role: string | undefined, post: UserPost | undefined) => unknown;

interface Callbacks {
  didDismiss?: DismissCallback;
  willDismiss?: DismissCallback;
}

interface SheetSettings extends Pick<ModalOptions, 'id' | 'cssClass' | 'breakpoints' | 'initialBreakpoint'> {
  /** Loaded when the sheet opens: readers need no editor. */
  load: () => Promise<{ default: Component }>;
  /** Its spoken name. */
  getName: () => string;
  /** Whether a further call opens a sheet of its own while one is still open. */
  opensAnew?: boolean;
}

/** Opens the sheet in which one kind of post is written. */
export function createPublishService<Inputs extends object>({ load, getName, opensAnew, ...settings }: SheetSettings) {
  let held: HTMLIonModalElement | undefined;

  const open = (inputs: object): Promise<HTMLIonModalElement | undefined> =>
    openSheet(async () => ((await checkSignedIn()) ? load() : undefined), {
      ...settings,
      componentProps: inputs,
      htmlAttributes: { 'aria-label': getName() },
    });

  return {
    async show({ didDismiss, willDismiss, ...inputs }: Inputs & Callbacks): Promise<void> {
      const sheet = (!opensAnew && held) || (await open(inputs));
      if (!sheet) return;
      held = sheet;
      if (willDismiss) {
        const { role, data } = await sheet.onWillDismiss<UserPost>();
        willDismiss(role, data);
      } else if (didDismiss) {
        const { role, data } = await sheet.onDidDismiss<UserPost>();
        didDismiss(role, data);
      }
      if (held === sheet) held = undefined;
    },

    async hide(): Promise<void> {
      const sheet = held;
      held = undefined;
      await sheet?.dismiss();
    },
  };
}
