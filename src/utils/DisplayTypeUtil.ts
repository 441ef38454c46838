import type { DisplayType, Locale } from '@/constants';
import { DISPLAY_TYPE, LOCALE, UNIT_VALUE } from '@/constants';

export interface DisplayTypeInfo {
  label: string;
  unitValue: number;
}

const SMALL = { label: '', unitValue: UNIT_VALUE.ONE };
const PERCENTAGE = { label: '%', unitValue: UNIT_VALUE.PERCENTAGE };

/** The unit in which a number of a display type is entered, and the largest one of a column that keeps to it. */
export const DISPLAY_TYPE_INFO: Record<Locale, Partial<Record<DisplayType, DisplayTypeInfo>>> = {
  [LOCALE.CMN_HANS_CN]: {
    [DISPLAY_TYPE.NUMBER_LARGE]: { label: '亿', unitValue: UNIT_VALUE.HUNDRED_MILLION },
    [DISPLAY_TYPE.NUMBER_MEDIUM]: { label: '万', unitValue: UNIT_VALUE.TEN_THOUSAND },
    [DISPLAY_TYPE.NUMBER_SMALL]: SMALL,
    [DISPLAY_TYPE.NUMBER_PERCENTAGE]: PERCENTAGE,
  },
  [LOCALE.CMN_HANT_HK]: {
    [DISPLAY_TYPE.NUMBER_LARGE]: { label: '億', unitValue: UNIT_VALUE.HUNDRED_MILLION },
    [DISPLAY_TYPE.NUMBER_MEDIUM]: { label: '萬', unitValue: UNIT_VALUE.TEN_THOUSAND },
    [DISPLAY_TYPE.NUMBER_SMALL]: SMALL,
    [DISPLAY_TYPE.NUMBER_PERCENTAGE]: PERCENTAGE,
  },
  [LOCALE.EN]: {
    [DISPLAY_TYPE.NUMBER_LARGE]: { label: 'B', unitValue: UNIT_VALUE.BILLION },
    [DISPLAY_TYPE.NUMBER_MEDIUM]: { label: 'K', unitValue: UNIT_VALUE.THOUSAND },
    [DISPLAY_TYPE.NUMBER_SMALL]: SMALL,
    [DISPLAY_TYPE.NUMBER_PERCENTAGE]: PERCENTAGE,
  },
};

export const DisplayTypeUtil = {
  /** An empty record for what has no unit: texts, dates, or a locale that the app doesn't know. */
  getDisplayTypeInfo(displayType: DisplayType | undefined, locale: string): Partial<DisplayTypeInfo> {
    return (displayType && DISPLAY_TYPE_INFO[locale as Locale]?.[displayType]) ?? {};
  },
};
