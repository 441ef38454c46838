import type { ApiDate } from '@/api/types';
import type { USER_GROUP_CONSTANTS, ValueOf } from '@/constants';
import { $t } from '@/i18n/translate';

/** A circle as the lists of circles receive it. */
export interface UserGroupRecord {
  _id: string;
  name: string;
  description?: string;
  avatars?: string[];
  /** The user's own public and private circle, which every user has. */
  isPublic?: boolean;
  isPrivate?: boolean;
  memberCount?: number;
  maxMemberCount?: number;
  isInGroup?: boolean;
  newMsgCount?: number;
  latestPost?: { user?: { name: string }; brief?: string; publishDate?: ApiDate };
  applyCount?: number;
  currentMember?: {
    status: ValueOf<typeof USER_GROUP_CONSTANTS.MEMBER_STATUS>;
    role: ValueOf<typeof USER_GROUP_CONSTANTS.MEMBER_ROLE>;
  };
  invitationHtml?: string;
  applicationToken?: string;
  isSearchableByPublic?: boolean;
  isApplicable?: boolean;
  /** Set here after the user has applied. */
  isApplying?: boolean;
}

/** The names of the personal circles are message keys. */
export const getUserGroupName = ({ name, isPublic, isPrivate }: UserGroupRecord): string =>
  isPublic || isPrivate ? $t(name) : name;
