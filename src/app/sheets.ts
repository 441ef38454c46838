import type { Sheet } from '@/router/kitInternals';
import { listSheets, SHEET_EVENTS } from '@/router/kitInternals';
import { QUESTION_CLASS } from '@/ui/questionClass';

/** The content of one is there some time before the kit calls it presented. */
const opening = new WeakSet<Sheet>();
/** One may save or ask a question before it closes. */
const closing = new WeakSet<Sheet>();

document.addEventListener(SHEET_EVENTS.MOUNT, ({ target }) => opening.add(target as Sheet));
document.addEventListener(SHEET_EVENTS.PRESENT, ({ target }) => opening.delete(target as Sheet));

const OPENING_EVENTS = [SHEET_EVENTS.MOUNT, 'ionAlertWillPresent', 'ionActionSheetWillPresent'];

export const onSheetOpening = (listener: () => void): void =>
  OPENING_EVENTS.forEach((name) => document.addEventListener(name, listener));

const isOpen = (sheet: Sheet): boolean => sheet.presented || opening.has(sheet) || closing.has(sheet);
const listOpenSheets = (): Sheet[] => listSheets().filter(isOpen);
const getTopSheet = (): Sheet | undefined => listOpenSheets().pop();
const isQuestion = ({ classList }: Sheet): boolean => classList.contains(QUESTION_CLASS);
const isCover = ({ tagName }: Sheet): boolean => tagName === 'ION-LOADING';

/** Closes a sheet as a tap beside it does. */
function close(sheet: Sheet): void {
  if (closing.has(sheet)) return;
  closing.add(sheet);
  void sheet.dismiss(undefined, 'backdrop').finally(() => closing.delete(sheet));
}

export const hasSheet = (): boolean => Boolean(getTopSheet());

/** A question waits for its answer, and the cover of work that is under way for its end. */
export function canCloseTopSheet(): boolean {
  const sheet = getTopSheet();
  return Boolean(sheet && !isCover(sheet) && !isQuestion(sheet));
}

export function closeTopSheet(): void {
  const sheet = getTopSheet();
  if (sheet && canCloseTopSheet()) close(sheet);
}

/** Questions and notices stay: closed, some would count as read. */
export const closeSheets = (): void =>
  listOpenSheets()
    .filter((sheet) => !isQuestion(sheet) && !isCover(sheet))
    .reverse()
    .forEach(close);
