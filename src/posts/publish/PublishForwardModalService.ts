import type { PostRecord } from '../model/createPostModel';

import { createPublishService } from './createPublishService';

export interface ForwardInputs {
  /** The post that is forwarded. */
  replyPost: PostRecord;
}

export const FORWARD_MODAL_ID = '__zov_pub_forward_container';

export const PublishForwardModalService = createPublishService<ForwardInputs>({
  load: () => import('./PublishForwardModal.vue'),
  id: FORWARD_MODAL_ID,
  cssClass: FORWARD_MODAL_ID,
});
