import type { Note } from '@/analytics/shared/Notes.vue';
import type { TimeChartSettings } from '@/analytics/shared/timeChart';
import type { Choice } from '@/analytics/shared/usePageData';
import type { AreaCode } from '@/constants';
import type { LabelMap } from '@/i18n/labels/labelMap';
import type { MessageKey } from '@/i18n/MessageKey';
import type { SpanCode } from '@/ui/spans';

/** The figures of one date: by code, or by granularity, code and kind of value. */
export type MacroRecord = { date: Date; type: string } & object;

/** What the user has chosen: the date range and the page's own choices. */
export type MacroQuery<C> = C & { startDate: Date; endDate: Date };

/** A row of buttons. */
export interface MacroChoice<V> extends Choice<V> {
  labels: LabelMap;
}

export interface MacroFilter {
  types: string[];
  /** A code, or a granularity, a code and a kind of value joined by dots; the end may be left out. */
  metricsNames: string[];
}

export interface MacroChart<C> {
  /** Unique in the app. */
  canvasId: string;
  title: MessageKey;
  /** Those of the page's choices that stand beside the title. */
  choices?: readonly (keyof C & string)[];
  /** Called anew for each answer and each choice. */
  build(records: readonly MacroRecord[], query: MacroQuery<C>, areaCode: AreaCode): Omit<TimeChartSettings, 'areaCode'>;
}

/** What one macro page has of its own. */
export interface MacroPage<C extends object = Record<string, string>> {
  source?: Note;
  /** The date ranges offered. */
  spans: readonly SpanCode[];
  choices?: { [K in keyof C]: MacroChoice<C[K]> };
  /** Asked anew only when a choice changes it; other choices redraw what was loaded. */
  getFilter(query: MacroQuery<C>): MacroFilter;
  charts: readonly MacroChart<C>[];
  notes?: readonly Note[];
}
