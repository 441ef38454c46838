/*
 * Gathers the chart helpers of several modules under one class, so that they can be reached from
 * one place. Most members are the helpers themselves or pass straight on to ChartTicksUtil; those
 * that are protected can be used by subclasses only. The pie colours are worked out here.
 */
import type { Scale } from 'chart.js';

import type { AreaCode } from '@/constants';
import { ColorUtil } from '@/utils/ColorUtil';

import { getDatasetInfo, getTimeXAxisLabels, getYAxisLabel } from './chartAxes';
import { CHART_COLORS, CHART_CONFIG } from './CHART_CONFIG';
import type { GridColorSettings, TicksSettings } from './ChartTicksUtil';
import { ChartTicksUtil } from './ChartTicksUtil';
import { getBaseDataLabelsPlugin } from './dataLabelsOptions';
import { getDataSourceExplainText } from './eventTexts';
import { getMacroDatasetData } from './macroSeries';
import { handleStackType } from './stacking';
import { getBaseTooltip } from './tooltipOptions';
import { parseFsMetricsData, parsePriceMetricsData } from './valueClamping';

const PIE_ALPHA = 0.5;

/** Turns series into the options and datasets of a chart. */
export class ChartService {
  static readonly getDatasetInfo = getDatasetInfo;
  static readonly getTimeXAxisLabels = getTimeXAxisLabels;
  static readonly getYAxisLabel = getYAxisLabel;
  static readonly parsePriceMetricsData = parsePriceMetricsData;
  static readonly parseFsMetricsData = parseFsMetricsData;
  static readonly getMacroDatasetData = getMacroDatasetData;
  static readonly handleStackType = handleStackType;
  static readonly getDataSourceExplainText = getDataSourceExplainText;
  /**
   * A factory: calling it gives the callback for the axis. It doesn't use its class, so it works
   * detached from it.
   */
  static readonly xAxisTicksCallback = ChartTicksUtil.ticksCallback;

  protected static readonly _getBaseTooltip = getBaseTooltip;
  protected static readonly _getBaseDataLabelsPlugin = getBaseDataLabelsPlugin;

  /**
   * Hands out the shared object, not a copy.
   */
  static getConfig(): typeof CHART_CONFIG {
    return CHART_CONFIG;
  }

  static getColorsConfigForPieChart(): { backgroundColors: string[] } {
    // Keeps the order of the palette, so entry 0 is the colour of place 0 at half its opacity.
    return { backgroundColors: CHART_COLORS.map((color) => ColorUtil.hexToRgb(color, PIE_ALPHA)) };
  }

  /**
   * Returns a hook for the axis; nothing is labelled until it is called with a scale.
   */
  protected static _xAxisAfterBuildTicks(
    areaCode: AreaCode,
    scaleType: 'time' | 'category',
    settings?: TicksSettings,
  ): (scale: Scale) => void {
    return ChartTicksUtil.afterBuildTicks(areaCode, scaleType, settings);
  }

  /**
   * Gives a colour, a function of the tick or undefined, depending on the granularity.
   */
  protected static _getXAxisGridLinesColors(settings: GridColorSettings) {
    return ChartTicksUtil.getXAxisGridLinesColors(settings);
  }
}
