import type { DisplayType } from '@/constants';

/** A figure of a report with its name, both ready to be shown. */
export interface StaffLine {
  label: string;
  value: number | undefined;
  displayType?: DisplayType;
  decimalPlaces?: number;
  /** A currency. */
  unit?: string;
  /** What the value is of others. */
  shares?: { label?: string; ratio: number }[];
}

export interface StaffGroup {
  title: string;
  lists: { title?: string; lines: StaffLine[] }[];
}

/** What one annual report says about the staff. */
export interface StaffCard {
  date: Date;
  lines: StaffLine[];
  groups: StaffGroup[];
}
