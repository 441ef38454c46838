/*
 * Checks a set of small helpers around records: spreadsheet export, judging fund prices, filtering
 * and sorting metric columns, reading nested paths, and formatting colours and dates. They share
 * no state, so each test stands alone.
 */
import { describe, expect, it } from 'vitest';

import { ColorUtil } from '@/utils/ColorUtil';
import { formatAreaDate, formatDate, formatDateTime } from '@/utils/dateText';
import { fundUtil } from '@/utils/fundUtil';
import { mapNestedConfig } from '@/utils/mapNestedConfig';
import { readPath } from '@/utils/readPath';
import { SortTypeUtil } from '@/utils/SortTypeUtil';
import { toCsv } from '@/utils/toCsv';

it('writes spreadsheets that show every text as it is', () => {
  // The second row is about formulas. Text that a spreadsheet would calculate gets an apostrophe
  // in front, but the number -5 stays bare, and a formula that is only a quoted text passes
  // unchanged.
  const rows = [
    ['a,b', 'say "x"', 'two\nlines', null],
    ['="600000"', '=1+1', '-5%', -5, '="1"&A1'],
  ];
  // The byte order mark lets spreadsheet programs recognise the encoding.
  expect(toCsv(rows)).toBe(`\uFEFF"a,b","say ""x""","two\nlines",\r\n"=""600000""",'=1+1,'-5%,-5,"'=""1""&A1"`);
});

describe('fundUtil', () => {
  // The earlier net value is 1, so the value given is also the ratio: 1.25 is a rise of 25 %.
  const rise = (fund: object, value: number, days = 1) =>
    fundUtil.isAbnoramlTransaction(
      fund,
      { date: new Date(2024, 0, 1 + days), netValue: value },
      { date: new Date(2024, 0, 1), netValue: 1 },
    );

  it('tells real moves of a net value from impossible ones', () => {
    // A rise of 20 % still passes, 25 % doesn't, and halving isn't flagged.
    expect([rise({}, 1.25), rise({}, 1.2), rise({}, 0.5)]).toEqual([true, false, false]);
    // QDII funds have a wider limit, recognised by the level or by the name alone.
    expect([rise({ fundSecondLevel: 'QDII' }, 1.29), rise({ name: { cmn_hans_cn: '标普QDII' } }, 1.29)]).toEqual([
      false,
      false,
    ]);
    // The limit widens with the gap: 35 % is accepted after eight days but not after seven.
    expect([rise({}, 1.35, 8), rise({}, 1.35, 7), rise({ fundSecondLevel: 'QDII' }, 1.35, 8)]).toEqual([
      false,
      true,
      false,
    ]);
    expect(fundUtil.isAbnoramlTransaction({}, { date: new Date(), netValue: 9 }, undefined)).toBe(false);
  });

  it('knows share classes', () => {
    expect(fundUtil.isBothHaveEtAndOtcShares({ closedEnd: true, exchange: 'sh' })).toBe(true);
    expect(fundUtil.isBothHaveEtAndOtcShares({ closedEnd: true, exchange: 'jj' })).toBe(false);
    expect(fundUtil.isBothHaveEtAndOtcShares({ lofFundFlag: true, exchange: 'jj' })).toBe(true);
    expect([fundUtil.isSlaveFund({ __csrcFundId: 1 }), fundUtil.isSlaveFund({})]).toEqual([true, false]);
  });
});

describe('metric configurations', () => {
  it('maps the leaves and leaves the source alone', () => {
    const source = { fake: { pm: { pr: { label: 'a' }, sp: { label: 'b' } }, m: { roc: { label: 'c' } } } };
    // The callback keeps a leaf by returning true. The branch m has none left and disappears.
    const result = mapNestedConfig(source, (_, field) => field === 'pr');
    expect(result).toEqual({ fake: { pm: { pr: { label: 'a' } } } });
    // Writing to the result proves that the leaves are copies.
    result.fake.pm.pr.label = 'x';
    expect(source.fake.pm.pr.label).toBe('a');
  });

  it('knows the sort rules of columns', () => {
    expect(SortTypeUtil.getSortTypes('pm', 'pe_ttm')).toEqual(['null_undefined_nan_to_end', 'company_operation']);
    expect(SortTypeUtil.getSortTypes('pm', 'dyr')).toEqual(['null_undefined_nan_to_end']);
    expect(SortTypeUtil.getSortTypes('custom', 'a')).toBeUndefined();
  });

  it('reads paths, also through lists and keys with dots', () => {
    const record = { q: [{ t: { y2y: 1 } }, { t: { y2y: 2 } }], 'a.b': { c: 3 } };
    // A list in the path is mapped over, unless the next part is an index as in q.1.
    expect(readPath(record, 'q.t.y2y')).toEqual([1, 2]);
    expect(readPath(record, 'q.1.t.y2y')).toBe(2);
    // The key itself contains the dot, so splitting at every dot would miss it.
    expect(readPath(record, 'a.b.c')).toBe(3);
    expect(readPath(record, 'a.x.c')).toBeUndefined();
  });
});

it('changes colours', () => {
  expect(ColorUtil.hexToRgb('#ff8000', 0.45)).toBe('rgba(255, 128, 0, 0.45)');
  expect(ColorUtil.hexToRgb('#ff8000', 0)).toBe('rgb(255, 128, 0)');
  expect(ColorUtil.rgbaAlphaMultiply('rgba(0, 123, 255, 0.3)', 2)).toBe('rgba(0, 123, 255, 0.6)');
  expect(ColorUtil.rgbaAlphaMultiply('rgba(0,123,255,0.3)', 2)).toBe('rgba(0,123,255,0.3)');
  // Each channel becomes 255 minus itself, 123 turning into 132, and the opacity stays.
  expect(ColorUtil.revert('rgba(0, 123, 255, 0.3)')).toBe('rgba(255, 132, 0, 0.3)');
});

it('writes dates', () => {
  expect(formatDateTime(new Date(2024, 1, 3, 4, 5))).toBe('2024-02-03 04:05');
  expect([formatDateTime(null), formatDateTime('x'), formatDate('x'), formatDate(undefined)]).toEqual([
    '',
    '',
    '--',
    '--',
  ]);
  // 20:00 UTC is already 04:00 of the next day in China, but still the 29th in the United States.
  expect(formatAreaDate('2024-02-29T20:00:00Z', { areaCode: 'cn' })).toBe('2024-03-01');
  expect(formatDate('2024-02-29T20:00:00Z', { areaCode: 'us', format: 'MM-DD' })).toBe('02-29');
});
