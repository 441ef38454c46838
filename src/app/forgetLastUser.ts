import { SIGN_IN_SHEET_ID } from '@/account/SignInAndUpModalService';
import { $t } from '@/i18n/translate';
import { readCookie } from '@/platform/cookies';
import { isNativePlatform } from '@/platform/isNativePlatform';
import { getPhoneOwner } from '@/user/phoneOwner';
import { useUserStore } from '@/user/useUserStore';

/** What is on the screen may be another user's than the one who holds the phone now. */
function startAnew(): void {
  const reload = () => location.reload();
  if (isNativePlatform() || navigator.onLine) {
    document.body.hidden = true;
    reload();
    return;
  }
  // Without a connection a browser would show its own error page.
  const notice = document.createElement('p');
  notice.className = 'm-5 text-center text-muted';
  notice.textContent = $t('You are offline. The page will load once you are online again.');
  document.body.replaceChildren(notice);
  window.addEventListener('online', reload, { once: true });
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

/** After a step back the browser may show a page that was left just as it was, though somebody else has signed in. */
export function reloadOnReturn(): void {
  const getSession = () => [readCookie('jwt'), getPhoneOwner()].join();
  let left: string;
  window.addEventListener('pagehide', () => (left = getSession()));
  window.addEventListener('pageshow', ({ persisted }) => {
    if (persisted && getSession() !== left) startAnew();
  });
}
