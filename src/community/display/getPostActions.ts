/*
 * Works out which actions to offer on a post from its type, its status, its owner and the user's
 * role in its circle, and returns them in the order pin, edit, delete.
 */
import type { UserRecord } from '@/api/types';
import { INDEXES_TYPE, USER_GROUP_CONSTANTS, USER_POST_CONSTANTS } from '@/constants';
import type { PostRecord } from '@/posts/model/createPostModel';

const { STATUS, PRIORITY } = USER_POST_CONSTANTS;
const { CREATOR, ADMIN } = USER_GROUP_CONSTANTS.MEMBER_ROLE;

export type PostAction = 'pin-top' | 'edit' | 'delete';

/** Pinning and unpinning are one action under two names. */
export interface OfferedAction {
  action: PostAction;
  isPinned?: boolean;
}

const OWNED_TYPES: string[] = [
  INDEXES_TYPE.USER_POST,
  INDEXES_TYPE.USER_DATA,
  INDEXES_TYPE.USER_SUBSCRIBED_NOTIFICATION,
];

/** What the user may do with a post; in a circle's own list its creator pins too. */
export function getPostActions(
  post: PostRecord,
  user: Partial<UserRecord> | undefined,
  canPin: boolean,
): OfferedAction[] {
  if (!OWNED_TYPES.includes(post.indexesType)) return [];
  const { status, userGroupId, priority, isMine } = post as {
    status?: string;
    userGroupId?: string;
    priority?: number;
    isMine?: boolean;
  };
  // Undefined when the user doesn't belong to the post's circle, which rules out the actions that
  // need a role.
  const role = user?.userGroups?.find(({ _id }) => _id === userGroupId)?.member.role;
  const isDeletedByAdmin = status === STATUS.DELETED_BY_ADMIN;
  const actions: OfferedAction[] = [];

  if (canPin && role === CREATOR && !isDeletedByAdmin) {
    actions.push({ action: 'pin-top', isPinned: priority === PRIORITY.PINNED });
  }
  // A post that an admin deleted can still be deleted by its owner but no longer edited.
  if (isMine && status !== STATUS.DELETED) {
    if (post.indexesType === INDEXES_TYPE.USER_POST && !isDeletedByAdmin) actions.push({ action: 'edit' });
    actions.push({ action: 'delete' });
  }
  // Requires !isMine, so delete is never offered twice.
  if (!isMine && (role === CREATOR || role === ADMIN) && !isDeletedByAdmin) actions.push({ action: 'delete' });
  return actions;
}
