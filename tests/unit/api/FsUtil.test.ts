/*
 * Checks how settings written as text are applied to a record or file. Query templates and sync
 * formulas fill in its values, exclusion rules decide whether an extraction task is made, and
 * short predicates are compiled from source. The predicate cases cover both accepted expressions
 * and refused ones.
 */
import { expect, test } from 'vitest';

import { compilePredicate } from '@/api/compilePredicate';
import { FsUtil } from '@/api/FsUtil';
import type { Granularity } from '@/constants';

/**
 * Holds a nested `a.b` of 1 and a flat key `a.b` of 2, so a result shows which lookup was used.
 */
const record = { stockId: 5, a: { b: 1, list: [7, 8] }, 'a.b': 2 };

test('the route query reads flat fields, the sync formula reads paths', () => {
  // `$` marks a field to read, and its number stays a number. Of a repeated name the last entry
  // wins, so `text` ends as `z`.
  const resultEditRouterQuery = 'id=$stockId&dotted=$a.b&text=x=y&empty=&text=z';
  expect(FsUtil.getExtractResultRouterQuery(record, { promptConfig: { llm: { resultEditRouterQuery } } })).toEqual({
    id: 5,
    dotted: 2,
    text: 'z',
    empty: '',
  });

  // The two key lists are split at `&` and kept out of the options, while an unknown path stays in
  // them as undefined.
  const parse = (formula: string) => FsUtil.getExtractResultSyncFormulaInfo(record, { syncResultConfig: { formula } });
  expect(parse('fs{id=$stockId,b=$a.b,second=$a.list[1],none=$x.y,type=q,upsertKeys=id&b,deleteKeys=id}')).toEqual({
    tableName: 'fs',
    tableOptionsInfos: [
      ['id', 5],
      ['b', 1],
      ['second', 8],
      ['none', undefined],
      ['type', 'q'],
    ],
    upsertKeys: ['id', 'b'],
    deleteKeys: ['id'],
  });
  expect(parse('fs{type=q}')).toMatchObject({ upsertKeys: [], deleteKeys: [] });
});

test('a task is made unless exchange, report date or predicate exclude the file', () => {
  const file = { stockId: 1, fsEndDate: '2024-03-31' };
  const decide = (generateTaskConfig: object, targetFile = file) =>
    FsUtil.isNeedGenerateFsPdfExtractTask(targetFile, { generateTaskConfig });
  expect(decide({})).toBe(true);
  expect(FsUtil.isNeedGenerateFsPdfExtractTask(undefined, { generateTaskConfig: {} })).toBe(false);

  const beijing = { ...file, stockId: 830001 };
  expect([decide({ excludeExchanges: ['bj'] }, beijing), decide({ excludeExchanges: ['sh'] }, beijing)]).toEqual([
    false,
    true,
  ]);

  // Collects the quarter ends that are refused. `q` covers only the first and third, because June
  // counts as `hy` and December as `y`.
  const excluded = (granularity: Granularity) =>
    ['03-31', '06-30', '09-30', '12-31'].filter(
      (day) => !decide({ excludeGranularities: [granularity] }, { ...file, fsEndDate: `2024-${day}` }),
    );
  expect([excluded('q'), excluded('hy'), excluded('y'), excluded('m')]).toEqual([
    ['03-31', '09-30'],
    ['06-30'],
    ['12-31'],
    [],
  ]);
  // A true result excludes the file: its id 1 is below 5, so the first rule refuses the task.
  expect([decide({ excludeJsCode: 'f => f.stockId < 5' }), decide({ excludeJsCode: 'f => f.stockId > 5' })]).toEqual([
    false,
    true,
  ]);
});

// Any result is reduced to true or false, so `yes` counts as true. In the second case 1 + 1 * 2 is
// 3, which is not above 3, and month 5 is June.
test.each([
  ['({ stockId }) => [1, 5].includes(stockId)', true],
  ['function (file) { return file.stockId % 2 === 0 || file.a.b + 1 * 2 > 3; }', false],
  ['(file) => file.missing == null && !(file.stockId !== 5) ? "yes" : 0', true],
  ["(file) => file['name'].startsWith('中') && file.name.length - 1 <= -1", false],
  ['(file) => file.date.getMonth() === 5', true],
])('predicate %s', (code, expected) => {
  const file = { ...record, name: '中文', date: new Date(2024, 5, 30) };
  expect(compilePredicate(code)(file)).toBe(expected);
});

test.each([
  '(file) => file.name.constructor("return 1")()',
  '(file) => file.constructor.constructor',
  '(file) => location.href',
  '(file) => alert(1)',
  '(file) => file.stockId = 6',
  'file.stockId',
])('refuses %s', (code) => {
  // Compiling and running both happen inside the arrow, so a refusal at either step passes.
  expect(() => compilePredicate(code)(record)).toThrow();
});
