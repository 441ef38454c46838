import type { DisplayType } from '@/constants';
import type { ColorSettings } from '@/format/getColorSign';

import type { MixedMetricsStock } from './MixedMetricsRow';

/** One value of a statement metric with all that says how it is written. */
export interface StatementCell {
  value: unknown;
  stock: MixedMetricsStock;
  fieldName: string;
  displayType?: DisplayType;
  hasCurrency: boolean;
  currency?: string;
  hasColor: boolean;
  colorSettings?: ColorSettings;
  fixedCharacters?: number;
  decimalPlaces?: number;
}

/** What a page may draw itself in a table of companies. */
export interface MixedMetricsSlots {
  commonLatestTheadTh?(): unknown;
  additionalTheadTh?(): unknown;
  metricsCell?(cell: StatementCell): unknown;
  commonLatestTbodyTd?(scope: { stock: MixedMetricsStock }): unknown;
  additionalTbodyTd?(scope: { stock: MixedMetricsStock }): unknown;
  emptyData?(): unknown;
}

/** What any of the slots gets: for a table that hands them on. */
export type MixedMetricsSlotScope = StatementCell;
