import type { Component } from 'vue';

import type { Note } from '@/analytics/shared/Notes.vue';
import type { TimeChartSettings } from '@/analytics/shared/timeChart';
import type { Choice } from '@/analytics/shared/usePageData';
import type { ApiResponse } from '@/api/httpClient';
import type { AreaCode, DateFlag, Granularity } from '@/constants';
import type { LabelMap } from '@/i18n/labels/labelMap';
import type { MessageKey } from '@/i18n/MessageKey';
import type { RouteMeta } from '@/router/types';
import type { SpanCode } from '@/ui/spans';

/** The figures of one date: by code, or by granularity, code and kind of value. */
export type MacroRecord = { date: Date; type: string } & object;

/** What the user has chosen: the date range, an index where the page shows one, and the page's own choices. */
export type MacroQuery<C> = C & { startDate: Date; endDate: Date; selectedIndexIds?: readonly number[] };

/** A row of buttons, or a list behind one button. */
export interface MacroChoice<V> extends Choice<V> {
  labels: LabelMap;
  /** For many or long values. */
  isList?: boolean;
  /** Loads anew although the request stays the same. */
  loads?: boolean;
  isShown?(query: Record<string, unknown>): boolean;
  /** What else the user chooses with it. */
  sets?(value: V): object;
}

/** The body of a page's request; dates and area are those of the page unless given. */
export interface MacroFilter {
  types?: string[];
  /** A code, a granularity, or both and a kind of value joined by dots; the end may be left out. */
  metricsNames: string[];
  /** How the investors' endpoint counts. */
  metricsType?: string;
  dateFlag?: DateFlag | Granularity;
  startDate?: Date;
  endDate?: Date;
  areaCode?: AreaCode;
}

export type IndexRow = { date: Date; [code: string]: unknown };

/** The index that a page shows beside its own series, on the days of the page's area. */
export interface MacroIndex {
  name: string;
  rows: readonly IndexRow[];
}

interface MacroIndexSettings {
  defaultId: number;
  metricsNames?: string[];
  metricsTypes?: string[];
  namespace?: string;
}

type NoteList<C> = readonly Note[] | ((query: MacroQuery<C>) => readonly Note[]);

export interface MacroChart<C> {
  /** Unique in the app. */
  canvasId: string;
  title: MessageKey;
  /** Of the view that fills the screen, where it differs. */
  landscapeTitle?: MessageKey;
  hasLandscape?: boolean;
  height?: number;
  /** Those of the page's choices that stand below the title; the others follow the date range. */
  choices?: readonly (keyof C & string)[];
  /** Whether the index is chosen beside the title. */
  hasIndex?: boolean;
  /** Shown in place of the latest values; gets the records, the query and the area. */
  details?: Component;
  /** Called anew for each answer and each choice that it reads. */
  build(
    records: readonly MacroRecord[],
    query: MacroQuery<C>,
    areaCode: AreaCode,
    index?: MacroIndex,
  ): Omit<TimeChartSettings, 'areaCode'>;
}

/** What one macro page has of its own. */
export interface MacroPage<C extends object = Record<string, string>> {
  /** Notes above the date range: who publishes the series. */
  sources?: NoteList<C>;
  /** The date ranges offered; a page without them asks for dates of its own. */
  spans?: readonly SpanCode[];
  /** Pages that give the same one share the date range. */
  rangeNamespace?: string;
  choices?: { [K in keyof C]: MacroChoice<C[K]> };
  index?: MacroIndexSettings;
  /** Asked anew only when a choice changes it; other choices redraw what was loaded. */
  getFilter(query: MacroQuery<C>): MacroFilter;
  /** Where the records come from: the list of macro data unless given. */
  request?(filter: MacroFilter): Promise<ApiResponse<unknown>>;
  /** Works on each answer before anything is drawn of it; gives new records. */
  prepare?(records: readonly MacroRecord[], query: MacroQuery<C>): readonly MacroRecord[];
  charts: readonly MacroChart<C>[];
  notes?: NoteList<C>;
}

/** Several routes can share a page that reads their parameters. */
export type MacroPageSource<C extends object> = MacroPage<C> | ((meta: RouteMeta) => MacroPage<C>);
