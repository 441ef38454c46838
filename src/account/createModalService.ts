import type { ModalOptions } from '@ionic/vue';
import type { Component } from 'vue';

import { reportFailure } from '@/api/reportFailure';

export interface ModalService {
  /** Does nothing while the modal is open or being opened. */
  show: () => Promise<void>;
  hide: () => Promise<void>;
}

/** A modal that exists once in the whole app; its content is loaded when it is first shown. */
export function createModalService(
  load: () => Promise<{ default: Component }>,
  getOptions: (dismiss: () => Promise<void>) => Omit<ModalOptions, 'component'>,
): ModalService {
  let opened: Promise<HTMLIonModalElement> | undefined;

  async function hide(): Promise<void> {
    await (await opened)?.dismiss();
  }

  async function open(): Promise<HTMLIonModalElement> {
    const [{ default: component }, { modalController }] = await Promise.all([load(), import('@/ui/modalController')]);
    const modal = await modalController.create({
      component: component as ModalOptions['component'],
      ...getOptions(hide),
    });
    void modal.onDidDismiss().then(() => (opened = undefined));
    await modal.present();
    return modal;
  }

  return {
    async show() {
      if (opened) return;
      opened = open();
      try {
        await opened;
      } catch (error) {
        opened = undefined;
        reportFailure(error);
      }
    },
    hide,
  };
}
