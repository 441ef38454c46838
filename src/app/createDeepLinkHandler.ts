import type { Router } from 'vue-router';

import { SignInAndUpModalService } from '@/account/SignInAndUpModalService';
import { describeFailure } from '@/api/httpClient';
import { showErrorMessage, showUnknownError } from '@/api/toasts';
import { $t } from '@/i18n/translate';
import { getDeepLinkPath } from '@/utils/getDeepLinkPath';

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
      await router.push(path || '/');
      // An earlier page may have asked for it.
      await SignInAndUpModalService.hide();
    } catch (error) {
      console.error(describeFailure(error));
      showUnknownError();
    }
  };
