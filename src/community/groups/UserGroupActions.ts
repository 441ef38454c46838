import { groupApi } from '@/api/groupApi';
import { whileLoading } from '@/api/loading';
import { showSuccessMessage } from '@/api/toasts';
import { USER_GROUP_CONSTANTS } from '@/constants';
import { escapeHtml } from '@/i18n/escapeHtml';
import { $t } from '@/i18n/translate';
import type { ConfirmAnswer } from '@/ui/dialogs';
import { showConfirm, showConfirmMessage, showLazyConfirm } from '@/ui/dialogs';
import { globalEvents } from '@/ui/GlobalEvents';
import { openSheet } from '@/ui/openSheet';
import { cleanPostHtml } from '@/utils/cleanPostHtml';

import '../communityTexts';

import { setOwnRole } from './setOwnRole';
import { removeOwnUserGroup } from './useOwnUserGroups';
import { changePublicUserGroup, removePublicUserGroup } from './usePublicUserGroups';
import type { UserGroupRecord } from './UserGroupRecord';

const { APPLY } = USER_GROUP_CONSTANTS.MEMBER_STATUS;
const APPLIED = 'user-group:apply';

const askDangerous = (message: string, title: string, okTitle: string): Promise<boolean> =>
  showConfirmMessage(message, { title, okTitle, okButtonClass: 'text-danger', cancelTitle: $t('cancel') });

/** The lists and the user's own record were loaded while he was a member. */
function forgetMembership(groupId: string): void {
  removeOwnUserGroup(groupId);
  setOwnRole(groupId);
}

/** What a user does with circles. */
export class UserGroupActions {
  /** Changes a circle, or creates one; the answer holds it. */
  static modify(group?: UserGroupRecord): Promise<ConfirmAnswer<UserGroupRecord>> {
    return showLazyConfirm(() => import('./GroupModifyDialog.vue'), { group });
  }

  /** Takes an invitation or an application link; the answer says whether the user has joined. */
  static apply(): Promise<ConfirmAnswer<boolean>> {
    return showLazyConfirm(() => import('./GroupApplyDialog.vue'));
  }

  static async invitation(groupId: string): Promise<void> {
    await openSheet(() => import('./GroupInvitation.vue'), {
      cssClass: 'modal-default zov-bottom-sheet',
      breakpoints: [0, 1],
      initialBreakpoint: 1,
      componentProps: { groupId },
    });
  }

  /** False when the user declined. */
  static async delete(groupId: string): Promise<boolean> {
    const isConfirmed = await askDangerous(
      $t('After remove the group, all related discussions will never be restored. Are you sure to continue?'),
      $t('Remove group'),
      $t('remove'),
    );
    if (!isConfirmed) return false;
    await whileLoading(() => groupApi.deleteOwnGroup(groupId));
    forgetMembership(groupId);
    removePublicUserGroup(groupId);
    return true;
  }

  /** False when the user declined. */
  static async quit(groupId: string): Promise<boolean> {
    const isConfirmed = await askDangerous(
      $t('After quiting the group, you will not receive any updates in this group. Are you sure to continue?'),
      $t('Quit group'),
      $t('quit'),
    );
    if (!isConfirmed) return false;
    await whileLoading(() => groupApi.quitGroup(groupId));
    forgetMembership(groupId);
    changePublicUserGroup(groupId, { isInGroup: false });
    return true;
  }

  /** Asks to join a circle that anybody can find; true once the user has applied, now or before. */
  static async applyPublicUserGroup(group: UserGroupRecord): Promise<true | undefined> {
    const hasApplied = group.currentMember?.status === APPLY;
    const count = `<span class="text-muted">(${Number(group.memberCount ?? 0)})</span>`;
    const { confirmed } = await showConfirm({
      headerClass: 'dialog-header border-bottom bg-light',
      title: `<h4>${escapeHtml(group.name)} ${count}</h4>`,
      titleUseHtml: true,
      message: cleanPostHtml(group.invitationHtml),
      messageUseHtml: true,
      okOnly: hasApplied,
      okTitle: hasApplied
        ? $t('already applied to join the group, please wait for the approval.')
        : $t('apply to join the group'),
      cancelTitle: $t('cancel'),
    });
    if (hasApplied) return true;
    if (!confirmed) return undefined;
    await whileLoading(() => groupApi.applyGroup(group._id, group.applicationToken ?? ''));
    showSuccessMessage($t('Apply Successfully'));
    if (globalEvents.eventListeners.has(APPLIED)) void globalEvents.emits(APPLIED, group._id);
    return true;
  }
}

/** Asks to join, and notes on the circle that the user has. */
export async function applyFromPreview(group: UserGroupRecord | undefined): Promise<void> {
  if (!group || !(await UserGroupActions.applyPublicUserGroup(group))) return;
  const { MEMBER } = USER_GROUP_CONSTANTS.MEMBER_ROLE;
  group.currentMember = { role: MEMBER, ...group.currentMember, status: APPLY };
}
