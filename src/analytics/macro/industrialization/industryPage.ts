/*
 * Builds the page description for one industrial figure: totals as bars on the left axis, growth
 * as a line on the right. The filter asks for one code at one granularity, prepare may fill in the
 * growth, and build turns the records into datasets. The three share the path in growth, so the
 * value that prepare writes is the one that the line reads. A series with followsOn is requested
 * with extra years around the range, which prepare cuts off again once the growth is known.
 */
import dayjs from 'dayjs';

import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ExpressionCalculateType, Granularity } from '@/constants';
import { AREA_CURRENCY, DISPLAY_TYPE, EXPRESSION_CALCULATE_TYPE, GRANULARITY, MACRO_DATA_TYPE } from '@/constants';
import type { MessageKey } from '@/i18n/MessageKey';
import { $t } from '@/i18n/translate';

import { AT_ENDS, SPANS_TO_ONE_YEAR } from '../chartPresets';
import { MACRO_SOURCES } from '../MACRO_SOURCES';
import type { MacroPage, MacroRecord } from '../MacroPage';
import { macroSeries, mapWithPrevious, readMacroValue, setMacroValue } from '../macroSeries';

const { INDUSTRY } = MACRO_DATA_TYPE;
const { TOTAL, TOTAL_Y2Y_GROWTH } = EXPRESSION_CALCULATE_TYPE;
const { NUMBER_LARGE, NUMBER_PERCENTAGE } = DISPLAY_TYPE;

interface IndustrySeries {
  code: string;
  canvasId: string;
  title: MessageKey;
  granularity?: Granularity;
  /**
   * The kind of value that the line shows and, with followsOn, the slot that prepare writes to.
   */
  growthType?: ExpressionCalculateType;
  isMoney?: boolean;
  /** Whether a record's growth is worked out from the one before it, where the server gives none. */
  followsOn?(record: MacroRecord, previous: MacroRecord): boolean;
}

/** A figure of China's industrial enterprises with its growth. */
export function industryPage(series: IndustrySeries): MacroPage<object> {
  const { code, canvasId, title, granularity = GRANULARITY.MONTH, growthType = TOTAL_Y2Y_GROWTH } = series;
  const { isMoney, followsOn } = series;
  // The path of the growth inside a record; readTotal swaps its last key to reach the total beside
  // it.
  const growth = { code, granularity, valueType: growthType };
  const readTotal = (record: MacroRecord) => readMacroValue(record, { ...growth, valueType: TOTAL });

  return {
    sources: [MACRO_SOURCES.STATISTICS_OF_CHINA],
    spans: SPANS_TO_ONE_YEAR,
    // With followsOn the range grows by a year at both ends, so that the first visible record
    // still has a predecessor to be compared with.
    getFilter: ({ startDate, endDate }) => ({
      types: [INDUSTRY],
      metricsNames: [`${granularity}.${code}`],
      dateFlag: granularity,
      ...(followsOn && {
        startDate: dayjs(startDate).subtract(1, 'year').toDate(),
        endDate: dayjs(endDate).add(1, 'year').toDate(),
      }),
    }),
    // Expects records in ascending order, as the predecessor is simply the one before. Growth
    // comes before the date filter: with totals of 100 in 2019 and 110 in 2020, a range from 2020
    // shows 110 / 100 - 1 = 0.1, though 2019 itself is dropped. A missing total gives NaN, where a
    // zero in its place could pass for a fall of 100%.
    prepare: (records, { startDate, endDate }) =>
      followsOn
        ? mapWithPrevious(records, (record, previous) =>
            followsOn(record, previous)
              ? setMacroValue(record, growth, (readTotal(record) ?? NaN) / (readTotal(previous) ?? NaN) - 1)
              : record,
          ).filter(({ date }) => date >= startDate && date <= endDate)
        : records,
    charts: [
      {
        canvasId,
        title,
        // In the line dataset the label follows the spread of macroSeries, which would otherwise
        // name it after the code, just like the bars.
        build(records, _query, areaCode) {
          const currency = isMoney ? AREA_CURRENCY[areaCode] : undefined;
          const { BAR, LINE_MD_POINTS, LINE_SM_POINTS } = DATASET_TYPE;
          const getLine = granularity === GRANULARITY.YEAR ? LINE_MD_POINTS : LINE_SM_POINTS;
          return {
            period: granularity,
            labels: AT_ENDS,
            axes: {
              yAxisLeft: { displayType: NUMBER_LARGE, unit: currency },
              yAxisRight: { position: 'right', displayType: NUMBER_PERCENTAGE },
            },
            datasets: [
              {
                ...BAR(0),
                ...macroSeries(records, { type: INDUSTRY, code, granularity, currency }),
                showUpDownColorOfMinMax: true,
              },
              {
                ...getLine(1),
                yAxisID: 'yAxisRight',
                ...macroSeries(records, { type: INDUSTRY, ...growth }),
                label: $t('growth rate'),
                disableDataLabels: true,
                trimZeroPoints: true,
              },
            ],
          };
        },
      },
    ],
  };
}
