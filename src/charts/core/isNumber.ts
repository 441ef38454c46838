/** Missing and non-finite values are gaps of a series. */
export const isNumber = (value: unknown): value is number => Number.isFinite(value);
