/** Opens a page outside the app, which learns nothing of where its reader comes from. */
export const openOutside = (url: string | undefined): void =>
  void window.open(url, '_blank', 'noreferrer, noopener, location=yes');
