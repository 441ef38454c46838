/** What the UI kit lays over a page, apart from messages. */
interface Sheet extends HTMLElement {
  /** From the moment that it begins to open until it begins to close. */
  presented: boolean;
  /** False: it has to be answered. */
  backdropDismiss: boolean;
  dismiss: (data?: unknown, role?: string) => Promise<boolean>;
}

/** One may save or ask a question before it closes. */
const closing = new WeakSet<Sheet>();

/** The top one comes last. */
const listSheets = (): Sheet[] =>
  [...document.querySelectorAll<Sheet>('ion-modal, ion-popover, ion-alert, ion-action-sheet, ion-loading')].filter(
    (sheet) => sheet.presented || closing.has(sheet),
  );

/** Closes a sheet as a tap beside it does. */
function close(sheet: Sheet): void {
  if (!sheet.backdropDismiss || closing.has(sheet)) return;
  closing.add(sheet);
  void sheet.dismiss(undefined, 'backdrop').finally(() => closing.delete(sheet));
}

export const getTopSheet = (): Sheet | undefined => listSheets().pop();

export function closeTopSheet(): void {
  const sheet = getTopSheet();
  if (sheet) close(sheet);
}

/** Questions and notices stay: closed, some would count as read. */
export const closeSheets = (): void =>
  listSheets()
    .filter(({ classList }) => !classList.contains('dialog'))
    .forEach(close);
