import { modalController } from '@ionic/vue';
import type { ModalOptions } from '@ionic/vue';
import type { Component } from 'vue';

import { loadForSheet } from './loadForSheet';

/** Opens a sheet for a tap, and answers as soon as that begins; nothing when its content can't be had or comes too late. */
export async function openSheet(
  load: () => Promise<{ default: Component } | undefined>,
  options: Omit<ModalOptions, 'component'>,
): Promise<HTMLIonModalElement | undefined> {
  const content = await loadForSheet(load);
  if (!content) return undefined;
  const sheet = await modalController.create({ ...options, component: content.default as ModalOptions['component'] });
  void sheet.present();
  return sheet;
}
