import { globalEvents } from '@/ui/GlobalEvents';

import type { UserPost } from '../model/UserPost';

const INSERTED = 'post-list-container:insert';

/** Whoever opened a sheet shows what was written in it; once that is closed, the lists have to hear it themselves. */
export function announcePost(post: UserPost): void {
  if (globalEvents.eventListeners.has(INSERTED)) void globalEvents.emits(INSERTED, post);
}
