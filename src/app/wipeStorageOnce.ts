const MARKER = 'ls-1.0.8-cleared';

/** Older versions left choices behind that this one can't read: once per installation all are cleared. */
export function wipeStorageOnce(): void {
  if (localStorage.getItem(MARKER) !== null) return;
  localStorage.clear();
  sessionStorage.clear();
  localStorage.setItem(MARKER, '1');
}
