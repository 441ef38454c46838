import { loadingController } from '@ionic/vue';

import { $t } from '@/i18n/translate';

interface LoadingOptions {
  message?: string;
  /** 0: until it is hidden. */
  duration?: number;
}

const DEFAULT_DURATION_MS = 2000;

let opening: Promise<unknown> | undefined;
let closing = Promise.resolve();

async function open(options: LoadingOptions): Promise<void> {
  const overlay = await loadingController.create(options);
  await overlay.present();
}

/** Opens the loading overlay; while another one is being opened it opens nothing. */
export async function showLoading({ message, duration = DEFAULT_DURATION_MS }: LoadingOptions = {}): Promise<void> {
  if (opening) return;
  opening = open({ message, duration }).finally(() => (opening = undefined));
  await opening;
}

/** Closes the top overlay, also one that is still being opened; several calls close one after another. */
export function hideLoading(): Promise<void> {
  closing = closing.then(async () => {
    await opening?.catch(() => undefined);
    if (await loadingController.getTop()) await loadingController.dismiss();
  });
  return closing;
}

/** Covers the screen until the work has ended, so that no second tap asks for the same. */
export async function whileLoading<T>(work: () => Promise<T>): Promise<T> {
  await showLoading({ message: $t('loading...'), duration: 0 });
  try {
    return await work();
  } finally {
    await hideLoading();
  }
}
