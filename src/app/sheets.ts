import type { Sheet } from '@/router/kitInternals';
import { isOnItsWay, listSheets } from '@/router/kitInternals';
import { QUESTION_CLASS } from '@/ui/questionClass';

const isQuestion = ({ classList }: Sheet): boolean => classList.contains(QUESTION_CLASS);
const isCover = ({ tagName }: Sheet): boolean => tagName === 'ION-LOADING';
const isFading = (sheet: Sheet): boolean => !sheet.presented && !isOnItsWay(sheet);

/** A cover whose work has ended keeps nobody on the page. */
const getTopSheet = (): Sheet | undefined =>
  listSheets()
    .filter((sheet) => !isCover(sheet) || !isFading(sheet))
    .pop();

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

const DOUBLE_TAP_MS = 300;
const DOUBLE_TAP_PX = 30;
/** A finger that comes down so soon was on its way before the sheet was there. */
const REACTION_MS = 200;

/**
 * A tap counts only for what its user has seen. Otherwise the second one of a double tap would open a sheet twice, answer
 * the question that the first one has opened, or meet what lies below a closed dialog.
 */
export function ignoreStrayTaps(): void {
  let openedAt = -Infinity;
  let last = { time: -Infinity, x: 0, y: 0, seen: undefined as Sheet | undefined };

  function isStray({ detail, timeStamp: time, clientX: x, clientY: y }: MouseEvent): boolean {
    const sheets = listSheets();
    const isOpening = sheets.some(isOnItsWay);
    // A key's click has no place.
    if (!detail) return isOpening;
    const top = sheets.filter(({ presented }) => presented).pop();
    const seen = time - openedAt < REACTION_MS ? undefined : top;
    const isRepeated = time - last.time < DOUBLE_TAP_MS && Math.hypot(x - last.x, y - last.y) < DOUBLE_TAP_PX;
    last = { time, x, y, seen: isRepeated ? last.seen : seen };
    return isOpening || last.seen !== top;
  }

  const ignore = (event: MouseEvent): void => {
    if (!isStray(event)) return;
    event.preventDefault();
    event.stopImmediatePropagation();
  };
  window.addEventListener('click', ignore, { capture: true });
  document.addEventListener('ionModalWillPresent', ({ timeStamp }) => (openedAt = timeStamp));
}
