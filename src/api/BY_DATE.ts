/** Sorts an answer that is a list of dated records. */
export const BY_DATE = ['date', 'asc'] as const;
