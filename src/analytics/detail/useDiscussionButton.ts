import type { Ref } from 'vue';

import type { StockRecord } from '@/api/types';
import { USER_POST_CONSTANTS } from '@/constants';
import { $t } from '@/i18n/translate';
import '@/posts/postTexts';
import { PublishStateArticleModalService } from '@/posts/publish/PublishStateArticleModalService';
import { globalEvents } from '@/ui/GlobalEvents';

/** Until the list is on screen. */
const SHOW_MS = 350;

/** Lets the user write about a security, and shows him what he wrote. */
export function useDiscussionButton(stock: Ref<StockRecord | undefined>, showDiscussions: () => void) {
  async function publish(): Promise<void> {
    if (!stock.value) return;
    await PublishStateArticleModalService.show({
      types: [USER_POST_CONSTANTS.POST_TYPE.STATE],
      stocks: [stock.value],
      stateTitle: $t('publish discussion'),
      willDismiss: (role, post) => {
        if (role !== 'confirm' || !post) return;
        showDiscussions();
        setTimeout(() => void globalEvents.emits('post-list-container:insert', post), SHOW_MS);
      },
    });
  }

  return { publish };
}
