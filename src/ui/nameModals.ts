/** Sheets and dialogs are announced by their title; one without needs an `aria-label` of its own. */
export function nameModals(): void {
  document.addEventListener('ionModalWillPresent', ({ target }) => {
    const modal = target as HTMLIonModalElement;
    const title = modal.querySelector('ion-title, .dialog-header')?.textContent?.trim();
    if (title) modal.shadowRoot?.querySelector('[role="dialog"]')?.setAttribute('aria-label', title);
  });
}
