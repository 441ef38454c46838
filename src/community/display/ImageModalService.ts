import { $t } from '@/i18n/translate';
import '@/posts/postTexts';
import { openSheet } from '@/ui/openSheet';

const ID = '__zov_ion_modal_view_image';

const findViewer = () => document.querySelector<HTMLIonModalElement>(`#${ID}`);

async function hide(): Promise<void> {
  await findViewer()?.dismiss();
}

const open = (imageKeys: string[], showImageKey: string) =>
  openSheet(() => import('./ImageModal.vue'), {
    id: ID,
    htmlAttributes: { 'aria-label': $t('images') },
    componentProps: { imageKeys, showImageKey, dismiss: hide },
  });

/** The full-screen viewer of a post's pictures; only one is open at a time. */
export const ImageModalService = {
  /** Answers when the viewer has been closed. */
  async show(imageKeys: string[], showImageKey = ''): Promise<void> {
    const viewer = findViewer() ?? (await open(imageKeys, showImageKey));
    await viewer?.onDidDismiss();
  },
  hide,
};
