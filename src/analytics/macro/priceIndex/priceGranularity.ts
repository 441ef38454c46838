import type { Granularity } from '@/constants';

import { granularityChoice } from '../granularityChoice';

/** One choice for the price pages of both countries. */
export const priceGranularity = (values: readonly Granularity[]) =>
  granularityChoice(values, 'analytics.macro.priceIndex');
