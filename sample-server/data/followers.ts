import { createRandom } from './random';
import type { Security } from './security';

/** How many users follow a security. */
export const getFollowedNum = ({ _id }: Security): number => Math.floor(createRandom(`record ${_id}`)() * 9000);

/** How many users don't want to see it: few of those who know it. */
export const getBlackenedNum = (security: Security): number => Math.round(getFollowedNum(security) / 150);
