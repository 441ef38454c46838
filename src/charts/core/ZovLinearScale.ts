/*
 * Sets the limits and ticks of a value axis so that the tick count stays fixed and the step adapts
 * to the data. Chart.js calls determineDataLimits, then afterDataLimits, then buildTicks; the
 * first two go through slice, which leaves min, max and the step on the scale for the last. The
 * range of the data is kept beside the tidy limits, so that a second slicing starts from the data
 * and not from rounded values.
 */
import type { Tick } from 'chart.js';
import { LinearScale } from 'chart.js';

import { roundDecimal } from '@/utils/seriesStatistics';
import { StatisticsUtil } from '@/utils/StatisticsUtil';

import type { ChartScaleOptions } from './types';

const DECIMALS = 10;

/**
 * Gives a flat series a range to be drawn in: 50 becomes 45 to 55, and -50 becomes -55 to -45.
 * Zero has no tenth to add, so it gets fixed limits.
 */
function widen(value: number, beginAtZero = false): [min: number, max: number] {
  if (value === 0) return [beginAtZero ? 0 : -1, 1];
  return value > 0 ? [0.9 * value, 1.1 * value] : [1.1 * value, 0.9 * value];
}

/** A value axis with a fixed number of ticks at tidy steps, which can keep to hard limits. */
export class ZovLinearScale extends LinearScale {
  static override readonly id = 'zovLinear';
  static override readonly defaults = { ticks: { maxTicksLimit: 5, marginPercent: 0 } };

  private stepSize = 0;
  private dataMin = 0;
  private dataMax = 1;

  override determineDataLimits(): void {
    const { beginAtZero } = this.options as unknown as ChartScaleOptions;
    const limits = this.getMinMax(true);
    let min = Number.isFinite(limits.min) ? limits.min : 0;
    let max = Number.isFinite(limits.max) ? limits.max : 1;
    if (min === max) [min, max] = widen(min, beginAtZero);
    if (beginAtZero) [min, max] = [Math.min(min, 0), Math.max(max, 0)];
    this.slice(min, max);
  }

  /** A mark beyond the series moves the limits; the steps between them must stay tidy. */
  override afterDataLimits(): void {
    const { min, max } = this;
    super.afterDataLimits();
    if (this.min === min && this.max === max) return;
    // Only a side that moved outwards is taken over; the other starts again from the data. With
    // data from 3 to 38 on an axis from 0 to 40, a mark at 50 slices 3 to 50.
    this.slice(this.min < min ? this.min : this.dataMin, this.max > max ? this.max : this.dataMax);
  }

  private slice(dataMin: number, dataMax: number): void {
    const {
      maxTicksLimit = 5,
      marginPercent = 0,
      isWhole,
      limitMin,
      limitMax,
    } = (this.options as unknown as ChartScaleOptions).ticks ?? {};
    Object.assign(this, { dataMin, dataMax });
    const steps = maxTicksLimit - 1;
    let { min, max, stepSize } = StatisticsUtil.sliceNumbers(dataMin, dataMax, steps, marginPercent);
    // Data without negatives gets no negative ticks. The range is moved, not cut, so the step
    // still fits: -5 to 15 becomes 0 to 20.
    if (dataMin >= 0 && min < 0) [min, max] = [0, max - min];
    if (dataMax <= 0 && max > 0) [min, max] = [min - max, 0];
    if (isWhole) {
      min = Math.floor(min);
      // Rounding the step up keeps the data covered: from 0 to 10 in 4 steps gives a step of 3 and
      // a maximum of 12.
      stepSize = Math.max(1, Math.ceil((dataMax - min) / steps));
      max = min + steps * stepSize;
    }
    if (limitMin !== undefined && limitMax !== undefined) {
      // The range slides inside the limits before it shrinks: 20 to 110 within 0 to 100 becomes 10
      // to 100. Both limits must be set for this.
      if (max > limitMax) [min, max] = [Math.max(min - (max - limitMax), limitMin), limitMax];
      if (min < limitMin) [min, max] = [limitMin, Math.min(max + (limitMin - min), limitMax)];
      stepSize = roundDecimal((max - min) / steps, DECIMALS);
    }
    this.min = roundDecimal(min, DECIMALS);
    this.max = roundDecimal(max, DECIMALS);
    this.stepSize = stepSize;
  }

  override buildTicks(): Tick[] {
    const count = (this.options as unknown as ChartScaleOptions).ticks?.maxTicksLimit ?? 5;
    // The last tick takes max itself, so that rounded steps cannot miss the end of the axis.
    return Array.from({ length: count }, (_, index) => ({
      value: index === count - 1 ? this.max : roundDecimal(this.min + index * this.stepSize, DECIMALS),
    }));
  }
}
