import type { ToastOptions } from '@ionic/vue';

import { $t } from '@/i18n/translate';

/** Called after the start: what tells of a lost network must not need it. */
export const loadToasts = () => import('./toastController');

/** A short hint in the middle of the screen; doesn't wait for anything. */
export function showToast(message: string, options: ToastOptions = {}): Promise<HTMLIonToastElement> {
  const toast = loadToasts().then(({ toastController }) =>
    toastController.create({ message, duration: 500, position: 'middle', mode: 'md', ...options }),
  );
  void toast.then((element) => element.present());
  return toast;
}

const report = (message: string, color: string): Promise<HTMLIonToastElement> =>
  showToast(message, { color, duration: 2000, position: 'top', mode: 'ios' });

const shownErrors = new Set<string>();

/** When several requests fail together, the user reads it once. */
export function showErrorMessage(message: string): void {
  if (shownErrors.has(message)) return;
  shownErrors.add(message);
  void report(message, 'danger')
    .then((toast) => toast.onDidDismiss())
    .finally(() => shownErrors.delete(message));
}

export const showSuccessMessage = (message: string): void => void report(message, 'success');
export const showWarningMessage = (message: string): void => void report(message, 'warning');

export const showUnknownError = (): void => showErrorMessage($t('Something went wrong, please try again later.'));
