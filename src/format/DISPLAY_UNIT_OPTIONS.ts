import type { DisplayType, Locale, ValueOf } from '@/constants';
import { DISPLAY_TYPE, LOCALE, UNIT_NAME, VALUE_KIND } from '@/constants';

export interface DisplayUnitOption {
  unit: ValueOf<typeof UNIT_NAME>;
  displayType: DisplayType;
}

const CHINESE_NUMBER: DisplayUnitOption[] = [
  { unit: UNIT_NAME.HUNDRED_MILLION, displayType: DISPLAY_TYPE.NUMBER_LARGE },
  { unit: UNIT_NAME.TEN_THOUSAND, displayType: DISPLAY_TYPE.NUMBER_MEDIUM },
  { unit: UNIT_NAME.ONE, displayType: DISPLAY_TYPE.NUMBER_SMALL },
];

const ENGLISH_NUMBER: DisplayUnitOption[] = [
  { unit: UNIT_NAME.BILLION, displayType: DISPLAY_TYPE.NUMBER_LARGE },
  { unit: UNIT_NAME.MILLION, displayType: DISPLAY_TYPE.NUMBER_LARGE },
  { unit: UNIT_NAME.THOUSAND, displayType: DISPLAY_TYPE.NUMBER_MEDIUM },
  { unit: UNIT_NAME.ONE, displayType: DISPLAY_TYPE.NUMBER_SMALL },
];

const createOptions = (number: DisplayUnitOption[]): Record<ValueOf<typeof VALUE_KIND>, DisplayUnitOption[]> => ({
  [VALUE_KIND.MONEY]: number,
  [VALUE_KIND.NUMBER]: number,
  [VALUE_KIND.PERCENTAGE]: [{ unit: UNIT_NAME.PERCENTAGE, displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE }],
});

/** The units that a user may choose from, in the order in which they are offered. */
export const DISPLAY_UNIT_OPTIONS: Record<Locale, ReturnType<typeof createOptions>> = {
  [LOCALE.CMN_HANS_CN]: createOptions(CHINESE_NUMBER),
  [LOCALE.CMN_HANT_HK]: createOptions(CHINESE_NUMBER),
  [LOCALE.EN]: createOptions(ENGLISH_NUMBER),
};
