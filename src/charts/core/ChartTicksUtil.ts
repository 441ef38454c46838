/*
 * Chooses the date labels of an x axis and colours its grid lines. The hook from afterBuildTicks
 * does the work while Chart.js builds a scale: it settles the ticks, dates them, marks those that
 * stand for reports, gives labels and then removes labels until the rest fit. The results are
 * written onto the tick records, where the tick callback and the grid colour function read them
 * later. The order matters, since labels need the marks, and thinning needs the labels and their
 * positions.
 */
import type { Chart, ChartComponentLike, Scale, TimeScale } from 'chart.js';
import { toFont } from 'chart.js/helpers';

import type { AreaCode, Granularity } from '@/constants';
import { GRANULARITY, REPORT_TYPE } from '@/constants';
import { REPORT_TYPE_LABELS } from '@/i18n/labels/metrics';
import { $t } from '@/i18n/translate';
import { getAreaOffset } from '@/utils/areaZone';
import { AreaTimeUtil } from '@/utils/AreaTimeUtil';
import { findInsertion } from '@/utils/findInsertion';
import { FsDateUtil } from '@/utils/FsDateUtil';

import type { ChartFsRecord, ChartScaleOptions, ChartTick, DateInput } from './types';
import { getYearEnds } from './yearEnds';

/** Least free space in pixels between two labels, and beside an end label for an annual one. */
const MIN_TICK_SPACING = 20;
const MIN_ANNUAL_TICK_SPACING = 5;

const MINUTE_MS = 60_000;
/**
 * Counted from a report to the tick that stands for it; a tick this far off or further shows its
 * month as well.
 */
const MAX_MONTHS_AFTER_REPORT = 1.1;

const { ANNUAL_REPORT, INTERIM_REPORT, FIRST_QUARTERLY_REPORT, THIRD_QUARTERLY_REPORT } = REPORT_TYPE;
/**
 * Weeks are in neither list, so their grid lines keep the library's colour.
 */
const PLAIN_GRID: readonly string[] = [GRANULARITY.DAY, GRANULARITY.MONTH];
const REPORT_GRID: readonly string[] = [GRANULARITY.QUARTER, GRANULARITY.HALF_YEAR, GRANULARITY.YEAR];

type ScaleType = 'time' | 'category';

export interface TicksSettings {
  /** Dates to label; the year ends when there are none. */
  fsList?: readonly ChartFsRecord[];
  granularity?: Granularity;
  minDate?: DateInput;
  maxDate?: DateInput;
  /** Labels every tick with its day, not only reports. */
  ignoreFsEndDate?: boolean;
  /** Kinds of scale among which the chart's x axis is looked up. */
  scalesTypes?: readonly ChartComponentLike[];
}

export interface GridColorSettings {
  gridLinesColor: string;
  annualLineColor: string;
  granularity?: Granularity;
}

const getTime = (date: DateInput): number => (date instanceof Date ? date.getTime() : new Date(date).getTime());
/**
 * Holds only once markReports has run.
 */
const isReportTick = (tick: ChartTick): boolean => tick.fsEndDate !== undefined;

/** Quicker than a date of the library, since a long series may label every day. */
const getDayText = (time: number, areaCode: AreaCode): string =>
  new Date(time + getAreaOffset(time, areaCode) * MINUTE_MS).toISOString().slice(0, 10);

/**
 * The types may include components that aren't classes, for which instanceof would throw.
 */
function findXScale(chart: Chart, types: readonly ChartComponentLike[]): Scale | undefined {
  return Object.values(chart.scales).find((scale) =>
    types.some((type) => typeof type === 'function' && scale instanceof type),
  );
}

/** The library gives round dates that lie next to a point; each point shall have its tick. */
function useDataTicks(scale: Scale): void {
  if ((scale.options as unknown as ChartScaleOptions).ticks?.source !== 'data') return;
  const { min, max } = scale;
  const times = (scale as unknown as TimeScale).getDataTimestamps();
  // The data may reach beyond the visible range, so points outside it are left out.
  scale.ticks = times.filter((time) => time >= min && time <= max).map((value) => ({ value, major: false }));
}

/** Reports between the start of the axis and the first point get a tick of their own. */
function addEarlierReports(scale: Scale, fsList: readonly ChartFsRecord[], types: readonly ChartComponentLike[]): void {
  const { ticks } = scale;
  const first = (ticks[0] as ChartTick).value;
  // Without a matching scale the axis is taken to start at the first tick, and nothing is added.
  const min = findXScale(scale.chart, types)?.min ?? first;
  if (min >= first) return;
  const times = fsList.map(({ date }) => getTime(date)).filter((time) => time >= min && time < first);
  // Sorted before they go in front, because markReports searches the ticks as an ascending list.
  ticks.unshift(...times.sort((a, b) => a - b).map((value) => ({ value, major: false })));
}

function markReports(ticks: readonly ChartTick[], fsList: readonly ChartFsRecord[]): void {
  const times = ticks.map(({ date }) => (date as Date).getTime());
  for (const { date, reportType, isLatest } of fsList) {
    const time = getTime(date);
    // A report marks the first tick on or after its date: with ticks on the 29th and the 2nd, one
    // dated the 31st goes to the 2nd. Reports after the last tick are dropped.
    const tick = ticks[findInsertion(times, (value) => value < time)];
    // An invalid date compares false with every tick and would end up on the first one, hence the
    // test for NaN. When two reports meet on one tick, the later in the list gives type and date.
    if (tick && !Number.isNaN(time)) Object.assign(tick, { reportType, fsEndDate: date }, isLatest && { isLatest });
  }
}

interface LabelSettings {
  areaCode: AreaCode;
  granularity: Granularity;
  fsList: readonly ChartFsRecord[];
  ignoreFsEndDate: boolean;
}

/**
 * A tick on 2023-12-31 for a standard report of that day gives '2024'; one on 2024-02-29 for the
 * same report is too far off and gives '2024-03'.
 */
function getDailyReportLabel(tick: ChartTick, areaCode: AreaCode): string {
  const date = AreaTimeUtil.toAreaTime(tick.date as Date, areaCode);
  const reportDate = tick.fsEndDate as DateInput;
  const months = date.diff(AreaTimeUtil.toAreaTime(reportDate, areaCode), 'month', true);
  const isYear = FsDateUtil.isStandardFsDate(reportDate, tick.reportType, areaCode) && months < MAX_MONTHS_AFTER_REPORT;
  // The day after a year's last one names the new year.
  return date.add(1, 'day').format(isYear ? 'YYYY' : 'YYYY-MM');
}

function createPeriodLabel({ areaCode, granularity, fsList }: LabelSettings): (tick: ChartTick) => string {
  // Both facts concern the whole list, so they are worked out once and not for every tick.
  const isMixed = FsDateUtil.isMixedList(fsList, areaCode);
  const isOneStock = new Set(fsList.map(({ stockId }) => stockId)).size === 1;
  return ({ date: tickDate, fsEndDate, reportType, isLatest }) => {
    const date = AreaTimeUtil.toAreaTime(tickDate as Date, areaCode);
    if (!isMixed && FsDateUtil.isStandardFsDate(fsEndDate as DateInput, reportType, areaCode)) {
      // 2023-06-30 lies in quarter 2 and gives '23-H1'; 2023-12-31 lies in quarter 4 and gives
      // '23-H2'.
      if (granularity === GRANULARITY.HALF_YEAR) return date.format(`YY-[H${date.quarter() === 4 ? 2 : 1}]`);
      // On a yearly axis the latest report shows its quarter, such as '23-Q3' beside '2022'.
      return date.format(granularity === GRANULARITY.QUARTER || isLatest ? 'YY-[Q]Q' : 'YYYY');
    }
    // Mixed or irregular dates show their month; annual reports are named as such only when the
    // whole list belongs to one security.
    const suffix = isOneStock && reportType === ANNUAL_REPORT ? `(${$t(REPORT_TYPE_LABELS[ANNUAL_REPORT])})` : '';
    return date.format('YY-MM') + suffix;
  };
}

function labelTicks(ticks: readonly ChartTick[], settings: LabelSettings): void {
  const { areaCode, granularity, ignoreFsEndDate } = settings;
  const ends = [ticks[0], ticks[ticks.length - 1]] as [ChartTick, ChartTick];
  const inner = ticks.filter((tick) => !ends.includes(tick));
  const getDay = ({ date }: ChartTick) => getDayText((date as Date).getTime(), areaCode);
  const labelEnds = () => ends.forEach((tick) => (tick.label = getDay(tick)));

  if (granularity === GRANULARITY.DAY || granularity === GRANULARITY.WEEK) {
    labelEnds();
    // Ticks that aren't reports stay without a label unless ignoreFsEndDate is set; then
    // '2024-03-15' becomes '03-15'.
    for (const tick of inner) {
      if (isReportTick(tick)) tick.label = getDailyReportLabel(tick, areaCode);
      else if (ignoreFsEndDate) tick.label = getDay(tick).slice(5);
    }
  } else if (granularity === GRANULARITY.MONTH) {
    labelEnds();
    for (const tick of inner.filter(isReportTick)) tick.label = getDay(tick).slice(0, 7);
  } else if (REPORT_GRID.includes(granularity)) {
    // Comes first, so that a report at either end replaces the day with its own label.
    labelEnds();
    const getLabel = createPeriodLabel(settings);
    for (const tick of ticks.filter(isReportTick)) tick.label = getLabel(tick);
  }
}

interface PlaceSettings extends Pick<TicksSettings, 'minDate' | 'maxDate'> {
  scaleType: ScaleType;
  width: number;
  ignoreFsEndDate: boolean;
}

/** Only ticks with a place keep their label. */
function placeTicks(ticks: readonly ChartTick[], settings: PlaceSettings): void {
  const { scaleType, width, minDate, maxDate, ignoreFsEndDate } = settings;
  const last = ticks.length - 1;
  const [start, end] = [ticks[0], ticks[last]].map((tick) => (tick as ChartTick).value) as [number, number];
  // The given dates may lie beyond the ticks; without them the first and last tick set the span.
  const span = getTime(maxDate ?? end) - getTime(minDate ?? start);
  const isTime = scaleType === 'time';
  // Positions count from the first tick. On a category axis 600 wide with 4 ticks, index 1 stands
  // at 600 * 1 / 3 = 200; on a time axis a tick 30 days into 120 stands at 150. The caller sends
  // at least three ticks, so last is never 0.
  ticks.forEach((tick, index) => {
    // An inner tick that isn't a report keeps its label only on a category axis with
    // ignoreFsEndDate.
    const hasPlace = index === 0 || index === last || isReportTick(tick) || (!isTime && ignoreFsEndDate);
    if (!hasPlace) delete tick.label;
    else tick.x = (width * (isTime ? tick.value - start : index)) / (isTime ? span : last);
  });
}

/** Takes labels away until those that are left have room. */
class LabelThinner {
  /**
   * Measured once per text, as the same labels are compared many times over.
   */
  private readonly widths = new Map<string, number>();

  constructor(
    private readonly ticks: readonly ChartTick[],
    private readonly measure: (text: string) => number,
  ) {}

  private getWidth({ label }: ChartTick): number {
    const text = String(label ?? '');
    const width = this.widths.get(text) ?? this.measure(text);
    this.widths.set(text, width);
    return width;
  }

  /**
   * Labels are centred on x, so each takes half its width from the gap: at 100 and 160 with widths
   * of 40 and 30, 60 - 35 = 25 pixels are free.
   */
  private getFreeSpace(left: ChartTick, right: ChartTick): number {
    return (right.x ?? 0) - (left.x ?? 0) - (this.getWidth(left) + this.getWidth(right)) / 2;
  }

  /** Clears what stands too close to the first label, then to the last one. */
  clearBesideEnds(): void {
    const { ticks } = this;
    const [first, last] = [ticks[0], ticks[ticks.length - 1]] as [ChartTick, ChartTick];
    // Walks away from an end and stops at the first labelled report with enough room, taking those
    // behind it to be clear as well. Plain ticks are passed over.
    const clear = (candidates: readonly ChartTick[], getSpace: (tick: ChartTick) => number) => {
      for (const tick of candidates) {
        if (!tick.label || !isReportTick(tick)) continue;
        const least = tick.reportType === ANNUAL_REPORT ? MIN_ANNUAL_TICK_SPACING : MIN_TICK_SPACING;
        if (getSpace(tick) >= least) return;
        delete tick.label;
      }
    };
    clear(ticks.slice(1, -1), (tick) => this.getFreeSpace(first, tick));
    // Reversed, to start beside the last label. Tick 1 isn't among these, so it is tested against
    // the first label only.
    clear(ticks.slice(2, -1).reverse(), (tick) => this.getFreeSpace(tick, last));
  }

  /** The first label that has too little room after the one before it. */
  private findCrowded(): ChartTick | undefined {
    // The end labels stay out, as clearBesideEnds deals with them. With fewer than two inner
    // labels nothing is crowded.
    const labelled = this.ticks.slice(1, -1).filter(({ label }) => label);
    let anchor = labelled[0];
    return labelled.slice(1).find((tick) => {
      if (this.getFreeSpace(anchor as ChartTick, tick) < MIN_TICK_SPACING) return true;
      anchor = tick;
      return false;
    });
  }

  /**
   * Removes a whole kind at once, so that no kind is labelled in some places and bare in others;
   * the two ends are never touched.
   */
  private clearReports(types: readonly (string | undefined)[]): void {
    for (const tick of this.ticks.slice(1, -1)) {
      if (isReportTick(tick) && types.includes(tick.reportType)) delete tick.label;
    }
  }

  /** Quarterly reports go before interim ones, annual ones last. */
  clearCrowded(granularity: Granularity): void {
    const stages = [[FIRST_QUARTERLY_REPORT, THIRD_QUARTERLY_REPORT], [INTERIM_REPORT]];
    // A stage runs only while something is still crowded. Monthly axes first give up the reports
    // without a type.
    for (const types of granularity === GRANULARITY.MONTH ? [[undefined], ...stages] : stages) {
      if (!this.findCrowded()) return;
      this.clearReports(types);
    }
    // What is left goes one by one. Each round deletes a label, so the loop ends; of two close
    // neighbours the earlier one stays.
    for (let tick = this.findCrowded(); tick; tick = this.findCrowded()) delete tick.label;
  }
}

/** Labels of the dates on x axes. */
export class ChartTicksUtil {
  static afterBuildTicks(areaCode: AreaCode, scaleType: ScaleType, settings: TicksSettings = {}) {
    const { fsList = [], granularity = GRANULARITY.DAY, minDate, maxDate, scalesTypes = [] } = settings;
    const ignoreFsEndDate = settings.ignoreFsEndDate ?? false;

    return (scale: Scale): void => {
      // Replaces the list of ticks, so it has to come before anything is added or marked.
      if (scaleType === 'time') useDataTicks(scale);
      // The steps below read the first and the last tick.
      if (!scale.ticks.length) return;
      if (fsList.length) addEarlierReports(scale, fsList, scalesTypes);
      const ticks = scale.ticks as ChartTick[];
      const labels = (scale.chart.data.labels ?? []) as DateInput[];
      for (const tick of ticks) {
        // On a category axis the value is an index into the chart's labels, on a time axis it is
        // in milliseconds.
        tick.date = new Date(scaleType === 'time' ? tick.value : (labels[tick.value] as DateInput));
      }
      const [first, last] = [ticks[0], ticks[ticks.length - 1]].map((tick) => tick?.date?.getTime()) as [
        number,
        number,
      ];
      const reports = fsList.length ? fsList : getYearEnds(first, last, areaCode);
      markReports(ticks, reports);
      labelTicks(ticks, { areaCode, granularity, fsList: reports, ignoreFsEndDate });
      // One or two ticks are both ends, whose labels are never thinned, and placeTicks could
      // divide by 0 for a single one.
      if (ticks.length <= 2) return;

      // Bars keep half a step free at each end.
      const hasOffset = (scale.options as unknown as ChartScaleOptions).offset;
      // Ten ticks on 500 pixels leave 500 * 0.9 = 450 between the first and the last one.
      const width = hasOffset ? scale.width * (1 - 1 / ticks.length) : scale.width;
      placeTicks(ticks, { scaleType, width, minDate, maxDate, ignoreFsEndDate });
      const { ctx } = scale;
      // The font is set before measuring, so that widths are those of the axis labels; save and
      // restore keep it from the rest of the drawing.
      ctx.save();
      ctx.font = toFont((scale.options as unknown as ChartScaleOptions).ticks?.font ?? {}).string;
      const thinner = new LabelThinner(ticks, (text) => ctx.measureText(text).width);
      // The ends go first: what is cleared beside them no longer counts as crowded.
      thinner.clearBesideEnds();
      thinner.clearCrowded(granularity);
      ctx.restore();
    };
  }

  /** Ticks without a label are left out, together with their grid lines. */
  static ticksCallback() {
    // Reads what the hook left on the ticks, since Chart.js asks for the texts after
    // afterBuildTicks.
    return (_value: number | string, index: number, ticks: ChartTick[]): string | undefined =>
      (ticks[index]?.label as string | undefined) || undefined;
  }

  /** Lets the lines of annual reports stand out among others; some spans keep the library's colour. */
  static getXAxisGridLinesColors(settings: GridColorSettings) {
    const { gridLinesColor, annualLineColor, granularity = GRANULARITY.DAY } = settings;
    if (PLAIN_GRID.includes(granularity)) return gridLinesColor;
    if (!REPORT_GRID.includes(granularity)) return undefined;
    // Where annual reports stand alone, no line stands out: the annual colour needs another tick
    // with a different report type.
    return ({ tick, scale }: { tick?: ChartTick; scale: Scale }): string => {
      if (tick?.reportType !== ANNUAL_REPORT) return gridLinesColor;
      const isMixed = (scale.ticks as ChartTick[]).some(({ reportType }) => reportType && reportType !== ANNUAL_REPORT);
      return isMixed ? annualLineColor : gridLinesColor;
    };
  }
}
