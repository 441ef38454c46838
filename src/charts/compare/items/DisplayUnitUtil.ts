/*
 * Offers the kinds of value and the units that a formula may give, and translates between such a
 * pair and a single display type. Both directions read one table: language, then kind, then a list
 * of units with their display types. The order of that table decides which choice comes first.
 */
import type { DisplayType, UNIT_NAME, ValueOf } from '@/constants';
import { VALUE_KIND } from '@/constants';
import { DISPLAY_UNIT_OPTIONS } from '@/format/DISPLAY_UNIT_OPTIONS';
import { LanguageConfig } from '@/i18n/LanguageConfig';
import { UNIT_NAME_LABELS, VALUE_KIND_LABELS } from '@/i18n/labels/metrics';
import { FormUtil } from '@/utils/FormUtil';

export type ValueKind = ValueOf<typeof VALUE_KIND>;
export type UnitName = ValueOf<typeof UNIT_NAME>;

interface OptionsSettings {
  translate?: boolean;
}

/**
 * Looked up on every call, so that a change of language takes effect at once.
 */
const getOptions = () => DISPLAY_UNIT_OPTIONS[LanguageConfig.getCurrent()];

/** What kind of value a formula gives, and in which unit; both depend on the language of the app. */
export class DisplayUnitUtil {
  static getAbstractDisplayTypeOptions(settings?: OptionsSettings) {
    return FormUtil.getFormOptions(Object.keys(getOptions()) as ValueKind[], VALUE_KIND_LABELS, settings);
  }

  static getUnitOptions(kind: ValueKind, settings?: OptionsSettings) {
    const units = getOptions()[kind].map(({ unit }) => unit);
    return FormUtil.getFormOptions(units, UNIT_NAME_LABELS, settings);
  }

  /**
   * Undefined when the current language doesn't offer the unit for this kind.
   */
  static getDisplayType(kind: ValueKind, unitName: UnitName): DisplayType | undefined {
    return getOptions()[kind].find(({ unit }) => unit === unitName)?.displayType;
  }

  /** The first kind and unit that a display type stands for. */
  static parseDisplayType(
    displayType: DisplayType | undefined,
    hasCurrency: boolean,
  ): { abstractDisplayType?: ValueKind; unit?: UnitName } {
    for (const [kind, units] of Object.entries(getOptions())) {
      // The money kind is tried only for values with a currency, the other kinds only for values
      // without one.
      if ((kind === VALUE_KIND.MONEY) !== hasCurrency) continue;
      const match = units.find((option) => option.displayType === displayType);
      if (match) return { abstractDisplayType: kind as ValueKind, unit: match.unit };
    }
    return {};
  }
}
