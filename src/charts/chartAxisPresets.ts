import type { AreaCode, DisplayType } from '@/constants';
import { formatData } from '@/format/formatData';

import type { TicksSettings } from './core/ChartTicksUtil';
import { MobileChartService } from './core/MobileChartService';
import type { ChartScaleOptions } from './core/types';

interface DateAxisSettings extends Omit<TicksSettings, 'scalesTypes'> {
  type?: 'time' | 'category';
  /** A tick for each label of the chart, or for each point. */
  source?: 'labels' | 'data';
}

/** The x axis of a dated chart: year ends or report dates, thinned until they have room. */
export function createDateAxis(
  areaCode: AreaCode,
  { type = 'time', source = 'labels', ...settings }: DateAxisSettings = {},
): ChartScaleOptions {
  return {
    type,
    axis: 'x',
    ticks: {
      source,
      autoSkip: false,
      maxRotation: 0,
      font: { size: 10 },
      callback: MobileChartService.xAxisTicksCallback(),
    },
    grid: { color: MobileChartService.getXAxisGridLinesColors(settings) },
    afterBuildTicks: MobileChartService.xAxisAfterBuildTicks(areaCode, type, settings),
  };
}

interface ValueAxisSettings {
  /** The axis at the left draws the lines over the chart. */
  position?: 'left' | 'right';
  colorIndex?: number;
  displayType?: DisplayType;
  trimZeroPoints?: boolean;
}

/** A value axis in the colour of its series. */
export function createValueAxis(settings: ValueAxisSettings = {}): ChartScaleOptions {
  const { position = 'left', displayType, trimZeroPoints } = settings;
  const { CHART_COLORS, BLUE_COLOR_INDEX, YELLOW_COLOR_INDEX } = MobileChartService.getConfig();
  const isLeft = position === 'left';
  const colorIndex = settings.colorIndex ?? (isLeft ? BLUE_COLOR_INDEX : YELLOW_COLOR_INDEX);
  return {
    type: 'zovLinear',
    position,
    grid: isLeft ? { color: MobileChartService.getYAxisGridLinesColors() } : { drawOnChartArea: false },
    ticks: {
      color: CHART_COLORS[colorIndex % CHART_COLORS.length],
      callback: (value) => formatData(value, { displayType, trimZeroPoints }),
    },
  };
}
