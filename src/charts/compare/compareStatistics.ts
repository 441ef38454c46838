/*
 * Condenses the points of one drawn series into the figures of CompareStatisticsInfo.
 * getStatisticsInfo first picks the values that count, then reads them in two orders: as given for
 * the latest value and the volatility, and ascending for the extremes, the median and the
 * position. The points must come oldest first, since the last value that counts is taken as the
 * latest.
 */
import type { DisplayType, FsTableName, ReportType, ValueOf } from '@/constants';
import { EXPRESSION_CALCULATE_TYPE, FS_TABLE_NAME, REPORT_TYPE, STATISTICS_ORDER } from '@/constants';
import {
  getMedianValue,
  getNegativeLargerValuePosition,
  getNormalValuePosition,
  getStandardDeviation,
  parseSortedData,
} from '@/utils/seriesStatistics';

import { isNumber } from '../core/isNumber';

/** What a series looked like over the whole span. */
export interface CompareStatisticsInfo {
  historicalVolatility: number;
  standardDeviation: number;
  variance: number;
  latestValue?: number;
  latestPosition: number;
  medianValue: number;
  averageValue: number;
  maxValue: number;
  minValue: number;
  total: number;
  displayType?: DisplayType;
  currency?: string;
  hasCurrency: boolean;
}

interface StatisticsSettings {
  displayType?: DisplayType;
  numberType: ValueOf<typeof STATISTICS_ORDER>;
  currency?: string;
  hasCurrency?: boolean;
  calculateType?: string;
  tableName?: FsTableName;
}

interface StatisticsPoint {
  y: number | null | undefined;
  reportType?: ReportType;
}

const VOLATILITY_FACTOR = 2;

/**
 * Because slice(1) moves the indexes by one, values[index] is the predecessor of value: 100, 110,
 * 99 gives the changes 0.1 and -0.1. A predecessor of zero makes its change infinite or NaN.
 */
function getHistoricalVolatility(values: readonly number[]): number {
  const changes = values.slice(1).map((value, index) => value / (values[index] as number) - 1);
  return VOLATILITY_FACTOR * getStandardDeviation(changes);
}

export function getStatisticsInfo(
  points: readonly StatisticsPoint[],
  settings: StatisticsSettings,
): CompareStatisticsInfo {
  const { displayType, numberType, currency, hasCurrency = false, calculateType, tableName } = settings;
  // The total of a quarter says nothing beside that of a year.
  const isWhole = tableName === FS_TABLE_NAME.BALANCE_SHEET || calculateType !== EXPRESSION_CALCULATE_TYPE.TOTAL;
  // For a total outside the balance sheet, points of any report but the annual one drop out;
  // points without a reportType stay.
  const values = points.flatMap(({ y, reportType }) =>
    isNumber(y) && (!reportType || reportType === REPORT_TYPE.ANNUAL_REPORT || isWhole) ? [y] : [],
  );
  // Sorts a copy, because the last entry of values must stay the latest in time.
  const sorted = [...values].sort((a, b) => a - b);
  const latestValue = values[values.length - 1];
  const total = values.reduce((sum, value) => sum + value, 0);
  const standardDeviation = getStandardDeviation(values);
  const getPosition =
    numberType === STATISTICS_ORDER.NEGATIVE_LARGER ? getNegativeLargerValuePosition : getNormalValuePosition;
  // Without values the average is NaN (0 / 0), the maximum -Infinity, the minimum Infinity and
  // latestValue undefined.
  return {
    historicalVolatility: getHistoricalVolatility(values),
    standardDeviation,
    variance: standardDeviation ** 2,
    latestValue,
    latestPosition: getPosition(sorted, latestValue),
    medianValue: getMedianValue(parseSortedData(sorted, numberType).sortedData),
    averageValue: total / values.length,
    maxValue: sorted[sorted.length - 1] ?? -Infinity,
    minValue: sorted[0] ?? Infinity,
    total,
    displayType,
    currency,
    hasCurrency,
  };
}
