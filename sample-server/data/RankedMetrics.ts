/** Values of hot metrics by their codes. */
export type RankedMetrics = Record<string, string | number | boolean | null>;
