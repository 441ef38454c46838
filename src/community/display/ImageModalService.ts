import { modalController } from '@ionic/vue';

import { $t } from '@/i18n/translate';
import '@/posts/postTexts';

let viewer: Promise<HTMLIonModalElement> | undefined;

async function create(imageKeys: string[], showImageKey: string): Promise<HTMLIonModalElement> {
  const { default: component } = await import('./ImageModal.vue');
  const modal = await modalController.create({
    id: '__zov_ion_modal_view_image',
    component,
    htmlAttributes: { 'aria-label': $t('images') },
    componentProps: { imageKeys, showImageKey, dismiss: () => void modal.dismiss() },
  });
  return modal;
}

/** The full-screen viewer of a post's pictures; only one is open at a time. */
export const ImageModalService = {
  /** Answers when the viewer has been closed. */
  async show(imageKeys: string[], showImageKey = ''): Promise<void> {
    viewer ??= create(imageKeys, showImageKey);
    try {
      const modal = await viewer;
      await modal.present();
      await modal.onDidDismiss();
    } finally {
      viewer = undefined;
    }
  },

  async hide(): Promise<void> {
    await (await viewer)?.dismiss();
  },
};
