/*
 * Builds the tooltip options that dated charts share: how items are picked, how the title writes
 * the date and how each line is worded. The library's own drawing is switched off, so a caller has
 * to supply the handler that shows the tooltip. Settings are checked once, when the options are
 * built, and the callbacks then read them on each showing.
 */
import type { AreaCode, DateFlag, Granularity } from '@/constants';
import { DATE_FLAG, GRANULARITY } from '@/constants';
import { escapeHtml } from '@/i18n/escapeHtml';
import { REPORT_TYPE_LABELS } from '@/i18n/labels/metrics';
import { $t } from '@/i18n/translate';
import { AreaTimeUtil } from '@/utils/AreaTimeUtil';

import type { DateInput, ChartInteractionMode, ChartTooltipItem, ChartTooltipOptions } from './types';

export interface TooltipSettings {
  /**
   * "index" when absent.
   */
  mode?: ChartInteractionMode;
  areaCode: AreaCode;
  /** Exactly one of `dateFlag` and `granularity` says how the title writes the date. */
  dateFlag?: DateFlag;
  granularity?: Granularity;
  /** The title names the report, since its date does not. */
  notStandardFsDate?: boolean;
}

const DAY_WITH_WEEKDAY = 'YYYY-MM-DD (ddd)';

/**
 * A flag without an entry leaves the title empty.
 */
const DATE_FLAG_FORMATS: Partial<Record<DateFlag, string>> = {
  [DATE_FLAG.DAY]: DAY_WITH_WEEKDAY,
  [DATE_FLAG.WEEK]: DAY_WITH_WEEKDAY,
  [DATE_FLAG.MONTH]: 'YYYY-MM-DD',
};

const GRANULARITY_FORMATS: Partial<Record<Granularity, string>> = {
  [GRANULARITY.DAY]: DAY_WITH_WEEKDAY,
  [GRANULARITY.WEEK]: DAY_WITH_WEEKDAY,
  [GRANULARITY.MONTH]: 'YYYY-MM',
  [GRANULARITY.QUARTER]: 'YYYY-[Q]Q',
  [GRANULARITY.YEAR]: 'YYYY',
};

/**
 * One title stands for all items, and the first rule that fits decides: the date flag, then the
 * report's full date with its name, then the granularity. No items or an invalid date give an
 * empty title.
 */
function getTitle(items: readonly ChartTooltipItem[], settings: TooltipSettings): string {
  const { areaCode, dateFlag, notStandardFsDate } = settings;
  const [first] = items;
  if (!first) return '';
  // The first item may be a plain number without a date, so the others are searched too.
  const x = items.find((item) => item.raw?.x !== undefined)?.raw.x;
  // On a category axis the date is the label; the library hands over its text only.
  const label = first.chart?.data.labels?.[first.dataIndex] as DateInput | undefined;
  const date = AreaTimeUtil.toAreaTime(x ?? label ?? first.label, areaCode);
  if (!date.isValid()) return '';
  const write = (format: string | undefined) => (format ? date.format(format) : '');
  if (dateFlag) return write(DATE_FLAG_FORMATS[dateFlag]);
  if (notStandardFsDate) {
    const report = REPORT_TYPE_LABELS[first.raw?.reportType ?? ''];
    return date.format('YYYY-MM-DD') + (report ? ` [${$t(report)}]` : '');
  }
  // A dataset's own granularity counts only when it is shown alone; several items together use the
  // common setting.
  const granularity = (items.length === 1 && first.dataset.granularity) || settings.granularity;
  if (granularity === GRANULARITY.HALF_YEAR) return `${date.year()}-H${date.quarter() === 4 ? 2 : 1}`;
  return write(granularity && GRANULARITY_FORMATS[granularity]);
}

/**
 * The dataset's value formatter comes first, then its formatter for the whole line, then the
 * library's text. Names and the library's text are escaped because lines are inserted as markup;
 * what the formatters return is markup already.
 */
function getLabel(item: ChartTooltipItem): string | string[] {
  const { dataset } = item;
  const name = escapeHtml(dataset.displayLabel ?? dataset.label);
  if (dataset.getFormattedValue) {
    const value = dataset.getFormattedValue(item);
    if (!Array.isArray(value)) return `${name}: ${value}`;
    const [first = '', ...others] = value;
    // The name goes before the first value only: "A" with the values "5" and "6" gives the lines
    // "A: 5" and "6".
    return [`${name}: ${first}`, ...others];
  }
  return dataset.getCustomFormattedValue?.(item) ?? `${name}: ${escapeHtml(item.formattedValue)}`;
}

/**
 * Throws unless exactly one of date flag and granularity is set, so a wrong call fails while the
 * chart is set up and not at the first hover.
 */
export function getBaseTooltip(settings: TooltipSettings): ChartTooltipOptions {
  const { mode = 'index', dateFlag, granularity } = settings;
  if (dateFlag && granularity) throw new Error('[arguments] dateFlag and granularity cannot exists at same time.');
  if (!dateFlag && !granularity) throw new Error('[arguments] dateFlag and granularity must contains one.');
  return {
    mode,
    intersect: false,
    enabled: false,
    callbacks: { title: (items) => getTitle(items, settings), label: getLabel },
  };
}
