import dayjs from 'dayjs';

import type { StockSummary } from '@/api/types';
import type { DisplayType, ExpressionCalculateType, Granularity, ReportType } from '@/constants';
import { EXPRESSION_CALCULATE_TYPE, EXPRESSION_TYPE, GRANULARITY, STATISTICS_ORDER } from '@/constants';
import { EXPRESSION_CALCULATE_TYPE_LABELS } from '@/i18n/labels/metrics';
import { $t as translate } from '@/i18n/translate';
import { metricsTooltip } from '@/metrics/metricsTooltip';
import type { FsChartMetricsData, MetricsDefinition } from '@/metrics/types';
import type { StatisticsSummary } from '@/utils/seriesStatistics';
import { StatisticsUtil } from '@/utils/StatisticsUtil';

import { isNumber } from './core/isNumber';
import type { FsMetricsRow, FsMetricsSource } from './fsMetricsRows';
import { filterFsRows, getOriginType, isAnnual, isSingleCurrency, readFsValue } from './fsMetricsRows';

type FsStock = Pick<StockSummary, '_id' | 'stockType' | 'name'>;

export interface FsMetricsChartInput extends FsMetricsSource {
  stocks: readonly FsStock[];
  fsMetricsList: readonly FsMetricsRow[];
  /** A scope of the statements, or "all". */
  fsOwnerType: string;
  showRatioExpressionCalculateType?: boolean;
  valueExpressionCalculateType?: ExpressionCalculateType;
  ratioExpressionCalculateType?: ExpressionCalculateType;
}

interface CagrInfo {
  startFsDate: Date;
  endFsDate: Date;
  cagr: number;
  stockName: string;
}

interface StatisticPoint {
  x: Date;
  y: number;
  originalValue: number | undefined;
  currency?: string;
  reportType?: ReportType;
  fsMetrics: FsMetricsRow;
}

export interface FsMetricsChartInfo {
  title: string;
  titleDescription?: string;
  memo?: string;
  valueExpressionCalculateTypes: readonly ExpressionCalculateType[];
  valueExpressionCalculateType: ExpressionCalculateType;
  showRatioExpressionCalculateType?: boolean;
  ratioExpressionCalculateTypes?: readonly ExpressionCalculateType[];
  ratioExpressionCalculateType?: ExpressionCalculateType;
  subTitle?: string;
  metricsData: FsChartMetricsData;
  isSingleCurrency: boolean;
  statisticDataList: StatisticPoint[];
  statisticDataDisplayType?: DisplayType;
  /** None for whole things such as people, whose average is a fraction. */
  statisticDataDecimalPlaces?: number;
  statisticDataCurrency?: string;
  statisticData: StatisticsSummary;
  statsticAnnualDataOnly: boolean;
  leftCagrInfo: CagrInfo[];
  accumulatedValue?: number;
}

const T = EXPRESSION_CALCULATE_TYPE;
const E = EXPRESSION_TYPE;
const STATUS_TYPES: readonly unknown[] = [E.NUMBER_ABC, E.PERCENTAGE_STATUS, E.NUMBER_STATUS];
const CHAINED_TOTAL_TYPES: readonly unknown[] = [E.NUMBER_ABC, E.PERCENTAGE_STATUS];
/** Sums since the start of the year: comparable between annual reports only. */
const CUMULATIVE_TYPES: readonly unknown[] = [E.NUMBER_ABY, E.PERCENTAGE_ABY];

export function getValueTypes(
  { expressionType }: MetricsDefinition,
  granularity: Granularity,
): readonly ExpressionCalculateType[] {
  const hasTotalOnly = STATUS_TYPES.includes(expressionType) || granularity === GRANULARITY.YEAR;
  return hasTotalOnly ? [T.TOTAL] : [T.TOTAL, T.CHAIN, T.TTM];
}

export function getRatioTypes(
  { expressionType }: MetricsDefinition,
  granularity: Granularity,
  valueType: ExpressionCalculateType,
): readonly ExpressionCalculateType[] {
  if (granularity === GRANULARITY.YEAR) return [T.TOTAL_Y2Y_GROWTH];
  if (valueType === T.CHAIN) return [T.CHAIN_Y2Y_GROWTH, T.CHAIN_C2C_GROWTH];
  if (valueType === T.TTM) return [T.TTM_Y2Y_GROWTH, T.TTM_C2C_GROWTH];
  return CHAINED_TOTAL_TYPES.includes(expressionType) ? [T.TOTAL_Y2Y_GROWTH, T.TOTAL_C2C_GROWTH] : [T.TOTAL_Y2Y_GROWTH];
}

/** The requested growth, or the same kind of growth of another value. */
function chooseRatioType(
  types: readonly ExpressionCalculateType[],
  requested: ExpressionCalculateType | undefined,
): ExpressionCalculateType | undefined {
  const getKind = (type: string | undefined) => type?.split('_')[1];
  if (requested && types.includes(requested)) return requested;
  return types.find((type) => requested && getKind(type) === getKind(requested)) ?? types[0];
}

function getTexts({ metricsData }: FsMetricsChartInput, valueType: ExpressionCalculateType, $t: typeof translate) {
  const { metrics, fsTableName, fieldName } = metricsData;
  const { name, label, contextLabel, expressions } = metrics;
  const { tooltipText, memo } = metrics as { tooltipText?: string; memo?: string };
  const context = contextLabel ? `(${$t(contextLabel)})` : '';
  const formula = expressions?.[valueType as 't'];
  return {
    title: name ?? $t(label ?? '') + context,
    titleDescription: tooltipText ?? metricsTooltip.getTooltip(fsTableName, fieldName, formula, contextLabel, { $t }),
    memo,
  };
}

function getStatistics(input: FsMetricsChartInput, valueType: ExpressionCalculateType, hasOneCurrency: boolean) {
  const { fsMetricsList, fsOwnerType, metricsData } = input;
  const { hasCurrency, expressionType } = metricsData.metrics;
  const stock = input.stocks[0] as FsStock;
  const statisticDataList = filterFsRows(fsMetricsList, stock, fsOwnerType).flatMap((row): StatisticPoint[] => {
    const originalValue = readFsValue(row, stock, input, getOriginType(valueType));
    const y = hasOneCurrency ? originalValue : readFsValue(row, stock, input, valueType);
    const { date: x, currency, reportType } = row;
    return y === undefined ? [] : [{ x, y, originalValue, currency, reportType, fsMetrics: row }];
  });
  const getValue = ({ originalValue, fsMetrics }: StatisticPoint) =>
    originalValue === undefined ? undefined : originalValue * (hasCurrency ? (fsMetrics.exchangeRate ?? 1) : 1);
  const statsticAnnualDataOnly = CUMULATIVE_TYPES.includes(expressionType) && valueType === T.TOTAL;
  const points = statsticAnnualDataOnly ? statisticDataList.filter(isAnnual) : statisticDataList;
  const statisticData = StatisticsUtil.getAnalyizedStatisticData(points.map(getValue), STATISTICS_ORDER.NORMAL);
  if (statsticAnnualDataOnly) {
    const values = statisticDataList.map(getValue).filter(isNumber);
    statisticData.cv = values[values.length - 1];
  }
  return { statisticDataList, statisticData, statsticAnnualDataOnly };
}

function getGrowth(input: FsMetricsChartInput, valueType: ExpressionCalculateType, isAnnualOnly: boolean) {
  const { stocks, fsMetricsList, fsOwnerType } = input;
  const leftCagrInfo: CagrInfo[] = [];
  let accumulatedValue: number | undefined;
  stocks.forEach((stock, index) => {
    const scoped = filterFsRows(fsMetricsList, stock, fsOwnerType).filter((row) => !isAnnualOnly || isAnnual(row));
    const type = isSingleCurrency(scoped) ? getOriginType(valueType) : valueType;
    const rows = scoped.flatMap((row) => {
      const value = readFsValue(row, stock, input, type);
      return value === undefined ? [] : [{ row, value }];
    });
    const [first, last] = [rows[0], rows[rows.length - 1]];
    if (!first || !last) return;
    const [startFsDate, endFsDate] = [first.row.date, last.row.date];
    const years = dayjs(endFsDate).diff(startFsDate, 'year', true);
    const cagr = StatisticsUtil.getCagr(first.value, last.value, years);
    leftCagrInfo.push({ startFsDate, endFsDate, cagr, stockName: stock.name });
    if (index) return;
    accumulatedValue = rows
      .filter(({ row }) => isAnnual(row))
      .reduce((sum, { row }) => {
        const total = readFsValue(row, stock, input, T.TOTAL_ORIGIN) ?? 0;
        return sum + total * (row.exchangeRate ?? 1);
      }, 0);
  });
  return { leftCagrInfo, accumulatedValue };
}

/** What a chart of a statement metric shows: its kinds of value and growth, its texts and its statistics. */
export function getFsMetricsChartConfig(
  input: FsMetricsChartInput,
  { $t = translate }: { $t?: typeof translate } = {},
): FsMetricsChartInfo | undefined {
  const { fsMetricsList, granularity, metricsData, showRatioExpressionCalculateType } = input;
  const lastRow = fsMetricsList[fsMetricsList.length - 1];
  if (!lastRow || !input.stocks.length) return undefined;
  const { metrics, fieldName, fsTableName } = metricsData;

  const valueTypes = getValueTypes(metrics, granularity);
  const requested = input.valueExpressionCalculateType;
  const valueType = (
    requested && valueTypes.includes(requested) ? requested : valueTypes[0]
  ) as ExpressionCalculateType;
  const ratioTypes = getRatioTypes(metrics, granularity, valueType);
  const ratioType = chooseRatioType(ratioTypes, input.ratioExpressionCalculateType);
  const hasOneCurrency = isSingleCurrency(fsMetricsList);
  const statistics = getStatistics(input, valueType, hasOneCurrency);

  return {
    ...getTexts(input, valueType, $t),
    valueExpressionCalculateTypes: valueTypes,
    valueExpressionCalculateType: valueType,
    showRatioExpressionCalculateType,
    ...(showRatioExpressionCalculateType && {
      ratioExpressionCalculateTypes: ratioTypes,
      ratioExpressionCalculateType: ratioType,
      subTitle: $t(EXPRESSION_CALCULATE_TYPE_LABELS[ratioType ?? ''], {
        GRANULARITY: granularity,
        FS_TABLE_NAME: fsTableName,
      }),
    }),
    metricsData: { metrics, fieldName, fsTableName },
    isSingleCurrency: hasOneCurrency,
    ...statistics,
    statisticDataDisplayType: metrics.displayType,
    statisticDataDecimalPlaces: statistics.statisticDataList.every(({ y }) => Number.isInteger(y))
      ? 0
      : metrics.decimalPlaces,
    statisticDataCurrency: metrics.hasCurrency ? lastRow.currency : undefined,
    ...(metrics.hasCurrency ? getGrowth(input, valueType, statistics.statsticAnnualDataOnly) : { leftCagrInfo: [] }),
  };
}
