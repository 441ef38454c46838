/*
 * Checks the text helpers of StringUtil: reading numbers written in Chinese or with separators,
 * cutting and decoding strings, and comparing or measuring them. Text that cannot be read as a
 * number gives NaN instead of an exception.
 */
import { describe, expect, it } from 'vitest';

import { StringUtil as util } from '@/utils/StringUtil';

describe('StringUtil', () => {
  // A last digit without a unit counts in the next lower one, so 一万五 is 10000 + 5 × 1000, unless 零
  // comes before it: 一百零一 is 101.
  it.each([
    ['十五', 15],
    ['二十', 20],
    ['一百零一', 101],
    ['一百五', 150],
    ['两千零五', 2005],
    ['一万五', 15000],
    ['1万5', 15000],
    ['十二万', 120000],
    ['三百二十万', 3200000],
    ['一亿二千万', 120000000],
    ['壹佰', 100],
    ['12.5', 12.5],
    ['3.5万', NaN],
    ['十x', NaN],
  ])('reads %s', (text, expected) => {
    expect(util.chineseDigitToNumber(text)).toBe(expected);
  });

  it.each([
    ['1,234,567.89', 'float', 1234567.89],
    ['1,23,456', 'float', NaN],
    ['12,34', 'int', 1234],
    [',1', 'int', NaN],
    ['1.2.3', 'float', NaN],
    [7, 'int', 7],
  ] as const)('parses %s as %s', (text, type, expected) => {
    expect(util.parseFormatNumber(text, type)).toBe(expected);
  });

  it('cuts, searches and decodes', () => {
    expect(util.slice('a[b]c', '[', ']')).toBe('[b');
    expect(util.slice('a[b]c', '[', ']', { excludeStartStr: true, includeEndStr: true })).toBe('b]');
    expect(util.slice('a[b', '[', ']')).toBe('');
    // The search starts past startIndex, so the match at 0 is left out; the one at 4 counts
    // despite its capitals.
    expect(util.findKeywords('a.b A.B', ['a.b'], { startIndex: 0 })).toEqual([{ keyword: 'a.b', keywordIndex: 4 }]);
    expect(util.encodeToUnicode('&#x4E2D;&#x6587;')).toBe('中文');
    expect(util.decodeHtmlEnity('&#20013;&#x6587;&#x1F600;')).toBe('中文😀');
    expect(util.convertChineseDigitInStringToNumber('第十二期')).toBe('第12期');
    expect(util.fullToHalfWidth('ＡＢＣ　１２３')).toBe('ABC 123');
    // Letters are digits in base 26 without a zero: az is 1 × 26 + 26 = 52.
    expect(['A', 'Z', 'AA', 'az'].map(util.convertAlphabetsToDecimal)).toEqual([1, 26, 27, 52]);
    expect(util.getMonthDigitsForRegExp(3)).toBe('[3三叁]');
    expect(util.getMonthDigitsForRegExp(12)).toBe('[1+十拾][2二两贰]');
  });

  it('compares names and measures texts', () => {
    expect(util.isSimilarText('abcdefghij', 'abcdefghix')).toBe(true);
    expect(util.isSimilarText('abcdefghij', 'abcdefghxx')).toBe(false);
    // Wide characters count as two: 1 + 2 + 2, with the space adding one only on request.
    expect(util.getCharactersCount('A 中，')).toBe(5);
    expect(util.getCharactersCount('A 中，', { removeEmpty: false })).toBe(6);
    expect(util.randomString()).toHaveLength(32);
    expect(util.randomString(1)).toHaveLength(2);
  });
});
