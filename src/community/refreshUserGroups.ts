import { globalEvents } from '@/ui/GlobalEvents';

const REFRESH = 'my-user-groups:refresh';

/** The lists of posts that are there load anew. */
export function refreshUserGroups(): void {
  if (globalEvents.eventListeners.has(REFRESH)) void globalEvents.emits(REFRESH);
}
