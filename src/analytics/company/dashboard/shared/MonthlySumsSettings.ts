import type { Note } from '@/analytics/shared/Notes.vue';
import type { ApiResponse } from '@/api/httpClient';
import type { Fields } from '@/api/requestFields';
import type { PagedList, Paging, StockRecord } from '@/api/types';
import type { ChartDataset, DataLabelsType } from '@/charts/core/types';
import type { AreaCode } from '@/constants';
import type { MessageKey } from '@/i18n/MessageKey';
import type { HotMetricsListOptions } from '@/metrics/types';
import type { HotMetricsType } from '@/tables/getDrillDownRouteName';
import type { HotMetricsRow } from '@/tables/HotMetricsRow';
import type { SpanCode } from '@/ui/spans';

/** Asks for the sums of each month, alone or since January. */
export type RequestMonths<Month> = (accumulatedByYear: boolean) => Promise<Month[]>;

/** What tells the pages apart that add up one kind of event by the month and rank the companies by it. */
export interface MonthlySumsSettings<Month extends { date: Date }> {
  title: MessageKey;
  canvasId: string;
  spans: readonly SpanCode[];
  /** The index behind the sums, and what it is called there. */
  indexId: number;
  getIndexName: (index: StockRecord) => string;
  requestMonths: (
    filter: Fields<'market' | 'startDate' | 'endDate'>,
    options: Fields<'accumulatedByYear'>,
  ) => Promise<ApiResponse<unknown>>;
  getSum: (month: Month) => number;
  label: MessageKey;
  /** How the sums are drawn. */
  style: Partial<ChartDataset>;
  valueLabels: readonly DataLabelsType[];
  /** Says below the chart what happened this year, whatever the chart shows. */
  summary: MessageKey;
  /** The amounts in the summary by their names there; nothing while the year has none. */
  summarize: (requestMonths: RequestMonths<Month>, areaCode: AreaCode) => Promise<Record<string, number> | undefined>;
  group: HotMetricsType;
  metrics?: HotMetricsListOptions;
  separators: readonly string[];
  notes: readonly Note[];
  requestPage: (
    filter: Fields<'groupIds' | 'market' | 'startDate' | 'endDate'>,
    paging: Paging,
  ) => Promise<ApiResponse<PagedList<HotMetricsRow>>>;
}
