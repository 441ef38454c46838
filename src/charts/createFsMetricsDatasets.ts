import type { StockRecord } from '@/api/types';
import type { ExpressionCalculateType } from '@/constants';
import { AREA_CODE, CONSOLIDATION_TYPE, DISPLAY_TYPE, GROWTH_EXPRESSION_TYPES, STOCK_TYPE } from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { CONSOLIDATION_TYPE_LABELS } from '@/i18n/labels/metrics';
import { INDUSTRY_SOURCE_LABELS } from '@/i18n/labels/securities';
import { $t } from '@/i18n/translate';
import { formatAreaDate } from '@/utils/dateText';

import { isNumber } from './core/isNumber';
import { CHART_CONFIG, DATASET_TYPE } from './core/CHART_CONFIG';
import { MobileChartService } from './core/MobileChartService';
import type { ChartDataPoint, ChartDataset } from './core/types';
import type { FsMetricsRow, FsMetricsSource } from './fsMetricsRows';
import { ALL_OWNER_TYPES, filterFsRows, getOriginType, isSingleCurrency, readFsValue } from './fsMetricsRows';
import type { FsMetricsChartInfo } from './getFsMetricsChartConfig';

export interface FsMetricsSeriesSettings extends FsMetricsSource {
  stocks: readonly StockRecord[];
  fsMetricsList: readonly FsMetricsRow[];
  fsOwnerType: string;
  info: FsMetricsChartInfo;
}

interface Series {
  stock: StockRecord;
  ownerType: string;
  colorIndex: number;
  prefix: string;
}

const RISING = 'red';
const FALLING = '#198754';

const getGroupKey = ({ stockId, ownerType }: FsMetricsRow): string => `${stockId}.${ownerType}`;

/** One for each security, or for each scope of the first security. */
function getSeriesList({ stocks, fsOwnerType }: FsMetricsSeriesSettings): Series[] {
  const [own] = stocks;
  if (own && fsOwnerType === ALL_OWNER_TYPES) {
    return Object.values(CONSOLIDATION_TYPE).map((ownerType, colorIndex) => ({
      stock: own,
      ownerType,
      colorIndex,
      prefix: `${$t(CONSOLIDATION_TYPE_LABELS[ownerType])} - `,
    }));
  }
  return stocks.map((stock, colorIndex) => {
    const hasSource = own?.stockType === STOCK_TYPE.COMPANY && stock.stockType === STOCK_TYPE.INDUSTRY;
    const source = hasSource && INDUSTRY_SOURCE_LABELS[stock.source ?? ''];
    const name = stock.name + (source ? `(${$t(source)})` : '');
    return { stock, ownerType: fsOwnerType, colorIndex, prefix: stocks.length > 1 ? `${name} - ` : '' };
  });
}

function createPointReader(settings: FsMetricsSeriesSettings, type: ExpressionCalculateType, hasCurrency: boolean) {
  const { fsMetricsList, metricsData } = settings;
  const hasOneCurrency = isSingleCurrency(fsMetricsList);
  const hasOneGroup = new Set(fsMetricsList.map(getGroupKey)).size === 1;
  const [first] = fsMetricsList;
  const firstGroup = fsMetricsList.filter((row) => first && getGroupKey(row) === getGroupKey(first));
  const latestCurrency = firstGroup[firstGroup.length - 1]?.currency;

  return (row: FsMetricsRow, stock: StockRecord): ChartDataPoint[] => {
    const displayValue = readFsValue(row, stock, settings, getOriginType(type));
    const converted = readFsValue(row, stock, settings, type);
    const rated = hasCurrency && isNumber(displayValue) ? displayValue * (row.exchangeRate ?? 1) : converted;
    const y = hasOneCurrency ? displayValue : hasOneGroup ? rated : converted;
    if (!isNumber(y)) return [];
    const currency = hasOneCurrency || hasOneGroup ? latestCurrency : stock.currency;
    return [
      {
        x: row.date,
        y,
        displayValue,
        reportType: row.reportType,
        fsMetrics: row,
        decimalPlaces: metricsData.metrics.decimalPlaces,
        ...(hasCurrency && { displayCurrency: row.currency, currency }),
      },
    ];
  };
}

/** Reads the points of a series; an industry is compared at the report dates of the page's own security. */
function createSeriesReader(settings: FsMetricsSeriesSettings, own: Series | undefined) {
  const { fsMetricsList } = settings;
  const areaCode = own?.stock.areaCode ?? AREA_CODE.CN;
  const getMonth = (date: ChartDataPoint['x']) => formatAreaDate(date, { areaCode, format: 'YYYYMM' });
  const ownRows = own ? filterFsRows(fsMetricsList, own.stock, own.ownerType) : [];
  const ownMonths = new Set(ownRows.map(({ date }) => getMonth(date)));

  return (series: Series, type: ExpressionCalculateType, hasCurrency: boolean): ChartDataPoint[] => {
    const readPoint = createPointReader(settings, type, hasCurrency);
    const isGuest = series !== own && series.stock.stockType === STOCK_TYPE.INDUSTRY;
    return filterFsRows(fsMetricsList, series.stock, series.ownerType)
      .filter(({ date }) => !isGuest || ownMonths.has(getMonth(date)))
      .flatMap((row) => readPoint(row, series.stock));
  };
}

/** Growth points are red above zero and green below. */
function getSignColors({ data, backgroundColor }: ChartDataset) {
  const colors = data.map(({ y }) => {
    const value = y ?? 0;
    return value > 0 ? RISING : value < 0 ? FALLING : (backgroundColor as string);
  });
  return { pointBackgroundColor: colors, pointHoverBackgroundColor: colors, pointHoverBorderColor: colors };
}

/** An outlier of one security must not flatten the others. */
function clampTogether(datasets: readonly ChartDataset[]): void {
  const getValues = ({ data }: ChartDataset) => data.map(({ y }) => y);
  const sample = datasets.flatMap(getValues);
  for (const dataset of datasets) {
    const { displayData } = MobileChartService.parseFsMetricsData(getValues(dataset), sample);
    dataset.data.forEach((point, index) => Object.assign(point, { value: point.y, y: displayData[index] }));
  }
}

/** The value series and, when it is shown, the growth of each. */
export function createFsMetricsDatasets(settings: FsMetricsSeriesSettings): ChartDataset[] {
  const { info, metricsData } = settings;
  const { metrics } = metricsData;
  const { YELLOW_COLOR_INDEX } = CHART_CONFIG;
  const seriesList = getSeriesList(settings);
  const readPoints = createSeriesReader(settings, seriesList[0]);
  const hasSeveral = seriesList.length > 1;
  const hasMoney = Boolean(metrics.hasCurrency);
  const hasGrowth = Boolean(info.showRatioExpressionCalculateType);
  const isGrowthType = (type: string) => (GROWTH_EXPRESSION_TYPES as readonly string[]).includes(type);

  const createValues = (series: Series): ChartDataset => ({
    ...(hasGrowth ? DATASET_TYPE.BAR : DATASET_TYPE.LINE_MD_POINTS)(series.colorIndex),
    label: series.prefix + info.title,
    yAxisID: 'yAxisLeft',
    displayType: metrics.displayType,
    decimalPlaces: metrics.decimalPlaces,
    data: readPoints(series, info.valueExpressionCalculateType, hasMoney),
    getFormattedValue({ raw }) {
      const { displayValue, y, displayCurrency, currency, decimalPlaces } = raw;
      const { displayType } = metrics;
      if (hasGrowth) {
        const currencies = [displayCurrency, currency] as const;
        return MobileChartService.getFsMetricsTooltipLabel(displayType, displayValue, y, ...currencies, decimalPlaces);
      }
      const unit = displayCurrency ?? currency;
      return formatLocal(displayValue ?? y, { displayType, decimalPlaces, unit: unit && $t(unit) });
    },
  });

  const createGrowth = (series: Series, type: ExpressionCalculateType): ChartDataset => {
    const dataset: ChartDataset = {
      ...DATASET_TYPE.LINE_MD_POINTS(hasSeveral ? series.colorIndex : YELLOW_COLOR_INDEX),
      label: series.prefix + info.subTitle,
      yAxisID: 'yAxisRight',
      displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE,
      showUpDownColor: true,
      data: readPoints(series, type, false),
      getFormattedValue: ({ raw }) =>
        MobileChartService.getFsMetricsTooltipLabel(DISPLAY_TYPE.NUMBER_PERCENTAGE, raw.displayValue, raw.y),
    };
    return { ...dataset, ...(isGrowthType(type) && getSignColors(dataset)) };
  };

  const ratioType = hasGrowth ? info.ratioExpressionCalculateType : undefined;
  const datasets = [
    ...seriesList.map(createValues),
    ...(ratioType ? seriesList.map((series) => createGrowth(series, ratioType)) : []),
  ].filter(({ data }) => data.length);

  if (settings.stocks.length > 1 && settings.fsOwnerType !== ALL_OWNER_TYPES) {
    const lines = datasets.filter(({ type }) => type === 'line');
    for (const axis of ['yAxisLeft', 'yAxisRight']) clampTogether(lines.filter(({ yAxisID }) => yAxisID === axis));
  }
  return datasets;
}
