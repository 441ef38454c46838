import { defineStore } from 'pinia';
import { shallowRef } from 'vue';

import type { OwningList } from './BasePost';

/** The list that a post belongs to while it is written. */
export const usePostRelatedListStore = defineStore('post_related_list_store', () => ({
  list: shallowRef<OwningList>(),
}));
