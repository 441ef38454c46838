import { createRandom } from './random';
import type { Security } from './security';

/** How many users follow a security. */
export const getFollowedNum = ({ _id }: Security): number => Math.floor(createRandom(`record ${_id}`)() * 9000);
