import type { Ref } from 'vue';

import { showErrorMessage } from '@/api/toasts';
import { userPostApi } from '@/api/userPostApi';
import { useRequest } from '@/api/useRequest';
import { USER_POST_CONSTANTS } from '@/constants';
import { $t } from '@/i18n/translate';
import type { useOwnSheet } from '@/ui/useOwnSheet';
import { waitForTurns } from '@/utils/inTurn';

import type { UserPost } from '../model/UserPost';
import '../postTexts';

const { DELETED, DELETED_BY_ADMIN } = USER_POST_CONSTANTS.STATUS;

/** Loads the post that is edited in a sheet. Where it was deleted elsewhere there is nothing to edit. */
export function useEditedPost(post: Ref<UserPost>, { shown, close }: ReturnType<typeof useOwnSheet>) {
  const { status, doRequest } = useRequest({ initStatus: 'success' });

  /** Answers whether there is one. */
  async function loadPost(postId: string): Promise<boolean> {
    // Else it would come without an edit that is still on its way.
    await waitForTurns(postId);
    post.value.init(await doRequest<object>(userPostApi.getPostDetail(postId)));
    if (![DELETED, DELETED_BY_ADMIN].some((gone) => gone === post.value.status)) return true;
    await shown;
    showErrorMessage($t('content had been deleted'));
    await close(undefined, 'cancel');
    return false;
  }

  return { status, loadPost };
}
