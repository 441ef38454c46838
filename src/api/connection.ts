import { shallowRef } from 'vue';

/** Whether a request has got no answer, until the server is known to answer again. */
export const isConnectionLost = shallowRef(false);
