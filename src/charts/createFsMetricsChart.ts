import DataLabelsPlugin from 'chartjs-plugin-datalabels';
import { uniqBy } from 'es-toolkit';

import { DATA_LABELS_TYPE, DISPLAY_TYPE, GRANULARITY, REPORT_TYPE } from '@/constants';
import { formatData } from '@/format/formatData';
import { $t } from '@/i18n/translate';
import { FsDateUtil } from '@/utils/FsDateUtil';

import { MobileChartService } from './core/MobileChartService';
import type { ChartConfig, ChartPluginOptions, ChartScaleOptions } from './core/types';
import type { FsMetricsSeriesSettings } from './createFsMetricsDatasets';
import { createFsMetricsDatasets } from './createFsMetricsDatasets';
import { ALL_OWNER_TYPES } from './fsMetricsRows';
import { createReportTypeHighlighter } from './highlightReportType';

type Settings = FsMetricsSeriesSettings & { showMedian: boolean };

function getMedianLine({ info, metricsData }: Settings): ChartPluginOptions['annotation'] {
  const { displayType, decimalPlaces } = metricsData.metrics;
  const value = info.statisticData.q5v;
  const currency = info.statisticDataCurrency;
  const text = formatData(value, { displayType, decimalPlaces, unit: currency && $t(currency) });
  return {
    annotations: {
      median: {
        type: 'line',
        scaleID: 'yAxisLeft',
        value,
        borderColor: 'red',
        borderWidth: 1,
        label: {
          display: true,
          position: 'start',
          backgroundColor: 'red',
          padding: { x: 3, y: 2 },
          font: { size: 11, weight: 'normal' },
          content: `${$t('median value')}: ${text}`,
        },
      },
    },
  };
}

function getScales({ stocks, fsMetricsList, granularity, metricsData, info }: Settings) {
  const { CHART_COLORS, BLUE_COLOR_INDEX, YELLOW_COLOR_INDEX } = MobileChartService.getConfig();
  const hasGrowth = Boolean(info.showRatioExpressionCalculateType);
  const fsList = uniqBy([...fsMetricsList], ({ date }) => date.getTime()).sort(
    (a, b) => a.date.getTime() - b.date.getTime(),
  );
  const { displayType } = metricsData.metrics;
  const scales: Record<string, ChartScaleOptions> = {
    xAxis: {
      type: 'time',
      axis: 'x',
      ticks: {
        source: 'data',
        autoSkip: false,
        maxRotation: 0,
        font: { size: 10 },
        callback: MobileChartService.xAxisTicksCallback(),
      },
      grid: {
        offset: false,
        // The lines of annual reports stand out at any granularity.
        color: MobileChartService.getXAxisGridLinesColors({ granularity: GRANULARITY.QUARTER }),
      },
      afterBuildTicks: MobileChartService.xAxisAfterBuildTicks(stocks[0]?.areaCode ?? 'cn', 'time', {
        fsList,
        granularity,
      }),
    },
    yAxisLeft: {
      type: 'zovLinear',
      position: 'left',
      beginAtZero: hasGrowth,
      grid: { color: MobileChartService.getYAxisGridLinesColors() },
      ticks: {
        color: CHART_COLORS[BLUE_COLOR_INDEX],
        callback: (value) => formatData(value, { displayType, trimZeroPoints: true }),
      },
    },
  };
  if (hasGrowth) {
    scales['yAxisRight'] = {
      type: 'zovLinear',
      position: 'right',
      grid: { drawOnChartArea: false },
      ticks: {
        color: CHART_COLORS[YELLOW_COLOR_INDEX],
        callback: (value) => formatData(value, { displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE }),
      },
    };
  }
  return scales;
}

/** The chart of a statement metric over its report dates. */
export function createFsMetricsChart(settings: Settings): ChartConfig {
  const { stocks, fsMetricsList, granularity, info, showMedian } = settings;
  const areaCode = stocks[0]?.areaCode ?? 'cn';
  const hasGrowth = Boolean(info.showRatioExpressionCalculateType);
  const hasOneStock = stocks.length === 1 || settings.fsOwnerType === ALL_OWNER_TYPES;
  const datasets = createFsMetricsDatasets(settings);
  const notStandardFsDate = fsMetricsList.some(
    ({ date, reportType }) => !FsDateUtil.isStandardFsDate(date, reportType, areaCode),
  );
  return {
    type: hasGrowth ? 'bar' : 'line',
    data: { labels: MobileChartService.getTimeXAxisLabels(datasets), datasets },
    options: {
      hover: { mode: 'zovTimeX', intersect: false },
      clip: hasGrowth,
      scales: getScales(settings),
      ...(granularity !== GRANULARITY.YEAR && { onHover: createReportTypeHighlighter(hasOneStock) }),
      plugins: {
        tooltip: MobileChartService.getTooltip({ mode: 'zovTimeX', areaCode, granularity, notStandardFsDate }),
        zovCrosshair: { enabled: false },
        zovDataLabelsSwitch: { enabled: false },
        datalabels: MobileChartService.getDataLabelsPlugin([DATA_LABELS_TYPE.MIN_MAX], {
          activeReportType: REPORT_TYPE.ANNUAL_REPORT,
        }),
        ...(showMedian && !hasGrowth && { annotation: getMedianLine(settings) }),
      },
    },
    plugins: [DataLabelsPlugin],
  };
}
