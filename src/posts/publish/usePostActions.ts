import '@/analytics/shared/sharedTexts';
import type { Ref } from 'vue';
import { ref } from 'vue';

import { showErrorMessage, showSuccessMessage } from '@/api/toasts';
import { USER_POST_CONSTANTS } from '@/constants';
import { POST_TYPE_LABELS } from '@/i18n/labels/community';
import { $t } from '@/i18n/translate';
import { showConfirmMessage } from '@/ui/dialogs';

import type { PostRecord } from '../model/createPostModel';
import { createPostModel } from '../model/createPostModel';
import { BasePost } from '../model/BasePost';
import type { ArrivedPost } from '../model/findSentPost';
import { UserDataPost } from '../model/UserDataPost';
import { UserPost } from '../model/UserPost';
import '../postTexts';

import { showInList } from './showInList';

const { POST_TYPE, STATUS } = USER_POST_CONSTANTS;

const getTypeName = ({ type }: UserPost): string => $t(POST_TYPE_LABELS[type]);

interface PostActionOptions {
  /** Shows a notice while a post is being sent, until it is closed. */
  showLoadingToast?: (notice: { message: string; duration: number }) => { close: () => unknown };
}

/** Writes one post to the server and tells the author how that went. Failures are the caller's to report. */
export function usePostActions<T extends PostRecord = UserPost>(
  data: object,
  { showLoadingToast }: PostActionOptions = {},
) {
  const post = ref(data instanceof BasePost ? data : createPostModel(data)) as Ref<T>;
  const original = post.value.clone() as T;

  async function send(work: () => Promise<unknown>, message: string | false): Promise<void> {
    const notice = message ? showLoadingToast?.({ message, duration: 0 }) : undefined;
    await work().finally(() => notice?.close());
  }

  async function onCreatePost(isSilent = false, arrived?: ArrivedPost, signal?: AbortSignal): Promise<void> {
    const record = post.value as UserPost;
    const needsGroup = !record.isArticle && record.status !== STATUS.DRAFT;
    if (needsGroup && !record.userGroupId) throw new Error($t('Should have at lease one user group selected'));
    await send(() => record.create(arrived, signal), !isSilent && $t('creating...'));
    if (!isSilent) showSuccessMessage($t('Post {postType} successfully', { postType: getTypeName(record) }));
  }

  async function onUpdatePost(isSilent = false, signal?: AbortSignal): Promise<void> {
    const record = post.value as UserPost;
    await send(() => record.update(signal), !isSilent && $t('updating...'));
    const wasPublished = (original as UserPost).status === STATUS.PUBLISHED;
    if (record.isArticle && record.status === STATUS.PUBLISHED && !wasPublished) showInList(record);
    if (isSilent) return;
    showSuccessMessage(
      record.status === STATUS.PUBLISHED
        ? $t('Update {postType} successfully', { postType: getTypeName(record) })
        : $t('Submitted for audit successfully'),
    );
  }

  function askToDelete(record: PostRecord): Promise<boolean> {
    const isUserPost = record instanceof UserPost;
    const postType = isUserPost ? getTypeName(record) : '';
    return showConfirmMessage(
      isUserPost
        ? $t('Are you sure to delete this {postType}', { postType })
        : $t('Are you sure to delete? Be aware, you cannot retrive data after deleted.'),
      {
        title: isUserPost ? $t('Delete {postType}', { postType }) : $t('Delete this item'),
        bodyClass: 'text-danger',
        okTitle: $t('Yes'),
        cancelTitle: $t('No'),
      },
    );
  }

  /** True after the deletion, nothing for user data without its file. */
  async function onDeletePost(): Promise<boolean | undefined> {
    const record: PostRecord = post.value;
    if (record instanceof UserDataPost && !record.file) {
      showErrorMessage($t('User data corrupted, can not be deleted'));
      return undefined;
    }
    if (!(await askToDelete(record))) return false;
    try {
      const answer = await record.delete();
      if (record instanceof UserPost && record.ancestorPostIds.length) {
        if (record.type === POST_TYPE.STATE || record.forward) record.ancestorIncreaseForwardsNum(-1);
        if (record.type === POST_TYPE.COMMENT) record.ancestorIncreaseCommentsNum(-Number(answer));
      }
      record.list?.deletePostById(record._id);
      showSuccessMessage($t('Delete successfully'));
      return true;
    } catch (error) {
      console.error(error);
      return false;
    }
  }

  function onRevertPost(): void {
    post.value = original;
  }

  return { post, onCreatePost, onUpdatePost, onDeletePost, onRevertPost };
}
