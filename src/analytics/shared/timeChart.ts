import DataLabelsPlugin from 'chartjs-plugin-datalabels';

import { MobileChartService } from '@/charts/core/MobileChartService';
import type {
  AnyChartDataset,
  ChartConfig,
  ChartDataPoint,
  ChartPluginOptions,
  ChartScaleOptions,
  DataLabelsType,
} from '@/charts/core/types';
import type { AreaCode, DateFlag, DisplayType, Granularity } from '@/constants';
import { GRANULARITY } from '@/constants';
import { formatData } from '@/format/formatData';
import { $t } from '@/i18n/translate';

export interface ValueAxis {
  position?: 'left' | 'right';
  /** Index in the palette: that of the axis's first series. */
  color?: number;
  displayType?: DisplayType;
  title?: string;
  hasGrid?: boolean;
}

/** What one step means, each a day unless given. */
export interface ChartPeriods {
  ticks?: Granularity;
  grid?: Granularity;
  tooltip?: Granularity;
}

interface TimeChartSettings {
  areaCode: AreaCode;
  periods?: ChartPeriods;
  /** How daily figures were sampled; it names the tooltip's date in place of the period. */
  dateFlag?: DateFlag;
  labels: readonly DataLabelsType[];
  /** By id. Series that name no axis belong to the first one. */
  axes: Record<string, ValueAxis>;
  datasets: readonly AnyChartDataset[];
  annotation?: ChartPluginOptions['annotation'];
}

/** The value of a tooltip line, with the point's currency or unit. */
function formatPoint({ displayType }: AnyChartDataset, { y, currency, unit, decimalPlaces }: ChartDataPoint): string {
  const unitKey = currency ?? unit;
  return formatData(y, { displayType, decimalPlaces, unit: unitKey && $t(unitKey) });
}

const withValueText = (dataset: AnyChartDataset): AnyChartDataset => ({
  getFormattedValue: ({ raw }) => formatPoint(dataset, raw as ChartDataPoint),
  ...dataset,
});

function createValueAxis({ position = 'left', color = 0, displayType, title, hasGrid = true }: ValueAxis) {
  const { CHART_COLORS } = MobileChartService.getConfig();
  const axisColor = CHART_COLORS[color % CHART_COLORS.length];
  return {
    type: 'zovLinear',
    position,
    title: { display: false, text: title, color: axisColor },
    grid: hasGrid ? { color: MobileChartService.getYAxisGridLinesColors() } : { drawOnChartArea: false },
    ticks: {
      color: axisColor,
      font: { size: 10 },
      callback: (value) => formatData(value, { displayType, trimZeroPoints: true }),
    },
  } satisfies ChartScaleOptions;
}

/** A chart of dated series: time below, up to three value axes beside it. */
export function timeChart(settings: TimeChartSettings): ChartConfig {
  const { areaCode, periods = {}, dateFlag, labels, axes, annotation } = settings;
  const datasets = settings.datasets.map(withValueText);
  const axisIds = Object.keys(axes);
  // Bars measure from zero.
  const hasBars = (id: string) => datasets.some(({ type, yAxisID = axisIds[0] }) => type === 'bar' && yAxisID === id);
  const { DAY } = GRANULARITY;

  return {
    data: { labels: MobileChartService.getTimeXAxisLabels(datasets), datasets },
    options: {
      hover: { mode: 'zovTimeX', intersect: false },
      clip: false,
      scales: {
        xAxis: {
          type: 'time',
          grid: {
            offset: false,
            color: MobileChartService.getXAxisGridLinesColors({ granularity: periods.grid ?? DAY }),
          },
          ticks: {
            source: 'labels',
            autoSkip: false,
            maxRotation: 0,
            font: { size: 10 },
            callback: MobileChartService.xAxisTicksCallback(),
          },
          afterBuildTicks: MobileChartService.xAxisAfterBuildTicks(areaCode, 'time', {
            granularity: periods.ticks ?? DAY,
          }),
        },
        ...Object.fromEntries(
          Object.entries(axes).map(([id, axis]) => [id, { ...createValueAxis(axis), beginAtZero: hasBars(id) }]),
        ),
      },
      plugins: {
        tooltip: MobileChartService.getTooltip({
          mode: 'zovTimeX',
          areaCode,
          ...(dateFlag ? { dateFlag } : { granularity: periods.tooltip ?? DAY }),
        }),
        datalabels: MobileChartService.getDataLabelsPlugin(labels, { areaCode }),
        annotation,
      },
    },
    plugins: [DataLabelsPlugin],
  };
}
