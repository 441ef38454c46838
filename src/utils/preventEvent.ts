export function preventEvent(event: Event, stopsPropagation?: boolean): void {
  if (event.cancelable !== false) event.preventDefault();
  if (stopsPropagation) event.stopPropagation();
}
