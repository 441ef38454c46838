import type { StockSummary } from '@/api/types';
import { $t } from '@/i18n/translate';

import type { PostType, UserPost } from '../model/UserPost';
import '../postTexts';

import { createPublishService } from './createPublishService';

interface StateArticleInputs {
  /** The kinds that can be written, each with a tab. */
  types: PostType[];
  editPost?: UserPost;
  /** What a new state is about. */
  stocks?: StockSummary[];
  tag?: string;
  fromDraftBox?: boolean;
  stateTitle?: string;
  articleTitle?: string;
  defaultUserGroupId?: string;
}

export const PublishStateArticleModalService = createPublishService<StateArticleInputs>({
  load: () => import('./PublishStateArticleModal.vue'),
  getName: () => $t('publish'),
  id: '__zov_ion_modal_pub_state_article',
  opensAnew: true,
});
