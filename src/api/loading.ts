import { loadingController } from '@ionic/vue';

interface LoadingOptions {
  message?: string;
  /** 0: until it is hidden. */
  duration?: number;
}

const DEFAULT_DURATION_MS = 2000;

let opening: Promise<HTMLIonLoadingElement> | undefined;

/** Opens the loading overlay; while another one is being opened it opens nothing. */
export async function showLoading({ message, duration = DEFAULT_DURATION_MS }: LoadingOptions = {}): Promise<void> {
  if (opening) return;
  opening = loadingController.create({ message, duration }).then(async (overlay) => {
    await overlay.present();
    return overlay;
  });
  await opening.finally(() => (opening = undefined));
}

/** Closes the top overlay, also one that is still being opened. */
export async function hideLoading(): Promise<void> {
  await opening;
  if (await loadingController.getTop()) await loadingController.dismiss();
}
