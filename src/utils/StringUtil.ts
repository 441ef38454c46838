/*
 * Searches, decodes, measures and normalises text through static helpers that keep no state
 * between calls, so they can run in any order. Both entity decoders rewrite their escapes as
 * %uXXXX and pass them through one shared per cent decoder. The Chinese numeral helpers rest on
 * DIGIT_MAP, where digits are numbers and units are strings; getDigits filters that table, and the
 * month pattern and the in-text conversion build regular expressions from its result.
 */
import { chineseDigitToNumber, DIGIT_MAP } from './chineseNumerals';
import { getEditDistance } from './editDistance';

const FULL_WIDTH_OFFSET = 0xfee0;
const MEANINGLESS = /[\s+,()（）－\-'.·*]/g;
/**
 * Has no g flag, because test() would then carry lastIndex from one character to the next.
 */
const WIDE_CHARACTER = /[\u4E00-\u9FFF\u3400-\u4DBF\uF900-\uFAFF\u3000-\u303F\uFF01-\uFF5E]/;
const MAX_CODE_POINT = 0x10ffff;

type DigitValue = (typeof DIGIT_MAP)[string];

const escapePattern = (text: string): string => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/** Decodes %uXXXX and %XX; any other per cent sign stays. */
const decodePercentEscapes = (text: string): string =>
  text.replace(/%u([\da-f]{4})|%([\da-f]{2})/gi, (_, wide: string, narrow: string) =>
    String.fromCharCode(Number.parseInt(wide ?? narrow, 16)),
  );

function fromCodePoint(code: number): string {
  // NaN fails both comparisons, so an unreadable code also ends as the NUL character;
  // String.fromCodePoint would throw a RangeError.
  return code >= 0 && code <= MAX_CODE_POINT ? String.fromCodePoint(code) : '\0';
}

export class StringUtil {
  static readonly DIGIT_MAP = DIGIT_MAP;

  static slice(
    text: string,
    startMarker: string,
    endMarker: string,
    { excludeStartStr, includeEndStr }: { excludeStartStr?: boolean; includeEndStr?: boolean } = {},
  ): string {
    const start = text.indexOf(startMarker);
    if (start < 0) return '';
    const afterStart = start + startMarker.length;
    // Searching behind the start marker lets both markers be the same: "a|b|c" with "|" twice
    // gives "|b", or "b" with excludeStartStr.
    const end = text.indexOf(endMarker, afterStart);
    if (end < 0) return '';
    return text.slice(excludeStartStr ? afterStart : start, includeEndStr ? end + endMarker.length : end);
  }

  static contains(
    text: string,
    patterns: readonly (string | RegExp)[],
    { ignoreCases = true, matchesAll = false }: { ignoreCases?: boolean; matchesAll?: boolean } = {},
  ): boolean {
    // Without this, matchesAll would be true for an empty list.
    if (!patterns.length) return false;
    const fold = (value: string) => (ignoreCases ? value.toUpperCase() : value);
    // A RegExp keeps its own flags, so ignoreCases touches plain strings only.
    const matches = (pattern: string | RegExp) =>
      pattern instanceof RegExp ? text.search(pattern) >= 0 : fold(text).includes(fold(pattern));
    return matchesAll ? patterns.every(matches) : patterns.some(matches);
  }

  static findKeywords(
    text: string,
    keywords: readonly string[],
    { ignoreCases = true, startIndex = -1 }: { ignoreCases?: boolean; startIndex?: number } = {},
  ): { keyword: string; keywordIndex: number }[] {
    // Empty keywords would match at every position. Hits are grouped by keyword, not sorted by
    // place, and startIndex itself is excluded, so -1 admits a hit at 0.
    return keywords
      .filter(Boolean)
      .flatMap((keyword) =>
        [...text.matchAll(new RegExp(escapePattern(keyword), ignoreCases ? 'gi' : 'g'))]
          .map(({ index }) => ({ keyword, keywordIndex: index ?? 0 }))
          .filter(({ keywordIndex }) => keywordIndex > startIndex),
      );
  }

  /** Reads a number written with thousands separators. */
  static parseFormatNumber(value: number | string | undefined, type: 'int' | 'float' = 'int'): number | undefined {
    if (typeof value === 'number') return value;
    const text = (value ?? '').replace(/\s/g, '');
    if (!text || text.startsWith(',') || text.split('.').length > 2) return NaN;
    // Measures just the pieces between the first and the last separator: "1,234,567.89" leaves 234
    // and 567 and passes, "1,23,456" leaves 23 and gives NaN.
    const inner = text.split(/[,.]/).slice(1, -1);
    if (inner.some(({ length }) => length !== 3 && length !== 6)) return NaN;
    const plain = text.replace(/,/g, '');
    if (type === 'int') return Number.parseInt(plain, 10);
    return type === 'float' ? Number.parseFloat(plain) : undefined;
  }

  static encodeToUnicode(text: string): string {
    return decodePercentEscapes(text.replace(/&#x/g, '%u').replace(/;/g, ''));
  }

  /**
   * Hexadecimal entities must go before decimal ones, whose pattern would also match "&#x41;" and
   * fail to read it.
   */
  static decodeHtmlEnity(text: string): string {
    return decodePercentEscapes(text.replace(/\\u/g, '%u'))
      .replace(/&#x(\w+);/g, (_, code: string) => fromCodePoint(Number.parseInt(code, 16)))
      .replace(/&#(\w+);/g, (_, code: string) => fromCodePoint(Number.parseInt(code, 10)));
  }

  /** The number of a spreadsheet column: AA is 27. */
  static convertAlphabetsToDecimal(text: string): number {
    return [...text].reduce((sum, character) => {
      const rank = character.toUpperCase().charCodeAt(0) - 64;
      // Other characters add 0 but still shift the sum, so "A1" gives 26.
      return sum * 26 + (rank >= 1 && rank <= 26 ? rank : 0);
    }, 0);
  }

  /**
   * The ideographic space lies outside the shifted range and needs its own step. Values that are
   * not strings come back unchanged.
   */
  static fullToHalfWidth<T>(text: T): T | string {
    if (typeof text !== 'string') return text;
    return text
      .replace(/\u3000/g, ' ')
      .replace(/[\uFF01-\uFF5E]/g, (character) => String.fromCharCode(character.charCodeAt(0) - FULL_WIDTH_OFFSET));
  }

  /** A key for comparing names, without blanks and punctuation. */
  static getStringWithRemovedMeaningless(text: string | undefined | null): string {
    return (text ?? '').replace(MEANINGLESS, '');
  }

  static getDigits(isOnlyNumbers: boolean, values: readonly DigitValue[] = []): string[] {
    return Object.entries(DIGIT_MAP)
      .filter(([, value]) => !isOnlyNumbers || typeof value === 'number')
      .filter(([, value]) => !values.length || values.includes(value))
      .map(([character]) => character);
  }

  /**
   * Accepts Arabic and Chinese spellings: 3 gives "[3三叁]", and 12 gives "[1+十拾][2二两贰]", which
   * matches both "12" and "十二".
   */
  static getMonthDigitsForRegExp(month: number): string {
    const digit = (value: number) => `[${value}${StringUtil.getDigits(true, [value]).join('')}]`;
    const tens = StringUtil.getDigits(false, ['0+']).join('');
    if (month < 10) return digit(month);
    return month === 10 ? `(?:[${tens}]|10)` : `[1${tens}]${digit(month - 10)}`;
  }

  static chineseDigitToNumber = chineseDigitToNumber;

  /**
   * Converts each unbroken run of numerals as one number, so "第十二章" becomes "第12章".
   */
  static convertChineseDigitInStringToNumber(text: string): string {
    const digits = escapePattern(StringUtil.getDigits(false).join(''));
    return text.replace(new RegExp(`[${digits}]+`, 'g'), (run) => String(chineseDigitToNumber(run)));
  }

  static isSimilarText(a: string, b: string, ratio = 0.1): boolean {
    // The tolerance follows the length of the first text alone: 25 characters allow 3 edits, and
    // short texts still allow 1.
    return getEditDistance(a, b) <= Math.max(1, Math.ceil(a.length * ratio));
  }

  /** Not meant for secrets. */
  static randomString(length = 32): string {
    const count = Math.max(length, 2);
    let text = '';
    // One random number yields a varying count of characters, hence the loop and the final cut.
    while (text.length < count) text += Math.random().toString(36).slice(2);
    return text.slice(0, count);
  }

  /** Chinese characters and full-width signs count two. */
  static getCharactersCount(text: string, { removeEmpty = true }: { removeEmpty?: boolean } = {}): number {
    const counted = removeEmpty ? text.replace(/\s/g, '') : text;
    return counted.split('').reduce((sum, character) => sum + (WIDE_CHARACTER.test(character) ? 2 : 1), 0);
  }
}
