import type { Router } from 'vue-router';

import { SignInAndUpModalService } from '@/account/SignInAndUpModalService';
import { describeFailure } from '@/api/httpClient';
import { showErrorMessage, showUnknownError } from '@/api/toasts';
import { $t } from '@/i18n/translate';
import { getDeepLinkPath } from '@/utils/getDeepLinkPath';

/** Opens an in-app path that comes from outside the app. */
export async function openLink(router: Router, path: string): Promise<void> {
  await router.push(path);
  // An earlier page may have asked for it, and it may still be on its way.
  await SignInAndUpModalService.hide();
}

/** Opens the in-app path of an address that the system hands to the app; never throws. */
export const createDeepLinkHandler =
  (router: Router) =>
  async (address: string | undefined): Promise<void> => {
    if (!address) return;
    const path = getDeepLinkPath(address);
    if (path === undefined) {
      showErrorMessage($t('Invalid deeplink'));
      return;
    }
    try {
      await openLink(router, path || '/');
    } catch (error) {
      console.error(describeFailure(error));
      showUnknownError();
    }
  };
