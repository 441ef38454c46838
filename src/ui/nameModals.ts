import { $t } from '@/i18n/translate';

/** The kit names its search fields in English. Without that name, a field is announced by its placeholder. */
function nameSearchFields(modal: HTMLElement): void {
  modal.querySelector('.searchbar-input')?.removeAttribute('aria-label');
  modal.querySelector('.searchbar-clear-button')?.setAttribute('aria-label', $t('clear'));
}

/** Sheets and dialogs are announced by their title; one without needs an `aria-label` of its own. */
export function nameModals(): void {
  document.addEventListener('ionModalWillPresent', ({ target }) => {
    const modal = target as HTMLIonModalElement;
    const title = modal.querySelector('ion-title, .dialog-header')?.textContent?.trim();
    if (title) modal.shadowRoot?.querySelector('[role="dialog"]')?.setAttribute('aria-label', title);
    nameSearchFields(modal);
  });
}
