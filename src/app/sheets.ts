import type { Sheet } from '@/router/kitInternals';
import { listSheets } from '@/router/kitInternals';
import { QUESTION_CLASS } from '@/ui/questionClass';

/** One may save or ask a question before it closes. */
const closing = new WeakSet<Sheet>();

const OPENING_EVENTS = [
  'ionModalWillPresent',
  'ionPopoverWillPresent',
  'ionAlertWillPresent',
  'ionActionSheetWillPresent',
];

export const onSheetOpening = (listener: () => void): void =>
  OPENING_EVENTS.forEach((name) => document.addEventListener(name, listener));

const listOpenSheets = (): Sheet[] => listSheets().filter((sheet) => sheet.presented || closing.has(sheet));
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
