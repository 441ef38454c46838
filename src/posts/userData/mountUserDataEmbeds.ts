import type { App } from 'vue';

import { createEmbeddedApp } from '@/ui/embeddedApps';
import { lazyComponent } from '@/ui/lazyComponent';

import { POST_REFERENCE_CONFIG } from '../content/POST_REFERENCE_CONFIG';

const { className, idAttribute } = POST_REFERENCE_CONFIG.user_data;

/** Loads with the first article that holds a table. */
const EmbedUserData = lazyComponent(() => import('./EmbedUserData.vue'));

export const createUserDataEmbedApp = (userDataId: string): App => createEmbeddedApp(EmbedUserData, { userDataId });

/** Puts the tables of an article in the places that its markup keeps for them. */
export function mountUserDataEmbeds(root: Element): void {
  for (const placeholder of root.querySelectorAll(`.${className}`)) {
    const userDataId = placeholder.getAttribute(idAttribute);
    if (!userDataId) continue;
    const container = document.createElement('div');
    placeholder.replaceWith(container);
    createUserDataEmbedApp(userDataId).mount(container);
  }
}
