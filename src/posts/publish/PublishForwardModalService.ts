import { $t } from '@/i18n/translate';

import type { PostRecord } from '../model/createPostModel';
import '../postTexts';

import { createPublishService } from './createPublishService';

interface ForwardInputs {
  /** The post that is forwarded. */
  replyPost: PostRecord;
}

export const FORWARD_MODAL_ID = '__zov_pub_forward_container';

export const PublishForwardModalService = createPublishService<ForwardInputs>({
  load: () => import('./PublishForwardModal.vue'),
  getName: () => $t('select user groups'),
  id: FORWARD_MODAL_ID,
  cssClass: FORWARD_MODAL_ID,
});
