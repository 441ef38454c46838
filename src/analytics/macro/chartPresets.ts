import { DATA_LABELS_TYPE } from '@/constants';

const { ANNUAL, MIN_MAX, START_END } = DATA_LABELS_TYPE;

/** Which points of a series show their value. */
export const AT_ENDS = [START_END, MIN_MAX];
export const AT_ENDS_AND_YEARS = [START_END, ANNUAL, MIN_MAX];

/** The date ranges that macro pages offer. */
export const SPANS = ['20y', '10y', '5y', '3y'];
export const SPANS_TO_ONE_YEAR = [...SPANS, '2y', '1y'];
export const SPANS_OF_THIRTY_YEARS = ['30y', ...SPANS];
