import DataLabelsPlugin from 'chartjs-plugin-datalabels';

import { createDateAxis, createValueAxis } from '@/charts/chartAxisPresets';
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
import { escapeHtml } from '@/i18n/escapeHtml';
import { $t } from '@/i18n/translate';

export interface ValueAxis {
  position?: 'left' | 'right';
  /** Of its ticks, and of its series unless they have their own. */
  displayType?: DisplayType;
  title?: string;
  hasGrid?: boolean;
}

/** Where the periods of a chart's dates, grid lines and tooltip differ; each is a day unless given. */
interface ChartPeriods {
  ticks?: Granularity;
  grid?: Granularity;
  tooltip?: Granularity;
}

export interface TimeChartSettings {
  areaCode: AreaCode;
  /** What one point stands for: a day unless given. */
  period?: Granularity | ChartPeriods;
  /** How daily figures were sampled; it names the tooltip's date in place of the period. */
  dateFlag?: DateFlag;
  labels: readonly DataLabelsType[];
  /** By id. Series that name no axis belong to the first one. */
  axes: Record<string, ValueAxis>;
  datasets: readonly AnyChartDataset[];
  annotation?: ChartPluginOptions['annotation'];
}

function formatPoint({ displayType }: AnyChartDataset, { y, currency, unit, decimalPlaces }: ChartDataPoint): string {
  const unitKey = currency ?? unit;
  return escapeHtml(formatData(y, { displayType, decimalPlaces, unit: unitKey && $t(unitKey) }));
}

/** More points than this would run into one another at the width of a phone. */
const MAX_VISIBLE_POINTS = 100;

/** Each series with its axis and the text of its values. */
function completeDatasets({ axes, datasets }: TimeChartSettings): AnyChartDataset[] {
  const [firstId] = Object.keys(axes);
  return datasets.map((dataset) => {
    const { yAxisID = firstId } = dataset;
    const complete = {
      yAxisID,
      displayType: yAxisID ? axes[yAxisID]?.displayType : undefined,
      ...dataset,
      ...(dataset.data.length > MAX_VISIBLE_POINTS && { pointRadius: 0 }),
    };
    return { getFormattedValue: ({ raw }) => formatPoint(complete, raw as ChartDataPoint), ...complete };
  });
}

function completeAxis(
  { position = 'left', displayType, title, hasGrid = true }: ValueAxis,
  datasets: readonly AnyChartDataset[],
): ChartScaleOptions {
  const axis = createValueAxis({ position, displayType, trimZeroPoints: true });
  const color = datasets.map(({ borderColor }) => borderColor).find((value) => typeof value === 'string');
  return {
    ...axis,
    // Bars measure from zero.
    beginAtZero: datasets.some(({ type }) => type === 'bar'),
    title: { display: false, text: title, color },
    grid: hasGrid ? { color: MobileChartService.getYAxisGridLinesColors() } : { drawOnChartArea: false },
    ticks: { ...axis.ticks, color, font: { size: 10 } },
  };
}

/** A chart of dated series: time below, up to three value axes beside it. */
export function timeChart(settings: TimeChartSettings): ChartConfig {
  const { areaCode, period, dateFlag, labels, axes, annotation } = settings;
  const { DAY } = GRANULARITY;
  const {
    ticks = DAY,
    grid = DAY,
    tooltip = DAY,
  } = typeof period === 'string' ? { ticks: period, grid: period, tooltip: period } : (period ?? {});
  const datasets = completeDatasets(settings);
  const getDatasets = (id: string) => datasets.filter(({ yAxisID }) => yAxisID === id);

  return {
    data: { labels: MobileChartService.getTimeXAxisLabels(datasets), datasets },
    options: {
      hover: { mode: 'zovTimeX', intersect: false },
      clip: false,
      scales: {
        xAxis: {
          ...createDateAxis(areaCode, { granularity: ticks }),
          grid: { offset: false, color: MobileChartService.getXAxisGridLinesColors({ granularity: grid }) },
        },
        ...Object.fromEntries(Object.entries(axes).map(([id, axis]) => [id, completeAxis(axis, getDatasets(id))])),
      },
      plugins: {
        tooltip: MobileChartService.getTooltip({
          mode: 'zovTimeX',
          areaCode,
          ...(dateFlag ? { dateFlag } : { granularity: tooltip }),
        }),
        datalabels: MobileChartService.getDataLabelsPlugin(labels, { areaCode }),
        annotation,
      },
    },
    plugins: [DataLabelsPlugin],
  };
}
