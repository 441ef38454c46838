import type { DATA_VALUE_TYPE, DisplayType, GRANULARITY, PERIOD_CALCULATE_TYPE, ValueOf } from '@/constants';

export type UserDataCell = string | number | null | undefined;
export type Granularity = ValueOf<typeof GRANULARITY>;
export type CalculateType = ValueOf<typeof PERIOD_CALCULATE_TYPE>;

export interface UserDataColumn {
  dataType: ValueOf<typeof DATA_VALUE_TYPE>;
  title?: string;
  /** The growth of a value looks for its earlier row by the dates of this column. */
  isMainDateColumn?: boolean;
  granularity?: Granularity;
  displayType?: DisplayType;
  /** The kind of a period's value; its growth is worked out. */
  calculateType?: CalculateType;
}

/** A sheet as the server keeps it; a position may lack its column. */
export interface UserDataSheet {
  name: string;
  data: UserDataCell[][];
  columns: (UserDataColumn | null | undefined)[];
}

/** Cells by position; the values of a period by granularity, position and kind. */
export type UserDataRow = { index: number } & Record<string, unknown>;
