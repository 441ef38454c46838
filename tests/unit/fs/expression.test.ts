/*
 * Parses the expressions of statement items into a value kind plus the settings of the fields they
 * refer to, looked up in a small set of tables. Single items go through parseFsField, which
 * returns its result; a whole configuration goes through parseFsConfigFields, which writes results
 * into the items. The last test collects the field paths from a list of expressions.
 */
import { describe, expect, it } from 'vitest';

import { getFsTableFields, parseFsConfigFields, parseFsField } from '@/fs/expression';
import type { FsItemRecord, FsItemTables } from '@/fs/types';

/**
 * Shared by the tests in this file, so parsing must not change it. Numbers that JSON can't hold
 * are written as text, hence 'NaN'.
 */
const TABLES = {
  ps: {
    toi: { displayType: 'number_large' },
    rade: { displayType: 'number_large', defaultValues: { after_2018: 0, before_2018: 'NaN' } },
  },
  bs: { ta: { displayType: 'number_large' }, tca: {}, ep_stn: {}, tetoshopc: {} },
  cfs: {},
  m: {},
  pm: {},
} satisfies Record<string, Record<string, FsItemRecord>>;

/**
 * A placeholder for a value filled in elsewhere. It has no table and field, so it never shows up
 * among the references, though it can influence the kind.
 */
const MARKET_CAP = '<%= marketCap %>';

describe('parseFsField', () => {
  // The last column lists the references with their kinds. The kind depends on both the expression
  // and the display type: (1+2) is number_abc as a small number and percentage_status as a
  // percentage. A field that is used twice, like ep_stn with q4 and FQ, is referenced once.
  it.each<[string, FsItemRecord['displayType'], string, string[]]>([
    ['(bs.ta.q4)', 'number_large', 'number_abc', ['ta:number_abc']],
    ['(bs.tca.q4/bs.ta.q4)', 'number_percentage', 'percentage_status', ['tca:number_abc', 'ta:number_abc']],
    [
      '(ps.toi.q4/((bs.ep_stn.q4+bs.ep_stn.FQ)/2))',
      'number_medium',
      'number_aby',
      ['toi:number_aby', 'ep_stn:__number_fixed'],
    ],
    [
      `(${MARKET_CAP}/(bs.tetoshopc.q4+<%= netAssetsChange %>))`,
      'number_small',
      'number_status',
      ['tetoshopc:number_abc'],
    ],
    [`(${MARKET_CAP}/(ps.toi.q4+ps.toi.Q'4-ps.toi.q'4))`, 'number_small', 'number_aby', ['toi:number_aby']],
    ['(1+2)', 'number_small', 'number_abc', []],
    ['(1+2)', 'number_percentage', 'percentage_status', []],
  ])('reads %s', (expression, displayType, type, fields) => {
    const { expressionType, fieldsConfig = {} } = parseFsField({ expression, displayType }, TABLES);
    expect(expressionType).toBe(type);
    // The references are nested by table and then by field; flattening them gives one 'field:kind'
    // text each.
    const references = Object.values(fieldsConfig).flatMap((table) => Object.entries(table));
    expect(references.map(([field, reference]) => `${field}:${reference.expressionType}`)).toEqual(fields);
  });

  it('keeps the kind that an item states and skips titles and stored values', () => {
    const expression = '(bs.ep_stn.q4)';
    expect(parseFsField({ expression, expressionType: 'number_status' }, TABLES).expressionType).toBe('number_status');
    // A title row yields nothing even though it has an expression, just like an item whose
    // expression is empty.
    expect(parseFsField({ expression, rowType: 't' }, TABLES)).toEqual({});
    expect(parseFsField({ expression: '' }, TABLES)).toEqual({});
  });

  it('gives defaults as numbers and leaves the referenced item as it is', () => {
    const { fieldsConfig } = parseFsField({ expression: '(ps.rade.q4)' }, TABLES);
    // toEqual treats NaN as equal to NaN, so this does tell the number from the text 'NaN'.
    expect(fieldsConfig?.['ps']?.['rade']?.defaultValues).toEqual({ after_2018: 0, before_2018: NaN });
    expect(TABLES.ps.rade.defaultValues.before_2018).toBe('NaN');
  });

  it('names a field that is missing', () => {
    const item = { expression: '(ps.np.q4/((bs.ep_stn.q4+bs.ep_stn.FQ)/2))', label: 'Net profit per capita' };
    // The message carries the path, the whole expression and the label, so the faulty item can be
    // found in a large configuration.
    expect(() => parseFsField(item, TABLES)).toThrow(
      '[ps.np] in [(ps.np.q4/((bs.ep_stn.q4+bs.ep_stn.FQ)/2))][Net profit per capita] cannot be find',
    );
  });
});

it('parseFsConfigFields leaves parsed items and hot metrics alone', () => {
  // The field ps.gone is in no table. Parsing this item or the hot metric would throw as in the
  // test above, so a call that returns shows that both were skipped.
  const parsed = { expression: '(ps.gone.q4)', expressionType: 'number_aby', fieldsConfig: {} } as const;
  const hot = { expression: '(ps.gone.q4)' };
  const tables: FsItemTables = {
    ...structuredClone(TABLES),
    m: { parsed, ta: { expression: '(bs.ta.q4)' } },
    hm: { hot },
  };
  parseFsConfigFields({ bank: tables });
  expect(tables.m['parsed']).toEqual({ expression: '(ps.gone.q4)', expressionType: 'number_aby', fieldsConfig: {} });
  expect(tables.m['ta']?.expressionType).toBe('number_abc');
  expect(hot).toEqual({ expression: '(ps.gone.q4)' });
});

it('getFsTableFields lists every field once', () => {
  const valuation = `(${MARKET_CAP}/(ps.toi.q4+ps.toi.Q'4-ps.toi.q'4))`;
  // toi appears three times with different periods and is listed once. Order is that of first
  // appearance, and empty or undefined expressions add nothing.
  expect(getFsTableFields(['(ps.se.q4/ps.oi.q4)', '', undefined, valuation])).toEqual(['ps.se', 'ps.oi', 'ps.toi']);
});
