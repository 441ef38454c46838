import { showErrorMessage, showSuccessMessage } from '@/api/toasts';
import { INDEXES_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';
import { openUrl } from '@/router/appRouter';
import { RouteUrlUtil } from '@/router/RouteUrlUtil';

import '../userCentreTexts';

const GROUPS = '/profile/center/my-user-groups/management';
const POST = '/profile/center/post-detail';
const DISCUSSIONS = /\/profile\/center\/my-discussions\/(article|state|comments)/;

/** Links in a notification are those of the web site: each opens the phone's own page, others open nothing. */
export function openNotificationLink(event: Event): void {
  const link = (event.target as Element).closest('a');
  const address = link?.getAttribute('href');
  if (!link || !address) return;
  event.preventDefault();
  event.stopPropagation();
  const open = (name: string, params: object, query: object = {}) =>
    openUrl(RouteUrlUtil.getUrl(name, { params: { ...params }, query: { ...query }, isMobile: true }));

  if (address === GROUPS) {
    const showApply = link.getAttribute('show-apply');
    open('profile.center.groupDetail', { groupId: link.getAttribute('group-id') }, showApply ? { showApply } : {});
  } else if (address.startsWith(POST)) {
    const postId = address.slice(POST.length).split(/[?#]/)[0]?.split('/').pop();
    if (postId) open('profile.center.postDetail', { postId, indexesType: INDEXES_TYPE.USER_POST });
    else showErrorMessage($t('Unknown url'));
  } else if (DISCUSSIONS.test(address)) {
    showSuccessMessage($t('To be constructed'));
  }
}
