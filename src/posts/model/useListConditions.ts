import { watch } from 'vue';

import type { DiscussionPostList } from './DiscussionPostList';

/** A post that gets another status, or moves to another circle, leaves the lists that it no longer belongs to. */
export function useListConditions(getPosts: () => DiscussionPostList | undefined): void {
  watch(
    () => getPosts()?.list.filter((post) => !getPosts()?.hasPlaceFor(post)),
    (misplaced) => misplaced?.forEach(({ _id }) => getPosts()?.deletePostById(_id)),
  );
}
