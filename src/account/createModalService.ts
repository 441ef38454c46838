import type { ModalOptions } from '@ionic/vue';
import type { Component } from 'vue';

import { reportFailure } from '@/api/reportFailure';

export interface ModalService {
  /** Does nothing while the modal is open or being opened. */
  show: () => Promise<void>;
  hide: () => Promise<void>;
}

/** A modal that exists once in the whole app. It opens as soon as it has its content; without any it stays closed. */
export function createModalService(
  load: () => Promise<{ default: Component } | undefined>,
  getOptions: (dismiss: () => Promise<void>) => Omit<ModalOptions, 'component'>,
): ModalService {
  let opened: Promise<HTMLIonModalElement | undefined> | undefined;

  async function hide(): Promise<void> {
    await (await opened)?.dismiss();
  }

  async function open(): Promise<HTMLIonModalElement | undefined> {
    const [content, { modalController }] = await Promise.all([load(), import('@/ui/modalController')]);
    if (!content) return undefined;
    const component = content.default as ModalOptions['component'];
    const modal = await modalController.create({ component, ...getOptions(hide) });
    void modal.onDidDismiss().then(() => (opened = undefined));
    await modal.present();
    return modal;
  }

  return {
    async show() {
      if (opened) return;
      opened = open();
      try {
        if (!(await opened)) opened = undefined;
      } catch (error) {
        opened = undefined;
        reportFailure(error);
      }
    },
    hide,
  };
}
