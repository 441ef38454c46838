import { SIGN_IN_SHEET_ID } from '@/account/SignInAndUpModalService';
import { useUserStore } from '@/user/useUserStore';

/** What is on the screen may be another user's than the one who holds the phone now. */
function startAnew(): void {
  document.body.hidden = true;
  location.reload();
}

function onSheetClosed({ target }: Event): void {
  if ((target as HTMLElement).id === SIGN_IN_SHEET_ID) startAnew();
}

/**
 * A session that has ended leaves its user's pages and texts as they are: he signs in again and goes on. Whoever closes
 * the sheet instead goes on as a visitor.
 */
export function endSession(): Promise<void> {
  const userStore = useUserStore();
  if (userStore.user) document.addEventListener('ionModalDidDismiss', onSheetClosed);
  return userStore.signOut(true);
}

/** After a step back the browser may show a page that was left just as it was, whoever has signed in since. */
export function reloadOnReturn(): void {
  window.addEventListener('pageshow', ({ persisted }) => {
    if (persisted && navigator.onLine) startAnew();
  });
}
