import type { ApiDate } from '@/api/types';
import type { USER_GROUP_CONSTANTS, ValueOf } from '@/constants';

/** Somebody's membership in a circle; its id is the membership's. */
export interface MemberRecord {
  _id: string;
  user: { _id: string; name: string; avatar?: string };
  role: ValueOf<typeof USER_GROUP_CONSTANTS.MEMBER_ROLE>;
  status: ValueOf<typeof USER_GROUP_CONSTANTS.MEMBER_STATUS>;
  memo?: string;
  date?: ApiDate;
}
