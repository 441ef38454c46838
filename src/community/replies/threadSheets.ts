import { modalController } from '@ionic/vue';
import type { Component } from 'vue';

import { reportFailure } from '@/api/reportFailure';
import type { UserPost } from '@/posts/model/UserPost';
import { shareRunning } from '@/utils/shareRunning';

const open = shareRunning(async (load: () => Promise<{ default: Component }>, replyPost: UserPost): Promise<void> => {
  try {
    const { default: component } = await load();
    const modal = await modalController.create({ component, componentProps: { replyPost } } as Parameters<
      typeof modalController.create
    >[0]);
    await modal.present();
  } catch (error) {
    reportFailure(error);
  }
});

/** The talk that a comment belongs to. */
export const showConversation = (comment: UserPost): Promise<void> =>
  open(() => import('./ConversationModal.vue'), comment);

/** All that answers a comment. */
export const showAllReplies = (comment: UserPost): Promise<void> =>
  open(() => import('./AllRepliesModal.vue'), comment);
