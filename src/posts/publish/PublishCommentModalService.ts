import { $t } from '@/i18n/translate';

import type { PostRecord } from '../model/createPostModel';
import type { UserPost } from '../model/UserPost';
import '../postTexts';

import { createPublishService } from './createPublishService';

/** A comment answers a post. Of a comment that is edited, the server can have left that post out. */
export type CommentInputs =
  { replyPost: PostRecord; editComment?: undefined } | { replyPost?: PostRecord; editComment: UserPost };

export const PublishCommentModalService = createPublishService<CommentInputs>({
  load: () => import('./PublishCommentModal.vue'),
  getName: () => $t('publish comment'),
  cssClass: ['zov-bottom-sheet', '__zov_ion_modal_pub_comment'],
  breakpoints: [0, 1],
  initialBreakpoint: 1,
});
