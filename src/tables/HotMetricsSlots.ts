import type { AreaCode } from '@/constants';

import type { getFixedCharacters } from './getFixedCharacters';
import type { HotMetricsRow } from './HotMetricsRow';
import type { TableMetricField } from './TableMetricField';
import type { TableStock } from './TableStock';

/** What a page may draw itself in a table of hot metrics; a cell that it leaves empty keeps its own content. */
export interface HotMetricsSlots {
  /** Further rows of the head. */
  additionalTheadTr?(): unknown;
  /** The first cell of a row. */
  customTdStock?(row: HotMetricsRow): unknown;
  stockFieldCell?(cell: { item: HotMetricsRow; field: TableMetricField }): unknown;
  hotMetricsCell?(cell: {
    item: HotMetricsRow;
    field: TableMetricField;
    stock: TableStock;
    areaCode: AreaCode;
    getMetricsValue: (source: object, field: TableMetricField) => unknown;
    getFixedCharacters: typeof getFixedCharacters;
  }): unknown;
}

/** What any of the slots gets: for a table that hands them on. */
export type HotMetricsSlotScope = HotMetricsRow & Parameters<NonNullable<HotMetricsSlots['hotMetricsCell']>>[0];
