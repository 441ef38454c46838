import { shallowRef } from 'vue';

/** Whether a request has got no answer, or nobody knows yet who the user is; until the server answers again. */
export const isConnectionLost = shallowRef(false);
