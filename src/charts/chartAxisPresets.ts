import type { AreaCode, DisplayType } from '@/constants';
import { formatLocal } from '@/format/formatLocal';

import type { TicksSettings } from './core/ChartTicksUtil';
import { CHART_CONFIG } from './core/CHART_CONFIG';
import { MobileChartService } from './core/MobileChartService';
import type { ChartScaleOptions, ChartTick } from './core/types';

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

interface TickFormat {
  displayType?: DisplayType;
  unit?: string;
  trimZeroPoints?: boolean;
}

const [USUAL_PLACES, MOST_PLACES] = [2, 6];

/** Writes the ticks of a value axis, with further decimals where two of them would read the same. */
export const createTickText =
  (format: TickFormat) =>
  (value: number | string, _index: number, ticks: readonly ChartTick[]): string => {
    const write = (tick: number | string, decimalPlaces: number) => formatLocal(tick, { ...format, decimalPlaces });
    const isClear = (places: number) => new Set(ticks.map((tick) => write(tick.value, places))).size === ticks.length;
    let places = USUAL_PLACES;
    while (places < MOST_PLACES && !isClear(places)) places += 1;
    return write(value, places);
  };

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
  const { CHART_COLORS, BLUE_COLOR_INDEX, YELLOW_COLOR_INDEX } = CHART_CONFIG;
  const isLeft = position === 'left';
  const colorIndex = settings.colorIndex ?? (isLeft ? BLUE_COLOR_INDEX : YELLOW_COLOR_INDEX);
  return {
    type: 'zovLinear',
    position,
    grid: isLeft ? { color: MobileChartService.getYAxisGridLinesColors() } : { drawOnChartArea: false },
    ticks: {
      color: CHART_COLORS[colorIndex % CHART_COLORS.length],
      callback: createTickText({ displayType, trimZeroPoints }),
    },
  };
}
