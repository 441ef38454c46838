import { cleanForDbData } from './cleanForDbData';
import * as datedSeries from './datedSeries';
import * as seriesStatistics from './seriesStatistics';

/** Statistics over lists of numbers and over dated series. */
export const StatisticsUtil = { ...seriesStatistics, ...datedSeries, cleanForDbData };
