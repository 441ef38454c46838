import type { Sheet } from '@/router/kitInternals';
import { isOnItsWay, listSheets } from '@/router/kitInternals';
import { QUESTION_CLASS } from '@/ui/questionClass';

const getTopSheet = (): Sheet | undefined => listSheets().pop();
const isQuestion = ({ classList }: Sheet): boolean => classList.contains(QUESTION_CLASS);
const isCover = ({ tagName }: Sheet): boolean => tagName === 'ION-LOADING';

/** Closes a sheet as a tap beside it does. */
const close = (sheet: Sheet): void => void sheet.dismiss(undefined, 'backdrop');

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
  listSheets()
    .filter((sheet) => !isQuestion(sheet) && !isCover(sheet))
    .reverse()
    .forEach(close);

/** The page can still be seen when a sheet has begun to open over it: a further tap would open a second one. */
export function ignoreTapsBelowSheets(): void {
  const ignore = (event: MouseEvent): void => {
    if (!listSheets().some(isOnItsWay)) return;
    event.preventDefault();
    event.stopImmediatePropagation();
  };
  window.addEventListener('click', ignore, { capture: true });
}
