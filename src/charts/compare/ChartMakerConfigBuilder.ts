import { groupBy, uniqBy } from 'es-toolkit';

import type { AreaCode, Granularity } from '@/constants';
import {
  DATA_LABELS_TYPE,
  DATE_OFFSET_DIRECTION,
  DISPLAY_TYPE,
  FS_TABLE_NAME,
  GRANULARITY,
  GRANULARITY_REPORT_TYPES,
  REPORT_QUARTER,
  REPORT_QUARTER_REPORT_TYPE,
} from '@/constants';

import { createDateAxis } from '../chartAxisPresets';
import { MobileChartService } from '../core/MobileChartService';
import type { AnyChartDataset, ChartConfig, ChartFsRecord } from '../core/types';
import { valueLabels } from '../core/valueLabels';
import { CompareAxes } from './CompareAxes';
import type { CompareDataset } from './CompareDataset';
import type { CompareItem } from './items/CompareItem';
import type { CompareSeries } from './compareSeries';
import { isWithin, shiftDate } from './compareSeries';
import { createCustomDataset } from './createCustomDataset';
import { createItemDataset, isGrowth, isOriginal, isValuationRatio } from './createItemDataset';
import { computeCustomSeries } from './customSeries';
import type { CompareItems } from './formulaReferences';
import { getDataGranularity } from './getDataGranularity';
import type { ReportGranularity, ReportQuarter, StackType } from './MetricsCompareTemplate';
import type { StockCompareItem } from './items/StockCompareItem';

export interface CompareChartSettings extends CompareItems {
  startDate: Date;
  endDate: Date;
  /** Both only where statement series are shown. */
  granularity?: ReportGranularity;
  fsReportTypeFilter?: ReportQuarter;
  stackType: StackType;
  targetAreaCode: AreaCode;
  targetCurrency: string;
}

export interface CompareChartConfig extends ChartConfig {
  data: { labels?: unknown[]; datasets: AnyChartDataset[]; areaCode: AreaCode };
}

const { ALL, ANNUAL, MIN_MAX, START_END } = DATA_LABELS_TYPE;

const isStatement = ({ tableName }: StockCompareItem): boolean => tableName !== FS_TABLE_NAME.PRICE_METRICS;

/** Only the reports of the chosen periods. */
function filterReports(series: CompareSeries, settings: CompareChartSettings): void {
  const { granularity, fsReportTypeFilter = REPORT_QUARTER.ALL, stockCompareList } = settings;
  if (!granularity) return;
  const only = (REPORT_QUARTER_REPORT_TYPE as Partial<Record<ReportQuarter, string>>)[fsReportTypeFilter];
  const reportTypes: readonly unknown[] = GRANULARITY_REPORT_TYPES[granularity];
  for (const item of stockCompareList.filter(isStatement)) {
    const points = item.id && series[item.id];
    if (!points) continue;
    series[item.id as string] = points.filter(
      ({ reportType }) => reportTypes.includes(reportType) && (!only || reportType === only),
    );
  }
}

function shiftSeries(item: CompareItem, series: CompareSeries, { startDate, endDate }: CompareChartSettings): void {
  const points = item.id && series[item.id];
  if (!points || item.timeShiftConfig.type === DATE_OFFSET_DIRECTION.DISABLED) return;
  series[item.id as string] = points
    .map((point) => ({ ...point, originalDate: point.date, date: shiftDate(point.date, item.timeShiftConfig) }))
    .filter(({ date }) => isWithin(date, startDate, endDate));
}

const getValues = ({ data }: CompareDataset) => data.map(({ y }) => y);

/** Cuts off outliers that would flatten all series of their axis. */
function clampGroup(datasets: readonly CompareDataset[]): void {
  const [first] = datasets;
  if (!first || !isOriginal(first)) return;
  const { parsePriceMetricsData, parseFsMetricsData } = MobileChartService;
  const isPercentage = first.displayType === DISPLAY_TYPE.NUMBER_PERCENTAGE;
  const isGrowing = isPercentage && datasets.some(({ calculateType }) => isGrowth(calculateType));
  const parse = isValuationRatio(first) ? parsePriceMetricsData : isGrowing ? parseFsMetricsData : undefined;
  if (!parse) return;
  const sample = datasets.map(getValues);
  for (const dataset of datasets) {
    const { displayData } = parse(getValues(dataset), sample);
    dataset.data = dataset.data.map((point, index) => ({ ...point, displayValue: point.y, y: displayData[index] }));
  }
}

function listReports({ stockCompareList }: CompareItems, series: CompareSeries): ChartFsRecord[] {
  const reports = stockCompareList
    .filter((item) => !item.hide && isStatement(item))
    .flatMap((item) =>
      (series[item.id ?? ''] ?? []).map(({ date, reportType }) => ({ stockId: item.stockId, date, reportType })),
    );
  return uniqBy(reports, ({ date }) => date.getTime()).sort((a, b) => a.date.getTime() - b.date.getTime());
}

/** Turns a composed chart and the series that the server answered for it into a chart. */
export class ChartMakerConfigBuilder {
  /** Nothing when no series can be drawn. */
  getChartConfig(metricsData: CompareSeries, settings: CompareChartSettings): CompareChartConfig | undefined {
    const { stockCompareList, macroCompareList, customCompareList, targetAreaCode, targetCurrency } = settings;
    const series = { ...metricsData };
    filterReports(series, settings);
    const itemsByServer = [...stockCompareList, ...macroCompareList];
    for (const item of itemsByServer) shiftSeries(item, series, settings);
    const customSeries = computeCustomSeries(settings, series, targetCurrency, settings);

    const context = { axes: new CompareAxes(), areaCode: targetAreaCode, currency: targetCurrency };
    let nextColor = 0;
    const datasets = [
      ...itemsByServer.map((item) =>
        createItemDataset(item, series[item.id ?? ''] ?? [], item.color || nextColor++, context),
      ),
      ...customCompareList.map((item, index) => {
        const own = customSeries.get(item.id);
        return own && createCustomDataset(item, own, item.color || nextColor + index + 1, settings, context);
      }),
    ].filter((dataset) => dataset !== undefined);
    if (!datasets.length) return undefined;

    this.completeDatasets(datasets, context.axes);
    return this.assemble(datasets, context.axes, listReports(settings, series), settings);
  }

  private completeDatasets(datasets: readonly CompareDataset[], axes: CompareAxes): void {
    for (const dataset of datasets) {
      const title = axes.getSharedTitle(dataset.yAxisID);
      if (title) dataset.label += `(${title})`;
      if (dataset.type === 'bar') {
        axes.setBeginAtZero(
          dataset.yAxisID,
          getValues(dataset).every((y) => (y ?? 0) >= 0),
        );
      }
    }
    const daily = datasets.filter(({ granularity }) => granularity === GRANULARITY.DAY);
    if (daily.filter(({ disableDataLabels }) => !disableDataLabels).length === 1) {
      for (const dataset of daily) dataset.showUpDownColorOfMinMax = true;
    }
    const ofStocks = datasets.filter(({ modelType }) => modelType === 'stockCompareItem');
    Object.values(groupBy(ofStocks, ({ yAxisID = '' }) => yAxisID)).forEach(clampGroup);
  }

  private assemble(
    datasets: readonly CompareDataset[],
    axes: CompareAxes,
    fsList: ChartFsRecord[],
    settings: CompareChartSettings,
  ): CompareChartConfig {
    const { stockCompareList, macroCompareList, granularity, fsReportTypeFilter, stackType, targetAreaCode } = settings;
    const dataGranularity = getDataGranularity([...stockCompareList, ...macroCompareList]);
    const xGranularity: Granularity = fsList.length ? GRANULARITY.QUARTER : dataGranularity;
    const isOneReport = fsReportTypeFilter && fsReportTypeFilter !== REPORT_QUARTER.ALL;
    const labels = isOneReport && granularity !== GRANULARITY.YEAR ? [ALL] : [START_END, ANNUAL, MIN_MAX];
    const drawn = datasets as readonly AnyChartDataset[];
    const dateAxis = createDateAxis(targetAreaCode, { granularity: xGranularity, fsList });
    const config: CompareChartConfig = {
      type: 'line',
      data: {
        areaCode: targetAreaCode,
        labels: MobileChartService.getTimeXAxisLabels(drawn),
        datasets: [...drawn],
      },
      options: {
        hover: { mode: 'zovTimeX', intersect: false },
        clip: false,
        scales: { xAxis: { ...dateAxis, grid: { ...dateAxis.grid, offset: false } }, ...axes.getScales() },
        plugins: {
          tooltip: MobileChartService.getTooltip({
            mode: 'zovTimeX',
            areaCode: targetAreaCode,
            granularity: dataGranularity,
          }),
          datalabels: MobileChartService.getDataLabelsPlugin(labels, { areaCode: targetAreaCode }),
        },
      },
      plugins: [valueLabels],
    };
    MobileChartService.handleStackType(config, stackType, { isChartMaker: true });
    return config;
  }
}
