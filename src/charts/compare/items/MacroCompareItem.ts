/*
 * Presents an entry of the macro-economic catalogue as a series of a composed chart. Of the entry
 * only its id is saved; area, currency, granularity and label are read from the catalogue, so a
 * record that is loaded again shows what the catalogue says then.
 */
import { $t } from '@/i18n/translate';
import type { MacroCompareEntry } from '@/metrics/macroCompareItems';
import { findMacroCompareEntry } from '@/metrics/macroCompareItems';

import type { CompareItemRecord } from './CompareItem';
import { COMMON_FIELDS, CompareItem } from './CompareItem';

export interface MacroCompareItemRecord extends CompareItemRecord {
  metricsId?: string;
}

/** A macro-economic series. */
export class MacroCompareItem extends CompareItem {
  protected storedFields = ['metricsId', ...COMMON_FIELDS, 'timeShiftConfig'];

  /**
   * Needs an entry that has been found already; a saved record goes through deserialize.
   */
  constructor(private readonly entry: MacroCompareEntry) {
    super();
  }

  /** Nothing for a series that the catalogue doesn't know. */
  static deserialize(record: MacroCompareItemRecord): MacroCompareItem | undefined {
    const entry = findMacroCompareEntry(record.metricsId);
    if (!entry) return undefined;
    const item = new MacroCompareItem(entry);
    item.init(record);
    return item;
  }

  get metricsId() {
    return this.entry.id;
  }

  /**
   * The prefix keeps it apart from the ids of securities, which begin with a number: entry 'x'
   * gives 'macro.x'.
   */
  get id() {
    return `macro.${this.metricsId}`;
  }

  get areaCode() {
    return this.entry.areaCode;
  }

  get macroDataType() {
    return this.entry.macroDataType;
  }

  get macroMetricsName() {
    return this.entry.metricsName;
  }

  get displayType() {
    return this.entry.displayType;
  }

  get currency() {
    return this.entry.currency;
  }

  get label() {
    return this.entry.label;
  }

  get granularity() {
    return this.entry.granularity;
  }

  get idDisplayText() {
    return `${$t('macro')}.${$t(this.label)}`;
  }
}
