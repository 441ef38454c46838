import { mapValues } from 'es-toolkit';
import type { Component } from 'vue';

import { ANNOUNCEMENT_INDEXES_TYPES, INDEXES_TYPE, USER_POST_CONSTANTS } from '@/constants';
import type { PostRecord } from '@/posts/model/createPostModel';
import { lazyComponent } from '@/ui/lazyComponent';

const { STATE, ARTICLE, COMMENT } = USER_POST_CONSTANTS.POST_TYPE;

const loadAnnouncement = () => import('./AnnouncementContent.vue');

/** By the source of a post, or by the type of what users write. */
const LOADERS: Record<string, () => Promise<{ default: Component }>> = {
  ...Object.fromEntries(ANNOUNCEMENT_INDEXES_TYPES.map((type) => [type, loadAnnouncement])),
  [INDEXES_TYPE.CN_SHAREHOLDERS_INTERACTION]: () => import('./CompanyShareholdersInteractionContent.vue'),
  [INDEXES_TYPE.USER_SUBSCRIBED_NOTIFICATION]: () => import('@/notifications/SnContent.vue'),
  [INDEXES_TYPE.USER_DATA]: () => import('@/posts/userData/UserDataContent.vue'),
  [STATE]: () => import('./StateContent.vue'),
  [ARTICLE]: () => import('./ArticleContent.vue'),
  [COMMENT]: () => import('./CommentContent.vue'),
};

/** They load when a list first needs them, once for all posts; some of them show posts again. */
const CONTENTS = mapValues(LOADERS, lazyComponent);

export function getPostContentKind(post: PostRecord): string {
  const { indexesType, type = COMMENT } = post as { indexesType: string; type?: string };
  return [indexesType, type].find((kind) => kind in LOADERS) ?? COMMENT;
}

export const getPostContent = (kind: string): Component | undefined => CONTENTS[kind];

/** For lists that know what they will show: it comes while the server is asked. */
export function preloadPostContents(kinds: readonly string[]): void {
  // A post reports the failure when it is shown.
  for (const kind of kinds) LOADERS[kind]?.().catch(() => undefined);
}
