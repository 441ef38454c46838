/*
 * Pages build the parts of a chart's options here, put them into a config and hand that to
 * refresh, which draws it on their canvas. The class keeps no chart of its own: a drawn one is
 * looked up through its canvas whenever it is needed, so the legend methods work only after
 * refresh. Colours are read from the theme at the moment of the call, so options built before a
 * change of theme keep the old ones.
 */
import type { LegendItem, Scale } from 'chart.js';
import { CategoryScale, Chart, TimeScale } from 'chart.js';
import type { Context } from 'chartjs-plugin-datalabels';
import type { Options as DataLabelsOptions } from 'chartjs-plugin-datalabels/types/options';

import type { AreaCode, DisplayType, Granularity } from '@/constants';

import type { CanvasHolder } from './chartInstances';
import { getCanvas, releaseChart, replaceChart } from './chartInstances';
import { ChartService } from './ChartService';
import type { ChartThemeColors } from './chartTheme';
import { getChartColorConfig } from './chartTheme';
import type { TicksSettings } from './ChartTicksUtil';
import type { DataLabelsSettings } from './dataLabelsOptions';
import './registerCharts';
import { getCommonStartDate, getRelativeData } from './relativeSeries';
import { showTooltipElement } from './tooltipElement';
import type { TooltipSettings } from './tooltipOptions';
import type { AnyChartDataset, ChartConfig, ChartTooltipOptions, DataLabelsType } from './types';
import { getDataLabelText, getFsMetricsTooltipLabel } from './valueTexts';

const DATA_LABEL_SIZE = 10;

/** The charts of the phone app: what pages need to build a chart and to draw it on their canvas. */
export class MobileChartService extends ChartService {
  static readonly getRelativeData = getRelativeData;
  static readonly getCommonStartDate = getCommonStartDate;
  static readonly getFsMetricsTooltipLabel: (
    displayType: DisplayType | undefined,
    displayValue: number | null | undefined,
    value: number | null | undefined,
    displayCurrency?: string,
    currency?: string,
    decimalPlaces?: number,
  ) => string = getFsMetricsTooltipLabel;

  /**
   * Draws a chart in place of the holder's last one. Hand over the template reference itself: the chart is released
   * as soon as its canvas leaves the template. Without a canvas nothing happens, without a config it is cleared.
   */
  static refresh(holder: CanvasHolder, config: ChartConfig | undefined): void {
    // The old chart is destroyed before the new one is made, since Chart.js refuses a canvas that
    // is still in use.
    replaceChart(holder, config);
  }

  /**
   * A chart drawn through a template reference is released with its canvas; one drawn on a bare
   * canvas is not watched and has to be passed here. Null does nothing.
   */
  static destroy(chart: Chart | null | undefined): void {
    releaseChart(chart);
  }

  static getChartInstance(holder: CanvasHolder): Chart | undefined {
    const canvas = getCanvas(holder);
    return canvas ? Chart.getChart(canvas) : undefined;
  }

  static getLegendItems(holder: CanvasHolder): LegendItem[] {
    return MobileChartService.getChartInstance(holder)?.legend?.legendItems ?? [];
  }

  static toggleLegendStatus(holder: CanvasHolder, datasetIndex: number): void {
    const chart = MobileChartService.getChartInstance(holder);
    if (!chart) return;
    // The flag alone draws nothing: update redraws the chart and rebuilds its legend items, so a
    // list read before this call is out of date.
    chart.setDatasetVisibility(datasetIndex, !chart.isDatasetVisible(datasetIndex));
    chart.update();
  }

  static getChartColorConfig(): ChartThemeColors {
    return getChartColorConfig();
  }

  static getXAxisGridLinesColors({ granularity }: { granularity?: Granularity } = {}) {
    const { gridLinesColor, annualLineColor } = getChartColorConfig();
    return ChartService._getXAxisGridLinesColors({ gridLinesColor, annualLineColor, granularity });
  }

  static getYAxisGridLinesColors(): string {
    return getChartColorConfig().gridLinesColor;
  }

  static xAxisAfterBuildTicks(
    areaCode: AreaCode,
    scaleType: 'time' | 'category',
    settings?: Omit<TicksSettings, 'scalesTypes'>,
  ): (scale: Scale) => void {
    // The scale classes come after the spread, so no setting can replace them.
    return ChartService._xAxisAfterBuildTicks(areaCode, scaleType, {
      ...settings,
      scalesTypes: [TimeScale, CategoryScale],
    });
  }

  static getTooltip(settings: TooltipSettings): ChartTooltipOptions {
    return { ...ChartService._getBaseTooltip(settings), external: showTooltipElement };
  }

  static getDataLabelsPlugin(modes: readonly DataLabelsType[], settings?: DataLabelsSettings): DataLabelsOptions {
    // Font and formatter stand after the spread and win over the base ones. The font object is
    // replaced whole, not merged.
    return {
      ...ChartService._getBaseDataLabelsPlugin(modes, settings),
      font: { size: DATA_LABEL_SIZE },
      formatter: (_value: unknown, { dataset, dataIndex }: Context) =>
        getDataLabelText(dataset as unknown as AnyChartDataset, dataIndex),
    };
  }
}
