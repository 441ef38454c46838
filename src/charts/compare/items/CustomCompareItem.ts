/*
 * Holds a series that is worked out from other series by a formula, and carries it to and from its
 * saved record. Saved values are checked against what the current language offers: the kind of
 * value when a record is loaded, the unit each time it is read. A copy goes through the same
 * record as saving does.
 */
import { DISPLAY_TYPE, VALUE_KIND } from '@/constants';

import type { CompareItemRecord } from './CompareItem';
import { allowValue, COMMON_FIELDS, CompareItem } from './CompareItem';
import type { UnitName, ValueKind } from './DisplayUnitUtil';
import { DisplayUnitUtil } from './DisplayUnitUtil';

export interface CustomCompareItemRecord extends CompareItemRecord {
  id?: string;
  formulaName?: string;
  metricsFormula?: string;
  displayType?: string;
  /** Goes before `displayType`. */
  tradingDisplayType?: string;
  unit?: UnitName;
}

/** A formula over other series of the chart. */
export class CustomCompareItem extends CompareItem {
  private storedUnit?: UnitName;
  id = '';
  formulaName = '';
  metricsFormula = '';
  displayType: ValueKind = VALUE_KIND.MONEY;

  protected storedFields = [
    'id',
    'formulaName',
    'metricsFormula',
    ...COMMON_FIELDS,
    'displayType',
    'unit',
    'timeShiftConfig',
  ];

  static deserialize(record: CustomCompareItemRecord): CustomCompareItem {
    const item = new CustomCompareItem();
    item.init(record);
    return item;
  }

  override init(record: CustomCompareItemRecord): void {
    super.init(record);
    this.id = record.id ?? '';
    this.formulaName = record.formulaName ?? '';
    this.metricsFormula = record.metricsFormula ?? '';
    // A stored NUMBER_LARGE is read as the number kind; whatever else isn't offered becomes the
    // first kind.
    const stored = record.tradingDisplayType ?? record.displayType;
    const kinds = DisplayUnitUtil.getAbstractDisplayTypeOptions().map(({ value }) => value);
    this.displayType = allowValue(
      kinds,
      stored === DISPLAY_TYPE.NUMBER_LARGE ? VALUE_KIND.NUMBER : stored,
      kinds[0] as ValueKind,
    );
    this.unit = record.unit as UnitName;
  }

  get idDisplayText(): string {
    return this.formulaName || this.metricsFormula;
  }

  /** One that the kind of value offers. */
  get unit(): UnitName {
    // Writes the checked unit back: after a change of kind, the first read replaces a unit that
    // the new kind lacks, and returning to the old kind doesn't restore it.
    const units = DisplayUnitUtil.getUnitOptions(this.displayType).map(({ value }) => value);
    return (this.storedUnit = allowValue(units, this.storedUnit, units[0] as UnitName));
  }

  /**
   * Takes the unit unchecked, as the getter does the checking.
   */
  set unit(unit: UnitName) {
    this.storedUnit = unit;
  }

  changeId(oldId: string, newId: string): void {
    this.metricsFormula = this.metricsFormula.replaceAll(oldId, newId);
  }

  /**
   * The copy carries the same id as its source.
   */
  duplicate(): CustomCompareItem {
    return CustomCompareItem.deserialize(this.serialize());
  }
}
