import { modalController } from '@ionic/vue';
import type { ModalOptions } from '@ionic/vue';
import type { Component } from 'vue';

import { reportFailure } from '@/api/reportFailure';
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
  let isOpening = false;

  async function open(inputs: object): Promise<HTMLIonModalElement | undefined> {
    isOpening = true;
    // On a slow line its author can have gone on to another page meanwhile.
    const { pathname } = window.location;
    const isLeft = (): boolean => window.location.pathname !== pathname;
    try {
      if (opensAnew || !held) {
        const { default: component } = await load();
        if (isLeft()) return undefined;
        held = await modalController.create({
          ...settings,
          component: component as ModalOptions['component'],
          componentProps: inputs,
          htmlAttributes: { 'aria-label': getName() },
        });
      }
      await held.present();
      if (isLeft()) void held.dismiss();
      return held;
    } catch (error) {
      reportFailure(error);
      return undefined;
    } finally {
      isOpening = false;
    }
  }

  return {
    async show({ didDismiss, willDismiss, ...inputs }: Inputs & Callbacks): Promise<void> {
      if (!(await checkSignedIn())) return;
      // A second tap while the sheet is still loading.
      if (isOpening) return;
      const modal = await open(inputs);
      if (!modal) return;
      if (willDismiss) {
        const { role, data } = await modal.onWillDismiss<UserPost>();
        willDismiss(role, data);
      } else if (didDismiss) {
        const { role, data } = await modal.onDidDismiss<UserPost>();
        didDismiss(role, data);
      }
      if (held === modal) held = undefined;
    },

    async hide(): Promise<void> {
      const modal = held;
      held = undefined;
      await modal?.dismiss();
    },
  };
}
