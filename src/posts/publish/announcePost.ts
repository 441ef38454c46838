import { globalEvents } from '@/ui/GlobalEvents';

import type { UserPost } from '../model/UserPost';

const INSERTED = 'post-list-container:insert';

/** The lists that a new post belongs to show it, unless whoever opened its sheet has already put it there. */
export function announcePost(post: UserPost): void {
  if (globalEvents.eventListeners.has(INSERTED)) void globalEvents.emits(INSERTED, post);
}
