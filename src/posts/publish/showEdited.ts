import { isNotNil, pick, pickBy } from 'es-toolkit';

import { USER_POST_CONSTANTS } from '@/constants';

import { getPostFromPool } from '../model/postPool';
import type { UserPost } from '../model/UserPost';

/** Without their records, new pictures couldn't be enlarged. */
const CONTENT_FIELDS = ['content', 'images', 'imageIds'] as const;
/** An article can have come out, or moved to another circle. */
const PLACE_FIELDS = ['status', 'publishDate', 'lastUpdated', 'userGroupId', 'userGroup'] as const;

/** An edited post shows its new text everywhere, also when its sheet was closed before the server answered. */
export function showEdited(saved: UserPost): void {
  const shown = getPostFromPool(saved._id) as UserPost | undefined;
  if (!shown) return;
  if (saved.type === USER_POST_CONSTANTS.POST_TYPE.COMMENT) {
    Object.assign(shown, pick(saved, CONTENT_FIELDS));
    shown.addInlineClassInFirstPNode();
  } else {
    Object.assign(shown, pick(saved, ['title', 'brief', ...CONTENT_FIELDS]));
    Object.assign(shown, pickBy(pick(saved, PLACE_FIELDS), isNotNil));
  }
}
