const INSTANT = /^\d{4}-\d{2}-\d{2}T\d{2}:\d{2}(:\d{2}(\.\d+)?)?(Z|[+-]\d{2}:?\d{2})$/;

/** The date that a text names with its time and zone, as servers write it. */
export const parseInstant = (text: string): Date | undefined => (INSTANT.test(text) ? new Date(text) : undefined);
