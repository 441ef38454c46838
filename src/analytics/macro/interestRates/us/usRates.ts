import { MACRO_DATA_TYPE } from '@/constants';

import { MACRO_SOURCES } from '../../MACRO_SOURCES';

/** What the pages of American rates have in common. */
export const US_RATES = { type: MACRO_DATA_TYPE.INTEREST_RATES, sources: [MACRO_SOURCES.FEDERAL_RESERVE] };
