/*
 * Checks the formula language by parsing a text and evaluating the tree against a small context of
 * values and functions. Syntax errors must surface in parse, unknown names and wrong types at the
 * latest in evaluate.
 */
import { describe, expect, it } from 'vitest';

import { evaluate, parse } from '@/utils/expression';

const context = {
  values: { v0: -2, v1: 1e-7, NaN },
  functions: {
    max: (...values: number[]) => Math.max(...values),
    mavg: (value: number, window: string) => value * Number.parseInt(window),
  },
};
const compute = (text: string) => evaluate(parse(text), context);

describe('expressions', () => {
  it.each([
    ['1 + 2 * 3 - 4 / 2', 5],
    ['8 - 3 - 2', 3],
    ['8 / 4 / 2', 1],
    ['-(1 + 2) * -2', 6],
    ['2 - v0 * 3', 8],
    ['2--v0', 0],
    ['1.5e3 + .5 + 2E-1', 1500.7],
    ['max(1, v0, (2 + 3))', 5],
    [`MAVG(v0, '20td') + mavg(1, "5d")`, -35],
    ['1 / 0', Infinity],
    ['NaN + 1', NaN],
    ['v1', 1e-7],
  ])('%s', (text, expected) => expect(compute(text)).toBe(expected));

  // The hundred thousand brackets must end in a SyntaxError, not in a stack overflow.
  it.each(['2 v0', 'v0 v0', '2(3)', '1 +', '(1', '1)', 'max(1,)', '', '1 ; 2', `'a`, '('.repeat(1e5)])(
    'refuses the syntax of %.20s',
    (text) => expect(() => parse(text)).toThrow(SyntaxError),
  );

  it.each(['v2', 'constructor', 'toString()', 'constructor(1)', 'window', `'a' + 1`, `'a'`])(
    'finds no number in %s',
    (text) => expect(() => compute(text)).toThrow(),
  );
});
