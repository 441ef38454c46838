import { uniqBy } from 'es-toolkit';

import { AREA_CODE, DATA_LABELS_TYPE, DISPLAY_TYPE, GRANULARITY, REPORT_TYPE } from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { $t } from '@/i18n/translate';
import { FsDateUtil } from '@/utils/FsDateUtil';

import { createDateAxis, createValueAxis } from './chartAxisPresets';
import { MobileChartService } from './core/MobileChartService';
import type { ChartConfig, ChartPluginOptions } from './core/types';
import { valueLabels } from './core/valueLabels';
import type { FsMetricsSeriesSettings } from './createFsMetricsDatasets';
import { createFsMetricsDatasets } from './createFsMetricsDatasets';
import { ALL_OWNER_TYPES } from './fsMetricsRows';
import { createReportTypeHighlighter } from './highlightReportType';
import { markLine } from './markLine';

type Settings = FsMetricsSeriesSettings & { showMedian: boolean };

function getMedianLine({ info }: Settings): ChartPluginOptions['annotation'] {
  const { statisticDataDisplayType: displayType, statisticDataDecimalPlaces: decimalPlaces } = info;
  const value = info.statisticData.q5v;
  const currency = info.statisticDataCurrency;
  const text = formatLocal(value, { displayType, decimalPlaces, trimZeroPoints: true, unit: currency && $t(currency) });
  const median = markLine({ scaleID: 'yAxisLeft', value: value ?? NaN, text: `${$t('median value')}: ${text}` });
  return { annotations: { median } };
}

function getScales({ stocks, fsMetricsList, granularity, metricsData, info }: Settings) {
  const hasGrowth = Boolean(info.showRatioExpressionCalculateType);
  const fsList = uniqBy([...fsMetricsList], ({ date }) => date.getTime()).sort(
    (a, b) => a.date.getTime() - b.date.getTime(),
  );
  // The lines of annual reports stand out at any granularity.
  const color = MobileChartService.getXAxisGridLinesColors({ granularity: GRANULARITY.QUARTER });
  return {
    xAxis: {
      ...createDateAxis(stocks[0]?.areaCode ?? AREA_CODE.CN, { source: 'data', fsList, granularity }),
      grid: { offset: false, color },
    },
    yAxisLeft: {
      ...createValueAxis({ displayType: metricsData.metrics.displayType, trimZeroPoints: true }),
      beginAtZero: hasGrowth,
    },
    ...(hasGrowth && {
      yAxisRight: createValueAxis({ position: 'right', displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE }),
    }),
  };
}

/** The chart of a statement metric over its report dates. */
export function createFsMetricsChart(settings: Settings): ChartConfig {
  const { stocks, fsMetricsList, granularity, info, showMedian } = settings;
  const areaCode = stocks[0]?.areaCode ?? AREA_CODE.CN;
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
        datalabels: MobileChartService.getDataLabelsPlugin([DATA_LABELS_TYPE.MIN_MAX], {
          activeReportType: REPORT_TYPE.ANNUAL_REPORT,
        }),
        ...(showMedian && !hasGrowth && { annotation: getMedianLine(settings) }),
      },
    },
    plugins: [valueLabels],
  };
}
