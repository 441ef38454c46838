import dayjs from 'dayjs';

import type { DisplayType, Granularity, STATISTICS_DATA_TYPE, ValueOf } from '@/constants';
import { FS_TABLE_NAME, GRANULARITY, SORT_TYPE, STATISTICS_DATA_TYPE as STATISTIC } from '@/constants';
import type { ColorSettings } from '@/format/getColorSign';
import { getIndexFsConfig } from '@/metrics/getIndexFsConfig';
import { getIndustryFsConfig } from '@/metrics/getIndustryFsConfig';
import type { WeightingType } from '@/metrics/types';
import { readPath } from '@/utils/readPath';
import type { SortOrder } from '@/utils/SortedListUtil';
import { SortedListUtil } from '@/utils/SortedListUtil';
import { SortTypeUtil } from '@/utils/SortTypeUtil';

import type { TableStock } from './TableStock';

type Statistic = ValueOf<typeof STATISTICS_DATA_TYPE>;
type Statistics = Partial<Record<Statistic, { value?: number | null }>>;

/** An index or industry with its valuation statistics and its statement metrics of several dates. */
export interface IiMixMetricsRow {
  stock: TableStock;
  pm?: Record<string, unknown> & {
    date?: Date;
    /** By metric, span and weighting. */
    statistics?: Partial<Record<string, Partial<Record<string, Partial<Record<string, Statistics>>>>>>;
  };
  /** Values by column path and report date. */
  fsm?: Record<string, unknown>;
  metrics?: Record<string, unknown>;
}

export interface FsMetricsColumnConfig {
  name: string;
  fsMetricsType: WeightingType;
  tableName: string;
  expressionCaculateType: 't';
  path: string;
  displayType?: DisplayType;
  hasCurrency: boolean;
  colorSettings?: ColorSettings;
  label?: string;
}

interface Range {
  min?: number;
  max?: number;
}

/** The newest quarter that all companies have reported on in a month, with its distance to the current year. */
function getReportedQuarter(month: number): [quarter: number, yearOffset: number] {
  if (month <= 4) return [3, -1];
  if (month <= 8) return [1, 0];
  return month <= 10 ? [2, 0] : [3, 0];
}

const getQuarterEnd = (year: number, quarter: number): string =>
  dayjs(new Date(year, quarter * 3, 0)).format('YYYY-MM-DD');

const VALUATION_METRICS = ['pe_ttm', 'pb', 'ps_ttm'];
const MAX_VALUES: Partial<Record<string, number>> = { pe_ttm: 150, pb: 49, ps_ttm: 36 };
const RANGE_STATISTICS = [
  STATISTIC.CURRENT_VAL,
  STATISTIC.CURRENT_VAL_POSITION,
  STATISTIC.QUANTILE20_VAL,
  STATISTIC.QUANTILE80_VAL,
];
const PERIODS = [GRANULARITY.QUARTER, GRANULARITY.HALF_YEAR, GRANULARITY.YEAR];

const isStatistic = (value: string | undefined): value is Statistic =>
  (Object.values(STATISTIC) as (string | undefined)[]).includes(value);

/** The range of a statistic over a list: losses count as 0, and outliers don't stretch it. */
export function getStatisticRange(
  records: readonly (Statistics | undefined)[],
  statistic: Statistic,
  metricsName: string,
): Range {
  const values = records.flatMap((record) => {
    const value = record?.[statistic]?.value;
    return typeof value === 'number' && !Number.isNaN(value) ? value : [];
  });
  if (!values.length) return {};
  const limit = statistic === STATISTIC.CURRENT_VAL_POSITION ? undefined : MAX_VALUES[metricsName];
  return { min: Math.max(Math.min(...values), 0), max: Math.min(Math.max(...values), limit ?? Infinity) };
}

/** Lists of indices and industries: valuation statistics beside a statement metric over three report dates. */
export class MixMetricsListUtil {
  /** The newest report date, the last year end before it and the same quarter a year earlier. */
  static getFsMetricsDates(source?: string): string[] {
    const today = dayjs();
    const year = today.year();
    if (source === 'hsi') {
      const [lastYear, middle] = [`${year - 1}-12-31`, `${year - 1}-06-30`];
      const isSecondHalf = today.subtract(6, 'month').year() === year;
      return isSecondHalf
        ? [lastYear, middle, `${year - 2}-12-31`]
        : [middle, `${year - 2}-12-31`, `${year - 2}-06-30`];
    }
    const [quarter, offset] = getReportedQuarter(today.month() + 1);
    const reportYear = year + offset;
    return [
      getQuarterEnd(reportYear, quarter),
      getQuarterEnd(reportYear - 1, 4),
      getQuarterEnd(reportYear - 1, quarter),
    ];
  }

  static getFsMetricsConfigList(
    stockType: 'index' | 'industry',
    names: readonly string[],
    fsMetricsType: WeightingType = 'mcw',
  ): FsMetricsColumnConfig[] {
    const tableName = FS_TABLE_NAME.METRICS;
    const config = stockType === 'index' ? getIndexFsConfig('cn') : getIndustryFsConfig('cn');
    return names.map((name) => {
      const { displayType, hasCurrency, colorSettings, label } = config.non_financial?.[tableName]?.[name] ?? {};
      return {
        name,
        fsMetricsType,
        tableName,
        expressionCaculateType: 't',
        path: [fsMetricsType, tableName, name, 't'].join('.'),
        displayType,
        hasCurrency: Boolean(hasCurrency),
        colorSettings,
        label: label ?? undefined,
      };
    });
  }

  static sortMixMetricsList<T extends IiMixMetricsRow>(
    rows: readonly T[],
    sortName: string,
    sortOrder: SortOrder,
    metricsType: WeightingType,
    granularity: Granularity,
  ): T[] {
    const [table = '', metricsName = '', third] = sortName.split('.');
    if (table !== 'pm' || !VALUATION_METRICS.includes(metricsName)) {
      const sortTypes = [SORT_TYPE.NULL_UNDEFINED_NAN_TO_END];
      return SortedListUtil.sort(rows, { sortTypes, iteratees: [sortName], orders: [sortOrder] });
    }
    const statistic = isStatistic(third) ? third : STATISTIC.CURRENT_VAL;
    return SortedListUtil.sort(rows, {
      sortTypes:
        statistic === STATISTIC.CURRENT_VAL_POSITION
          ? [SORT_TYPE.NULL_UNDEFINED_NAN_TO_END]
          : SortTypeUtil.getSortTypes(table, metricsName),
      iteratees: [({ pm }) => pm?.statistics?.[metricsName]?.[granularity]?.[metricsType]?.[statistic]?.value],
      orders: [sortOrder],
    });
  }

  static getPriceMetricsAttrStatisticInfo(
    rows: readonly IiMixMetricsRow[],
    metricsNames: readonly string[],
    granularity: Granularity,
    metricsType: WeightingType,
  ): Record<string, Partial<Record<Statistic, Range>>> {
    return Object.fromEntries(
      metricsNames.map((name) => {
        const records = rows.map(({ pm }) => pm?.statistics?.[name]?.[granularity]?.[metricsType]);
        return [name, Object.fromEntries(RANGE_STATISTICS.map((key) => [key, getStatisticRange(records, key, name)]))];
      }),
    );
  }

  /** The fields that an endpoint must send for these columns. */
  static getTableFields(configs: readonly FsMetricsColumnConfig[]): string[] {
    return configs.flatMap(({ fsMetricsType, tableName, name, expressionCaculateType }) =>
      PERIODS.map((period) => ['metrics', fsMetricsType, period, tableName, name, expressionCaculateType].join('.')),
    );
  }

  /** The value of the wanted period, or else of the shortest one that the row has. */
  static getMetricsValue(
    row: IiMixMetricsRow,
    { fsMetricsType, tableName, name, expressionCaculateType }: FsMetricsColumnConfig,
    granularity: Granularity = GRANULARITY.QUARTER,
  ): unknown {
    const record = [granularity, ...PERIODS]
      .map((period) => readPath(row.metrics, `${fsMetricsType}.${period}`))
      .find((value) => value);
    return readPath(record, [tableName, name, expressionCaculateType].join('.'));
  }
}
