import type { AreaCode, DisplayType, Locale } from '@/constants';
import { DISPLAY_TYPE, LOCALE } from '@/constants';
import { AreaTimeUtil } from '@/utils/AreaTimeUtil';
import { DisplayTypeUtil } from '@/utils/DisplayTypeUtil';

import { formatNumber } from './formatNumber';

export interface FormatDataOptions {
  /** Number or date pattern; `decimalPlaces` is ignored beside it. */
  formatter?: string;
  displayType?: DisplayType;
  decimalPlaces?: number;
  /** Uses no unit above the one of the display type, so that a column keeps to it. */
  useDefaultMaxDisplayValue?: boolean;
  /** Required for dates. */
  areaCode?: AreaCode;
  unit?: string;
  trimZeroPoints?: boolean;
  /** Changes to the next larger unit a hundred times earlier. */
  lowAccuracy?: boolean;
  /** Simplified Chinese by default, whatever the locale of the app. */
  lang?: string;
}

interface Unit {
  divisor: number;
  suffix: string;
  /** Where a number takes this unit in low accuracy, when it does. */
  lowAccuracyFrom?: number;
}

interface LocaleFormat {
  no: string;
  times: string;
  /** From the largest to the smallest. */
  units: Unit[];
  /** The units of a multiple with the value from which each holds. */
  getTimesDivisor: (size: number) => number;
}

const MISSING = '--';
const TINY = 1e-6;
const TRAILING_ZEROS = /\.0+(\D*)$/;

const createChinese = (no: string, suffixes: [string, string, string]): LocaleFormat => ({
  no,
  times: '倍',
  units: [
    { divisor: 1e12, suffix: suffixes[0], lowAccuracyFrom: 1e10 },
    { divisor: 1e8, suffix: suffixes[1], lowAccuracyFrom: 1e6 },
    { divisor: 1e4, suffix: suffixes[2], lowAccuracyFrom: 100 },
  ],
  getTimesDivisor: (size) => (size >= 1e8 ? 1e8 : size >= 1e4 ? 1e4 : 1),
});

const LOCALE_FORMATS: Record<Locale, LocaleFormat> = {
  [LOCALE.CMN_HANS_CN]: createChinese('无', ['万亿', '亿', '万']),
  [LOCALE.CMN_HANT_HK]: createChinese('無', ['萬億', '億', '萬']),
  [LOCALE.EN]: {
    no: 'none',
    times: 'x',
    units: [
      { divisor: 1e12, suffix: 'T', lowAccuracyFrom: 1e10 },
      { divisor: 1e9, suffix: 'B', lowAccuracyFrom: 1e7 },
      { divisor: 1e6, suffix: 'M', lowAccuracyFrom: 1e4 },
      { divisor: 1e3, suffix: 'K' },
    ],
    getTimesDivisor: (size) => (size >= 1e9 ? 1e9 : size >= 1e6 ? 1e6 : size > 1e3 ? 1e3 : 1),
  },
};

function getPattern({ formatter, displayType, decimalPlaces = 2 }: FormatDataOptions): string {
  if (formatter) return formatter;
  const decimals = decimalPlaces > 0 ? `.${'0'.repeat(decimalPlaces)}` : '';
  return displayType === DISPLAY_TYPE.NUMBER_PERCENTAGE ? `0${decimals}%` : `0,0${decimals}`;
}

const getSuffix = (format: LocaleFormat, divisor: number): string =>
  format.units.find((unit) => unit.divisor === divisor)?.suffix ?? '';

/** A fraction as a percentage, and above 1000 % as a multiple. */
function formatPercentage(value: number, pattern: string, format: LocaleFormat): string {
  const size = Math.abs(value);
  if (size > 10) {
    const divisor = format.getTimesDivisor(size);
    return formatNumber(value / divisor, '0,0.00') + getSuffix(format, divisor) + format.times;
  }
  if (size < TINY) return '0%';
  if (size < 1e-5) return formatNumber(value, '0,0.0000%');
  if (size < 1e-4) return formatNumber(value, '0,0.000%');
  return formatNumber(value, pattern);
}

function formatWithUnit(value: number, pattern: string, format: LocaleFormat, options: FormatDataOptions): string {
  const { displayType, lowAccuracy, useDefaultMaxDisplayValue, lang = LOCALE.CMN_HANS_CN, unit = '' } = options;
  const size = Math.abs(value);
  const max = useDefaultMaxDisplayValue ? DisplayTypeUtil.getDisplayTypeInfo(displayType, lang).unitValue : undefined;
  const scale = format.units.find(
    ({ divisor, lowAccuracyFrom = Infinity }) =>
      divisor <= (max ?? Infinity) && size >= (lowAccuracy ? lowAccuracyFrom : divisor),
  );
  if (scale) {
    const scaledPattern = pattern.endsWith('0,0') ? `${pattern}.00` : pattern;
    return formatNumber(value / scale.divisor, scaledPattern) + scale.suffix + unit;
  }
  return size < TINY ? '0' : formatNumber(value, pattern) + unit;
}

function formatFinite(value: number, options: FormatDataOptions): string {
  const { displayType, lang = LOCALE.CMN_HANS_CN } = options;
  const pattern = getPattern(options);
  if (!displayType) return formatNumber(value, pattern);
  const isPercentage = displayType === DISPLAY_TYPE.NUMBER_PERCENTAGE;
  if (isPercentage && value === -1) return MISSING;
  const format = LOCALE_FORMATS[lang as Locale];
  if (!format) return formatNumber(value, pattern);
  return isPercentage ? formatPercentage(value, pattern, format) : formatWithUnit(value, pattern, format, options);
}

function formatAreaTime(value: unknown, { formatter = 'YYYY-MM-DD', areaCode }: FormatDataOptions): string {
  if (!areaCode) throw new Error('Param areaCode is required when value is a date.');
  const date = AreaTimeUtil.toAreaTime(value as string, areaCode);
  return date.isValid() ? date.format(formatter) : MISSING;
}

/** The text of any value that the app shows; "--" for a missing or unusable one. */
export function formatData(value: unknown, options: FormatDataOptions = {}): string {
  const { displayType, trimZeroPoints, lang = LOCALE.CMN_HANS_CN } = options;
  if (value === undefined || value === null) return MISSING;
  if (displayType === DISPLAY_TYPE.STRING) return value as string;
  if (displayType === DISPLAY_TYPE.BOOLEAN) return value ? '√' : (LOCALE_FORMATS[lang as Locale]?.no ?? MISSING);
  if (displayType === DISPLAY_TYPE.DATE) return formatAreaTime(value, options);
  if (typeof value !== 'number' || !Number.isFinite(value)) return MISSING;
  const text = formatFinite(value, options);
  return trimZeroPoints ? text.replace(TRAILING_ZEROS, '$1') : text;
}
